import { FreeChoices } from '@/common/net/FreeChoices'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { type PTCL_S_Role_SynExpressionArrayData, role } from '@/modules/protocol/role'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'

type Loadout = PTCL_S_Role_SynExpressionArrayData['arrayData']

export interface ExpressionSlot {
  /** From 1. */
  readonly m_key: number
  readonly m_expressionId: number
  readonly m_voItemBase: RealItem
}

/** The emotes that the player has at hand in chats and battles. */
export class VOExpressionControl extends Dispatcher<'EXPRESSION_CHANGE'> {
  static readonly getInstance = single(() => new VOExpressionControl())

  private readonly role = perRole(() => ({ loadout: new HashMap() as Loadout }))
  private readonly choices = new FreeChoices<Loadout>(() => this.event('EXPRESSION_CHANGE'))

  updateVOExpresssion(loadout: Loadout): void {
    this.role.loadout = loadout
    this.event('EXPRESSION_CHANGE')
  }

  /** An emote that stands in another slot changes places with the one there. */
  place(item: RealItem, slot: number): void {
    const { uuid: itemUUID } = item.serverData
    const from = this.m_expressionArray.find(({ m_voItemBase }) => m_voItemBase === item)?.m_key
    const there = this.loadout.getObj(slot)
    const change = (loadout: Loadout): Loadout => {
      const placed = loadout.including(slot, { expressionUUID: itemUUID })
      return from ? placed.including(from, there ?? { expressionUUID: new Int64() }) : placed
    }
    if (from)
      this.choices.ask(role.Role_ExpressionArrayChange, { arrayIndex1: from, arrayIndex2: slot }, change)
    else this.choices.ask(role.Role_ExpressionArrayUp, { arrayIndex: slot, itemUUID }, change)
  }

  private get loadout(): Loadout {
    return this.choices.over(this.role.loadout)
  }

  /** The slots whose emote is in the bag, in their order. */
  get m_expressionArray(): ExpressionSlot[] {
    const { keys, values } = this.loadout
    return values.flatMap(({ expressionUUID }, at) => {
      const item = VOItemControl.getInstance().getItemByUUID(expressionUUID)
      return item ? { m_key: keys[at], m_expressionId: item.id, m_voItemBase: item } : []
    })
  }

  get expressionIds(): number[] {
    return this.m_expressionArray.map(slot => slot.m_expressionId)
  }
}
