/*
 * Walks through the small bubbles and pickers around heroes, bonuses and gems, with a pause after
 * each tap. Most of the path is chains of taps that end at a station, so a chain must leave open
 * the view its next one starts from. The last step changes the role's scores on the server to
 * reach the locked gems.
 */
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import { Mode, ModePlayer } from '../play/ModePlayer'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const tap = async (...things: (string | [number, number])[]) => {
    for (const thing of things) {
      await game.tap(thing)
      await game.wait(800)
    }
  }
  const [middle] = await game.placeOf('root')
  // A bare point on the page's middle line, tapped where a bubble is to go away without a button
  // of its own.
  const BESIDE: [number, number] = [middle, 1000]
  await tap('panel_userInfo', 'btn_head', 'item_prompt')
  await station('bonus', 'list_prompt')
  await tap('ViewRoleHead > btn_close', 'btn_close', 'ButtonHomeCooperate', 'loader_buff')
  await station('season buff', 'list_buff')
  await tap(BESIDE, 'ViewSelectCooperation > btn_close')
  await tap('list_hero_cultivate_main')
  await game.see('list_have_hero')
  await tap('item_list_hero > slot_1', 'btn_information', 'btn_professional')
  await station('job', 'item_job')
  await tap(BESIDE, 'btn_close', 'tab_gems')
  await station('gems', 'list_stone')
  await new ModePlayer(game).enter(Mode.hunt)
  await tap('btn_start', 'ViewCommonChooseHeroNew > list_hero > loader_hero#0')
  await station('picker', 'item_picker')
  await tap('item_picker > item_gem', 'list_gems > loader_icon#0')
  await station('gem picker', 'list_gems')
  await tap('btn_equip', 'ViewCommonChooseHeroNew > btn_close')
  // Leaving the hero chooser after equipping a gem raises this alert, which has to be answered
  // before the hunting page can be closed.
  await station('picker unsaved', 'ViewAlert')
  await tap('ViewAlert > btn_ensure', 'ViewHuntingMatchMain > btn_close')
  await tap('btn_heros', 'tab_gems')
  // Both the current and the highest score are set to 1200, so the two agree.
  for (const score of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE])
    setAttribute(game.onServer.role, score, 1200)
  await station('gems locked', 'btn_jump_lifeCard')
}) satisfies Tour
