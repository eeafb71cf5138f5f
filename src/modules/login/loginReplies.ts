/*
 * Answers the server's login messages and sends the next request of the chain. A valid key leads
 * to the request for roles, and that reply leads to a ban notice, to the creation of a role or to
 * the choice of the first one. A new role joins the same path by being chosen as soon as it is
 * created. The role's data is written to MeControl before the choice is sent, and the entry
 * message at the end lets LoginControl arrive.
 */
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { serverSeconds } from '@/common/time/serverClock'
import { setServerTime } from '@/common/time/setServerTime'
import { browser, MiniGame } from '@/engine/browser'
import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { askPermission } from '@/modules/alert/askPermission'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { PingControl } from '@/modules/ping/PingControl'
import { GameInfo, PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import type { Handlers } from '@/modules/protocol/data/messages'
import {
  type login,
  type PTCL_S_Login_CreateRole,
  type PTCL_S_Login_RequestRole,
  SendLogin,
} from '@/modules/protocol/login'
import { TalkingDataControl } from '@/modules/talkingData/TalkingDataControl'
import { TalkingEvent } from '@/modules/talkingData/TalkingEvent'
import { DateUtils } from '@/utils/DateUtils'
import { LogUtils } from '@/utils/LogUtils'
import { LoginControl } from './LoginControl'

const NAME_TAKEN = -1
/** They don't ask for the player's name and picture. */
const WITHOUT_USER_INFO: readonly number[] = [MiniGame.oppo, MiniGame.vivo, MiniGame.huawei]

/** The talk that turns an open connection into a chosen role. The server then says that the role enters the game. */
export const loginReplies: Handlers<typeof login> = {
  // The key and the server time are stored before any test, so they are taken over even when no
  // login is under way. The remaining steps run while LoginControl is connecting and need
  // isSucceed to be 1; other values go to refuse.
  __sc__p_login_validate({ key, serverUTCTime, isSucceed }) {
    const control = LoginControl.getInstance()
    MessageManager.getInstance().getSocketByType(SocketType.logic).serverKey = key
    setServerTime(serverUTCTime)
    if (!control.isConnecting) return
    if (isSucceed !== 1) return control.refuse()
    LogUtils.log('服务器返回请求登录消息的结果')
    PlatformSdkControl.getInstance().sendInfoAboutGameByGame(GameInfo.validated)
    SendLogin.__cs__p_login_requestrole({})
    control.loginState = LoginControl.LOGIN_SUCCESS
    PingControl.getInstance().start()
  },

  __sc__p_login_requestrole(reply) {
    const control = LoginControl.getInstance()
    // The play-time rules end this login.
    if (reply.bIndulge) return
    // Both ban fields are rewritten by each reply that gets this far, so an earlier ban doesn't
    // linger. A remaining time of 0 lets the login go on, while 3600 ends it in tellOfBan.
    control.m_forbidLoginTimeRemaining = reply.forbidLoginTimeRemaining
    control.isForbidLoginTimeRemaining = reply.forbidLoginTimeRemaining > 0
    if (control.isForbidLoginTimeRemaining) return tellOfBan(reply)
    // The first role in the list is the one that is played. An empty list means a player without a
    // role.
    const [role] = reply.roles.values
    if (!role) return askForRole()
    Object.assign(MeControl.getInstance().voRole, {
      playName: role.name,
      roleId: role.roleID,
      level: role.level,
    })
    SendLogin.__cs__p_login_chooserole({ roleId: role.roleID })
  },

  // Result 0 carries the new role. Every other result gives a hint and fires EVENT_NAME_REFUSED,
  // whether the name is taken or not allowed.
  __sc__p_login_createrole(reply) {
    if (reply.result === 0) return takeNewRole(reply)
    if (reply.result === NAME_TAKEN) hint('RecieveLogin_nameRepeat')
    else {
      TalkingDataControl.getInstance().sendTalingDataByGuide(TalkingEvent.nameRefused)
      hint('RecieveLogin_nameFeifa')
    }
    LoginControl.getInstance().event('EVENT_NAME_REFUSED')
  },

  // Nothing is done on this reply, as the login goes on with __sc__p_role_roleenterlogic.
  __sc__p_login_chooserole() {},

  __sc__p_role_roleenterlogic() {
    const host = PlatformSdkControl.getInstance()
    if (isOverseas()) host.vkPrintInfo('endLogin')
    if (PageGlobals.isForeignGame()) host.vkPrintInfo('loadRe')
    LoginControl.getInstance().arrive()
  },

  // The client needs nothing of this reply.
  __sc__p_role_queryzfbhomepage() {},

  __sc__p_login_validateonline: reply => LoginControl.getInstance().resetLoginValidateOnline(reply),
}

function tellOfBan({ roles, forbidLoginTimeRemaining }: PTCL_S_Login_RequestRole): void {
  // The remaining time is in seconds and the clock in milliseconds: 7200 seconds add 7,200,000 to
  // the server's time.
  const end = ServerTimeControl.getInstance().serverUtcTime + forbidLoginTimeRemaining * 1000
  const date = DateUtils.formater(end, DateUtils.DATE_FORMAT_7)
  const text = word(
    PageGlobals.is4399Game() ? 'login_titles_4399' : 'login_titles',
    roles.values[0]?.showID ?? '',
    date,
  )
  // In the WeChat game the host shows the text, so logOut gets none and the player doesn't read it
  // twice.
  const isHostsWord = PageGlobals.isWeChatGame()
  if (isHostsWord) PlatformSdkControl.getInstance().gmTitles(text)
  LoginControl.getInstance().logOut(isHostsWord ? undefined : text)
}

/**
 * The login counts as arrived although there is no role yet. The registration is tracked on both
 * ways, with or without the question for permission.
 */
function askForRole(): void {
  LoginControl.getInstance().arrive()
  // All four conditions must hold before the player is asked; if one fails, the game goes straight
  // to the creation of a role.
  const needsLeave =
    PageGlobals.isWeChatGame() &&
    !PageGlobals.login_is_authorization_userInfo() &&
    !WITHOUT_USER_INFO.includes(browser.miniGameType()) &&
    !browser.onAlipayMiniGame
  if (needsLeave) askPermission('newRole')
  else GameStateControl.getInstance().switchState(GameState.createRole)
  PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_REGISTER)
}

function takeNewRole({ name, roleId }: PTCL_S_Login_CreateRole): void {
  const me = MeControl.getInstance()
  const host = PlatformSdkControl.getInstance()
  // Whole seconds of the server's clock: 1000.9 is kept as 1000.
  const roleCreatTime = Math.floor(serverSeconds())
  // Filled in from the reply, since the way through __sc__p_login_requestrole, which fills these
  // fields for an existing role, is not taken here. It has to happen before the reports and the
  // choice of the role below.
  Object.assign(me.voRole, { playName: name, roleId, level: 1, roleCreatTime })
  me.isRegister = true
  host.sendInfoAboutGameByGame(GameInfo.roleCreated)
  TalkingDataControl.getInstance().reportNewRole()
  if (PageGlobals.isForeignGame()) host.vkPrintInfo('sureName')
  if (browser.onAlipayMiniGame) host.reportGameCharacterCreated({ initial: true })
  SendLogin.__cs__p_login_chooserole({ roleId })
  host.reportRegister()
  PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_CREATE_ROLE, name)
}
