/** The pages of the fight guide: its tab from 1, and the drawings that follow from each other. Words: `fight_guide_page_<n>`. */
export const guidePages = [
  [1, ['crossed-swords', 'snowflake', 'handshake']],
  [1, ['high-voltage', 'man-mage', 'castle']],
  [1, ['water-wave', 'handshake', 'wrapped-gift']],
  [2, ['high-voltage', 'magic-wand', 'ninja']],
  [2, ['ninja', 'ninja', 'man-mage']],
  [2, ['high-voltage', 'person-elf', 'flexed-biceps']],
  [3, ['ogre', 'high-voltage', 'shield']],
  [3, ['snowflake', 'ogre', 'trophy']],
] as const

export const guidePicture = (page: number): string => `__dynamics/fight_guide_${page}.png`

/** The drawings of the menu's buttons. */
export const menuDrawings = {
  mail: 'envelope-with-arrow',
  notice: 'megaphone',
  setting: 'gear',
  everyday_sign_in: 'spiral-calendar',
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
