import { single } from '@/utils/single'
import { extras } from '../../base/seams/extras'
import { type BattlePart, parts } from '../../base/seams/parts'

/** For developers, from the console: time to look at a battle. No button leads here, and a release leaves it out. */
export class BattleGMToolsControl implements BattlePart {
  static readonly getInstance = single(() => new BattleGMToolsControl())

  /** The other two count only while this is on, and no longer than the battle. */
  active = false
  /** Nobody loses a life. */
  whosyourdaddy = false
  /** No more monsters come. */
  wavePause = false

  constructor() {
    extras.areWavesHeld = () => this.active && this.wavePause
    extras.areLivesKept = () => this.active && this.whosyourdaddy
    parts.debugTools = this
  }

  destroy(): void {
    this.active = false
  }
}
