import type { IPoolObject } from '@/common/pool/IPoolObject'
import { UI_ItemPositionDrop } from '@/guicode/viewuicode/game_pve'
import type { DragData } from '@/modules/dragdrop/DragData'
import { EventUI } from '@/uikit/EventUI'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { ITick } from '../ITick'
import { canMove } from '../record/perform'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { BattleFrames } from './BattleFrames'
import { BattleScreen } from './BattleScreen'
import { cover } from './squares'
import { TowerHand } from './TowerHand'

/** Under the touch areas of the pieces. */
const DROP_Z = 900
const TOOL_ALPHA = 0.3

/** A square of the own board as a place to which the pieces of some heroes can be carried. */
export class PositionDrop implements IPoolObject, ITick {
  static readonly pool = new ObjectPoolItemUtils(PositionDrop)

  index = 0
  private isLit = false
  private readonly dropUI = UI_ItemPositionDrop.createInstance()

  constructor() {
    this.dropUI.displayObject.zOrder = DROP_Z
    this.dropUI.on(EventUI.DROP, this, this.dropped)
  }

  resetEffect(square: VOTowerPosition): this {
    this.index = square.index
    const { displayObject: area } = cover(this.dropUI, square)
    const reach = area.hitArea!
    // While nothing is carried, taps belong to the square below.
    area.hitArea = { contains: (x, y) => !!TowerHand.getInstance().carried && reach.contains(x, y) }
    this.dropUI.name = `PositionDrop_${square.index}`
    BattleScreen.getInstance().m_viewPveContainer.addToMarkLayer(area)
    BattleFrames.getInstance().add(this)
    return this
  }

  refresh(): void {
    const { carried } = TowerHand.getInstance()
    if (carried || this.isLit) this.light(!!carried && canMove(carried, this.index))
  }

  /** The debug tools make the area seen. */
  setGmTool(isOn: boolean): void {
    this.dropUI.m_item_drop.visible = isOn
    this.dropUI.m_item_drop.alpha = TOOL_ALPHA
  }

  resetToPool(): void {
    BattleFrames.getInstance().remove(this)
    this.dropUI.displayObject.removeSelf()
    this.setGmTool(false)
    this.index = 0
  }

  private light(isOn: boolean): void {
    this.isLit = isOn
    this.dropUI.c_light.pageIf('lit', isOn)
  }

  private dropped(dragged: DragData | undefined): void {
    TowerHand.getInstance().dropOnSquare(dragged, this.index)
  }
}
