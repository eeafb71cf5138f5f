import { afterAll, beforeAll, expect, test } from 'vitest'
import type * as PupilsPage from '@/globals/PageGlobals'
import { settingOf } from '@/globals/settings'
import { word } from '@/globals/word'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { VODeedFriendControl } from '@/modules/deedfriend/vos/VODeedFriendControl'
import { Identity, isLongAway, relieveLockEnd } from '@/modules/game_apprentice/apprenticeRules'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { apprenticesystem, SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendDeedFriend } from '@/modules/protocol/deedfriend'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { Int64 } from '@/utils/Int64'
import { DAY_SECONDS } from '@/utils/localDay'
import { baseOf, bind, enrolment, graduatesOf, pairOf, progressIn } from '../server/apprentices'
import { setAttribute } from '../server/attributes'
import { did } from '../server/deeds'
import { annexOf, mailsOf } from '../server/mailbox'
import { feature as apprenticeship } from '../server/messages/apprentices'
import { presence, showIdOf } from '../server/people'
import { tell, worldOf } from '../server/roles'
import { now } from '../server/time'
import { int64Of } from '../server/wire'
import { anotherVeteran, type OtherGame, openAnother } from './play/anotherPlayer'
import { type NodeGame, veteran } from './play/startGame'

// A master, and a newcomer who has come by the master's link. Each test goes on where the last one ended.

const CHAT_LESSON = 824006

let master: NodeGame
let pupil: OtherGame
beforeAll(async () => {
  master = await veteran()
  pupil = await openAnother(
    master,
    `?shareDeedFriendMasterID=${showIdOf(master.onServer.role)}&intoGameType=2`,
  )
  await pupil.logInAsVeteran('Pupil')
  await pupil.reachHome()
  for (const index of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE])
    setAttribute(pupil.onServer.role, index, 600)
})
afterAll(() => master.stop())

const store = () => VoApprenticePageControl.getInstance()
const me = () => MeControl.getInstance().voRole

async function takeRewards(): Promise<void> {
  await master.wait(1500)
  await master.taps('btn_confirm')
}

test('a friend who came by the link is listed, and pays once', async () => {
  await master.see('entrance_friends > img_point')
  await master.taps('entrance_deedFriend', 'btn_more')
  await master.see('text_succeed_length', '4')
  const ladder = VODeedFriendControl.getInstance().m_rankList
  const standing = ladder.flatMap(({ table, vec }) => (table ? [] : vec.map(({ data }) => data.maxScore)))
  expect([standing.length, standing]).toEqual([4, standing.toSorted((a, b) => b - a)])
  const { diamond } = me()
  await master.taps('list_deed > txt_name#1')
  await takeRewards()
  const shareRoleID = int64Of(pupil.onServer.role.id)
  SendDeedFriend.__cs__p_role_sharereceiveshareprize({ shareRoleID })
  await master.wait(300)
  SendDeedFriend.__cs__p_role_sharereceiverankprize({ shareRoleID, prizeID: 824132 })
  await master.wait(300)
  expect(me().diamond).toBe(diamond + 20)
})

test("the day's invitation is counted when its prize is taken", async () => {
  await master.taps('btn_daily', 'ViewDailyInvite > btn_invite')
  expect(MeControl.getInstance().getClintDataByType(ClientSlot.boxInvitations)).toBe(0)
  await master.taps('btn_get')
  await takeRewards()
  expect(MeControl.getInstance().getClintDataByType(ClientSlot.boxInvitations)).toBe(1)
  await master.taps('ViewDailyInvite > btn_close', 'ViewDeedFriend > btn_close', 'btn_close')
})

test('both register; the master applies, greets, and asks to be friends', async () => {
  await pupil.taps('entrance_friends', 'btn_teacher', 'btn_register')
  await pupil.see(word('apprentice_surpass_teacher_score'))
  await master.taps('entrance_friends', 'btn_register')
  await master.write('txt_input', showIdOf(pupil.onServer.role))
  await master.taps('btn_search')
  await master.see(word('apprentice_other_unregistered'))
  await pupil.taps('btn_student', 'btn_register')
  enrolment(pupil.onServer.role).isOpen = false
  await master.taps('btn_search', 'item_list > btn_apply')
  await master.see('item_list', word('apprentice_not_sent'))
  enrolment(pupil.onServer.role).isOpen = true
  await master.taps('btn_search', 'item_list > btn_apply')
  await master.see('item_list', word('UI_describe_163'))
  await master.taps('item_list > item_head')
  expect(await master.see('ViewCheckRoleInfo > list_action')).not.toContain(word('apprentice_apply_2'))
  await master.taps('ViewCheckRoleInfo > btn_close')
  for (const [score, isCalled] of [
    [1600, false],
    [600, true],
  ] as const) {
    setAttribute(pupil.onServer.role, Attr.ROLE_ATTR_MAX_SCORE, score)
    await pupil.taps('tab_friends', 'tab_apprentice')
    // Who has grown too strong to answer it is not called to a page without it.
    expect(await pupil.sees('tab_apprentice > img_point')).toBe(isCalled)
  }
  SendApprenticeSystem.__cs__p_apprentice_setapplyopen({ isOpen: false })
  // Who is refused may ask again.
  await pupil.taps('btn_applyList', 'btn_refuse_all')
  await master.taps('item_list > btn_apply')
  await pupil.taps('list_people > btn_apply')
  await master.see('item_other', 'Pupil')
  await pupil.see('txt_lock')
  // Who wanted no requests while they looked for this apprentice would wait for the next one in vain.
  expect([store().role.isApplyOpen, enrolment(master.onServer.role).isOpen]).toEqual([true, true])
  expect(VOChatControl.getInstance().conversations).toHaveLength(1)
  expect(VOFriendControl.getInstance().SendFriendApply.size).toBe(1)

  const [selfbase, base] = [pupil, master].map(({ onServer }) => baseOf(onServer.role))
  tell(master.onServer.role, apprenticesystem.Apprentice_BeAgreeApply, { selfbase, base })
  await master.wait(500)
  expect(store().role).toMatchObject({ own: { showID: me().strId }, other: { nickName: 'Pupil' } })
})

test('the required tasks allow a graduation, the electives make it perfect', async () => {
  const { role } = pupil.onServer
  const graduate = { apprenticeRoleShowID: showIdOf(role), graduationType: 2 }
  did(role, 'fought', { fightType: 1, count: 10 })
  did(role, 'raisedHero', { hero: 101, level: 2, count: 3 })
  did(role, 'openedChest', { item: 1, count: 3 })
  // The master can't end the relation any more, and might wait in vain for the apprentice to hand them in.
  await master.taps('tab_friends', 'tab_apprentice')
  await master.see('btn_gradu')
  expect(await pupil.sees('btn_gradu')).toBe(false)
  await pupil.taps('btn_report', 'btn_report', 'btn_report')
  await master.see('btn_gradu')
  SendApprenticeSystem.__cs__p_apprentice_apprenticegraduation(graduate)
  await master.wait(500)
  expect(store().m_pageState).toBe('tasks')

  await master.taps('tab_elective', 'btn_choose#0', 'btn_choose#0')
  const otherRoleID = int64Of(role.id)
  SendApprenticeSystem.__cs__p_apprentice_addstudentelectivetask({ taskID: CHAT_LESSON, otherRoleID })
  await master.seeNo('btn_choose')
  // Where there is no chat, only two can be done.
  const { tellPage } = await pupil.load<typeof PupilsPage>('/src/globals/PageGlobals.ts')
  for (const hasChat of [false, true]) {
    tellPage({ __isShieldShareAndChat: !hasChat })
    await pupil.taps('tab_required', 'tab_elective')
    expect(await pupil.sees('list_task > txt_title#2')).toBe(hasChat)
  }
  did(role, 'fought', { fightType: 1, count: 3 })
  did(role, 'merged', { fightType: 1, hero: 101, count: 30 })
  did(role, 'chatted', { channel: 2, count: 3 })
  // All is done, though not handed in: it would count if the master ended it now.
  expect(progressIn(pairOf(role)!, role, master.onServer.role).score).toBe(90)
  await pupil.taps('tab_elective', 'btn_report', 'btn_report', word('apprentice_perfect'))
  // Who has grown since they met gets more.
  await pupil.see('ViewGraduationTips', word('apprentice_prize_more', 1000))
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, 1000)
  await pupil.taps('btn_ensure')
  for (const game of [master, pupil]) {
    await game.see('ViewGraduatedSuccess')
    expect(
      mailsOf(game.onServer.role).filter(({ letter }) => 'mailID' in letter && letter.mailID === 824001),
    ).toHaveLength(1)
    await game.taps('btn_conform')
  }
  expect(annexOf(mailsOf(role).at(-1)!)[0]).toMatchObject({ dropID: ItemId.diamond, dropNum: 300 })
  expect(store().getApprenticeHonourRendPoint()).toBe(true)
  await master.taps('btn_note')
  await master.see('list_people', 'Pupil')
  await master.taps('ViewApprenticeHistory > btn_close')
})

test('a resident is an apprentice at once, and graduates', async () => {
  await master.taps('item_list > btn_apply#0', 'tab_elective', 'btn_choose#0', 'btn_choose#0', 'btn_choose#0')
  // Nothing is left to be earned, so the graduation calls.
  await master.see('btn_gradu > img_point')
  await master.taps('btn_gradu', 'btn_conform')
  const { graduates } = store().role
  expect(graduates).toHaveLength(2)
  // Nobody graduates twice, so a profile no longer offers it.
  const offers = [graduates[1], new Int64()].map(roleID => store().applyTypeFor({ roleID, maxScore: 600 }))
  expect(offers).toEqual([0, Identity.master])
  // Nor does the search, where one can still look for them.
  await master.write('txt_input', String(Int64.NumberToShowID(graduates[1])))
  await master.taps('btn_search')
  const { suggested, found } = store().role
  expect([suggested[0], found!].map(player => store().isFree(player))).toEqual([true, false])
  await master.taps('btn_return')
})

test('who leaves a resident master waits before the next one', async () => {
  const third = await openAnother(master)
  await third.logInAsVeteran('Third')
  await third.reachHome()
  const { role } = third.onServer
  for (const index of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE]) setAttribute(role, index, 600)
  // A master who is asked hears no more of it once another one has agreed.
  await third.taps('entrance_friends', 'btn_register', 'item_list > btn_apply#0')
  await master.until('a request', () => store().role.applications.length)
  await third.taps('item_list > btn_apply#0')
  await third.until('a pair', () => pairOf(role))
  await master.until('no request', () => !store().role.applications.length)
  Object.assign(pairOf(role)!, { since: pairOf(role)!.since - DAY_SECONDS })
  await third.taps('tab_friends', 'tab_apprentice', 'btn_relieve', 'btn_ensure', 'item_list > btn_apply#1')
  expect([pairOf(role), enrolment(role).activeLeave > 0]).toEqual([undefined, true])
})

test('a master whose apprentice stays away leaves without a wait, and is paid for the lost time', async () => {
  const { role } = master.onServer
  await master.taps('item_list > btn_apply#0')
  await master.see('item_other')
  const pair = pairOf(role)!
  const gone = pupil.onServer.role
  const { go } = await pupil.load<typeof import('@/modules/utils/go')>('/src/modules/utils/go.ts')
  go.login()
  await master.wait(500)
  presence(gone).left -= 30 * DAY_SECONDS
  Object.assign(gone, { entered: presence(gone).left })
  Object.assign(pair, { apprentice: gone.id, since: pair.since - DAY_SECONDS })
  Object.values(pair.lessons)[1].isDone = false
  await master.taps('tab_friends', 'tab_apprentice', 'btn_relieve')
  const promised = (await master.see('ViewGraduationTips > item_reward')).match(/\d+/g)
  await master.taps('btn_ensure')
  expect([pairOf(role), enrolment(role).activeLeave]).toEqual([undefined, 0])
  const paid = mailsOf(role).filter(({ letter }) => 'mailID' in letter && letter.mailID === 824002)
  expect(paid.map(mail => annexOf(mail).map(({ dropNum }) => String(dropNum)))).toEqual([promised])
  // Who was away reads it at the next login.
  expect(mailsOf(gone).at(-1)!.letter).toMatchObject({ mailID: 824003, values: [role.name] })
})

test('an apprentice whose master sets no electives gets them all the same', () => {
  const { role } = master.onServer
  bind(worldOf(role).named('Pupil')!, role)
  const pair = pairOf(role)!
  const lessons = [1, 2, 3, 4, 5].map(() => {
    Object.assign(pair, { since: pair.since - DAY_SECONDS })
    for (const lesson of Object.values(pair.lessons)) lesson.day--
    apprenticeship.newDay!(role)
    return Object.keys(pair.lessons).length
  })
  expect(lessons).toEqual([3, 6, 6, 8, 8])
  pair.until = now()
  apprenticeship.welcome!(role)
})

test('a login tells of a pair that has ended unheard', async () => {
  const { role } = master.onServer
  await master.taps('item_list > btn_apply#0')
  await master.see('item_other')
  pairOf(role)!.until = now()
  apprenticeship.welcome!(role)
  await master.wait(500)
  expect([store().role.other, store().m_pageState]).toEqual([undefined, 'search'])
})

test('a master who has had all apprentices rests', async () => {
  for (
    let count = store().role.graduates.length;
    count < Number(settingOf('apprentice_total_max_num'));
    count++
  )
    await master.taps('item_list > btn_apply#0', 'btn_gradu', 'btn_ensure', 'btn_conform')
  // One whose role is deleted still counts, though no history shows them.
  Object.assign(graduatesOf(master.onServer.role)[0], { apprentice: '404' })
  await master.taps('btn_note', 'ViewApprenticeHistory > btn_close')
  await master.see('txt_rest_info')
  // They leave apprentices for the next master, and so does a master who stays away with one.
  const world = worldOf(master.onServer.role)
  for (const resident of world.residents) bind(world.named('Pupil')!, resident)
  const next = await anotherVeteran(master, 'Next')
  await next.taps('entrance_friends', 'btn_register', 'item_list > btn_apply#1')
  await next.until('a pair', () => pairOf(next.onServer.role))
})

test('the lock counts from midnight in UTC+8, and absence from the second day', () => {
  const at = (time: string) => Date.parse(`${time}+08:00`) / 1000
  expect(relieveLockEnd(at('2026-05-01T23:59'), DAY_SECONDS)).toBe(at('2026-05-02T00:00'))
  expect(
    [0, 1, 3].map(limit => isLongAway({ isOnline: false, offlineTime: 2 * DAY_SECONDS }, limit)),
  ).toEqual([true, true, false])
})
