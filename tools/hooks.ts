import { buildContent } from './content'

/**
 * Lists the hooks that are still empty when a player has logged in and entered a battle: `npm run hooks`. A hook is
 * a slot of a plain object that one of these files exports.
 */
const files = import.meta.glob<Record<string, unknown>>([
  '../src/**/*Hooks.ts',
  '../src/modules/utils/{go,game}.ts',
  '../src/modules/battle/base/seams/*.ts',
])

interface Slot {
  name: string
  isEmpty(): boolean
}

const isPlain = (value: unknown): value is Record<string, unknown> =>
  !!value && Object.getPrototypeOf(value) === Object.prototype

/** A slot is filled when it holds something else than now; a list or a map, when something is in it. */
function slotsOf(name: string, read: () => unknown): Slot[] {
  const first = read()
  const isCollection = Array.isArray(first) || (isPlain(first) && !Object.keys(first).length)
  if (isCollection) return [{ name, isEmpty: () => !Object.keys(read() as object).length }]
  if (isPlain(first))
    return Object.keys(first).flatMap(key =>
      slotsOf(`${name}.${key}`, () => (read() as Record<string, unknown>)[key]),
    )
  return first === undefined || typeof first === 'function' ? [{ name, isEmpty: () => read() === first }] : []
}

await buildContent()
const slots: Slot[] = []
for (const load of Object.values(files))
  for (const [name, hooks] of Object.entries(await load()))
    if (isPlain(hooks)) slots.push(...slotsOf(name, () => hooks))
const { waysBack } = await import('@/modules/home/homeTabs')
for (const way of ['chapters', 'playAssemble', 'braveTrials', 'mythicPlus'] as const)
  slots.push(...slotsOf(`waysBack.${way}`, () => waysBack[way]))

const { veteran } = await import('../tests/play/startGame')
const { againstRobot } = await import('./battle/setups')
const game = await veteran()
await game.enterBattle(againstRobot(1))

const empty = slots.filter(slot => slot.isEmpty())
for (const { name } of empty) console.log(name)
console.log(`${empty.length} of ${slots.length} hooks are empty.`)
await game.stop()
process.exit()
