import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, resolve } from 'node:path'

const held = new Set<string>()

function isRunning(pid: number): boolean {
  try {
    return pid > 0 && process.kill(pid, 0)
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM'
  }
}

/** Two servers on one data file would overwrite each other's accounts. Gives what frees the file again. */
export function lock(file: string): () => void {
  const mark = `${resolve(file)}.lock`
  mkdirSync(dirname(mark), { recursive: true })
  try {
    writeFileSync(mark, String(process.pid), { flag: 'wx' })
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
    const owner = Number(readFileSync(mark, 'utf8'))
    // A server that crashed has left its mark behind, and its number may be ours by now.
    if (owner === process.pid ? held.has(mark) : isRunning(owner))
      throw new Error(
        `${file} is in use by another server (process ${owner}). End it, or name another file: DATA=other.json`,
      )
    writeFileSync(mark, String(process.pid))
  }
  held.add(mark)
  return () => {
    if (held.delete(mark)) rmSync(mark, { force: true })
  }
}
