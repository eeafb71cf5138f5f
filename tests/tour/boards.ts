/*
 * Fights one battle on each board from the third on, giving up after the picture. The board's id
 * is set as a role attribute before the battle is sought, so that the battle opens on it.
 */
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { boards } from '../../content/boards'
import { setAttribute } from '../../server/attributes'
import { Duelist } from '../play/Duelist'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const duelist = new Duelist(game)
  for (const { id, name } of boards.slice(2)) {
    setAttribute(game.onServer.role, Attr.ROLE_ATTR_MAPSKINID, id)
    await duelist.findBattle()
    await station(name, 'random_dice_me', 2500)
    await duelist.giveUp()
    await duelist.goHome()
  }
}) satisfies Tour
