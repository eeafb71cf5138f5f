import { Dispatcher } from '@/engine/Dispatcher'
import { EventType, partType } from '@/modules/activitys/EventType'
import { type Gear, gearsOf, hasFree } from '@/modules/activitys/gears'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_BlindBoxSyncData } from '@/modules/protocol/activity'
import type { PTCL_S_Role_GainLimitBox } from '@/modules/protocol/luckystar'
import type { PTCL_T_Activity_BlindBox_Figure as Figure } from '@/modules/protocol/records'
import { rising } from '@/modules/utils/shapes'
import { ActivityBlindBoxTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'

const DAILY_PACK = partType(EventType.blindBoxPacks, 4)

const inOrder = rising(ActivityBlindBoxTableData, 'position')

/** The series of boxes, and the figures that the player has won. Their floors are kept with the lucky star's. */
export class VoBlindBoxControl extends Dispatcher<'FIGURE_CHANGE'> {
  static readonly getInstance = single(() => new VoBlindBoxControl())

  private readonly role = perRole(() => ({
    won: new Map<number, readonly Figure[]>(),
    unseen: [] as Figure[],
  }))

  /** The running series, in the order of their tabs. */
  getAllActivityByClientType(): VOActivityInfo[] {
    return inOrder()
      .flatMap(({ activityId }) => VOActivityControl.getInstance().getVOActivityInfo(activityId) ?? [])
      .filter(({ m_bBegin }) => m_bBegin)
  }

  /** The daily pack stands first, and only there if the others list it too. */
  rechargeGreaIDData(): Gear[] {
    const daily = gearsOf(DAILY_PACK)
    return [
      ...daily,
      ...gearsOf(EventType.blindBoxPacks).filter(
        pack => !daily.some(({ m_gearID }) => m_gearID === pack.m_gearID),
      ),
    ]
  }

  get hasFreeCoins(): boolean {
    return hasFree(this.rechargeGreaIDData())
  }

  /** Of each series the newest first, whose code is still to be redeemed. */
  get figures(): Figure[] {
    return [...this.role.won.values()].flatMap(figures => figures.toReversed())
  }

  get hasUnseen(): boolean {
    return this.role.unseen.length > 0
  }

  /** The figures that have not been shown yet; from now on they have. */
  takeUnseen(): Figure[] {
    const unseen = this.role.unseen.splice(0)
    this.event('FIGURE_CHANGE')
    return unseen
  }

  receiveFigures({ errCode, activityID, prizes }: PTCL_S_Activity_BlindBoxSyncData): void {
    if (errCode) return
    this.role.won.set(activityID, prizes)
    this.event('FIGURE_CHANGE')
  }

  responseGainLimitBox({ activityID, prizes }: PTCL_S_Role_GainLimitBox): void {
    const { won, unseen } = this.role
    won.set(activityID, [...(won.get(activityID) ?? []), ...prizes])
    unseen.push(...prizes)
    this.event('FIGURE_CHANGE')
  }
}
