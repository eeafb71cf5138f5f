import { spawnSync } from 'node:child_process'
import { basename } from 'node:path'
import { buildContent } from './content'
import { prepareMachine } from './page/machine'

export interface Figure {
  name: string
  value: number
  unit: string
}

/**
 * Prints a line per figure of every `bench/*.ts`, or of those named: `npm run bench -- page`. Each runs alone and in a
 * process of its own, so that none disturbs another.
 */
const benches = import.meta.glob<() => Promise<Figure[]>>(['./bench/*.ts', '!./bench/shortestOf.ts'], {
  import: 'bench',
})
const names = Object.keys(benches).map(file => basename(file, '.ts'))
const asked = process.argv.slice(2)

const unknown = asked.find(name => !names.includes(name))
if (unknown) {
  console.error(`There is no bench "${unknown}", but ${names.join(', ')}`)
  process.exit(1)
}
prepareMachine()
await buildContent({ isPublished: true })
if (asked.length === 1) {
  for (const { name, value, unit } of await (await benches[`./bench/${asked[0]}.ts`]())())
    console.log(`${name}  ${Number(value.toPrecision(3))} ${unit}`)
  process.exit(0)
}

const run = (name: string) =>
  spawnSync(process.execPath, ['tools/run.mjs', 'tools/bench.ts', name], { stdio: 'inherit' }).status
process.exit((asked.length ? asked : names).filter(run).length ? 1 : 0)
