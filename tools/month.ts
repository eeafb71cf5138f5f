import { format, parseArgs } from 'node:util'
import { buildContent } from './content'

/**
 * A new role lives through a month, and keeps a diary: `npm run month -- --days 7 --battles 6`. `--loses 2` loses every
 * second ladder battle, `--brief` has no time for co-op, `--taps` tells every tap.
 */
const { values } = parseArgs({
  options: {
    days: { type: 'string', default: '30' },
    battles: { type: 'string', default: '4' },
    loses: { type: 'string', default: '4' },
    brief: { type: 'boolean' },
    taps: { type: 'boolean' },
  },
})

await buildContent()
const { openGame } = await import('../tests/play/startGame')
const { Collector } = await import('../tests/play/Collector')
const { Diary } = await import('../tests/play/Diary')
const { Ledger } = await import('../tests/play/Ledger')
const { Pupil } = await import('../tests/play/Pupil')
const { Regular } = await import('../tests/play/Regular')

const errors: string[] = []
const { error } = console
console.error = (...values) => errors.push(format(...values))

const game = await openGame()
const pupil = new Pupil(game)
await pupil.enrol()
const ledger = new Ledger(game.onServer.role)
const collector = new Collector(game, () => ledger.gains)
if (values.taps) collector.onTap = what => console.log(`        ${what}`)
const regular = new Regular(game, collector, { losesEvery: Number(values.loses), isBrief: values.brief })
const diary = new Diary(game.onServer.role)

try {
  await pupil.follow()
  for (let day = 1; day <= Number(values.days); day++) {
    if (day > 1) await game.passDays()
    await regular.live(Number(values.battles))
    console.log(diary.entry(day, await collector.redPoints()))
    if (errors.length) throw new Error(errors.join('\n'))
  }
} catch (fault) {
  error(`${(fault as Error).stack}\n\nThe last taps:\n${collector.lastTaps.join('\n')}`)
  if (!String(fault).includes('On the screen')) error(`\nOn the screen:\n${await game.screen()}`)
  process.exitCode = 1
}
console.log(diary.summary(ledger))
await game.stop()
process.exit()
