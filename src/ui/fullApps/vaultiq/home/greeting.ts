/** Returns the greeting for an hour of the day, 0 to 23. */
export function greeting(hour: number) {
  if (hour < 12) return 'Good Morning'
  if (hour < 17) return 'Good Afternoon'
  return hour < 21 ? 'Good Evening' : 'Good Night'
}
