import type { HeroName } from './heroes'

/** Who receives the player in each month's calendar, from January on, and with what. */
export const monthHosts: readonly (readonly [host: HeroName, thing: string])[] = [
  ['penguin', 'snowflake'],
  ['dumpling', 'firecracker'],
  ['princess', 'cherry-blossom'],
  ['frog', 'umbrella-with-rain-drops'],
  ['rabbit', 'tulip'],
  ['hamster', 'strawberry'],
  ['duck', 'watermelon'],
  ['koala', 'sunflower'],
  ['moon', 'moon-cake'],
  ['fox', 'maple-leaf'],
  ['sprout', 'mushroom'],
  ['santa', 'evergreen-tree'],
]

export const monthPicture = (month: number): string => `ui/icon/month/${month}.png`
