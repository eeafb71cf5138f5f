/*
 * Visits the closet, a fashion's upgrade, the previews, the shop and the team's patrol, with a
 * picture at each.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  // Pauses 600 ms after every tap, so the next name is looked up once the panel has had time to
  // change.
  const tap = async (...names: string[]) => {
    for (const name of names) {
      await game.tap(name)
      await game.wait(600)
    }
  }
  await tap('list_hero_cultivate_main', 'btn_closet', 'fashion_625831')
  await station('fashion', 'ViewRoleEquipmentInfo')
  await tap('btn_upgrade')
  await station('level', 'ViewRoleEquipmentUpGrade')
  await tap('ViewRoleEquipmentUpGrade', 'btn_use_equipment')
  await station('closet', 'ViewRoleCloset')
  await tap('btn_preview')
  await station('suits', 'list_suit')
  await tap('tab_singles')
  await station('pieces', 'list_suit')
  await tap('ViewRoleClosetPreview > btn_close', 'btn_shop')
  await station('weekly', 'ViewFarmShop')
  await tap('tab_fashions')
  await station('fashions', 'ViewFarmShop')
  // The companion is sold under the weekly tab, hence the switch back.
  await tap('tab_weekly', 'good_843011 > btn_cost')
  await station('companion', 'ViewMallBuy')
  await tap('ViewMallBuy > btn_close', 'ViewFarmShop > btn_close', 'ViewRoleCloset > btn_close', 'btn_team')
  await station('patrol', 'item_avatar')
}) satisfies Tour
