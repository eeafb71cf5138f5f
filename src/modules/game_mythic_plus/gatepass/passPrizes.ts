import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { PTCL_S_Role_MysticRealmSync as Sync } from '@/modules/protocol/role'
import { rowsOf } from '@/modules/utils/shapes'
import { MysticRealmScoreTableData } from '@/staticdata/pve'
import { PASS_SCORE, TAKEN_FLAGS, Track } from '../mythicRules'

// What the season pass has to give, for its panel and for home's red point.

export const TRACKS = Object.values(Track)
export const passLevels = rowsOf(MysticRealmScoreTableData)

export const isTrackBought = ({ passData }: Sync, track: number): boolean =>
  [true, passData.stage1Recharged, passData.stage2Recharged][track]

export function isLevelReached(level: number): boolean {
  const row = MysticRealmScoreTableData.getData(level)
  return !!row && VOItemControl.getInstance().getCountByStaticId(PASS_SCORE) >= row.score
}

export const reachedLevel = (): number => passLevels().findLast(({ id }) => isLevelReached(id))?.id ?? 0

/** Whether an item would bring nothing: points, once the pass has reached its last level. */
export const isIdle = (itemID: number): boolean =>
  itemID === PASS_SCORE && isLevelReached(passLevels().at(-1)!.id)

/** 0 not available, 1 can be taken, 2 taken. */
export function passPrizeState(data: Sync, level: number, track: number): number {
  if (data.passData.rewardData.getObj(level)?.[TAKEN_FLAGS[track]]) return 2
  return Number(isLevelReached(level) && isTrackBought(data, track))
}

/** The place of the first level with a prize to take; -1 without one. */
export const firstPassPrize = (data: Sync): number =>
  passLevels().findIndex(({ id }) => TRACKS.some(track => passPrizeState(data, id, track) === 1))
