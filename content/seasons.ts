/**
 * The seasons follow each other in this order, and then begin again. Their word is `season_name_<id>`; their hero is
 * stronger in co-op.
 */
export const seasons = [
  { id: 1, drawing: 'fire', colour: '#ff7a1f', hero: 'monkey' },
  { id: 2, drawing: 'spouting-whale', colour: '#27c3e8', hero: 'general' },
  { id: 3, drawing: 'eagle', colour: '#a35bf0', hero: 'hunter' },
  { id: 4, drawing: 'snowflake', colour: '#5aa2ff', hero: 'gunner' },
] as const

export const SEASON_DAYS = 28
/** Below these trophies the road is the same in every season, and the season's end takes none. */
export const SEASON_FROM = 1500

export const seasonBuff = (season: number): number => 843000 + season

export const SEASON_MAIL = 823001

/** A grade's own statue, or the one that a season has for it. */
export const statueOf = (grade: number, season = 0): number => 1000 + 100 * season + grade

export const statuePicture = (id: number): string => `ui/icon/statue/${id}.png`
export const seasonPicture = (id: number): string => `ui/icon/season/${id}.png`
export const seasonTitle = (id: number): string => `__wordDynamics/season_${id}.png`
export const gradeTitle = (grade: number): string => `__wordDynamics/grade_${grade}.png`
/** For home's coloured card. */
export const gradeTitleOnCard = (grade: number): string => `__wordDynamics/grade_${grade}_white.png`
export const seasonInfoPicture = (type: number): string => `ui/icon/season/info_${type}.png`

/** The lands through which the road leads, by grade from 1. */
export const lands = [
  { colour: '#46b53a', drawings: ['mushroom', 'evergreen-tree', 'deciduous-tree'] },
  { colour: '#e8962a', drawings: ['camel', 'cactus', 'rock'] },
  { colour: '#1fa6c4', drawings: ['sailboat', 'palm-tree', 'coral'] },
  { colour: '#c9479c', drawings: ['classical-building', 'moai', 'crystal-ball'] },
  { colour: '#5a8fe8', drawings: ['snow-capped-mountain', 'ice', 'snowman'] },
  { colour: '#7a4bd0', drawings: ['castle', 'headstone', 'candle'] },
  { colour: '#dc4638', drawings: ['volcano', 'fire', 'rock'] },
  { colour: '#4a55d8', drawings: ['ringed-planet', 'comet', 'star'] },
] as const

export const landPicture = (grade: number): string => `ui/season/land_${grade}.png`
/** It stands beside the statue. */
export const landThing = (grade: number): string => `ui/season/thing_${grade}.png`
/** Keeps what stands on a land readable. */
export const landShade = (grade: number): string => `ui/season/shade_${grade}.png`
/** Below a statue stand the heroes that its grade unlocks, as far as the road is the same in every season. */
const HERO_GRADES = [2, 3, 4]
export const landHeight = (grade: number): number => (HERO_GRADES.includes(grade) ? 362 : 218)

/** Rainbow beans that a chest holds besides, for whoever has the season's hero. */
export const seasonBonus = { silver: 2, golden: 3, magic: 5, legend: 8 } as const
