import { parseArgs } from 'node:util'
import { allHeroes } from '../../content/heroes'
import { Robot } from '../../content/robots'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { type Outcome, play } from './play'
import { ladderBattle, playerOf, USUAL_DECK } from './setups'
import { useContent } from './useContent'
import { watchPath } from './watchPath'

/**
 * Plays robot against robot: `npm run battle -- --seed 7`. For tuning: `--count 50` plays so many seeds from there on,
 * `--deck wizard,ninja,elf,king,panda` and `--robot easy` choose for both camps, `--other-deck` and `--other-robot` for the
 * second.
 */
const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: '1' },
    count: { type: 'string', default: '1' },
    deck: { type: 'string', default: USUAL_DECK.join() },
    'other-deck': { type: 'string' },
    robot: { type: 'string', default: 'hard' },
    'other-robot': { type: 'string' },
  },
})

function whole(text: string): number {
  if (!/^\d+$/.test(text)) throw new Error(`"${text}" is no whole number.`)
  return Number(text)
}

function idOf(hero: string): number {
  const found = allHeroes.find(({ name, id }) => name === hero || String(id) === hero)
  if (!found)
    throw new Error(`There is no hero "${hero}", but ${allHeroes.map(({ name }) => name).join(', ')}.`)
  return found.id
}

const nameOf = (heroId: number): string => allHeroes.find(({ id }) => id === heroId)!.name

function robotPlayer(roleID: string, deck: string, robot: string) {
  const heroIds = deck.split(',').map(idOf)
  if (!(robot in Robot))
    throw new Error(`There is no robot "${robot}", but ${Object.keys(Robot).join(', ')}.`)
  return playerOf(roleID, heroIds, Robot[robot as keyof typeof Robot])
}

function minutes(ticks: number): string {
  const seconds = Math.round((ticks * TICK_MS) / 1000)
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}

function line(seed: number, { result, waves, camps, ticks, hash }: Outcome): string {
  const [kills, lives] = [camps.map(camp => camp.kills), camps.map(camp => camp.lives)]
  const score = `waves ${waves}  kills ${kills.join(':')}  lives ${lives.join(':')}  result ${result}`
  return `seed ${seed}  ${score}  ticks ${ticks} (${minutes(ticks)})  hash ${hash}`
}

function printBoards({ camps }: Outcome): void {
  for (const [i, { heroes, energyGained }] of camps.entries()) {
    console.log(`camp ${i + 1} gained ${energyGained} energy`)
    for (const { id, level, damage, mixLevels } of heroes)
      console.log(
        `  ${nameOf(id)}  level ${level}  damage ${Math.round(damage)}  towers ${mixLevels.sort().join(' ')}`,
      )
  }
}

function printSummary(outcomes: readonly Outcome[]): void {
  const mean = (of: (outcome: Outcome) => number) =>
    outcomes.reduce((sum, one) => sum + of(one), 0) / outcomes.length
  const won = outcomes.filter(({ result }) => result === 'won').length
  const length = `${mean(one => one.waves).toFixed(1)} waves, ${minutes(mean(one => one.ticks))}`
  console.log(`camp 1 won ${won} of ${outcomes.length}; on average ${length}`)
  for (const [camp, { heroes }] of outcomes[0].camps.entries()) {
    const damages = heroes.map(
      ({ id }, i) => `${nameOf(id)}: ${Math.round(mean(one => one.camps[camp].heroes[i].damage))}`,
    )
    console.log(`damage in camp ${camp + 1}  ${damages.join('  ')}`)
  }
}

useContent()
const path = watchPath()
const players = [
  robotPlayer('1', values.deck, values.robot),
  robotPlayer('2', values['other-deck'] ?? values.deck, values['other-robot'] ?? values.robot),
] as const
const outcomes = Array.from({ length: whole(values.count) }, (_, i) => {
  const seed = whole(values.seed) + i
  const outcome = play(ladderBattle(seed, players))
  console.log(line(seed, outcome))
  return outcome
})
if (outcomes.length === 1) printBoards(outcomes[0])
else if (outcomes.length) printSummary(outcomes)
console.log(path())
