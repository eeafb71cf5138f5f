/** Every season has a pass of its own. By client type: its entrance on the home page, whose caption is also its title. */
export const EDITIONS = {
  10115: 'winterPass',
  10116: 'springPass',
  10190: 'summerPass',
  10191: 'autumnPass',
  10192: 'lanternPass',
} as const

export type PassClientType = keyof typeof EDITIONS

export const PASS_TYPES = Object.keys(EDITIONS).map(Number) as PassClientType[]
