/*
 * Checks which entrances stand on the home page, where, in what order and with which marks. Each
 * test registers entrances of its own through `entrance`, which supplies a table row and a
 * feature, and then reads them back from the screen by their names. Rows are served by a replaced
 * `getData`, while the game's own entrances, except that of the gift panel, are switched off so
 * that the areas start empty. All tests share one new player, and `afterEach` clears what they
 * have put up.
 */
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { tellPage } from '@/globals/PageGlobals'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import type { Entrance } from '@/modules/homepage/areabtn/Entrance'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { VoGiftButtonControl } from '@/modules/homepage/giftButton/vos/VoGiftButtonControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { slotOf } from '@/modules/utils/ClientSlot'
import { ButtonAreaTableData } from '@/staticdata/home'
import { setAttribute } from '../server/attributes'
import { takeErrors } from './errors'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
afterAll(() => game.stop())

const areas = AreaButtonsControl.getInstance()
const rows = new Map<number, ButtonAreaTableData>()
/**
 * Bound before the spy takes its place; looked up later, it would be the spy itself and call
 * itself without end.
 */
const realRow = ButtonAreaTableData.getData.bind(ButtonAreaTableData)
vi.spyOn(ButtonAreaTableData, 'getData').mockImplementation(id => rows.get(Number(id)) ?? realRow(id))
const opened: number[] = []
// The game's own setting is tighter in areas 4 and 7.
Object.assign(areas, { caps: [3, 3, 2, 3, 2, 2, 2, 1] })

/** An entrance of the test's own, whose id is also its place in the order. */
function entrance(id: number, row: Partial<ButtonAreaTableData>, more: Partial<Entrance> = {}): void {
  // Starts from a real row object, so columns that a test does not name keep their defaults. `row`
  // comes last and may override the id as place in the order.
  rows.set(id, Object.assign(new ButtonAreaTableData(), { id, btnAreaIndex: id }, row))
  areas.add(id, { open: () => opened.push(id), wanted: undefined, ...more })
}

const show = (...ids: number[]): void => ids.forEach(id => void areas.showOrHideButtonArea(id, true))
const onScreen = async (): Promise<number[]> =>
  [...(await game.screen()).matchAll(/entrance_(\d+)/g)].map(([, id]) => Number(id))
/**
 * Needs an entrance that has a button at the moment; for one that is not drawn it throws.
 */
const hasRedPoint = (id: number): boolean =>
  areas.getVOButtonArea(id).button!.m_redpoint.c_isShow.selectedIndex === 1

// The game's own entrances would take places of the areas.
for (const id of Object.values(EntranceId).filter(each => each !== EntranceId.gifts)) {
  areas.add(id, { open() {}, wanted: () => false })
  areas.updateEntrance(id)
}

afterEach(() => {
  // Hides first and clears the rows afterwards, since without its row an id would be looked up in
  // the game's own table.
  for (const id of rows.keys()) areas.showOrHideButtonArea(id, false)
  rows.clear()
  opened.length = 0
})

test('the cap of an area cuts before the host filters', async () => {
  for (const id of [1, 2, 3, 4]) entrance(id, { btnArea: 4, h5_4399_game: +(id === 1) })
  tellPage({ __is4399Game: true })
  // Shown out of order and one of them twice: neither may change the result.
  show(4, 3, 2, 1, 2)
  tellPage({ __is4399Game: false })
  // The cap of 3 keeps 1, 2 and 3, then the host takes out 1. Its place is not handed on to 4,
  // which comes in once 1 is hidden.
  expect(await onScreen()).toEqual([2, 3])
  expect([2, 4].map(id => areas.getButtonVisible(id))).toEqual([true, false])
  areas.showOrHideButtonArea(1, false)
  expect(await onScreen()).toEqual([2, 3, 4])
  await game.tap('entrance_3')
  expect(opened).toEqual([3])
})

test('an entrance that finds its area full stands in the gift panel, with its red point, until there is room', async () => {
  for (const id of [20, 21, 22]) entrance(id, { btnArea: 6 }, { redPoint: () => id === 22 })
  entrance(23, { btnArea: 6, maxScore: 5000 })
  show(20, 21, 22, 23)
  // Area 6 holds two, so 22 is crowded out and its red point passes to the gift entrance. The
  // score of a new player is too low for 23, which stands nowhere.
  expect([await onScreen(), hasRedPoint(EntranceId.gifts)]).toEqual([[20, 21], true])
  await game.tap('entrance_gifts')
  await game.wait(500)
  expect(await onScreen()).toEqual([20, 21, 22])
  await game.tap('entrance_22')
  expect([opened, await game.sees('ViewGiftButton')]).toEqual([[22], true])
  // One place gets free and 22 moves into it. That empties the panel, which closes by itself and
  // takes its entrance along.
  areas.showOrHideButtonArea(20, false)
  await game.seeNo('ViewGiftButton')
  expect([await onScreen(), await game.sees('entrance_gifts')]).toEqual([[21, 22], false])
})

test('many entrances stand in the gift panel by their kind, each kind under its heading', async () => {
  const ids = Array.from({ length: 14 }, (_, at) => 30 + at)
  // Even ids get `trial` 0 and odd ones 1, which decides the heading they stand under.
  for (const id of ids) entrance(id, { btnArea: 6, trial: id % 2 })
  show(...ids)
  await game.tap('entrance_gifts')
  await game.wait(500)
  const [crowdedOut, texts] = [ids.slice(2), await game.screen()]
  const events = crowdedOut.filter(id => id % 2 === 0)
  // 30 and 31 fill the area. Of the other twelve the panel lists 32, 34 and so on to 42 first,
  // then 33 to 43.
  expect(await onScreen()).toEqual([30, 31, ...events, ...crowdedOut.filter(id => id % 2)])
  expect(texts).toMatch(/活动.*entrance_32.*特惠.*entrance_33/s)
  await game.tap('ViewGiftButton > btn_close')
  await game.seeNo('ViewGiftButton')
})

test('area 2 is drawn in reverse; unknown ids change nothing', async () => {
  for (const id of [5, 6, 7]) entrance(id, { btnArea: 2 })
  show(6, 5, 7, 99)
  expect(await onScreen()).toEqual([7, 6, 5])
  expect(areas.getButtonAreaItem(rows.get(5)!)?.m_btn.name).toBe('entrance_5')
})

test('entrances that share a place stand in the same order, whichever feature came first', async () => {
  // With the same place for all, the id decides: 33, 31, 32 are drawn as 31, 32, 33.
  for (const id of [31, 32, 33]) entrance(id, { btnArea: 4, btnAreaIndex: 1 })
  for (const id of [34, 35]) entrance(id, { secondBtn: 1, btnAreaIndex: 1 })
  show(33, 31, 32, 35, 34)
  expect(await onScreen()).toEqual([31, 32, 33])
  expect(
    VoGiftButtonControl.getInstance()
      .getSecondBtnData()
      .map(({ id }) => id),
  ).toEqual([34, 35])
})

test('an entrance appears when the best score or its function lets it', async () => {
  entrance(8, { btnArea: 3, maxScore: 499 })
  entrance(FunctionId.partners, { btnArea: 3 })
  show(8, FunctionId.partners)
  // `maxScore` is the least score needed, and reaching it is enough: 498 shows nothing, 499 shows
  // entrance 8, and 500 adds the one that hangs on its function.
  for (const [score, shown] of [
    [498, []],
    [499, [8]],
    [500, [8, FunctionId.partners]],
  ] as const) {
    setAttribute(game.onServer.role, Attr.ROLE_ATTR_SCORE, score)
    await game.wait(200)
    expect(await onScreen()).toEqual(shown)
  }
})

test("wish, red point and bar follow the feature's events, and one that fails spares the others", async () => {
  const store = new Dispatcher()
  // One number drives the whole feature: below 3 the entrance is wanted, at exactly 2 it has a red
  // point, and the bar shows it out of 2.
  let watched = 0
  entrance(9, { btnArea: 4 }, { wanted: () => JSON.parse('') })
  entrance(
    10,
    { btnArea: 4, showType: 2 },
    {
      wanted: () => watched < 3,
      redPoint: () => watched === 2,
      progress: () => ({ value: watched, max: 2 }),
      changes: [[store, 'CHANGE']],
    },
  )
  // Nobody has called `show` here, so this update is what first asks the features for their
  // wishes.
  HomePageControl.getInstance().updateData()
  expect([await game.see('entrance_10'), hasRedPoint(10)]).toEqual(['0/2', false])
  // The failing wish of entrance 9 is reported once, and 10 is drawn all the same. Taking the
  // error here accounts for it.
  expect(takeErrors()).toHaveLength(1)
  watched = 2
  store.event('CHANGE')
  expect([await game.see('entrance_10'), hasRedPoint(10)]).toEqual(['2/2', true])
  watched = 3
  store.event('CHANGE')
  expect(await onScreen()).toEqual([])
})

test('a red point that calls for a first look goes out with it', async () => {
  const me = MeControl.getInstance()
  const seen = slotOf(12011)
  entrance(11, { btnArea: 3 }, { redPoint: () => !me.getClintDataByType(seen) })
  show(11)
  expect(hasRedPoint(11)).toBe(true)
  // The feature names no `changes`, so storing the value must be enough to have the red point
  // looked at again.
  me.setClintData(seen, 1)
  await game.wait(100)
  expect(hasRedPoint(11)).toBe(false)
})

test('a timed entrance counts down and goes, by its own seconds or by the countdown of its feature', async () => {
  const over = vi.fn()
  entrance(11, { btnArea: 5, showType: 1 })
  entrance(
    12,
    { btnArea: 5, showType: 1 },
    { countdown: { key: () => 'CD_SALE', format: left => `${left}s`, over } },
  )
  GameCDControl.getInstance().update('CD_SALE', 5)
  // Entrance 11 brings its own 3 seconds, while 12 follows the 5 of its feature. When 11 goes, 12
  // has 5 - 3 = 2 left, as read below.
  areas.showOrHideButtonArea(11, true, 3)
  show(12)
  expect(await game.see('list_5')).toBe('00:00:03\n5s')
  await game.seeNo('entrance_11')
  expect(await game.see('list_5')).toBe('2s')
  await game.seeNo('entrance_12')
  expect(over).toHaveBeenCalledOnce()
})

test('flying entrances stay in their region, and one flies on from where it is when another goes', async () => {
  for (const id of [13, 14]) entrance(id, { btnArea: 7 })
  show(13, 14)
  const region = HomePageControl.getInstance().view.m_btn_area.m_fly_area
  const button = areas.getVOButtonArea(14).button!
  const places = new Set<string>()
  for (let second = 0; second < 20; second++) {
    await game.wait(1000)
    const [x, y] = [button.x - region.x, button.y - region.y]
    // The smallest of the four distances to the edges; it turns negative when the button sticks
    // out on any side. The small tolerance allows for rounding.
    expect(
      Math.min(x, y, region.width - button.width - x, region.height - button.height - y),
    ).toBeGreaterThan(-0.01)
    places.add(`${x} ${y}`)
  }
  // More than ten different places in twenty looks show that the button really flies.
  expect(places.size).toBeGreaterThan(10)
  const before = [button.x, button.y]
  areas.showOrHideButtonArea(13, false)
  expect(await onScreen()).toEqual([14])
  // The button is fetched anew, since the area may have built another one for the same entrance.
  expect([areas.getVOButtonArea(14).button!.x, areas.getVOButtonArea(14).button!.y]).toEqual(before)
  await game.tap('entrance_14')
  expect(opened).toEqual([14])
})

test('second-level entrances stand in the gift panel, whose own entrance comes and goes with them', async () => {
  const store = new Dispatcher()
  let left = 2
  entrance(
    15,
    { secondBtn: 1 },
    { wanted: () => left > 0, redPoint: () => left > 1, changes: [[store, 'CHANGE']] },
  )
  entrance(16, { secondBtn: 1, maxScore: 5000 })
  entrance(17, { secondBtn: 3 })
  show(16, 17, 17)
  // The second group is open because of 17. In the first, 16 lacks the score, and 15 has not been
  // asked for its wish before the first event.
  expect([1, 2].map(group => VoGiftButtonControl.getInstance().getAnniEnterButtonIsOpen(group))).toEqual([
    false,
    true,
  ])
  expect(await game.screen()).not.toContain('entrance_')
  store.event('CHANGE')
  expect(hasRedPoint(EntranceId.gifts)).toBe(true)
  await game.tap('entrance_gifts')
  await game.wait(500)
  expect(await onScreen()).toEqual([15])
  await game.tap('entrance_15')
  expect(opened).toEqual([15])
  // At 1 the entrance is still wanted but has no red point, so the gift entrance loses its own as
  // well. At 0 both go, and so does the open panel.
  left = 1
  store.event('CHANGE')
  expect([hasRedPoint(15), hasRedPoint(EntranceId.gifts)]).toEqual([false, false])
  left = 0
  store.event('CHANGE')
  await game.wait(300)
  expect(await game.screen()).not.toMatch(/entrance_|list_btn/)
})

test('nothing that was wanted for one role is left for the next', async () => {
  const over = vi.fn()
  entrance(18, { btnArea: 1 }, { countdown: { key: () => 'CD_SALE', over } })
  entrance(19, { secondBtn: 1 })
  areas.showOrHideButtonArea(18, true, 2)
  show(19)
  GameStateControl.getInstance().clearWhenResetGameToLogin()
  HomePageControl.getInstance().scene.showScene()
  // Three seconds outlast the two given to entrance 18, so a countdown that survived the change of
  // role would have called `over` by now.
  await game.wait(3000)
  expect(await game.screen()).not.toContain('entrance_')
  expect(over).not.toHaveBeenCalled()
})
