import { EventType } from '@/modules/activitys/EventType'
import { startEvent } from '../../server/events/course'
import { Duelist } from '../play/Duelist'
import { meetInRoom } from '../play/meeting'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  startEvent(game.onServer.role, EventType.starMarket)
  const guest = await game.openAnother()
  await guest.logInAsVeteran('Guest')
  await guest.reachHome()
  await meetInRoom(game, guest)
  await guest.tap('btn_giveup')
  await new Duelist(guest).confirm('ViewAlert')
  await station('won', 'ViewPvpEndDuel', 2500)
}) satisfies Tour
