import { parseArgs } from 'node:util'
import { useContent } from '../useContent'
import { LAWS } from './laws'
import { Trial } from './Trial'

// `npm run battle -- --laws [--count 1000] [--seed 1]`

const { values } = parseArgs({
  options: {
    laws: { type: 'boolean' },
    count: { type: 'string', default: '100' },
    seed: { type: 'string', default: '1' },
  },
})

useContent()
const trial = new Trial()
const [first, count] = [Number(values.seed), Number(values.count)]
const broken = new Map<string, number[]>()
/** Of each kind of fault, the battles that have it. */
const kinds = new Map<string, { readonly example: string; readonly seeds: Set<number> }>()
let reloads = 0
for (let seed = first; seed < first + count; seed++) {
  const verdict = trial.judge(seed)
  reloads += verdict.reloads
  for (const [law, faults] of verdict.faults) {
    broken.set(law, [...(broken.get(law) ?? []), seed])
    for (const fault of faults) {
      const kind = `${law} ${fault.replace(/[\d.]+|".*"/g, '.')}`
      const known = kinds.get(kind) ?? {
        example: `${verdict.mode} ${seed}: ${law}: ${fault}`,
        seeds: new Set(),
      }
      kinds.set(kind, known)
      known.seeds.add(seed)
    }
  }
}
for (const { example, seeds } of [...kinds.values()].sort((a, b) => b.seeds.size - a.seeds.size))
  console.log(`${String(seeds.size).padStart(4)} battles, as ${example}`)
console.log(`\n${count} battles, ${reloads} reloads`)
for (const [name, { says }] of Object.entries(LAWS)) {
  const seeds = broken.get(name)
  console.log(
    `${seeds ? 'BROKEN' : 'holds '}  ${name}: ${says}${seeds ? ` Not in ${seeds.length}, as ${seeds.slice(0, 5).join(' ')}.` : ''}`,
  )
}
process.exitCode = broken.size ? 1 : 0
