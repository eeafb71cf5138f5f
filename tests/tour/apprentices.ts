import { taps } from '../play/social'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await taps(game, 'entrance_friends')
  await station('register', 'btn_register')
  await taps(game, 'btn_register')
  await station('search', 'item_list > btn_apply')
  await taps(game, 'item_list > btn_apply#0', 'tab_elective', 'btn_choose#0')
  await station('pair', 'list_task', 2500)
  await taps(game, 'loader_gift2')
  await station('prize', 'ViewGraduationTips')
  await taps(game, 'btn_ensure', 'btn_gradu', 'btn_ensure')
  await station('graduated', 'ViewGraduatedSuccess')
  await taps(game, 'btn_conform', 'btn_note')
  await station('history', 'list_people')
  await taps(game, 'ViewApprenticeHistory > btn_close', 'btn_honor')
  await station('honour', 'ViewApprenticeHonor')
  await taps(game, 'btn_lost_time')
  await station('lost time', 'ViewLostTimeReward')
  await taps(
    game,
    'ViewLostTimeReward > btn_close',
    'ViewApprenticeHonor > btn_close',
    'btn_close',
    'entrance_deedFriend',
  )
  await station('box', 'ViewDeedFriendNew1')
  await taps(game, 'btn_more')
  await station('invited', 'ViewDeedFriend')
  await taps(game, 'btn_task')
  await station('goals', 'ViewDeedFriendNew')
  await taps(game, 'ViewDeedFriendNew > btn_close', 'btn_daily')
  await station('daily', 'ViewDailyInvite')
}) satisfies Tour
