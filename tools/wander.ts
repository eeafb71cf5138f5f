import { parseArgs } from 'node:util'
import type { Scenes } from '@/common/scene/sceneKinds'
import { buildContent } from './content'

/** Lets a veteran tap at random: `npm run wander -- --seed 3 --taps 20000 --days 5`. */
const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: '1' },
    taps: { type: 'string', default: '5000' },
    days: { type: 'string', default: '1' },
  },
})

await buildContent()
const { veteran } = await import('../tests/play/startGame')
const { Wanderer } = await import('../tests/play/Wanderer')

const game = await veteran()
const wanderer = new Wanderer(game, Number(values.seed))
for (let day = 0; day < Number(values.days); day++) {
  if (day) await game.hide(24 * 60 * 60 * 1000)
  await wanderer.wander(Number(values.taps) / Number(values.days))
}

const files = import.meta.glob<Record<string, Scenes>>('../src/modules/**/scenes.ts', { eager: true })
const unseen = Object.values(files)
  .flatMap(Object.entries)
  .flatMap(([group, scenes]: [string, Scenes]) =>
    Object.entries(scenes).flatMap(([name, { id }]) =>
      wanderer.scenesSeen.has(id) ? [] : `${group}.${name}`,
    ),
  )
console.log(`No error. ${wanderer.scenesSeen.size} scenes were open; never: ${unseen.join(', ')}`)
if (wanderer.refused.size) console.log(`The server refused: ${[...wanderer.refused].join(', ')}`)
await game.stop()
process.exit()
