import type { Given } from '@/common/net/Message'
import type { HeroAttribute } from '@/modules/herocultivatemain/growth'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Role_SynRoleData, PTCL_T_Role_BattleArrayIDData } from '@/modules/protocol/login'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import type { PTCL_T_Information_Data, PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import type { BattleGear } from '../content/gear/all'
import type { TaskRule } from '../content/tasks'
import type { Answering } from './answering'
import type { Stack } from './bag'
import type { Outcome } from './battleEnd'
import type { ChatLine } from './chat'
import type { Deed } from './deeds'
import type { Dice } from './dice'
import type { SharedReply } from './openPages'
import type { RankList, Standing } from './ranks'
import type { Role } from './roles'
import { logged } from './time'
import type { World } from './world'

export type RoleData = Given<PTCL_S_Role_SynRoleData>

/**
 * How a feature plugs into the server: its file in `messages/` exports one of these as `feature`. It lists its hooks in this
 * order, and behind them those that other files declare.
 */
export interface Feature {
  /** What the server answers there. */
  messages?: Answering[]
  /** Lists that other players change: whoever has one open is told. */
  sharedReplies?: readonly SharedReply[]

  /** Its fields of the role's data, which a player gets first when they come into the game. */
  roleData?: (role: Role) => RoleData
  /** Its fields of the role's counters. `tellInformation` sends them after a change. */
  information?: (role: Role) => Given<PTCL_T_Information_Data>
  /** Its fields of what other players see of a role. */
  profile?: (role: Role) => Given<PTCL_T_Role_Abstract>

  /** Its fields of an item's record. `change` of the bag sends them after a change. */
  itemRecord?: (role: Role, stack: Stack) => Given<PTCL_T_Role_ItemData>
  /** Its fields of a line-up's record. `tellLineUps` sends them after a change. */
  lineUp?: (role: Role, arrayId: number) => Given<PTCL_T_Role_BattleArrayIDData>
  /** What it adds to a hero that fights in this array. For hero 0: to all of them, also lent ones. */
  heroAttributes?: (role: Role, heroId: number, arrayId: number) => readonly HeroAttribute[]
  /** Its share of a team's fight value. */
  fightValue?: (role: Role, heroIds: readonly number[], arrayId: number) => number

  /** The player has got the role's data: tell them what has no place there. */
  welcome?: (role: Role) => void
  /** About once a minute while the role is played: sees to what time has done. */
  heartbeat?: (role: Role) => void
  /** The player's connection had broken, and is there again. */
  returned?: (role: Role) => void
  /** The role is no longer played. */
  farewell?: (role: Role) => void
  /** The role has been deleted, and is no longer found: forget it, wherever others are tied to it. */
  deleted?: (role: Role) => void
  /** Before all else of a role's new day, for what other features count from: the reset of its trophies. */
  dawn?: (role: Role) => void
  /** Once on each day that the role is played: before the login's data, or at midnight. Tell what has been renewed. */
  newDay?: (role: Role) => void
  /** The same for a week, before its first `newDay`. */
  newWeek?: (role: Role) => void
  /** Once on each day that anybody plays in the zone, before their `newDay`: end what is over, and mail its prizes. */
  worldDay?: (world: World) => void

  /** A role has done something that may count. */
  deed?: (role: Role, deed: Deed) => void
  /** For a chat channel of its own: keeps the line, and gives who reads it. Nothing, if the role can't write there. */
  chatLine?: (role: Role, line: ChatLine) => readonly Role[] | undefined
  /** Nobody can join this room any more. */
  roomClosed?: (host: Role, longRoomID: string) => void
  /** For tasks of its own: the round that they are in, from 1, or 0 while they don't run. Nothing for other tasks. */
  taskRound?: (role: Role, task: TaskRule) => number | undefined
  /** The role has used up what the task asks for, so today it is not drawn for them. */
  leavesNoTask?: (role: Role, task: TaskRule) => boolean
  /** Whether the prize of a finished task, or its extra prize, may not be taken yet. */
  withholdsPrize?: (role: Role, task: TaskRule, isExtra: boolean) => boolean
  /**
   * For tasks that a client reports, and that the server can check: whether their count may be so. Nothing for other tasks.
   */
  believes?: (role: Role, task: TaskRule, count: number) => boolean | undefined
  /** For rank lists of its own: who has which score, in any order. Nothing for other lists. */
  standings?: (world: World, list: RankList) => Standing[] | undefined
  /** What the feature gives the role for its battles: functions, runes, weapons, attributes of the trainer. */
  battleGear?: (role: Role, heroIds: readonly number[], arrayId: number) => Partial<BattleGear>
  /** What the feature adds to the prizes of a battle. The mode gives and shows them. */
  battlePrizes?: (role: Role, outcome: Outcome) => readonly Drop[]

  /** The role is new, and begins with the tutorial. */
  newcomer?: (role: Role) => void
  /** Its share of what a veteran begins with: enough to try all of the feature. */
  veteran?: (role: Role, dice: Dice) => void
  /** Its share of a resident, who has trophies, a level and a line-up by then. The dice are seeded. */
  resident?: (role: Role, dice: Dice) => void
}

/** By the names of their files. `messages.ts` fills it, so that rules can call features without importing them. */
export const features = new Map<string, Feature>()

type Hook = Exclude<keyof Feature, 'messages' | 'sharedReplies'>
/** Hooks that have no answer: the feature hears of something. */
type News = { [H in Hook]: Nothing extends ReturnType<Required<Feature>[H]> ? H : never }[Hook]
type Nothing = ReturnType<() => void>

/** Calls one hook of every feature that has it, and gives what they give. */
export function askFeatures<H extends Hook>(hook: H, ...given: Parameters<Required<Feature>[H]>) {
  type Call = (...args: typeof given) => ReturnType<Required<Feature>[H]>
  const answers: ReturnType<Call>[] = []
  for (const feature of havingHook(hook)) {
    const call = feature[hook] as Call | undefined
    if (call) answers.push(call(...given))
  }
  return answers
}

const byHook = new Map<Hook, { among: number; having: readonly Feature[] }>()

/** A login's tasks and a page of a rank list ask thousands of times, and most features have no answer. */
function havingHook(hook: Hook): readonly Feature[] {
  const known = byHook.get(hook)
  if (known?.among === features.size) return known.having
  const having = [...features.values()].filter(feature => feature[hook])
  byHook.set(hook, { among: features.size, having })
  return having
}

/** Tells every feature of something. A fault in one of them spoils nobody else's part. */
export function tellFeatures<N extends News>(news: N, ...given: Parameters<Required<Feature>[N]>): void {
  type Call = (...about: typeof given) => void
  for (const [name, feature] of features) {
    const call = feature[news] as Call | undefined
    if (call) logged(`${news} of ${name}`, () => call(...given))
  }
}
