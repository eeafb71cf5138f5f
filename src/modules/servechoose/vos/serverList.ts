import type { VOServe } from './VOServe'

/** Codes of `error` that the client knows; it names any other to the player. */
export const ListError = { none: 0, announcement: 1, maintenance: 11, closed: 13 } as const

type Zone = 'zoneid' | 'type' | 'state' | 'name' | 'groupname' | 'serveIP1' | 'port1' | 'serveIP2' | 'port2'

/** A zone, and the account's role there if it has one. */
export type ServerEntry = Pick<VOServe, Zone> &
  Partial<Pick<VOServe, 'note' | 'rolename' | 'rolelevel' | 'logintime'>>

/** What the web service says to a login. */
export interface ServerList extends Partial<Pick<VOServe, 'accountname' | 'time' | 'sign' | 'sdkID'>> {
  /** Either is 0 when the account is let in. */
  error?: number
  ret?: number
  servers?: ServerEntry[]
}
