/** The seasons follow each other in this order, and then begin again. Their word is `season_name_<id>`. */
export const seasons = [
  { id: 1, drawing: 'fire', colour: '#ff7a1f' },
  { id: 2, drawing: 'spouting-whale', colour: '#27c3e8' },
  { id: 3, drawing: 'eagle', colour: '#a35bf0' },
  { id: 4, drawing: 'snowflake', colour: '#5aa2ff' },
] as const

export const SEASON_DAYS = 28
/** Below these trophies the road is the same in every season, and the season's end takes none. */
export const SEASON_FROM = 1500

export const SEASON_MAIL = 823_001

/** A grade's own statue, or the one that a season has for it. */
export const statueOf = (grade: number, season = 0): number => 1000 + 100 * season + grade

export const statuePicture = (id: number): string => `ui/icon/statue/${id}.png`
export const seasonPicture = (id: number): string => `ui/icon/season/${id}.png`
export const seasonTitle = (id: number): string => `__wordDynamics/season_${id}.png`
export const gradeTitle = (grade: number): string => `__wordDynamics/grade_${grade}.png`
export const seasonInfoPicture = (type: number): string => `ui/icon/season/info_${type}.png`
