import { afterAll, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import { EnterType, GuildRefusal, Job, LogType } from '@/modules/game_union/guildKinds'
import { Purpose, UnionRequestControl } from '@/modules/game_union/UnionRequestControl'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { sociaty } from '@/modules/protocol/sociaty'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { guildLife, guildOf, jobOf, memberOf, tellMembership } from '../server/guilds/guilds'
import { mailsOf } from '../server/mailbox'
import { roomOf } from '../server/matches/rooms'
import * as requests from '../server/net/requests'
import { circle, findAll } from '../server/people'
import { isResident, tell } from '../server/roles'
import { now } from '../server/time'
import { int64Of } from '../server/wire'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { KeyHolder } from './play/KeyHolder'
import { ModePlayer } from './play/ModePlayer'
import { veteran } from './play/startGame'
import { askServer, open, scroll, tap } from './play/steps'

const ann = await veteran()
const ben = await anotherVeteran(ann, 'Ben')
afterAll(() => ann.stop())

const roleID = (game: typeof ann) => int64Of(game.onServer.role.id)

test('a search takes digits only, and tells of a guild that does not exist', async () => {
  await ann.tap('btn_union')
  await ann.see('Lionheart')
  for (const [typed, why] of [
    ['12a', 'click_union_client_error2'],
    ['77', 'click_union_server_error2'],
  ] as const) {
    await ann.write('text_input', typed)
    await ann.tap('btn_check')
    await ann.see(word(why))
  }
})

test('one founds a guild, the other applies and is admitted', async () => {
  const { role } = ann.onServer
  const purse = [item(ItemId.diamond, countOf(role, ItemId.diamond))]
  take(role, purse)
  await open(ann, 'btn_create', 'ViewCreateUnion')
  await ann.see('btn_create_union > txt_lack')
  // Whoever has topped up over the form sees that the price can be paid.
  give(role, purse)
  await ann.see('btn_create_union > txt_enough')
  await ann.write('input_name', '一二三四五六七八')
  await ann.write('input_notice', 'Hello')
  await ann.tap('item_join_conditions > btn_plugs_right2')
  await ann.tap('btn_create_union')
  await ann.see('txt_union_name', '一二三四五六七')

  await ben.tap('btn_union')
  await open(ben, '一二三四五六七', 'ViewUnionInfo')
  await ben.tap('btn_apply')
  await ben.see(word('join_sociaty_client_error1'))
  // As a login, midnight and another guild's refusal do.
  tellMembership(ben.onServer.role)
  await ben.wait(500)
  const { VOUnionControl: guildsOfBen } = await ben.load<
    typeof import('@/modules/game_union/vo/VOUnionControl')
  >('/src/modules/game_union/vo/VOUnionControl.ts')
  expect(guildsOfBen.getInstance().hasAppliedTo(guildOf(ann.onServer.role)!.id)).toBe(true)
  await open(ben, 'btn_create', 'ViewCreateUnion')

  await ann.tap('click_union_detailed')
  await open(ann, 'btn_management', 'ViewUnionManagementModel')
  await open(ann, 'btn_apply_list', 'ViewApplyToJoinUnion')
  await ann.tap('btn_agree#3')
  await ben.seeNo('ViewCreateUnion')
  await ben.see('txt_union_name', '一二三四五六七')
  await ann.wait(500)
  await ann.tap('btn_agree')
  await ann.wait(500)
  await ann.tap('btn_del_apply')
  await ann.see('txt_null')
  await ann.tap('ViewApplyToJoinUnion > btn_close')
  await ann.see('txt_people', word('sociaty_info_people', '3/20'))
  // The resident has signed in already.
  await ann.tap('tab_sign_in')
  await ann.see('txt_signin_num')
  // The chest that yesterday's sign-ins have filled is not offered on the new day.
  ZeroTimeRefreshControl.getInstance().event('ZERO_TIME_REFRESH')
  await ann.seeNo('txt_signin_num')
  await ann.tap('tab_members')
})

test('a vice president renames the guild, and settings that were opened before leave that as it is', async () => {
  const guild = guildOf(ann.onServer.role)!
  const { job } = memberOf(guild, ben.onServer.role)!
  const { name, renamed, flag, notice, enterType } = guild
  memberOf(guild, ben.onServer.role)!.job = Job.vice
  await open(ann, 'btn_management', 'btn_change_info')
  await open(ann, 'btn_change_info', 'ViewCreateUnion')
  await ann.tap('item_join_score > btn_plugs_right2')
  const charter = {
    sociatyName: 'Falcons',
    sociatyNotice: 'News',
    sociatyFlag: flag,
    enterType: 3,
    enterScore: 900,
  }
  expect(askServer(ben, sociaty.Sociaty_RoleModifySociaty, charter).errorcode).toBe(0)
  await ann.see('input_notice', 'News')
  await ann.tap('btn_save')
  await ann.seeNo('ViewCreateUnion')
  await ann.see('txt_union_manifesto', 'News')
  expect(guild).toMatchObject({ name: 'Falcons', notice: 'News', enterType: 3, enterScore: 700 })
  Object.assign(guild, { name, renamed, notice, enterType })
  memberOf(guild, ben.onServer.role)!.job = job
  tellMembership(ben.onServer.role)
})

test('a member who sends what only a leader may is refused', () => {
  const charter = {
    sociatyName: 'Mine',
    sociatyNotice: 'Mine',
    sociatyFlag: 1,
    enterType: 1,
    enterScore: 600,
  }
  const other = int64Of(guildOf(ann.onServer.role)!.members[2].id)
  const codes = [
    askServer(ben, sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: other }),
    askServer(ben, sociaty.Sociaty_RoleChangeJob, { changeRoleID: roleID(ben), newJob: Job.president }),
    askServer(ben, sociaty.Sociaty_RoleModifySociaty, charter),
    askServer(ben, sociaty.Sociaty_RoleInvite, { inviteRoleID: other }),
    askServer(ben, sociaty.Sociaty_RoleDispossApplyList, { dispossType: 3 }),
    askServer(ann, sociaty.Sociaty_RoleLeaveSociaty),
  ].map(({ errorcode }) => errorcode)
  const { noRight, noRightToAdmit, presidentStays } = GuildRefusal
  expect(codes).toEqual([noRight, noRight, noRight, noRight, noRightToAdmit, presidentStays])
})

test('a guild that is looked up while the own one is fetched does not become the own one', async () => {
  const store = VOUnionControl.getInstance()
  UnionRequestControl.getInstance().search('1', Purpose.lookUp)
  UnionRequestControl.getInstance().search('1002', Purpose.lookUp)
  store.requestServiceUnion()
  await ann.until('the look-up has come', () => store.findUnionData?.sociatyID === 1002)
  await ann.wait(500)
  expect([store.findUnionData?.sociatyID, store.ServiceVOSociatyData?.sociatyID]).toEqual([1002, 1005])
})

test('he is promoted, cannot turn on her, writes, and is removed; both see it at once', async () => {
  const action = (key: 'union_btn_jobs' | 'union_btn_kick') => word(key)
  await open(ann, 'list_heros > Ben', 'ViewCheckRoleInfo')
  await open(ann, action('union_btn_jobs'), 'ViewUnionJobs')
  await ann.tap('btn_appoint#0')
  await ben.see(word('union_chat_log_4', 'Ben', word('sociaty_job_20')))
  expect(askServer(ben, sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: roleID(ann) }).errorcode).toBe(
    GuildRefusal.outranked,
  )

  await ann.seeNo('ViewCheckRoleInfo')
  await ann.tap('ViewUnionDetailedMain > btn_close')
  await ann.tap('btn_pvp')
  await ben.write('group_send > text_input', 'Thanks!')
  await ben.tap('btn_send')
  await ann.until('the line is unread', () => VOUnionControl.getInstance().unionChatRedPoint)
  await ann.tap('btn_union')
  await ann.see('Thanks!')
  expect(VOUnionControl.getInstance().unionChatRedPoint).toBe(false)

  await ben.tap('click_union_detailed')
  await ann.taps('click_union_detailed', 'tab_members')
  await open(ann, 'list_heros > Ben', 'ViewCheckRoleInfo')
  await open(ann, action('union_btn_kick'), 'ViewAlert')
  const { role } = ben.onServer
  setAttribute(role, Attr.ROLE_ATTR_SOCIATYSHOPLUCK, 115)
  await ann.tap('btn_ensure')
  await ben.see(word('sociaty_recommend_passive_leave'))
  await ben.seeNo('ViewUnionDetailedMain')
  await ben.see('item_join_union > txt_time')
  expect(askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID: 1001 }).errorcode).toBe(
    GuildRefusal.kickedLately,
  )
  // The legend that his luck had earned in the guild's shop.
  const sources = mailsOf(role).flatMap(({ letter }) => ('sources' in letter ? letter.sources : []))
  expect([sources.includes('union_shop'), attribute(role, Attr.ROLE_ATTR_SOCIATYSHOPLUCK)]).toEqual([
    true,
    15,
  ])
})

test('after his wait he follows an invitation, which needs no trophies', async () => {
  await ben.wait(65_000)
  await ben.see('Lionheart')
  const guild = guildOf(ann.onServer.role)!
  const { id: sociatyID, enterScore } = guild
  const [reader, president] = [ben, ann].map(({ onServer }) => onServer.role)
  circle(reader).blocked.push(president.id)
  expect(askServer(ben, sociaty.Sociaty_RoleGetSociatyData, { sociatyID }).sociatyData.sociatyNotice).toBe('')
  circle(reader).blocked = []
  circle(president).blocked.push(reader.id)
  expect(askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID }).errorcode).toBe(GuildRefusal.closed)
  circle(president).blocked = []
  guild.enterScore = 10_000
  expect(askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID }).errorcode).toBe(GuildRefusal.score)
  askServer(ann, sociaty.Sociaty_RoleInvite, { inviteRoleID: roleID(ben) })
  await open(ben, 'btn_invited', 'ViewUnionMyBeInvited')
  await ben.tap('btn_agree')
  await ben.seeNo('ViewUnionMyBeInvited')
  expect(jobOf(ben.onServer.role)).toBe(Job.member)
  guild.enterScore = enterScore
})

test('a room is offered in the chat, for a single reward, and given up when the page is left', async () => {
  const { role } = ben.onServer
  setAttribute(role, Attr.ROLE_ATTR_LUXURY_MONTN_CARD_NUM, 1)
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME, now())
  await ben.wait(500)
  const { RewardMultiple } = await ben.load<typeof import('@/modules/gameMatch/cooperation/RewardMultiple')>(
    '/src/modules/gameMatch/cooperation/RewardMultiple.ts',
  )
  RewardMultiple.getInstance().raise()
  expect(RewardMultiple.getInstance().value).toBe(2)
  await ben.tap('btn_model')
  await ben.tap('item_union_chat > btn_cooperation')
  await ben.see('btn_waiting')
  expect(roomOf(role)!.host.wish.params[1]).toBe(1)
  const card = () => VOUnionControl.getInstance().vecUnionChatData.at(-1)!
  await ann.until('the card has come', () => card().room)
  await ben.tap('btn_pvp')
  await ben.see(word('union_call_over'))
  await ann.until('the room has closed', () => card().fightRoomState)
})

test('a room of the event is offered too; a filter leaves only the rooms of mythic plus, until the player says something', async () => {
  await tap(ben, 'btn_union', 'btn_model', 'item_union_chat > btn_advance')
  await ben.see('btn_waiting')
  await tap(ben, 'btn_pvp', 'ButtonHomeMythic')
  await new KeyHolder(ben).openRoom()
  await tap(ben, 'ViewCreateMythicPlusRoom > btn_union_chat')
  await ben.see(word('share_room_fight_succeed_unionchat'))
  await tap(ben, 'ViewCreateMythicPlusRoom > btn_close', 'ViewMythicPlusMain > btn_close', 'btn_union')
  const cards = () => ben.sees('item_union_chat > list_hero#1')
  expect(await cards()).toBe(true)
  await tap(ben, 'item_union_chat > btn_level', word('chat_mythic_level', 1))
  expect(await cards()).toBe(false)
  await ben.see('item_union_chat > list_hero')
  await ben.write('item_union_chat > text_input', 'Anybody?')
  await ben.tap('item_union_chat > btn_send')
  await ben.see('Anybody?')
  expect(await cards()).toBe(true)
})

test('changed settings reach the members; a second new name has to wait; who asks for nothing still does', async () => {
  const guild = guildOf(ann.onServer.role)!
  guild.enterScore = 0
  for (const name of ['Wardens', 'Keepers']) {
    await open(ann, 'btn_management', 'ViewUnionManagementModel')
    await open(ann, 'btn_change_info', 'ViewCreateUnion')
    await ann.write('input_name', name)
    await tap(ann, 'btn_save', ...(name === 'Wardens' ? ['ViewAlert > btn_ensure'] : []))
    await ann.wait(1000)
  }
  await tap(ann, 'ViewCreateUnion > btn_close', 'ViewAlert > btn_ensure')
  await ann.seeNo('ViewCreateUnion')
  await ben.tap('btn_union')
  await ben.see('txt_union_name', 'Wardens')
  expect(guild.enterScore).toBe(0)
})

test('however often its flag and its members change, they ask for their guild now and then, and see the last flag', async () => {
  const guild = guildOf(ann.onServer.role)!
  const asking = vi.spyOn(requests, 'receive')
  for (let change = 0; change < 100; change++) {
    guild.flag = 1 + (change % 2)
    tellMembership(ann.onServer.role)
    tell(ann.onServer.role, sociaty.Sociaty_SociatyAddLog, { log: { logType: LogType.joined } })
  }
  await ann.until(
    'the last flag',
    () => VOUnionControl.getInstance().ServiceVOSociatyData?.sociatyFlag === guild.flag,
  )
  await ann.wait(1000)
  expect(asking.mock.calls.length).toBeLessThan(20)
  expect(asking).toHaveBeenCalled()
  asking.mockRestore()
})

test('a battle of two members is told in the chat', async () => {
  const [host, guest] = [ben, ann].map(game => new ModePlayer(game))
  await tap(ann, 'ViewUnionDetailedMain > btn_close')
  await tap(ben, 'btn_model', 'item_union_chat > btn_cooperation')
  await guest.startBy('btn_join')
  await host.startBy()
  // Nobody summons. If one gave up so early, the battle would never have been for the other.
  await ben.wait(40_000)
  for (const player of [host, guest]) await player.goBack('ViewPvpEndCoopration', 'ViewUnionMain')
  await ann.see(word('union_chat_fight_log_round', 'Ben', ann.onServer.role.name, 1))
})

test('who has not unlocked guilds neither founds, joins nor is invited', () => {
  const { role } = ben.onServer
  const level = attribute(role, Attr.ROLE_ATTR_LEVEL)
  expect(askServer(ben, sociaty.Sociaty_RoleLeaveSociaty).errorcode).toBe(0)
  guildLife(role).wait.until = 0
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 4)
  const codes = [
    askServer(ben, sociaty.Sociaty_RoleCreateSociaty),
    askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID: 1001 }),
    askServer(ann, sociaty.Sociaty_RoleInvite, { inviteRoleID: roleID(ben) }),
  ].map(({ errorcode }) => errorcode)
  expect(codes).toEqual(Array(3).fill(GuildRefusal.locked))
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, level)
})

test('an applicant who is invited, and a guest who applies, wait for no further answer', () => {
  const guild = guildOf(ann.onServer.role)!
  const { enterType, enterScore } = guild
  const apply = () => askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID: guild.id })
  const invite = () => askServer(ann, sociaty.Sociaty_RoleInvite, { inviteRoleID: roleID(ben) })
  for (const [least, ...steps] of [
    [0, apply, invite],
    [10_000, invite, apply],
  ] as const) {
    Object.assign(guild, { enterType: EnterType.examine, enterScore: least })
    expect(steps.map(step => [step().errorcode, jobOf(ben.onServer.role)])).toEqual([
      [0, Job.none],
      [0, Job.member],
    ])
    askServer(ben, sociaty.Sociaty_RoleLeaveSociaty)
    guildLife(ben.onServer.role).wait.until = 0
  }
  Object.assign(guild, { enterType, enterScore })
})

test('a guild that is handed over to a resident leaves no applicant waiting', async () => {
  const { role } = ann.onServer
  const [resident] = findAll(
    role,
    guildOf(role)!.members.map(({ id }) => id),
  ).filter(isResident)
  await ann.taps('click_union_detailed', 'tab_members')
  await open(ann, `list_heros > ${resident.name}`, 'ViewCheckRoleInfo')
  await open(ann, word('union_btn_hand_over'), 'ViewAlert')
  await ann.tap('btn_ensure')
  await ann.seeNo('ViewCheckRoleInfo')
  askServer(ben, sociaty.Sociaty_RoleJoinSociaty, { sociatyID: 1005 })
  expect([ann, ben].map(({ onServer }) => jobOf(onServer.role))).toEqual([Job.member, Job.member])
})

test('after a new login he is a member still, and is called to what was said meanwhile', async () => {
  const isCalled = async (each: typeof ben): Promise<boolean> =>
    (
      await each.load<typeof import('@/modules/game_union/vo/VOUnionControl')>(
        '/src/modules/game_union/vo/VOUnionControl.ts',
      )
    ).VOUnionControl.getInstance().unionChatRedPoint
  await tap(ben, 'btn_pvp', 'btn_union', 'btn_pvp')
  const first = await reload(ann, ben)
  await first.reachHome()
  expect(await isCalled(first)).toBe(false)
  await tap(ann, 'ViewUnionDetailedMain > btn_close', 'btn_model', 'item_union_chat > btn_cooperation')
  await ann.until('the call for a partner', () => isCalled(first))
  await tap(ann, 'btn_waiting')
  await ann.until('nobody to call', async () => !(await isCalled(first)))
  await ann.write('group_send > text_input', 'News!')
  const again = await reload(ann, first)
  await ann.tap('btn_send')
  await again.reachHome()
  expect(await isCalled(again)).toBe(true)
  await again.tap('btn_union')
  await again.see(word('union_chat_log_1', 'Ben'))
  for (let turn = 0; turn < 6 && !(await again.sees('Thanks!')); turn++) await scroll(again, 500, 850)
  await again.see('Thanks!')
})
