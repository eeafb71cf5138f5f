import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { open, rename } from 'node:fs/promises'
import { clock } from '@/engine/clock'
import { tellFeatures } from './features'
import { lock } from './lock'
import type { Role } from './roles'
import { World, type WorldData } from './world'

export interface Account {
  name: string
  /** Hash of the token that the account was made with; only who knows the token gets in. */
  token: string
  /** UTC seconds. */
  created: number
  /** What its channel has said; nothing for the guests of a browser. */
  mayBeMinor?: boolean
  /** It plays in the native app, where the publisher asks for the age, and the game does not. */
  isInApp?: boolean
  /** UTC seconds: its player has asked to have it deleted then. */
  deleteAt?: number
  roles?: Role[]
}

interface Data {
  /** Signs the logins that this server has let in. */
  secret: string
  accounts: Record<string, Account>
  /** By zone. */
  worlds?: Record<number, WorldData>
  /** UTC seconds. */
  saved?: number
}

const SAVE_AFTER = 1000
/** A zone of hundreds takes long to write, and nobody is served meanwhile: so many times as long there is a pause. */
const PAUSES = 20
const LONGEST_NAME = 128
/** After a day, the client has to ask for a new login. */
const LOGIN_SECONDS = 24 * 60 * 60

const secondsNow = (): number => Math.floor(clock.date() / 1000)

const hash = (text: string): string => createHash('sha256').update(text).digest('hex')
function equal(a: string, b: string): boolean {
  const [one, other] = [Buffer.from(a), Buffer.from(b)]
  return one.length === other.length && timingSafeEqual(one, other)
}

function read(file: string): Data {
  try {
    const data = JSON.parse(readFileSync(file, 'utf8'))
    if (typeof data?.secret !== 'string' || typeof data.accounts !== 'object' || !data.accounts)
      throw new Error('It is no data file of this server.')
    return data
  } catch (error) {
    throw new Error(`The accounts in ${file} cannot be read. ${(error as Error).message}`)
  }
}

/** The accounts and worlds of this server, kept in one data file that is always whole. */
export class Accounts {
  private readonly data: Data
  private timer: NodeJS.Timeout | undefined
  private readonly worlds = new Map<number, World>()
  /** Until a role comes or goes. They are asked for all the time, and anybody can make thousands of accounts without any. */
  private readonly rolesByZone = new Map<number, readonly Role[]>()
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
    this.data = existsSync(file) ? read(file) : { secret: randomBytes(32).toString('hex'), accounts: {} }
    const started = secondsNow()
    this.pause = { since: this.data.saved ?? started, until: started }
    this.unlock = lock(file)
  }

  world(zone: number): World {
    if (!this.worlds.has(zone)) {
      this.data.worlds ??= {}
      this.data.worlds[zone] ??= { kept: {} }
      this.worlds.set(zone, new World(zone, this.data.worlds[zone], this))
    }
    return this.worlds.get(zone)!
  }

  /** The account's role in a zone. */
  roleOf(account: Account, zone: number): Role | undefined {
    return this.world(zone).players.find(role => account.roles?.includes(role))
  }

  has(name: string): boolean {
    this.sweep()
    return Object.hasOwn(this.data.accounts, name)
  }

  /** The account of that name, made at its first login; nothing, if the token is not its own. */
  login(name: string, token: string): Account | undefined {
    if (name.length > LONGEST_NAME) return undefined
    this.sweep()
    const known = Object.hasOwn(this.data.accounts, name) ? this.data.accounts[name] : undefined
    if (known) return equal(known.token, hash(token)) ? known : undefined
    const account = { name, token: hash(token), created: secondsNow() }
    Object.defineProperty(this.data.accounts, name, {
      value: account,
      enumerable: true,
      writable: true,
      configurable: true,
    })
    this.changed()
    return account
  }

  /** What a client shows to the game connection to prove that the login let it in at that time. */
  sign(name: string, time: string): string {
    return createHmac('sha256', this.data.secret).update(`${time} ${name}`).digest('hex')
  }

  /** The account that a client names, if its login was let in at that time, in UTC seconds, and lately. */
  known(name: string, time: number, sign: string): Account | undefined {
    this.sweep()
    const age = clock.date() / 1000 - time
    const isGood = age < LOGIN_SECONDS && equal(this.sign(name, String(time)), sign)
    return isGood && Object.hasOwn(this.data.accounts, name) ? this.data.accounts[name] : undefined
  }

  /** The roles of all accounts in a zone. */
  rolesIn(zone: number): readonly Role[] {
    const roles =
      this.rolesByZone.get(zone) ??
      Object.values(this.data.accounts).flatMap(({ roles = [] }) => roles.filter(role => role.zone === zone))
    this.rolesByZone.set(zone, roles)
    return roles
  }

  addRole(account: Account, role: Role): void {
    account.roles = [...(account.roles ?? []), role]
    this.rolesByZone.clear()
  }

  /** To be called after every change to an account; soon after, the file holds it. */
  changed(): void {
    if (this.unlock)
      this.timer ??= setTimeout(() => void this.save(), Math.max(SAVE_AFTER, PAUSES * this.busyMs))
  }

  /**
   * For what is paid with money, and must not be lost with the last second. What the answer under way still changes is
   * saved, too.
   */
  saveNow(): void {
    if (this.unlock) void this.save()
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

  /** Deletes the accounts whose time has come, with their roles in all zones. */
  private sweep(): void {
    for (const { name, deleteAt, roles = [] } of Object.values(this.data.accounts)) {
      if (!deleteAt || deleteAt > clock.date() / 1000) continue
      // A role belongs to its zone only once that is loaded, and nobody may have entered it yet.
      for (const { zone } of roles) this.world(zone)
      delete this.data.accounts[name]
      this.rolesByZone.clear()
      this.changed()
      for (const role of roles) tellFeatures('deleted', role)
    }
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
    this.data.saved = secondsNow()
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
