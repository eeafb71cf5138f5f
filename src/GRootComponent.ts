import { FIRST_DISPLAYED, Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { root } from '@/uikit/root'

/** Holds the UI root in the middle of the stage. */
export class GRootComponent extends Sprite {
  constructor() {
    super()
    this.addChild(root.displayObject)
    this.passThrough = true
    this.centerX = this.centerY = 0
    this.once(FIRST_DISPLAYED, this, () => {
      stage.on('resize', this, this.fit)
      this.fit()
    })
  }

  private fit(): void {
    this.size(root.width, root.height)
  }
}
