import type { Report } from './crew'
import { buildHere } from './work'

// One of the crew: does what it is told, one piece of work after the other.
process.on('message', async work => {
  const outcome = await buildHere(work as string).then(
    made => ({ made }),
    error => ({ error: String(error?.stack ?? error) }),
  )
  const report: Report = { ...outcome, megabytes: process.memoryUsage().rss / 2 ** 20 }
  process.send!(report)
})
process.on('disconnect', () => process.exit())
