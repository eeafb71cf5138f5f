/*
 * Opens the rank panel on the hall of fame, with either the battle or the co-op hall chosen. The
 * panel's code is loaded on demand.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { Enum_RANKLIST_TYPE as RankType } from '@/modules/protocol/data/enum/activity'

const withPanel = onDemand(() => import('./RankMainControl'))

const opensHall = (type: number) => (): void =>
  withPanel(({ RankMainControl }) => RankMainControl.getInstance().showHall(type))

export const openRanks = opensHall(RankType.RANKLIST_TYPE_BATTLE)
export const openCoopRanks = opensHall(RankType.RANKLIST_TYPE_COOPRATION)
