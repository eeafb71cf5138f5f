import { bosses } from '../../content/skeletons/bosses'
import { monsters } from '../../content/skeletons/monsters'
import { againstRobot } from '../../tools/battle/setups'
import type { Tour } from '../play/Tour'

const idsOf = (looks: Record<string, { id: number }>) => Object.values(looks).map(({ id }) => id)
const bossIds = idsOf(bosses)
/** As many as have room on the path. */
const groups = [idsOf(monsters), ...[0, 4, 8].map(at => bossIds.slice(at, at + 4))]

/** All monsters and bosses, as a player sees them. */
export default (async (game, station) => {
  for (const ids of groups) {
    await game.enterBattle(againstRobot(7))
    await game.see('random_dice_me')
    await game.inBattle(({ BattleLoop, PveMonsterControl }, crowd) => {
      while (BattleLoop.getInstance().ticks < 60) BattleLoop.getInstance().tick()
      for (const [i, id] of crowd.entries())
        PveMonsterControl.getInstance().addMonster({
          id,
          homeaway: 1,
          kind: 6,
          hp: 1e6,
          speed: 12,
          distance: 60 + (1000 / crowd.length) * i,
        })
    }, ids)
    await station('parade', undefined, 2500)
  }
}) satisfies Tour
