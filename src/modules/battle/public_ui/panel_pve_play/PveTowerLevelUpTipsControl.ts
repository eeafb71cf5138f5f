import type { Point } from '@/engine/Point'
import { timer } from '@/engine/Timer'
import { UI_ItemTowerLeveUpTip } from '@/guicode/viewuicode/game_pve'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { PvePlayControl } from './PvePlayControl'

const MARGIN = 10

/** The lines that rise from a hero's card after a level-up. They go by real time, also during a pause. */
export class PveTowerLevelUpTipsControl {
  static readonly getInstance = single(() => new PveTowerLevelUpTipsControl())

  private readonly idle: UI_ItemTowerLeveUpTip[] = []

  /** One after another, at a point of the tips' layer. */
  showTips({ x, y }: Point, lines: readonly string[]): void {
    const delay = setting('battle_tower_levelUp_tips_delay')
    lines.forEach((line, at) => {
      if (at) timer.once(at * delay, this, () => this.showLine(x, y, line))
      else this.showLine(x, y, line)
    })
  }

  private showLine(x: number, y: number, line: string): void {
    const tip = this.idle.pop() ?? UI_ItemTowerLeveUpTip.createInstance()
    tip.m_txt_tip.text = line
    PvePlayControl.getInstance().addUIToTowerLevelTipsLayer(tip)
    // Lines over the outer cards stay on the screen.
    const spare = (tip.width - tip.m_txt_tip.textWidth) / 2 - MARGIN
    const right = (tip.parent?.width ?? 0) - tip.width + spare
    tip.setXY(Math.max(-spare, Math.min(x - tip.width / 2, right)), y - tip.height)
    tip.t_show.play(() => {
      tip.removeFromParent()
      this.idle.push(tip)
    })
  }
}
