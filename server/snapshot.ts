import { clock } from '@/engine/clock'
import type { Data } from './dataFile'
import type { Role } from './roles'

// The data file's text. A zone of hundreds has megabytes, and nobody is served while text is made: so it is made bit by bit.
// A text can't be longer than 512 MB, which is no reason to lose what is in the file: so each account and each scene stands in
// a line of its own, and is read by itself.

/** So long others wait for the next bit. */
const BIT_MS = 10

/** `text` is that of an object that has other fields. */
const openWith = (text: string, name: string): string => `${text.slice(0, -1)},"${name}":`

/** Tells of one moment, though roles go on: what is about to change before its turn is copied first. */
export class Snapshot {
  private readonly start: string
  private readonly scenes: readonly [name: string, text: string][]
  private readonly accounts: readonly { start: string; roles: readonly Role[] }[]
  /** Of each role whose turn is still to come: what may have changed since, as it was, by name. */
  private readonly held: Map<object, Record<string, unknown>>

  constructor({ accounts, scenes = {}, ...others }: Data) {
    this.start = `${openWith(JSON.stringify(others), 'scenes')}{`
    this.scenes = Object.entries(scenes)
    this.accounts = Object.entries(accounts).map(([name, { roles = [], ...account }]) => ({
      start: `${JSON.stringify(name)}:${openWith(JSON.stringify(account), 'roles')}[`,
      roles,
    }))
    this.held = new Map(this.accounts.flatMap(({ roles }) => roles).map(role => [role, {}]))
  }

  /** To be called before anything changes in what a role keeps under this name. Lists of players ask it of all roles. */
  hold(role: object, name: string): void {
    const held = this.held.get(role)
    if (held && !(name in held)) held[name] = structuredClone((role as Role).kept[name])
  }

  *bits(): Generator<string> {
    let [bit, begun] = [this.start, clock.now()]
    for (const text of this.texts()) {
      bit += text
      if (clock.now() - begun < BIT_MS) continue
      yield bit
      ;[bit, begun] = ['', clock.now()]
    }
    yield `${bit}\n}}`
  }

  private *texts(): Generator<string> {
    for (const [at, scene] of this.scenes.entries())
      yield `${at ? ',' : ''}\n${scene.map(text => JSON.stringify(text)).join(':')}`
    yield '\n},"accounts":{'
    for (const [at, { start, roles }] of this.accounts.entries()) {
      yield `${at ? ',' : ''}\n${start}`
      for (const [place, role] of roles.entries()) yield `${place ? ',' : ''}${this.textOf(role)}`
      yield ']}'
    }
  }

  private textOf(role: Role): string {
    const held = this.held.get(role)
    this.held.delete(role)
    return JSON.stringify({ ...role, kept: { ...role.kept, ...held } })
  }
}

/**
 * Files of older versions are all in one line, and whoever has looked into one may have saved it in other lines: what has no
 * line of its own is read with the rest.
 */
export function readSnapshot(file: Buffer): unknown {
  const frame: string[] = []
  const lists: [name: string, value: unknown][][] = []
  for (let [start, end] = [0, 0]; start < file.length; start = end + 1) {
    end = file.indexOf('\n', start)
    if (end < 0) end = file.length
    const line = file.toString('utf8', start, end)
    if (line.startsWith('"')) lists.at(-1)!.push(...Object.entries(JSON.parse(`{${line.replace(/,$/, '')}}`)))
    else {
      frame.push(line)
      lists.push([])
    }
  }
  const data = JSON.parse(frame.join(''))
  const [scenes, accounts] = lists.map(entries => entries.length > 0 && Object.fromEntries(entries))
  return { ...data, ...(scenes && { scenes }), ...(accounts && { accounts }) }
}
