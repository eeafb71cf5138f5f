import { hint } from '@/modules/hint/hint'
import { confirmed } from '@/modules/panels/replies'
import { RecieveSociaty } from '@/modules/protocol/sociaty'
import { VOUnionBoxControl } from '../vo/VOUnionBoxControl'
import { showUnlessChest } from '../vo/VOUnionShopControl'

export function plugIn(): void {
  const store = VOUnionBoxControl.getInstance()
  RecieveSociaty.handle({
    __sc__p_sociaty_rolegetsociatyboxdata(reply) {
      if (!reply.errorcode) store.setRoleGetUnionBoxData(reply)
    },
    __sc__p_sociaty_rolereceivesociatyboxprize: confirmed(
      reply => {
        store.setRoleGetUnionBoxData(reply)
        showUnlessChest(reply.prize)
      },
      { 8: 'refusal_notReached', 10: 'refusal_taken' },
    ),
    __sc__p_sociaty_roleaddsociatymsg: confirmed(
      reply => {
        store.setRoleGetUnionBoxData(reply)
        store.event('MESSAGE_LEFT')
        hint('union_dan_box_message_success')
      },
      { 6: 'union_dan_box_input_leave_a_message', 7: 'union_box_bad_words' },
    ),
  })
}
