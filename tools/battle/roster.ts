import { parseArgs } from 'node:util'
import { allHeroes } from '../../content/heroes'
import {
  AMOUNT_EFFECTS,
  FLAG_EFFECTS,
  MOMENT_EFFECTS,
  RECORD_EFFECTS,
} from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { play } from './play'
import { playTricks, randomDeckBattle } from './randomDecks'
import { useContent } from './useContent'

/**
 * `npm run battle -- --roster --count 2000` plays random decks against each other, from `--seed` on. It tells how
 * often each hero's decks won, and which effect classes never fired.
 */
const { values } = parseArgs({
  options: {
    roster: { type: 'boolean' },
    seed: { type: 'string', default: '1' },
    count: { type: 'string', default: '2000' },
  },
})

const FAIR = { least: 38, most: 62 }

function watchEffects(): Set<number> {
  const fired = new Set<number>()
  const registry = PveSkillEffectControl.getInstance()
  const take = registry.getSkillEffectByType.bind(registry)
  registry.getSkillEffectByType = type => {
    fired.add(type)
    return take(type)
  }
  return fired
}

function printSilent(fired: ReadonlySet<number>): void {
  const ofHeroes = new Set(allHeroes.flatMap(({ kit }) => kit.effectRows.map(row => row.type)))
  const silent = [AMOUNT_EFFECTS, FLAG_EFFECTS, MOMENT_EFFECTS, RECORD_EFFECTS]
    .flatMap(classes => Object.entries<readonly number[]>(classes))
    .filter(([name, types]) => name !== 'unanswered' && !types.some(type => fired.has(type)))
  const named = (isOfHero: boolean) =>
    silent
      .flatMap(([name, types]) => (types.some(type => ofHeroes.has(type)) === isOfHero ? name : []))
      .join(' ') || 'none'
  console.log(`never fired, of heroes: ${named(true)}\nnever fired, of others: ${named(false)}`)
}

useContent()
const fired = watchEffects()
const tallies = new Map(allHeroes.map(({ id, name }) => [id, { name, won: 0, played: 0 }]))
const faulty: number[] = []
for (let i = 0; i < Number(values.count); i++) {
  const seed = Number(values.seed) + i
  const { result, camps } = play(randomDeckBattle(seed), playTricks)
  const figures = camps.flatMap(({ energyGained, heroes }) => [
    energyGained,
    ...heroes.map(hero => hero.damage),
  ])
  if (result === 'undecided' || !figures.every(Number.isFinite)) faulty.push(seed)
  for (const [at, { heroes }] of camps.entries())
    for (const { id } of heroes) {
      const tally = tallies.get(id)!
      tally.played++
      if ((result === 'won') === (at === 0)) tally.won++
    }
}

const rates = [...tallies.values()].map(tally => ({
  ...tally,
  percent: Math.round((100 * tally.won) / (tally.played || 1)),
}))
for (const { name, won, played, percent } of rates.sort((a, b) => b.percent - a.percent)) {
  const verdict = percent < FAIR.least || percent > FAIR.most ? '  unfair' : ''
  console.log(`${name.padEnd(12)}${String(percent).padStart(3)} %  ${won} of ${played}${verdict}`)
}
printSilent(fired)
console.log(`seeds without an end, or with a figure that is no number: ${faulty.join(' ') || 'none'}`)
