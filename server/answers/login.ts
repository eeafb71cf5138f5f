import { clock } from '@/engine/clock'
import type { Answer } from '../answers'

/** Codes of `error` that the client knows; it names any other to the player. */
const REFUSED = 2

/** A game server that the player can choose. */
export interface ServerEntry {
  zoneid: number
  type: number
  name: string
  groupname: string
  /** Address for pages that came over TLS, and for all others. */
  serveIP1: string
  port1: string
  serveIP2: string
  port2: string
}

export interface LoginReply {
  /** 0: let in. */
  error: number
  accountname?: string
  /** UTC seconds and the signature over it and the name; the game connection asks for both. */
  time?: string
  sign?: string
  sdkID?: number
  servers?: ServerEntry[]
}

/** Lets an account in and tells it the game servers: this one. */
const login: Answer = ({ query, host, accounts }): LoginReply => {
  const [name, token] = [query.get('open_id'), query.get('token')]
  const account = name && token ? accounts.login(name, token) : undefined
  if (!account) return { error: REFUSED }
  const time = String(Math.floor(clock.date() / 1000))
  const { hostname, port } = new URL(`http://${host}`)
  return {
    error: 0,
    accountname: account.name,
    time,
    sign: accounts.sign(account.name, time),
    sdkID: 0,
    servers: [
      {
        zoneid: 1,
        type: 0,
        name: '本机服务器',
        groupname: '本机',
        serveIP1: hostname,
        port1: port || '443',
        serveIP2: hostname,
        port2: port || '80',
      },
    ],
  }
}

export const answers = { '/gmsys/weblogic/webc/login.php': login }
