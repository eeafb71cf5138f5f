import { clock } from '@/engine/clock'
import type { Data } from './accounts'
import type { Role } from './roles'

// The data file's text. A zone of hundreds has megabytes, and nobody is served while text is made: so it is made bit by bit.

/** So long others wait for the next bit. */
const BIT_MS = 10

/** `text` is that of an object that has other fields. */
const openWith = (text: string, name: string): string => `${text.slice(0, -1)},"${name}":`

/** Tells of one moment, though roles go on: what is about to change before its turn is written down first. */
export class Snapshot {
  private readonly start: string
  private readonly accounts: readonly { start: string; roles: readonly Role[] }[]
  private readonly unwritten: Set<object>
  private readonly texts = new Map<Role, string>()

  constructor({ accounts, ...others }: Data) {
    this.start = `${openWith(JSON.stringify(others), 'accounts')}{`
    this.accounts = Object.entries(accounts).map(([name, { roles = [], ...account }]) => ({
      start: `${JSON.stringify(name)}:${openWith(JSON.stringify(account), 'roles')}[`,
      roles,
    }))
    this.unwritten = new Set(this.accounts.flatMap(({ roles }) => roles))
  }

  /** To be called before anything changes in a role. */
  hold(role: object): void {
    if (this.unwritten.delete(role)) this.texts.set(role as Role, JSON.stringify(role))
  }

  *bits(): Generator<string> {
    let [bit, begun] = [this.start, clock.now()]
    for (const [at, { start, roles }] of this.accounts.entries()) {
      bit += `${at ? ',' : ''}${start}`
      for (const [place, role] of roles.entries()) {
        this.hold(role)
        bit += `${place ? ',' : ''}${this.texts.get(role)}`
        this.texts.delete(role)
        if (clock.now() - begun < BIT_MS) continue
        yield bit
        ;[bit, begun] = ['', clock.now()]
      }
      bit += ']}'
    }
    yield `${bit}}}`
  }
}
