import { expect, test } from 'vitest'
import { word } from '@/globals/word'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { buyExchange } from '@/modules/mall/purchases'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ClosetGood, fashions } from '../content/fashions'
import { soldPartners } from '../content/partners'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { outfitOf } from '../server/closet'
import { profileOf } from '../server/profiles'
import { oneVeteran } from './play/oneVeteran'

const visit = oneVeteran()
const { tap, role, lastHint, takeRewards } = visit

const piece = (suit: number, position: number) =>
  fashions.find(one => one.suit === suit && one.position === position)!.id
const offerOf = (id: number) => 825021 + fashions.findIndex(one => one.id === id)
const TOP_HAT = piece(3, 1)
const store = VORoleClosetControl.getInstance

test('two quick taps wear a fashion, or take it off; on two different ones they only show the second', async () => {
  const { game } = visit
  await tap('list_hero_cultivate_main', 'btn_closet')
  await game.tap(`fashion_${piece(2, 1)}`)
  await tap(`fashion_${TOP_HAT}`)
  await game.wait(500)
  await game.see('ViewRoleEquipmentInfo', '礼帽')
  await tap('ViewRoleEquipmentInfo > btn_close')
  expect(outfitOf(role())[1]).toBeUndefined()

  await game.tap(`fashion_${TOP_HAT}`)
  await tap(`fashion_${TOP_HAT}`)
  expect(await game.sees('ViewRoleEquipmentInfo')).toBe(false)
  expect(profileOf(role()).fashionShow!.values[0].fashionShowIndex!.getObj(1)).toEqual({ fashionID: TOP_HAT })

  await game.tap('ItemEquipment3')
  await tap('ItemEquipment3')
  expect(outfitOf(role())[3]).toBeUndefined()
  // Slot 2 was never filled; who has emptied one on purpose isn't called to it for ever.
  expect([2, 3].map(position => store().isBare(position))).toEqual([true, false])
})

test('levels take thread and bring charm, up to the last one', async () => {
  const before = store().charm
  await tap('ItemEquipment1')
  await visit.game.wait(500)
  for (let level = 1; level < 5; level++) await tap('btn_upgrade', 'ViewRoleEquipmentUpGrade')
  expect([store().charm - before, countOf(role(), ClosetGood.thread)]).toEqual([80, 0])
  expect(await visit.game.sees('btn_upgrade')).toBe(false)
  await tap('ViewRoleEquipmentInfo > btn_close')
})

test('the shop sells a fashion once, and only to who has the charm for it', async () => {
  const [goggles, dove] = [piece(2, 2), piece(3, 6)]
  const before = store().charm
  await tap('filter_6', 'btn_shop', 'tab_fashions', `good_${offerOf(dove)} > btn_cost`)
  expect(lastHint()).toBe('closet_needs_charm')
  // The finest that can be had stands first.
  await visit.game.see('list_equipment > txt_name#0', word(`item_name_${piece(2, 6)}`))
  buyExchange(offerOf(dove))
  await visit.game.wait(500)
  expect(countOf(role(), dove)).toBe(0)

  await tap(`good_${offerOf(goggles)} > btn_cost`, 'btn_type')
  await takeRewards()
  expect([countOf(role(), goggles), countOf(role(), ClosetGood.button), store().charm - before]).toEqual([
    1, 110, 15,
  ])
})

test('who buys for a slot that is still closed reads so, and what the fashion gives all the same', async () => {
  const best = attribute(role(), Attr.ROLE_ATTR_MAX_SCORE)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, 199)
  await tap(`good_${offerOf(piece(2, 4))} > btn_cost`)
  for (const text of [word('common_score_open', 200), word('closet_charm', 15)])
    await visit.game.see('ViewMallBuy > txt_info', text)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, best)
  await tap('ViewMallBuy > btn_close')
})

test('the shop tells who comes along in place of a partner, and sells one more until it can rise no further', async () => {
  const [lesser, best] = soldPartners
  give(role(), [item(best.id)])
  await tap('tab_weekly', 'good_843011 > btn_cost')
  await visit.game.see('ViewMallBuy > txt_info', word(`item_name_${best.id}`))
  await tap('ViewMallBuy > btn_close', 'good_843012 > btn_cost')
  await visit.game.see('ViewMallBuy > txt_info', word('partner_carry_gold', 2 * best.finds))
  await tap('ViewMallBuy > btn_close')
  give(role(), [item(lesser.id, 3)])
  await visit.game.see('good_843011 > text_sellout', word('closet_owned'))
  give(role(), [item(ClosetGood.button, 500)])
  buyExchange(843012)
  await takeRewards()
  await visit.game.see('good_843012 > text_sellout', word('closet_owned'))
})

test('the closet lists what was just bought, also if another position was sought before', async () => {
  await tap('ViewFarmShop > btn_close')
  await visit.game.see(`fashion_${piece(2, 2)}`)
})

test('the charm ranking has the player on it', async () => {
  const { game } = visit
  await tap('ViewRoleCloset > btn_close', 'btn_team', 'ViewPatrolMain > btn_rank')
  await game.see('item_me > txt_score', word('closet_charm', store().charm))
})
