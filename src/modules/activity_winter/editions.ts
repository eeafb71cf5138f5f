import { EventType } from '@/modules/activitys/EventType'

/** Every season has a pass of its own. By client type: its entrance on the home page, whose caption is also its title. */
export const EDITIONS = {
  [EventType.winterPass]: 'winterPass',
  [EventType.springPass]: 'springPass',
  [EventType.summerPass]: 'summerPass',
  [EventType.autumnPass]: 'autumnPass',
  [EventType.lanternPass]: 'lanternPass',
} as const

export type PassClientType = keyof typeof EDITIONS

export const PASS_TYPES = Object.keys(EDITIONS).map(Number) as PassClientType[]
