import { execFileSync, spawn } from 'node:child_process'
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import type { Figure } from '../bench'

const EVERY_MS = 200
/** Only growth by more than this is measured exactly, which takes time from those who work. */
const NOTICED = 1.01
/** After its start the server tidies up. */
const SETTLED_MS = 10_000

/**
 * What the first start on a new machine takes: time until the page is served, most memory until then, memory from then on.
 */
export async function bench(): Promise<Figure[]> {
  const folder = await mkdtemp(join(tmpdir(), 'first-start-'))
  execFileSync('git', ['clone', '-q', '.', folder])
  execFileSync('cp', ['-a', 'node_modules', folder])
  const started = Date.now()
  const npm = spawn('npm', ['start'], { cwd: folder, env: { ...process.env, PORT: '0' }, detached: true })
  try {
    let served = 0
    let errors = ''
    npm.stdout.on('data', text => {
      if (String(text).includes('The game runs')) served = Date.now()
    })
    npm.stderr.on('data', text => (errors += text))
    let most = 0
    let mostPages = 0
    while (!served) {
      if (npm.exitCode !== null) throw new Error(`It doesn't start:\n${errors}`)
      const pages = await pagesOf(npm.pid!)
      if (pages > mostPages * NOTICED) {
        mostPages = pages
        most = Math.max(most, await megabytesOf(npm.pid!))
      }
      await wait(EVERY_MS)
    }
    await wait(SETTLED_MS)
    return [
      { name: 'most memory of a first start', value: most, unit: 'MB' },
      { name: 'memory of the running server', value: await megabytesOf(npm.pid!), unit: 'MB' },
      { name: 'time of a first start', value: (served - started) / 1000, unit: 's' },
    ]
  } finally {
    process.kill(-npm.pid!)
    await wait(SETTLED_MS / 10)
    await rm(folder, { recursive: true, force: true })
  }
}

/** The memory of a process and all that it started, as Linux counts it: what several share counts once. */
async function megabytesOf(root: number): Promise<number> {
  const sizes = (await familyOf(root)).map(async id => {
    const text = await readFile(`/proc/${id}/smaps_rollup`, 'utf8').catch(() => '')
    return Number(/^Pss: +(\d+)/m.exec(text)?.[1] ?? 0) / 1024
  })
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0)
}

/** Their pages that belong to no file. Linux knows this number; for the exact size it halts a process and counts. */
async function pagesOf(root: number): Promise<number> {
  const sizes = (await familyOf(root)).map(async id => {
    const [, resident = 0, shared = 0] = (await readFile(`/proc/${id}/statm`, 'utf8').catch(() => '')).split(
      ' ',
    )
    return Number(resident) - Number(shared)
  })
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0)
}

/** A process and all that it started. */
async function familyOf(root: number): Promise<number[]> {
  const parents = new Map<number, number>()
  for (const name of await readdir('/proc')) {
    const stat = Number(name) ? await readFile(`/proc/${name}/stat`, 'utf8').catch(() => '') : ''
    // The name before it stands in brackets, and may hold anything.
    if (stat) parents.set(Number(name), Number(stat.slice(stat.lastIndexOf(')')).split(' ')[2]))
  }
  const isOfRoot = (id?: number): boolean => id === root || (!!id && isOfRoot(parents.get(id)))
  return [...parents.keys()].filter(isOfRoot)
}
