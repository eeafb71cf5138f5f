import { checkSources } from './checks/sources'
import { buildContent } from './content'
import { endWithCounts, part } from './testing/parts'

/** All that can be checked in half a minute: `npm test` does the same, and runs the tests. */
await part('content', async () => {
  await buildContent()
  return {}
})
await Promise.all(checkSources())
endWithCounts()
