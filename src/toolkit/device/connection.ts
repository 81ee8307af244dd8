/** Whether the user has turned on the browser's data saver. */
export function isDataSaverOn() {
  const { connection } = navigator as Navigator & { connection?: { saveData: boolean } }
  return connection?.saveData ?? false
}
