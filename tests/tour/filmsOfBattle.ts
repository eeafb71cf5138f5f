import { playerSkills } from '../../content/gear/playerSkills'
import { Director, fullBoard, team } from '../play/Director'
import { Duelist } from '../play/Duelist'
import type { Tour } from '../play/Tour'

// What a player does in a battle, five pictures each: it must be understood without a word.

export default (async (game, station) => {
  const duelist = new Duelist(game)
  const director = new Director(game, station)
  duelist.disarmNextRobot()
  await duelist.findBattle()
  await director.setLives(100, 100)
  await duelist.skip(4000)
  await game.wait(2500)

  for (const stars of [1, 4, 5, 6]) {
    await director.arrange([...team, [3, 3, stars], [4, 3, stars]])
    const merge = () => game.drag('ItemTower_3', 'ItemTower_4')
    await director.film(`merge to ${stars + 1}`, merge, 100, 250, 450, 900)
  }

  await director.arrange(team)
  await director.setEnergy(500)
  await game.wait(200)
  await director.film('summon', 'random_dice_me', 100, 250, 450, 900)

  await director.arrange(fullBoard)
  await game.wait(200)
  await director.film('full board', 'random_dice_me', 100, 350, 600, 900)

  await director.arrange(team)
  await duelist.skip(8000)
  for (const skill of ['meteors', 'frenzy'] as const) {
    await director.letCome(1, 300)
    await director.giveSkill(playerSkills[skill].id)
    await director.film(skill, 'item_play_skill_me', 100, 400, 600, 1000)
  }
}) satisfies Tour
