import { FightType } from '@/modules/battle/base/fightTypes'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { fight } from '@/modules/protocol/fight'
import { item } from '../../content/rows'
import { abstractOf, fighterOf, robotFor } from '../../server/fighters'
import { tallyOf } from '../../server/matches/tallies'
import { tell } from '../../server/roles'
import { int64Of, mapOf } from '../../server/wire'
import { againstRobot } from '../../tools/battle/setups'
import type { Player } from './Player'

/** Its end screen without a guild: a battle is entered without a match, and its verdict is told. */
export async function endForeverResound(game: Player): Promise<void> {
  const { role } = game.onServer
  const type = FightType.foreverResound
  const own = { ...fighterOf(role, tallyOf(role, type)), sociatyName: 'Lionheart' }
  const rival = { ...robotFor(own), sociatyName: 'Night Watch' }
  const sides = {
    winner: { score: 1220, addScore: 20, prize: [item(ItemId.gold, 77)] },
    loser: { score: 1100 },
  }
  await game.enterBattle(againstRobot(1))
  await game.seeNo('ViewGameSubloading')
  tell(role, fight.Role_FightBalance, {
    type,
    bWin: true,
    isNormalFinish: true,
    roleInfo: mapOf([own, rival].map(each => [int64Of(each.id), { roleAbstract: abstractOf(each, type) }])),
    foreverResound: mapOf([[0, sides]]),
  })
  await game.see('ViewPvpEndForeverResound')
}
