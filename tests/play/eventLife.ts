import { HomeTab } from '@/modules/home/homeTabs'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { go } from '@/modules/utils/go'
import type { Stage } from '../../content/calendar'
import { attributes } from '../../server/attributes'
import { endEvent, followEvents, startEvent } from '../../server/events/course'
import type { Role } from '../../server/roles'
import type { Player } from './Player'
import type { NodeGame } from './startGame'
import { tap } from './steps'

/** One event's line in `tests/eventLives.test.ts`. A file in `tests/events/` exports a list of these. */
export interface EventLife {
  readonly clientType: number
  /** The names of what is tapped on the way from home to its page; for an event of the hub nothing. */
  readonly way?: readonly string[]
  /** The name of its page's view. */
  readonly page: string
  /** False: nothing on its page is free, and it has no red point on home. */
  readonly redPoint?: boolean
  /** What has to happen before there is something to claim: deeds, items, a wait. The event runs by then. */
  arrange?(role: Role, game: NodeGame): unknown
  /** Claims or buys one thing, on the open page. */
  act(game: Player, role: Role): Promise<void>
  /** What that brings; where chance decides, the ids of the items of which some must come. */
  readonly pays: Drop | readonly number[]
  /** The same can be had again on the next day. */
  readonly isDaily?: boolean
  /** Its page closes with the act. On the next day all is arranged again, and the page opened anew. */
  readonly closes?: boolean
  /** How the prize is seen and put away, where that is not `takeRewards`. */
  takePrize?(game: Player): Promise<void>
  /** So many days pass first, in which other offers behind its entrance run out. */
  readonly waitsDays?: number
}

/** The calendar takes the player to be so far. The client doesn't hear of it: no function opens, and no greeting comes. */
export function comeAsFarAs(role: Role, { level, trophies }: Stage): void {
  const numbers = attributes(role)
  numbers[Attr.ROLE_ATTR_LEVEL] = level ?? numbers[Attr.ROLE_ATTR_LEVEL]!
  numbers[Attr.ROLE_ATTR_MAX_SCORE] = trophies ?? numbers[Attr.ROLE_ATTR_MAX_SCORE] ?? 0
  followEvents(role)
}

/** Begins an event as the only one, and opens its page: by this way from home, or in the hub. */
export async function openAlone(game: NodeGame, clientType: number, ...way: string[]): Promise<Role> {
  const { role } = game.onServer
  endEvent(role)
  go.homeTab(HomeTab.home)
  await game.wait(1000)
  startEvent(role, clientType)
  await tap(game, ...(way.length ? way : ['entrance_activities', `event_${clientType}`]))
  return role
}

/** Opens the hub on an event. The strip may be too long to show its icon, so it is paged through by its arrow. */
export async function openInHub(game: Player, clientType: number): Promise<void> {
  const icon = `event_${clientType}`
  if (!(await game.sees('ViewActivity'))) await tap(game, 'entrance_activities')
  await game.see('list_activitys')
  for (const arrow of ['ViewActivity > btn_right', 'ViewActivity > btn_left'])
    for (let turn = 0; turn < 100 && !(await isInReach(game, icon)); turn++) await tap(game, arrow)
  // On a slow machine the strip may only have paused; a second tap does no harm.
  await tap(game, icon, icon)
}

/** At rest, and clear of the arrows that a long strip has at both ends. A tap on the strip while it moves only stops it. */
async function isInReach(game: Player, icon: string): Promise<boolean> {
  const left = await game.glimpse('ViewActivity > btn_left')
  const right = await game.glimpse('ViewActivity > btn_right')
  if (!left || !right) return game.sees(icon)
  const margin = (right[0] - left[0]) * 0.07
  let [x] = (await game.glimpse(icon)) ?? [0]
  for (let before = 0; x !== before; [x] = (await game.glimpse(icon)) ?? [0]) {
    before = x
    await game.wait(300)
  }
  return x > left[0] + margin && x < right[0] - margin
}
