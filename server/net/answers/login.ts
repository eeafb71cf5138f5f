import type { Label } from '@/common/opening/openingTexts'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import type { ServerList } from '@/modules/servechoose/vos/serverList'
import { WELCOME_CODE } from '../../../content/giftCodes'
import { attributes } from '../../attributes'
import { now } from '../../time'
import { zones } from '../../zones'
import type { Answer, Call } from '../answers'
import { loginGuest } from '../guests'

const SERVICE = '/gmsys/weblogic/webc/'
/** An `error` that the client names to the player. */
const REFUSED = 2

/** The keys of account and token in each script's query. A real service would ask the channel whether they are good. */
const LOGINS: Record<string, [name: string, token: string]> = {
  'login.php': ['open_id', 'token'],
  'sorbegamelogin.php': ['open_id', 'token'],
  'ktgamelogin.php': ['openId', 'sessionId'],
  'quickgamelogin.php': ['uid', 'token'],
  'harmonygamelogin.php': ['openid', 'authorization_code'],
}

const GROUP: Label = ['全部', 'All']
/** Raised with a new text, which the notice board then opens on once. */
const NOTICE_VERSION = 2
const NOTICE: Label = [
  `[color=#1d4aa8]欢迎来到英雄塔防！[/color]\n召唤英雄，合成更强的英雄，守住你的城堡。每个区都有自己的角色，进度保存在这台服务器上。\n\n见面礼：在设置里输入兑换码[color=#1d4aa8]${WELCOME_CODE}[/color]。`,
  `[color=#1d4aa8]Welcome to Hero Towers![/color]\nSummon heroes, merge them into stronger ones, and hold your castle. You have a separate character on each server.\n\nA gift for you: enter the code [color=#1d4aa8]${WELCOME_CODE}[/color] in the settings.`,
]

const inLanguage = (query: URLSearchParams, [chinese, english]: Label): string =>
  query.get('language') === 'en' ? english : chinese

/** Lets an account in and tells it the zones, which are all on this server, and its roles there. */
function login(call: Call, nameKey: string, tokenKey: string): ServerList {
  const { query, host, accounts } = call
  const [name, token] = [query.get(nameKey), query.get(tokenKey)]
  if (!name || !token) return { error: REFUSED }
  const account = query.has('guest') ? loginGuest(call, name, token) : accounts.login(name, token)
  if (!account) return { error: REFUSED }
  account.isInApp = query.has('systematic')
  if (account.isInApp || query.has('indulge')) account.mayBeMinor = query.get('indulge') === '1'
  const time = String(now())
  const { hostname, port } = new URL(`http://${host}`)
  const address = { serveIP1: hostname, port1: port || '443', serveIP2: hostname, port2: port || '80' }
  const servers = zones.map(({ hasVeterans: _, ...zone }) => {
    const role = accounts.roleOf(account, zone.zoneid)
    const entry = {
      ...zone,
      ...address,
      name: inLanguage(query, zone.name),
      note: inLanguage(query, zone.note),
      groupname: inLanguage(query, GROUP),
    }
    if (!role) return entry
    const rolelevel = attributes(role)[Attr.ROLE_ATTR_LEVEL]
    return { ...entry, rolename: role.name, rolelevel, logintime: role.entered }
  })
  return {
    error: 0,
    accountname: account.name,
    time,
    sign: accounts.sign(account, time),
    sdkID: 0,
    servers,
  }
}

export const answers: Record<string, Answer> = {
  ...Object.fromEntries(
    Object.entries(LOGINS).map(([script, keys]) => [SERVICE + script, (call: Call) => login(call, ...keys)]),
  ),
  // A game on one machine has no community.
  [`${SERVICE}getTapTapJump.php`]: () => '',
  [`${SERVICE}getgamenoticebysdktype.php`]: ({ query }) => ({
    message: inLanguage(query, NOTICE),
    version: NOTICE_VERSION,
  }),
}
