/*
 * Plays one session in which a veteran walks through the appearance page, a co-op battle, a mode's
 * team picker, the boutique and the gem tab. All tests share `visit`, so each begins on the page
 * where the one before left the game, and the closing taps at the end of a test belong to what the
 * next one needs. Steps are taken as taps on named parts of panels. Results are read from the
 * panel's text, from the server's role, or from inside the battle.
 */
import { expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { soldPartners } from '../content/partners'
import { seasonBuff } from '../content/seasons'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { wornGem } from '../server/legendGems'
import { Mode, ModePlayer } from './play/ModePlayer'
import { oneVeteran } from './play/oneVeteran'
import { Partner } from './play/Partner'

const visit = oneVeteran()
const { tap, role, takeRewards } = visit

test('the appearance page unfolds where the critical damage comes from', async () => {
  await tap('panel_userInfo', 'btn_head', 'item_prompt')
  // Counts the shares written like "+12.5%". A text without any gives null, which fails the length
  // check too.
  expect((await visit.game.see('list_prompt')).match(/\+[\d.]+%/g)).toHaveLength(7)
  await tap('tab_frame')
  await visit.game.seeNo('list_prompt')
  await tap('ViewRoleHead > btn_close', 'btn_close')
})

test("the season's hero is told of before a co-op battle, and its buff lies over that battle", async () => {
  const { game } = visit
  const partner = new Partner(game)
  await partner.open('ButtonHomeCooperate', 'ViewSelectCooperation')
  await tap('loader_buff')
  await game.see('list_buff', '30%')
  await game.tap('txt_buff_title')
  await game.seeNo('list_buff')
  await partner.confirm('ViewSelectCooperation', 'btn_close')
  await partner.findBattle()
  // The callback gets the battle's own control, so this reads what the battle was set up with. A
  // second scene buff beside the season's would fail as well.
  expect(await game.inBattle(({ VOPveControl }) => VOPveControl.getInstance().setup.sceneBuffs)).toEqual([
    seasonBuff(1),
  ])
  await partner.giveUp()
  await partner.goHome()
})

test("a mode's team gets its gem and reaches its runes from the picker", async () => {
  const player = new ModePlayer(visit.game)
  await player.enter(Mode.hunt)
  await tap('btn_start', 'item_picker > btn_rune', 'btn_all_down', 'ViewAlert > btn_ensure')
  expect(await visit.game.see('ViewRuneStoneMain > itemFightValue')).toBe('0')
  await tap(
    'ViewRuneStoneMain > btn_close',
    'item_picker > item_gem',
    'list_gems > loader_icon#0',
    'btn_equip',
  )
  await player.pick(5)
  const { arrayID } = BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(FightType.huntingRace)!
  // Equipping ends on the server some time after the tap, so its role is polled until the gem lies
  // on the array that belongs to this fight type.
  await visit.game.until('the gem', () => !!wornGem(role(), arrayID))
  await tap('ViewHuntingMatchMain > btn_close')
})

test('the boutique sells a partner, whom the hero page then shows', async () => {
  await tap('btn_heros', 'btn_closet', 'btn_shop', 'good_843011 > btn_cost', 'btn_type')
  await takeRewards()
  expect(countOf(role(), soldPartners[0].id)).toBe(1)
  await tap(
    'ViewFarmShop > btn_close',
    'ViewRoleCloset > btn_close',
    'tab_partners',
    'list_info > loader_icon#2',
  )
  await visit.game.see('ViewPartnerUpgradeInfo', '小鹦鹉')
  await tap('ViewPartnerUpgradeInfo > btn_close')
})

test('the gem tab of who is short of trophies says how it opens, and opens with the lifetime card', async () => {
  const { game } = visit
  // Both scores drop to 1200, under the 1500 that the tab names, so that neither the present nor
  // the highest one meets it.
  for (const score of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE]) setAttribute(role(), score, 1200)
  await game.wait(500)
  await tap('tab_gems')
  await game.see('txt_gem_score', '1500')
  expect(await game.sees('list_stone')).toBe(false)
  // The scores stay at 1200, so the list that appears now is owed to the card alone.
  setAttribute(role(), Attr.ROLE_ATTR_LIFTTIME_CARD, 1)
  await game.see('list_stone')
})
