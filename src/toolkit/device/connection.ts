/** Whether the user has asked the browser to load no more than is needed. */
export function savesData() {
  const { connection } = navigator as Navigator & { connection?: { saveData: boolean } }
  return connection?.saveData ?? false
}
