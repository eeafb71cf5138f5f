import { emotes } from '../../content/emotes'
import { WorldNotice } from '../../content/worldNotices'
import { announceStreak, tellLine } from '../../server/chat'
import { circle } from '../../server/people'
import { worldOf } from '../../server/roles'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  const [first, second, third] = worldOf(role).residents.slice(20)
  const line = { channel: 2, chatType: 1, chatTime: 0, chatParam: 0 }
  const room = {
    ...{ fightType: 2, chatParam2: 0, extend: '', power: 0, heroes: [101, 102, 103, 104, 106] },
    gem: { gemID: 625701, gemLevel: 3, GemStar: 2 },
  }
  tellLine(role, {
    ...line,
    from: first.id,
    chatText: '[b]<i>%s$& Who wants to hold out with me for a hundred waves tonight?',
  })
  tellLine(role, { ...line, from: second.id, chatType: 3, chatText: 'room', room })
  tellLine(role, { ...line, from: role.id, chatType: 2, chatText: '', chatParam: emotes.cool.id })
  tellLine(role, { ...line, from: third.id, chatText: 'Me!' })
  await station('home', 'ViewChatEntrance')
  await game.taps('ViewChatEntrance')
  announceStreak(first, WorldNotice.goldStreak, 5)
  await station('news', 'ViewHintWorldChatContainer', 1200)
  await game.write('text_input', '我来！Here I am')
  await game.taps('btn_test_phiz')
  await station('chat', 'list_phiz')
  tellLine(role, { ...line, channel: 3, from: first.id, to: role.id, chatText: 'Hello' })
  await game.taps('btn_chat_state')
  await station('channels', 'list_channel')
  await game.taps('btn_close', 'panel_userInfo')
  await station('profile', 'ViewRoleInfo')
  await game.taps('btn_rename')
  await station('rename', 'ViewRoleRename')
  await game.taps('ViewRoleRename > btn_close', 'btn_head')
  await station('heads', 'list_look')
  await game.taps('tab_emoji', `look_${emotes.love.id}`)
  await station('emotes', 'list_slot')
  await game.taps('tab_map')
  await station('boards', 'list_look')
  await game.scroll('list_look', 400)
  await game.taps('look_625904')
  await station('board for money', 'ViewAlert')
  await game.taps('btn_cancel', 'ViewRoleHead > btn_close', 'btn_partner')
  await station('partners', 'ViewPartnerExplore')
  await game.taps('list_info > txt_content#0')
  await station('levels', 'ViewPartnerUpgradeInfo')
  await game.taps(
    'ViewPartnerUpgradeInfo > btn_close',
    'ViewPartnerExplore > btn_close',
    'btn_close',
    'entrance_friends',
    'tab_friends',
    'tab_add',
    'btn_add_friend#0',
  )
  await station('add', 'list_people')
  circle(role).applications[second.id] = 1
  await game.taps('tab_list', 'btn_friend_request')
  await station('requests', 'btn_agree')
  await game.taps('btn_agree', 'ViewFriendApply > btn_close', 'list_people > item_head#0')
  await station('other', 'ViewCheckRoleInfo')
  await game.taps(
    game.word('role_btn_blacklist'),
    'ViewAlert > btn_ensure',
    'ViewCheckRoleInfo > btn_close',
    'tab_black',
  )
  await station('black list', 'btn_remove')
}) satisfies Tour
