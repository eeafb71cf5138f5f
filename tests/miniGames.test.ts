import { afterAll, describe, expect, test, vi } from 'vitest'
import { TypeGameRollConst as Roll } from '@/consts/TypeGameRollConst'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { GameRollControl } from '@/modules/game_roll/GameRollControl'
import { RollGame } from '@/modules/game_roll/RollGame'
import { RollHero } from '@/modules/game_roll/RollHero'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { Climb, type Floor } from '@/modules/miniGame/climbTheTower/Climb'
import { ClimbTheTowerMainControl } from '@/modules/miniGame/climbTheTower/ClimbTheTowerMainControl'
import { Board, runsIn } from '@/modules/miniGame/eliminate/Board'
import { type Card, Pairs } from '@/modules/miniGame/supperzzle/Pairs'
import { SendRole } from '@/modules/protocol/role'
import { MiniGameEliminateLevelDataUils } from '@/modules/utils/pve'
import { CSVGameRollHeroTableData, MiniGameSupperzzle } from '@/staticdata/minigames'
import { RandomSeed } from '@/utils/RandomSeed'
import { LEVELS } from '../content/miniGames'
import { levels } from '../content/tables/miniGames'
import { countOf } from '../server/bag'
import { bestSwap, settle } from './play/eliminate'
import { returnLate } from './play/loseAfter'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())
const dice = new RandomSeed(1)
clock.random = () => dice.getRandom()

/** What the first level of a game pays. */
const PRIZE = levels.rows[0].reward![0].dropNum!
const gold = (): number => countOf(game.onServer.role, ItemId.gold)
const boardOf = (level: number): Board =>
  new Board(MiniGameEliminateLevelDataUils.getGameLevelArray(level)![0])

// Simple players, who look no further than the next move.

const weakestFirst = ({ floors }: Climb): Floor[] =>
  floors.filter(floor => !floor.m_hold).sort((a, b) => a.row.hp - b.row.hp)

/** Gifts first, unless a monster is close. */
function aim({ monsters, x }: RollGame): number {
  const urge = ({ y, csvMonster }: { y: number; csvMonster: { type: number } }): number =>
    csvMonster.type === Roll.monster.special ? 450 : y
  return [...monsters].sort((a, b) => urge(b) - urge(a))[0]?.x ?? x
}

describe.each(LEVELS)('level %i', level => {
  test('of the tower is won by taking the weakest first', () => {
    const climb = new Climb(level)
    for (const floor of weakestFirst(climb)) if (!climb.isWon) expect(climb.attack(floor)).toBe(true)
    expect(climb.isWon).toBe(true)
  })

  test('of the pairs is won by who forgets nothing', () => {
    const pairs = new Pairs(MiniGameSupperzzle.getData(level)!)
    const seen: Card[] = []
    for (const card of pairs.cards) {
      const partner = seen.find(other => other.m_heroID === card.m_heroID)
      seen.push(card)
      pairs.turn(card)
      if (!partner || card.m_showState === 'paired') continue
      if (pairs.open.length > 1) pairs.turnBack()
      for (const one of [card, partner]) pairs.turn(one)
    }
    expect(pairs.isWon).toBe(true)
  })

  test('of the eliminate game is won by the best swap each time', () => {
    const board = boardOf(level)
    expect(runsIn(board.pieces)).toEqual([])
    while (board.m_step) settle(board, bestSwap(board))
    expect(board.m_RoleAttack).toBeGreaterThan(board.level.other_integral)
  })

  test('of the roll game is won with every hero by aiming, and not by standing aside', () => {
    const outcomes = Object.values(Roll.hero).map(id =>
      [aim, () => 0].map(player => {
        const roll = new RollGame(level, new RollHero(CSVGameRollHeroTableData.getData(id)!))
        while (!roll.outcome) {
          roll.moveTo(roll.x + Math.max(-25, Math.min(25, player(roll) - roll.x)))
          roll.refresh(33)
        }
        return roll.outcome
      }),
    )
    expect(outcomes).toEqual(outcomes.map(() => ['won', 'lost']))
  })
})

async function replay(): Promise<void> {
  await game.wait(500)
  await game.tap('ViewMiniGameEnd > btn_restart')
  await game.wait(500)
}

async function leave(): Promise<void> {
  await game.wait(500)
  await game.tap('btn_back')
  await game.tap('ViewMiniGameLevel > btn_close')
}

async function climbBy(floors: readonly Floor[]): Promise<void> {
  for (const { tower, storey } of floors) {
    await game.tap(`item_tower_${tower} > floor${storey + 1}`)
    await game.wait(1100)
  }
}

test('the tower is lost against a stronger one; won, it pays once', async () => {
  const floors = weakestFirst(new Climb(1))
  const before = gold()
  await game.tap('entrance_miniGames')
  await game.tap('勇者爬塔')
  await climbBy(floors.slice(-1))
  await game.see('ViewMiniGameEnd', '再接再厉')
  for (const shown of [String(PRIZE), '胜 利']) {
    await replay()
    await climbBy(floors.slice(0, -1))
    const climbing = climbBy(floors.slice(-1))
    await game.wait(300)
    // No tap throws a win away that the last blow brings.
    expect(ClimbTheTowerMainControl.getInstance().scene.layerMask).toBe(shown === String(PRIZE))
    await climbing
    await game.see('ViewMiniGameEnd', shown)
  }
  expect(await game.see('ViewMiniGameEnd')).not.toContain(String(PRIZE))
  await replay()
  for (const gameLevel of [1, 3]) {
    SendRole.__cs__p_role_recieveminigamereward({ gameID: 1, gameLevel })
    await game.wait(100)
  }
  await game.see(word('recieveminigamereward error='))
  expect([gold(), await game.sees('ViewMiniGameEnd')]).toEqual([before + PRIZE, false])
  await game.tap('ViewClimbTheTowerMain > btn_close')
  await game.tap('ViewMiniGameLevel > btn_close')
  await game.see('list_game', '第2关')
})

test('a win without a line is paid once the player has logged in anew', async () => {
  const before = gold()
  await game.tap('勇者爬塔')
  game.isOffline = true
  game.cutLine()
  await climbBy(weakestFirst(new Climb(2)))
  await returnLate(game)
  expect(gold()).toBeGreaterThan(before)
  await game.tap('entrance_miniGames')
  await game.see('list_game', '第3关')
})

test('pieces swap by a drag or two taps; a swap without a run costs its step too', async () => {
  await game.tap('英雄消消乐')
  // A thumb that rolls over the edge of a piece still taps that piece.
  const [x, y] = await game.placeOf('item0')
  await game.drag([x + 50, y], [x + 60, y])
  await game.see('txt_step', '5')
  await game.tap('item0')
  for (const step of [4, 3, 2, 1, 0]) {
    const [one, other] = boardOf(1).pieces.flatMap((hero, at, all) => (hero === all[0] ? at : []))
    await game.drag(`item${one}`, `item${other}`)
    await game.see('txt_step', String(step))
    await game.wait(600)
  }
  await game.see('ViewMiniGameEnd', '再接再厉')
  await replay()
  for (const board = boardOf(1); board.m_step; await game.wait(6000)) {
    const swap = bestSwap(board)
    for (const place of swap) await game.tap(`item${place}`)
    settle(board, swap)
    // The last move still scores, and may be the one that wins.
    if (!board.m_step) await game.tap('ViewMiniGameEliminate > btn_close')
  }
  await game.see('ViewMiniGameEnd', String(PRIZE))
  await leave()
})

test('cards that are turned at random use the steps up; turned in pairs they win', async () => {
  // Unshuffled, partners lie side by side.
  const random = vi.spyOn(clock, 'random').mockReturnValue(0)
  await game.tap('翻牌配对')
  for (let step = 0; step < 11; step++) {
    for (const card of [0, 7]) await game.tap(`ItemSupperzzleHero#${card}`)
    await game.wait(1100)
  }
  await game.see('ViewMiniGameEnd', '再接再厉')
  await replay()
  for (let card = 0; card < 8; card++, await game.wait(300)) await game.tap(`ItemSupperzzleHero#${card}`)
  await game.see('ViewMiniGameEnd', String(PRIZE))
  random.mockRestore()
  await leave()
})

test('the hero of the roll game follows the finger to a win; left alone they lose, but not while the line is broken', async () => {
  await game.tap('一夫当关')
  await game.wait(500)
  await game.tap('btn_fight')
  await game.see('ViewGameRoll')
  await game.hold([80, 900])
  const { game: first, view } = GameRollControl.getInstance()
  await game.until('a monster', () => first.monsters.size)
  // One that came later has overtaken it.
  const [monster] = first.monsters
  first.monsters.add({ ...monster, y: monster.y + 200 })
  await game.wait(100)
  const [behind, inFront] = view.m_pool.displayObject.drawOrder.filter(({ visible }) => visible)
  expect(inFront.y).toBeGreaterThan(behind.y)
  while (!first.outcome) await game.wait(500)
  await game.letGo([80, 900])
  await game.see('ViewMiniGameEnd', '再接再厉')
  await replay()
  const roll = GameRollControl.getInstance().game
  game.isOffline = true
  ReconnectControl.getInstance().triggerOpenOffNetPanel()
  await game.see('ViewOffNet')
  const { time } = roll
  await game.wait(1000)
  expect(roll.time).toBe(time)
  game.isOffline = false
  await game.seeNo('ViewOffNet')
  await game.hold([320, 900])
  for (; !roll.outcome; await game.wait(100)) await game.moveTo([80 + aim(roll), 900])
  await game.letGo([320, 900])
  await game.see('ViewMiniGameEnd', String(PRIZE))
})
