import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import { bestWave } from '../../server/cooperation'
import { did } from '../../server/deeds'
import { tellInformation } from '../../server/information'
import { Partner } from '../play/Partner'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  const partner = new Partner(game)
  const close = (panel: string) => partner.confirm(panel, 'btn_close')
  await partner.open('ButtonHomeCooperate', 'ViewSelectCooperation')
  await game.tap('check_speedup')
  await station('speed-up', 'ViewCoopRecharge')
  await close('ViewCoopRecharge')
  await game.tap('btn_friend')
  await station('menu', 'ViewRoomMain')
  await game.tap('btn_join')
  await station('join', 'ViewJoinRoom')
  await close('ViewJoinRoom')
  await game.tap('pvpModerl')
  await station('versus', 'ViewSelectMatch')
  await game.tap('btn_friend')
  await partner.confirm('ViewRoomMain', 'btn_create')
  await station('room', 'txt_roomID')
  await close('ViewCreateRoom')

  setAttribute(role, Attr.ROLE_ATTR_SCORE, 200)
  await partner.open('pvpModerl', 'ViewSelectMatch')
  await game.tap('btn_championship')
  await station('rookie cup', 'ViewChampionShip')
  await close('ViewChampionShip')
  await close('ViewSelectMatch')

  for (let count = 0; count < 12; count++) did(role, 'fought', { fightType: 1 })
  // Home had asked before these.
  await partner.open('pvpModerl', 'ViewSelectMatch')
  await close('ViewSelectMatch')
  await game.tap('pvpModerl')
  await station('guard', 'list_option')
  await close('ViewGuardQuestion')

  bestWave(role).wave = 0
  tellInformation(role)
  await station('home', 'ButtonHomeCooperate')
  await game.tap('ButtonHomeCooperate')
  await station('slide', 'text_close', 3500)
  await game.tap('text_close')
  await station('boards', 'mark_me')
  await partner.play(40_000)
  await game.until('the bosses', async () => {
    await partner.skip(1000)
    // A later slide stops the battle.
    if (await game.sees('text_close')) await game.tap('text_close')
    return game.sees('progress_boss_me')
  })
  await station('bosses', 'random_dice_me', 300)
}) satisfies Tour
