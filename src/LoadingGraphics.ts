import { Sprite } from '@/engine/Sprite'
import { TextSprite } from '@/engine/TextSprite'
import { timer } from '@/engine/Timer'

const DOTS = 12
const RADIUS = 30 / DOTS + 30
const DOT_RADIUS = 30 / 4.5
const STEP_MS = 50
const WHITE = '#ffffff'

/** Twelve dots that run round while something is awaited, with a percentage in their middle. */
export class LoadingGraphics extends Sprite {
  private readonly dots = new Sprite()
  private readonly percent = new TextSprite({ size: 20, color: WHITE })

  constructor() {
    super()
    this.addChild(this.dots)
    this.addChild(this.percent).alpha = 0.8
    for (let i = 0; i < DOTS; i++) {
      const angle = (i * Math.PI * 2) / DOTS
      this.dots.graphics.circle(RADIUS * Math.sin(angle), -RADIUS * Math.cos(angle), DOT_RADIUS, {
        color: WHITE,
        // Those behind the first one fade: that shows the turning.
        opacity: 1 - i / (DOTS - 1),
      })
    }
    timer.loop(STEP_MS, this, this.turn)
  }

  /** Tells how much is done. */
  loading(done: number, total = 1): void {
    this.percent.text = `${Math.floor((done / total) * 100)}%`
    this.percent.pos(2 - this.percent.textWidth / 2, -this.percent.textHeight / 2)
  }

  override destroy(withChildren = true): void {
    timer.clear(this, this.turn)
    super.destroy(withChildren)
  }

  private turn(): void {
    this.dots.rotation -= 360 / DOTS
  }
}
