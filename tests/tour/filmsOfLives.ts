import { type Board, Director, fullBoard } from '../play/Director'
import { Duelist } from '../play/Duelist'
import { Partner } from '../play/Partner'
import type { Tour } from '../play/Tour'

// What happens to a player in a battle, five pictures each: it must be understood without a word.

/** Too few to stop a wave. */
const few: Board = [[7, 0, 1]]

export default (async (game, station) => {
  const duelist = new Duelist(game)
  const director = new Director(game, station)
  const enter = async (): Promise<void> => {
    duelist.disarmNextRobot()
    await duelist.findBattle()
    await director.setLives(100, 100)
    await director.arrange(few)
  }

  await enter()
  await director.letBossCome()
  await director.arrange(fullBoard(1))
  await director.film('boss falls', () => director.fellBoss(), 100, 400, 650, 900)

  await director.letCome(2)
  await director.setLives(100, 3)
  await director.film('rival loses a life', () => director.loseLife(2), 150, 400, 700, 1000)

  await duelist.giveUp()
  await duelist.goHome()

  await enter()
  await director.letCome(1)
  await director.setLives(3, 100)
  await director.film('lost life', () => director.loseLife(1), 100, 900, 1900, 2900)
  await director.loseLife(1)
  await director.skip(1500)
  await director.film('last heart', async () => {}, 50, 150, 300, 600)
  await director.film('own last blow', () => director.loseLife(1), 200, 500, 800, 1300)
  await duelist.goHome()

  await enter()
  await director.letCome(2)
  await director.setLives(100, 1)
  await director.film("rival's last blow", () => director.loseLife(2), 200, 500, 800, 1300)
  await duelist.goHome()

  await new Partner(game).findBattle()
  await director.letCome(1)
  await director.film("partners' last blow", () => director.loseLife(1), 200, 500, 800, 1300)
}) satisfies Tour
