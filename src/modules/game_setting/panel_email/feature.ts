import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveRoleEMail } from '@/modules/protocol/roleemail'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { VoEmailControl } from './vos/VoEmailControl'

const openMailbox = panelOnDemand(() => import('./main/EmailControl'), 'EmailControl')

export function plugIn(): void {
  const store = VoEmailControl.getInstance()
  prizePlaces.push({
    prizes: () => store.annexes,
    open: openMailbox,
  })
  VORedPointClientControl.getInstance().addSettingNews(() => store.checkHasUnread(), [[store, 'MAIL_CHANGE']])

  RecieveLogin.handle({
    __sc__p_role_synroledata({ roleMail }) {
      store.synchronousEmail = roleMail
    },
  })

  // A reply only says how it went. What has changed comes before it, in the sync.
  RecieveRoleEMail.handle({
    __sc__p_role_synmaildata(mails) {
      store.syncEmailData = mails
    },
    __sc__p_role_readmail() {},
    __sc__p_role_deletereadmail: confirmed('mail_successful_delete_mail'),
    __sc__p_role_deleteallreadmail: confirmed('mail_delete_all_messages_success'),
    __sc__p_role_receivemailannex: rewarded({ first: () => store.event('MAIL_CLAIMED') }),
    __sc__p_role_receiveallmailannex: rewarded({
      first: ({ rewards }) => hint(rewards.length ? 'mail_get_allSubsidy' : 'mail_no_appendices'),
    }),
  })
}
