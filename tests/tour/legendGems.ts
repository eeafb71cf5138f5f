/*
 * Raises a legend gem by a star, looks through the materials and both trades, then searches for a
 * battle and gives it up to show the gems at its end.
 */
import { legendGems } from '../../content/legendGems'
import { Duelist } from '../play/Duelist'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('list_hero_cultivate_main')
  await game.tap('tab_gems')
  // Index 2 is the third gem of the content list, so reordering that list changes which gem is
  // tapped.
  await game.tap(`gem_${legendGems[2].id}`)
  await station('gem', 'ViewLegendStoneUpgrade')
  await game.tap('btn_awaken')
  await station('star', 'ViewLegendStoneResult')
  await game.tap('btn_ensure')
  await game.seeNo('ViewLegendStoneResult')
  await game.tap('btn_set')
  await game.wait(500)
  await game.tap('tab_missing')
  await station('tab', 'list_stone')
  await game.tap('btn_info')
  await station('materials', 'list_materials_base')
  // Both trades open the same view. The info button is tapped again after each one, which brings
  // the second round to the state the first began in.
  for (const [button, name] of [
    ['btn_resolve', 'spare shards'],
    ['btn_synth', 'finer dust'],
  ]) {
    await game.tap(button)
    await station(name, 'ViewLegendStoneTrade')
    await game.tap('ViewLegendStoneTrade > btn_close')
    await game.seeNo('ViewLegendStoneTrade')
    await game.tap('btn_info')
  }
  await game.tap('btn_pvp')
  await new Duelist(game).search()
  await station('players', 'item_player_me', 100)
  // The loading view has to be gone before giving up, since the battle's own buttons are needed
  // for that.
  await game.seeNo('ViewGameSubloading')
  await new Duelist(game).giveUp()
  await station('end', 'item_stone', 3000)
}) satisfies Tour
