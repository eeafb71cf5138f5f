import '../../../server/messages'
import { parseArgs } from 'node:util'
import { sumOf } from '../../../src/utils/sumOf'
import { PLAYERS } from '../setups'
import { useContent } from '../useContent'
import { Contestant, type Fought } from './Contestant'
import { MODES, type ModeTried } from './modes'

/**
 * `npm run battle -- --modes` tells what each mode is worth: to somebody who does nothing, somebody careless and somebody
 * sensible, with heroes and gear as players of so many trophies have them.
 */
const { values } = parseArgs({
  options: {
    modes: { type: 'boolean' },
    seed: { type: 'string', default: '1' },
    count: { type: 'string', default: '10' },
    trophies: { type: 'string', default: '2400' },
    only: { type: 'string' },
  },
})

/** What the modes add to a battle's setup stands in their features. */
const features = import.meta.glob<() => void>(
  [
    '../../../src/modules/**/feature.ts',
    '!../../../src/modules/**/{activity,activty}_*/**',
    // It reads the page's address.
    '!../../../src/modules/gameMatch/panel_room/**',
  ],
  { eager: true, import: 'plugIn' },
)

function rowOf(fought: readonly Fought[]): string[] {
  const mean = (of: (one: Fought) => number) => sumOf(fought, of) / fought.length
  const longest = Math.max(...fought.map(({ seconds }) => seconds))
  return [
    `${(100 * mean(({ isWon }) => Number(isWon))).toFixed(0)} %`,
    mean(({ waves }) => waves).toFixed(0),
    `${(mean(({ seconds }) => seconds) / 60).toFixed(1)} (${(longest / 60).toFixed(1)})`,
    mean(({ gold }) => gold).toFixed(0),
  ]
}

const WIDTHS = [16, 8, 8, 5, 5, 12, 5, 15]
const print = (cells: readonly string[]) =>
  console.log(`| ${cells.map((cell, at) => cell.padEnd(WIDTHS[at])).join(' | ')} |`)

async function tryMode(name: string, mode: ModeTried, trophies: string): Promise<void> {
  for (const [player, aiid] of Object.entries({ idle: undefined, ...PLAYERS })) {
    const one = new Contestant(mode, Number(trophies))
    if (one.waitForMode()) {
      const fought = Array.from({ length: Number(values.count) }, (_, at) =>
        one.fight(Number(values.seed) + at, aiid),
      )
      print([name, trophies, player, ...rowOf(fought), mode.reached?.(one.role) ?? ''])
    }
    await one.leave()
  }
}

useContent()
for (const plugIn of Object.values(features)) plugIn()
print(['mode', 'trophies', 'player', 'won', 'waves', 'minutes (max)', 'gold', 'reached'])
print(WIDTHS.map(width => '-'.repeat(width)))
for (const [name, mode] of Object.entries(MODES))
  for (const trophies of values.trophies.split(','))
    if (values.only?.split(',').some(word => name.includes(word)) ?? true) await tryMode(name, mode, trophies)
process.exit()
