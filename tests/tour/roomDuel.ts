import { roomOf } from '../../server/matches/rooms'
import { Duelist } from '../play/Duelist'
import { taps } from '../play/social'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const guest = await game.openAnother()
  await guest.logInAsVeteran('Guest')
  await guest.reachHome()
  await Promise.all([
    taps(game, 'pvpModerl', 'btn_friend', 'btn_create'),
    taps(guest, 'pvpModerl', 'btn_friend', 'btn_join'),
  ])
  await game.until('a room', () => roomOf(game.onServer.role))
  await guest.write('txt_roomID', roomOf(game.onServer.role)!.roomID)
  await taps(guest, 'ViewJoinRoom > btn_join')
  await guest.see('random_dice_me')
  await guest.seeNo('ViewGameSubloading')
  await guest.tap('btn_giveup')
  await new Duelist(guest).confirm('ViewAlert')
  await station('won', 'ViewPvpEndDuel', 2500)
}) satisfies Tour
