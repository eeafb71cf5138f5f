import { SceneControl } from '@/common/scene/SceneControl'
import { onDemand } from '@/common/subloading/onDemand'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { timer } from '@/engine/Timer'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { CSVGuideTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { GuideUtils } from './GuideUtils'
import { guideHooks } from './guideHooks'
import { GuideType, LAST_RECORDED_GUIDE } from './guideKinds'
import type * as GuideScript from './guideScript'
import type { IHandlerGuide } from './handlers/IHandlerGuide'
import { ServiceGuideControl } from './vos/ServiceGuideControl'
import type { VOGuide } from './vos/VOGuide'
import { VOGuideControlManager } from './vos/VOGuideControlManager'
import { VOGuideStateControl } from './vos/VOGuideStateControl'

/** So often a step looks for its target, and whether that is still there. */
const WATCH_MS = 100
/** For so long a forced step that waits for its target keeps taps off the screen. */
const GUARD_MS = 1500
/** So often the finger leads back on one trip. Whoever still gets no further is let go: they may have spent what it takes. */
const MOST_RETURNS = 5
const GUIDED_STATES: readonly number[] = [GameState.home, GameState.battle, GameState.homeGuide]

const withScript = onDemand(() => import('./guideScript'))
const state = (): number => GameStateControl.getInstance().getTypeStateCurrent()
/** The story is told undisturbed. */
const isGuided = (): boolean =>
  GUIDED_STATES.includes(state()) ||
  (state() === GameState.openingShow && !!game.clientData(ClientSlot.storySeen))

/** Runs the current step by the handler of its type, and leads from step to step. */
export class GuideControl {
  static readonly getInstance = single(() => new GuideControl())

  private readonly lines = VOGuideControlManager.getInstance()
  private script: typeof GuideScript | undefined
  private handler: IHandlerGuide | undefined
  /** Where a side trip leads back to. */
  private lineGuideId = 0
  private waitedMs = 0
  /** So much of that went by while a panel was on its way to a slow device, or while a box had to be closed first. */
  private hinderedMs = 0
  private returns = 0
  private isStarting = false
  private isPausing = false

  getCurrentHandler(): IHandlerGuide | undefined {
    return this.handler
  }

  getCurrentVOGuide(): VOGuide | undefined {
    return this.lines.getVOGuides()[0]
  }

  /** The player has to close something first, or to wait for the connection. */
  get isBehindBox(): boolean {
    return !!SceneControl.getInstance().getLastScene()?.row.mask
  }

  /** Derives the guide from the stored progress. While levels are left, they say which one it is. */
  updateGuideId(): void {
    const stored = CSVGuideTableDataUtils.getRealGuideId(MeControl.getInstance().voRole.guideNode)
    const levels = VOGuideLevelControl.getInstance()
    levels.updateGuideLevelData()
    const behindLevels = (levels.m_voItemGuideLevelList.at(-1)?.tableData.guideID ?? 0) + 1
    VOGuideStateControl.getInstance().m_islevelup = false
    this.begin(levels.getCurrentVoGuideLevel()?.tableData.guideID ?? Math.max(stored, behindLevels))
  }

  /** Gives the current step a chance to take hold. It runs at every change of energy, and must stay cheap. */
  start(): void {
    if (this.isStarting || this.getCurrentVOGuide()?.isHasRunned !== false) return
    if (!isGuided() || !this.isLoaded()) return
    this.isStarting = true
    try {
      // Steps that complete at once follow each other here, and not within each other.
      let tried: VOGuide | undefined
      while (tried !== this.getCurrentVOGuide() && isGuided()) {
        tried = this.getCurrentVOGuide()
        if (tried) this.tryStep(tried)
      }
    } finally {
      this.isStarting = false
    }
  }

  /** The current step is complete. */
  next(): void {
    const step = this.getCurrentVOGuide()
    if (!step) return
    // The server has one number, and that is the forced line's.
    if (step.guideTableData.isForce) ServiceGuideControl.getInstance().requestRecordGuideId()
    this.handler?.onComplete()
    if (step.isThisLinkFinal) this.finishGuide()
    else {
      this.leaveStep()
      this.lines.nextGuide()
    }
    this.start()
  }

  jumpguideid(guideId: number): void {
    this.begin(guideId)
    this.start()
  }

  /** If a later step waits for this scene, the player is ahead of the steps before it. */
  opened(sceneId: number): void {
    VOGuideStateControl.getInstance().m_openedPanelId = sceneId
    const ahead = this.lines
      .getVOGuides()
      .findIndex(
        ({ guideTableData: row }) =>
          row.guideType === GuideType.panelOpen && row.triggerByPanelId === sceneId,
      )
    if (ahead <= 0) return
    this.leaveStep()
    this.resumeBattle()
    for (let passed = 0; passed < ahead; passed++) this.lines.nextGuide()
  }

  /** The screen goes to another part of the game: nothing of a step stays on it. */
  suspend(): void {
    const step = this.getCurrentVOGuide()
    this.leaveStep()
    this.resumeBattle()
    if (step) step.isHasRunned = false
  }

  clearReloginHandler(): void {
    this.script?.GuideUIControl.clearIfMade()
    this.suspend()
    this.lines.m_currentCtrl = undefined
    VOGuideStateControl.getInstance().m_allGuideEndBol = false
    timer.clear(this, this.watch)
  }

  pauseBattle(): void {
    if (this.isPausing || state() !== GameState.battle) return
    this.isPausing = true
    guideHooks.pause()
  }

  /** Lifts only the guide's own pause: a decided battle stays as it is. */
  resumeBattle(): void {
    if (this.isPausing) guideHooks.resume()
    this.isPausing = false
  }

  private begin(guideId: number): void {
    this.leaveStep()
    if (guideId <= LAST_RECORDED_GUIDE) this.lineGuideId = guideId
    this.lines.m_curGuideId = guideId
    if (this.getCurrentVOGuide()) timer.loop(WATCH_MS, this, this.watch)
    else this.resumeBattle()
  }

  /** Hints don't follow each other: each is begun by its feature. */
  private finishGuide(): void {
    const { m_curGuideId: id, m_currentCtrl: line } = this.lines
    this.returns = 0
    GuideUtils.updateDoneStateByGuideId(id, true)
    line?.addToFinishedIds(id)
    if (id > LAST_RECORDED_GUIDE) this.begin(this.lineGuideId)
    else this.begin(line?.m_type ? line.getNextGuideId(id) : 0)
  }

  private leaveStep(): void {
    const { handler } = this
    this.handler = undefined
    this.waitedMs = this.hinderedMs = 0
    handler?.onEnd()
    if (handler) this.script?.GuideUIControl.getInstance().hideGuide()
  }

  private tryStep(step: VOGuide): void {
    const { stop, isForce, addMask } = step.guideTableData
    if (!this.handler) {
      this.handler = this.script!.handlerFor(step)
      if (isForce === 1 && addMask) this.script!.GuideUIControl.getInstance().guardScreen()
      if (state() === GameState.battle) {
        GuideUtils.pveSpeedChange()
        GuideUtils.setVisiblePveFuncButton(guideHooks.functionButtons())
      }
    }
    // A step that stops the battle waits until its opening is over: before that, no piece can be dragged.
    if (stop && state() === GameState.battle && !guideHooks.isPlaying()) return
    this.handler.onStart()
  }

  private watch(): void {
    const step = this.getCurrentVOGuide()
    if (!step) return void timer.clear(this, this.watch)
    if (step.isHasRunned) {
      this.waitedMs = this.hinderedMs = 0
      return void this.handler?.follow()
    }
    this.start()
    if (!this.handler || step !== this.getCurrentVOGuide() || step.isHasRunned) return
    this.waitedMs += WATCH_MS
    if (this.isBehindBox || PanelSubloadingControl.getInstance().isLoading) this.hinderedMs += WATCH_MS
    if (this.waitedMs === GUARD_MS) this.script?.GuideUIControl.getInstance().dropGuard()
    const waited = this.waitedMs - this.hinderedMs
    const { guideid, subid, delayTIme } = step.guideTableData
    if (guideid > LAST_RECORDED_GUIDE && subid) {
      if (waited >= (delayTIme || GUARD_MS)) this.findWay(guideid, subid)
    } else if (waited >= this.handler.patience) this.giveWay()
  }

  /**
   * On a side trip a tap has come to nothing, or the player has gone elsewhere. As soon as something on the way can be tapped,
   * the finger returns to the last such thing. What has been learnt meanwhile isn't taught again: then it repeats the last tap
   * at most, or leads on.
   */
  private findWay(guideId: number, from: number): void {
    const canTap = CSVGuideTableDataUtils.getGuideTableDatas(guideId)!.flatMap(({ buttonName }, at) =>
      this.script!.leadsOn(buttonName[0]) ? at : [],
    )
    const isLearnt = VOGuideStateControl.getInstance().isLearnt(guideId)
    const next = canTap.findLast(at => (isLearnt ? at >= from - 1 : at < from))
    if (!canTap.length || (next === undefined && !isLearnt)) return
    if (next === undefined || ++this.returns > MOST_RETURNS) return void this.finishGuide()
    this.leaveStep()
    // Who has been elsewhere starts over.
    this.lines.m_curGuideId = next ? guideId : this.lineGuideId
    for (let passed = 0; passed < next; passed++) this.lines.nextGuide()
    this.start()
  }

  /** The target doesn't come. A hint ends with that, and so does a side trip that can't even begin. */
  giveWay(): void {
    this.resumeBattle()
    if (this.lines.m_forceCtrl.getIsContain(this.lines.m_curGuideId)) this.next()
    else this.finishGuide()
  }

  private isLoaded(): boolean {
    if (!this.script)
      withScript(script => {
        this.script = script
      })
    return !!this.script?.GuideLoadResourceControl.getInstance().start(() => this.start())
  }
}
