import { afterAll, expect, test, vi } from 'vitest'
import { AssetType } from '@/common/assets/AssetType'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { GlobalModResList } from '@/globals/GlobalModResList'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { VoEmailControl } from '@/modules/game_setting/panel_email/vos/VoEmailControl'
import { LevelChangeControl } from '@/modules/gameRole/panel_levelChange/LevelChangeControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { filesListedIn } from '@/modules/home/control/resourceLists'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login, SendLogin } from '@/modules/protocol/login'
import { match } from '@/modules/protocol/match'
import { role } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { go } from '@/modules/utils/go'
import type { FunctionOpenTableData } from '@/staticdata/home'
import { CSVBoneTableData } from '@/staticdata/looks'
import { AdjustEventTableData } from '@/staticdata/player'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { words } from '../content/words'
import { attributes, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { sendMail } from '../server/mailbox'
import { zones } from '../server/zones'
import { openGame } from './play/startGame'

const game = await openGame()
afterAll(() => game.stop())

const me = MeControl.getInstance()
const { voRole } = me
const states = GameStateControl.getInstance()
const loadTimes = vi.fn()
const experience = (dropNum: number) => ({ dropType: DropType.experience, dropID: 0, dropNum })

/** The panel tells of the level, and of nothing that it opens but these. */
async function reachLevel(level: number, ...news: number[]): Promise<void> {
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, level)
  await game.see('txt_new_level', String(level))
  await game.wait(500)
  const opened: FunctionOpenTableData[] = LevelChangeControl.getInstance().view.m_list_func.dataSource
  expect(opened.map(({ id }) => id)).toEqual(news)
  expect(await game.sees('list_func')).toBe(news.length > 0)
  await game.tap('btn_confirm')
  await game.seeNo('ViewLevelChange')
}

async function beginAgainAtLevel2(): Promise<void> {
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 2)
  await game.until('level 2', () => voRole.level === 2)
  await game.wait(500)
}

test('a role that is let in loads, gets its data, and goes home only when the server says so', async () => {
  const batches = vi.spyOn(GameSubloadingControl.getInstance(), 'start')
  tellPage({ init_h5_game_version: '1.2.3', __TDAppEvent: loadTimes })
  const ask = SendLogin.__cs__p_role_synroledata
  let letHome = (): void => {}
  const asked = vi.spyOn(SendLogin, '__cs__p_role_synroledata').mockImplementationOnce(content => {
    const { onServer } = game
    Object.assign(attributes(onServer.role), { [Attr.ROLE_ATTR_SCORE]: 500, [Attr.ROLE_ATTR_LEVEL]: 2 })
    const send = onServer.send.bind(onServer)
    vi.spyOn(onServer, 'send').mockImplementation((message, content) => {
      if (message.id !== login.Role_Fight_Reconnect.id) send(message, content)
    })
    letHome = () => send(login.Role_Fight_Reconnect, { ret: 1 })
    ask(content)
  })
  await game.logIn('Ann')

  await game.until('role data', () => voRole.score === 500)
  await game.wait(3000)
  const names = GlobalModResList.list_game_config1.map(file => file.assetName)
  const loaded = batches.mock.lastCall![0].getSubloadlist().map(file => file.assetName)
  expect(loaded).toEqual(names.filter(name => loaded.includes(name)))
  expect(loaded).toEqual(
    expect.arrayContaining(['cfg/config.data', 'cfg/csv.data', 'gui/basic_component.fui']),
  )
  expect(asked.mock.calls).toEqual([[{ clientVer: '1.2.3' }]])
  expect(states.getTypeStateCurrent()).toBe(GameState.loading)
  expect(voRole).toMatchObject({
    playName: 'Ann',
    level: 2,
    score_old: 500,
    gold: countOf(game.onServer.role, ItemId.gold),
  })
  expect(voRole.roleId.toBigInt().toString()).toBe(game.onServer.role.id)

  letHome()
  await game.see('pvpModerl')
  expect([states.typeGameState, states.typeGameStatePrevious]).toEqual([GameState.home, GameState.loading])
  expect(OpeningScreen.getInstance().isGone).toBe(true)
  await game.wait(1000)
  expect(await game.screen()).not.toContain('ViewLevelChange')
  vi.restoreAllMocks()
})

test('resources follow the bag', async () => {
  const { gold } = voRole
  give(game.onServer.role, [item(ItemId.gold, 34)])
  await game.until('more gold', () => voRole.gold === gold + 34)
})

test('new levels are celebrated with all that they open; what is won elsewhere or covered waits until home', async () => {
  give(game.onServer.role, [experience(165)])
  await game.see('txt_new_level', '3')
  await game.see('list_func')
  expect(voRole).toMatchObject({ level: 3, exp: 5 })
  await game.wait(500)
  await game.tap('btn_confirm')
  await game.seeNo('ViewLevelChange')

  states.switchState(GameState.loading)
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 6)
  await game.until('level 6', () => voRole.level === 6)
  await game.wait(500)
  expect(await game.screen()).not.toContain('ViewLevelChange')
  SubloadingHome.show()
  await game.see('txt_old_level', '3')
  await game.wait(500)
  await game.see('txt_new_level', '6')
  SubloadingHome.show()
  await game.seeNo('ViewLevelChange')
  await game.see('txt_old_level', '3')
  await game.see('list_func')
  await game.wait(500)
  await game.tap('btn_confirm')
  await game.seeNo('ViewLevelChange')

  await reachLevel(7)
})

test('who has too few trophies to write is not called to the chat', async () => {
  const { role } = game.onServer
  setAttribute(role, Attr.ROLE_ATTR_SCORE, settings.chat_send_txt_and_expression_private.value - 1)
  await beginAgainAtLevel2()
  await reachLevel(3, FunctionId.patrol, FunctionId.activities, EntranceId.friends)
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 500)
})

test('no level announces the chat where the host has none', async () => {
  vi.spyOn(PageGlobals, 'isShieldShareAndChat').mockReturnValue(true)
  await beginAgainAtLevel2()
  await reachLevel(7, FunctionId.activities, EntranceId.friends, FunctionId.guild)
  vi.restoreAllMocks()
})

test('only the first loading of home is reported, in whole seconds', () => {
  const reports = loadTimes.mock.calls.filter(([event]) => event === 'load_time')
  expect(reports).toEqual([['load_time', 'home', { seconds: 0 }]])
})

test('abroad only rising trophies are reported', async () => {
  const reports = vi.fn()
  vi.spyOn(AdjustEventTableData, 'getData').mockImplementation(step => ({ eventId: `step ${step}` }) as never)
  tellPage({ __isForeignGame: true, __AdjustTrack: reports })
  for (const score of [600, 590, 590, 700]) setAttribute(game.onServer.role, Attr.ROLE_ATTR_SCORE, score)
  await game.until('new record', () => voRole.maxScore === 700)
  tellPage({ __isForeignGame: false })
  expect(reports.mock.calls).toEqual([7, 8].map(step => [`step ${step}`, voRole.strId]))
})

test('a host that asks hears of a player who was away for two weeks', () => {
  const track = vi.fn()
  const away = (days: number) =>
    me.updateRoleAttrValue(Attr.ROLE_ATTR_LOGOUTTIME, voRole.currTime - days * 86_400)
  tellPage({ __dnsdkTrackByType: track })
  away(20)
  tellPage({ __isWxGame: true })
  for (const days of [13.5, 14]) away(days)
  tellPage({ __isWxGame: false })
  expect(track.mock.calls).toEqual([[PageGlobals.DATANEXUS_RE_ACTIVE, '14']])
})

test.each([
  [role.Role_ModifyRoleName, { errorcode: 1 }, false, 'roleinfo_rename_same'],
  [role.Role_ModifyRoleName, { errorcode: 7 }, false, 'role_modifyrolename error=7'],
  [role.Role_ModifyRoleName, { errorcode: 7 }, true, 'hint_text_4'],
  [role.Role_GetCDKReward, { errorcode: -6 }, false, 'GiftChange_code_-6'],
  [role.Role_GetCDKReward, { errorcode: 12 }, false, undefined],
  [role.Role_DouYinGiftReceive, { errCode: 12 }, false, 'GiftChange_code_28006041'],
  [role.Role_DouYinGiftReceive, { errCode: 3, context: { useMail: true } }, false, undefined],
  [match.Match_Fight, { errorcode: 3 }, true, 'match_fight_not_over'],
  [match.Match_Fight, { errorcode: -99 }, false, undefined],
  [match.Match_Fight, { errorcode: -2307 }, false, 'union_forever_war_match_team_heros_not_enough'],
  [match.Match_Fight, { errorcode: -2307 }, true, 'hint_text_6'],
])('what the player hears of refusal %#', async (message, reply, isAbroad, word) => {
  const hint = vi.spyOn(HintControl.getInstance(), 'hint').mockClear()
  const mark = voRole.liveTVtime + 1
  tellPage({ __isForeignGame: isAbroad })
  game.onServer.send<object>(message, reply)
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_DAYLIVETIME, mark)
  await game.until('the message behind the reply', () => voRole.liveTVtime === mark)
  tellPage({ __isForeignGame: false })
  expect(hint.mock.calls[0]?.[0]).toBe(word)
})

test('a list of resources gives each name its type, and each package its pages', () => {
  vi.spyOn(XMLFirstControl.getInstance(), 'getResXMLObj').mockReturnValueOnce({
    note: 'a.png',
    empty: {},
    first: { res: 'a.mp3.fui,b.data,c.mp3,d.jpg' },
    second: { res: 'gui/off_net.fui' },
  })
  expect(filesListedIn('any').map(file => [file.assetName, file.assetType])).toEqual([
    ['a.mp3.fui', AssetType.package],
    ['b.data', AssetType.data],
    ['c.mp3', AssetType.sound],
    ['d.jpg', AssetType.atlas],
    ['gui/off_net.fui', AssetType.package],
    ['gui/off_net_atlas0.png', AssetType.atlas],
  ])
})

test('a list of skeletons passes over ids without a row', () => {
  const finger = settings.guide_finger_boneID.value
  vi.spyOn(XMLFirstControl.getInstance(), 'getResXMLObj').mockReturnValueOnce({
    guide: { res: `-7,${finger}` },
  })
  const list: SubloadItem[] = []
  new SubloadingHome().getBoneLoadList(list)
  expect(list).toEqual([
    { assetName: CSVBoneTableData.getData(finger)!.skUrl, assetType: AssetType.skeleton },
  ])
})

test('the server keeps the numbers of the client, and a second role sees nothing of the first', async () => {
  me.setClintData(ClientSlot.competitionSeen, 9)
  expect(me.getClintDataByType(ClientSlot.competitionSeen)).toBe(9)
  sendMail(game.onServer.role, { title: 'For Ann', fromName: 'Bob', msg: '' })
  const titles = () => VoEmailControl.getInstance().vecEmail.map(mail => mail.title)
  await game.until('mail', () => titles().includes('For Ann'))
  await game.wait(300)

  go.login()
  await game.tap('btn_begin')
  await game.see('pvpModerl')
  expect([me.getClintDataByType(ClientSlot.competitionSeen), voRole.level]).toEqual([9, 7])

  go.login()
  await game.chooseZone(zones[1])
  await game.logIn('Bob')
  await game.see('pvpModerl')
  expect(voRole).toMatchObject({
    playName: 'Bob',
    level: 1,
    exp: 0,
    score: 0,
    score_old: 0,
    maxScore: 0,
    liveTVtime: 0,
  })
  expect(me.getClintDataByType(ClientSlot.competitionSeen)).toBe(0)
  expect(titles()).toHaveLength(3)
  expect(titles()).not.toContain('For Ann')
})

test('role data that never come end the loading screen, and the player can try again', async () => {
  go.login()
  const asked = vi.spyOn(SendLogin, '__cs__p_role_synroledata').mockImplementationOnce(() => {})
  asked.mockClear()
  await game.tap('btn_begin')
  await game.until('the request', () => asked.mock.calls.length)
  await game.wait(30_000)
  await game.see('ViewAlert', words.net_http_request_timeOut.ch)
  await game.wait(500)
  await game.tap('ViewAlert > btn_ensure')
  await game.seeNo('ViewAlert')
  await game.tap('btn_begin')
  await game.see('pvpModerl')
  await game.wait(31_000)
  expect(states.getTypeStateCurrent()).toBe(GameState.home)
})
