import { createHash, createHmac, timingSafeEqual } from 'node:crypto'
import { clock } from '@/engine/clock'
import { DataFile } from './dataFile'
import { beginWorldDay } from './days'
import { tellFeatures } from './features'
import type { Role } from './roles'
import { logged, present } from './time'
import { World } from './world'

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

/** After a day, the client has to ask for a new login. */
const LOGIN_SECONDS = 24 * 60 * 60

const hash = (text: string): string => createHash('sha256').update(text).digest('hex')
function equal(a: string, b: string): boolean {
  const [one, other] = [Buffer.from(a), Buffer.from(b)]
  return one.length === other.length && timingSafeEqual(one, other)
}

/** Who plays on this server, and in which zones. */
export class Accounts extends DataFile {
  private readonly worlds = new Map<number, World>()
  /** They are asked for all the time. */
  private readonly rolesByZone = new Map<number, readonly Role[]>()
  /** Those that are to be deleted. */
  private readonly leaving: Set<Account>

  constructor(file: string) {
    super(file)
    const { accounts } = this.data
    for (const { name, roles } of Object.values(accounts)) if (!roles?.length) delete accounts[name]
    this.leaving = new Set(Object.values(accounts).filter(({ deleteAt }) => deleteAt))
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
  roleOf({ roles = [] }: Account, zone: number): Role | undefined {
    // A role belongs to its zone only once that is loaded.
    this.world(zone)
    return roles.find(role => role.zone === zone)
  }

  has(name: string): boolean {
    return !!this.find(name)
  }

  /** The account of that name, or a new one; nothing, if the token is not its own. Only an account with a role is kept. */
  login(name: string, token: string): Account | undefined {
    const known = this.find(name)
    if (known) return equal(known.token, hash(token)) ? known : undefined
    return { name, token: hash(token), created: present() }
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

  /** Until it has a role, another account may get its name. */
  hasName(account: Account): boolean {
    return (this.find(account.name) ?? account) === account
  }

  /** The account is kept from its first role on. */
  addRole(account: Account, role: Role): void {
    this.rolesByZone.set(role.zone, [...this.rolesIn(role.zone), role])
    account.roles = [...(account.roles ?? []), role]
    // A plain assignment would lose whoever is named "__proto__".
    Object.defineProperty(this.data.accounts, account.name, {
      value: account,
      enumerable: true,
      writable: true,
      configurable: true,
    })
    this.changed()
  }

  /** Has an account deleted at that time, in UTC seconds; without one, it stays. */
  deleteAt(account: Account, time?: number): void {
    account.deleteAt = time
    if (time && account.roles) this.leaving.add(account)
    else this.leaving.delete(account)
    this.changed()
  }

  private seal(text: string): string {
    return createHmac('sha256', this.data.secret).update(text).digest('hex')
  }

  private find(name: string): Account | undefined {
    for (const account of this.leaving)
      if (account.deleteAt! <= clock.date() / 1000) logged('The end of an account', () => this.end(account))
    return Object.hasOwn(this.data.accounts, name) ? this.data.accounts[name] : undefined
  }

  /** With its roles in all zones. */
  private end(account: Account): void {
    const { name, roles: gone = [] } = account
    this.leaving.delete(account)
    // Nobody may have entered their zones yet, or not today: what others have of the last day must not go with them.
    for (const { zone } of gone) beginWorldDay(this.world(zone))
    account.roles = []
    delete this.data.accounts[name]
    this.rolesByZone.clear()
    this.changed()
    for (const role of gone) tellFeatures('deleted', role)
  }
}
