import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const tap = async (...things: (string | [number, number])[]) => {
    for (const thing of things) {
      await game.tap(thing)
      await game.wait(800)
    }
  }
  const BESIDE: [number, number] = [320, 1000]
  await tap('panel_userInfo', 'btn_head', 'item_prompt')
  await station('bonus', 'list_prompt')
  await tap('ViewRoleHead > btn_close', 'btn_close', 'ButtonHomeCooperate', 'loader_buff')
  await station('season buff', 'list_buff')
  await tap(BESIDE, 'ViewSelectCooperation > btn_close')
  await tap('list_hero_cultivate_main', 'slot_1', 'btn_information', 'btn_professional')
  await station('job', 'item_job')
  await tap(BESIDE, 'btn_close', 'tab_gems')
  await station('gems', 'list_stone')
  for (const score of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE])
    setAttribute(game.onServer.role, score, 1200)
  await station('gems locked', 'btn_jump_lifeCard')
}) satisfies Tour
