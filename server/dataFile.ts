import { randomBytes } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { open, rename } from 'node:fs/promises'
import { clock } from '@/engine/clock'
import type { Account } from './accounts'
import { lock } from './lock'
import { present } from './time'
import type { WorldData } from './world'

export interface Data {
  /** Signs the logins that this server has let in. */
  secret: string
  accounts: Record<string, Account>
  /** By zone. */
  worlds?: Record<number, WorldData>
  /** Long texts, which never change: only another one takes their place. */
  scenes?: Record<string, string>
  /** UTC seconds. */
  saved?: number
}

const SAVE_AFTER = 1000
/** Nobody is served while the file's text is made. So many times as long there is a pause. */
const PAUSES = 20

function read(file: string): Data {
  try {
    const data = JSON.parse(readFileSync(file, 'utf8')) as Data
    if (typeof data?.secret !== 'string' || typeof data.accounts !== 'object' || !data.accounts)
      throw new Error('It is no data file of this server.')
    return data
  } catch (error) {
    throw new Error(`The accounts in ${file} cannot be read. ${(error as Error).message}`)
  }
}

/** All that the server keeps, in one file that is always whole. Changes are written soon after they are made. */
export class DataFile {
  protected readonly data: Data
  private timer: NodeJS.Timeout | undefined
  private unlock: (() => void) | undefined
  private saving = Promise.resolve()
  /** The next writing has not begun, and will hold all that changes until then. */
  private isSaveWaiting = false
  /** So long the last writing has kept the server from all else. */
  private busyMs = 0
  /** Why the last try to save has failed. */
  private fault: Error | undefined
  private lastSaved = clock.date()
  /** In UTC seconds: no server has run from the last one's end until this one's start. */
  readonly pause: { since: number; until: number }

  constructor(private readonly file: string) {
    // Only then is it read: a server that is about to end may still write.
    this.unlock = lock(file)
    try {
      this.data = existsSync(file) ? read(file) : { secret: randomBytes(32).toString('hex'), accounts: {} }
    } catch (error) {
      this.unlock()
      throw error
    }
    const started = present()
    this.pause = { since: this.data.saved ?? started, until: started }
  }

  get scenes(): Record<string, string> {
    this.data.scenes ??= {}
    return this.data.scenes
  }

  /** To be called at every change; soon after, the file holds it. */
  changed(): void {
    if (this.unlock)
      this.timer ??= setTimeout(() => void this.save(), Math.max(SAVE_AFTER, PAUSES * this.busyMs))
  }

  /** Writes what is still unwritten, and frees the file. Throws if something is lost. */
  async close(): Promise<void> {
    const { unlock } = this
    this.unlock = undefined
    if (this.timer) void this.save()
    await this.saving
    if (this.fault) await this.save()
    unlock?.()
    if (!this.fault) return
    const since = new Date(this.lastSaved).toLocaleString()
    throw new Error(
      `What was played since ${since} could not be saved in ${this.file}. ${this.fault.message}`,
    )
  }

  private save(): Promise<void> {
    clearTimeout(this.timer)
    this.timer = undefined
    if (this.isSaveWaiting) return this.saving
    this.isSaveWaiting = true
    this.saving = this.saving
      .then(() => this.write())
      .then(
        () => {
          if (this.fault) console.log(`${this.file} is saved again.`)
          this.fault = undefined
          this.lastSaved = clock.date()
        },
        (error: Error) => {
          if (!this.fault)
            console.error(`${this.file} cannot be saved, and is tried again until it can:`, error)
          this.fault = error
          this.changed()
        },
      )
    return this.saving
  }

  /** A new file takes the old one's place only when it is complete on the disk, so a crash leaves either. */
  private async write(): Promise<void> {
    this.isSaveWaiting = false
    const draft = `${this.file}.new`
    const handle = await open(draft, 'w', 0o600)
    this.data.saved = present()
    try {
      const begun = clock.now()
      const text = JSON.stringify(this.data)
      this.busyMs = clock.now() - begun
      await handle.writeFile(text)
      await handle.sync()
    } finally {
      await handle.close()
    }
    await rename(draft, this.file)
  }
}
