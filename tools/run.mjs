// Runs a TypeScript file of this project: node tools/run.mjs <file> [arguments].
// Every npm script starts here, so that each works on a fresh clone: what is missing is installed first.
// Plain JavaScript without dependencies, because nothing may be installed yet. It says nothing that a Node of 2020 can't
// read, which is still what some systems bring: or nobody would hear that it is too old.
import { spawn } from 'node:child_process'
import fs from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { gather } from './building/gather.mjs'

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))))

const DOT_MS = 2000

run()

async function run() {
  checkNode()
  if (!installed()) await install()
  gather()
  // An error tells what and where, without its way through what runs the file.
  process.on('uncaughtException', error => {
    const lines = String(error.stack || error).split('\n')
    console.error(lines.filter(line => !/^ +at .*(node_modules|node:)/.test(line)).join('\n'))
    process.exit(1)
  })
  process.argv.splice(1, 1, 'vite-node', '--script')
  await import('vite-node/cli')
}

/** package.json names the versions like this: "^20.19 || >=22.12". */
function checkNode() {
  const { engines } = JSON.parse(fs.readFileSync('package.json', 'utf8'))
  const [major, minor] = process.versions.node.split('.').map(Number)
  const fits = engines.node.split(' || ').some(range => {
    const [from, least] = range.match(/\d+/g).map(Number)
    return (major === from && minor >= least) || (major > from && range.startsWith('>='))
  })
  if (fits) return
  const wanted = engines.node.match(/[\d.]+/g).join(', ')
  fail(`Node.js ${wanted} or later is needed, and this is ${process.versions.node}: see https://nodejs.org`)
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
  return JSON.parse(fs.readFileSync(file, 'utf8')).packages
}

/**
 * A new folder for packages. Several commands may ask at once, and only one can make it: the others wait until it has
 * installed them. It touches the folder with every dot. If it no longer does, it was cut off, and the next number counts.
 */
async function newPlace() {
  fs.mkdirSync('.cache', { recursive: true })
  for (let number = 1, isTold = false; ; isTold = true) {
    const place = join('.cache', `packages-${number}`)
    try {
      fs.mkdirSync(place)
      return place
    } catch (error) {
      if (error.code !== 'EEXIST') throw error
    }
    if (!isTold) console.log('Waiting for another command that installs packages ...')
    while (isTouched(place)) await new Promise(done => setTimeout(done, 500))
    number = fs.existsSync(place) ? number + 1 : 1
  }
}

function isTouched(place) {
  const { mtimeMs = 0 } = fs.statSync(place, { throwIfNoEntry: false }) || {}
  return Date.now() - mtimeMs < 3 * DOT_MS
}

/** Beside the old ones, which stay until all the new ones are there: there may be no network. */
async function install() {
  const { bavail, bsize } = fs.statfsSync('.')
  // npm would call half a package installed.
  if (bavail * bsize < 5e8) fail('The disk is too full: the packages need half a gigabyte.')
  const place = await newPlace()
  // Another command may have done it meanwhile.
  const trouble = installed() ? '' : await fetchPackages(place)
  if (!trouble && !installed()) {
    if (fs.existsSync('node_modules')) fs.renameSync('node_modules', join(place, 'old'))
    fs.renameSync(join(place, 'node_modules'), 'node_modules')
  }
  for (const name of fs.readdirSync('.cache').filter(name => name.startsWith('packages'))) {
    const folder = join('.cache', name)
    if (folder === place || !isTouched(folder)) fs.rmSync(folder, { recursive: true, force: true })
  }
  if (trouble) fail(trouble)
}

/** Tells what went wrong, if anything did. */
async function fetchPackages(place) {
  for (const file of ['package.json', 'package-lock.json', '.npmrc']) fs.copyFileSync(file, join(place, file))
  process.stdout.write('Installing packages ...')
  // On a slow line it takes minutes.
  const dots = setInterval(() => {
    process.stdout.write('.')
    fs.utimesSync(place, new Date(), new Date())
  }, DOT_MS)
  const npm = spawn('npm', ['ci', '--silent', '--prefix', place], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  const trouble = await new Promise(done =>
    npm
      .on('error', ({ message }) => done(`npm is needed: ${message}`))
      .on('close', code =>
        done(
          code !== 0 &&
            'The packages could not be installed. Is there a network? If so, "npm install" says what is wrong.',
        ),
      ),
  )
  clearInterval(dots)
  console.log()
  return trouble
}

function fail(why) {
  console.error(why)
  process.exit(1)
}
