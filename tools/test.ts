import { spawn, spawnSync } from 'node:child_process'
import { readFile, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { CACHE } from './cache'
import { checkBattle } from './checks/battle'
import { checkCode } from './checks/code'
import { checkFirstScript } from './checks/firstScript'
import { checkLoading } from './checks/loading'
import { checkRooms } from './checks/rooms'
import { buildContent } from './content'
import { prepareMachine } from './machine'
import { buildPage } from './page'

/**
 * Every check and test, side by side: one line each, details of what failed, the tests' counts at the end. With words,
 * only the tests whose paths hold one of them: `npm test -- mail`.
 */
interface Result {
  /** What is wrong; nothing: all is well. */
  details?: string
  passed?: number
  failed?: number
}

const words = process.argv.slice(2)
const total = { passed: 0, failed: 0 }

async function part(name: string, run: () => Promise<Result>): Promise<void> {
  const started = Date.now()
  const result = await run().catch((error): Result => ({ details: String(error?.stack ?? error) }))
  const { details, passed, failed } = result
  total.passed += passed ?? 0
  // A failed check counts as one failure, so that the last line never says less than the parts.
  total.failed += failed || (details ? 1 : 0)
  const counts = passed === undefined ? '' : `, ${passed} passed, ${failed} failed`
  console.log(
    `${details ? 'FAILED' : 'ok    '} ${name} (${((Date.now() - started) / 1000).toFixed(1)} s${counts})`,
  )
  if (details) console.log(details)
}

const list = async (...checks: Promise<string[]>[]): Promise<Result> => ({
  details: (await Promise.all(checks)).flat().join('\n'),
})

/** A command is content when it ends with 0. */
function command(program: string, ...args: string[]): Promise<Result> {
  return new Promise(resolve => {
    const process = spawn(join('node_modules/.bin', program), args, { stdio: 'pipe' })
    let output = ''
    for (const stream of [process.stdout, process.stderr]) stream.on('data', text => (output += text))
    process.on('error', error => resolve({ details: error.message }))
    process.on('close', code => resolve(code === 0 ? {} : { details: output || `ended with ${code}` }))
  })
}

interface Report {
  numPassedTests: number
  numFailedTests: number
  testResults: { status: string; assertionResults: { status: string }[] }[]
}

/** The tests of one project of `vite.config.ts`. */
async function tests(project: string): Promise<Result> {
  const file = join(CACHE, `tests-${project}.json`)
  await rm(file, { force: true })
  const reporters = ['--reporter=minimal', '--reporter=json', `--outputFile.json=${file}`]
  const { details } = await command('vitest', 'run', '--project', project, ...reporters)
  const report: Report = JSON.parse(await readFile(file, 'utf8').catch(() => '{"testResults":[]}'))
  // A file that could not even be loaded has no failed test in it.
  const broken = report.testResults.filter(
    ({ status, assertionResults }) =>
      status === 'failed' && !assertionResults.some(test => test.status === 'failed'),
  )
  return {
    details,
    passed: report.numPassedTests ?? 0,
    failed: (report.numFailedTests ?? 0) + broken.length || (details ? 1 : 0),
  }
}

prepareMachine()
if (words.length)
  process.exit(spawnSync('node_modules/.bin/vitest', ['run', ...words], { stdio: 'inherit' }).status ?? 1)
await part('content', async () => {
  await buildContent()
  return {}
})
const page = buildPage()
await Promise.all([
  part('types', () => command('tsc', '-p', '.')),
  part('style', () => command('biome', 'check', '--colors=off')),
  part('rooms', () => list(checkRooms(), checkBattle(), checkLoading())),
  part('tests', () => tests('node')),
  part('page', async () => list(checkCode(await page), checkFirstScript(await page))),
  page.then(
    () => part('tests in the browser', () => tests('browser')),
    () => {},
  ),
])
console.log(`${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
