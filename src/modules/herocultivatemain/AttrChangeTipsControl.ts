import { timer } from '@/engine/Timer'
import { HintAttrControl } from '@/modules/hint/attr/HintAttrControl'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import type { HeroAttribute } from './growth'
import { gainLines } from './itemheroequip/gainLines'

const EACH_MS = 650

/** Floats what was gained or lost, one attribute after the other. */
export class AttrChangeTipsControl {
  static readonly getInstance = single(() => new AttrChangeTipsControl())

  /** The hero on the page that is open, if there is one. */
  figure: UIObject | undefined

  private waiting: { text: string; isLoss: boolean }[] = []

  OpenAttrViewByType(changes: readonly HeroAttribute[]): void {
    this.waiting = gainLines(changes.filter(({ value }) => value)).map(({ name, value }) => ({
      text: `${name} ${value}`,
      isLoss: value.startsWith('-'),
    }))
    this.floatNext()
  }

  refreshFlyTipsStop(): void {
    this.waiting = []
  }

  private floatNext(): void {
    const change = this.waiting.shift()
    if (!change) return
    HintAttrControl.getInstance().hint(change.text, change.isLoss, this.figure)
    timer.once(EACH_MS, this, this.floatNext)
  }
}
