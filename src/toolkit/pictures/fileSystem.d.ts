/** Only workers have it, and the page's own type library leaves it out. */
interface FileSystemFileHandle {
  createSyncAccessHandle(): Promise<{
    truncate(size: number): void
    write(data: Uint8Array): number
    close(): void
  }>
}
