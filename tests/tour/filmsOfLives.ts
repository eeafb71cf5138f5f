import { Director, team } from '../play/Director'
import { Duelist } from '../play/Duelist'
import { Mode, ModePlayer } from '../play/ModePlayer'
import { Partner } from '../play/Partner'
import type { Tour } from '../play/Tour'

// What happens to a player in a battle, five pictures each: it must be understood without a word.

export default (async (game, station) => {
  const duelist = new Duelist(game)
  const director = new Director(game, station)
  const enter = async (): Promise<void> => {
    duelist.disarmNextRobot()
    await duelist.findBattle()
    await director.setLives(100, 100)
    await director.arrange(team)
  }

  await enter()
  await director.letCome(2)
  await director.setLives(100, 3)
  await director.film('rival loses a life', () => director.loseLife(2), 150, 400, 650, 1000)

  await director.setLives(100, 100)
  await director.letBossCome()
  await director.film('boss falls', () => director.fellBoss(), 150, 450, 700, 1000)

  await duelist.giveUp()
  await duelist.goHome()

  await enter()
  await director.letCome(1)
  await director.setLives(3, 100)
  await director.film('lost life', () => director.loseLife(1), 150, 1200, 2200, 3050)

  await director.setLives(100, 100)
  await director.skip(4000)
  await director.letCome(1)
  await director.setLives(1, 100)
  await director.film('last heart', async () => {}, 50, 150, 300, 600)
  await director.film('own last blow', () => director.loseLife(1), 200, 500, 800, 1300)
  await duelist.goHome()

  await enter()
  await director.letCome(2)
  await director.setLives(100, 1)
  await director.film("rival's last blow", () => director.loseLife(2), 200, 500, 800, 1300)
  await duelist.goHome()

  const partner = new Partner(game)
  await partner.findBattle()
  await director.letCome(1)
  await director.film("partners' last blow", () => director.loseLife(1), 200, 500, 800, 1300)
  await partner.goHome()

  await partner.findBattle()
  await director.film('partners hold out', () => director.endLastWave(), 200, 500, 800, 1300)
  await partner.goHome()

  const hunter = new ModePlayer(game)
  await hunter.enter(Mode.bounty)
  await hunter.startBy('btn_match', 'tab_easy', 'btn_enter')
  await director.film('great boss falls', () => director.fellGreatBoss(), 100, 300, 600, 1000)
}) satisfies Tour
