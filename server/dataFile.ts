import { randomBytes } from 'node:crypto'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { open, rename } from 'node:fs/promises'
import { getHeapStatistics } from 'node:v8'
import { clock } from '@/engine/clock'
import type { Account } from './accounts'
import { lock } from './lock'
import { readSnapshot, Snapshot } from './snapshot'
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
/** A zone of hundreds takes long to write: so many times as long there is a pause. */
const PAUSES = 20
/** The same for what is paid with money: else whoever orders all the time would stop the server. */
const PAUSES_WHEN_PAID = 4
/**
 * Later the data file must be read again: no text is longer than 512 MB, and reading takes five times its length in memory.
 * The rest is for those who play already.
 */
const MOST_WRITTEN = Math.min(384 << 20, getHeapStatistics().heap_size_limit / 8)

/** Each role counts as much as one that is played for months, or thousands of new ones would grow too large together. */
const ROLE_BYTES = 90 << 10

function read(file: string): Data {
  try {
    const data = readSnapshot(readFileSync(file)) as Data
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
  /** What is being written. */
  private snapshot: Snapshot | undefined
  /** The data file's length. */
  private written: number
  /** So long the last writing has kept the server from all else. */
  private busyMs = 0
  private lastWritten = Number.NEGATIVE_INFINITY
  /** Why the last try to save has failed. */
  private fault: Error | undefined
  private lastSaved = clock.date()
  /** In UTC seconds: no server has run from the last one's end until this one's start. */
  readonly pause: { since: number; until: number }

  constructor(
    private readonly file: string,
    private readonly mostWritten = MOST_WRITTEN,
  ) {
    this.written = statSync(file, { throwIfNoEntry: false })?.size ?? 0
    this.data = existsSync(file) ? read(file) : { secret: randomBytes(32).toString('hex'), accounts: {} }
    const started = present()
    this.pause = { since: this.data.saved ?? started, until: started }
    this.unlock = lock(file)
  }

  get scenes(): Record<string, string> {
    this.data.scenes ??= {}
    return this.data.scenes
  }

  /** A quarter of the room is theirs. */
  protected isCrowd(roles: number): boolean {
    return 4 * roles * ROLE_BYTES >= this.mostWritten
  }

  /** There is no room for more roles than these. */
  protected isFullWith(roles: number): boolean {
    return Math.max(this.written, roles * ROLE_BYTES) >= this.mostWritten
  }

  /**
   * To be called at every change to an account, and before one to what a role keeps under a name; soon after, the file holds
   * it.
   */
  changed(role?: object, name?: string): void {
    if (role && name) this.snapshot?.hold(role, name)
    if (this.unlock)
      this.timer ??= setTimeout(() => void this.save(), Math.max(SAVE_AFTER, PAUSES * this.busyMs))
  }

  /**
   * For what is paid with money, and must not be lost with the last second. What the answer under way still changes is
   * saved, too.
   */
  saveNow(): void {
    if (!this.unlock) return
    const pauseMs = this.lastWritten + PAUSES_WHEN_PAID * this.busyMs - clock.now()
    clearTimeout(this.timer)
    if (pauseMs > 0) this.timer = setTimeout(() => void this.save(), pauseMs)
    else void this.save()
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
      let begun = clock.now()
      let busyMs = 0
      let written = 0
      this.snapshot = new Snapshot(this.data)
      for (const bit of this.snapshot.bits()) {
        const writing = handle.writeFile(bit)
        busyMs += clock.now() - begun
        await writing
        written += Buffer.byteLength(bit)
        begun = clock.now()
      }
      Object.assign(this, { busyMs, written })
      this.lastWritten = clock.now()
      await handle.sync()
    } finally {
      this.snapshot = undefined
      await handle.close()
    }
    await rename(draft, this.file)
  }
}
