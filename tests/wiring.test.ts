import { afterAll, expect, test } from 'vitest'
import type { Message } from '@/common/net/Message'
import { waysBack } from '@/modules/home/homeTabs'
import { Receiver } from '@/modules/protocol/data/messages'
import { answerings } from '../server/messages'

// Whatever is declared has its other end, once a player has logged in and entered a battle.

/** Hooks that are rightly empty then, by whoever fills them. What only some hosts have is no hook, but asked by import. */
const FILLED_LATER = {
  'the activity hub, when it opens': ['sceneHooks.addUIToActivity'],
  'the page that strengthens equipment, when it opens': ['game.usesUpPrecious'],
  'the automatic fight of test builds, when it is switched on': ['outside.autoFinishBattle'],
  "the developers' tools, from the console": [
    'extras.areWavesHeld',
    'extras.outlineArea',
    'extras.areLivesKept',
  ],
}

const exportsOf = (files: Record<string, Record<string, unknown>>) =>
  Object.values(files).flatMap(file => Object.entries(file))

const protocol = exportsOf(
  import.meta.glob(['../src/modules/protocol/*.ts', '!**/*.test.ts'], { eager: true }),
)

/** A hook is a slot of a plain object that one of these files exports. */
const withHooks = exportsOf(
  import.meta.glob(
    ['../src/**/*Hooks.ts', '../src/modules/utils/{go,game}.ts', '../src/modules/battle/base/seams/*.ts'],
    { eager: true },
  ),
)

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

const slots = [
  ...withHooks.flatMap(([name, hooks]) => (isPlain(hooks) ? slotsOf(name, () => hooks) : [])),
  ...(['chapters', 'playAssemble', 'braveTrials', 'mythicPlus'] as const).flatMap(way =>
    slotsOf(`waysBack.${way}`, () => waysBack[way]),
  ),
]

// Only now: some hooks are filled as their feature's script loads.
const { veteran } = await import('./play/startGame')
const { againstRobot } = await import('../tools/battle/setups')
const game = await veteran()
await game.enterBattle(againstRobot(1))
afterAll(() => game.stop())

test('the server answers every request', () => {
  const requests = protocol
    .filter(([name]) => /^[a-z]/.test(name))
    .flatMap(([, group]) => Object.entries(group as Record<string, Message>))
    .filter(([, message]) => message.request)
  expect(requests).not.toEqual([])
  expect(requests.filter(([, { id }]) => !answerings.has(id)).map(([name]) => name)).toEqual([])
})

test('the client takes every reply and every push', async () => {
  // These stores come with their pages, and take the replies to what only those ask.
  const tips = await import('@/modules/common_tips/vos/CommonTipsSever')
  const war = await import('@/modules/game_union/union_battle/VOUnionWarControl')
  const squads = await import('@/modules/game_union/war_boss/VOUnionWarBattleArrayData')
  const league = await import('@/modules/game_union/union_forever_resound/VOForeverResoundControl')
  for (const store of [
    tips.CommonTipsSever,
    war.VOUnionWarControl,
    squads.VOUnionWarBattleArrayData,
    league.VOForeverResoundControl,
  ])
    store.getInstance()

  const receivers = protocol.flatMap(([, each]) => (each instanceof Receiver ? [each] : []))
  expect(receivers).not.toEqual([])
  expect(receivers.flatMap(receiver => receiver.unhandled)).toEqual([])
})

test('no hook is empty without a reason', () => {
  const empty = slots.filter(slot => slot.isEmpty()).map(({ name }) => name)
  expect(empty.sort()).toEqual(Object.values(FILLED_LATER).flat().sort())
})
