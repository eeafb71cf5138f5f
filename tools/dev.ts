import { portOf } from '../server/portOf'
import { buildContent } from './content'
import { live } from './serving/live'
import { tellAddress } from './serving/tellAddress'

/** Serves the game from its sources, and follows every change of them. */
const { PORT, HOST, DATA } = process.env
await buildContent()
tellAddress(await live(portOf(PORT || '8080'), HOST, DATA || '.data/accounts.json'), HOST)
