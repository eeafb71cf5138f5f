import { buildViews } from './packages'

/** Builds the named packages, or all: `npx vite-node tools/views/build.ts [package...]`. */
const started = performance.now()
const { built, errors, warnings } = await buildViews('.cache/content/resource', process.argv.slice(2))
for (const text of warnings) console.warn(`warning: ${text}`)
for (const text of errors) console.error(text)
console.log(`${built.length} packages built in ${Math.round(performance.now() - started)} ms`)
if (errors.length) process.exitCode = 1
