import { hasRedPoint, shownEvent } from '@/modules/activitys/events'
import { hint } from '@/modules/hint/hint'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { openMall } from '@/modules/mall/mallWays'
import { isSkinTabOpen } from '@/modules/mall/redPoints'
import { type RunningActivity, runningOfType } from '@/modules/mall/runningActivities'
import { ShelfId } from '@/modules/mall/ShelfId'
import { go } from '@/modules/utils/go'
import { rowBy } from '@/modules/utils/shapes'
import { AnniversaryCelebrationClientTableData } from '@/staticdata/events'

// The hub's six entries. They know their events by client type only.

export const ENTRIES = [
  'annSkinShop',
  'annBlindBox',
  'annDailyGift',
  'annRecharge',
  'annPass',
  'annSignIn',
] as const satisfies (keyof typeof EntranceId)[]

export type Entry = (typeof ENTRIES)[number]

const rowOf = rowBy(AnniversaryCelebrationClientTableData, 'ID')

const typesOf = (entry: Entry): number[] =>
  rowOf(EntranceId[entry])?.vecActivityClientType.map(cell => cell.activityClientID) ?? []

/** What an entry leads to; nothing while it is closed. The skin shop is the shop's own, and in no calendar. */
export function activityOf(entry: Entry): RunningActivity | undefined {
  const isShown = entry === 'annSkinShop' ? isSkinTabOpen : shownEvent
  const types = typesOf(entry).filter(type => isShown(type))
  return types.flatMap(runningOfType).at(0)
}

/** Whether an entry calls: by default for a first look, too. */
export const hasEntryRedPoint = (entry: Entry, calls = hasRedPoint): boolean =>
  (entry === 'annDailyGift' || entry === 'annSignIn') && typesOf(entry).some(calls)

export function openEntry(entry: Entry): void {
  const activity = activityOf(entry)
  if (!activity) hint('live_share_invitate_activity_close')
  else if (entry === 'annSkinShop') openMall(ShelfId.skinExchange)
  else go.activity(activity.row.activityTypeClient)
}
