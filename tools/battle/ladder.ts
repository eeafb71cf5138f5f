/*
 * Plays a series of battles for each pair of trophy count and kind of player, and prints one line
 * of wins and lengths for it. The player is a robot of the level usual at that count with the aiid
 * of the named kind, and its rival comes from the ladder's own fillIn. The tally goes into each
 * fillIn and is updated after each battle, so the battles of a series have to run in order.
 */
import { parseArgs } from 'node:util'
import { allHeroes } from '../../content/heroes'
import { dice } from '../../server/dice'
import { type Fighter, robotFor } from '../../server/fighters'
import { count } from '../../server/matches/tallies'
import ladder, { usualLevel } from '../../server/modes/ladder'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { play } from './play'
import { grown } from './randomDecks'
import { ladderBattle, PLAYERS, withGear } from './setups'
import { useContent } from './useContent'

/**
 * `npm run battle -- --ladder` tells how players get on at each trophy count: how often they win against the robots that
 * the server picks for them, mercy included, and how long that takes. Both sides have heroes and gear alike.
 */
const { values } = parseArgs({
  options: {
    ladder: { type: 'boolean' },
    seed: { type: 'string', default: '1' },
    count: { type: 'string', default: '60' },
    trophies: { type: 'string', default: '150,300,450,600,800,1100,1400' },
    players: { type: 'string', default: 'careless,sensible' },
  },
})

const setupOf = ({ id, heroes, gear, aiid }: Fighter) =>
  withGear(
    {
      roleID: id,
      score: 0,
      aiid,
      heroes: heroes.map(({ id: heroID, level }) => ({
        heroID,
        level,
        attr: grown(allHeroes.find(hero => hero.id === heroID)!, level),
      })),
    },
    gear!,
  )

const beginner = { winNum: 0, lostNum: 0, seriesWinNum: 0, seriesLostNum: 0 }

function newcomer(score: number): Fighter {
  const plain = { id: '1', nickName: 'A', level: 1, sex: 0, score, maxScore: score }
  return { ...plain, headID: 0, headFrameID: 0, mapSkinID: 0, heroes: [], tally: beginner }
}

useContent()
for (const score of values.trophies.split(',').map(Number))
  for (const name of values.players.split(',')) {
    // The name is left out of the seed, so careless and sensible players begin a trophy count with
    // the same random numbers.
    dice.seed(`${values.seed} ${score}`)
    const seconds: number[] = []
    // A copy, because count gets this object after each battle, while beginner itself is the tally
    // of each newcomer.
    const tally = { ...beginner }
    for (let i = 0; i < Number(values.count); i++) {
      const rival = newcomer(score)
      const player = { ...robotFor(rival, usualLevel(score)), id: '1', aiid: PLAYERS[name] }
      const robot = ladder.fillIn({ fighter: { ...player, score, tally } })
      const { result, ticks } = play(ladderBattle(Number(values.seed) + i, [setupOf(player), setupOf(robot)]))
      count(tally, result === 'won')
      seconds.push((ticks * TICK_MS) / 1000)
    }
    // Picked by position from the sorted lengths: of 60 battles the entries at 6, 30 and 54. This
    // needs at least one battle.
    const [short, middle, long] = [0.1, 0.5, 0.9].map(
      at => seconds.toSorted((a, b) => a - b)[Math.floor(at * seconds.length)],
    )
    const minutes = (length: number) => (length / 60).toFixed(1)
    console.log(
      `${String(score).padStart(5)} trophies, ${name.padEnd(8)}: wins ${((100 * tally.winNum) / seconds.length).toFixed(0)} %; ` +
        `${minutes(middle)} minutes, of ten battles one under ${minutes(short)} and one over ${minutes(long)}`,
    )
  }
