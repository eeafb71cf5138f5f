import { openMatchOf } from '../../server/matches/Match'
import { roomOf } from '../../server/matches/rooms'
import { Duelist } from './Duelist'
import type { Player } from './Player'

async function standOnField(games: readonly Player[]): Promise<void> {
  for (const game of games) {
    await game.see('random_dice_me')
    await game.seeNo('ViewGameSubloading')
  }
}

/** Two who are at home search at the same time, and stand on one field. */
export async function meet(...games: [Player, Player]): Promise<void> {
  for (const game of games) await new Duelist(game).search()
  await standOnField(games)
}

/**
 * One makes a room for a duel, the other comes by its number. However slow the machine, they meet, and none of them has
 * lost before they can play.
 */
export async function meetInRoom(host: Player, guest: Player): Promise<void> {
  for (const game of [host, guest]) await new Duelist(game).openVersus()
  await host.taps('btn_friend', 'btn_create')
  await host.until('a room', () => roomOf(host.onServer.role))
  await guest.taps('btn_friend', 'btn_join')
  await guest.write('txt_roomID', roomOf(host.onServer.role)!.roomID)
  await new Duelist(guest).confirm('ViewJoinRoom', 'btn_join')
  const fight = () => openMatchOf(host.onServer.role)?.fight
  await host.until('the fight', fight)
  fight()!.lives = [1000, 1000]
  await standOnField([host, guest])
}

/** So many taps on the summon button, each of which must bring a piece. */
export async function summon(game: Player, count: number): Promise<void> {
  const duelist = new Duelist(game)
  for (let done = 0; done < count; done++) {
    const before = (await duelist.glance()).pieces.length
    await game.tap('random_dice_me')
    await game.until('the piece', async () => (await duelist.glance()).pieces.length > before)
  }
}

/** The home side and the away side, as this client has them. */
export const boardsOf = (game: Player) =>
  game.inBattle(({ PveTowerControl, VOPveControl }) =>
    [1, 2].map(side => {
      const battle = VOPveControl.getInstance()
      const { camp, hp, sp, random_sp } = battle.getPlayerInfoByCamp(battle.getCampByHomeAway(side))
      const pieces = PveTowerControl.getInstance()
        .getTowerArrayByCamp(camp)
        .map(({ voRole }) => `${voRole.m_voTowerPosition.index}: ${voRole.heroID} ${voRole.mixData.level}`)
      return { lives: hp, energy: sp, summonCost: random_sp, pieces: pieces.sort() }
    }),
  )
