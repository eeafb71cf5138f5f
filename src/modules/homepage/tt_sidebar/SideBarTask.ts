import { browser } from '@/engine/browser'
import { perRole } from '@/modules/gamestate/perRole'
import { SendTask } from '@/modules/protocol/task'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'

export const SideBarState = { running: 0, finished: 1, taken: 2 } as const

/** The host's codes for a start from its side bar. */
const SIDE_BAR_SCENES = ['990001', '021036']

/** The task of entering the game from Douyin's side bar. */
export class SideBarTask {
  static readonly getInstance = single(() => new SideBarTask())

  readonly m_taskID = 1012
  /** Perhaps before the login, or just before the server has the player log in again. */
  private hasComeFromSideBar = false
  private readonly role = perRole(() => ({ isReportedAgain: false }))

  /** Absent while the player has no such task. */
  get state(): number | undefined {
    return game.task(this.m_taskID)?.serverData.taskState
  }

  /** The host tells from where the player has come. */
  setOnShowLaunchAndLocationData(scene: string): void {
    if (!SIDE_BAR_SCENES.includes(scene)) return
    this.hasComeFromSideBar = true
    this.role.isReportedAgain = false
    this.report()
  }

  /** Whether its entrance is wanted. A start from the side bar that has not counted is reported once more. */
  showTTGame(): boolean {
    const { state, role } = this
    if (!browser.onTTMiniGame || state === undefined) return false
    if (state === SideBarState.running && this.hasComeFromSideBar && !role.isReportedAgain) {
      role.isReportedAgain = true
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
