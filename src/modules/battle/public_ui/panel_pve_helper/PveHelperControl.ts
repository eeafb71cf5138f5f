import { PanelControl } from '@/common/scene/PanelControl'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { UI_ViewGameBattleHelper } from '@/guicode/viewuicode/game_pve'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { Advice } from '../../base/helper/HelperActionControl'
import { Camp } from '../../base/kinds'
import { PveMapControl } from '../../base/map/PveMapControl'
import { BattleScreen } from '../../base/render/BattleScreen'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { PvePlayControl } from '../panel_pve_play/PvePlayControl'
import { hudScenes } from '../panel_pve_play/scenes'

/** Where the finger's tip lies in the hand's picture. */
const TIP = { x: 28, y: 5 }
const ARROW_ABOVE = 92
/** So far from a hero's middle the hand takes hold: his face stays in sight. */
const HOLD = { x: 18, y: 16 }
/** Around a square, on each side. */
const FRAME = 9
/** The way from one hero to the other begins and ends so far from their middles, and this much above them. */
const WAY = { short: 14, up: 18 }

/** The hand by which the assistant suggests a move. The assistant closes it again. */
export class PveHelperControl extends PanelControl<UI_ViewGameBattleHelper> {
  static readonly getInstance = single(() => new PveHelperControl(UI_ViewGameBattleHelper, hudScenes.helper))

  /** For a level, `a` is the place in the deck; for a merge, `a` and `b` are the two squares. */
  setHelper(advice: number, a = 0, b = 0): void {
    if (VOPveControl.getInstance().isRoguelikeMod()) return
    this.scene.showScene()
    if (!this.isOnStage) return
    const play = PvePlayControl.getInstance()
    this.stopMoving()
    this.view.c_functionID.selectedIndex = advice
    if (advice === Advice.merge) this.showMerge(a, b)
    else if (advice === Advice.levelUp) this.pointAt(play.getLevelUpItem(a), 0.33)
    else this.pointAt(play.view.m_random_dice_me, 0.8)
  }

  /** In a window of another size it would point beside its thing, until the next advice. */
  override updateOnShow(): void {
    const { width, height } = stage
    this.hear(stage, 'resize', () => {
      if (stage.width !== width || stage.height !== height) this.hideScene()
    })
  }

  override updateOnHide(): void {
    this.stopMoving()
  }

  /** The hand must stand where it was put: a movement that only ends leaves its way behind. */
  private stopMoving(): void {
    this.view.t_finger.toStart()
    this.view.t_mixMove.toStart()
  }

  /** `depth` is a share of the thing's height: the hand hides what is below it. */
  private pointAt(thing: UIObject | undefined, depth: number): void {
    if (!thing) return
    const { x, y } = this.placeOf(thing.displayObject, thing.width / 2, thing.height * depth)
    this.view.m_hand.setXY(x - TIP.x, y - TIP.y)
    this.view.t_finger.play(null, -1)
  }

  private showMerge(...squares: [number, number]): void {
    const { m_arrow_1, m_arrow_2, m_frame_1, m_frame_2, m_hand, t_mixMove } = this.view
    const field = BattleScreen.getInstance().m_viewPveContainer
    const places = squares.flatMap(
      index => PveMapControl.getInstance().getVOTowerPosition(index, Camp.own) ?? [],
    )
    if (places.length < squares.length) return
    const [from, to] = places.map(({ baseX, baseY, width, height }) =>
      this.placeOf(field, baseX + width / 2, baseY - height / 2),
    )
    m_arrow_1.setXY(from.x - m_arrow_1.width / 2, from.y - ARROW_ABOVE)
    m_arrow_2.setXY(to.x - m_arrow_2.width / 2, to.y - ARROW_ABOVE)
    for (const [at, frame] of [m_frame_1, m_frame_2].entries()) {
      const [{ width, height }, { x, y }] = [places[at], [from, to][at]]
      frame.setSize(width + 2 * FRAME, height + 3 * FRAME)
      frame.setXY(x - width / 2 - FRAME, y - height / 2 - FRAME)
    }
    this.showWay(from, to)
    m_hand.setXY(from.x + HOLD.x - TIP.x, from.y + HOLD.y - TIP.y)
    t_mixMove.setLabel('endPos', to.x - from.x, to.y - from.y)
    t_mixMove.play(null, -1)
  }

  /** It always bends upwards. */
  private showWay(from: Point, to: Point): void {
    const { m_way: way } = this.view
    const [x, y] = [to.x - from.x, to.y - from.y]
    way.pivot(0, 1).setXY(from.x, from.y - WAY.up - way.height)
    way.scale((Math.hypot(x, y) - WAY.short) / way.width, x < 0 ? -1 : 1)
    way.rotation = (Math.atan2(y, x) * 180) / Math.PI
  }

  private placeOf(within: Sprite, x: number, y: number): Point {
    return this.view.displayObject.globalToLocal(within.localToGlobal(new Point(x, y)))
  }
}
