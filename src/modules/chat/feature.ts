/*
 * Connects the chat to the rest of the game: its entrance goes onto the home page, and the
 * messages of the server go to the one shared chat store. The store then tells its listeners with
 * CHAT_CHANGE, so nothing here draws by itself. A reply to a sent line also settles the text that
 * may have to go back into the input field.
 */
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { stage } from '@/engine/Stage'
import { hint } from '@/modules/hint/hint'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveChat } from '@/modules/protocol/chat'
import { RecieveLogin } from '@/modules/protocol/login'
import { Refusal } from '@/modules/protocol/Refusal'
import { chatEntrance } from './chatEntrance'
import { ChatRefusal } from './chatKinds'
import { trophiesToChat } from './chatWays'
import { receiveNotice } from './notices'
import { VOChatControl } from './vos/VOChatControl'

/**
 * The refusal for too low a score is absent because its text needs the number of trophies; the
 * handler below hints it apart.
 */
const REFUSALS = {
  [ChatRefusal.empty]: 'chat_client_code1',
  [ChatRefusal.tooFast]: 'chat_cd',
  [ChatRefusal.banned]: 'chat_disable',
  [ChatRefusal.blocked]: 'chat_blocked',
  [ChatRefusal.away]: 'fight_other_away',
  [ChatRefusal.tooLong]: 'chaterrorcode16',
  [Refusal.invalid]: 'player_gone',
} as const

export function plugIn(): void {
  const store = VOChatControl.getInstance()
  const ban = (seconds: number): void => {
    // The countdown is set before the event, since the listeners read it when they redraw.
    GameCDControl.getInstance().update('CD_DISABLE_CHAT', seconds)
    store.event('CHAT_CHANGE')
  }

  HomePageControl.getInstance().addPart('chat', chatEntrance())
  stage.on('visibilitychange', store, store.readChosen)

  RecieveLogin.handle({ __sc__p_role_synroledata: () => store.forgetPublic() })
  RecieveChat.handle({
    __sc__p_chat_client(reply) {
      // One message serves both the refusal of an own line and the arrival of anybody's. A line of
      // another player settles nothing, so an own text still under way keeps waiting for its
      // answer. A refusal as too fast, for example, gives answered(false), while the own line
      // coming back gives answered(true).
      const { errorcode, chat } = reply
      // After the loss of a guild or the end of a battle, the text has nobody to wait for.
      if (errorcode) store.answered(errorcode === Refusal.notAllowed)
      else if (MeControl.getInstance().isMe(chat.roleID)) store.answered(true)
      if (errorcode === ChatRefusal.score) hint('chat_limit', trophiesToChat())
      else if (!isRefused(reply, REFUSALS)) store.addChatItem(chat)
    },
    __sc__p_chat_privatechatsimdata: message => store.recievePrivateChatSimdata(message),
    __sc__p_chat_getprivatechatdata: confirmed(reply => store.receivePrivateChatData(reply)),
    __sc__p_chat_setprivatechatread() {},
    __sc__p_chat_deleteprivatechatdata: confirmed(),
    __sc__p_chat_notice: receiveNotice,
    __sc__p_chat_closeshareroomfight: ({ longRoomID }) =>
      store.receiveCloseChatShareRoomFightItem(longRoomID),
    __sc__p_chat_disablechat: ({ leftTime }) => ban(leftTime),
  })
}
