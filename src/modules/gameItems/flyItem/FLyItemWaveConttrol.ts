/*
 * Spreads the copies of one reward over time. startWave picks a row by kind and count, loads its
 * timeline and joins TweenControl, whose refresh calls then release the copies through addCopy
 * until no step is left.
 */
import { XMLControl } from '@/common/configs/XMLControl'
import { Point } from '@/engine/Point'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { FlyItemXmlTableDataUtils } from '@/modules/utils/drops'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'

/**
 * The values come from XML as text, hence the Number calls in refresh.
 */
type Step = Record<'time' | 'offsetX' | 'offsetY' | 'round', string>

/** Lets one reward set out as copies, after its timeline. Every reward has a wave of its own, so none cuts another short. */
export class FLyItemWaveConttrol implements ITween {
  private m_timelines: readonly Step[] = []
  private m_timelineIndex = 0
  private m_timePassed = 0
  private m_startPoint = new Point()

  constructor(
    private readonly addCopy: (from: Point, round: number) => void,
    private readonly ring: (soundId: number) => void,
  ) {}

  startWave(from: Point, item: VOItemBase, kind: number, delayMs = 0): void {
    const row = FlyItemXmlTableDataUtils.getFlyItemXmlData(kind, item.count)
    if (!row) return
    if (row.soundID) this.ring(row.soundID)
    // A delay is time below zero: after 180 ms of waiting the clock stands at 0, and a step with
    // time 0 is due.
    this.m_timePassed = -delayMs
    this.m_startPoint = from
    this.m_timelines = Object.values<Step>(XMLControl.getInstance().getResXMLObj(row.xmlName) ?? {})
    TweenControl.getInstance().addTween(this)
  }

  /**
   * Step times count from the start of the wave, not from the step before, and must not decrease
   * along the timeline. One call releases one copy at most, so steps due together leave on
   * successive calls. The call that finds no step left ends the wave, as does the first one on an
   * empty timeline.
   */
  refresh(elapsed: number): void {
    this.m_timePassed += elapsed
    const step = this.m_timelines[this.m_timelineIndex]
    if (!step) TweenControl.getInstance().removeTween(this)
    if (!step || this.m_timePassed < Number(step.time)) return
    this.m_timelineIndex++
    const { x, y } = this.m_startPoint
    this.addCopy(new Point(x + Number(step.offsetX), y + Number(step.offsetY)), Number(step.round))
  }
}
