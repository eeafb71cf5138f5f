import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { LoginControl } from '@/modules/login/LoginControl'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { single } from '@/utils/single'

/** The deletion of the account: asked for, waiting, or taken back. */
export class VoDestoryAccountControl extends Dispatcher<'ACCOUNT_KEPT'> {
  static readonly getInstance = single(() => new VoDestoryAccountControl())

  /** The player has taken the deletion back since the login. */
  private readonly role = perRole(() => ({ m_openAccount: false }))

  /** Whether the account is waiting to be deleted. */
  popCondition(): boolean {
    const { bCancelAccount, cancelAccountLeftTime } = MeControl.getInstance().voRole
    return bCancelAccount && cancelAccountLeftTime !== 0 && !this.role.m_openAccount
  }

  responseDestoryAccount(): void {
    this.responseCancelAccountLogout()
    hint('txt_destory_account_success_tips')
  }

  responseRemoveCancleAccount(): void {
    this.role.m_openAccount = true
    this.event('ACCOUNT_KEPT')
  }

  responseCancelAccountLogout(): void {
    this.role.m_openAccount = false
    if (PageGlobals.isOnIOS()) this.leaveGame()
    else this.closeSocket()
  }

  /** A native app may ask who plays next; elsewhere the login does. */
  leaveGame(): void {
    if (PageGlobals.switchesAccounts()) PlatformSdkControl.getInstance().exchangeAccount()
    else this.closeSocket()
  }

  private closeSocket(): void {
    const reconnect = ReconnectControl.getInstance()
    reconnect.isOffAutoReconnect = true
    reconnect.hideScene()
    LoginControl.getInstance().logOut()
  }
}
