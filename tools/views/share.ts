import { buildHere } from './packages'

/** Builds the named packages for the process that started this one, and tells it what came of them. */
const [out, ...names] = process.argv.slice(2)
const outcome = await buildHere(out, names)
process.send!(outcome, () => process.exit())
