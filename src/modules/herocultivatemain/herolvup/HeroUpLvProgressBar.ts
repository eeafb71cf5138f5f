import { tweens } from '@/engine/Tweens'
import type { UI_ProgressCommon } from '@/guicode/viewuicode/basic_component'
import { showProgress, showTopLevel } from '../cardProgress'
import { cardsFor, type Price } from '../vos/VOHeroCultivateControl'

const DRAIN_MS = 2000

/** The cards that a level has taken run out of the bar; then it stands for the next level. */
export class HeroUpLvProgressBar {
  private spent = 0

  constructor(private readonly bar: UI_ProgressCommon) {}

  /** For the tween. */
  get left(): number {
    return this.bar.value
  }

  set left(cards: number) {
    showProgress(this.bar, cards, this.spent, `${Math.ceil(cards)}/${this.spent}`)
  }

  drain(spent: number, next: Price | undefined): void {
    this.stop()
    this.spent = spent
    this.left = spent
    tweens.to(this, { left: 0 }, DRAIN_MS, 'linear', () => {
      if (next?.heroCard) showProgress(this.bar, cardsFor(next), next.needCount)
      else showTopLevel(this.bar)
    })
  }

  stop(): void {
    tweens.clearAll(this)
  }
}
