import { onDemand } from '@/common/subloading/onDemand'
import { showRewards } from '@/modules/gameItems/showRewards'
import { HintControl } from '@/modules/hint/HintControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveRoleEMail } from '@/modules/protocol/roleemail'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { VoEmailControl } from './vos/VoEmailControl'

const withPanel = onDemand(() => import('./main/EmailControl'))

export function plugIn(): void {
  const store = VoEmailControl.getInstance()
  const hints = HintControl.getInstance()
  const hasUnread = (): boolean => store.checkHasUnread()

  AreaButtonsControl.getIntance().add(EntranceId.mail, {
    open: () => withPanel(({ EmailControl }) => EmailControl.getInstance().scene.showScene()),
    wanted: () => true,
    redPoint: hasUnread,
    changes: [[store, VoEmailControl.MAIL_CHANGE]],
  })
  VORedPointClientControl.getInstance().settingNews.push(hasUnread)

  RecieveLogin.handle({
    __sc__p_role_synroledata({ roleMail }) {
      store.synchronousEmail = roleMail
    },
  })

  // A reply only says how it went. What has changed comes before it, in the sync.
  RecieveRoleEMail.handle({
    __sc__p_role_synmaildata(changes) {
      store.syncEmailData = changes
    },
    __sc__p_role_readmail() {},
    __sc__p_role_deletereadmail({ errorcode }) {
      if (!errorcode) hints.hint('mail_successful_delete_mail')
    },
    __sc__p_role_deleteallreadmail({ errorcode }) {
      if (!errorcode) hints.hint('mail_delete_all_messages_success')
    },
    __sc__p_role_receivemailannex({ errorcode, rewards }) {
      if (errorcode) return
      store.event(VoEmailControl.MAIL_CLAIMED)
      showRewards(rewards)
    },
    __sc__p_role_receiveallmailannex({ errorcode, rewards }) {
      if (errorcode) return
      hints.hint(rewards.length ? 'mail_get_allSubsidy' : 'mail_no_appendices')
      showRewards(rewards)
    },
  })
}
