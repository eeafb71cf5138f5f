/*
 * Passes the server's expression array on to its store, and gives the replies to both expression
 * requests the shared `confirmed` handler.
 */
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { VOExpressionControl } from './vos/VOExpressionControl'

export function plugIn(): void {
  RecieveRole.handle({
    __sc__p_role_synexpressionarraydata: ({ arrayData }) =>
      VOExpressionControl.getInstance().updateVOExpresssion(arrayData),
    __sc__p_role_expressionarrayup: confirmed(),
    __sc__p_role_expressionarraychange: confirmed(),
  })
}
