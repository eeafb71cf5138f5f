import type { Account, Data } from './accounts'
import type { Role } from './roles'
import type { WorldData } from './world'

// The data file's text. Nobody is served while it is made, and a zone of hundreds has megabytes: so what is kept of roles is
// only made anew where somebody has asked for it since, and so may have changed it.

const texts = new WeakMap<object, string>()

/** To be called whenever data are given away. Who gets them changes them at once, and asks again later. */
export const mayChange = (data: object): void => void texts.delete(data)

function textOfKept(data: object): string {
  const text = texts.get(data) ?? JSON.stringify(data)
  texts.set(data, text)
  return text
}

const record = (texts: readonly (readonly [string, string])[]): string =>
  `{${texts.map(([name, text]) => `${JSON.stringify(name)}:${text}`).join()}}`

/** `text` is that of an object that has other fields. */
const withField = (text: string, name: string, value: string): string =>
  `${text.slice(0, -1)},"${name}":${value}}`

export function textOfRole({ kept, ...role }: Role): string {
  const parts = Object.entries(kept).map(([name, data]) => [name, textOfKept(data as object)] as const)
  return withField(JSON.stringify(role), 'kept', record(parts))
}

const textOfRoles = (roles: readonly Role[]): string => `[${roles.map(textOfRole).join()}]`

const textOfAccount = ({ roles = [], ...account }: Account): string =>
  withField(JSON.stringify(account), 'roles', textOfRoles(roles))

function textOfWorld({ residents, ...world }: WorldData): string {
  const text = JSON.stringify(world)
  return residents ? withField(text, 'residents', textOfRoles(residents)) : text
}

export function textOf({ accounts, worlds = {}, ...data }: Data): string {
  const byName = Object.entries(accounts).map(([name, account]) => [name, textOfAccount(account)] as const)
  const byZone = Object.entries(worlds).map(([zone, world]) => [zone, textOfWorld(world)] as const)
  return withField(withField(JSON.stringify(data), 'accounts', record(byName)), 'worlds', record(byZone))
}
