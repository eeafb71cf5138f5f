/*
 * Plays through the client's bag and item cells against one running game, changing the role on the
 * server side and then checking what the client holds, counts down and draws. The tests share that
 * one role and run in order, so each starts from what the earlier ones left behind. Cells are
 * mostly drawn into one shared slot on the UI layer, which the helpers tap and read by name. The
 * closing test goes back to the login and empties the bag, so it has to stay last.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { LayerControl } from '@/common/layers/LayerControl'
import { UI_ItemGridRender } from '@/guicode/viewuicode/game_items'
import { RoleHeadInfoControl } from '@/modules/gameRole/panel_roleHeadInfo/RoleHeadInfoControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemGoodsControl, type ItemSubject } from '@/modules/items/ItemGoodsControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { UIList } from '@/uikit/uikit_extension_core/UIList'
import { tokens } from '../content/events/markets'
import { item } from '../content/rows'
import { change, countOf, give, stacksOf, take } from '../server/bag'
import { type NodeGame, newPlayer } from './play/startGame'

const { gold, diamond, doubleMedalCard } = ItemId
const [HERO, OWN_HEAD, TIMED_FRAME, STONE] = [101, 1002, 50012, 200000]
/**
 * In seconds, 604,800 of them, the unit of both the countdowns and the server's expiry times.
 */
const WEEK = 7 * 86_400
const SOME_SCENE = 9001

let game: NodeGame
beforeAll(async () => {
  game = await newPlayer()
})
afterAll(() => game.stop())

/**
 * The functions are kept, not their results, so no instance is asked for until a test calls them,
 * after beforeAll has started the game.
 */
const bag = VOItemControl.getInstance
const cells = ItemGoodsControl.getInstance
/**
 * A gift reaches the client some time after the server call returns, so tests await the count
 * here. The match is exact: a count that overshoots does not end the wait.
 */
const owns = (id: number, count: number) =>
  game.until(`${count} of ${id}`, () => bag().getCountByStaticId(id) === count)

let slot: UI_ItemGridRender | undefined
/** A cell on the screen, as any page would place it. */
function show(subject: ItemSubject, enableClick = true) {
  // Created on first use because the UI layer needs the started game, then reused, so each later
  // call draws over the previous item.
  slot ??= LayerControl.getInstance().UILayer.addChild(UI_ItemGridRender.createInstance().setXY(200, 180))
  slot.name = 'slot'
  return cells().createItemGoods(SOME_SCENE, subject, slot, enableClick)
}

test('a new role has a dozen heroes and five full line-ups, of which the first one fights', () => {
  expect(bag().getHerosArmedGeneral()).toHaveLength(12)
  for (const tab of [0, 1, 2, 3, 4]) {
    const slots = bag().getHerosOnTheBattlefieldOfBtnIndex(tab)!.m_vecT_Role_BattleArrayIndexData
    // Slots whose hero is not in the bag drop out and repeated heroes collapse in the set, so a
    // size of 5 means five different heroes.
    expect(new Set(slots.flatMap(({ m_heroUUID }) => bag().getItemByUUID(m_heroUUID) ?? [])).size).toBe(5)
  }
  const team = bag().getHerosReadyForFight()
  expect(team.map(hero => hero.id)).toEqual([101, 102, 103, 116, 113])
  expect(team.map(hero => hero.serverData.fightPos)).toEqual([1, 2, 3, 4, 5])
  expect(bag().m_itemUUIDNewLabelHashMap.size).toBe(0)
})

test('gifts stack, a second look becomes diamonds, and costs are paid wholly or not at all', async () => {
  const stack = bag().getItemByStaticId(gold)
  give(game.onServer.role, [
    item(gold, 300),
    item(gold, 200),
    item(OWN_HEAD, 2),
    { dropType: 2, dropID: 0, dropNum: 30 },
  ])
  await owns(gold, 2500)
  await game.until('trophies', () => MeControl.getInstance().voRole.score === 30)
  // The role began with 2000 gold; 300 and 200 must join that one stack, not add entries of their
  // own.
  expect(bag().getItemArrByStaticID(gold)).toEqual([stack])
  expect([OWN_HEAD, diamond].map(id => bag().getCountByStaticId(id))).toEqual([1, 220])
  expect(bag().compensateVec).toMatchObject([{ m_compensateItemID: OWN_HEAD, itemNum: 2 }])

  // Each cost fails for another reason: a second line that is too dear, two gold lines that fit
  // singly but sum to 2501 of 2500, a negative amount, and 31 trophies out of 30. The unchanged
  // gold afterwards shows that affordable first lines were not taken either.
  const refused = [
    [item(gold, 1), item(diamond, 221)],
    [item(gold, 2000), item(gold, 501)],
    [item(gold, -5)],
    [item(gold, 1), { dropType: 2, dropID: 0, dropNum: 31 }],
  ]
  expect(refused.filter(costs => take(game.onServer.role, costs))).toEqual([])
  expect(countOf(game.onServer.role, gold)).toBe(2500)

  expect(take(game.onServer.role, [item(gold, 500), item(diamond, 220)])).toBe(true)
  await owns(gold, 2000)
  // Spending all 220 diamonds removes the stack itself instead of leaving one with a count of
  // zero.
  expect(bag().getItemByStaticId(diamond)).toBeUndefined()
  expect(MeControl.getInstance().voRole).toMatchObject({ gold: 2000, diamond: 0 })
})

test('a timed item counts down, lasts longer with a second one, and is gone at its end', async () => {
  const left = () => GameCDControl.getInstance().getLeftSecond(`CD_ROLE_HEAD_FRAME_SKINE_${TIMED_FRAME}`)
  give(game.onServer.role, [item(TIMED_FRAME)])
  await owns(TIMED_FRAME, 1)
  await game.wait(3000)
  expect(WEEK - left()).toBeGreaterThanOrEqual(2)
  expect(WEEK - left()).toBeLessThan(20)
  give(game.onServer.role, [item(TIMED_FRAME)])
  await game.until('longer time', () => left() > WEEK)
  expect(bag().getCountByStaticId(TIMED_FRAME)).toBe(1)

  const frame = stacksOf(game.onServer.role).find(({ id }) => id === TIMED_FRAME)!
  // Two grants put the end two weeks after the first one, so this moves it to about 10 seconds
  // after that grant, part of which has already passed.
  frame.expires! -= 2 * WEEK - 10
  change(game.onServer.role, [frame])
  await game.until('its end', () => left() === 0)
  await game.wait(50_000)
  await owns(TIMED_FRAME, 0)
})

test('a piece is locked and unlocked by the server', async () => {
  const hero = bag().getItemByStaticId(101)!
  const told = vi.fn()
  bag().on('ITEM_LOCK', undefined, told)
  SendRole.__cs__p_role_itemlock({ itemUUID: hero.serverData.uuid })
  await game.until('lock', () => told.mock.calls.length)
  expect(hero.serverData.lock).toBe(true)
  SendRole.__cs__p_role_itemunlock({ itemUUID: hero.serverData.uuid })
  await game.until('no lock', () => told.mock.calls.length > 1)
  // The piece fetched before locking is read again, so the client must update that same object.
  // The listener gets the new state as its argument.
  expect([hero.serverData.lock, told.mock.calls]).toEqual([false, [[true], [false]]])
})

test.each([
  [TIMED_FRAME, 'ViewRoleHeadInfo', ['樱花头像框', '七夕期间用同心结兑换', '有效时间：7天'], 'btn_close'],
  [STONE, 'ViewRoleHeadInfo', ['进化石', '英雄从9级起升级需要'], 'btn_close'],
  [tokens.sand.id, 'ViewRoleHeadInfo', ['星砂', '每天前5场胜利获得'], 'btn_close'],
  [HERO, 'ViewHeroCultivateNewInfo', ['火焰法师', '投出火球'], 'btn_close'],
  [doubleMedalCard, 'ViewAlert', ['主题勋章翻倍', '3天'], 'btn_ensure'],
])('a tap on the cell of item %i tells of it', async (id, view, texts, close) => {
  // A bare id is enough for a cell: the timed frame has already left the bag, yet its texts must
  // still appear.
  show(id)
  await game.tap('slot')
  await game.wait(500)
  const told = await game.see(view)
  for (const text of texts) expect(told).toContain(text)
  expect(told.includes('有效时间')).toBe(id === TIMED_FRAME || id === doubleMedalCard)
  await game.tap(close)
  await game.seeNo(view)
})

test('a cell shows nothing of its last item, and a tap opens only what it is asked to', async () => {
  const opened = vi.spyOn(go, 'itemInfo')
  const cell = show(TIMED_FRAME)!
  // Grayed on purpose, so that the loop below proves the next item resets it on the reused cell.
  cell.setGray(true)
  expect(await game.see('slot')).toBe('x1\n7天')

  for (const [subject, enableClick, text] of [
    [item(STONE, 5), false, 'x5'],
    [item(gold, 250_000), true, 'x25万'],
    [{ dropType: 2, dropID: OWN_HEAD, dropNum: 30 }, true, 'x30'],
  ] as const) {
    expect(show(subject, enableClick)).toBe(cell)
    expect([await game.see('slot'), cell.renderSelf.grayed]).toEqual([text, false])
    await game.tap('slot')
  }
  expect(opened).not.toHaveBeenCalled()

  // An id without an item yields no cell, and the previous item's text must be gone too.
  expect(show(item(12345))).toBeUndefined()
  expect([await game.see('slot'), slot!.m_back.visible]).toEqual(['', true])
})

test('a window keeps its cells while it shrinks away, and then gives back exactly these', async () => {
  const stays = show(gold)!
  const info = RoleHeadInfoControl.getInstance()
  info.showRoleHead(STONE)
  await game.see('ViewRoleHeadInfo')
  const lent = info.view.m_item.getChildAt(1)
  // Counted while the window is open, so that everything past this index later is what closing it
  // gave back.
  const free = cells().pool.classList.length

  info.hideScene()
  // Hiding has merely begun here, and the cell must stay in place until the window has gone.
  expect(lent!.parent).toBeDefined()
  await game.seeNo('ViewRoleHeadInfo')
  expect(
    cells()
      .pool.classList.slice(free)
      .map(cell => cell.renderSelf),
  ).toEqual([lent])
  expect([lent!.parent, stays.renderSelf.parent]).toEqual([undefined, slot])
})

test.each([
  ['', { x: 14, y: 14, scaleX: 1 }],
  ['{"scaleX":0.5}', { x: 37, y: 0, scaleX: 0.5 }],
  ['{"scaleY":0.5,"y":3}', { x: 0, y: 3, scaleX: 1, scaleY: 0.5 }],
  ['no JSON', { x: 0, y: 0, scaleY: 1 }],
])('a list whose data is %s places its cells', (data, place) => {
  const list = Object.assign(new UIList(), { data })
  const row = list.addChild(UI_ItemGridRender.createInstance().setSize(120, 120))
  expect(cells().createItemGoods(SOME_SCENE, gold, row)!.renderSelf).toMatchObject(place)
  cells().removeFromPool(SOME_SCENE)
})

test('back at the login nothing is left of the bag, not even a countdown', () => {
  const left = () => GameCDControl.getInstance().getLeftSecond(`CD_ITEM_TYPE_TIME_DATA_${doubleMedalCard}`)
  // Makes the zero below meaningful, since a countdown that never ran could not show that it was
  // cleared.
  expect(left()).toBeGreaterThan(0)
  go.login()
  // Nothing is awaited after the login call, so the clearing has to be finished by the time it
  // returns.
  expect([left(), bag().getCountByStaticId(gold), bag().getHerosReadyForFight()]).toEqual([0, 0, []])
})
