import type { Frame } from '@/common/net/Frames'
import type { Codec, Message } from '@/common/net/Message'
import { fight } from '@/modules/protocol/fight'
import { login } from '@/modules/protocol/login'
import { type Answering, Misuse, SILENCE } from '../answering'
import { catchUp } from '../days'
import { isLateClaim } from '../heldDays'
import { answerings } from '../messages'
import { noteReply } from '../openPages'
import type { Player } from '../player'
import { logged } from '../time'

// What clients ask, and who may ask it.

/** What a client may ask before it has said who it is. */
const ENTRANCES: readonly number[] = [login.Login_Validate.id, fight.Fight_Role_Login.id]
const ofFight = new Set(Object.values(fight).map(({ id }) => id))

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
  if (player.isPresent && !isClaim) logged('A new day', () => catchUp(player.role))
  const { asked, reply } = (known && player.onOwnDay(() => answer(player, known, body.subarray(4)))) ?? {}
  if (!reply && (!known || known.message.reply)) player.refuse(id)
  const { sequel } = player
  player.sequel = undefined
  if (reply && sequel) logged(`Message ${id}`, () => player.onOwnDay(sequel))
  if (known && reply && reply !== SILENCE && player.isPresent)
    logged(`After message ${id}`, () => noteReply(player, known, asked, reply))
}

/** Sends the reply. Gives nothing if the message is refused. */
function answer(player: Player, known: Answering, content: Uint8Array) {
  const { message } = known
  try {
    const asked = read(message, content)
    const reply = known.answer(asked, player)
    if (reply && reply !== SILENCE) player.send(message as Message & { reply: Codec }, reply)
    return { asked, reply }
  } catch (error) {
    if (error instanceof Misuse) console.warn(`Message ${message.id}: ${error.message}`)
    else console.error(`Message ${message.id}:`, error)
    return undefined
  }
}

function read({ request }: Message, content: Uint8Array): unknown {
  try {
    return request!.decode(content)
  } catch (error) {
    throw new Misuse(`It cannot be read. ${(error as Error).message}`)
  }
}
