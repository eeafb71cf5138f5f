import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { chests } from '../../content/chests'
import { allHeroes } from '../../content/heroes'
import { item } from '../../content/rows'
import { setAttribute } from '../../server/attributes'
import { countOf, give, take } from '../../server/bag'
import { Duelist } from '../play/Duelist'
import { film } from '../play/film'
import type { Tour } from '../play/Tour'

// How a battle ends and a rank is gained, how a new hero comes, and how prizes fly to their counters.

/** A little below a step of the ladder. */
const ALMOST_RISEN = 185

export default (async (game, station) => {
  const { role } = game.onServer
  const duelist = new Duelist(game)
  const lastBlow = async (): Promise<void> => {
    await game.inBattle(({ VOPveControl }) => {
      const { m_playerInfoMe: me, m_playerInfoOther: robot } = VOPveControl.getInstance()
      me.hp = 1000
      robot.hp = 1
    })
    while (!(await duelist.glance()).isOver) await duelist.skip(1000)
  }

  setAttribute(role, Attr.ROLE_ATTR_SCORE, ALMOST_RISEN)
  duelist.disarmNextRobot()
  await duelist.findBattle()
  await film(game, station, 'last blow', lastBlow, [50, 250, 400, 600, 900, 1900, 2500, 3000, 3600])
  await duelist.goHome()

  for (const { id } of allHeroes) take(role, [item(id, countOf(role, id))])
  const chest = async (): Promise<void> => give(role, [item(chests.wooden.id)])
  await film(game, station, 'new hero', chest, [1500, 1700, 1900, 2000, 2100, 2300])
  await game.tap('btn_skip')
  const confirm = 'ViewOpenCompensateRewardInfo > btn_confirm'
  await film(game, station, 'prizes fly', confirm, [100, 300, 500, 700, 800, 900, 1100])
}) satisfies Tour
