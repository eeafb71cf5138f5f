import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import type { IVibrate, Vibratable } from './IVibrate'
import type { IVibrateCompleteHandler } from './IVibrateCompleteHandler'
import { VibrateClockWise } from './VibrateClockWise'
import { getVOVibrate } from './VOVibrate'

/** Milliseconds for each cycle of a shake. */
const CYCLE = 100
/** The first step of a shake shows at once, as if a tick had passed. */
const FIRST_STEP = 33

/** Shakes things, each by one shake at a time. Shakes pause with the game. */
export class VibrateControl implements ITween, IVibrateCompleteHandler {
  static readonly getInstance = single(() => new VibrateControl())

  private readonly vibrateDic = new Map<Vibratable, IVibrate>()

  start(): void {
    TweenControl.getInstance().addTween(this)
  }

  stop(): void {
    TweenControl.getInstance().removeTween(this)
  }

  /** Shakes a thing for some cycles, each after a delay. Without a configuration under the id, nothing moves. */
  addVibrate(target: Vibratable, count: number, delay = 0, id = 3): void {
    const record = id ? getVOVibrate(id) : undefined
    if (!record) return
    this.vibrateDic.get(target)?.complete()
    const vibrate = new VibrateClockWise()
    vibrate.vibrateCompleteHandler = this
    vibrate.voVibrate = { ...record, count, time: CYCLE }
    vibrate.target = target
    vibrate.delayTime = delay
    this.vibrateDic.set(target, vibrate)
    vibrate.refresh(FIRST_STEP)
  }

  /** The target stays where the shake has moved it. */
  removeVibrate(target: Vibratable): void {
    this.vibrateDic.delete(target)
  }

  onVibrateComplete({ vibratable }: IVibrate): void {
    this.vibrateDic.delete(vibratable)
  }

  /** The targets stay where the shakes have moved them. */
  clear(): void {
    this.vibrateDic.clear()
  }

  refresh(delta: number): void {
    for (const vibrate of this.vibrateDic.values()) vibrate.refresh(delta)
  }
}
