import { parseArgs } from 'node:util'
import { allWorn } from '../../content/gear/all'
import { duelSkills } from '../../content/gear/duelSkills'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { play } from './play'
import { playTricks, randomDeckBattle } from './randomDecks'
import { seedsToPlay } from './seedsToPlay'
import { useContent } from './useContent'
import { watchPath } from './watchPath'

/**
 * `npm run battle -- --roster --count 2000` plays random decks against each other, from `--seed` on. It tells
 * which effects never fired, and how far monsters get.
 * `--only statue,koala` skips the seeds in which none of these heroes plays.
 */
const { values } = parseArgs({
  options: {
    roster: { type: 'boolean' },
    seed: { type: 'string', default: '1' },
    only: { type: 'string' },
    count: { type: 'string', default: '2000' },
  },
})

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
  const ofModes = [...Object.values(duelSkills), ...allWorn.filter(entry => entry.onlyInRoguelike)]
  const ofOtherModes = new Set(ofModes.flatMap(({ effects }) => effects.map(row => row.type)))
  const named = (isOfMode: boolean) =>
    Object.entries(EffectType)
      .filter(([, type]) => PveSkillEffectControl.isAnswered(type) && !fired.has(type))
      .flatMap(([name, type]) => (ofOtherModes.has(type) === isOfMode ? name : []))
      .join(' ') || 'none'
  console.log(`never fired: ${named(false)}\nonly in the duel match or the roguelike: ${named(true)}`)
}

useContent()
const fired = watchEffects()
const path = watchPath()
let allTicks = 0
const faulty: number[] = []
for (const seed of seedsToPlay(values, randomDeckBattle)) {
  const { result, camps, ticks } = play(randomDeckBattle(seed), playTricks)
  allTicks += ticks
  const figures = camps.flatMap(({ energyGained, heroes }) => [
    energyGained,
    ...heroes.map(hero => hero.damage),
  ])
  if (result === 'undecided' || !figures.every(Number.isFinite)) faulty.push(seed)
}
printSilent(fired)
console.log(`a battle lasts ${Math.round((allTicks * TICK_MS) / 1000 / Number(values.count))} s; ${path()}`)
console.log(`seeds without an end, or with a figure that is no number: ${faulty.join(' ') || 'none'}`)
