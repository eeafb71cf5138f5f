/** What each month's calendar shows in its head, from January on. */
export const monthDrawings = [
  'snowflake',
  'firecracker',
  'cherry-blossom',
  'umbrella-with-rain-drops',
  'tulip',
  'strawberry',
  'watermelon',
  'sunflower',
  'moon-cake',
  'maple-leaf',
  'mushroom',
  'evergreen-tree',
] as const

export const monthPicture = (month: number): string => `ui/icon/month/${month}.png`
