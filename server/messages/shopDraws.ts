import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { RUNE_POOL } from '@/modules/mall/mallTabs'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityLuckDrawGroupTableData,
  ActivityLuckDrawPoolTableData,
  ActivityLuckDrawTypeTableData,
} from '@/staticdata/activityDraws'
import { DrawPrizeTableData } from '@/staticdata/events'
import { ItemTableData } from '@/staticdata/items'
import { Good } from '../../content/prizes'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import type { Feature } from '../features'
import { heroesOf, skinGroupOf } from '../heroes'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { keptPerRun, runningActivity } from '../schedule'
import { rowOf, rowsOf } from '../tables'
import { counted, current, type Tally } from '../tally'
import { numberMapOf } from '../wire'

// The draws of skins, gems and runes.

const luck = keptPerRun('luckDraws', () => ({
  draws: undefined as Tally | undefined,
  free: undefined as Tally | undefined,
  /** By group: draws since it last came. */
  misses: {} as Record<number, number>,
}))

const runeDraws = kept('runeDraws', (): Record<number, Tally> => ({}))
const RuneError = { closed: 2, usedUp: 3, lacking: 6, level: 8 } as const
const RUNE_CONSOLATION = item(Good.scroll)

const messages = answering(mall, {
  __cs__p_activity_luckdraw_syncluckdrawdata: ({ activityID }, { role }) => luckData(role, activityID),

  __cs__p_activity_luckdraw_luckdraw({ activityID, type, isFree }, { role }) {
    const way = rowsOf(ActivityLuckDrawTypeTableData).find(
      row => row.activityID === activityID && row.type === type,
    )
    const refusal = (errorcode: number) => ({ errorcode, activityID, type })
    if (!way || !runningActivity(role, activityID)) return refusal(Refusal.closed)
    const state = luck(role, activityID)
    if (isFree && current(state.free).day >= way.dailyFreeNum) return refusal(Refusal.limit)
    if (!isFree && !take(role, way.cost)) return refusal(Refusal.lacking)
    if (isFree) state.free = counted(state.free, 1)
    state.draws = counted(state.draws, way.drawNum)
    const rewards = Array.from({ length: way.drawNum }, () => drawOne(role, activityID, state.misses))
    give(role, rewards)
    did(role, 'drew', { pool: activityID, count: way.drawNum })
    tell(role, mall.Activity_LuckDraw_SyncLuckDrawData, luckData(role, activityID))
    return { errorcode: 0, activityID, type, rewards }
  },

  __cs__p_role_syncdrawprize: (_, { role }) => runeData(role),

  __cs__p_role_drawprize({ type }, { role }) {
    const row = rowsOf(DrawPrizeTableData).find(each => each.type === type)
    const runes = rowsOf(ItemTableData).filter(each => each.type === ItemType.rune)
    const tallies = runeDraws(role)
    if (!row || !runes.length) return { error: RuneError.closed }
    if (attribute(role, Attr.ROLE_ATTR_LEVEL) < row.limitLevel) return { error: RuneError.level }
    if (row.drawNum && current(tallies[type]).day >= row.drawNum) return { error: RuneError.usedUp }
    if (!take(role, row.cost)) return { error: RuneError.lacking }
    const cycle = rowsOf(DrawPrizeTableData)[0].commonPool.flatMap(({ num, poolType }) =>
      Array<number>(num).fill(poolType),
    )
    const before = current(tallies[type]).total
    const prize = Array.from({ length: row.totalNum }, (_, at) =>
      cycle[(before + at) % cycle.length] === RUNE_POOL ? item(dice.anyOf(runes).id) : RUNE_CONSOLATION,
    )
    tallies[type] = counted(tallies[type], row.totalNum)
    give(role, prize)
    did(role, 'drew', { pool: 0, count: row.totalNum })
    if (row.cost.length) did(role, 'bought', { exchange: 0 })
    tell(role, mall.Role_SyncDrawPrize, runeData(role))
    return { error: 0, type, prize }
  },
})

export const feature: Feature = {
  messages,
  veteran: role =>
    give(
      role,
      [settings.item_id_gold_mask.value, Good.gemTicket, Good.runeTicket]
        .map(id => item(id, 100))
        .concat(item(settings.item_id_colours.value, 1000)),
    ),
}

function drawOne(role: Role, activityID: number, misses: Record<number, number>): Drop {
  const groups = rowsOf(ActivityLuckDrawGroupTableData).filter(row => row.activityID === activityID)
  const owed = groups.find(({ group, protectNum }) => protectNum && (misses[group] ?? 0) + 1 >= protectNum)
  const hit = owed ?? dice.byWeight(groups.map(row => ({ row, weight: row.probability }))).row
  for (const { group } of groups) misses[group] = group === hit.group ? 0 : (misses[group] ?? 0) + 1
  const pool = rowsOf(ActivityLuckDrawPoolTableData).filter(row => row.pool === hit.pool)
  const wearable = pool.filter(({ dropID }) => !isLostOn(role, dropID))
  const { dropType, dropID, dropNum } = dice.byWeight(wearable.length ? wearable : pool)
  return { dropType, dropID, dropNum }
}

/** A skin for a week runs out before a hero comes whom the role lacks. */
const isLostOn = (role: Role, skin: number): boolean =>
  !!rowOf(ItemTableData, skin)?.expiryTime &&
  !heroesOf(role).some(({ id }) => id === skinGroupOf(skin)?.heroID)

function luckData(role: Role, activityID: number) {
  if (!runningActivity(role, activityID)) return { errorcode: Refusal.closed, activityID }
  const { draws, free, misses } = luck(role, activityID)
  const { day: dayNum, total: totalNum } = current(draws)
  return {
    errorcode: 0,
    activityID,
    _data: { dayFreeNum: current(free).day, dayNum, totalNum, drawData: numberMapOf(misses) },
  }
}

const runeData = (role: Role) => ({
  detail: numberMapOf(runeDraws(role), tally => ({ daynum: current(tally).day, totalNum: tally.total })),
})
