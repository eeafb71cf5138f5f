import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import { HomeTab } from '@/modules/home/homeTabs'
import { role as roleMessages } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { stacksOf } from '../server/bag'
import { endEvent, startEvent } from '../server/events/course'
import type { EventLife } from './play/eventLife'
import { type NodeGame, veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

// Takes every event through its life by taps, without a new login. One event: `npx vitest run tests/eventLives -t 10011`.

const lives = Object.values(
  import.meta.glob<EventLife[]>('./events/*.ts', { eager: true, import: 'default' }),
).flat()

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
  // Some events stay out of a newcomer's sight for a while.
  await game.hide(10 * 60_000)
})
afterAll(() => game.stop())

/** A timed item that comes again lasts longer. */
const held = (ids: readonly number[]): number =>
  stacksOf(game.onServer.role).reduce(
    (sum, { id, count, expires = 0 }) => sum + (ids.includes(id) ? count + expires : 0),
    0,
  )

async function actAndBePaid({ act, pays, takePrize = takeRewards }: EventLife): Promise<void> {
  const ids = 'dropID' in pays ? [pays.dropID] : pays
  const before = held(ids)
  await act(game, game.onServer.role)
  await takePrize(game)
  await game.wait(1500)
  expect(await game.sees('ViewOpenCompensateRewardInfo')).toBe(false)
  if ('dropID' in pays) expect(held(ids) - before).toBe(pays.dropNum)
  else expect(held(ids)).toBeGreaterThan(before)
}

test.each(lives)('$clientType begins, pays, passes a day and ends', async life => {
  const { clientType, page, redPoint = true, way = ['entrance_activities', `event_${clientType}`] } = life
  const { role } = game.onServer
  endEvent(role)
  await game.passDays(life.waitsDays ?? 0)
  go.homeTab(HomeTab.home)
  // The days that pass here reach into the next season.
  await game.closeGreetings()
  await game.seeNo('entrance_activities')

  startEvent(role, clientType, { inSeconds: 3 })
  await game.wait(1000)
  if (way[0] !== 'entrance_gifts') expect(await game.hasEntrance(way[0])).toBe(false)
  await game.wait(3000)
  async function walkToPage(): Promise<void> {
    await life.arrange?.(role, game)
    await game.findEntrance(way[0])
    await game.see(redPoint ? `${way[0]} > img_point` : way[0])
    if (!redPoint) await game.seeNo(`${way[0]} > img_point`)
    await tap(game, ...way)
    await game.see(page)
  }
  await walkToPage()

  const sent = vi.spyOn(MessageManager.getInstance(), 'loadMsg')
  onTestFinished(() => sent.mockRestore())
  await actAndBePaid(life)

  if (life.closes) await game.seeNo(page)
  await game.passDays(1)
  if (life.closes) {
    await game.closeGreetings()
    await walkToPage()
  }
  await game.see(page)
  if (life.isDaily) await actAndBePaid(life)

  // What was asked for during the event brings nothing once it is over.
  // A chest's opening is not the event's: refused, it would keep the next chests of its kind shut.
  const asked = sent.mock.calls.filter(
    ([, message]) => message.awaited && message.id !== roleMessages.Role_OpenBox.id,
  )
  endEvent(role, clientType)
  await game.seeNo(page)
  await game.see('ViewHomePage')
  const all = (): unknown => structuredClone(stacksOf(role))
  const atTheEnd = all()
  for (const [request, message] of asked) MessageManager.getInstance().loadMsg(request, message)
  await game.wait(500)
  expect(all()).toEqual(atTheEnd)
  await tap(game, 'btn_setting', 'btn_mail', 'ViewEmail > btn_close')
})
