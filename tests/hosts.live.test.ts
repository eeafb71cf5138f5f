import { afterAll, expect, test } from 'vitest'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { taskOf } from '@/modules/channel_extras/channelState'
import { coopRowOf, VOCoopActivityControl } from '@/modules/cooperationActivity/vos/VOCoopActivityControl'
import { LiveControl } from '@/modules/live/LiveControl'
import { LiveTasks } from '@/modules/live/liveTasks'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game as client } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { LIVE_COIN } from '../content/events/liveTv'
import { coopEvent } from '../content/events/partnerModes'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { coopToday } from '../server/cooperation'
import { startEvent } from '../server/events/course'
import { tellInformation } from '../server/information'
import { roomOf } from '../server/matches/rooms'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'
import { takeRewards, tap } from './play/steps'

const game = await openGame({ host: 'weChat' })
afterAll(() => game.stop())
tellPage({ __liveMasterID: '10000000000007' })
await arriveInHost(game)
const { role } = game.onServer

test("who came by a streamer's link takes the newcomer's gift, whose tab then goes", async () => {
  await game.closeGreetings()
  await tap(game, 'entrance_liveTV', 'tab_Come_Back', 'btn_receive')
  await game.see('txt_info2', word('live_tv_comeback_goal'))
  expect(await game.sees('ViewOpenCompensateRewardInfo')).toBe(false)
  await tap(game, 'tab_New_Player', 'btn_receive')
  await takeRewards(game)
  await game.seeNo('tab_New_Player')
})

test('a stream over midnight counts once, for the new day; higher tasks wait for the others', async () => {
  await game.hide((11 * 60 + 40) * 60_000)
  await tap(game, 'tab_Exchange_Coin', 'btn_display')
  await game.see('ItemLiveID', 'ID:')
  await game.hide(35 * 60_000)
  // The time counts while the stream still runs.
  await game.see('list_task > btn_receive')
  for (const _ of [1, 2]) callPage('onLiveState', false)
  await game.wait(3000)
  expect([
    client.clientData(ClientSlot.liveDay),
    Math.floor(client.clientData(ClientSlot.liveSeconds) / 60),
  ]).toEqual([20261227, 35])
  expect(game.host.got('__getGameLiveDetails')).toHaveLength(1)
  expect(await game.see('list_task')).toMatch(/领取.*领取.*0\/2/s)
  const { keys: announced } = VOTaskControl.getInstance().m_taskPopWindows_HashMap
  expect([859485, 859500].filter(id => announced.includes(id))).toEqual([859485])
  // Four days can't be streamed any more on a Sunday.
  await tap(game, 'tab_Task_Chain')
  await game.see('list_task', '来不及了')
  await tap(game, 'tab_Exchange_Coin')

  ServiceTask.getInstance().requestC_Role_TakeTask(859500)
  await game.wait(500)
  expect(countOf(role, LIVE_COIN)).toBe(0)
  await tap(game, 'btn_receive#0')
  await takeRewards(game)
  await tap(game, 'tab_Shop', 'gear_859402 > btn_cost', 'btn_type')
  expect(countOf(role, LIVE_COIN)).toBe(0)
})

test("a streamer's link counts once, and also when it is opened during the game", async () => {
  if (await game.sees('ViewOpenCompensateRewardInfo')) await takeRewards(game)
  await tap(game, 'tab_Come_Back')
  await game.see('txt_info2', word('live_tv_gift_goal'))
  const giftState = async () => {
    callPage('IntoGameCaseMediator_Home')
    await game.wait(300)
    return taskOf(LiveTasks.comeBack)?.state
  }
  expect(await giftState()).toBe(TaskState.open)
  tellPage({ __liveMasterID: '10000000000007' })
  expect(await giftState()).toBe(TaskState.finished)
})

test('who has reserved the next stream is no longer asked to', async () => {
  await tap(game, 'tab_Club', 'btn_focus')
  await game.seeNo('btn_focus')
})

test("the club opens the official stream, and a streamer's head those of all featured ones", async () => {
  await tap(game, 'tab_Club', 'btn_watch', 'list_players > item_head')
  expect(game.host.got('__openChannelsLive')).toHaveLength(1)
  expect(game.host.got('__openChannelsLiveCollection')).toEqual([[expect.arrayContaining(['resident-7'])]])
})

test("viewers are invited into a room, which closes with the stream's end", async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 140)
  await tap(game, 'btn_display', 'ViewLiveTvActivity > btn_close', 'pvpModerl')
  // Friends can still be met.
  await game.see('btn_friend')
  await tap(game, 'btn_live', 'invite_versus', 'btn_share_live')
  const { roomID, longRoomID } = roomOf(role)!
  const query = `fightType=3&roomID=${roomID}&longRoomID=${longRoomID}&intoGameType=3`
  expect(game.host.got('setActivityID')).toEqual([[expect.objectContaining({ query })]])
  expect(game.host.got('setFightType')).toEqual([[3]])
  await game.see('ViewMatching', '等待观众加入')
  callPage('onLiveState', false)
  await game.seeNo('ViewMatching')
  await game.wait(200)
  expect(roomOf(role)).toBeUndefined()
  // The page from which viewers were asked is open again.
  await game.seeNo('ViewSelectMatch > btn_live')
})

test('a streamer is told before co-op that today pays no more for it', async () => {
  coopToday(role).rewards = 100
  tellInformation(role)
  callPage('onLiveState', true)
  await tap(game, 'btn_live', 'invite_cooperation')
  await game.see('ViewAlert', word('coor_prizeLimit'))
  expect(roomOf(role)).toBeUndefined()
  await tap(game, 'btn_ensure')
  await game.see('btn_share_live')
  callPage('onLiveState', false)
  await game.seeNo('ViewSelectMatchNew')
})

test("before the co-op event a streamer sees the event's team, not their own line-up", async () => {
  startEvent(role, coopEvent.clientType, { days: 3 })
  setAttribute(role, Attr.ROLE_ATTR_SCORE, coopRowOf(coopEvent.id).neednum)
  callPage('onLiveState', true)
  await game.wait(1000)
  await tap(game, 'btn_live', 'invite_event')
  const { heroMap } = VOCoopActivityControl.getInstance().getData(coopEvent.id)
  await game.see('ViewSelectMatchNew', word('common_level', heroMap.values[0].heroLevel))
  callPage('onLiveState', false)
  await game.seeNo('ViewSelectMatchNew')
})

test('on a slow line a streamer sees that the room is being opened, and a second tap opens no other', async () => {
  game.lagMs = 3000
  game.cutLine()
  await game.wait(4000)
  const invited = game.host.got('setActivityID').length
  callPage('onLiveState', true)
  await game.taps('btn_live', 'invite_versus')
  await game.see('panel_wait')
  await game.wait(500)
  await game.tap('invite_versus')
  await game.see('btn_share_live')
  await game.wait(4000)
  const { roomID, longRoomID } = roomOf(role)!
  const query = expect.stringContaining(`roomID=${roomID}&longRoomID=${longRoomID}`)
  expect(game.host.got('setActivityID').slice(invited)).toEqual([[expect.objectContaining({ query })]])

  // The stream ends while the next room is being opened.
  await game.taps('ViewSelectMatchNew > btn_close', 'btn_live', 'invite_versus')
  callPage('onLiveState', false)
  await game.wait(7000)
  expect([roomOf(role), await game.sees('btn_share_live')]).toEqual([undefined, false])
  game.lagMs = 0
  game.cutLine()
  await game.wait(1000)
})

test('a stream that ends without its player brings its figures when they are back', async () => {
  const asked = game.host.got('__getGameLiveDetails').length
  callPage('onLiveState', true)
  await game.wait(6000)
  go.login()
  callPage('onLiveState', false)
  await game.tap('btn_begin')
  await game.until('figures', () => game.host.got('__getGameLiveDetails').length > asked)
  await game.reachHome()
  await game.wait(5000)
  expect(game.host.got('__getGameLiveDetails')).toHaveLength(asked + 1)
})

test('a stream goes on while its player is on the title screen', async () => {
  callPage('onLiveState', true)
  go.login()
  await game.tap('btn_begin')
  await game.until('the stream', () => LiveControl.getInstance().getIsLiveing())
  callPage('onLiveState', false)
})
