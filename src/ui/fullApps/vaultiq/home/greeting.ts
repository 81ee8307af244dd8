/** What one says at this hour, 0 to 23. */
export function greeting(hour: number) {
  if (hour < 12) return 'Good Morning'
  if (hour < 17) return 'Good Afternoon'
  return hour < 21 ? 'Good Evening' : 'Good Night'
}
