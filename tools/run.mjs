// Runs a TypeScript file of this project: node tools/run.mjs <file> [arguments].
// Every npm script starts here, so that each works on a fresh clone: what is missing is installed first.
// Plain JavaScript without dependencies, because nothing may be installed yet.
import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import { gather } from './gather.mjs'

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))))

if (!installed()) install()
gather()
// An error tells what and where, without its way through what runs the file.
process.on('uncaughtException', error => {
  const lines = String(error?.stack ?? error).split('\n')
  console.error(lines.filter(line => !/^ +at .*(node_modules|node:)/.test(line)).join('\n'))
  process.exit(1)
})
process.argv.splice(1, 1, 'vite-node', '--script')
await import('vite-node/cli')

/**
 * Whether node_modules holds the packages of the lock file, each in its version; those for work on the game only if they are
 * wanted.
 */
function installed() {
  try {
    const present = packages('node_modules/.package-lock.json')
    const isNeeded = ({ optional, dev, devOptional }) =>
      !optional && !(process.env.npm_config_omit === 'dev' && (dev || devOptional))
    return Object.entries(packages('package-lock.json')).every(
      ([place, wanted]) => !place || !isNeeded(wanted) || present[place]?.version === wanted.version,
    )
  } catch {
    return false
  }
}

function packages(file) {
  return JSON.parse(readFileSync(file, 'utf8')).packages
}

function install() {
  console.log('Installing packages ...')
  // Unlike "npm ci" it leaves what is there if the rest can't be had, as without a network.
  const npm = spawnSync('npm', ['install', '--no-save', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (npm.status === 0) return
  console.error(npm.error?.message ?? 'The packages could not be installed.')
  process.exit(1)
}
