import { DrawTestControl } from '@/modules/draw_test/DrawTestControl'
import { single } from '@/utils/single'
import { extras } from '../../base/seams/extras'
import { type BattlePart, parts } from '../../base/seams/parts'

/** For developers, from the console: time to look at a battle. No button leads here, and a release leaves it out. */
export class BattleGMToolsControl implements BattlePart {
  static readonly getInstance = single(() => new BattleGMToolsControl())

  /** The others count only while this is on, and no longer than the battle. */
  active = false
  /** Nobody loses a life. */
  whosyourdaddy = false
  /** No more monsters come. */
  wavePause = false
  /** Attacks show the areas that they strike. */
  areasOutlined = false

  constructor() {
    extras.areWavesHeld = () => this.active && this.wavePause
    extras.areLivesKept = () => this.active && this.whosyourdaddy
    extras.outlineArea = (x, y, radius, corners) => {
      if (!this.active || !this.areasOutlined) return
      if (corners) DrawTestControl.getInstance().DrawRect(0, 0, corners)
      else DrawTestControl.getInstance().DrawCircle(x, y, radius)
    }
    parts.debugTools = this
  }

  destroy(): void {
    this.active = false
  }
}
