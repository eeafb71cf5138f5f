/*
 * Follows an apprenticeship from registering to graduation, history and honours, then goes on to
 * the invitation pages, with a picture at each stage. The stages depend on one another: applying
 * and choosing make the pair whose tasks, gift and graduation come next.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.taps('entrance_friends')
  await station('register', 'btn_register')
  await game.taps('btn_register')
  await station('search', 'item_list > btn_apply')
  // A suffix such as `#0` picks one among several matches, counted from zero.
  await game.taps('item_list > btn_apply#0', 'tab_elective', 'btn_choose#0')
  await station('pair', 'list_task', 2500)
  await game.taps('loader_gift2')
  await station('prize', 'ViewGraduationTips')
  await game.taps('btn_ensure', 'btn_gradu', 'btn_ensure')
  await station('graduated', 'ViewGraduatedSuccess')
  await game.taps('btn_conform', 'btn_note')
  await station('history', 'list_people')
  await game.taps('ViewApprenticeHistory > btn_close', 'btn_honor')
  await station('honour', 'ViewApprenticeHonor')
  await game.taps('btn_lost_time')
  await station('lost time', 'ViewLostTimeReward')
  // Closed from the top down, since the last, unscoped `btn_close` is meant for the panel
  // underneath.
  await game.taps(
    'ViewLostTimeReward > btn_close',
    'ViewApprenticeHonor > btn_close',
    'btn_close',
    'entrance_deedFriend',
  )
  await station('box', 'ViewDeedFriendNew1')
  await game.taps('btn_more')
  await station('invited', 'ViewDeedFriend')
  await game.taps('btn_task')
  await station('goals', 'ViewDeedFriendNew')
  await game.taps('ViewDeedFriendNew > btn_close', 'btn_daily')
  await station('daily', 'ViewDailyInvite')
}) satisfies Tour
