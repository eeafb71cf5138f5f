import { browser } from '@/engine/browser'
import { perRole } from '@/modules/gamestate/perRole'
import { SendTask } from '@/modules/protocol/task'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'

export const SideBarState = { running: 0, finished: 1, taken: 2 } as const

/** The host's codes for a start from its side bar. */
const FROM_SIDE_BAR = '021036'
const SIDE_BAR_SCENES = ['990001', FROM_SIDE_BAR]

/** The task of entering the game from Douyin's side bar. */
export class SideBarTask {
  static readonly getInstance = single(() => new SideBarTask())

  readonly m_taskID = 1012
  /** The player came from the side bar, perhaps before the server could be told. */
  private readonly launch = perRole(() => ({ isToReport: false }))

  /** Absent while the player has no such task. */
  get state(): number | undefined {
    return game.task(this.m_taskID)?.serverData.taskState
  }

  get redPoint(): boolean {
    return this.state === SideBarState.finished
  }

  /** The host tells from where the player has come. */
  setOnShowLaunchAndLocationData(scene: string): void {
    if (!SIDE_BAR_SCENES.includes(scene)) return
    this.launch.isToReport = scene === FROM_SIDE_BAR
    this.report()
  }

  /** Whether its entrance is wanted. A start from the side bar that has not counted is reported once more. */
  showTTGame(): boolean {
    const { state, launch } = this
    if (!browser.onTTMiniGame || state === undefined) return false
    if (state === SideBarState.running && launch.isToReport) {
      launch.isToReport = false
      this.report()
    }
    return state !== SideBarState.taken
  }

  take(): void {
    SendTask.__cs__p_role_taketask({ taskID: this.m_taskID })
  }

  private report(): void {
    SendTask.__cs__p_role_clienttaskaddcount({ count: 1, taskID: this.m_taskID })
  }
}
