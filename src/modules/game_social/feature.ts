import { needsPermission } from '@/globals/hostPicture'
import { askPermission } from '@/modules/alert/askPermission'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { VODeedFriendControl } from '@/modules/deedfriend/vos/VODeedFriendControl'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { MeControl } from '@/modules/me_data/MeControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveFightLog } from '@/modules/protocol/fightlog'
import { FriendRefusal, RecieveMyFriend } from '@/modules/protocol/myfriend'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import { settingText } from '@/modules/utils/setting'
import { VOFriendControl } from './panel_myfriend/vos/VOFriendControl'
import { fetchSocial, missingForFriends, openSocial } from './socialWays'

const REFUSALS = {
  [FriendRefusal.nobody]: 'player_gone',
  [FriendRefusal.full]: 'friend_add_people_list',
  [FriendRefusal.othersFull]: 'friend_other_list_full',
  [FriendRefusal.closed]: 'friend_apply_closed',
  [FriendRefusal.already]: 'applyfriend_error_5',
  [FriendRefusal.blocked]: 'applyfriend_error_6',
  [FriendRefusal.oneself]: 'friend_not_add_oneself',
  [FriendRefusal.noApplication]: 'apprentice_no_other_apply',
} as const

const BLOCK_REFUSALS = {
  [FriendRefusal.nobody]: 'player_gone',
  [FriendRefusal.full]: 'friend_black_list_max',
  [FriendRefusal.already]: 'add_blacklist_error_5',
  [FriendRefusal.oneself]: 'add_blacklist_error_8',
} as const

function tapped(): void {
  if (!needsPermission()) openSocial()
  else askPermission('friends')
}

export function plugIn(): void {
  addEntrance()
  takeReplies()

  const recommend = ({ record }: { record: VOFriendControl['recommendFriendsHashMag'] }): void => {
    VOFriendControl.getInstance().recommendFriendsHashMag = record
  }
  RecieveFightLog.handle({
    __sc__p_role_get_fight_record_battle: recommend,
    __sc__p_role_get_fight_record_cooperation: recommend,
  })
}

function addEntrance(): void {
  const store = VOFriendControl.getInstance()
  const apprentices = VoApprenticePageControl.getInstance()
  const invited = VODeedFriendControl.getInstance()

  go.friends = () => openSocial()
  HomeControl.getInstance().on('EVENT_ARRIVED', store, () => {
    if (NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(EntranceId.friends)) fetchSocial()
  })
  AreaButtonsControl.getInstance().add(EntranceId.friends, {
    open: tapped,
    wanted: () => true,
    redPoint: () => store.applyFriendNum > 0 || apprentices.hasNews || invited.hasPrizes,
    isLocked: () => missingForFriends() > 0,
    changes: [
      [MeControl.getInstance(), 'INFORMATION_CHANGE'],
      [store, 'FRIEND_APPLY_LIST_CHANGE'],
      [apprentices, 'MENTORSHIP_PAGE_CHANGE'],
      [invited, 'DEED_FRIEND_CHANGE'],
      [VOTaskControl.getInstance(), 'TASK_CHANGE'],
    ],
  })
}

function takeReplies(): void {
  const store = VOFriendControl.getInstance()
  RecieveMyFriend.handle({
    __sc__p_friend_synlogindata: data => store.receiveLoginData(data),
    __sc__p_friend_getgoodfriend: confirmed(({ friends }) => store.receiveFriends(friends)),
    __sc__p_friend_getblacklist: confirmed(({ blacklist }) => store.receiveBlackList(blacklist)),
    __sc__p_friend_getapplydata: confirmed(reply => store.receiveApplyData(reply)),
    __sc__p_friend_setapplyopen: confirmed(({ isOpen }) => {
      store.m_isOpen = isOpen
    }),
    __sc__p_friend_applyfriend(reply) {
      const isUnasked = store.wasUnasked(reply.showID)
      if (isUnasked && reply.errorcode) return
      if (reply.errorcode === FriendRefusal.score)
        return hint('friend_add_score', settingText('friend_add_score'))
      if (isRefused(reply, REFUSALS)) return
      store.markApplied(reply.showID)
      // Whoever has asked before is a friend at once.
      if (!isUnasked) hint(store.hasAsked(reply.showID) ? 'friend_agree_success' : 'friend_apply_success')
    },
    __sc__p_friend_agreeapply(reply) {
      if (reply.errorcode === FriendRefusal.noApplication) store.dropApplication(reply.showID)
      if (isRefused(reply, REFUSALS)) return
      store.addFriend(reply.friend)
      hint('friend_agree_success')
    },
    __sc__p_friend_delapply: ({ showID }) => store.dropApplication(showID),
    __sc__p_friend_delallapply: confirmed(() => store.dropApplication()),
    __sc__p_friend_delfriend: confirmed(({ showID }) => {
      store.removeFriend(showID)
      hint('friend_del_success')
    }, REFUSALS),
    __sc__p_friend_addblacklist: confirmed(({ showID }) => {
      store.block(showID)
      VOChatControl.getInstance().forgetSender(showID)
      hint('friend_add_blacklist_success')
    }, BLOCK_REFUSALS),
    __sc__p_friend_delblacklist: confirmed(({ showID }) => {
      store.release(showID)
      hint('friend_del_blacklist_success')
    }, BLOCK_REFUSALS),
    __sc__p_friend_beapplyfriend: ({ friend }) => store.addApplication(friend),
    __sc__p_friend_beagreeapply({ friend }) {
      // Two who have asked each other have read it already.
      if (!store.hasAsked(friend.showID)) hint('friend_agreed', friend.nickName)
      store.addFriend(friend)
    },
    __sc__p_friend_bedelfriend: ({ showID }) => store.removeFriend(showID),
  })
}
