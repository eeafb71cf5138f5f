// Builds the game in a process that ends, then serves it: so the server needs no more memory than its own.
// Plain JavaScript without dependencies, as old as in run.mjs.
import { fork } from 'node:child_process'
import { dirname, resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))))

// Whoever only plays needs no packages that check and test: more than half of the bytes.
const env = { npm_config_omit: 'dev', ...process.env }
const builder = fork('tools/run.mjs', ['tools/serving/prepare.ts'], { env })
let built
builder.on('message', message => {
  built = message
})
builder.on('close', async code => {
  if (!built) process.exit(code || 1)
  process.argv.push(...built.folders)
  await import(pathToFileURL(resolve(built.script)).href)
})
