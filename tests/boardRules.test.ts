/*
 * Plays one veteran account through the rules that belong to single event boards: star floors,
 * trains, shelves of boxes, ocean wishes, the wheel and the treasure hunt. A typical test fills or
 * empties the bag on the server through `role`, opens its event with `openAlone`, taps through the
 * client, and compares the screen with the server's bag. All of these share one `game`, so earlier
 * tests leave items behind; counts are therefore taken as differences, or the item is brought to a
 * known number first.
 */
import { afterAll, expect, onTestFinished, test, vi } from 'vitest'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { ActivityLuckyTurnTableControl } from '@/modules/activity_lucky_turnTable/panel_lucky_turnTable_hall/ActivityLuckyTurnTableControl'
import { flashPath } from '@/modules/activity_ocean_adventure/main/flashPath'
import { VoOceanAdventureControl } from '@/modules/activity_ocean_adventure/main/VoOceanAdventureControl'
import { TreasureHuntPreviewControl } from '@/modules/activity_treasurehunt/preview/TreasureHuntPreviewControl'
import { TreasureHuntMainControl } from '@/modules/activity_treasurehunt/TreasureHuntMainControl'
import { VoTreasureHuntControl } from '@/modules/activity_treasurehunt/VoTreasureHuntControl'
import { EventType } from '@/modules/activitys/EventType'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendActivity } from '@/modules/protocol/activity'
import { SendLuckyStar } from '@/modules/protocol/luckystar'
import { go } from '@/modules/utils/go'
import { FIGURE_MAIL } from '../content/blindBox'
import { BOX_SHARD, FIRST_STAR, LUCKY_COIN, WISH_STAR } from '../content/events/luckyStar'
import { OCEAN, seashells } from '../content/events/oceanAdventure'
import { SHELL } from '../content/events/train'
import { COMPASS, TREASURE_HUNT } from '../content/events/treasureHunt'
import { WHEEL_COIN } from '../content/events/turntable'
import { item } from '../content/rows'
import { countOf, give, take } from '../server/bag'
import { did } from '../server/deeds'
import { dice } from '../server/dice'
import { endEvent, startEvent } from '../server/events/course'
import { annexOf, mailsOf } from '../server/mailbox'
import { mapOf } from '../server/wire'
import { openAlone } from './play/eventLife'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

// What is each board's own. `drawBoards.test.ts` has what they share.

const game = await veteran()
afterAll(() => game.stop())

const { role } = game.onServer
const SCROLL = 14
/**
 * Reads the server's bag and not the client's copy of it, so a comparison shows what was really
 * charged or paid.
 */
const held = (id: number): number => countOf(role, id)

/**
 * For taps that end in a prize: `takeRewards` runs once, after the last of them. Taps that only
 * lead to a question, a shop or another page go through `tap` alone.
 */
async function draw(...names: string[]): Promise<void> {
  await tap(game, ...names)
  await takeRewards(game)
}

/** The positions that show a prize. */
async function faceUp(count: number): Promise<number[]> {
  // Positions count from 1, so backs of [true, false, true] give [2]. A cell counts as open when
  // its back is not seen, so `count` has to match the cells of the board.
  const points = Array.from({ length: count }, (_, at) => at + 1)
  const backs = await Promise.all(points.map(point => game.sees(`cell_${point} > back`)))
  return points.filter((_, at) => !backs[at])
}

test('stars show their prizes, are shuffled, turn where they are tapped, and lead to the next floor', async () => {
  give(role, [item(LUCKY_COIN, 100)])
  await openAlone(game, EventType.firstStar)
  expect(await faceUp(15)).toHaveLength(15)
  await tap(game, 'btn_star')
  // The places become strings because a Set compares arrays by identity. Size 1 means that the
  // first and the last cell lie on the same spot, size 2 that they are apart again.
  const places = async () =>
    new Set([String(await game.glimpse('cell_1')), String(await game.glimpse('cell_15'))])
  await game.until('stars in one pile', async () => (await places()).size === 1)
  await game.see('btn_oneKey', '15')
  expect((await places()).size).toBe(2)
  expect(await faceUp(15)).toEqual([])

  // Cancelling must cost nothing. The second pass ticks the checkbox before it agrees, which is
  // why the later `btn_oneKey` in this hall needs no `btn_ensure`.
  const coins = held(LUCKY_COIN)
  await tap(game, 'btn_oneKey', 'ViewAlert > btn_cancel')
  expect(held(LUCKY_COIN)).toBe(coins)
  await draw('btn_oneKey', 'btn_checkbox', 'btn_ensure')
  await game.see('ViewLuckyStarTips', '2')
  await tap(game, 'btn_sure', 'btn_star')
  await game.see('btn_oneKey', '30')

  // Of this floor's two grand prizes one at least is still hidden.
  await draw('cell_7')
  expect([await faceUp(15), await game.sees('ViewLuckyStarTips')]).toEqual([[7], false])
  // It was told not to ask again today; and the last floor comes again.
  await draw('btn_oneKey')
  await tap(game, 'btn_sure')
  await game.see('txt_floor', '3')
  // The first floor costs 15 coins and the second 30, with the single star of `cell_7` included,
  // which makes 45. All 15 stars of the third floor show their prizes again, as at the start.
  expect([coins - held(LUCKY_COIN), (await faceUp(15)).length]).toEqual([45, 15])

  // Only a floor above all that were seen is news, also in the other hall.
  await openAlone(game, EventType.luckyStar)
  await tap(game, 'btn_star')
  // This hall asks its own question, although the checkbox was ticked in the other one.
  await draw('btn_oneKey', 'btn_ensure')
  await game.see('txt_floor', '2')
  expect(await game.sees('ViewLuckyStarTips')).toBe(false)
})

test('of two halls that are open together, each has the free cookies of both above its packs', async () => {
  await openAlone(game, EventType.firstStar)
  startEvent(role, EventType.luckyStar)
  await tap(game, 'btn_loader_add')
  // Index 1 of a place is its height on the screen, where a greater number is further down. So
  // 853031 has to be the lowest of the three, with 853010 and 853030 above it.
  const heights = await Promise.all(
    [853010, 853030, 853031].map(async pack => (await game.placeOf(`gear_${pack}`))[1]),
  )
  expect(Math.max(...heights)).toBe(heights[2])
  await tap(game, 'ViewActivityLuckyStarRecharge > btn_close')
})

test('the star box gives a prize of its own list for enough stars, and the chest shows its price', async () => {
  await openAlone(game, EventType.firstStar)
  // Brings the stars to exactly 19, whatever was held before. A box costs 10, so one can be paid
  // for and a second cannot.
  take(role, [item(WISH_STAR, held(WISH_STAR))])
  give(role, [item(WISH_STAR, 19)])
  const diamonds = held(ItemId.diamond)
  // Goes to the server without the page, and asks for a prize that must not be given. Had it been
  // paid for, the 19 stars would not suffice for the diamonds below.
  SendLuckyStar.__cs__p_activity_layerposluckdrawchooseprize({ activityID: FIRST_STAR, prizeID: ItemId.gold })
  await game.wait(200)
  await draw('box_btn', `prize_${ItemId.diamond}`, 'ViewChooseBox > btn_confirm')
  // The same taps again, now with 9 stars, one too few. Nothing may be bought, so the box page
  // stays open and has to be closed by its own button.
  await tap(
    game,
    'box_btn',
    `prize_${ItemId.diamond}`,
    'ViewChooseBox > btn_confirm',
    'ViewChooseBox > btn_close',
  )
  expect([held(WISH_STAR), held(ItemId.diamond) - diamonds]).toEqual([9, 150])
  const shards = held(BOX_SHARD)
  await tap(game, 'box_info')
  await game.see('ViewChestInfo > btn_confirm_cost', '30')
  await tap(game, 'ViewChestInfo > btn_close')
  expect(await game.see('box_info')).toBe(`${shards}/30`)
})

test('the second train has the same entrance, never shows its prizes, and sells its own shells', async () => {
  // Without a single shell the tap on `cell_1` turns nothing and leads to the shop, where the next
  // tap buys a pack.
  take(role, [item(SHELL, held(SHELL))])
  await openAlone(game, EventType.firstTrain, 'entrance_train')
  expect(await faceUp(12)).toEqual([])
  await tap(game, 'cell_1')
  await draw('gear_853052 > btn_buy', 'btn_ensure')
  await game.see('gear_853052', '4/5')
  await game.see('gear_853051', word('wish_pool_ad_refresh_time_tips'))
  await tap(game, 'ViewActivityLuckyStarRecharge > btn_close')
  // Three shells are held and a turn costs one. The advertisement then adds one more, so the bag
  // ends at 4 and its button is gone.
  await game.see('txt_coin_num', '3/1')
  await tap(game, 'btn_ad')
  await game.wait(16_000)
  await takeRewards(game)
  expect([held(SHELL), await game.sees('btn_ad')]).toEqual([4, false])
})

test('a shelf of boxes is emptied before the next comes, and its figure has a code to copy', async () => {
  const copied = vi.spyOn(PageGlobals, 'setClipboardData')
  await openAlone(game, EventType.blindBox, 'entrance_anniversary', 'entry_annBlindBox')
  await draw('series_853061', 'btn_oneKey')
  const code = await game.see('ViewFigureGetPage > txt_num')
  await tap(game, 'btn_copy', 'ViewFigureGetPage > btn_close')
  // `lastCall` is the list of arguments, so the code is compared inside an array. What the
  // clipboard got has to be the same code that the page showed.
  expect([copied.mock.lastCall, held(653014)]).toEqual([[code], 1])
  await tap(game, 'ViewAlert > btn_ensure')
  await game.see('txt_floor', '2')
  // Each series keeps its own shelf: 853061 has moved on to the second, while 853060 still stands
  // at its first.
  await tap(game, 'series_853060')
  await game.see('txt_floor', '1')
  await game.passDays(1)
  await tap(game, 'btn_my_gift')
  await game.see('ViewFigureGetPage', code)
  // Matches count from 0, so `#1` asks for a second copy button. Only one figure was won, so there
  // must be none.
  expect(await game.sees('btn_copy#1')).toBe(false)
  // The end of the event is what sends the letter. The home tab has to be back in view before the
  // mail can be reached, and the letter is checked both on the page and in the server's mailbox.
  endEvent(role)
  go.homeTab(HomeTab.home)
  await game.wait(500)
  await tap(game, 'btn_setting', 'btn_mail')
  await game.see('ViewEmail', word('blind_box_mail_title'))
  expect(mailsOf(role)).toContainEqual(
    expect.objectContaining({ letter: { mailID: FIGURE_MAIL, values: ['Pip', code] } }),
  )
})

test('in the hub, a shelf of boxes takes turns with the packs of its coins', async () => {
  // Leaves exactly one scroll. It pays for `cell_3`, so `cell_4` leads to the packs instead; the
  // pack brings three and `cell_4` then takes one: 1 - 1 + 3 - 1 = 2.
  take(role, [item(SCROLL, held(SCROLL) - 1)])
  await openAlone(game, EventType.blindBoxPacks)
  await draw('cell_3')
  await tap(game, 'cell_4')
  await draw('gear_853062 > btn_buy', 'btn_ensure')
  await tap(game, 'btn_boxes')
  await draw('cell_4')
  expect([held(SCROLL), await faceUp(9)]).toEqual([2, [3, 4]])
})

// A path has one entry more than its steps, and that last entry is the won cell. Over 5 cells the
// light goes 2, 3, 4, 5, turns at the end, goes 4, 3, 2, and then to the won 3. With a single cell
// it has nowhere to go and stays on 1.
test.each([
  [5, 7, 3, [2, 3, 4, 5, 4, 3, 2, 3]],
  [2, 3, 2, [2, 1, 2, 2]],
  [1, 2, 1, [1, 1, 1]],
])('the light over %i cells runs %i steps to and fro, and then to %i', (cells, steps, won, path) => {
  expect(flashPath(cells, steps, won)).toEqual(path)
})

test('the ocean asks for a wish, is climbed to it, and then begins a round without it', async () => {
  // A function, so that the loops below see the round as it is after each draw.
  const ocean = () => VoOceanAdventureControl.getInstance().oceanAdventureData!
  const [LATE, ONCE] = [753054, 753053]
  give(role, [seashells(200)])
  await openAlone(game, EventType.oceanAdventure)
  // This wish goes past the page and must be refused: `btn_draw` still opens the choice of wishes,
  // where `btn_choose#0` takes the first that the round allows.
  SendActivity.__cs__p_activity_luckytroupe_setspecialprize({ activityID: OCEAN, specialPrizeID: LATE })
  await game.wait(200)
  await tap(game, 'btn_choice', 'btn_draw')
  expect(await game.sees(`wish_${ONCE} > btn_choose`)).toBe(false)
  const cards = held(113)
  await tap(game, 'btn_choose#0')
  // How many draws the wish takes is left to chance, so the round number ends the loop. The 200
  // shells have to last for this round and the next. Afterwards the wish is cleared and the climb
  // begins at layer 1 again.
  while (ocean().currRound === 1) await draw('btn_draw')
  expect([held(113) - cards, ocean().voBigReward, ocean().layer]).toEqual([8, undefined, 1])

  await tap(game, 'btn_wish', `wish_${ONCE} > btn_choose`)
  while (ocean().currRound === 2) await draw('btn_draw')
  // The only copy of this prize was won in round 2. Wishing for it again must set nothing, and the
  // list shows that none is left.
  SendActivity.__cs__p_activity_luckytroupe_setspecialprize({ activityID: OCEAN, specialPrizeID: ONCE })
  await game.wait(200)
  expect([ocean().voBigReward, ocean().allWishRewardList.at(-1)]).toMatchObject([
    undefined,
    { prizeID: ONCE, left: 0 },
  ])

  // Two rounds cost thirty shells at least: the first stage is taken by hand, the second comes by mail.
  await draw('mask_stage_receive')
  endEvent(role, EventType.oceanAdventure)
  expect(mailsOf(role).flatMap(annexOf)).toContainEqual(item(14, 5))
})

test('each pointer stops on the sector that the server has drawn, also when the spin is skipped', async () => {
  const received = vi.spyOn(DrawCourse.getInstance(), 'receive')
  // Runs whether the test passes or fails. The singleton outlives the test, and with it a spy that
  // was not taken off.
  onTestFinished(() => received.mockRestore())
  give(role, [item(WHEEL_COIN, 20)])
  await openAlone(game, EventType.turntable)
  await tap(game, 'btn_odds')
  expect(await game.see('ViewSkinCommonInfo')).toContain(word('event_odds_each'))
  await tap(game, 'ViewSkinCommonInfo > btn_close')
  // Only these heroes' cards can come, which whoever buys coins has to know.
  await tap(game, 'prize_1')
  await game.see('ViewAlert', word('list_comma'))
  await tap(game, 'ViewAlert > btn_ensure')
  const wheel = ActivityLuckyTurnTableControl.getInstance().view.m_wheel
  for (const taps of [['btn_ten'], ['btn_once'], ['check_box', 'btn_ten']]) {
    await draw(...taps)
    const { groupIds } = received.mock.lastCall![0] as unknown as { groupIds: number[] }
    // The wheel has 8 sectors of 45 degrees, numbered from 1. A rotation of 90 gives 2 and so
    // sector 3; a full turn of 360 gives 8, which the remainder makes 0, and so sector 1. Whole
    // extra turns fall out the same way.
    const sectors = groupIds.map(
      (_, at) => (Math.round(wheel.getChild(`arrow_${at}`)!.rotation / 45) % 8) + 1,
    )
    // `arrow_4` is the fifth pointer, so it may be seen only after a draw of five.
    expect([sectors, await game.sees('arrow_4')]).toEqual([groupIds, groupIds.length === 5])
  }
  await draw('milestone_5')
  const coins = held(WHEEL_COIN)
  await tap(game, 'btn_ad')
  await game.wait(16_000)
  await takeRewards(game)
  // Five, one and five spins make 11, and the one for the advertisement is the twelfth. It must
  // not take a coin from the bag.
  await game.see('txt_times', '12')
  expect([held(WHEEL_COIN), await game.sees('btn_ad')]).toEqual([coins, false])
})

test('the walker stops on the drawn cell, signposts lead inwards, and the treasure ends the round', async () => {
  const store = VoTreasureHuntControl.getInstance()
  give(role, [item(COMPASS, 50)])
  await openAlone(game, EventType.treasureHunt, 'entrance_treasureBingo')
  // Both requests come too early, before any treasure is found, and must change nothing: below,
  // `btn_enter` leads to round 2 and no further, and the prize of round 1 can still be claimed.
  SendActivity.__cs__p_activity_layerdraw_enternextround({ activityID: TREASURE_HUNT })
  SendActivity.__cs__p_activity_layerdraw_receiveroundprize({ activityID: TREASURE_HUNT, round: 1 })
  await game.wait(200)
  const rings = new Set<number>()
  // Numbers the cells of all rings in one row: if the first ring has 12 cells, the first cell of
  // the second is 12. Cell 0 is kept too, as `flatMap` drops only the empty lists.
  const taken = () =>
    store
      .m_drawData!.layersDat.values.flatMap(({ prizes }) => prizes.values)
      .flatMap(({ bReceive }, at) => (bReceive ? at : []))
  // The walker is there as long as the round lasts. It is gone once the treasure is found, and
  // that ends the loop.
  while (store.walker) {
    rings.add(store.walker.ring)
    const before = taken()
    let stop: unknown
    await game.tap('btn_once')
    await game.until('end of the walk', async () => {
      if (!DrawCourse.getInstance().isBusy) return true
      // Noted only while the draw is busy, so `stop` ends as the last place seen before the walk
      // was over. Nothing is returned here, so `until` asks again.
      stop = await game.glimpse('itemPlayer')
    })
    // The draw takes one new cell, which the lists from before and after tell apart. Cell 0 is the
    // child `item20`, so cell 5 is `item25`.
    const drawn = taken().find(cell => !before.includes(cell))!
    expect(stop).toEqual(await game.glimpse(`board > item${20 + drawn}`))
    await takeRewards(game)
  }
  // A Set keeps the order in which values came, so this also shows that the way led from ring 1 to
  // ring 2.
  expect([...rings]).toEqual([1, 2])
  // What is left pays for the next round: the entrance still calls.
  expect(store.canDraw).toBe(true)
  const diamonds = held(ItemId.diamond)
  await tap(game, 'btn_enter')
  await draw('round_1 > item_prize')
  expect([held(ItemId.diamond) - diamonds, store.m_drawData?.roundNum, store.walker]).toEqual([
    80,
    2,
    { ring: 1, cell: 0 },
  ])

  // The deeds are reported on the server instead of being played. The task shows the 1250 divided
  // by a hundred, as 12.5.
  did(role, 'won', { fightType: 1, count: 3 })
  did(role, 'recharged', { recharge: 0, count: 1250 })
  const tokens = held(COMPASS)
  await draw('tab_tasks', 'btn_receive#0')
  await game.see('list_task', '12.5/30')
  expect([held(COMPASS) - tokens >= 4, await game.sees('btn_receive')]).toEqual([true, false])
})

test('five hunts at once stop on each cell that is taken', async () => {
  // No signpost before the sixth step.
  const next = vi.spyOn(dice, 'next').mockReturnValue(0.6)
  onTestFinished(() => next.mockRestore())
  give(role, [item(COMPASS, 5)])
  await openAlone(game, EventType.treasureHunt, 'entrance_treasureBingo')
  const board = TreasureHuntMainControl.getInstance().view.m_view_draw.m_board
  const walker = board.m_itemPlayer
  const cells = Array.from({ length: 12 }, (_, at) => board.getChild(`item${20 + at}`)!)
  const stops: number[] = []
  // Takes the place of the cheer and notes on which cell the walker stands each time it would
  // play. Between two cells `findIndex` gives -1, which no taken cell matches.
  const cheer = vi.spyOn(walker.t_cheer, 'play').mockImplementation(() => {
    stops.push(cells.findIndex(({ x, y }) => x === walker.x && y === walker.y))
  })
  onTestFinished(() => cheer.mockRestore())
  await draw('btn_several')
  const store = VoTreasureHuntControl.getInstance()
  const taken = store.m_drawData!.layersDat.values[0].prizes.values.flatMap(({ bReceive }, at) =>
    bReceive ? at : [],
  )
  expect(taken).toHaveLength(5)
  // `toSorted` leaves `stops` itself in the order of the walk, which the second half needs: the
  // last stop has to be where the walker now stands. A cell that is cheered twice or left out
  // breaks the first half.
  expect([stops.toSorted((a, b) => a - b), stops.at(-1)]).toEqual([taken, store.walker?.cell])

  // The event comes again, with a new board.
  await openAlone(game, EventType.treasureHunt, 'entrance_treasureBingo')
  expect(store.walker).toEqual({ ring: 1, cell: 0 })
})

test('the prizes of all rounds open where those stand that wait to be claimed', async () => {
  const store = VoTreasureHuntControl.getInstance()
  await openAlone(game, EventType.treasureHunt, 'entrance_treasureBingo')
  // Rounds 1 to 5 are claimed and round 8 is being played, so 6 and 7 are the finished ones that
  // still wait.
  const roundPrizeInfo = mapOf([1, 2, 3, 4, 5].map(round => [round, { bReceive: true }]))
  store.receiveData(Object.assign(store.m_drawData!, { roundNum: 8, roundPrizeInfo }))
  await tap(game, 'btn_award_show')
  const list = TreasureHuntPreviewControl.getInstance().view.m_list_round
  // Both rows have to lie wholly in view. With a scroll position of 300 and a list 400 high, a
  // last row that ends at 700 just fits: 700 - 300 = 400.
  const [first, last] = ['prizes_6', 'prizes_7'].map(name => list.getChild(name)!)
  expect(first.y).toBeGreaterThanOrEqual(list.scrollPane!.scrollY)
  expect(last.y + last.height - list.scrollPane!.scrollY).toBeLessThanOrEqual(list.height)
})

test.each([
  [EventType.turntable, 0, ['btn_once']],
  [EventType.luckyStar, 100, ['btn_star', 'btn_oneKey']],
])('the question for a draw of %i closes with its event, and takes nothing', async (type, coins, way) => {
  const coin = type === EventType.turntable ? WHEEL_COIN : LUCKY_COIN
  // Sets the coins to exactly the given number. The wheel is tapped with none and the stars with
  // 100, so the question is met with an empty bag and with a full one.
  take(role, [item(coin, held(coin))])
  give(role, [item(coin, coins)])
  await openAlone(game, type)
  await tap(game, ...way)
  await game.see('ViewAlert')
  // The event ends while the question is open and no button is tapped: the question has to go away
  // by itself, and the coins stay.
  endEvent(role, type)
  await game.seeNo('ViewAlert')
  expect(held(coin)).toBe(coins)
})
