import type { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { CSVGuideAutoBuildTower } from '@/staticdata/guide'
import type { ITick } from '../ITick'
/** What the battle tells and asks the game around it: tutorial, statistics, the way out. Each puts itself here. */
export const outside = {
  /** Something has happened that a step of the tutorial may wait for. */
  startGuide: (): void => {},
  /** The same after so much real time, even if the battle has been left by then. */
  startGuideAfter: (_ms: number): void => {},
  /** Until it is, no scene is kept: the tutorial's steps are in none. */
  isGuideFinished: (): boolean => true,
  /** Loads the battle's files. Then `PveControl.begin` follows; online, only at the fight server's word. */
  loadBattle: (_isOnline: boolean): void => {},
  goHome: (): void => {},
  /** The battle owns the screen. */
  isInBattle: (): boolean => true,
  /** The client has logged in again by itself, while its battle stayed loaded. */
  isAutoPve: (): boolean => false,
  /** What the battle has changed of the role may be shown now. */
  stopDelayRefreshData: (): void => {},
  showArraySelect: (): void => {},
  /** Adds to a finished report what only the match and the modes know. */
  completeReport: (_report: PTCL_T_Fight_BattleReport): void => {},
  /** Monsters begin to come: the automatic fight of test builds may end the battle. */
  autoFinishBattle: (): void => {},
  /** The frame tick, whose no-stop set brings the battle its time. */
  joinFrameTick: (_ticker: ITick): void => {},
  leaveFrameTick: (_ticker: ITick): void => {},
  stopFrameTick: (): void => {},
  resumeFrameTick: (): void => {},
  setFrameTickSpeed: (_speed: number): void => {},
  /** The next summon and the next merge that the tutorial has in store for a camp. Asking uses them up. */
  guideBuildTower: (_camp: number): CSVGuideAutoBuildTower | undefined => undefined,
  guideMixTower: (_camp: number): CSVGuideAutoBuildTower | undefined => undefined,
  /** The boss that the tutorial's step asks for; 0: any. */
  guideBossID: (): number => 0,
  /** A merge was tried, whether or not it came about. */
  towerMixFinish: (): void => {},
  /** While it is not, no life is lost against a robot: the result could not be told. */
  isLoggedIn: (): boolean => true,
}
