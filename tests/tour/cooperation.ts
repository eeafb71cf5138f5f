/*
 * Plays a co-op battle with a partner through the treasure wave to its end, then tours the menus
 * around co-op: limit challenge, championship, mop-up, room and log. The battle is hurried along
 * by jumping waves and skipping time. Afterwards the server role is changed directly and the
 * client is told, so that pages open with progress already made.
 */
import { limitChallenge } from '../../content/events/limitChallenge'
import { legendGems } from '../../content/legendGems'
import { item } from '../../content/rows'
import { firstWins } from '../../content/tables/cooperation'
import { give } from '../../server/bag'
import { did } from '../../server/deeds'
import { startEvent } from '../../server/events/course'
import { tellInformation } from '../../server/information'
import { wearGem } from '../../server/legendGems'
import { takeAll } from '../../server/prizes'
import { taskPrizes, tellTasks } from '../../server/tasks'
import { Partner } from '../play/Partner'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const partner = new Partner(game)
  const close = (panel: string) => partner.confirm(panel, 'btn_close')
  const gem = legendGems.find(({ worn }) => worn)!
  give(game.onServer.role, [item(gem.id, 1)])
  wearGem(game.onServer.role, 1, gem.id)
  await partner.findBattle()
  await partner.play(68_000)
  await station('battle', 'random_dice_me')
  await game.inBattle(({ PveWaveControl }) => {
    const waves = PveWaveControl.getInstance()
    // A jump never lands on a multiple of five: from wave 13 it goes to 14, but from wave 14 it
    // goes to 16 instead of 15.
    const next = waves.getWave() + 1
    waves.setPVEInfoJumpUnit(next % 5 ? next : next + 1)
  })
  // Skips half a second at a time until the treasure wave's words appear, so the picture right
  // after, taken without waiting, still shows them.
  await game.until('the treasure', async () => {
    await partner.skip(500)
    return game.sees(game.word('coop_treasure_wave'))
  })
  await station('treasure', undefined, 0)
  await partner.skip(6000)
  await station('moneybags', undefined, 300)
  await partner.giveUp()
  await station('end', 'ViewPvpEndCoopration > btn_ensure')
  await partner.goHome()

  startEvent(game.onServer.role, limitChallenge.clientType)
  // Wave 24 is told before the menu opens, for the first picture of it.
  did(game.onServer.role, 'reachedWave', { fightType: 2, count: 24 })
  tellInformation(game.onServer.role)
  await game.tap('ButtonHomeCooperate')
  await station('co-op', 'ViewSelectCooperation')
  // Reaching wave 30 and taking the first-win prizes both happen while the menu is open. The
  // client learns of them from the two `tell` calls, and the words awaited next must appear in
  // that same view.
  did(game.onServer.role, 'reachedWave', { fightType: 2, count: 30 })
  takeAll(
    taskPrizes(
      game.onServer.role,
      firstWins.rows.map(({ id }) => Number(id)),
    ),
  )
  tellTasks(game.onServer.role)
  tellInformation(game.onServer.role)
  await game.see('ViewSelectCooperation', game.word('coop_limit_challenge'))
  await station('limit challenge')
  await game.tap('mask_award')
  await station('championship', 'ViewChampionShip')
  await game.tap('btn_help')
  await station('rank rewards', 'ViewChampionShipHelp')
  await close('ViewChampionShipHelp')
  await close('ViewChampionShip')
  await game.tap('btn_mop_up')
  await station('mop-up', 'ViewMopUp')
  await game.tap('btn_consume_props')
  await station('mopped up', 'ViewOpenMopUpRewardInfo')
  // The rewards lie over the mop-up panel, so they are confirmed before it is closed.
  await partner.confirm('ViewOpenMopUpRewardInfo')
  await close('ViewMopUp')
  await game.tap('btn_friend')
  await partner.confirm('ViewRoomMain', 'btn_create')
  await station('room', 'txt_roomID')
  await close('ViewCreateRoom')

  await game.tap('pvpModerl')
  await station('versus', 'ViewSelectMatch')
  await game.tap('btn_log')
  await game.tap('tab_cooperation')
  await station('log', 'item_me')
}) satisfies Tour
