import { portOf } from '../server/portOf'
import { buildContent } from './content'
import { live } from './live'

/** Serves the game from its sources, and follows every change of them. */
const { PORT, HOST, DATA } = process.env
await buildContent()
console.log(
  `The game runs at ${await live(portOf(PORT || '8080'), HOST, DATA || '.data/accounts.json')} (Ctrl-C ends it)`,
)
