/*
 * Runs one set of tests on each board described under `draws`, all in a single veteran's game.
 * Each test calls `open`, which resets event, purse and dice on the server and walks to the page,
 * and most then wrap their taps in `paidFor`. That compares the bag before and after with the
 * drops handed to the reward pop-up, and returns the price really paid. Because the game is
 * shared, every test has to leave a state from which `open` can start again.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { OpenCompensateRewardInfoControl } from '@/modules/gameItems/OpenCompensateRewardInfoControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { go } from '@/modules/utils/go'
import { item } from '../content/rows'
import { countOf, give, stacksOf, take } from '../server/bag'
import { dice } from '../server/dice'
import { summed } from '../server/drops'
import { endEvent, startEvent } from '../server/events/course'
import { deleteMails, mailsOf } from '../server/mailbox'
import type { DrawBoard } from './play/drawBoard'
import { type NodeGame, veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

// Takes every board through its draws and all that may come between. One board: `npx vitest run tests/drawBoards -t 10052`.

const boards = Object.values(
  import.meta.glob<DrawBoard[]>('./draws/*.ts', { eager: true, import: 'default' }),
).flat()

const COINS = 900
const POP_UP = 'ViewOpenCompensateRewardInfo'

/**
 * The spy still lets the pop-up open; it just records the drops that were handed over.
 */
const popUps = vi.spyOn(OpenCompensateRewardInfoControl.prototype, 'openCompensateRewardForT_Reward')

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

/**
 * An item in several stacks gives the same key more than once, and `countOf` gives its total. An
 * item that is not held has no entry.
 */
const counts = (): Map<number, number> =>
  new Map(stacksOf(game.onServer.role).map(({ id }) => [id, countOf(game.onServer.role, id)]))

/** Opens the board in a new round, with so many coins. */
async function open(board: DrawBoard, coins = COINS): Promise<void> {
  const { clientType, coin, way = ['entrance_activities', `event_${clientType}`] } = board
  const { role } = game.onServer
  AlertControl.getInstance().hideUI()
  endEvent(role)
  go.homeTab(HomeTab.home)
  await game.wait(1000)
  // The same seed at each opening keeps a test's draws from hanging on how many dice the tests
  // before it have thrown.
  dice.seed(1)
  startEvent(role, clientType)
  // Emptying the purse before filling it makes the count exact: 897 left over from a former test
  // become 900, not 1797.
  take(role, [item(coin, countOf(role, coin))])
  give(role, [item(coin, coins)])
  // Runs after the event has started and before the page opens, so a board may start its event
  // anew with other settings.
  board.arrange?.(role)
  await tap(game, ...way)
  await game.see(board.page)
  await board.prepare?.(game)
  // Whatever was shown on the way to the page does not count towards the draw.
  popUps.mockClear()
}

/** Plays a draw to its end. Gives the coins that it has cost, and sees to it that all that it brought was shown, once. */
async function paidFor({ coin }: DrawBoard, draw: () => Promise<unknown>): Promise<number> {
  const before = counts()
  await draw()
  await game.wait(1000)
  await game.until('end of the draw', () => !DrawCourse.getInstance().isBusy)
  await game.wait(300)
  const after = counts()
  const gainOf = (id: number): number => (after.get(id) ?? 0) - (before.get(id) ?? 0)
  const shown = summed(popUps.mock.calls.flatMap(([drops]) => drops as readonly Drop[]))
  const shownOf = (id: number): number =>
    shown.find(({ dropID, dropType }) => dropID === id && dropType === DropType.item)?.dropNum ?? 0
  // The coin can be among the rewards too. With 900 diamonds, a price of 10 and 3 won, the bag
  // ends at 893: 3 shown minus a gain of -7 gives 10.
  const paid = shownOf(coin) - gainOf(coin)
  for (const id of after.keys()) if (id !== coin) expect([id, shownOf(id)]).toEqual([id, gainOf(id)])
  expect(popUps).toHaveBeenCalledTimes(paid ? 1 : 0)
  if (paid) await takeRewards(game)
  await game.seeNo(POP_UP)
  popUps.mockClear()
  return paid
}

async function findHomeFree(): Promise<void> {
  go.homeTab(HomeTab.home)
  await game.wait(500)
  await tap(game, 'btn_setting', 'btn_mail', 'ViewEmail > btn_close')
}

describe.each(boards)('$clientType', board => {
  const { clientType, coin, price, single, multiple, lacking = 'ViewHintItem' } = board
  // Any count other than COINS is taken for a payment, so this fits a board that was opened with
  // the default purse.
  const untilPaid = () => game.until('payment', () => countOf(game.onServer.role, coin) !== COINS)

  test('draws once for two quick taps, and shows the reward only after its show', async () => {
    await open(board)
    const paid = await paidFor(board, async () => {
      // The place is looked up once, so the later taps land on the same spot even if the button
      // has gone or is covered by then.
      const place = await game.placeOf(single)
      await game.tap(place)
      await game.tap(place)
      await game.wait(100)
      expect(await game.sees(POP_UP)).toBe(false)
      await game.tap(place)
    })
    expect(paid).toBe(price)
  })

  test.runIf(multiple)('draws several at once', async () => {
    await open(board)
    expect(await paidFor(board, () => tap(game, ...multiple!))).toBeGreaterThan(price)
  })

  test('asks nothing of the server while a coin is lacking', async () => {
    await open(board, price - 1)
    // Else they would be led to the coins that former events have left.
    deleteMails(game.onServer.role, mailsOf(game.onServer.role))
    await game.wait(200)
    const sent = vi.spyOn(MessageManager.getInstance(), 'loadMsg')
    await game.tap(single)
    await game.see(lacking)
    // Messages that wait for no reply may still go out.
    const asked = sent.mock.calls.filter(([, message]) => message.awaited)
    sent.mockRestore()
    expect(asked).toEqual([])
  })

  test('tells of a refusal, and draws again after it', async () => {
    await open(board)
    // The client doesn't hear that its coins are gone.
    const purse = stacksOf(game.onServer.role).find(({ id }) => id === coin)!
    // Changed behind the client's back: it still counts 900 coins and sends the draw, which the
    // server refuses.
    purse.count = 0
    const refused = await paidFor(board, async () => {
      await game.tap(single)
      await game.see('ViewHintItem')
    })
    purse.count = COINS
    expect([refused, await paidFor(board, () => game.tap(single))]).toEqual([0, price])
  })

  test.each<[string, () => unknown]>([
    ['its page closes before the reply', () => go.homeTab(HomeTab.home)],
    [
      'its page closes during the show',
      () =>
        untilPaid()
          .then(() => game.wait(100))
          .then(() => go.homeTab(HomeTab.home)),
    ],
    ['the line is cut', () => game.cutLine()],
    ['the event ends', () => untilPaid().then(() => endEvent(game.onServer.role, clientType))],
  ])('pays once and leaves nothing covered when %s', async (_, between) => {
    await open(board)
    const paid = await paidFor(board, async () => {
      await game.tap(single)
      await between()
    })
    expect(paid).toBe(price)
    // The walk through settings and mail needs several taps to land, which a cover left over the
    // home page would prevent.
    await findHomeFree()
  })
})
