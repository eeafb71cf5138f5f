/** The one theme of the local server; it begins anew whenever its time is over. */
export const THEME_BOX = 1

export const themePictures = {
  banner: 'ui/theme/banner.png',
  title: '__wordDynamics/theme_title.png',
  level: (level: number): string => `ui/theme/level_${level}.png`,
}
