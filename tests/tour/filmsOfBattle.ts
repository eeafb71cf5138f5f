import { type Board, Director, fullBoard } from '../play/Director'
import { Duelist } from '../play/Duelist'
import type { Tour } from '../play/Tour'

// What a player does in a battle, five pictures each: it must be understood without a word.

const few: Board = [
  [7, 0, 1],
  [8, 1, 2],
  [13, 2, 1],
]

export default (async (game, station) => {
  const duelist = new Duelist(game)
  const director = new Director(game, station)
  duelist.disarmNextRobot()
  await duelist.findBattle()
  await director.setLives(100, 100)
  await duelist.skip(4000)
  await game.wait(2500)

  for (const stars of [1, 4, 5, 6]) {
    await director.arrange([...few, [3, 3, stars], [4, 3, stars]])
    const merge = () => game.drag('ItemTower_3', 'ItemTower_4')
    await director.film(`merge to ${stars + 1}`, merge, 100, 250, 450, 900)
  }

  await director.arrange(fullBoard(1))
  await director.setEnergy(500)
  await game.wait(200)
  await director.film('full board', 'random_dice_me', 100, 350, 600, 900)

  await duelist.skip(20_000)
  await director.arrange([[1, 0, 1]])
  await director.letCome(1, 260)
  await director.film('skill', 'item_play_skill_me', 50, 300, 600, 1000)
}) satisfies Tour
