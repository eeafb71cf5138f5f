import { execFileSync } from 'node:child_process'
import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { uptime } from 'node:os'
import { dirname, resolve } from 'node:path'

const held = new Set<string>()

function isRunning(pid: number): boolean {
  try {
    return pid > 0 && process.kill(pid, 0)
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM'
  }
}

/** When a process began, as the system writes it. Numbers of processes are used again; nothing where it isn't told. */
function birthOf(pid: number): string {
  try {
    // Behind the program's name, which may hold anything.
    if (process.platform === 'linux')
      return readFileSync(`/proc/${pid}/stat`, 'utf8').split(') ').at(-1)!.split(' ')[19]
    const env = { ...process.env, TZ: 'UTC', LC_ALL: 'C' }
    return execFileSync('ps', ['-o', 'lstart=', '-p', String(pid)], { env, encoding: 'utf8' }).trim()
  } catch {
    return ''
  }
}

/** It was written before the machine was last started, so whoever wrote it is gone. */
const isOlderThanMachine = (file: string): boolean => statSync(file).mtimeMs < Date.now() - 1000 * uptime()

/** Two servers on one data file would overwrite each other's accounts. Gives what frees the file again. */
export function lock(file: string): () => void {
  const mark = `${resolve(file)}.lock`
  mkdirSync(dirname(mark), { recursive: true })
  const own = `${process.pid} ${birthOf(process.pid)}`
  try {
    writeFileSync(mark, own, { flag: 'wx' })
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
    const [pid, ...birth] = readFileSync(mark, 'utf8').split(' ')
    const owner = Number(pid)
    // A server that crashed has left its mark behind, and its number may be ours by now, or another program's.
    const isOther = birth.join('') ? birth.join(' ') !== birthOf(owner) : isOlderThanMachine(mark)
    if (owner === process.pid ? held.has(mark) : isRunning(owner) && !isOther)
      throw new Error(
        `${file} is in use by another server (process ${owner}). End it, or name another file: DATA=other.json`,
      )
    writeFileSync(mark, own)
  }
  held.add(mark)
  return () => {
    if (held.delete(mark)) rmSync(mark, { force: true })
  }
}
