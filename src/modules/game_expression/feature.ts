import { battleChatHooks } from '@/modules/battle/public_ui/panel_pve_play/battleChatHooks'
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { VOExpressionControl } from './vos/VOExpressionControl'

export function plugIn(): void {
  const store = VOExpressionControl.getInstance()
  battleChatHooks.expressionLoadout = () => store.expressionIds

  RecieveRole.handle({
    __sc__p_role_synexpressionarraydata: ({ arrayData }) => store.updateVOExpresssion(arrayData),
    __sc__p_role_expressionarrayup: confirmed(),
    __sc__p_role_expressionarraychange: confirmed(),
  })
}
