import { spawnSync } from 'node:child_process'
import { readFile, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { CACHE } from './building/cache'
import { say, showProgress } from './building/progress'
import { checkCode } from './checks/code'
import { checkFirstScript } from './checks/firstScript'
import { checkSources } from './checks/sources'
import { buildContent } from './content'
import { buildPage } from './page/build'
import { prepareMachine } from './page/machine'
import { command, endWithCounts, list, part, type Result } from './testing/parts'
import { PROGRESS } from './testing/testProgress'

/**
 * Every check and test, side by side: one line each, details of what failed, the tests' counts at the end. With words,
 * only the tests whose paths hold one of them: `npm test -- mail`.
 */
const words = process.argv.slice(2)

interface Report {
  testResults: { name: string; status: string; assertionResults: { status: string }[] }[]
}

/** By project: how many files are through, and how many there are. */
const files: Record<string, [through: number, all: number]> = {}

function showTests(project: string, text: string): void {
  for (const [, through, all] of text.matchAll(PROGRESS)) files[project] = [Number(through), Number(all)]
  const sum = (at: 0 | 1) => Object.values(files).reduce((total, counts) => total + counts[at], 0)
  if (sum(1)) showProgress(`Testing: ${sum(0)} of ${sum(1)} files`)
}

type Counts = Required<Pick<Result, 'passed' | 'failed'>>

/** Runs the tests of one project of `vitest.config.ts`; with more words, as the test program knows them, only some files. */
async function runTests(project: string, ...words: string[]) {
  const file = join(CACHE, `tests-${project}.json`)
  await rm(file, { force: true })
  const reporters = ['minimal', 'json', './tools/testing/testProgress.ts'].map(name => `--reporter=${name}`)
  const args = ['run', '--project', project, ...reporters, `--outputFile.json=${file}`, ...words]
  const { details } = await command('vitest', args, text => showTests(project, text))
  const { testResults }: Report = JSON.parse(await readFile(file, 'utf8').catch(() => '{"testResults":[]}'))
  const counts = testResults.map(({ name, status, assertionResults }) => {
    const count = (wanted: string) => assertionResults.filter(test => test.status === wanted).length
    // A file that could not even be loaded has no failed test in it.
    return { name, passed: count('passed'), failed: count('failed') || Number(status === 'failed') }
  })
  return { details: details?.replace(PROGRESS, ''), counts }
}

function summary(details: string | undefined, counts: readonly Counts[]): Result {
  const sum = (what: keyof Counts) => counts.reduce((total, count) => total + count[what], 0)
  return { details, passed: sum('passed'), failed: sum('failed') || Number(!!details) }
}

/** Pages are tested at the same time, and all together must fit in 4 GB on eight cores. */
async function testsInNode(): Promise<Result> {
  const { details, counts } = await runTests('node', '--project=scenarios', '--maxWorkers=60%')
  return summary(details, counts)
}

/**
 * A page plays in real time, so chance can fail a test of it while the machine is busy with all the others. What failed runs
 * once more when they are done, and only that counts. The first failure is shown all the same.
 */
async function testsInBrowser(others: Promise<unknown>): Promise<Result> {
  // One file at a time: each has a browser of its own.
  const first = await runTests('browser', '--maxWorkers=1')
  const failed = first.counts.filter(file => file.failed)
  if (!failed.length) return summary(first.details, first.counts)
  await others
  say(`again, alone: ${failed.map(({ name }) => name).join(' ')}\n${first.details}`)
  const second = await runTests('browser', ...failed.map(({ name }) => name))
  return summary(second.details, [...first.counts.filter(file => !file.failed), ...second.counts])
}

prepareMachine()
if (words.length)
  process.exit(spawnSync('node_modules/.bin/vitest', ['run', ...words], { stdio: 'inherit' }).status ?? 1)
await part('content', async () => {
  await buildContent({ isPublished: true })
  return {}
})
const page = buildPage()
const others = Promise.all([
  ...checkSources(),
  part('tests', testsInNode),
  part('page', async () => list(checkCode(await page), checkFirstScript(await page))),
])
await page.then(
  () => part('tests in the browser', () => testsInBrowser(others)),
  () => {},
)
await others
endWithCounts()
