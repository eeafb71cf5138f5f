import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { open, rename } from 'node:fs/promises'
import { clock } from '@/engine/clock'
import { tellFeatures } from './features'
import { lock } from './lock'
import type { Role } from './roles'
import { Snapshot } from './snapshot'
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
const LONGEST_NAME = 128
/** No text is longer than 512 MB, so a longer data file could not be read again. The rest is for those who play already. */
const MOST_WRITTEN = 384 << 20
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
  /** They are asked for all the time. */
  private readonly rolesByZone = new Map<number, readonly Role[]>()
  /** Those that are to be deleted. */
  private readonly leaving: Set<Account>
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
    const { accounts } = this.data
    for (const { name, roles } of Object.values(accounts)) if (!roles?.length) delete accounts[name]
    this.leaving = new Set(Object.values(accounts).filter(({ deleteAt }) => deleteAt))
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

  get scenes(): Record<string, string> {
    this.data.scenes ??= {}
    return this.data.scenes
  }

  /** The account's role in a zone. */
  roleOf({ roles = [] }: Account, zone: number): Role | undefined {
    // A role belongs to its zone only once that is loaded.
    this.world(zone)
    return roles.find(role => role.zone === zone)
  }

  has(name: string): boolean {
    return !!this.find(name)
  }

  /**
   * The account of that name, or a new one; nothing, if the token is not its own. Only an account with a role is kept:
   * anybody can log in with thousands of names.
   */
  login(name: string, token: string): Account | undefined {
    if (name.length > LONGEST_NAME) return undefined
    const known = this.find(name)
    if (known) return equal(known.token, hash(token)) ? known : undefined
    return { name, token: hash(token), created: secondsNow() }
  }

  /** What a client shows to the game connection to prove that the login let it in at that time. */
  sign({ name, token, created, mayBeMinor, isInApp }: Account, time: string): string {
    const shown: Account = { name, token, created, mayBeMinor, isInApp }
    const pass = Buffer.from(JSON.stringify(shown)).toString('base64url')
    return `${pass}.${this.seal(`${time} ${pass}`)}`
  }

  /** The account that a client names, if its login was let in at that time, in UTC seconds, and lately. */
  known(name: string, time: number, sign: string): Account | undefined {
    const [pass, seal = ''] = sign.split('.')
    const age = clock.date() / 1000 - time
    if (age >= LOGIN_SECONDS || !equal(this.seal(`${time} ${pass}`), seal)) return undefined
    const shown: Account = JSON.parse(Buffer.from(pass, 'base64url').toString())
    const account = this.find(name) ?? shown
    return shown.name === name && account.token === shown.token ? account : undefined
  }

  /** The roles of all accounts in a zone. */
  rolesIn(zone: number): readonly Role[] {
    const roles =
      this.rolesByZone.get(zone) ??
      Object.values(this.data.accounts).flatMap(({ roles = [] }) => roles.filter(role => role.zone === zone))
    this.rolesByZone.set(zone, roles)
    return roles
  }

  /** There is no room for more roles. */
  get isFull(): boolean {
    return this.written >= this.mostWritten
  }

  /** The account is kept from its first role on. False if another one has got its name meanwhile. */
  addRole(account: Account, role: Role): boolean {
    if ((this.find(account.name) ?? account) !== account) return false
    this.rolesByZone.set(role.zone, [...this.rolesIn(role.zone), role])
    account.roles = [...(account.roles ?? []), role]
    // As a field of its own, whatever the name is.
    Object.defineProperty(this.data.accounts, account.name, {
      value: account,
      enumerable: true,
      writable: true,
      configurable: true,
    })
    this.changed()
    return true
  }

  /** Has the oldest of such roles make room for a new one. False if there is none. */
  forgetOne(isMeant: (role: Role) => boolean): boolean {
    for (const account of Object.values(this.data.accounts))
      for (const role of account.roles ?? []) {
        // A role belongs to its zone only once that is loaded.
        this.world(role.zone)
        if (!isMeant(role)) continue
        this.remove(account, [role])
        return true
      }
    return false
  }

  /** Has an account deleted at that time, in UTC seconds; without one, it stays. */
  deleteAt(account: Account, time?: number): void {
    account.deleteAt = time
    if (time && account.roles) this.leaving.add(account)
    else this.leaving.delete(account)
    this.changed()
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

  private seal(text: string): string {
    return createHmac('sha256', this.data.secret).update(text).digest('hex')
  }

  private find(name: string): Account | undefined {
    this.sweep()
    return Object.hasOwn(this.data.accounts, name) ? this.data.accounts[name] : undefined
  }

  /** Deletes the accounts whose time has come, with their roles in all zones. */
  private sweep(): void {
    for (const account of this.leaving) {
      const { deleteAt = 0, roles = [] } = account
      if (deleteAt > clock.date() / 1000) continue
      // Nobody may have entered their zones yet.
      for (const { zone } of roles) this.world(zone)
      this.remove(account, roles)
    }
  }

  /** An account goes with its last role. */
  private remove(account: Account, gone: readonly Role[]): void {
    account.roles = account.roles?.filter(role => !gone.includes(role))
    if (!account.roles?.length) {
      this.leaving.delete(account)
      delete this.data.accounts[account.name]
    }
    this.rolesByZone.clear()
    this.changed()
    for (const role of gone) tellFeatures('deleted', role)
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
      let begun = clock.now()
      let busyMs = 0
      let written = 0
      this.snapshot = new Snapshot(this.data)
      for (const bit of this.snapshot.bits()) {
        busyMs += clock.now() - begun
        await handle.writeFile(bit)
        written += bit.length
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
