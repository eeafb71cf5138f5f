import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { type PTCL_S_Activity_GetStageRewardData, SendActivity } from '@/modules/protocol/activity'
import {
  ActivityStageRewardGroupTableDataUils,
  ActivityStageRewardTableDataUils,
} from '@/modules/utils/activities'
import { game } from '@/modules/utils/game'
import type { ActivityStageRewardGroupTableData } from '@/staticdata/activityStages'
import { single } from '@/utils/single'

export type Stage = ActivityStageRewardGroupTableData
export type StageState = 'locked' | 'open' | 'taken'
type Records = PTCL_S_Activity_GetStageRewardData['_data']['stageRewardData']

export const ANY_OF_QUALITY = 2

export const stageOf = (id: number): Stage | undefined =>
  ActivityStageRewardGroupTableDataUils.getDataId(id)?.[0]

export const stagesOf = (activityID: number): Stage[] =>
  (ActivityStageRewardTableDataUils.getGroupData(activityID)?.[0]?.freeID ?? []).flatMap(
    id => stageOf(id) ?? [],
  )

function isUnlocked({ conditionType, conditionValue: [wanted, level] }: Stage): boolean {
  if (wanted === undefined) return true
  return VOItemControl.getInstance()
    .getItemsByType(ItemType.hero)
    .some(
      ({ baseData, serverData }) =>
        (conditionType === ANY_OF_QUALITY ? baseData.quality : baseData.id) === wanted &&
        serverData.level >= level,
    )
}

/** What the player has taken and bought of the growth pages' stages. */
export class ServiceNewHeroActivityMainControl extends Dispatcher<'GROWTH_CHANGE'> {
  static readonly getInstance = single(() => new ServiceNewHeroActivityMainControl())

  private readonly role = perRole(() => ({ NewHeroGrowthData: new Map<number, Records>() }))

  requestGetClientNewHeroActivityGrowth(activityID: number): void {
    SendActivity.__cs__p_activity_getstagerewarddata({ activityID })
  }

  recieveeClientNewHeroActivityGrowthData({ activityID, _data }: PTCL_S_Activity_GetStageRewardData): void {
    this.role.NewHeroGrowthData.set(activityID, _data.stageRewardData)
    this.event('GROWTH_CHANGE')
  }

  getRewardUnclockState(activityID: number, stageID: number) {
    return this.role.NewHeroGrowthData.get(activityID)?.getObj(stageID)
  }

  /** Of a stage's free prize; with the stage's `relationID`, of its pack. */
  getunLockState(activityID: number, stage: Stage, rowID = stage.id): StageState {
    if (!isUnlocked(stage)) return 'locked'
    return this.getRewardUnclockState(activityID, rowID)?.isReceive ? 'taken' : 'open'
  }

  /** The free ones that can be taken. */
  duePrizes(activityID: number): Drop[] {
    if (!this.role.NewHeroGrowthData.has(activityID)) return []
    const due = stagesOf(activityID).filter(stage => this.getunLockState(activityID, stage) === 'open')
    return due.flatMap(({ prize }) => prize)
  }

  /** Raising heroes still brings free prizes. */
  hasStepsLeft(activityID: number): boolean {
    return stagesOf(activityID).some(stage => this.getunLockState(activityID, stage) !== 'taken')
  }

  /** With the packs, as far as they can be bought here. */
  isAllTaken(activityID: number): boolean {
    return stagesOf(activityID).every(({ id, relationID }) =>
      [id, game.mayRecharge() && relationID].every(
        row => !row || this.getRewardUnclockState(activityID, row)?.isReceive,
      ),
    )
  }
}
