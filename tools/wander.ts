import { fork } from 'node:child_process'
import { once } from 'node:events'
import { parseArgs } from 'node:util'
import type { Scenes } from '@/common/scene/sceneKinds'
import { storage } from '@/engine/Storage'
import { few } from './building/few'
import { buildContent } from './content'

/**
 * Lets a veteran tap at random: `npm run wander -- --seed 3 --taps 20000 --days 5`. With `--stay --days 100` they leave a
 * page open over each midnight instead, and what then differs from the same page after a new login is printed. With
 * `--english` they play in English. `--newcomers 30` plays the tutorial instead, and fails if one of so many clumsy players was
 * not taught every lesson.
 */
const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: '1' },
    taps: { type: 'string', default: '5000' },
    days: { type: 'string', default: '1' },
    stay: { type: 'boolean', default: false },
    english: { type: 'boolean', default: false },
    newcomers: { type: 'string', default: '0' },
  },
})

await buildContent()

/** Each leaves a whole client in the memory of its process. */
const IN_ONE_PROCESS = 5
const newcomers = Array.from({ length: Number(values.newcomers) }, (_, at) =>
  String(Number(values.seed) + at),
)
if (newcomers.length) {
  const groups = newcomers.flatMap((_, at) =>
    at % IN_ONE_PROCESS ? [] : [newcomers.slice(at, at + IN_ONE_PROCESS)],
  )
  const codes = await few(groups, seeds =>
    once(fork('tools/run.mjs', ['tools/testing/newcomers.ts', ...seeds]), 'exit').then(([code]) => code),
  )
  process.exit(Number(codes.some(code => code)))
}

if (values.english) storage.setItem('LANGUE_STORAGE_KEY_TESSIK', '1')
const { veteran } = await import('../tests/play/startGame')
const { Wanderer } = await import('../tests/play/Wanderer')
const { Stayer } = await import('../tests/play/Stayer')

const { HomeTab } = await import('@/modules/home/homeTabs')
const { hasPage, shownEvent } = await import('@/modules/activitys/events')
const { VOActivityControl } = await import('@/modules/activitys/vos/VOActivityControl')
const { GameState, GameStateControl } = await import('@/modules/gamestate/GameStateControl')
const { AreaButtonsControl } = await import('@/modules/homepage/areabtn/AreaButtonsControl')
const { EntranceId } = await import('@/modules/homepage/areabtn/EntranceId')
const { go } = await import('@/modules/utils/go')

/** Taps between two visits. */
const STRETCH = 80
let visits = Number(values.seed) * 7

const places = [
  ...Object.values(HomeTab).map(tab => () => go.homeTab(tab)),
  () => go.profile(),
  () => go.settings(),
  () => go.friends(),
  () => go.mythicPlus(),
]

/** Those that show right now, also in the gift panel. */
function entrances(): string[] {
  const control = AreaButtonsControl.getInstance()
  const inGifts = control.crowdedOut.map(({ m_buttonAreaTableData: row }) => row?.id)
  return Object.entries(EntranceId).flatMap(([name, id]) =>
    control.getButtonVisible(id) || inGifts.includes(id) ? `entrance_${name}` : [],
  )
}

/** The way to the next one: events, the game's other places and entrances take turns. */
function nextPlace(): () => unknown {
  const events = VOActivityControl.getInstance()
    .getVOActivitys()
    .map(entry => entry.m_activityClientType)
    .filter(clientType => hasPage(clientType) && shownEvent(clientType))
  const [turn, kind] = [Math.floor(visits / 3), visits++ % 3]
  const event = events[turn % events.length]
  if (kind === 0 && event) return () => go.activity(event)
  if (kind === 1) return places[turn % places.length]
  const entrance = entrances()[turn % entrances().length]
  return async () => {
    go.homeTab(HomeTab.home)
    // Something that has come up meanwhile may cover it.
    await game.tap(entrance).catch(() => {})
  }
}

/** Chance alone seldom comes far. */
async function visitAPlace(): Promise<void> {
  if (GameStateControl.getInstance().getTypeStateCurrent() === GameState.home) await nextPlace()()
}

const game = await veteran()
if (values.stay) {
  const stayer = new Stayer(game)
  let different = 0
  for (let day = 0; day < Number(values.days); day++) {
    const lines = await stayer.stay(nextPlace())
    different += Number(lines.length > 0)
    for (const line of lines) console.log(line)
  }
  console.log(
    `${values.days} midnights have passed; ${different} pages differed from what a new login shows.`,
  )
  await game.stop()
  process.exit()
}

const wanderer = new Wanderer(game, Number(values.seed))
for (let day = 0; day < Number(values.days); day++) {
  if (day) await game.hide(24 * 60 * 60 * 1000)
  for (let left = Number(values.taps) / Number(values.days); left > 0; left -= STRETCH) {
    await wanderer.wander(Math.min(left, STRETCH))
    await visitAPlace()
  }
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
for (const [flaw, times] of wanderer.flaws) if (times > 1) console.log(flaw)
await game.stop()
process.exit()
