import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { PageGlobals } from '@/globals/PageGlobals'
import type { VOExchange } from '@/modules/mall/vo/VOExchange'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { SeasonChallengeTableData, SeasonTableData } from '@/staticdata/leagues'
import { RechargeTableData } from '@/staticdata/shop'
import { startOfDay } from '@/utils/localDay'
import { single } from '@/utils/single'
import { SeasonTask } from '../season/seasonRules'
import { VOSeasonControl } from './VOSeasonControl'

const today = (): number => startOfDay(ServerTimeControl.getInstance().serverUtcTime) / 1000

/** The running season's challenge. It keeps nothing: tasks, packs and exchanges have their own stores. */
export class VOSeasonChallengeControl {
  static readonly getInstance = single(() => new VOSeasonChallengeControl())

  get tableData(): SeasonChallengeTableData | undefined {
    const id = VOSeasonControl.getInstance().getCurSeasonID()
    const group = id && SeasonTableData.getData(id)?.challengeGroup
    return group ? SeasonChallengeTableData.getData(group) : undefined
  }

  /** Whether the player is offered it. */
  get isOpen(): boolean {
    const from = setting('season_challenge_open_max_score')
    const { maxSeasonScore } = MeControl.getInstance().voRole
    return !!this.tableData && maxSeasonScore >= from && !PageGlobals.getIOSShieldingRecharge()
  }

  /** With one of `SeasonTask`. */
  getVoSeasonChallengeTaskData(showType: number): VOTask[] {
    return VOTaskControl.getInstance()
      .tasksWith(this.tableData?.tasks ?? [])
      .filter(task => task.tableData.showType === showType)
  }

  getSeasonChallengeGiftData(): RechargeTableData[] {
    const { dailyRecharge = [], seasonRecharge = [] } = this.tableData ?? {}
    return [...dailyRecharge, ...seasonRecharge].flatMap(id => RechargeTableData.getData(id) ?? [])
  }

  getSeasonChallengeExchangeData(): VOExchange[] {
    return (this.tableData?.exchange ?? []).flatMap(
      id => VOExchangeControl.getInstance().getExchange(id) ?? [],
    )
  }

  /** The honour bar: the challenge tasks, and those of them that are taken. */
  get m_chalTaskNum(): number {
    return this.getVoSeasonChallengeTaskData(SeasonTask.challenge).length
  }

  get m_chalTaskRewardNum(): number {
    return this.getVoSeasonChallengeTaskData(SeasonTask.challenge).filter(isTaken).length
  }

  isAllTaskGet(showType: number): boolean {
    const tasks = this.getVoSeasonChallengeTaskData(showType)
    return tasks.length > 0 && tasks.every(isTaken)
  }

  /** Top-up tasks that are all taken call to be begun again: what was paid beyond them counts only then. */
  getTaskDataRedPoint(showType: number): boolean {
    const hasPrize = this.getVoSeasonChallengeTaskData(showType).some(
      task => task.state === TaskState.finished,
    )
    return hasPrize || (showType === SeasonTask.recharge && this.isAllTaskGet(showType))
  }

  /** Once a day, until the packs have been looked at. */
  checkEveryGiftFirstRedPoint(): boolean {
    return (
      game.mayRecharge() &&
      !!this.tableData?.dailyRecharge.length &&
      game.clientData(ClientSlot.seasonPacksSeen) !== today()
    )
  }

  refreshEveryGiftFirstRedPoint(): void {
    if (this.checkEveryGiftFirstRedPoint()) game.setClientData(ClientSlot.seasonPacksSeen, today())
  }

  get hasPrize(): boolean {
    return this.isOpen && Object.values(SeasonTask).some(showType => this.getTaskDataRedPoint(showType))
  }

  getSeasonChallengeAllRedPoint(): boolean {
    return this.hasPrize || (this.isOpen && this.checkEveryGiftFirstRedPoint())
  }
}

const isTaken = (task: VOTask): boolean => task.state === TaskState.taken
