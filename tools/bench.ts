import { spawnSync } from 'node:child_process'
import { basename } from 'node:path'
import { buildContent } from './content'
import { prepareMachine } from './machine'

export interface Figure {
  name: string
  value: number
  unit: string
}

/**
 * Prints a line per figure of every `bench/*.ts`, or of those named: `npm run bench -- page`. Each runs alone and in a
 * process of its own, so that none disturbs another.
 */
const benches = import.meta.glob<() => Promise<Figure[]>>('./bench/*.ts', { import: 'bench' })
const names = Object.keys(benches).map(file => basename(file, '.ts'))
const asked = process.argv.slice(2)

prepareMachine()
await buildContent({ isPublished: true })
if (asked.length === 1) {
  const load = benches[`./bench/${asked[0]}.ts`]
  if (!load) throw new Error(`There is no bench "${asked[0]}", but ${names.join(', ')}`)
  for (const { name, value, unit } of await (await load())())
    console.log(`${name}  ${Number(value.toPrecision(3))} ${unit}`)
  process.exit(0)
}

const run = (name: string) =>
  spawnSync(process.execPath, ['tools/run.mjs', 'tools/bench.ts', name], { stdio: 'inherit' }).status
process.exit((asked.length ? asked : names).filter(run).length ? 1 : 0)
