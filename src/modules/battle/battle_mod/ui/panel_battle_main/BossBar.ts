import { timer } from '@/engine/Timer'
import type { ProgressBar } from '@/uikit/ProgressBar'
import type { VOMonster } from '../../../base/vos/VOMonster'

/** A boss is hit in nearly every frame, and a text is painted whenever it changes. */
const TITLE_MS = 120

/** The hit points of one side's boss. It only falls, unless it is forced. */
export class BossBar {
  private title = ''
  private isResting = false

  constructor(private readonly bar: ProgressBar) {}

  show(boss: VOMonster, isForced: boolean): void {
    const { bar } = this
    if (!isForced && bar.value < boss.hp) return
    if (isForced) bar.visible = true
    bar.max = boss.hp_max
    bar.value = boss.hp
    this.title = boss.getShowHp()
    if (isForced || !this.isResting) this.write()
  }

  hide(): void {
    this.bar.visible = false
  }

  private write(): void {
    this.isResting = this.bar.title !== this.title
    this.bar.title = this.title
    if (this.isResting) timer.once(TITLE_MS, this, this.write)
  }
}
