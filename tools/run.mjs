// Runs a TypeScript file of this project: node tools/run.mjs <file> [arguments].
// Every npm script starts here, so that each works on a fresh clone: what is missing is installed first.
// Plain JavaScript without dependencies, because nothing may be installed yet. It says nothing that a Node of 2020 can't
// read, which is still what some systems bring: or nobody would hear that it is too old.
import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import { gather } from './gather.mjs'

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))))

checkNode()
if (!installed()) install()
gather()
// An error tells what and where, without its way through what runs the file.
process.on('uncaughtException', error => {
  const lines = String(error.stack || error).split('\n')
  console.error(lines.filter(line => !/^ +at .*(node_modules|node:)/.test(line)).join('\n'))
  process.exit(1)
})
process.argv.splice(1, 1, 'vite-node', '--script')
import('vite-node/cli')

/** package.json names the versions like this: "^20.19 || >=22.12". */
function checkNode() {
  const { engines } = JSON.parse(readFileSync('package.json', 'utf8'))
  const [major, minor] = process.versions.node.split('.').map(Number)
  const fits = engines.node.split(' || ').some(range => {
    const [from, least] = range.match(/\d+/g).map(Number)
    return (major === from && minor >= least) || (major > from && range.startsWith('>='))
  })
  if (fits) return
  const wanted = engines.node.match(/[\d.]+/g).join(', ')
  console.error(
    `Node.js ${wanted} or later is needed, and this is ${process.versions.node}: see https://nodejs.org`,
  )
  process.exit(1)
}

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
      ([place, wanted]) =>
        !place || !isNeeded(wanted) || (place in present && present[place].version === wanted.version),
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
  const { status } = spawnSync('npm', ['install', '--no-save', '--silent', '--progress'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (status === 0) return
  console.error(
    'The packages could not be installed. Is there a network? If so, "npm install" says what is wrong.',
  )
  process.exit(1)
}
