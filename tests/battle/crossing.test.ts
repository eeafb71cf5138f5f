/*
 * Lets two online clients act on one match while their messages are delayed, and checks that the
 * server and both screens agree afterwards. The table and the match are opened once and shared by
 * all cases, so each round first refills both boards.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { allHeroes, type HeroName } from '../../content/heroes'
import { Awakening } from '../../content/roster/terms'
import type { Match } from '../../server/matches/Match'
import type { PlayerSetup } from '../../src/modules/battle/base/BattleSetup'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { OnlineTable } from '../../tools/battle/online/OnlineTable'

// What one player does to the other's board, while that one changes it: each hears of it only when it is done.

const idOf = (name: HeroName): number => allHeroes.find(hero => hero.name === name)!.id
const playerWith = (roleID: string, ...deck: HeroName[]): PlayerSetup => ({
  roleID,
  score: 0,
  heroes: deck.map(name => ({ heroID: idOf(name), level: Awakening.first })),
})

const table = await OnlineTable.open()
afterAll(() => table.close())
const [hexer, rival] = table.players.map(({ client }) => client)
let match: Match

const squares = Array.from({ length: 15 }, (_, i) => i + 1)
/**
 * Pairs 1 to 2, 3 to 4 and so on up to 13 to 14; square 15 stays out.
 */
const pairs = squares.filter(square => square % 2 && square < 15).map(from => ({ from, to: from + 1 }))
const dragAll = (client: typeof hexer) => {
  for (const pair of pairs) client.act({ type: 'merge', ...pair })
}

function pass(ms: number): void {
  for (let passed = 0; passed < ms; passed += TICK_MS) table.step()
}

/** What the rival sees of their own side. */
const ownSide = () => JSON.stringify(rival.shared().away)

beforeAll(() => {
  hexer.isPlayedByHand = rival.isPlayedByHand = true
  const players = [playerWith('1', 'hexer'), playerWith('2', 'elf', 'frog', 'dog', 'hen', 'twin')] as const
  match = table.begin({ seed: 1, mode: 'ladder', players })
  pass(5000)
  // So many hexes can only have come in a long battle.
  match.wave = 30
  rival.earn(10_000)
})

test.each<[string, readonly HeroName[], () => void]>([
  ['are merged', ['elf'], () => dragAll(rival)],
  ['change places', ['elf', 'frog'], () => dragAll(rival)],
  ['are levelled up', ['elf'], () => rival.act({ type: 'levelUp', heroId: idOf('elf') })],
])(
  'pieces that %s in the moment in which the rival hexes them are the same on both screens',
  (_, heroes, act) => {
    for (const lags of [
      [TICK_MS, 300],
      [300, TICK_MS],
      [100, 100],
    ]) {
      for (const square of squares) {
        hexer.put(idOf('hexer'), square)
        // With one hero both pieces of a pair are equal and merge. With two, neighbouring squares
        // hold different heroes, so the same drag swaps them.
        rival.put(idOf(heroes[square % heroes.length]), square)
      }
      expect(table.compare(match)).toEqual([])
      for (const [at, player] of table.players.entries()) player.lagMs = lags[at]
      dragAll(hexer)
      // Three different looks are needed: before the act, right after it, and once the delayed
      // hexes have come in. Fewer would mean that the act did not show at once or that the hexes
      // changed nothing.
      const looks = new Set([ownSide()])
      act()
      looks.add(ownSide())
      pass(1000)
      looks.add(ownSide())
      expect([looks.size, table.compare(match)]).toEqual([3, []])
    }
  },
)
