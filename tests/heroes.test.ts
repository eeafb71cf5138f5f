/*
 * Takes a veteran's heroes through line-ups, growth, skins, skills and pickers, then into a battle
 * and a reload. One game serves all tests, and what they do to the role adds up: the early swap
 * puts the dragon in slot 1 and the wizard in slot 2, which later taps on these slots count on,
 * and the battle near the end expects the skin and skills left by the growth tests. Steps are
 * mostly taps and drags; raw messages are sent where the server has to decide by itself. Checks
 * compare the server's bag and line-ups with what the client shows. Tests that bend a hero's level
 * or card count often set them back.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import {
  ExtSource,
  VOPveExtAttributeControl,
} from '@/modules/battle/base/ext_attribute/VOPveExtAttributeControl'
import { ANY } from '@/modules/battle/base/utils/fits'
import type { VOBattleHero } from '@/modules/battle/base/vos/VOBattleHero'
import { editArrayGroup, pickTeam, pickTeams } from '@/modules/common_choose_hero/pickers'
import { amountOf } from '@/modules/herocultivatemain/growth'
import { HeroEntry, openHeroInfo } from '@/modules/herocultivatemain/heroWays'
import { attributesOf } from '@/modules/herocultivatemain/vos/heroAttributes'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { VOHeroCultivateControl } from '@/modules/herocultivatemain/vos/VOHeroCultivateControl'
import { VOHeroSkinControl } from '@/modules/herocultivatemain/vos/VOHeroSkinControl'
import { equippedSkills } from '@/modules/herocultivatemain/vos/VOSuperSkillData'
import { HintControl } from '@/modules/hint/HintControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendHeroCultivate } from '@/modules/protocol/herocultivate'
import { SendRole } from '@/modules/protocol/role'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { skins } from '../content/heroSkins'
import { Good } from '../content/prizes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute, setAttribute } from '../server/attributes'
import { change, countOf, give, stacksOf, take } from '../server/bag'
import { fightValueOf, levelRowOf, trainingOf } from '../server/heroes'
import { lineUpOf, lineUps } from '../server/lineUps'
import { sendMail } from '../server/mailbox'
import { now } from '../server/time'
import { int64Of } from '../server/wire'
import { type OtherGame, reload } from './play/anotherPlayer'
import { Duelist } from './play/Duelist'
import { type NodeGame, veteran } from './play/startGame'
import { takeRewards } from './play/steps'

// A veteran's visit to their heroes: each test goes on where the last one ended.

const WIZARD = 101
const KING = 106
const COMMON = 108
const DRAGON = 115
const MYTH = 150005
const SCROLL = 14
const SILK = settings.item_id_colours.value

/**
 * The spy has no replacement body, so hints still appear as usual while their arguments are
 * recorded.
 */
const hints = vi.spyOn(HintControl.getInstance(), 'hint')
let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

const role = () => game.onServer.role
/**
 * The id has to be in the bag, since a missing stack would be undefined in spite of the `!`. Some
 * tests write to the result in order to change the server's stack.
 */
const stack = (id: number) => stacksOf(role()).find(one => one.id === id)!
const lineUp = (id = 1) => lineUpOf(role(), id)

/**
 * Sets a hero's level and card count on the server without paying for them, then gives the client
 * 200 ms to hear of it.
 */
async function arrange(id: number, level: number, count: number): Promise<void> {
  change(role(), [Object.assign(stack(id), { level, count })])
  await game.wait(200)
}

describe('line-ups', () => {
  test('a tab makes its array the default', async () => {
    await game.taps('list_hero_cultivate_main', 'btn_index4')
    expect(lineUps(role()).chosen).toBe(4)
    // Back to the first array, because `lineUp()` without an id reads that one in the tests that
    // follow.
    await game.taps('btn_index1')
  })

  test('a card that is let go away from the slots changes nothing; on a slot it replaces the hero, who can then be moved', async () => {
    // A copy, since a line-up that is changed in place would otherwise be compared with itself.
    const before = [...lineUp()]
    await game.taps('btn_sort', `hero_${DRAGON}`, 'ViewHeroCultivateNewInfo > btn_use', 'tab_relics')
    // A point away from the slots. The list of heroes coming back shows that the placing has
    // ended.
    await game.drag('coordinates', [320, 900])
    await game.see('list_have_hero')
    expect(lineUp()).toEqual(before)

    await game.taps(`hero_${DRAGON}`)
    await game.see('ViewHeroCultivateNewInfo > btn_use', word('UI_describe_137'))
    await game.tap('ViewHeroCultivateNewInfo > btn_use')
    await game.drag('coordinates', 'slot_2')
    await game.see('list_have_hero')
    // Slots count from 1 and the array from 0, so `slot_2` is index 1. `with` gives a changed copy
    // and leaves `before` as it was.
    expect(lineUp()).toEqual(before.with(1, DRAGON))

    await game.taps('slot_2', 'btn_information')
    // For a hero who already stands in the line-up the same button offers a move, not the wording
    // seen before the card was placed.
    await game.see('ViewHeroCultivateNewInfo > btn_use', word('hero_move'))
    await game.taps('btn_close')
  })

  test('a hero of a team idea waits for its slot with nothing over it', async () => {
    await game.taps(
      'btn_cardgroup',
      'ViewHeroCardGroup > loader_hero#0',
      'ViewHeroCultivateNewInfo > btn_use',
    )
    await game.see('coordinates')
    await game.seeNo('ViewHeroCardGroup')
    await game.drag('coordinates', [320, 900])
    await game.see('list_have_hero')
  })

  test('heroes swap their slots by dragging', async () => {
    await game.drag('slot_2', 'slot_1')
    await game.wait(500)
    // The dragon went to slot 2 beside the wizard in slot 1, so the swap turns [WIZARD, DRAGON]
    // around. Later tests rely on this order.
    expect(lineUp().slice(0, 2)).toEqual([DRAGON, WIZARD])
    expect(await game.see('itemFightValue')).toBe(String(fightValueOf(role(), lineUp(), 1)))
  })

  test('a card that was given its slot by a tap flies there', async () => {
    const CARD = 'slot_5 > item_card'
    await game.taps('slot_3', 'btn_use')
    // Measured before the move, as the place where the card in this slot comes to rest.
    const slot = await game.placeOf(CARD)
    await game.tap('slot_5')
    const heights: number[] = []
    // Twelve looks, 33 ms apart, cover about 400 ms of the flight. The card's y may shrink or stay
    // but not grow, has to start more than 50 beyond the slot's, and must end exactly on it.
    for (let frames = 0; frames < 12; frames++) {
      await game.wait(33)
      heights.push((await game.placeOf(CARD))[1])
    }
    expect(heights).toEqual(heights.toSorted((a, b) => b - a))
    expect(heights[0]).toBeGreaterThan(slot[1] + 50)
    expect(heights.at(-1)).toBe(slot[1])
    await game.drag('slot_5', 'slot_3')
    await game.wait(500)
  })

  test('a hero that is dragged out of the line-up flies back to its slot', async () => {
    const CARD = 'slot_4 > item_card'
    const before = [...lineUp()]
    const home = await game.placeOf(CARD)
    await game.drag('slot_4', [320, 900])
    // About one frame after letting go the card must still be far from home. Without this look, a
    // card that jumped straight back would pass too.
    await game.wait(33)
    expect((await game.placeOf(CARD))[1]).toBeGreaterThan(home[1] + 50)
    await game.wait(500)
    expect([await game.placeOf(CARD), lineUp()]).toEqual([home, before])
  })

  test('the server leaves no gap in a line-up, and no hero in it twice', async () => {
    const before = [...lineUp()]
    // Taking out the first hero would leave a gap, and putting the wizard into slot 5 would have
    // him twice, as he stands in slot 2. Both requests must leave the line-up as it was.
    SendHeroCultivate.__cs__p_role_battlearraydown({ arrayID: 1, arrayIndex: 1 })
    await game.wait(500)
    SendHeroCultivate.__cs__p_role_battlearrayup({
      arrayID: 1,
      arrayIndex: 5,
      itemUUID: heldHero(WIZARD)!.serverData.uuid,
    })
    await game.wait(500)
    expect(lineUp()).toEqual(before)
  })
})

describe('growth', () => {
  test('a double tap buys one level, and the result stays for a moment', async () => {
    await arrange(WIZARD, 3, 100)
    await game.taps('slot_2', 'btn_information')
    const gold = countOf(role(), ItemId.gold)
    // The place is looked up once, so that both taps land on the same point with no search between
    // them, whatever the first has opened there.
    const button = await game.placeOf('btn_upgrade')
    await game.tap(button)
    await game.tap(button)
    await game.see('txt_awaken', '攻击力+10%')
    await game.taps('txt_close')
    expect(await game.sees('ViewHeroUpgrade')).toBe(true)
    // One level costs 5 cards and 250 gold here: 100 cards become 95. A second purchase would show
    // in all three numbers.
    expect([stack(WIZARD).level, stack(WIZARD).count, countOf(role(), ItemId.gold)]).toEqual([
      4,
      95,
      gold - 250,
    ])
    // The tap right after the result appeared had no effect. Half a second later the same tap
    // closes it.
    await game.wait(500)
    await game.taps('txt_close')
    await game.seeNo('ViewHeroUpgrade')
  })

  test("the player's own new level waits until the hero's has been celebrated", async () => {
    await arrange(WIZARD, 3, 100)
    await game.taps('btn_upgrade')
    await game.see('ViewHeroUpgrade')
    // Raised on the server while the hero's celebration is open, so the two panels compete. The
    // player's own may come only once the other is closed.
    setAttribute(role(), Attr.ROLE_ATTR_LEVEL, attribute(role(), Attr.ROLE_ATTR_LEVEL) + 1)
    await game.wait(1500)
    expect(await game.sees('ViewLevelChange')).toBe(false)
    await game.taps('txt_close', 'ViewLevelChange > btn_confirm')
    await game.seeNo('ViewLevelChange')
  })

  test('the hero itself is never spent; piths stand in for missing cards, after a question', async () => {
    await arrange(WIZARD, 4, 10)
    const piths = countOf(role(), Good.pith)
    await game.tap('btn_upgrade')
    expect(hints.mock.lastCall?.[0]).toBe('hero_pith_would_do')
    // The same purchase asked of the server directly, with no word about piths. It must refuse as
    // well, so level and cards stay at 4 and 10.
    SendHeroCultivate.__cs__p_role_herolevelup({ itemUUID: heldHero(WIZARD)!.serverData.uuid })
    await game.wait(500)
    expect([stack(WIZARD).level, stack(WIZARD).count]).toEqual([4, 10])

    await game.taps('checkbox', 'btn_upgrade', 'btn_ensure')
    // Of the ten cards nine can be spent, since one is the hero. They go first, and two piths
    // cover what is missing.
    expect([stack(WIZARD).level, stack(WIZARD).count, countOf(role(), Good.pith)]).toEqual([5, 1, piths - 2])
    await game.wait(500)
    await game.taps('txt_close')
  })

  test('cards that wait in the mail come before piths', async () => {
    const piths = countOf(role(), Good.pith)
    // The hero is down to his last card while 100 lie in the mail. The upgrade button now leads to
    // the mail: the count goes from 1 to 101, and neither level nor piths change.
    sendMail(role(), { title: '礼物', fromName: '邮差', msg: '', annex: [item(WIZARD, 100)] })
    await game.taps('btn_upgrade', 'ViewEmail > btn_one_key_get')
    await takeRewards(game)
    await game.taps('ViewEmail > btn_close')
    expect([stack(WIZARD).level, stack(WIZARD).count, countOf(role(), Good.pith)]).toEqual([5, 101, piths])
    await arrange(WIZARD, 5, 1)
  })

  test('a skin is bought and worn', async () => {
    await game.taps('tab_skins')
    const [x, y] = await game.placeOf('hero_list')
    // A swipe of 150 to the left, starting from where the list is.
    await game.drag([x, y], [x - 150, y])
    // What is bought and worn is the skin that a swipe ends on, though its figure still moves.
    await game.wait(50)
    expect(await game.sees('冰雪法师')).toBe(true)
    await game.taps('btn_right', 'btn_exchange', 'btn_ensure')
    await game.wait(2000)
    // The confirm button need not be there after the purchase, so it is tapped only when seen.
    if (await game.sees('btn_confirm')) await game.taps('btn_confirm')
    await game.taps('item_skin > btn_equip')
    // The battle test near the end expects the wizard to wear this skin still.
    expect(heldHero(WIZARD)!.m_heroSkinGroupId).toBe(skins[1].id)
    await game.taps('btn_close')
  })

  test('the red point of a new skin leads to it', async () => {
    give(role(), [item(skins[8].id)])
    await game.taps('slot_1', 'btn_information')
    await game.see('tab_skins > img_point')
    await game.taps('tab_skins')
    // The tab opens on the skin that has just come, not on the one being worn, and seeing it puts
    // the red point out.
    await game.see('item_skin > txt_name', word(`item_name_${skins[8].id}`))
    await game.seeNo('tab_skins > img_point')
    await game.taps('btn_close')
  })

  test('a skin adds to the critical damage of all, the same one for good nothing more, and its trial is silk then', async () => {
    const bonus = () => VOHeroSkinControl.getInstance().getHeroSkinHarmNumber()
    const before = bonus()
    const seen = []
    // Both gains are measured from the same start. The trial adds 6, and the skin for good, given
    // on top, must leave it at 6 and not make 12.
    for (const id of [skins[4].trial, skins[4].id]) {
      give(role(), [item(id)])
      await game.wait(200)
      seen.push(bonus() - before)
    }
    expect(seen).toEqual([6, 6])

    // Taken out as a value before the next gift, so that a prolonged trial would be noticed.
    const { expires } = stack(skins[4].trial)
    const silk = countOf(role(), SILK)
    give(role(), [item(skins[4].trial)])
    // The skin is owned for good by now, so another trial of it becomes 30 silk and the old end of
    // the trial stays.
    expect([stack(skins[4].trial).expires, countOf(role(), SILK)]).toEqual([expires, silk + 30])
    give(role(), [item(skins[5].trial), item(skins[5].id)])
    // Trial and skin come in one gift. No trial is left, and its 30 silk make 60 since the count
    // was taken.
    expect([countOf(role(), skins[5].trial), countOf(role(), SILK)]).toEqual([0, silk + 60])
  })

  test('after its trial a bought skin stays on', async () => {
    const { id, trial, heroID } = skins[4]
    trainingOf(role(), heroID).skin = trial
    // The trial ends at this moment, and the minute of waiting gives the game time to act on it.
    // Client and server must then both name the owned skin with the same look.
    Object.assign(stack(trial), { expires: now() })
    await game.wait(60_000)
    expect([heldHero(heroID)!.m_heroSkinGroupId, trainingOf(role(), heroID).skin]).toEqual([id, id])
  })

  test('after a trial of another look the hero wears its former skin again', async () => {
    const [other, former] = skins
    // All owned copies go away for a while, because with one in the bag the look would stay on
    // after its trial, as in the test before.
    const copies = [item(other.id, countOf(role(), other.id))]
    take(role(), copies)
    give(role(), [item(other.trial)])
    SendRole.__cs__p_role_itemheroskinup({
      heroUUID: heldHero(WIZARD)!.serverData.uuid,
      heroSkinUUID: int64Of(stack(other.trial).uuid),
    })
    await game.wait(200)
    expect(heldHero(WIZARD)!.m_heroSkinGroupId).toBe(other.id)
    Object.assign(stack(other.trial), { expires: now() })
    await game.wait(60_000)
    // The former skin is the one bought earlier, `skins[1]`.
    expect(heldHero(WIZARD)!.m_heroSkinGroupId).toBe(former.id)
    // The copies go back, since the next test needs spare ones to break down.
    give(role(), copies)
  })

  test('spare skins are broken down, and one of each stays', async () => {
    const piths = countOf(role(), Good.pith)
    await game.taps('btn_special_skin', 'btn_all_reward')
    await game.see('ViewOpenCompensateRewardInfo')
    expect([countOf(role(), skins[0].id), countOf(role(), Good.pith)]).toEqual([1, piths + 200])
    await game.wait(1000)
    await game.taps('btn_confirm')
  })

  test('a super skill is put on and levelled; a double tap does not take it off again', async () => {
    await game.taps('slot_1', 'btn_information', 'awakening_4')
    // The place is kept for the second tap, which comes 150 ms later and must not take the skill
    // off, even if a different button stands there by then.
    const equip = await game.placeOf('choice_skill > btn_equip#0')
    await game.tap(equip)
    await game.wait(150)
    await game.tap(equip)
    const button = await game.placeOf('btn_level')
    await game.tap(button)
    // The second tap follows after only 60 ms, quicker than the pair on the equip button.
    await game.wait(60)
    await game.tap(button)
    await game.wait(500)
    await game.see('choice_skill', '360%')
    await game.taps('ViewHeroCultivateUpgrade > btn_close', 'btn_close')
  })

  test('whether piths stand in for cards is one choice, for the skill and for the hero behind it', async () => {
    const [first] = lineUp()
    // Plain numbers, read before `arrange` overwrites the stack, so that the last step can restore
    // it.
    const { level, count } = stack(first)
    const question = 'hero_pith_up_show_use_materials_default'
    const pith = ItemTableDataUtils.getName(Good.pith)
    // With a single card there is nothing to spend, so the question about piths comes up on both
    // pages.
    await arrange(first, level, 1)
    VOHeroCultivateControl.getInstance().role.usePith = true
    await game.taps('slot_1', 'btn_information', 'awakening_4')
    await game.taps('ViewHeroCultivateUpgrade > checkbox', 'ViewHeroCultivateUpgrade > btn_close')
    // The choice starts as yes and is unticked on the skill's page. The hero's page behind it must
    // show the default question at once, without being opened anew.
    await game.see('ViewHeroCultivateNewInfo > checkbox', word(question, pith))
    await game.taps('btn_close')
    await arrange(first, level, count)
  })

  test('the level that opens the super skills puts the first one on', async () => {
    const { level, count } = stack(WIZARD)
    const { cost, needCount } = levelRowOf(WIZARD, 14)!
    give(role(), cost)
    // One card more than the level needs, as the hero's own card can't be spent.
    await arrange(WIZARD, 14, needCount + 1)
    SendHeroCultivate.__cs__p_role_herolevelup({ itemUUID: heldHero(WIZARD)!.serverData.uuid })
    await game.wait(500)
    // Read from the client's hero: exactly one skill is on, at level 1, though nobody put it on.
    expect(equippedSkills(heldHero(WIZARD)!).map(({ m_skillLevTab }) => m_skillLevTab.skillLevel)).toEqual([
      1,
    ])
    await game.see('txt_awaken', word('super_skill_gained'))
    await game.taps('txt_close')
    // Undone by hand, because the battle test expects the wizard to have no super skill.
    trainingOf(role(), WIZARD).equipped = {}
    await arrange(WIZARD, level, count)
  })

  test('the tab is lit by a called myth until it is looked at, not by what costs gold', async () => {
    const scrolls = countOf(role(), SCROLL)
    // Still dark, although a hero might be raised for gold: such chances are not meant to light
    // it.
    expect(await game.sees('btn_heros > img_point')).toBe(false)
    await game.taps(`hero_${MYTH}`, 'btn_upgrade')
    await game.wait(1500)
    await game.taps('btn_confirm', 'btn_close')
    // The call costs ten scrolls and brings one card.
    expect([countOf(role(), MYTH), countOf(role(), SCROLL)]).toEqual([1, scrolls - 10])
    await game.see('btn_heros > img_point')
    // Opening the page of the new hero counts as looking at it.
    await game.taps('btn_sort', `hero_${MYTH}`, 'btn_close')
    await game.seeNo('btn_heros > img_point')
  })
})

describe('tips', () => {
  test("a hero's job is explained", async () => {
    await game.taps('slot_2', 'btn_information', 'btn_professional')
    await game.see('item_job', '法师')
    await game.tap([320, 1000])
    await game.seeNo('item_job')
    await game.taps('btn_close')
  })

  test('the merge levels tell of more than attack where they give it', async () => {
    await game.taps(`hero_${KING}`, 'page_merged')
    // The index counts from 0, so this is the second entry of the list.
    expect(await game.see('ItemHeroCultivateOnceLStarList > txt_more#1')).toBe('光环 +26%')
    await game.taps('btn_close')
  })

  test('the table of all levels counts what the page of the hero counts', async () => {
    await game.taps(`hero_${KING}`, 'page_attributes')
    const attributes = await game.see('ItemHeroCultivateCommonInfo > list_info', '暴击伤害')
    // Picks the figure after the label: from "暴击伤害 150%" it takes "150%". The label is sure to be
    // there, since `see` waited for it.
    const [critDamage] = /(?<=暴击伤害\s+)\S+/.exec(attributes)!
    await game.taps('btn_upgrade_info#0')
    await game.see('ViewHeroCultivateUpgrade > list_info', critDamage)
    await game.taps('ViewHeroCultivateUpgrade > btn_close', 'btn_close')
  })
})

describe('pickers', () => {
  test('one team: a barred hero keeps its slot, and only a whole team is handed back', async () => {
    const confirm = vi.fn()
    // The 0 stands for the empty fifth slot. Hero 102 is barred but already in the team, whereas
    // 105 is barred and outside it, so the list must not offer him.
    pickTeam({ fightType: 11, heroIds: [102, 103, 104, 101, 0], disabled: [102, 105], confirm })
    await game.see('list_disable')
    expect(await game.sees('item_picker > hero_105')).toBe(false)
    await game.taps('item_picker > slot_1', 'btn_confirm')
    // Tapping the barred hero's slot did not remove him, and with the fifth slot empty the team is
    // not handed back.
    expect(confirm).not.toHaveBeenCalled()
    await game.taps(`item_picker > hero_${MYTH}`, `item_picker > hero_${MYTH}`, 'btn_confirm')
    expect(confirm.mock.calls.map(([heroes]) => heroes.map(({ id }: { id: number }) => id))).toEqual([
      [102, 103, 104, 101, MYTH],
    ])
  })

  test('several teams: a locked one stays, and one with a gap is sent empty', async () => {
    const sendTeams = vi.fn()
    // Builds a team as the picker expects it, with held heroes for ids. The first team is the
    // locked one.
    const team = (teamPostion: number, ids: number[]) => ({
      teamPostion,
      locked: teamPostion === 1,
      heros: ids.map(heldHero),
    })
    const teams = [team(1, [MYTH, 102]), team(2, [103, 104])]
    pickTeams({ fightType: 23, teams: () => teams, changes: [], sendTeams, sendGems: vi.fn() }, 2)
    await game.see('item_picker')
    await game.taps('item_picker > slot_1', `item_picker > hero_${MYTH}`, 'btn_lock')
    await game.see('ViewAlert', word('hero_picker_saved_empty'))
    await game.taps('btn_ensure', 'btn_close')
    // What was not saved is not lost without a word.
    await game.see('ViewAlert', word('panel_unsaved'))
    await game.taps('btn_ensure')
    // Taking 103 out leaves 104 alone, and the myth can't fill the gap because the locked team has
    // it. The second team therefore goes out as zeros, 104 included.
    expect([...sendTeams.mock.calls[0][0]]).toEqual([
      [1, [MYTH, 102]],
      [2, [0, 0]],
    ])
    // The caller's own team still has 103, so the picker worked on a copy of the heroes.
    expect(teams[1].heros[0]?.id).toBe(103)
  })

  test("a league's line-ups share no hero", async () => {
    editArrayGroup(3)
    await game.see('item_picker')
    const myth = `item_picker > hero_${MYTH}`
    await game.taps(myth, myth, 'team_2', myth)
    // The second team's request without the picker: the myth stands in array 6 already, so array 7
    // must stay without it.
    SendHeroCultivate.__cs__p_role_battlearrayup({
      arrayID: 7,
      arrayIndex: 1,
      itemUUID: heldHero(MYTH)!.serverData.uuid,
    })
    await game.wait(500)
    expect([lineUp(6)[0], lineUp(7)[0]]).toEqual([MYTH, 0])
    await game.taps('team_1', 'item_picker > slot_1', 'btn_close')
    // Unlike the first array, a league's line-up may be left with an empty first slot.
    expect(lineUp(6)[0]).toBe(0)
  })
})

test('the page opens on a new hero, also below all that are rarer', async () => {
  // The count is read before the cards are taken. Losing them all and getting them back is what
  // makes the hero new again.
  const cards = [item(COMMON, countOf(role(), COMMON))]
  await game.taps('btn_pvp')
  take(role(), cards)
  give(role(), cards)
  await game.taps('btn_heros', `hero_${COMMON}`, 'btn_close')
})

test('closing the page of a hero that goes well with another leads back to that one', async () => {
  const name = heldHero(COMMON)!.getName()
  await game.taps(`hero_${COMMON}`, 'ItemHeroCultivateCollocation > ItemHeroIcon#0')
  expect(await game.sees('list_have_hero')).toBe(false)
  await game.taps('btn_close')
  await game.see('ViewHeroCultivateNewInfo > txt_name', name)
  // However often the player compares the two.
  for (let turn = 0; turn < 2; turn++) {
    await game.taps('ItemHeroCultivateCollocation > ItemHeroIcon#0')
    // Opened by call and not by a tap, which brings the first hero up again over the second. The
    // pages must not pile up, as a single close after two turns has to reach the list.
    openHeroInfo(heldHero(COMMON)!, HeroEntry.own)
    await game.see('ViewHeroCultivateNewInfo > txt_name', name)
  }
  await game.taps('btn_close')
  await game.see('list_have_hero')
})

test("the home page's cards lead to the heroes, whichever tab was open", async () => {
  // Leaves the relics tab open on purpose before going home, so that coming back by a card has a
  // different tab to overcome.
  await game.taps('btn_heros', 'tab_relics', 'btn_pvp', 'list_hero_cultivate_main')
  await game.see('list_have_hero')
})

test('the next battle has the heroes as their pages promise them', async () => {
  await game.taps('btn_pvp')
  await new Duelist(game).findBattle()
  // Sums what skins and awakening add to one attribute of a hero on its own side. The battle keeps
  // these apart from the trained values, so both are needed to match the page.
  const added = ({ heroID, homeaway }: VOBattleHero, type: number) =>
    [ExtSource.skin, ExtSource.awakening]
      .map(source =>
        VOPveExtAttributeControl.getInstance().getTotalBySource(source, ANY, homeaway, heroID, type),
      )
      .reduce((sum, one) => sum + one)
  const fielded = await game.inBattle(({ VOPveControl }) =>
    VOPveControl.getInstance()
      .getPlayerInfoByCamp(1)
      .m_heroList.map(hero => ({
        id: hero.heroID,
        skin: hero.m_skinGroupID,
        skills: hero.m_voSuperSkill,
        attributes: [1, 3, 4, 11, 31].map(type => hero.getTrainDataAttributeByType(type) + added(hero, type)),
      })),
  )
  // The page counts in hundredths of the battle's unit: an amount of 15000 there is 150 in battle.
  const promised = (id: number) =>
    [1, 3, 4, 11, 31].map(type => amountOf(attributesOf(heldHero(id)!), type) / 100)
  // Slot order and equipment come from the tests above: the swap put the dragon first, his super
  // skill was put on by a tap, and the wizard has the bought skin and no skill.
  expect(fielded.slice(0, 2)).toEqual([
    { id: DRAGON, skin: 1, skills: [818002], attributes: promised(DRAGON) },
    { id: WIZARD, skin: skins[1].id, skills: [], attributes: promised(WIZARD) },
  ])
})

test('a new hero still waits to be looked at when the page has been reloaded', async () => {
  const cards = [item(COMMON, countOf(role(), COMMON))]
  take(role(), cards)
  give(role(), cards)
  // Gives the open page time to learn of the new hero before it is replaced.
  await game.wait(200)
  const again = await reload(game, game as OtherGame)
  await again.reachHome()
  // Loaded through the reloaded game, because the store imported at the top belongs to the page
  // before the reload.
  const { VOHeroCultivateControl: Store } = await again.load<
    typeof import('@/modules/herocultivatemain/vos/VOHeroCultivateControl')
  >('/src/modules/herocultivatemain/vos/VOHeroCultivateControl.ts')
  // The wizard is the counter-check: a store that forgot everything and took each hero for new
  // would fail on him.
  expect([COMMON, WIZARD].map(id => Store.getInstance().isNew(id))).toEqual([true, false])
  expect(Store.getInstance().hasNewHero).toBe(true)
})
