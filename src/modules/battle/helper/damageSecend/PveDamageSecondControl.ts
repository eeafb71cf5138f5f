import { Dispatcher } from '@/engine/Dispatcher'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { CAMPS } from '../../base/kinds'
import { VOPveControl } from '../../base/vos/VOPveControl'

const m_refreshTime = 1000

/** Measures what each camp has dealt in the last second of game time, and fires "EVENT_SAMPLE". */
export class PveDamageSecondControl extends Dispatcher<'EVENT_SAMPLE'> {
  static readonly getInstance = single(() => new PveDamageSecondControl())

  private delayTime = m_refreshTime
  /** By camp, from 1: the damage of the last second, and all up to its end. */
  private readonly damage = [0, 0, 0]
  private readonly total = [0, 0, 0]

  startStatistics(): void {
    this.delayTime = m_refreshTime
    // A battle that is taken up again has damage from before.
    for (const camp of CAMPS) this.total[camp] = dealtBy(camp)
    this.damage.fill(0)
    TweenControl.getInstance().addTween(this)
    this.event('EVENT_SAMPLE')
  }

  stopStatistics(): void {
    TweenControl.getInstance().removeTween(this)
  }

  getDamage(camp: number): number {
    return this.damage[camp]
  }

  refresh(elapsedMs: number): void {
    this.delayTime -= elapsedMs
    if (this.delayTime > 0) return
    this.delayTime = m_refreshTime
    for (const camp of CAMPS) {
      const total = dealtBy(camp)
      this.damage[camp] = Math.round(total - this.total[camp])
      this.total[camp] = total
    }
    this.event('EVENT_SAMPLE')
  }
}

function dealtBy(camp: number): number {
  let total = 0
  for (const hero of VOPveControl.getInstance().getBattleHeroList(camp)) total += hero.damageTotal
  return total
}
