import type { Frame } from '@/common/net/Frames'
import type { Codec, Message } from '@/common/net/Message'
import { fight } from '@/modules/protocol/fight'
import { login } from '@/modules/protocol/login'
import { role } from '@/modules/protocol/role'
import { allowing } from '../allowance'
import { type Answering, SILENCE } from '../answering'
import { catchUp } from '../days'
import { isLateClaim } from '../heldDays'
import { answerings } from '../messages'
import { noteReply } from '../openPages'
import type { Player } from '../player'
import type { Role } from '../roles'
import { logged } from '../time'
import { Misuse, note } from './misuse'

// What clients ask, and who may ask it.

/** What a client may ask before it has said who it is. */
const ENTRANCES: readonly number[] = [login.Login_Validate.id, fight.Fight_Role_Login.id]
const ofFight = new Set(Object.values(fight).map(({ id }) => id))
const ofBattle = new Set([...ofFight, role.Role_UpLoadRobotFightScene.id])
/** Only battles have much to tell. A long list of anything else would keep the server from all others for too long. */
const MOST_BYTES_AT_HOME = 16 << 10
/** Reading takes its time for each, also for empty ones. The longest honest scene has some 1700. */
const MOST_ROWS = 4000

/**
 * So much a role may ask for, whatever it is: each request may be heard by others, too. Who taps as fast as they can doesn't
 * come near it, nor a client that says at once what its broken line has held back.
 */
const mayRequest = allowing<Role>({ aSecond: 20, atOnce: 1000 })

/** In a fight, what each message may do has a pace of its own. This is for those that do nothing, and are answered all the same. */
const mayTell = allowing<Player>({ aSecond: 300, atOnce: 10_000 })

/** Nobody needs as much to come in. Each reply is kept for a while, and anybody can log in a thousand times. */
const mayKnock = allowing<Player>({ aSecond: 1, atOnce: 100 })

/** Whether a player floods the server. */
export function isFlood(player: Player): boolean {
  if (player.stage !== 'play') return !mayKnock(player)
  if (player.path === '/fight') return !mayTell(player)
  return !!player.chosen && !mayRequest(player.chosen)
}

/** A battle's connection takes nothing else: so nobody plays a role on two. */
const mayAsk = ({ path, account }: Player, id: number): boolean =>
  (path !== '/fight' || ofFight.has(id)) && (!!account || ENTRANCES.includes(id))

/** Answers a message. The client hears of one that has no answer, so that nobody waits for it. */
export function receive(player: Player, { id, body }: Frame): void {
  // A player who was sent away may still have messages under way.
  if (!player.isConnected) return
  const known = mayAsk(player, id) ? answerings.get(id) : undefined
  const isClaim = known && isLateClaim(player, known.message)
  // A message may come between midnight and the server's next look at its clock.
  if (player.isPresent && !isClaim && !player.isDayDue) logged('A new day', () => catchUp(player.role))
  const { asked, reply } = (known && player.onOwnDay(() => answer(player, known, body.subarray(4)))) ?? {}
  const isTold = known && reply && reply !== SILENCE
  if (isTold) player.send(known.message as Message & { reply: Codec }, reply)
  else if (!reply && (!known || known.message.reply)) player.refuse(id)
  const { sequel } = player
  player.sequel = undefined
  if (reply && sequel) logged(`Message ${id}`, () => player.onOwnDay(sequel))
  if (isTold && player.isPresent) logged(`After message ${id}`, () => noteReply(player, known, asked, reply))
}

/** Gives nothing if the message is refused. */
function answer(player: Player, known: Answering, content: Uint8Array) {
  const { message } = known
  try {
    const mayBeLong = player.path === '/fight' ? !!player.account : ofBattle.has(message.id)
    if (content.length > MOST_BYTES_AT_HOME && !mayBeLong) throw new Misuse('It is too long.')
    const asked = read(message, content)
    return { asked, reply: known.answer(asked, player) }
  } catch (error) {
    if (error instanceof Misuse) note(message.id, error)
    else console.error(`Message ${message.id}:`, error)
    return undefined
  }
}

function read({ request }: Message, content: Uint8Array): unknown {
  try {
    return request!.decode(content, MOST_ROWS)
  } catch (error) {
    throw new Misuse(`It cannot be read. ${(error as Error).message}`)
  }
}
