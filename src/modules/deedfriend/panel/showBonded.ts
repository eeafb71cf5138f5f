import { word } from '@/globals/word'
import type { UI_ItemDeedFriendSlot } from '@/guicode/viewuicode/game_deedfriend'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { showHead } from '@/modules/panels/showHead'
import { ShareControl } from '@/modules/share/ShareControl'
import { setting } from '@/modules/utils/setting'
import { Invitation } from '../deedKinds'
import { type BondedFriend, VODeedFriendControl } from '../vos/VODeedFriendControl'

const SIGNS = 4

/** A player who has many friends is told first what a further one still brings. */
export function invite(): void {
  const { length } = VODeedFriendControl.getInstance().m_allFriendList
  const share = (): void => ShareControl.getInstance().shareMessageByID(null, Invitation.bond)
  const warn = (text: string): void =>
    AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm, share)
  if (length >= setting('share_max_player_num')) warn(word('deed_friend_bind_max'))
  else if (length >= setting('share_max_player_rank_num')) warn(word('deed_friend_bind_max_score'))
  else share()
}

function getNameString(name: string): string {
  const signs = [...name]
  return signs.length > SIGNS ? `${signs.slice(0, SIGNS).join('')}...` : name
}

/** What a friend has brought the player. */
export interface Prize {
  readonly isTaken: boolean
  /** The day's prizes are all taken. */
  readonly waits?: boolean
  take(): void
}

/** A friend, or the place for one. Why a prize can't be taken the server tells. */
export function showBonded(
  slot: UI_ItemDeedFriendSlot,
  friend: BondedFriend | undefined,
  prize?: Prize,
  place?: number,
): void {
  const stateOfPrize = prize?.isTaken ? 'claimed' : prize && !prize.waits ? 'can be claimed' : 'friend'
  slot.c_state.page = friend ? stateOfPrize : 'empty'
  slot.setClick(slot, () => (friend ? prize?.take() : invite()))
  if (!friend) return
  showHead(slot.m_item_head, friend.data)
  slot.m_txt_name.text = getNameString(friend.data.nickName)
  slot.m_txt_score.text = friend.data.maxScore
  slot.m_txt_place.text = place ?? ''
}
