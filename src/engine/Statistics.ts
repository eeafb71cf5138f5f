import type { Sprite } from './Sprite'
import { stage } from './Stage'
import { TextSprite } from './TextSprite'
import { timer } from './Timer'

const countIn = (sprite: Sprite): number =>
  sprite.children.reduce((count, child) => count + countIn(child), sprite.numChildren)

/** For developers: frames a second, and how many sprites the stage holds. */
export class Statistics extends TextSprite {
  private frames = 0

  constructor() {
    super({ size: 20, font: 'plain', color: '#ffffff', stroke: [4, '#000000'] })
    this.name = 'statistics'
    this.touchable = false
    timer.frameLoop(1, this, () => this.frames++)
    timer.loop(1000, this, this.tell)
  }

  override destroy(withChildren = true): void {
    timer.clearAll(this)
    super.destroy(withChildren)
  }

  private tell(): void {
    this.text = `${this.frames} fps, ${countIn(stage)} sprites`
    this.frames = 0
    // On top again, above what was added since the last time.
    stage.addChild(this)
  }
}
