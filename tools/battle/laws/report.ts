/*
 * Plays many battles, has Trial judge each one, and prints which laws they break. Each kind of
 * fault is printed when it first appears, then all kinds by how many battles have them, and last
 * each law with up to five seeds to repeat it.
 */
import { parseArgs } from 'node:util'
import { seedsToPlay } from '../seedsToPlay'
import { useContent } from '../useContent'
import { anyBattle } from './anyBattle'
import { LAWS } from './laws'
import { Trial } from './Trial'

// `npm run battle -- --laws [--count 1000] [--seed 1] [--only rabbit,vampire]`

const { values } = parseArgs({
  options: {
    laws: { type: 'boolean' },
    count: { type: 'string', default: '100' },
    seed: { type: 'string', default: '1' },
    only: { type: 'string' },
  },
})

useContent()
const trial = new Trial()
const broken = new Map<string, number[]>()
/** Of each kind of fault, the battles that have it. */
const kinds = new Map<string, { readonly example: string; readonly seeds: Set<number> }>()
let reloads = 0
for (const seed of seedsToPlay(values, anyBattle)) {
  const verdict = trial.judge(seed)
  reloads += verdict.reloads
  for (const [law, faults] of verdict.faults) {
    broken.set(law, [...(broken.get(law) ?? []), seed])
    for (const fault of faults) {
      // Numbers and quoted text become dots, so that faults differing only in these count as one
      // kind: "hp 12.5, not 13" turns into "hp . not ." after the comma's text is kept. The
      // example keeps the full wording.
      const kind = `${law} ${fault.replace(/[\d.]+|".*"/g, '.')}`
      if (!kinds.has(kind)) {
        const example = `${verdict.mode} ${seed}: ${law}: ${fault}`
        console.log(example)
        kinds.set(kind, { example, seeds: new Set() })
      }
      kinds.get(kind)!.seeds.add(seed)
    }
  }
}
console.log()
for (const { example, seeds } of [...kinds.values()].sort((a, b) => b.seeds.size - a.seeds.size))
  console.log(`${String(seeds.size).padStart(4)} battles, as ${example}`)
console.log(`\n${values.count} battles, ${reloads} reloads`)
for (const [name, { says }] of Object.entries(LAWS)) {
  const seeds = broken.get(name)
  console.log(
    `${seeds ? 'BROKEN' : 'holds '}  ${name}: ${says}${seeds ? ` Not in ${seeds.length}, as ${seeds.slice(0, 5).join(' ')}.` : ''}`,
  )
}
// A broken law makes the command fail, so that scripts calling it notice.
process.exitCode = broken.size ? 1 : 0
