/** Only workers have this method, so TypeScript's types for pages leave it out. */
interface FileSystemFileHandle {
  createSyncAccessHandle(): Promise<{
    truncate(size: number): void
    write(data: Uint8Array): number
    close(): void
  }>
}
