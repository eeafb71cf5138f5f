import { afterAll, afterEach, describe, expect, test, vi } from 'vitest'
import { SceneControl } from '@/common/scene/SceneControl'
import { dialog, homePage } from '@/common/scene/sceneKinds'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { browser } from '@/engine/browser'
import { Dispatcher } from '@/engine/Dispatcher'
import { tellPage } from '@/globals/PageGlobals'
import { UI_ViewChatEntrance } from '@/guicode/viewuicode/basic_component'
import { UI_ButtonHomeCooperate, UI_ItemHomeMatchScore } from '@/guicode/viewuicode/game_homepage'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { showRewards } from '@/modules/gameItems/showRewards'
import { cooperationButton } from '@/modules/gameMatch/cooperation/cooperationButton'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { StageClickControl } from '@/modules/home/control/StageClickControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { HiddenBar, HomeTab, waysBack } from '@/modules/home/homeTabs'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { PTCL_T_Role_BattleArrayData } from '@/modules/protocol/login'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { go } from '@/modules/utils/go'
import { Int64 } from '@/utils/Int64'
import { skins } from '../content/heroSkins'
import { item } from '../content/rows'
import { setAttribute } from '../server/attributes'
import { change, give, take } from '../server/bag'
import { heroesOf, trainingOf } from '../server/heroes'
import { newPlayer } from './play/startGame'
import { testScene } from './play/testScene'

const game = await newPlayer('Ann')
afterAll(() => game.stop())

const home = HomeControl.getInstance()
const page = HomePageControl.getInstance()
const states = GameStateControl.getInstance()
states.add(GameState.battle, { enter() {}, exit() {} })

const hints = vi.spyOn(HintControl.getInstance(), 'hint')
afterEach(() => void vi.clearAllMocks())

const GOLD = 16
const NEVER_HAD = 18
const figures = () =>
  ([0, 1, 2, 3, 4] as const).map(slot => {
    const figure = page.view.m_item_scene[`m_figure_${slot}`]
    return figure.visible ? (figure.m_bone as ItemBoneBase).m_bonebBase?.animationId : undefined
  })
const hasRedPoint = (tab: number) => home.getButtonByType(tab)!.m_redpoint.c_isShow.selectedIndex === 1

async function tell(attribute: number, value: number): Promise<void> {
  setAttribute(game.onServer.role, attribute, value)
  await game.wait(200)
}

async function fightAndReturn(): Promise<void> {
  states.switchState(GameState.battle)
  await game.seeNo('panel_button')
  SubloadingHome.show()
  await game.see('panel_button')
  await game.wait(400)
}

/** What stands on a text, each time it changes, until nothing does any more. */
async function watch(read: () => unknown, ms = 2600): Promise<unknown[]> {
  const seen = [await read()]
  for (let waited = 0; waited < ms; waited += 25) {
    await game.wait(25)
    const now = await read()
    if (now !== seen.at(-1)) seen.push(now)
  }
  return seen
}

describe('the page', () => {
  test('shows the player with their line-up, whose heroes breathe and answer a tap', async () => {
    expect(await game.see('panel_userInfo')).toBe('Ann')
    expect(await game.see('item_gold')).toBe('2000')
    expect(await game.see('item_cup')).toBe('0\n/100\n1\n0')
    await game.until('idle heroes', () => String(figures()) === '101012,102012,103012,116011,113011')
    await game.tap('figure_2')
    expect(figures()[2]).toBe(103042)
  })

  test('a hero stands there in the skin that it wears', async () => {
    const { role } = game.onServer
    const [{ id, heroID }] = skins
    give(role, [item(id)])
    trainingOf(role, heroID).skin = id
    change(
      role,
      heroesOf(role).filter(hero => hero.id === heroID),
    )
    await game.until('the skin', () => figures()[0] === id * 1000 + 12)
  })

  test('leaves the places empty that a line-up does not fill', async () => {
    const bag = VOItemControl.getInstance()
    const [, , first, second, third] =
      bag.getHerosOnTheBattlefieldOfBtnIndex(0)!.m_vecT_Role_BattleArrayIndexData
    const short = vi.spyOn(bag, 'getHerosOnTheBattlefieldOfBtnIndex').mockReturnValue({
      m_vecT_Role_BattleArrayIndexData: [first, { ...first, m_heroUUID: new Int64() }, second, third],
    })
    bag.event('BATTLE_ARRAY_CHANGE', new PTCL_T_Role_BattleArrayData())
    await game.wait(100)
    expect(await game.see('list_hero_cultivate_main')).toBe('1级\n1级\n1级')
    expect(figures().map(id => id && Math.floor(id / 1000))).toEqual([103, undefined, 116, 113, undefined])
    short.mockRestore()
  })

  test('the versus button does what is plugged in, and makes room for a button beside it', async () => {
    const { m_pvpModerl: versus } = page.view.m_item_modes
    const [start, cooperate, store] = [vi.fn(), vi.fn(), new Dispatcher()]
    let isWanted = false
    Object.assign(cooperationButton, { wanted: () => false })
    page.setVersus({ start })
    page.addPart('modes', {
      view: UI_ButtonHomeCooperate,
      wanted: () => isWanted,
      init: button => button.onClick(undefined, cooperate),
      changes: [[store, 'CHANGE']],
    })
    for (const wanted of [true, false]) {
      isWanted = wanted
      store.event('CHANGE')
      await game.wait(100)
      await game.taps('pvpModerl')
      if (wanted) await game.taps('ButtonHomeCooperate')
    }
    expect([start.mock.calls.length, cooperate.mock.calls.length]).toEqual([2, 1])
    expect(await game.screen()).not.toContain('ButtonHomeCooperate')
    expect(versus.x + versus.width / 2).toBe(320)
  })

  test.each(['itemHead', 'item_cup'])('a tap on %s opens the profile', async name => {
    await game.taps(name)
    await game.see('ViewRoleInfo')
    await game.taps('btn_close')
    await game.seeNo('ViewRoleInfo')
  })

  test('a release makes nothing that is meant for developers', () => {
    const init = vi.fn()
    page.addPart('developer', { view: UI_ItemHomeMatchScore, init })
    page.updateData()
    expect(init).not.toHaveBeenCalled()
  })

  test('a click is traced to the parts in which it lies', () => {
    const target = page.view.m_item_modes.m_pvpModerl.displayObject
    const isIn = (include?: string[], exclude?: string[]) =>
      StageClickControl.getInstance().checkIsClick(target, include, exclude)
    expect([isIn(['item_modes']), isIn(['item_scene']), isIn()]).toEqual([true, false, false])
    expect([isIn(['pvpModerl'], ['pvpModerl']), isIn(['pvpModerl', 'item_modes'], ['pvpModerl'])]).toEqual([
      false,
      true,
    ])
  })
})

describe('tabs', () => {
  const news = new Dispatcher()
  let hasNews = true
  const add = (tab: number, name: string, hideButton = 0) =>
    home.addTab(tab, {
      ...testScene(name, { id: 9000 + tab, ...homePage, hideButton }),
      redPoint: () => hasNews,
      changes: [[news, 'CHANGE']],
    })

  test.each([
    ['is locked', 'btn_null_activity', ['function_open_level_3', undefined], {}],
    ['may not sell on this device', 'btn_shop', ['hint_text_30', undefined], { __iosShieldingRecharge: 1 }],
  ])('one that %s says so, and the bar stays on the open page', async (_, button, why, host) => {
    add(HomeTab.shop, 'shop')
    add(HomeTab.activities, 'hub')
    tellPage(host)
    await game.taps(button)
    tellPage({ __iosShieldingRecharge: 0 })
    expect(hints.mock.calls).toEqual([why])
    expect(home.__get_PanelButtons_State()).toBe(HomeTab.home)
    expect([1, 2, 3].map(tab => home.getButtonByType(tab)!.selected)).toEqual([false, false, true])
    expect(page.isOnStage).toBe(true)
  })

  test('a page that is still on its way does not open after the player chose another', async () => {
    go.homeTab(HomeTab.shop)
    go.homeTab(HomeTab.home)
    await game.wait(500)
    expect(SceneControl.getInstance().isCheckNoSceneOpened()).toBe(true)
  })

  test('the bar answers a tap at once, and goes back with who does not wait for the page', async () => {
    const open = vi.fn()
    home.addTab(HomeTab.heroes, { scene: { id: 9000 }, open })
    await game.taps('btn_heros')
    expect([open.mock.calls.length, home.__get_PanelButtons_State(), page.isOnStage]).toEqual([
      1,
      HomeTab.heroes,
      true,
    ])
    await game.taps('btn_pvp')
    expect([home.__get_PanelButtons_State(), page.isOnStage]).toEqual([HomeTab.home, true])
  })

  test('rewards that are on their way to the screen come, whatever tab is tapped meanwhile', async () => {
    showRewards([item(GOLD, 7)])
    go.homeTab(HomeTab.home)
    await game.see('ViewOpenCompensateRewardInfo', 'x7')
    await game.taps('btn_confirm')
  })

  test('they switch pages, and a page may hide the top bar', async () => {
    add(HomeTab.heroes, 'heroes', HiddenBar.top)
    for (const [button, shown, tab] of [
      ['btn_shop', 'shop', 1],
      ['btn_heros', 'heroes', 2],
      ['btn_pvp', 'ViewHomePage', 3],
    ] as const) {
      await game.taps(button)
      const screen = await game.screen()
      expect(screen.match(/^ *(shop|heroes|ViewHomePage)$/gm)?.map(name => name.trim())).toEqual([shown])
      expect(screen.includes('item_gold')).toBe(shown !== 'heroes')
      expect(home.__get_PanelButtons_State()).toBe(tab)
    }
  })

  test('red points follow their features; the activities lose theirs once they were really opened', async () => {
    expect([hasRedPoint(HomeTab.shop), hasRedPoint(HomeTab.activities)]).toEqual([true, false])
    await tell(Attr.ROLE_ATTR_LEVEL, 5)
    await game.taps('ViewLevelChange > btn_confirm')
    expect(hasRedPoint(HomeTab.activities)).toBe(true)
    const subscribe = vi.fn()
    tellPage({ __pullUpSubscribeMessage: subscribe, __isWeChatGame: true })
    for (const button of ['btn_activity', 'btn_pvp', 'btn_activity']) await game.taps(button)
    tellPage({ __isWeChatGame: false })
    expect(subscribe.mock.calls).toEqual([[{ type: 1, groupID: 10000 }]])
    news.event('CHANGE')
    expect(hasRedPoint(HomeTab.activities)).toBe(false)
    hasNews = false
    news.event('CHANGE')
    expect(hasRedPoint(HomeTab.shop)).toBe(false)
  })

  test.each([
    ['btn_pvp', false, 'ViewHomePage', 3],
    ['btn_shop', false, 'ViewHomePage', 3],
    ['btn_pvp', true, 'hub', 4],
    ['btn_union', true, 'guild', 6],
  ])('a battle begun at %s (the hub asks: %s) leads back to %s', async (button, hubAsks, shown, tab) => {
    add(HomeTab.guild, 'guild')
    waysBack.playAssemble = isFromBattle =>
      isFromBattle && hubAsks && home.setHomeButtonIndex(HomeTab.activities)
    await game.taps(button)
    await fightAndReturn()
    waysBack.playAssemble = undefined
    await game.see(shown)
    expect(home.__get_PanelButtons_State()).toBe(tab)
  })
})

test('the chat line stands under the buttons, can be lifted above a panel, and leaves with the page', async () => {
  const chat = vi.fn()
  page.addPart('chat', { view: UI_ViewChatEntrance, init: line => line.onClick(undefined, chat) })
  await game.taps('btn_pvp')
  const { m_item_modes: modes, m_place_chat: place } = page.view
  expect(modes.y + modes.height).toBeLessThan(place.y)
  expect(place.y + place.height).toBeLessThan(home.viewGameHome.m_panel_button.y)
  testScene('matching', { id: 9000, ...dialog }).open()
  await game.wait(500)
  await game.taps('place_chat')
  expect(chat).not.toHaveBeenCalled()
  page.setChatViewLayer(1)
  await game.taps('place_chat')
  expect(chat).toHaveBeenCalledOnce()
  states.switchState(GameState.battle)
  await game.seeNo('place_chat')
  await fightAndReturn()
  await game.see('place_chat')
})

describe('the top bar', () => {
  const topBar = HomeTopBarControl.getInstance()
  const cup = () => topBar.getUIItemCup()!

  test('gold counts up to what the server says, and drops at once when it is spent meanwhile', async () => {
    give(game.onServer.role, [item(GOLD, 400)])
    const steps = await watch(() => game.see('item_gold'))
    expect(steps).toEqual(Array.from({ length: 21 }, (_, step) => String(2000 + 20 * step)))
    give(game.onServer.role, [item(GOLD, 600)])
    await game.wait(300)
    take(game.onServer.role, [item(GOLD, 2995)])
    expect((await watch(() => game.see('item_gold'))).at(-1)).toBe('5')
  })

  test('a shop may put other items into the slots, also one that the player never had', async () => {
    topBar.resetCostItem(NEVER_HAD, 0)
    home.updateData()
    expect([await game.see('item_gold'), await game.see('item_dimand')]).toEqual(['0', '200'])
    topBar.resetCostItem()
    expect(await game.see('item_gold')).toBe('5')
  })

  test('trophies count up with their bar, which is full at the last step', async () => {
    await tell(Attr.ROLE_ATTR_SCORE, 340)
    expect(Number(await game.see('txt_cup'))).toBeLessThan(340)
    await game.see('txt_cup', '340')
    expect(cup().m_progress_exp.value).toBe(40)
    const badge = cup().m_loader_level.url
    await tell(Attr.ROLE_ATTR_SCORE, 99_999)
    expect(cup().m_progress_exp.share).toBe(1)
    expect(cup().m_loader_level.url).not.toBe(badge)
  })

  test('two levels at once: the old bar fills, then that of the last one grows from nothing', async () => {
    setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 7)
    setAttribute(game.onServer.role, Attr.ROLE_ATTR_EXP, 20)
    const seen = await watch(() => {
      const { m_itemLv: level, m_progress_roleExp: bar } = cup()
      return `${level.m_txt_lv.text}: ${bar.value}/${bar.max}`
    })
    expect(seen.slice(18, 22)).toEqual(['5: 414/460', '5: 437/460', '7: 0/760', '7: 1/760'])
    expect(await game.see('txtExp')).toBe('20\n/760')
    await tell(Attr.ROLE_ATTR_LEVEL, 60)
    await game.see('txtExp', '-\n/-')
    expect(cup().m_progress_roleExp.share).toBe(1)
    await game.taps('ViewLevelChange > btn_confirm')
    await game.seeNo('ViewLevelChange')
  })
})

describe('pop-ups', () => {
  let due: string[] = []
  const open = async () => (await game.screen()).match(/pop_\w+/g) ?? []

  test('those that are due come one after the other in their order, but none after one that it excludes', async () => {
    for (const name of [
      'addToDesktop',
      'firstCharge',
      'luckyTime',
      'howToWin',
      'seasonInfo',
      'statueChange',
    ] as const)
      PopSceneControl.getInstance().add(PopType[name], {
        ...testScene(`pop_${name}`, { id: 9100 + PopType[name], ...dialog }, go.nextPopUp),
        isDue: () => due.includes(name),
      })
    due = ['addToDesktop', 'firstCharge', 'luckyTime', 'seasonInfo']
    go.homeTab(HomeTab.home)
    await game.wait(800)
    for (const name of ['pop_seasonInfo', 'pop_luckyTime', 'pop_addToDesktop']) {
      // Another panel that closes meanwhile skips nothing.
      go.nextPopUp()
      expect(await open()).toEqual([name])
      await game.taps('btn_close')
      await game.wait(800)
    }
    expect(await open()).toEqual([])
  })

  test('one that takes long to load comes over nothing that the player has opened meanwhile', async () => {
    const slow = testScene('pop_slow', { id: 9199, ...dialog }, go.nextPopUp)
    const loading = PanelSubloadingControl.getInstance()
    const load = () => loading.end(slow) && slow.open()
    PopSceneControl.getInstance().add(PopType.comeback, {
      ...slow,
      isDue: () => due.includes('slow'),
      open: () => loading.begin(slow),
    })
    due = ['slow']
    await fightAndReturn()
    await game.taps('entrance_handbook')
    await game.see('list_content')
    load()
    await game.wait(800)
    expect(await open()).toEqual([])
    await game.taps('btn_close')
    await game.wait(800)
    load()
    await game.see('pop_slow')
    await game.taps('btn_close')
    due = ['seasonInfo']
  })

  test('a battle ends the chain, and coming home starts it anew', async () => {
    go.homeTab(HomeTab.home)
    await game.see('pop_seasonInfo')
    states.switchState(GameState.battle)
    await game.wait(600)
    expect(await open()).toEqual([])
    await fightAndReturn()
    expect(await open()).toEqual(['pop_seasonInfo'])
  })

  test('what cannot wait comes in their place, once', async () => {
    const joinRoom = vi.fn()
    page.insteadOfPopUps(joinRoom)
    await fightAndReturn()
    expect(await open()).toEqual([])
    await fightAndReturn()
    expect(await open()).toEqual(['pop_seasonInfo'])
    expect(joinRoom).toHaveBeenCalledOnce()
    due = []
  })
})

test('the handbook opens from its entrance, with its tips in order', async () => {
  await fightAndReturn()
  await game.taps('entrance_handbook')
  expect(await game.see('list_content')).toMatch(/^合成英雄\n把两个.*\n用好能量/)
})

test('the back button closes what is on top, and leaves the game only from home, after a word', async () => {
  const released = vi.spyOn(browser, 'releaseBack')
  SceneControl.getInstance().removeSceneWithoutBottom()
  await game.taps('btn_setting', 'btn_mail')
  await game.see('ViewEmail')
  browser.event('back')
  await game.seeNo('ViewEmail')
  const okHandler = vi.fn()
  const noHandler = vi.fn()
  AlertControl.getInstance().alertOnlyText('?', AlertButtons.both, okHandler, noHandler)
  showRewards([{ dropType: DropType.item, dropID: ItemId.gold, dropNum: 1 }])
  for (const view of ['ViewAlert', 'ViewOpenCompensateRewardInfo']) {
    await game.see(view)
    await game.wait(1000)
    browser.event('back')
    await game.seeNo(view)
  }
  expect([okHandler, noHandler].map(({ mock }) => mock.calls.length)).toEqual([0, 1])
  expect(released).not.toHaveBeenCalled()
  browser.event('back')
  expect(released).toHaveBeenCalledOnce()
  expect(hints.mock.lastCall?.[0]).toBe('browser_back_again')
})

test("a mode's battle that was begun from the guild's page leads nowhere after the next battle", async () => {
  const hub = VOPlayAssemble.getInstance()
  const leadInto = vi.spyOn(hub, 'leadInto').mockReturnValue(true)
  waysBack.playAssemble = isFromBattle => isFromBattle && hub.checkShowActivity()
  await game.taps('btn_union')
  hub.m_curActivity = { isOpen: () => true } as never
  hub.showPlayAssemble = true
  await fightAndReturn()
  await game.see('guild')
  await game.taps('btn_pvp')
  await fightAndReturn()
  waysBack.playAssemble = undefined
  await game.see('ViewHomePage')
  expect(leadInto).not.toHaveBeenCalled()
})

test('a second role sees nothing of the first, not even for a moment', async () => {
  go.homeTab(HomeTab.guild)
  HomeTopBarControl.getInstance().resetCostItem(NEVER_HAD, 0)
  go.login()
  await game.seeNo('panel_button')
  await game.see('btn_begin')
  const serves = VOServeControl.getInstance()
  serves.choose(serves.serves.find(serve => serve.zoneid !== serves.m_zone)!)
  await game.logIn('Ben')
  await game.see('ViewHomePage')
  expect(await game.see('panel_userInfo')).toBe('Ben')
  expect(await game.see('item_gold')).toBe('2000')
  expect(await game.see('item_cup')).toBe('0\n/100\n1\n0')
  expect(home.__get_PanelButtons_State()).toBe(HomeTab.home)
  await game.see('btn_null_union')
})
