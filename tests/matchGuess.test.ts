import { afterAll, expect, test } from 'vitest'
import { setServerTime } from '@/common/time/setServerTime'
import { VoActivityMatchGuessControl } from '@/modules/activity_match_guess/vos/VoActivityMatchGuessControl'
import { EventType } from '@/modules/activitys/EventType'
import { SendActivity } from '@/modules/protocol/activity'
import { GUESS_COIN, GUESS_TICKET, MATCH_GUESS } from '../content/events/matchGuess'
import { item } from '../content/rows'
import { countOf, take } from '../server/bag'
import { endEvent, startEvent } from '../server/events/course'
import { dayOf, now, startOf } from '../server/time'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

const HOUR = 3_600_000
const game = await veteran()
afterAll(() => game.stop())
const { role } = game.onServer
const store = VoActivityMatchGuessControl.getInstance()
const LEFT = 'pair_1 > item_player_left > btn_support'
const RIGHT = 'pair_1 > item_player_right > btn_support'

test('stakes on one player add up; one beyond the tickets, or on a later stage, takes nothing', async () => {
  endEvent(role)
  startEvent(role, EventType.matchGuess)
  await game.wait(500)
  take(role, [item(GUESS_TICKET, countOf(role, GUESS_TICKET))])
  await tap(game, 'entrance_matchGuess', 'btn_stake', LEFT)
  // Without tickets, the day's present comes first.
  await takeRewards(game)
  const before = countOf(role, GUESS_TICKET)
  const payouts: number[] = []
  for (const button of ['btn_reduce', 'btn_add']) {
    await tap(game, LEFT, button)
    payouts.push(Number(await game.see('ViewMatchGuessSupport > txt_success')))
    await tap(game, 'ViewMatchGuessSupport > btn_support')
  }
  // The second stake promises only what it adds.
  const staked = store.serverdata!.m_guessMap.get(1)!
  expect(payouts[0] + payouts[1]).toBe(store.payoutOf(staked, true, 20))
  await tap(game, RIGHT, 'ViewMatchGuessSupport > btn_support')
  expect([await game.see(LEFT), await game.see(RIGHT)]).toEqual(['20', '10'])
  for (const [posID, guessingNum] of [
    [9, 5],
    [1, 9999],
    [1, -5],
    [17, 1],
  ]) {
    SendActivity.__cs__p_actiivty_matchguess({ activityID: MATCH_GUESS, posID, guessingNum })
    await game.wait(200)
  }
  expect(before - countOf(role, GUESS_TICKET)).toBe(35)
})

test('guessing closes, the results come by themselves, and each stake pays what its button shows, once', async () => {
  await game.passDays(1)
  // The question how many to stake closes, too.
  await tap(game, LEFT)
  await game.hide(20.5 * HOUR)
  await game.see('panel_stage', '比赛进行中')
  await tap(game, LEFT)
  expect(await game.sees('ViewMatchGuessSupport')).toBe(false)

  await game.hide(HOUR)
  await game.see('panel_stage', '比赛已结束')
  await game.see('tab_me > img_point')
  for (const [button, stake, posID] of [
    [LEFT, 20, 1],
    [RIGHT, 10, 2],
  ] as const) {
    const [shown, before] = [Number(await game.see(button)), countOf(role, GUESS_COIN)]
    await tap(game, button)
    await takeRewards(game)
    SendActivity.__cs__p_actiivty_matchguessing_receivereward({ activityID: MATCH_GUESS, posID })
    await game.wait(200)
    expect(countOf(role, GUESS_COIN) - before).toBe(shown)
    expect(shown > stake).toBe(store.serverdata!.m_guessMap.get(posID)!.status === 1)
  }
  // The stage still has a red point, for what waits in its other group.
  await tap(game, 'btn_8')
  await game.see('panel_stage', '第2组')
})

test('winnings that wait in an earlier stage and its second group are the first that "mine" shows', async () => {
  await game.passDays(1)
  await game.see('panel_stage', '8进4')
  await tap(game, 'tab_me')
  await game.see('panel_stage', '第2组')
  // Whoever lacks a medal in the shop is led to them, too.
  take(role, [item(GUESS_COIN, countOf(role, GUESS_COIN) - 9)])
  await tap(game, 'tab_shop')
  await tap(game, 'good_5 > btn_cost', 'btn_type')
  await game.see('panel_stage', '第2组')
  await tap(game, 'btn_guess')
  await takeRewards(game)
  await game.seeNo('tab_me > img_point')
})

test('winners move on, and the final once played shows the champion and who went out when', async () => {
  await game.passDays(3)
  await game.hide(21.5 * HOUR)
  await tap(game, 'tab_main')
  const at = (posID: number) => store.serverdata!.m_guessMap.get(posID)!
  const winnerOf = (left: number) => (at(left).status === 1 ? at(left) : at(left + 1)).player.nickName
  expect([17, 25, 29].map(posID => at(posID).player.nickName)).toEqual([1, 17, 25].map(winnerOf))
  await game.see('ItemChampion', winnerOf(29))
  expect(await game.sees('btn_stake')).toBe(false)
})

test('an event that begins while the game is open has its present at once, also by a clock that is a little slow', async () => {
  await tap(game, 'ViewActivityMatchGuess > btn_close')
  startEvent(role, EventType.matchGuess, { inSeconds: startOf(dayOf() + 1) - now() })
  setServerTime(now() - 0.9)
  await game.passDays(1)
  await tap(game, 'entrance_matchGuess', 'btn_stake', 'panel_stage > click')
  await takeRewards(game)
})
