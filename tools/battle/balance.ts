import { fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { parseArgs } from 'node:util'
import { allHeroes } from '../../content/heroes'
import { Robot } from '../../content/robots'
import { CAMPS } from '../../src/modules/battle/base/kinds'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { type Duel, heroShares } from './heroShares'
import { play } from './play'
import { levelOf, randomDeckBattle } from './randomDecks'
import { useContent } from './useContent'

/**
 * `npm run battle -- --balance` plays random decks on several cores, half of them with gear, and prints each hero's
 * share of victories. With `--deck panda` every first deck holds this hero, with five names it is fixed; `--robot hard
 * --other-robot middle` tells who plays. Then the first line is what you look for: how often the first one wins.
 */
const { values } = parseArgs({
  options: {
    balance: { type: 'boolean' },
    seed: { type: 'string', default: '1' },
    count: { type: 'string', default: '6000' },
    cores: { type: 'string', default: String(Math.ceil(availableParallelism() / 2)) },
    deck: { type: 'string' },
    robot: { type: 'string', default: 'hard' },
    'other-robot': { type: 'string' },
    /** Which share of the seeds this process plays. */
    part: { type: 'string' },
  },
})
const count = Number(values.count)
const cores = Math.min(Number(values.cores), count)

/** No hero's share should lie outside, at any level. */
const FAIR = { least: 42, most: 58 }

interface Played extends Duel {
  readonly level: number
  readonly isBare: boolean
  readonly seconds: number
  /** From the first lost life to the end. */
  readonly lastSeconds: number
}

function named<T>(name: string, all: Readonly<Record<string, T>>): T {
  if (name in all) return all[name]
  throw new Error(`There is no "${name}", but ${Object.keys(all).join(', ')}.`)
}

function playSeed(seed: number): Played {
  const heroes = Object.fromEntries(allHeroes.map(({ name, id }) => [name, id]))
  const robot = named(values.robot, Robot)
  const isBare = Math.floor(seed / 3) % 2 === 0
  const setup = randomDeckBattle(seed, {
    robots: [robot, named(values['other-robot'] ?? values.robot, Robot)],
    deck: values.deck?.split(',').map(name => named(name, heroes)),
    isBare,
  })
  // Both have each side in turn.
  const isSwapped = Math.floor(seed / 6) % 2 === 1
  const [first, second] = setup.players
  const players = isSwapped ? ([second, first] as const) : setup.players
  let firstLoss = 0
  const { result, ticks } = play({ ...setup, players }, now => {
    if (!firstLoss && CAMPS.some(camp => VOPveControl.getInstance().getPlayerInfoByCamp(camp).hp < 3))
      firstLoss = now
  })
  return {
    decks: [first, second].map(player => player.heroes.map(({ heroID }) => heroID)),
    isFirstWinner: (result === 'won') !== isSwapped,
    level: levelOf(seed),
    isBare,
    seconds: (ticks * TICK_MS) / 1000,
    lastSeconds: ((ticks - firstLoss) * TICK_MS) / 1000,
  }
}

function playPart(part: number): void {
  useContent()
  for (let i = part; i < count; i += cores) process.send!(playSeed(Number(values.seed) + i))
  process.disconnect()
}

async function playAll(): Promise<Played[]> {
  const played: Played[] = []
  const parts = Array.from({ length: cores }, (_, part) => {
    const helper = fork(process.argv[1], [...process.argv.slice(2), `--part=${part}`])
    helper.on('message', battle => {
      played.push(battle as Played)
      if (process.stderr.isTTY) process.stderr.write(`\r${played.length} of ${count} `)
    })
    return new Promise<void>((done, fail) => {
      helper.once('close', code => (code ? fail(new Error(`A helper ended with ${code}.`)) : done()))
    })
  })
  await Promise.all(parts)
  return played
}

const medianOf = (numbers: number[]): string => numbers.sort((a, b) => a - b)[numbers.length >> 1].toFixed(1)

function print(played: readonly Played[]): void {
  const won = played.filter(({ isFirstWinner }) => isFirstWinner).length / played.length
  const chance = 100 * Math.sqrt((won * (1 - won)) / played.length)
  console.log(`The first one wins ${(100 * won).toFixed(1)} % ± ${chance.toFixed(1)}.`)
  const length = medianOf(played.map(({ seconds }) => seconds))
  const end = medianOf(played.map(({ lastSeconds }) => lastSeconds))
  console.log(`At the median a battle lasts ${length} s, ${end} s of them from the first lost life on.\n`)
  if (values.deck) return
  const groups: [string, (battle: Played) => boolean][] = [
    ['all', () => true],
    ['level 1', ({ level }) => level === 1],
    ['level 4', ({ level }) => level === 4],
    ['level 10', ({ level }) => level === 10],
    ['bare', ({ isBare }) => isBare],
    ['gear', ({ isBare }) => !isBare],
  ]
  const ids = allHeroes.map(({ id }) => id)
  const columns = groups.map(([, isIn]) => heroShares(ids, played.filter(isIn)))
  console.log(['% of victories'.padEnd(14), ...groups.map(([title]) => title.padStart(12))].join(''))
  const [all] = columns
  for (const { name, id } of [...allHeroes].sort((a, b) => all.get(b.id)!.percent - all.get(a.id)!.percent)) {
    const shares = columns.map(column => {
      const { percent, error } = column.get(id)!
      const isUnfair = percent - error > FAIR.most || percent + error < FAIR.least
      return `${percent.toFixed(0)} ± ${error.toFixed(0)}${isUnfair ? '!' : ' '}`.padStart(12)
    })
    console.log([name.padEnd(14), ...shares].join(''))
  }
  console.log(`\n! surely not between ${FAIR.least} and ${FAIR.most} %`)
}

if (values.part) playPart(Number(values.part))
else print(await playAll())
