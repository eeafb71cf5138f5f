import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { AbsScene } from '@/common/scene/AbsScene'
import { stage } from '@/engine/Stage'
import { taskJumpHooks } from '@/modules/activitys/panel_activitys/taskJumpHooks'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { hint } from '@/modules/hint/hint'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { hubHooks } from '@/modules/playassemble/hubHooks'
import { RecieveChat } from '@/modules/protocol/chat'
import { RecieveLogin } from '@/modules/protocol/login'
import { Refusal } from '@/modules/protocol/Refusal'
import { HashMap } from '@/utils/HashMap'
import { chatEntrance, hubEntrance } from './chatEntrance'
import { Channel, ChatRefusal, ChatType, gemFields } from './chatKinds'
import { openChat, trophiesToChat } from './chatWays'
import { receiveNotice } from './notices'
import { VOChatControl } from './vos/VOChatControl'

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
  const home = HomePageControl.getInstance()
  const ban = (seconds: number): void => {
    GameCDControl.getInstance().update('CD_DISABLE_CHAT', seconds)
    store.event('CHAT_CHANGE')
  }

  home.addPart('chat', chatEntrance())
  hubHooks.chatEntrance = hubEntrance
  // One room panel closes only when the next one is there already.
  const panelsBelow = new Set<AbsScene>()
  matchHooks.liftChat = ({ scene }, isWanted) => {
    if (isWanted === panelsBelow.has(scene)) return
    if (isWanted) panelsBelow.add(scene)
    else panelsBelow.delete(scene)
    home.setChatViewLayer(Number(panelsBelow.size > 0), [...panelsBelow].at(-1))
  }
  roomHooks.shareToChat = ({ longRoomID, fightType, team }) =>
    store.requestChat(
      Channel.world,
      ChatType.room,
      longRoomID,
      fightType,
      {
        heros: team.heros,
        gems: HashMap.of(team.gems.keys.map((at, i) => [at, gemFields(team.gems.values[i])])),
      },
      null,
      Number(matchHooks.isLive()),
    )
  taskJumpHooks.chat = () => openChat()
  stage.on('visibilitychange', store, store.readChosen)

  RecieveLogin.handle({ __sc__p_role_synroledata: () => store.forgetPublic() })
  RecieveChat.handle({
    __sc__p_chat_client(reply) {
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
