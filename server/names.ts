import { lookAlike, plain } from '@/utils/typed'

// What neither players nor guilds may be called, because others would take them for somebody else.

/** Whoever runs the game. Also with a number for a letter. */
const STAFF =
  /(?<![a-z])(gm(?![a-z])|system|adm[il1]n|m[o0]derat[o0]r|gamemaster|[o0]ff[il1]c[il1]a[il1])|系[统統]|官方|客服|管理[员員]/i

/** Before each capital that begins a word: "GMAnna" would be a GM, but "Badminton" is no admin. */
const NEW_WORD = /(?<=\p{Ll})(?=\p{Lu})|(?<=\p{Lu})(?=\p{Lu}\p{Ll})/gu

export const passesForStaff = (name: string): boolean => STAFF.test(plain(name).replace(NEW_WORD, ' '))

interface Named {
  readonly name: string
}

/**
 * Whether somebody could pass for one of the others by this name. Some looked alike before that was forbidden: they may
 * still change the capitals of their own names.
 */
export function isTakenName(name: string, others: readonly Named[], own = ''): boolean {
  const isOwn = name.toLowerCase() === own.toLowerCase()
  return others.some(other => (isOwn ? other.name === name : lookAlike(other.name, name)))
}
