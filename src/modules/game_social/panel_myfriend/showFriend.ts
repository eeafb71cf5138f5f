import { PageGlobals } from '@/globals/PageGlobals'
import type { UI_ItemFriend } from '@/guicode/viewuicode/game_social'
import { lacksTrophiesToChat, openPrivateChat } from '@/modules/chat/chatWays'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { decideOnce } from '@/modules/panels/decideOnce'
import { showPlayer } from '@/modules/panels/players'
import { SendMyFriend } from '@/modules/protocol/myfriend'
import { lastSeen } from '../people'
import { type VOFriendBaseInfo, VOFriendControl } from './vos/VOFriendControl'

const MOST_DAYS_AWAY = 7

export type Standing = 'stranger' | 'friend' | 'blocked' | 'applicant'

/** A row of any of the lists. What it offers depends on what the other player is to the player. */
export function showFriend(row: UI_ItemFriend, player: VOFriendBaseInfo, standing: Standing): void {
  const store = VOFriendControl.getInstance()
  const { showID } = player
  showPlayer(row, player)
  row.c_state.page = standing === 'stranger' && store.SendFriendApply.has(showID) ? 'applied' : standing
  row.c_isOnline.pageIf('online', player.isOnline)
  row.c_apprentice.page = VoApprenticePageControl.getInstance().relationTo(player.roleID)
  row.m_txt_cup_of_number.text = player.score
  row.m_txt_state_time.text = lastSeen(player, MOST_DAYS_AWAY)
  const hasChat = !PageGlobals.isShieldShareAndChat()
  row.m_btn_chat.visible = hasChat
  row.m_btn_chat.grayed = lacksTrophiesToChat()
  row.m_btn_add_friend.grayed = !!store.refusalOf(showID)
  for (const one of [row.m_dragmask, row.m_btn_chat])
    one.setClick(row, () => standing === 'friend' && hasChat && openPrivateChat(player))
  decideOnce(row.m_btn_add_friend, row, () => store.requestC_Friend_ApplyFriend(showID))
  decideOnce(row.m_btn_remove, row, () => SendMyFriend.__cs__p_friend_delblacklist({ showID }))
  decideOnce(row.m_btn_agree, row, () => store.answer(showID, true))
  decideOnce(row.m_btn_refuse, row, () => store.answer(showID, false))
}
