import type { Drop } from '../src/modules/item_datas/itemKinds'
import type { Enum_ACTIVITY_TYPE } from '../src/modules/protocol/data/enum/activity'
import type {
  ActivityInfoTableData,
  ActivityRechargeGearTableData,
  ActivityTableData,
} from '../src/staticdata/activities'
import type { RechargeTableData } from '../src/staticdata/shop'
import type { Stage, When } from './calendar'
import type { CardFace } from './modeCards'
import type { RowOf } from './rows'
import type { Offer } from './shop'
import type { TaskRule } from './tasks'
import type { WordKey } from './words'

// The words in which `content/events/<name>.ts` declares events. Their rows and pictures follow from these.

type Columns<Table extends { columns: object }> = Partial<RowOf<Table['columns']>>

/** The server's rules for an event: "RECHARGE" stands for `ACTIVITY_TYPE_RECHARGE`. */
export type Kind = NameIn<keyof typeof Enum_ACTIVITY_TYPE>
type NameIn<Key> = Key extends `ACTIVITY_TYPE_${infer Name}` ? Name : never

/** A pack on a shelf: for money, for items, or free. */
export interface Gear
  extends Omit<Columns<typeof ActivityRechargeGearTableData>, 'rechargeID' | 'clientType'> {
  /** One that costs money is also the row of that id among the recharges. */
  readonly id: number
  readonly name: WordKey
  readonly prize: readonly Drop[]
  readonly cost?: readonly Drop[]
  /** In hundredths. */
  readonly money?: number
  readonly formerMoney?: number
  /** For one that costs money: what can be claimed once it is bought. */
  readonly bonus?: readonly Drop[]
  /** How often it can be had in a round, or on a day if the event is `daily`; once unless said otherwise. */
  readonly times?: number
  /** The gears whose contents it holds: either it is bought, or they are. */
  readonly bundles?: readonly number[]
  readonly recharge?: Columns<typeof RechargeTableData>
}

export interface EventTask extends TaskRule {
  /** The day of the event on which it opens, if not the first. */
  readonly fromDay?: number
}

/** One activity: an event, or a part of one. Any column of its row may be named too. */
export interface Activity extends Columns<typeof ActivityTableData> {
  readonly id: number
  readonly kind: Kind
  readonly clientType: number
  /** A part that runs only on some of its event's days; the first of these is 1. */
  readonly onDays?: readonly [first: number, last: number]
  /** Its icon in the hub. The caption is the word "event_" with the client type. */
  readonly hub?: Omit<Columns<typeof ActivityInfoTableData>, 'icon'> & { readonly icon: string }
  /** Its name, where the hub doesn't show it. */
  readonly called?: WordKey
  /** The picture of its card among the timed modes, where a `preview` lists it. */
  readonly card?: CardFace
  /** The paragraphs of its rules, each with the name of a drawing. */
  readonly rules?: readonly (readonly [icon: string, text: WordKey])[]
  readonly gears?: readonly Gear[]
  /** Its gears are there again every day: the server's, or the channel's. */
  readonly daily?: boolean | "the channel's"
  readonly goods?: readonly Offer[]
  readonly tasks?: readonly EventTask[]
  /** What each battle that is won adds while it runs, so many times a day: its tokens. */
  readonly perWin?: { readonly prize: readonly Drop[]; readonly times: number }
  /**
   * Its rank list, one of `Enum_RANKLIST_TYPE`, and about what the best resident scores in it, in steps of `unit`. Only the
   * `lastDays` of a round bring points, if named. With `costsMoney`, residents have their scores from the beginning, so that
   * nobody loses to them a place that was paid for.
   */
  readonly ranking?: {
    readonly type: number
    readonly best: number
    readonly unit?: number
    readonly lastDays?: number
    /** For taking part, if those that show the event aren't enough. */
    readonly trophies?: number
    readonly costsMoney?: boolean
  }
  /** What a veteran begins with, to try it. */
  readonly veteran?: readonly Drop[]
}

export interface GameEvent extends Activity {
  readonly when: When
  /** How far a newcomer must be before it begins. An update may raise it: unlike `summonerLv`, it ends nothing that has begun. */
  readonly startsAt?: Stage
  /** It shows in some hosts only: a role takes part once its client has asked for its data. */
  readonly forWhoAsks?: boolean
  /** Activities that run whenever this one does. */
  readonly parts?: readonly Activity[]
}

/** The last of the rules where players pay with items of the event's own, and get on by that. */
export const newStartNextTime = ['alarm-clock', 'event_rule_end'] as const

export const eventIcon = (drawing: string): string => `__dynamics/event_${drawing}.png`
export const cardPicture = (name: string | number): string => `__dynamics/mode_card_${name}.png`
export const HUB_GROUND = '__dynamics/hub_ground.png'
/** The mail that brings what was left unclaimed at an event's end. */
export const EVENT_MAIL = 812000
