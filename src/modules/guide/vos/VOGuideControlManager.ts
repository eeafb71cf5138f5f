/*
 * Creates the two lines of guides, shares them through `game.guide`, and passes calls on to the
 * line that the running guide belongs to. Setting `m_curGuideId` picks that line and loads the
 * guide's steps into it. Before that, the list of steps is empty and `nextGuide` does nothing.
 */
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { CSVGuideTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import type { VOGuide } from './VOGuide'
import { VOGuideControl } from './VOGuideControl'

/** Holds both lines, and knows which guide runs. */
export class VOGuideControlManager {
  static readonly getInstance = single(() => new VOGuideControlManager())

  m_forceCtrl!: VOGuideControl
  m_NoforceCtrl!: VOGuideControl
  m_currentCtrl: VOGuideControl | undefined
  private guideId = 0

  constructor() {
    this.makeLines()
    // A relogin puts new, empty lines in place of the old, so a reference kept from before goes
    // stale.
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, this.makeLines)
  }

  get m_curGuideId(): number {
    return this.guideId
  }

  /** The guide stands at its first step. */
  set m_curGuideId(id: number) {
    this.guideId = id
    const isForced = CSVGuideTableDataUtils.getTypeGuideLineByGuideId(id)
    this.m_currentCtrl = isForced ? this.m_forceCtrl : this.m_NoforceCtrl
    this.m_currentCtrl.beginGuide(id)
  }

  getVOGuides(): readonly VOGuide[] {
    return this.m_currentCtrl?.getVOGuides() ?? []
  }

  nextGuide(): void {
    this.m_currentCtrl?.nextGuide()
  }

  private makeLines(): void {
    game.guide.forced = this.m_forceCtrl = new VOGuideControl(1)
    game.guide.free = this.m_NoforceCtrl = new VOGuideControl(0)
    this.m_currentCtrl = undefined
    this.guideId = 0
  }
}
