import { buildContent } from './content'
import { prepareMachine } from './machine'

export interface Figure {
  name: string
  value: number
  unit: string
}

/** Runs every `bench/*.ts`, one after the other so that none disturbs another, and prints a line per figure. */
const benches = import.meta.glob<() => Promise<Figure[]>>('./bench/*.ts', { import: 'bench' })

prepareMachine()
await buildContent()
for (const load of Object.values(benches))
  for (const { name, value, unit } of await (await load())())
    console.log(`${name}  ${Number(value.toPrecision(3))} ${unit}`)
