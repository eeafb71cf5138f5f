import { playerSkills } from '../../content/gear/playerSkills'
import { attributesOf, trainers } from '../../content/gear/trainers'
import { bosses } from '../../content/skeletons/bosses'
import { againstRobot, withGear } from '../../tools/battle/setups'
import type { Tour } from '../play/Tour'

const gear = {
  pveFunctions: [playerSkills.minefield.id, trainers.miner.id],
  trainerData: attributesOf(trainers.miner),
}

export default (async (game, station) => {
  const setup = againstRobot(3)
  const [own, other] = setup.players
  await game.enterBattle({ ...setup, players: [withGear(own, gear), withGear(other, gear)] })
  await station('gauges', 'item_play_skill_me')
  await game.tap('item_play_skill_me')
  await station('not ready yet')
  await game.tap('avatar_1 > progress_trainer_skil_cd')
  await station('the trainer')
  for (let i = 0; i < 4; i++) await game.tap('random_dice_me')
  await game.inBattle(({ BattleLoop }) => {
    while (BattleLoop.getInstance().ticks < 1090) BattleLoop.getInstance().tick()
  })
  await station('skill ready', undefined, 200)
  await game.tap('item_play_skill_me')
  await station('cast', undefined, 600)
  await station('mines and boulder', undefined, 900)
  await game.inBattle(
    ({ PveMonsterControl, VOPveControl }, ids) => {
      // The battle outlasts the boar's fury.
      VOPveControl.getInstance().setPlayerBlood(99, 1)
      for (const [i, id] of ids.entries())
        PveMonsterControl.getInstance().addMonster({
          id,
          homeaway: 1,
          kind: 6,
          hp: 1e6,
          speed: 0,
          distance: 60 + 105 * i,
        })
    },
    Object.values(bosses)
      .slice(3)
      .map(({ id }) => id),
  )
  await station('bosses', undefined, 1800)
  await station('bosses strike', undefined, 2600)
  await game.inBattle(({ PveMonsterControl }, boarId) => {
    for (const { voRole } of PveMonsterControl.getInstance().getMonsterNumVector(1))
      if (voRole.csvMonsterData.id === boarId) voRole.reduceHp(voRole.hp / 2, 1)
  }, bosses.ironBoar.id)
  await station('the boar is furious', undefined, 1500)
}) satisfies Tour
