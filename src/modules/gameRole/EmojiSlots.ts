import { ExpressionPlayer } from '@/common/render/ExpressionPlayer'
import { stage } from '@/engine/Stage'
import type { UI_ViewRoleHead } from '@/guicode/viewuicode/game_role'
import { VOExpressionControl } from '@/modules/game_expression/vos/VOExpressionControl'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import type { UIObject } from '@/uikit/UIObject'
import { LiftedEmoji } from './LiftedEmoji'
import { type Look, lookOf } from './vos/looks'

export function playEmoji(cell: UIObject, id: number): void {
  const row = ItemExpressionTableData.getData(id)
  if (row) ExpressionPlayer.getInstance().playAnimationSprite(cell, row)
}

/** The emotes at hand. A tap lifts an emote, from the list or from a slot, and the next one names its slot. */
export class EmojiSlots {
  private readonly store = VOExpressionControl.getInstance()
  private readonly copy: LiftedEmoji
  private lifted: RealItem | undefined
  /** It plays once it has arrived in its slot. */
  private placed: { slot: number; id: number } | undefined

  constructor(
    private readonly view: UI_ViewRoleHead,
    private readonly changed: () => void,
  ) {
    this.copy = new LiftedEmoji(view)
  }

  /** The emotes that stand in no slot. */
  get looks(): Look[] {
    const { expressionIds } = this.store
    return all(ItemExpressionTableData)
      .filter(({ id }) => !expressionIds.includes(id))
      .map(({ id }) => ({
        ...lookOf(id, false, (item, cell) => this.lift(item, cell)),
        isEquip: id === this.lifted?.id,
      }))
  }

  letGo(): void {
    this.lifted = undefined
    this.copy.vanish()
    this.changed()
  }

  private lift(item: RealItem | undefined, cell: UIObject): void {
    // It would take up again what the first half has put down, or put down what that has lifted.
    if (stage.pointer.isDoubleTap) return
    if (!item || item === this.lifted) return void this.letGo()
    this.lifted = item
    this.copy.rise(item.getIcon(), cell)
    this.changed()
  }

  draw(): void {
    const slots = Array.from({ length: setting('expression_slot_num') }, (_, at) => at + 1)
    this.view.c_choosing.pageIf('slot', this.lifted)
    this.view.m_list_slot.fill(slots, (cell, slot) => {
      const item = this.store.m_expressionArray.find(({ m_key }) => m_key === slot)?.m_voItemBase
      cell.name = `slot_${slot}`
      cell.icon = item?.getIcon() ?? ''
      cell.c_state.page = !this.lifted ? 'plain' : item === this.lifted ? 'lifted' : 'offered'
      cell.setClick(cell, () => this.tapped(cell, slot, item))
      if (!item || this.placed?.slot !== slot || this.placed.id !== item.id) return
      this.placed = undefined
      playEmoji(cell, item.id)
    })
  }

  private tapped(cell: UIObject, slot: number, item: RealItem | undefined): void {
    const { lifted } = this
    if (!lifted || lifted === item) {
      if (!lifted && item) playEmoji(cell, item.id)
      return void this.lift(item, cell)
    }
    this.placed = { slot, id: lifted.id }
    this.lifted = undefined
    this.store.place(lifted, slot)
    this.copy.land(cell)
    this.changed()
  }
}
