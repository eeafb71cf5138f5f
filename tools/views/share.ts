import { buildHere } from './packages'

/** Builds the named packages for the process that started this one, and tells it what came of them. */
const made = await Promise.all(process.argv.slice(2).map(buildHere))
process.send!(made, () => process.exit())
