import { FightType } from '@/modules/battle/base/fightTypes'
import { OpenMode, phaseOf, SLOTS, skipCost } from '@/modules/homepage/vos/timeLockRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { timelockbox } from '@/modules/protocol/timelockbox'
import { ItemBoxTableData } from '@/staticdata/items'
import { allChests, chests, firstChests, GOLDEN_KEY } from '../../content/chests'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { attribute } from '../attributes'
import { countOf, give, take } from '../bag'
import { openChests } from '../chests'
import { dice } from '../dice'
import type { Feature } from '../features'
import { kept, keptDaily, owesNothing } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { themeBoxOf } from '../themeBox'
import { now } from '../time'
import { mapOf } from '../wire'

interface Box {
  readonly boxID: number
  endTime: number
}

const CHANCES = allChests.flatMap(({ id, slot }) => (slot ? { id, weight: slot.weight } : []))

/** `line` holds the chests of the luxury month card that have found no slot yet. */
export const rackOf = kept('time chests', () => ({
  slots: Array<Box | null>(SLOTS).fill(null),
  line: [] as number[],
  won: 0,
}))
const today = keptDaily('time chest ads', () => ({ skips: 0 }), owesNothing)

const timeOf = ({ boxID }: Box): number => rowOf(ItemBoxTableData, boxID)!.unlockTime
const stateOf = (box: Box) => phaseOf(box.endTime, timeOf(box), now())
const unfinished = (role: Role): Box[] =>
  rackOf(role).slots.filter((box): box is Box => !!box && box.endTime > now())

/** The line stands behind the slots, in the places from 5 on. */
function dataOf(role: Role) {
  const { slots, line } = rackOf(role)
  const all = [...slots, ...line.map(boxID => ({ boxID, endTime: 0 }))]
  const boxs = mapOf(
    all.flatMap((box, i) =>
      box ? [[i + 1, { ...box, positionID: i + 1, boxState: Number(box.endTime > 0) }] as const] : [],
    ),
  )
  return { boxs, dayFreeFastReceiveNum: today(role).skips }
}

const tellRack = (role: Role): void =>
  tell(role, timelockbox.Role_SynTimeLockBoxData, { timelockBox: dataOf(role) })

/** One chest unlocks, and one more may wait its turn; with a pass or the queue card, all may. */
function begin(role: Role, positionID: number, isBehindOthers: boolean) {
  const box = rackOf(role).slots[positionID - 1]
  const before = unfinished(role)
  const mayQueueAll = themeBoxOf(role).isRecharge || countOf(role, ItemId.autoQueueCard) > 0
  if (!box || box.endTime) return INVALID
  if (before.length > (!isBehindOthers ? 0 : mayQueueAll ? SLOTS : 1)) return { errorcode: Refusal.full }
  box.endTime = Math.max(now(), ...before.map(({ endTime }) => endTime)) + timeOf(box)
  tellRack(role)
  return { ...DONE, positionID }
}

/** Takes what this way of opening costs. Gives why it can't. */
function pay(role: Role, mode: number, left: number): number {
  const costing = (id: number, each: number) =>
    take(role, [item(id, skipCost(left, each))]) ? 0 : Refusal.lacking
  if (!left) return 0
  if (mode === OpenMode.key)
    return costing(settings.time_lock_box_key_id.value, settings.time_lock_box_key_seconds.value)
  if (mode === OpenMode.diamonds) return costing(ItemId.diamond, settings.time_lock_box_diamond_seconds.value)
  if (mode === OpenMode.lifetimeCard)
    return attribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD) ? 0 : Refusal.locked
  if (mode !== OpenMode.ad || left > settings.time_lock_box_free_fast_limit_time.value)
    return Refusal.notReached
  if (today(role).skips >= settings.time_lock_box_free_fast_day_num.value) return Refusal.limit
  today(role).skips++
  return 0
}

const messages = answering(timelockbox, {
  __cs__p_role_timelockboxbegin: ({ positionID }, { role }) => begin(role, positionID, false),
  __cs__p_role_timelockboxbeginwait: ({ positionID }, { role }) => begin(role, positionID, true),
  __cs__p_role_timelockboxreceive({ positionID, receiveCost }, { role }) {
    const { slots, line } = rackOf(role)
    const box = slots[positionID - 1]
    if (!box) return INVALID
    const { left } = stateOf(box)
    const errorcode = pay(role, receiveCost, left)
    if (errorcode) return { errorcode }
    // Those behind it move up by the time that it no longer needs.
    if (box.endTime)
      for (const other of unfinished(role)) if (other.endTime > box.endTime) other.endTime -= left
    slots[positionID - 1] = line.length ? { boxID: line.shift()!, endTime: 0 } : null
    const prize = openChests(role, box.boxID)
    tellRack(role)
    return { ...DONE, positionID, prize }
  },
})

function dropChest(role: Role): void {
  const rack = rackOf(role)
  const boxID = firstChests[rack.won++] ?? dice.byWeight(CHANCES).id
  const free = rack.slots.indexOf(null)
  const hasLine = attribute(role, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME) > 0
  if (free >= 0) rack.slots[free] = { boxID, endTime: 0 }
  else if (hasLine && rack.line.length < settings.time_lock_box_luxury_month_card_waiting_queue.value)
    rack.line.push(boxID)
  tellRack(role)
}

export const feature: Feature = {
  messages,
  roleData: role => ({ timelockBox: dataOf(role) }),
  newDay: tellRack,
  battlePrizes(role, { fightType, isWon, wave = 0 }) {
    // Hardly any partners outlast the last wave, which alone would be a victory. They are paid for those that they survive.
    if (fightType === FightType.cooperation ? wave > 0 : isWon && fightType === FightType.ladder)
      dropChest(role)
    return []
  },
  /** The tutorial opens it. */
  newcomer(role) {
    rackOf(role).slots[0] = { boxID: chests.wooden.id, endTime: now() }
  },
  veteran(role) {
    const ready = { boxID: chests.golden.id, endTime: now() }
    // Past the small ones of a newcomer's first victories.
    rackOf(role).won = firstChests.indexOf(chests.golden.id)
    rackOf(role).slots = [
      ready,
      ...[chests.battle, chests.magic].map(({ id }) => ({ boxID: id, endTime: 0 })),
      null,
    ]
    give(role, [item(GOLDEN_KEY, 12), item(settings.item_id_cooparationCard.value, 120)])
  },
}
