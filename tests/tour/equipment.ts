/*
 * Goes through a hero's equipment step by step: dressing the team, wearing, strengthening,
 * forging, resetting and changing pieces, then relics up to the armoury. Each step uses what the
 * one before left on screen, and inner panels are closed before a button beneath them is tapped.
 */
import { tellMythic, treasures, weekData } from '../../server/mythicPlus'
import { takeAll } from '../../server/prizes'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await tap(game, 'list_hero_cultivate_main', 'btn_equip_up')
  await station('team dressed', 'btn_equip_down')
  await tap(game, 'btn_equip_bag')
  await station('bag', 'ViewHeroEquipBag')
  await tap(game, 'ViewHeroEquipBag > btn_close', 'btn_sort', 'hero_115', 'tab_equip', 'btn_wear')
  await station('positions', 'btn_suit')
  await tap(game, 'btn_suit')
  await station('suit', 'ViewEquipSuitTips')
  const [middle] = await game.placeOf('root')
  // This panel is dismissed by a tap at a bare point, centred across and at height 200. Waiting
  // until it is gone keeps the next tap from landing on it.
  await game.tap([middle, 200])
  await game.seeNo('ViewEquipSuitTips')
  await tap(game, 'position_1')
  await station('piece', 'ViewHeroEquipInfo')
  await tap(game, 'btn_strong', 'btn_auto', 'btn_auto', 'piece_622401')
  await station('strengthen', 'ViewHeroEquipStrong')
  await tap(game, 'ViewHeroEquipStrong > btn_strong', 'ViewHeroEquipStrong > btn_close', 'btn_forge')
  await station('forge', 'ViewHeroEquipForgeStar')
  // The same piece is tapped in both lists: once as the one to forge, once among the copies to
  // choose from.
  await tap(game, 'list_forge > piece_622521', 'list_forge_choose > piece_622521')
  await station('copies', 'ViewHeroEquipForgeReset')
  await tap(game, 'ViewHeroEquipForgeReset > btn_choose', 'ViewHeroEquipForgeStar > btn_forge')
  await station('forged', 'ViewEquipUpgradeSuccess')
  await tap(game, 'ViewEquipUpgradeSuccess > btn_close', 'ViewHeroEquipForgeStar > btn_close', 'btn_reset')
  await station('reset', 'ViewHeroEquipForgeReset')
  await tap(game, 'ViewHeroEquipForgeReset > btn_close', 'btn_change')
  await station('wear', 'ViewHeroEquipWear')
  await tap(game, 'ViewHeroEquipWear > piece_622501')
  await station('change', 'ViewHeroEquipChange')
  await tap(
    game,
    'btn_cancel',
    'ViewHeroEquipInfo > btn_close',
    'ViewHeroCultivateNewInfo > tab_relics',
    'btn_strengthen',
  )
  await station('relics', 'btn_strengthen')
  // Whoever lacks shards is led to last week's treasures, which hold some, before stones are spent.
  const { role } = game.onServer
  // The treasures are taken on the server and the client is told afterwards, so that it knows of
  // the shards before strengthening is tried again.
  takeAll(treasures(weekData(role)))
  tellMythic(role)
  await tap(game, 'btn_hook', 'btn_strengthen')
  await station('chaos stones', 'ViewEquipmentPopTips')
  // Here the relics tab is opened from outside the hero's panel, which is why that panel closes
  // first.
  await tap(game, 'btn_sure', 'ViewHeroCultivateNewInfo > btn_close', 'tab_relics')
  await station('all relics', 'list_hero')
  await tap(game, 'relics_102')
  await station('relic page', 'ViewEquipmentUpgrade')
  await tap(game, 'btn_get')
  await station('armoury')
}) satisfies Tour
