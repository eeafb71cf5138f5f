import { Circle, HitArea } from '@/engine/HitArea'
import { Rectangle } from '@/engine/Rectangle'
import { Sprite } from '@/engine/Sprite'
import { STAGE, TALLEST } from '@/engine/stageSize'
import { UI_ViewGuideMask } from '@/guicode/viewuicode/game_guide'

/** As large as the tallest screen: the mask covers all of it. */
const SIZE = [STAGE.width, TALLEST] as const
const BLACK = { color: '#000000' }
const CORNER = 18
const RING_PER_RADIUS = 2.6

const radiusOf = ({ width, height }: Rectangle): number => Math.max(width, height) / 2

/** The dark sheet that takes all taps, and its holes. */
export class GuideMask extends Sprite {
  isRound = true
  /** The page of the borders. */
  border = 0
  private readonly sheet = this.addChild(new Sprite())
  private readonly m_maskArea = this.sheet.addChild(new Sprite())
  private readonly m_interactionArea = this.sheet.addChild(new Sprite())
  /** Beside the cached sheet, since borders shine. */
  private readonly m_guideMaskTip = this.addChild(new Sprite())
  private readonly m_hitArea = new HitArea([new Rectangle(0, 0, ...SIZE)])
  private readonly borders: UI_ViewGuideMask[] = []

  constructor() {
    super()
    this.name = 'guide_mask'
    this.size(...SIZE).hitArea = this.m_hitArea
    this.m_maskArea.graphics.rect(0, 0, ...SIZE, BLACK)
    this.m_interactionArea.blendMode = 'destination-out'
    this.sheet.cacheMode = 'bitmap'
    this.sheet.touchable = this.m_guideMaskTip.touchable = false
  }

  /** Whole again, and so dark. */
  reset(alpha: number): void {
    this.m_maskArea.alpha = alpha
    this.sheet.visible = alpha > 0
    this.m_interactionArea.graphics.clear()
    this.m_hitArea.unhit.length = 0
    for (const border of this.borders.splice(0)) border.dispose()
  }

  letThrough(rect: Rectangle): void {
    const { x, y, width, height } = rect
    this.m_hitArea.unhit.push(this.isRound ? new Circle(x + width / 2, y + height / 2, radiusOf(rect)) : rect)
  }

  cut(rect: Rectangle, hasBorder = true): void {
    const { x, y, width, height } = rect
    const { graphics } = this.m_interactionArea
    const radius = this.isRound ? radiusOf(rect) : 0
    if (!width || !height) return
    if (radius) graphics.circle(x + width / 2, y + height / 2, radius, BLACK)
    else graphics.rect(x, y, width, height, BLACK, CORNER)
    if (hasBorder) this.drawMaskBorder(x, y, width, height, radius)
  }

  drawMaskBorder(x: number, y: number, width: number, height: number, radius = 0): void {
    const border = UI_ViewGuideMask.createInstance().setXY(x, y).setSize(width, height)
    const side = RING_PER_RADIUS * radius
    border.c_state_black.page = 'on'
    border.c_state_border_type.selectedIndex = this.border
    border.m_img_frame.visible = !radius
    border.m_img_cricle.setSize(side, side).setXY((width - side) / 2, (height - side) / 2).visible = !!radius
    this.m_guideMaskTip.addChild(border.displayObject)
    this.borders.push(border)
  }
}
