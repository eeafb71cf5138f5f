import { game } from '@/modules/utils/game'
import { CSVGuideAutoBuildTower, type CSVGuideTableData } from '@/staticdata/guide'
import type { UIObject } from '@/uikit/UIObject'
import { guideHooks } from './guideHooks'
import type { VOGuide } from './vos/VOGuide'
import { VOGuideControlManager } from './vos/VOGuideControlManager'
import { VOGuideStateControl } from './vos/VOGuideStateControl'

const OWN_CAMP = 1
const FAST = { asked: 2, speed: 1.8 } as const

const step = (): VOGuide | undefined => VOGuideControlManager.getInstance().getVOGuides()[0]

function takeScripted(
  list: 'buildId' | 'otherBuildId' | 'mixBuildId' | 'otherMixBuildId',
  next: keyof VOGuide & `m_${string}Index`,
): CSVGuideAutoBuildTower | undefined {
  const running = step()
  if (!running || running[next] >= running.guideTableData[list].length) return undefined
  return CSVGuideAutoBuildTower.getData(running.guideTableData[list][running[next]++])
}

/** What the running step means for the rest of the game. */
export class GuideUtils {
  static updateDoneStateByGuideId(guideId: number, isDone: boolean): void {
    VOGuideStateControl.getInstance().role.doneStates.set(guideId, isDone)
  }

  static getDoneState(guideId: number): boolean {
    return VOGuideStateControl.getInstance().role.doneStates.get(guideId) ?? false
  }

  static getCurrentGuideTableData(): CSVGuideTableData | undefined {
    return step()?.guideTableData
  }

  static isFinishAll(guideId: number): boolean {
    return guideId >= VOGuideStateControl.getInstance().m_endGuideId
  }

  /** Asking uses the entry up, unless the camp can't pay a summon. */
  static getGuideBuildTowerData(camp = OWN_CAMP): CSVGuideAutoBuildTower | undefined {
    if (!guideHooks.canSummon(camp)) return undefined
    return camp === OWN_CAMP
      ? takeScripted('buildId', 'm_guideBuildTowerIndex')
      : takeScripted('otherBuildId', 'm_guideOtherBuildTowerIndex')
  }

  static getGuideMixBuildTowerData(camp = OWN_CAMP): CSVGuideAutoBuildTower | undefined {
    return camp === OWN_CAMP
      ? takeScripted('mixBuildId', 'm_guideMixTowerIndex')
      : takeScripted('otherMixBuildId', 'm_guideOtherMixTowerIndex')
  }

  /** The first button is the one that sells. */
  static setVisiblePveFuncButton(buttons: readonly (UIObject | undefined)[]): void {
    const shields = GuideUtils.getCurrentGuideTableData()?.pvpshieldButtonValueList
    if (!shields?.length) return
    for (const [at, button] of buttons.entries())
      if (button) button.visible = shields[at] === 0 && (at > 0 || game.mayRecharge())
  }

  static pveSpeedChange(): void {
    const asked = GuideUtils.getCurrentGuideTableData()?.pvespeed ?? 0
    if (asked > 0) guideHooks.setSpeed(asked === FAST.asked ? FAST.speed : 1)
  }
}
