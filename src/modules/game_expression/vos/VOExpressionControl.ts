import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { PTCL_S_Role_SynExpressionArrayData } from '@/modules/protocol/role'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'

type Loadout = PTCL_S_Role_SynExpressionArrayData['arrayData']

export interface ExpressionSlot {
  /** From 1. */
  readonly m_key: number
  readonly m_expressionId: number
  readonly m_voItemBase: RealItem
}

/** The emotes that the player has at hand in chats and battles. Only the server changes them. */
export class VOExpressionControl extends Dispatcher<'EXPRESSION_CHANGE'> {
  static readonly getInstance = single(() => new VOExpressionControl())

  private readonly role = perRole(() => ({ loadout: new HashMap() as Loadout }))

  updateVOExpresssion(loadout: Loadout): void {
    this.role.loadout = loadout
    this.event('EXPRESSION_CHANGE')
  }

  /** The slots whose emote is in the bag, in their order. */
  get m_expressionArray(): ExpressionSlot[] {
    const { keys, values } = this.role.loadout
    return values.flatMap(({ expressionUUID }, at) => {
      const item = VOItemControl.getInstance().getItemByUUID(expressionUUID)
      return item ? { m_key: keys[at], m_expressionId: item.id, m_voItemBase: item } : []
    })
  }

  get expressionIds(): number[] {
    return this.m_expressionArray.map(slot => slot.m_expressionId)
  }
}
