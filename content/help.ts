/** The fight guide's pages, each by its tab from 1. Words: `fight_guide_page_<n>`; pictures: `guideScenes.ts`. */
export const guidePages = [1, 1, 1, 2, 2, 2, 3, 3] as const

export const guidePicture = (page: number): string => `__dynamics/fight_guide_${page}.png`

/** The drawings of the menu's buttons. */
export const menuDrawings = {
  mail: 'envelope-with-arrow',
  notice: 'megaphone',
  setting: 'gear',
  everyday_sign_in: 'sun',
  battleRank: 'trophy',
  cooprationRank: 'handshake',
  fightlog: 'crossed-swords',
  fightGuide: 'light-bulb',
  game_stuck: 'ring-buoy',
  log: 'memo',
  official_accounts: 'speech-balloon',
  tt_service: 'headphone',
  support: 'headphone',
  hide: 'scroll',
  privacy: 'locked',
} as const
