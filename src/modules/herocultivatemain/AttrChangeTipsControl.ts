import { timer } from '@/engine/Timer'
import { HintAttrControl } from '@/modules/hint/attr/HintAttrControl'
import { single } from '@/utils/single'
import type { HeroAttribute } from './growth'
import { gainLines } from './itemheroequip/gainLines'

const EACH_MS = 650

/** Floats what was gained, one attribute after the other. */
export class AttrChangeTipsControl {
  static readonly getInstance = single(() => new AttrChangeTipsControl())

  private waiting: string[] = []

  OpenAttrViewByType(gains: readonly HeroAttribute[]): void {
    this.waiting = gainLines(gains.filter(({ value }) => value)).map(({ name, value }) => `${name} ${value}`)
    this.floatNext()
  }

  refreshFlyTipsStop(): void {
    this.waiting = []
  }

  private floatNext(): void {
    const text = this.waiting.shift()
    if (!text) return
    HintAttrControl.getInstance().hint(text)
    timer.once(EACH_MS, this, this.floatNext)
  }
}
