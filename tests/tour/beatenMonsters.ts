import { Robot } from '../../content/robots'
import { againstRobot, robotBattle } from '../../tools/battle/setups'
import { film } from '../play/film'
import type { Tour } from '../play/Tour'

const MOMENTS = [50, 250, 450, 650, 850]
/** Banners have gone by then, and what was skipped no longer floats about. */
const SETTLED_MS = 4000

/** How a beaten monster flies over to the other path: to the rival's, to the player's, and in a later wave. */
export default (async (game, station) => {
  const untilOneIsSentTo = (camp: number) => () =>
    game.inBattle(({ BattleLoop, PveMonsterControl }, to) => {
      const sent = () =>
        PveMonsterControl.getInstance()
          .getMonsterVectorByType()
          .filter(({ voRole }) => voRole.campId === to && Math.floor(voRole.gid / 10_000) % 10 === 3).length
      for (const before = sent(); sent() <= before; ) BattleLoop.getInstance().tick()
    }, camp)

  await game.enterBattle(againstRobot(7, undefined, Robot.easy))
  await game.see('random_dice_me')
  await game.inBattle(({ BattleLoop, PlayerActions }) => {
    while (BattleLoop.getInstance().ticks < 60) BattleLoop.getInstance().tick()
    for (let i = 0; i < 3; i++) PlayerActions.getInstance().act({ type: 'summon', camp: 1 })
  })
  await game.wait(SETTLED_MS)
  await film(game, station, 'to the rival', untilOneIsSentTo(2), MOMENTS)
  await film(game, station, 'to the player', untilOneIsSentTo(1), MOMENTS)
  await game.enterBattle(robotBattle(7))
  await game.see('random_dice_me')
  await game.inBattle(({ BattleLoop, PveWaveControl }) => {
    while (PveWaveControl.getInstance().getWave() < 3) BattleLoop.getInstance().tick()
  })
  await game.wait(SETTLED_MS)
  await film(game, station, 'later', untilOneIsSentTo(2), MOMENTS)
}) satisfies Tour
