import { LayerControl } from '@/common/layers/LayerControl'
import { Rectangle } from '@/engine/Rectangle'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import {
  UI_ItemEffectCircle,
  UI_ItemGuideImg,
  UI_ItemGuideQuimbo,
  UI_ViewGuideArrow,
  UI_ViewGuideTips,
} from '@/guicode/viewuicode/game_guide'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { setting } from '@/modules/utils/setting'
import type { CSVGuideTableData } from '@/staticdata/guide'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { GuideControl } from '../GuideControl'
import { TIPS } from '../guideKinds'
import type { VOGuide } from '../vos/VOGuide'
import { GuideAutoOpenPanelControl } from './GuideAutoOpenPanelControl'
import { GuideHint } from './GuideHint'
import { GuideMask } from './GuideMask'
import { GuideTransitionControl } from './GuideTransitionControl'

const DARKNESS = 0.5
/** By arrow direction: where on its target an arrow stands, in shares of width and height. */
const ANCHORS = [undefined, [0.5, 0], [0.5, 1], [0, 0.5], [1, 0.5]] as const
const WITH_FINGER = [1, 3]
const FINGER_HEIGHT = 60
/** The hand, to the right of its fingertip. */
const HAND_WIDTH = 68
/** On a wide target it stays with the word in the middle. */
const FARTHEST = 150

const numbersOf = (text: string): number[] => (text ? text.split(',').map(Number) : [])

const grown = ({ x, y, width, height }: Rectangle, [dx = 0, dy = 0, dw = 0, dh = 0]: number[]): Rectangle =>
  new Rectangle(x + dx, y + dy, width + dw, height + dh)

const centreAt = (object: UIObject, x: number, y: number): UIObject =>
  object.setXY(x - object.width / 2, y - object.height / 2)

/** All that the player sees of a step: mask, arrow, finger, pictures and words. Only the mask takes taps. */
export class GuideUIControl {
  static readonly getInstance = single(() => new GuideUIControl())
  private static isMade = false

  readonly m_guideMaskMC = new GuideMask()
  private readonly m_arrow = UI_ViewGuideArrow.createInstance()
  private readonly m_circleAni = UI_ItemEffectCircle.createInstance()
  private readonly m_guideHint = new GuideHint()
  private readonly m_itemQuimbo = UI_ItemGuideQuimbo.createInstance()
  private readonly m_itemTipImg = UI_ItemGuideImg.createInstance()
  private readonly m_guideTips = UI_ViewGuideTips.createInstance()
  private readonly m_arrowList: UI_ViewGuideArrow[] = []
  /** From the lowest to the highest. */
  private readonly pieces = [
    this.m_itemQuimbo,
    this.m_itemTipImg,
    this.m_guideTips,
    this.m_guideHint.view,
    this.m_arrow,
    this.m_circleAni,
  ]
  private finger: BoneBase | undefined
  private m_voGuide: VOGuide | undefined
  private m_showArrow = true

  constructor() {
    GuideUIControl.isMade = true
    for (const piece of this.pieces) piece.touchable = false
    this.m_guideMaskMC.on('click', this, this.maskClicked)
    this.hideGuide()
  }

  static clearIfMade(): void {
    if (GuideUIControl.isMade) GuideUIControl.getInstance().clearGuideWhensockeClose()
  }

  /** Shows a step at its target. Taps get through there and at `second`; `extras` are only lit. */
  updateMaskArea(
    target: Rectangle,
    row: CSVGuideTableData,
    second: Rectangle | undefined,
    step: VOGuide,
    extras: readonly Rectangle[] = [],
    showArrow = true,
  ): void {
    const { m_guideMaskMC: mask } = this
    const more = numbersOf(row.customClickRect)
    const isGrown = more.length === 4 || (more.length === 8 && !!second)
    const hole = grown(target, isGrown ? more : [])
    const secondHole = second && grown(second, isGrown ? more.slice(4) : [])
    this.m_voGuide = step
    this.m_showArrow = showArrow
    this.showGuide(step)
    mask.reset(row.maskAlpha === 0 ? 0 : DARKNESS)
    mask.isRound = !row.shape
    mask.border = row.border
    for (const rect of secondHole ? [hole, secondHole] : [hole]) {
      if (!TIPS.includes(row.guideType)) mask.letThrough(rect)
      mask.cut(rect, rect === hole)
    }
    for (const extra of extras) {
      if (extra === target) break
      mask.cut(extra)
    }
    this.updateArrow(step, hole)
    this.updateGuideHint(step)
  }

  /** A tap anywhere goes on: the finger shows that on the speech box. */
  offerTap(): void {
    const { x, y, width, height } = this.m_guideHint.view
    this.pointAt(new Rectangle(x + width - 70, y + height - 8, 0, 0))
    this.showCircle(1)
  }

  /** Takes all taps, unseen, while a step's target is on its way. */
  guardScreen(): void {
    this.m_guideMaskMC.reset(0)
    LayerControl.getInstance().addToGuideLayer(this.m_guideMaskMC, 0)
  }

  dropGuard(): void {
    if (!this.m_voGuide) this.m_guideMaskMC.removeSelf()
  }

  showGuide({ guideTableData: { addMask, isForce } }: VOGuide): void {
    const layers = LayerControl.getInstance()
    for (const piece of this.pieces) layers.addToGuideLayer(piece)
    if (addMask && isForce === 1) layers.addToGuideLayer(this.m_guideMaskMC, 0)
    else this.m_guideMaskMC.removeSelf()
  }

  hideGuide(): void {
    this.m_voGuide = undefined
    this.m_guideMaskMC.removeSelf().reset(0)
    this.m_arrow.c_arrow_state.page = 'hidden'
    this.showCircle(0)
    this.m_itemTipImg.t_show.stop()
    this.m_guideHint.finish()
    for (const piece of [this.m_itemQuimbo, this.m_itemTipImg, this.m_guideTips, this.m_guideHint.view])
      piece.visible = false
    for (const piece of this.pieces) piece.removeFromParent()
    for (const arrow of this.m_arrowList.splice(0)) arrow.dispose()
  }

  addGuideArrow(step: VOGuide, rect: Rectangle): void {
    const arrow = UI_ViewGuideArrow.createInstance()
    arrow.touchable = false
    placeArrow(arrow, step.guideTableData, rect)
    LayerControl.getInstance().addToGuideLayer(arrow)
    this.m_arrowList.push(arrow)
  }

  clearGuideWhensockeClose(): void {
    GuideControl.getInstance().suspend()
    this.hideGuide()
    GuideTransitionControl.getInstance().removeTransition()
    GuideAutoOpenPanelControl.getInstance().removePanel()
  }

  private updateArrow({ guideTableData: row }: VOGuide, rect: Rectangle): void {
    const [x, y] = [rect.x + rect.width / 2, rect.y + rect.height / 2]
    const showPicture = (picture: UI_ItemGuideQuimbo | UI_ItemGuideImg, url: string, box: string): void => {
      const [dx = 0, dy = 0, width = picture.width, height = picture.height] = numbersOf(box)
      picture.m_loader_img.url = url
      picture.setSize(width, height).setXY(x + dx, y + dy).visible = true
    }
    if (this.m_showArrow) placeArrow(this.m_arrow, row, rect)
    this.pointAt(rect)
    this.showCircle(row.shapeCircle)
    if (row.quimboUrl) showPicture(this.m_itemQuimbo, row.quimboUrl, row.quimboRect)
    if (!row.tipImgUrl) return
    showPicture(this.m_itemTipImg, row.tipImgUrl, row.tipImgRect)
    this.m_itemTipImg.t_show.play(null, row.tipImgAnim === 1 ? -1 : 1)
  }

  /** The fingertip touches its target low down on the right: the hand stands beside the word, not on it. */
  private pointAt({ x, y, width, height }: Rectangle): void {
    const middle = y + height / 2
    const lowest = Math.min(y + height - 14, root.height - FINGER_HEIGHT)
    const drop = Math.max(0, Math.min(lowest - middle, 34))
    const centre = x + width / 2
    const farthest = Math.max(0, Math.min(width / 2 - 14, FARTHEST))
    const aside = Math.max(-farthest, Math.min(farthest, root.width - HAND_WIDTH - centre))
    centreAt(this.m_circleAni, centre, middle)
    this.m_circleAni.m_bone_finger.x = this.m_circleAni.width / 2 + aside
    this.m_circleAni.m_bone_finger.y = this.m_circleAni.height / 2 + drop
  }

  private showCircle(page: number): void {
    this.m_circleAni.c_show_circle.selectedIndex = page
    if (this.finger) BoneBase.removeBone(this.finger)
    this.finger = undefined
    if (!WITH_FINGER.includes(page)) return
    const id = setting('guide_finger_boneID')
    this.finger = BoneBase.pool.getObj().reset(id, null, PlayMode.endless)
    this.m_circleAni.m_bone_finger.setDisplay(this.finger)
  }

  /** Places count from the middle of the screen, as the battle's field does. */
  private updateGuideHint({ guideTableData: row }: VOGuide): void {
    const showAt = (object: UIObject, offset: string): void => {
      const [x = 0, y = 0] = numbersOf(offset)
      centreAt(object, root.width / 2 + x, root.height / 2 + y).visible = true
    }
    if (row.hintID.length) {
      this.m_guideHint.updatePlot(row.hintID[0])
      showAt(this.m_guideHint.view, row.hintRect)
      this.m_guideHint.view.t_show.play()
    }
    if (!row.guideTipsUrl) return
    showAt(this.m_guideTips, row.guideTipsRect)
    this.m_guideTips.m_loader_icon.url = row.guideTipsUrl
    this.m_guideTips.m_txt_name.text = row.guideTipsName && word(row.guideTipsName)
  }

  private maskClicked(): void {
    const guide = GuideControl.getInstance()
    if (this.m_guideHint.isTyping) this.m_guideHint.finish()
    else if (guide.getCurrentHandler()?.m_isTouchable) guide.next()
    // What the guide shows next may be tapped at once.
    else stage.pointer.forgetTap()
  }
}

function placeArrow(arrow: UI_ViewGuideArrow, row: CSVGuideTableData, rect: Rectangle): void {
  const anchor = ANCHORS[row.arrowDirection]
  const [x, y] = anchor ? [rect.x + anchor[0] * rect.width, rect.y + anchor[1] * rect.height] : [0, 0]
  centreAt(arrow, x + row.arrowPosition.x, y + row.arrowPosition.y)
  // The page's movement begins anew.
  arrow.c_arrow_state.page = 'hidden'
  arrow.c_arrow_state.selectedIndex = row.arrowDirection
}
