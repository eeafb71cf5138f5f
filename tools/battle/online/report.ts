import { parseArgs } from 'node:util'
import { ONLINE_MODES, OnlineTable } from './OnlineTable'

// `npm run battle -- --online [--coop | --hunt | --duel | --mythic | --bounty | --guildBoss] [--count 200] [--seed 1]`

const isGiven = { type: 'boolean' } as const
const { values } = parseArgs({
  options: {
    ...Object.fromEntries(ONLINE_MODES.map(name => [name, isGiven])),
    online: isGiven,
    count: { type: 'string', default: '1' },
    seed: { type: 'string', default: '1' },
  },
})
const mode = ONLINE_MODES.find(name => name in values) ?? 'ladder'
const table = await OnlineTable.open()
const outcomes = Array.from({ length: Number(values.count) }, (_, at) => {
  const seed = Number(values.seed) + at
  const outcome = table.play({ seed, mode })
  for (const fault of outcome.faults) console.log(`Seed ${seed}: ${fault}`)
  return outcome
})
await table.close()

const sum = (of: (outcome: (typeof outcomes)[number]) => number) =>
  outcomes.reduce((all, one) => all + of(one), 0)
const faulty = sum(({ faults }) => Number(faults.length > 0))
console.log(
  `${outcomes.length} fights of ${Math.round(sum(({ seconds }) => seconds) / outcomes.length)} s on average,`,
  mode !== 'ladder'
    ? `to wave ${Math.round(sum(({ wave }) => wave) / outcomes.length)};`
    : `${sum(({ winner }) => Number(winner === 1))} won at home;`,
  `${sum(({ troubles }) => troubles)} cuts, freezes and reloads;`,
  `${sum(({ comparisons }) => comparisons)} comparisons; ${faulty} fights with a fault.`,
)
process.exit(faulty ? 1 : 0)
