/** The themes of the season's track. Winter has one of its own, without super levels. */
export const ThemeBox = { royal: 1, winter: 92 } as const
const WINTER_SEASON = 4

/** By the id of the season's row. */
export const themeOfSeason = (season: number): number =>
  season === WINTER_SEASON ? ThemeBox.winter : ThemeBox.royal

export const themePictures = {
  banner: (theme: number): string => `ui/theme/banner_${theme}.png`,
  title: (theme: number): string => `__wordDynamics/theme_title_${theme}.png`,
  level: (level: number): string => `__wordDynamics/theme_level_${level}.png`,
}
