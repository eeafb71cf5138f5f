import { type ChildProcess, fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { HELPER_SCRIPT } from './cache'

// Drawing needs much memory for a short time. So helpers do it, processes that end when nothing is left to do, and
// neither whoever asked nor a small machine is burdened with it.

/** All of them together stay below 1.3 GB: `npm run bench -- memory`. */
const HELPERS = Math.min(availableParallelism(), 6)
/** A helper that has grown beyond this makes room for a new one, which starts in half a second. */
const LARGE_MB = 230

/** What came of a piece of work: the key under which its files are kept, and what is wrong with them. */
export interface Made {
  key: string
  errors: string[]
}

/** A helper's answer. */
export interface Report {
  made?: Made
  error?: string
  megabytes: number
}

interface Order {
  work: string
  done(made: Made): void
  fail(error: unknown): void
}

const waiting: Order[] = []
const idle: ChildProcess[] = []
let busy = 0

/** Has a helper do a piece of work, by the name that `helper.ts` knows it by. */
export function made(work: string): Promise<Made> {
  return new Promise((done, fail) => {
    waiting.push({ work, done, fail })
    // After this turn, when all that can be done at once has been asked for.
    setImmediate(share)
  })
}

/** Pictures are large, and the C library keeps much of what is freed: so only small pieces, and only for few threads. */
const env = { MALLOC_ARENA_MAX: '2', MALLOC_MMAP_THRESHOLD_: String(2 ** 20), ...process.env }

/** Megabytes for new objects. Three times as much is usual, and no faster for what draws. */
const execArgv = ['--max-semi-space-size=4']

type Begin = () => ChildProcess

/** Translates only those sources that the work needs: the fastest way to little of it. */
const fromSources: Begin = () => fork('tools/run.mjs', ['tools/building/helper.ts'], { env })

/** With so much to do, all sources are first made one script, with which every helper starts at once. */
const MUCH = 16

const fromScript = (): Promise<Begin> =>
  new Promise(done => {
    const SOURCES_READ_AT = String(Date.now())
    const making = fork('tools/run.mjs', ['tools/building/helperScript.ts'], { silent: true })
    // A mistake in one source spoils the script, but not what is made from the others.
    making.once('close', code =>
      done(code ? fromSources : () => fork(HELPER_SCRIPT, { env: { ...env, SOURCES_READ_AT }, execArgv })),
    )
  })

let begin: Begin | Promise<Begin> = fromSources

async function share(): Promise<void> {
  if (begin === fromSources && waiting.length >= MUCH) begin = fromScript()
  const another = await begin
  while (waiting.length && busy < HELPERS) give(waiting.shift()!, idle.pop() ?? another())
  if (!waiting.length) for (const helper of idle.splice(0)) helper.disconnect()
}

function give({ work, done, fail }: Order, helper: ChildProcess): void {
  busy++
  const finish = (isFit: boolean): void => {
    helper.removeAllListeners()
    busy--
    if (isFit) idle.push(helper)
    else if (helper.connected) helper.disconnect()
    setImmediate(share)
  }
  helper.once('message', message => {
    const { made, error, megabytes } = message as Report
    if (made) done(made)
    else fail(error)
    finish(megabytes < LARGE_MB)
  })
  // Not "exit", which may be heard before the last message.
  helper.once('close', code => {
    fail(new Error(`Building ${work} ended with ${code}`))
    finish(false)
  })
  helper.send(work)
}
