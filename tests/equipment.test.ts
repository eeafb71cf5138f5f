/*
 * Plays one veteran account through the client's own buttons, and holds what the pages show
 * against the state that the server keeps. Most steps tap a named element, while a few write
 * straight to the server's bag or send a request, then wait until the client has heard of it.
 * Gear, levels, locks and open pages carry over from one test to the next, so the order of the
 * tests is part of the setup. On the way `noteStage` collects the dragon as a fighter, and the
 * last test lets those fighters do battle, to show that each step adds damage.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { ATTACK_PERCENT, summed } from '@/modules/herocultivatemain/growth'
import { CHAOS_STONE } from '@/modules/herocultivatemain/itemheroequip/equipRules'
import { VoItemHeroEquipBagControl } from '@/modules/herocultivatemain/itemheroequip/vos/VoItemHeroEquipBagControl'
import { VoItemHeroEquipControl } from '@/modules/herocultivatemain/itemheroequip/vos/VoItemHeroEquipControl'
import { attributesOf } from '@/modules/herocultivatemain/vos/heroAttributes'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { HintAttrControl } from '@/modules/hint/attr/HintAttrControl'
import { HintControl } from '@/modules/hint/HintControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { herocultivate, SendHeroCultivate as Send } from '@/modules/protocol/herocultivate'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ItemEquipTableData } from '@/staticdata/equipment'
import { ItemChooseBoxTableData } from '@/staticdata/items'
import { ItemUtils } from '@/utils/ItemUtils'
import { EQUIP_EXP, RELIC_SHARD, relics, suits, WHETSTONE } from '../content/equipment'
import { Job } from '../content/roster/terms'
import { item } from '../content/rows'
import { heroes } from '../content/skeletons/heroes'
import { monsters } from '../content/skeletons/monsters'
import { attribute, setAttribute } from '../server/attributes'
import { change, countOf, give, type Stack, stacksOf, take } from '../server/bag'
import { pieceRowOf, stateOf, wornBy } from '../server/equipment'
import { type Fighter, fighterOf } from '../server/fighters'
import { attributesAt } from '../server/heroes'
import { lineUpOf } from '../server/lineUps'
import { sendMail } from '../server/mailbox'
import { rowsOf } from '../server/tables'
import { int64Of, mapOf } from '../server/wire'
import { playerOf, USUAL_DECK, withGear } from '../tools/battle/setups'
import { build, pass, startBattle } from './battle/fixture'
import { loseAfter } from './play/loseAfter'
import { type NodeGame, veteran } from './play/startGame'
import { takeRewards } from './play/steps'

// A veteran equips a dragon: each test goes on where the last one ended.

const DRAGON = heroes.dragon.id
const suit = suits.find(({ heroId }) => heroId === DRAGON)!
const BLADES = suit.pieces[0].id
/** Only for mages, as the dragon is one. */
const [WAND, MYTHIC_WAND] = [622121, 622125]
/** Only for warriors. */
const AXE = 622111
const [POOR_BOOTS, FABLED_BOOTS] = [622401, 622404]
/** Percent of attack: 10 from two pieces of the suit and 8 from all, and 15 more once each has a star. */
const [BY_SUIT, BY_STARRED_SUIT] = [18, 33]
/**
 * An empty record for `fighterOf`, the same at each stage, so that the stages differ only by what
 * the dragon has gained.
 */
const TALLY = { winNum: 0, lostNum: 0, seriesWinNum: 0, seriesLostNum: 0 }

/**
 * A bare spy still calls through, so the hints also appear on the page while their arguments are
 * recorded.
 */
const hints = vi.spyOn(HintControl.getInstance(), 'hint')
const floated = vi.spyOn(HintAttrControl.getInstance(), 'hint')
/**
 * Holds the last hint ever given, not that of the last tap. Where an older hint could pass for the
 * expected one, call `hints.mockClear()` first; after that it is undefined until something hints
 * again.
 */
const lastHint = () => hints.mock.lastCall?.[0]
let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
/**
 * The battle test stops the game itself. Without this flag `afterAll` would stop it a second time;
 * if that test doesn't run, `afterAll` still does it.
 */
let isStopped = false
afterAll(() => isStopped || game.stop())

/**
 * A function, as `game` is only set in `beforeAll`, after the body of the file has run.
 */
const role = () => game.onServer.role
/**
 * Heroes lie in the bag like items, so this finds both. It takes the first stack of the id,
 * whether worn or not, and the caller has to know that there is one.
 */
const stack = (id: number) => stacksOf(role()).find(one => one.id === id)!
/**
 * Sorted by position, but the index is not the position: `outfit()[0]` is what lies at position 1
 * only while that one is filled. Otherwise it is the next piece that is worn.
 */
const outfit = (heroId = DRAGON) =>
  wornBy(role(), stack(heroId)).toSorted((a, b) => pieceRowOf(a)!.pos - pieceRowOf(b)!.pos)
/**
 * An owner of 0 means that nobody wears the piece. Locked copies count as spare, too.
 */
const spare = (id: number) => stacksOf(role()).find(one => one.id === id && !stateOf(role(), one).owner)!
const uuidOf = ({ uuid }: Stack) => int64Of(uuid)
/**
 * A text and not the stacks themselves: these are changed in place, so a list kept from before
 * would change along and equal itself.
 */
const bagNow = () => JSON.stringify(stacksOf(role()).map(one => [one, stateOf(role(), one)]))

/**
 * Leaves exactly `count` of an item, whatever was there before, by taking all and giving anew. The
 * wait lets the client learn of it before the next tap.
 */
async function hold(id: number, count: number): Promise<void> {
  take(role(), [item(id, countOf(role(), id))])
  give(role(), [item(id, count)])
  await game.wait(200)
}

/** The dragon as a match would get it, after each step that should make it stronger. */
const stages: Fighter[] = []

/** The page also counts the attack that the suit's effects bring. A match is told of those by their ids. */
function noteStage(byEffects = 0): Fighter {
  // A deck of the dragon alone, so that `heroes` has a single entry and `power` is the dragon's
  // own.
  const fighter = fighterOf(role(), TALLY, 1, [DRAGON])
  const [{ level, bonus }] = fighter.heroes
  const dragon = heldHero(DRAGON)!
  // The value is in hundredths of a percent: the 18 of the suit become 1800.
  const effects = [{ type: ATTACK_PERCENT, value: 100 * byEffects }]
  // Sets, because client and server may list the attributes in a different order.
  expect(new Set(attributesOf(dragon))).toEqual(new Set(summed(attributesAt(DRAGON, level), bonus, effects)))
  expect(VOHeroFightValueControl.getInstance().getSingleHeroAllFightValue(dragon)).toBe(fighter.power)
  // Reached only if client and server agree on attributes and fighting power. The last test counts
  // on five stages: bare, suit, level 10, stars, relic.
  stages.push(fighter)
  return fighter
}

describe('wearing', () => {
  test('a team gets no piece twice, and nothing at a position that is still locked', async () => {
    const team = lineUpOf(role(), 1)
    // The first hero gets level 3 and the others level 7. The first then has two positions open
    // and the others four, hence 2, 4, 4, 4, 4 below.
    change(
      role(),
      team.map((id, at) => Object.assign(stack(id), { level: at ? 7 : 3 })),
    )
    await game.taps('list_hero_cultivate_main')
    const besideIt = await game.placeOf('btn_equip_bag')
    await game.taps('btn_equip_up')
    expect(team.map(id => outfit(id).length)).toEqual([2, 4, 4, 4, 4])
    // Who goes on to the next button doesn't undress the team.
    expect(await game.placeOf('btn_equip_bag')).toEqual(besideIt)
    // Pressed again with everybody dressed, it still reports success and has nothing to refuse.
    await game.taps('btn_equip_up')
    expect(lastHint()).toBe('item_hero_equip_all_up_success_tips')
    await game.taps('btn_equip_down')
    expect(team.flatMap(id => outfit(id))).toEqual([])
  })

  test('a piece is put on by hand; the best is the own suit, whatever else the bag holds', async () => {
    // The team has just been undressed, so this is the dragon with no gear: the stage that the
    // others are measured against.
    noteStage()
    await game.taps('btn_sort', `hero_${DRAGON}`, 'tab_equip', 'position_4', `piece_${FABLED_BOOTS}`)
    expect(outfit().map(({ id }) => id)).toEqual([FABLED_BOOTS])
    await game.seeNo('ViewHeroEquipWear')
    await game.taps('btn_wear')
    expect(outfit().map(({ id }) => id)).toEqual(suit.pieces.map(({ id }) => id))
    // A match gets the effects as ids. With all pieces on, these hold the effect of two pieces and
    // the suit's own id.
    expect(noteStage(BY_SUIT).gear?.pveFunctions).toEqual(
      expect.arrayContaining([suit.effects[0].id, suit.id]),
    )
    // The third effect wants a star on each piece. Its presence is checked once the forging is
    // done.
    expect(stages.at(-1)?.gear?.pveFunctions).not.toContain(suit.effects[2].id)
  })

  test('taking all off after that dresses nobody again', async () => {
    await game.taps('btn_strip')
    expect([outfit(), lastHint()]).toEqual([[], 'item_hero_equip_all_down_success_tips'])
    // Dressed again, for the next test starts from a complete suit.
    await game.taps('btn_wear')
  })

  test('a change frees the piece that was worn', async () => {
    // Keeps the stack itself, so that its owner can be looked up after another piece has taken its
    // place.
    const [worn] = outfit()
    const ofOtherSuit = suits.find(other => other !== suit)!.pieces[0].id
    await game.taps('position_1', 'btn_change', `ViewHeroEquipWear > piece_${ofOtherSuit}`)
    // Whose suit it breaks up counts, whatever suit the other piece is of.
    const pieces = (count: number) => word('common_pieces_num', count)
    // Exchanging one of four pieces leaves three of the dragon's suit, and the page shows both
    // counts, one above the other.
    expect(await game.see('ViewHeroEquipChange > attr_list')).toContain(`${pieces(4)}\n${pieces(3)}`)
    // What it does besides may be worth more than what its numbers lose.
    await game.taps('btn_cancel', 'btn_change', `ViewHeroEquipWear > piece_${MYTHIC_WAND}`)
    await game.see('txt_effect', ItemTableDataUtils.getInfo(MYTHIC_WAND))
    await game.taps('btn_cancel', 'btn_change', `ViewHeroEquipWear > piece_${WAND}`, 'btn_sure')
    await game.see('item_summary > txt_name', word(`item_name_${WAND}`))
    const job = word(heldHero(DRAGON)!.heroData!.txt_professional_info)
    expect(await game.see('item_summary > txt_job_info')).toContain(job)
    // Both sides of the change: the wand is worn at position 1, and the old piece stays in the bag
    // with owner 0.
    expect([outfit()[0].id, stateOf(role(), worn).owner]).toEqual([WAND, 0])
    // The poorer wand takes something away, and says so, over the hero.
    expect(floated.mock.lastCall).toEqual([expect.stringMatching(/ -\d/), true, expect.anything()])
    // Puts the suit together again and leaves the page of the first piece open, where the
    // strengthening starts.
    await game.taps('btn_down', 'btn_wear', 'position_1')
    expect(outfit()[0].id).toBe(BLADES)
  })
})

describe('strengthening', () => {
  // Named with its view, since other views show elements called `piece_` and an id as well.
  const food = (id: number) => `ViewHeroEquipStrong > piece_${id}`
  const BOOST = 'ViewHeroEquipStrong > btn_strong'

  test('auto-fill takes just one level, and two presses eat once', async () => {
    const exp = countOf(role(), EQUIP_EXP)
    await game.taps('btn_strong', 'btn_auto')
    // The first level costs 40, so that is all that auto-fill picks out of what is held.
    await game.see(food(EQUIP_EXP), `40/${exp}`)
    await game.tap(BOOST)
    // Nothing waits for the reply between the two presses. Were both to count, more than 40 would
    // be gone.
    await game.tap(BOOST)
    await game.wait(1000)
    expect([outfit()[0].level, countOf(role(), EQUIP_EXP)]).toEqual([1, exp - 40])
  })

  test('auto-fill leaves the copies that a worn piece is forged with, and what the team has yet to put on', async () => {
    // The same rows serve for taking the usual food away and for giving it back.
    const kept = [EQUIP_EXP, WHETSTONE].map(id => item(id, countOf(role(), id)))
    // With experience and stones gone and all other pieces locked, these two are the only food
    // left. If auto-fill finds nothing, it has spared both.
    const left = [spare(BLADES), spare(FABLED_BOOTS)]
    const others = stacksOf(role()).filter(one => pieceRowOf(one) && !left.includes(one))
    const lock = (locked: boolean) =>
      change(
        role(),
        others.map(one => Object.assign(one, { locked })),
      )
    await game.taps('ViewHeroEquipStrong > btn_close')
    take(role(), kept)
    lock(true)
    await game.wait(200)
    await game.taps('btn_strong', 'btn_auto')
    expect(lastHint()).toBe('equip_no_auto_food')
    await game.taps('ViewHeroEquipStrong > btn_close')
    // Stock and locks go back to what they were, as the next tests count on 200 whetstones and on
    // food that can be chosen.
    give(role(), kept)
    lock(false)
    await game.wait(200)
    await game.taps('btn_strong')
  })

  test('holding adds a stone at a time, each worth its experience; a scroll that begins on them adds none', async () => {
    await game.hold(food(WHETSTONE))
    await game.wait(700)
    await game.letGo(food(WHETSTONE))
    await game.see(food(WHETSTONE), '4/200')
    // Four stones for 80 experience, so each is worth 20.
    await game.see('txt_add', '+80')
    const [x, y] = await game.placeOf(food(WHETSTONE))
    // Pressed at the same spot, but the finger moves up by 60 before the hold begins to add. The
    // 700 ms after that would be long enough for more stones, as the hold above has shown.
    await game.hold([x, y])
    await game.wait(200)
    await game.moveTo([x, y - 60])
    await game.wait(700)
    await game.letGo([x, y - 60])
    // The list did move, so the unchanged count below comes from a scroll and not from a touch
    // that went nowhere.
    expect((await game.placeOf(food(WHETSTONE)))[1]).toBeLessThan(y)
    await game.see(food(WHETSTONE), '4/200')
  })

  test('waste and precious food are asked about; what is dropped after a no is not eaten', async () => {
    await game.taps('ViewHeroEquipStrong > btn_close')
    // Locks every unworn piece but the two kinds of boots. The spare blades stay locked after this
    // test, which the forging relies on for its question.
    const others = stacksOf(role()).filter(
      one => pieceRowOf(one) && !stateOf(role(), one).owner && ![POOR_BOOTS, FABLED_BOOTS].includes(one.id),
    )
    change(role(), [
      ...others.map(one => Object.assign(one, { locked: true })),
      Object.assign(outfit()[0], { level: 9 }),
    ])
    await game.wait(200)
    // Three kinds are chosen and the question is answered with no, so nothing is eaten yet. The
    // next tap drops the experience from the choice, and the stones take its place.
    await game.taps('btn_strong', food(POOR_BOOTS), food(FABLED_BOOTS), food(EQUIP_EXP), BOOST, 'btn_cancel')
    await game.taps(`${food(EQUIP_EXP)} > btn_choose`)
    await game.hold(food(WHETSTONE))
    await game.wait(4000)
    await game.letGo(food(WHETSTONE))
    await game.taps(BOOST)
    await game.see('txt_content_3', word('common_tips_equip_exp_over'))
    await game.taps('btn_ensure_1')
    await game.see('txt_content_3', word('common_tips_equip_quality_high'))
    await game.taps('btn_ensure_1')
    // Nine of 200 stones are eaten, worth 180. The 460 experience are the 500 from the start less
    // the 40 of the first level, so what was dropped stayed in the bag.
    expect([
      outfit()[0].level,
      ...[POOR_BOOTS, FABLED_BOOTS, WHETSTONE, EQUIP_EXP].map(id => countOf(role(), id)),
    ]).toEqual([10, 0, 1, 191, 460])
    await game.taps('btn_auto', BOOST)
    expect(lastHint()).toBe('common_equip_has_max_level')
    await game.taps('ViewHeroEquipStrong > btn_close')
    // The same percent as before: only the level of the first piece sets this stage apart from the
    // last one.
    noteStage(BY_SUIT)
  })
})

describe('forging', () => {
  test('a star takes gold and a fresh copy, a locked one after a question', async () => {
    const gold = countOf(role(), ItemId.gold)
    // No copy is chosen yet, so this only brings the hint and costs nothing.
    await game.taps('btn_forge', 'ViewHeroEquipForgeStar > btn_forge')
    expect(lastHint()).toBe('hero_item_equip_forge_star_cost_not_enough')
    // The spare copy is still locked from the strengthening, hence the question that `btn_ensure`
    // answers.
    await game.taps(
      `list_forge > piece_${BLADES}`,
      `list_forge_choose > piece_${BLADES}`,
      'btn_ensure',
      'ViewHeroEquipForgeReset > btn_choose',
    )
    await game.taps(
      'ViewHeroEquipForgeStar > btn_forge',
      'ViewEquipUpgradeSuccess > btn_close',
      `list_forge > piece_${BLADES}`,
    )
    // The last copy is gone.
    await game.see('ViewHeroEquipForgeReset > txt_tips', word('hero_item_equip_forge_not_enough_tips'))
    await game.taps('ViewHeroEquipForgeReset > btn_choose')
    expect(lastHint()).toBe('hero_item_equip_forge_not_enough_tips')
    await game.taps('ViewHeroEquipForgeReset > btn_close', 'ViewHeroEquipForgeStar > btn_close')
    // The one copy left is the worn piece itself, which `countOf` counts as well; the spare one
    // and 800 gold are spent.
    expect([
      stateOf(role(), outfit()[0]).star,
      countOf(role(), BLADES),
      countOf(role(), ItemId.gold),
    ]).toEqual([1, 1, gold - 800])
  })

  test('the suit resounds once all its pieces have a star', async () => {
    // The first piece already has its star. The others are forged by request, without the pages
    // tried above, and each uses up one spare copy of its own kind.
    for (const piece of outfit().slice(1)) {
      Send.__cs__p_role_equip_starup({
        equipUUID: uuidOf(piece),
        cost: mapOf([[uuidOf(spare(piece.id)), 1]]),
      })
      await game.wait(500)
      // The reply opens the success view, although no button was pressed. It has to be closed
      // before the next piece.
      await game.taps('ViewEquipUpgradeSuccess > btn_close')
    }
    await game.see('txt_suit_level', word('common_level', 1))
    expect(noteStage(BY_STARRED_SUIT).gear?.pveFunctions).toContain(suit.effects[2].id)
    // A piece that nobody wears tells it too.
    go.heroEquipInfo(VOItemFactory.createItemDataBy(BLADES)!)
    // Without a wearer there is nothing to take off, so the page offers no such button.
    await game.seeNo('ViewHeroEquipInfo > btn_down')
    await game.see('txt_suit_level', word('common_level', 1))
  })

  // The foods are functions because the table is read while the tests are being collected, before
  // there is a game or a bag. Two cases put a stone that would be fine beside or instead of bad
  // food, so that a partial meal would show in the bag.
  test.each<[string, () => [Stack, number][]]>([
    ['itself', () => [[outfit()[0], 1]]],
    [
      'a worn piece',
      () => [
        [stack(WHETSTONE), 1],
        [outfit()[1], 1],
      ],
    ],
    ['a locked piece', () => [[spare(622501), 1]]],
    ['more than is held', () => [[stack(WHETSTONE), 9999]]],
    ['less than nothing', () => [[stack(WHETSTONE), -5]]],
    ['gold', () => [[stack(ItemId.gold), 5]]],
  ])('a piece can neither eat nor be forged with %s', async (_, foods) => {
    const before = bagNow()
    const asked = {
      equipUUID: uuidOf(outfit()[0]),
      cost: mapOf(foods().map(([food, amount]) => [uuidOf(food), amount])),
    }
    // Both requests have the same shape, so one body tries both ways of using up a piece.
    for (const send of [Send.__cs__p_role_equiplevelup, Send.__cs__p_role_equip_starup]) {
      // Without this, the refusal of the first request would pass for that of the second.
      hints.mockClear()
      send(asked)
      await game.wait(500)
      expect(lastHint()).toMatch(/^refusal_/)
    }
    // Nothing may have changed at all: no count, level, star, lock or owner.
    expect(bagNow()).toBe(before)
  })
})

describe('relics', () => {
  const { weaponId } = relics.find(({ heroId }) => heroId === DRAGON)!

  test('chaos stones stand in for missing shards, after a question that can be silenced', async () => {
    await hold(RELIC_SHARD, 1)
    await hold(CHAOS_STONE, 1)
    await game.taps(
      'ViewHeroEquipInfo > btn_close',
      'ViewHeroCultivateNewInfo > tab_relics',
      'btn_hook',
      'btn_strengthen',
    )
    // One shard and one stone make 9 of the 10 needed, so a stone stands for 8 shards.
    expect([await game.see('txt_num_red'), lastHint()]).toEqual(['9/10', 'utils_notEnough'])
    await hold(CHAOS_STONE, 5)
    // The hook silences the question, so the second press strengthens at once. First 9 shards are
    // missing and two stones fill in: 17 less 10 leaves 7. Then 5 are missing and one stone does:
    // 15 less 12 leaves 3.
    await game.taps('btn_strengthen', 'ViewEquipmentPopTips > btn_hook', 'btn_sure', 'btn_strengthen')
    expect(heldHero(DRAGON)!.m_equipmentTotalLev).toBe(2)
    // 1 shard and three stones' 24, less 10 and 12.
    expect([CHAOS_STONE, RELIC_SHARD].map(id => countOf(role(), id))).toEqual([2, 3])
  })

  test('none is spent while the mail has the missing shards', async () => {
    await hold(CHAOS_STONE, 5)
    sendMail(role(), { title: '礼物', fromName: '邮差', msg: '', annex: [item(RELIC_SHARD, 20)] })
    // Instead of spending stones, the button leads to the mail.
    await game.taps('btn_strengthen', 'ViewEmail > btn_one_key_get')
    await takeRewards(game)
    await game.taps('ViewEmail > btn_close')
    // The 3 shards from the test before and the 20 from the mail. All five stones are still there.
    expect([CHAOS_STONE, RELIC_SHARD].map(id => countOf(role(), id))).toEqual([5, 23])
  })

  test('the first relic, once complete, is the weapon; the next waits for the hero', async () => {
    await hold(RELIC_SHARD, 500)
    // Two levels were gained before, so these eight complete the ten of the first relic.
    await game.taps(...Array(8).fill('btn_strengthen'), 'ViewEquipUpgradeSuccess > btn_close')
    expect(noteStage(BY_STARRED_SUIT).gear?.weapons[DRAGON]?.id).toBe(weaponId)
    // Only after the stage is noted: a dragon of lower level would be weaker and spoil the order
    // of the stages.
    change(role(), [Object.assign(stack(DRAGON), { level: 4 })])
    await game.wait(200)
    await game.see('btn_strengthen', word('relic_needs_hero', 5))
    await game.taps('btn_strengthen')
    expect(lastHint()).toBe('txt_hero_level_not_upgrade_tips')
  })
})

describe('the bag', () => {
  test('a reset gives back what the page has promised', async () => {
    // One is left, so that what the reset returns can be read off the sum: 1 and the promised 1300
    // make 1301.
    await hold(EQUIP_EXP, 1)
    await game.taps('tab_equip', 'position_1', 'btn_reset')
    await game.see('list_forge_reset', 'x1300')
    await game.taps('ViewHeroEquipForgeReset > btn_reset')
    await game.wait(2000)
    await game.taps('btn_confirm')
    // A double tap doesn't unlock it again.
    const lock = await game.placeOf('btn_lock')
    // The taps go to a spot found beforehand and 150 ms apart, so the second lands while the first
    // may still be under way.
    for (let tap = 0; tap < 2; tap++) {
      await game.tap(lock)
      await game.wait(150)
    }
    // The blades are two again: the worn piece and the copy that its star had used up.
    expect([countOf(role(), BLADES), countOf(role(), EQUIP_EXP)]).toEqual([2, 1301])
    expect([outfit()[0].level, outfit()[0].locked, lastHint()]).toEqual([
      0,
      true,
      'hero_equip_turn_on_lock_success',
    ])
  })

  test('only the first piece of a new kind is marked, until the bag is closed, which opens on it; filters add up', async () => {
    const bag = VoItemHeroEquipBagControl.getInstance()
    // The poor boots were all eaten, so their kind is new to the bag. Of the fabled ones a copy is
    // still held, so another is nothing new.
    give(role(), [item(POOR_BOOTS, 2), item(FABLED_BOOTS)])
    await game.taps('ViewHeroEquipInfo > btn_close', 'ViewHeroCultivateNewInfo > btn_close', 'btn_equip_bag')
    expect(bag.getHeroEquipVecByBag().flatMap(piece => (bag.isNew(piece) ? piece.id : []))).toEqual([
      POOR_BOOTS,
    ])
    await game.see(`piece_${POOR_BOOTS}`)
    await game.taps('check_type', word('utils_equipPrompt_7'), 'check_quality', ItemUtils.getQualityName(1))
    // The fabled boots share the type but not the quality. They would show if the filters were
    // alternatives.
    expect([
      await game.sees(`piece_${POOR_BOOTS}`),
      await game.sees(`piece_${FABLED_BOOTS}`),
      await game.sees('piece_622301'),
    ]).toEqual([true, false, false])
    await game.taps('ViewHeroEquipBag > btn_down', 'ViewAlert > btn_ensure', 'ViewHeroEquipBag > btn_close')
    expect([bag.m_addEquipBag, outfit()]).toEqual([false, []])
  })

  test('a new piece that is gone before the player has looked calls nobody to the bag', async () => {
    const bag = VoItemHeroEquipBagControl.getInstance()
    // Twice, because having seen the kind come and go once must not keep the second arrival from
    // being marked.
    for (let times = 0; times < 2; times++) {
      await hold(POOR_BOOTS, 1)
      expect(bag.m_addEquipBag).toBe(true)
      take(role(), [item(POOR_BOOTS)])
      await game.wait(200)
      expect(bag.m_addEquipBag).toBe(false)
    }
  })

  test('a team leaves no hand empty for which it has a weapon', async () => {
    const store = VoItemHeroEquipControl.getInstance()
    // Heroes with a suit of their own are left out, as a suit would decide who gets which weapon.
    const ofJob = (job: number) =>
      VOItemControl.getInstance()
        .getHerosArmedGeneral()
        .find(({ id, heroData }) => heroData?.heroJob === job && !suits.some(one => one.heroId === id))!
    const team = [ofJob(Job.warrior), ofJob(Job.mage)]
    const weapons = stacksOf(role()).filter(one => pieceRowOf(one)?.pos === 1)
    // Each id once, since `countOf` already gives the total over all its stacks.
    take(
      role(),
      [...new Set(weapons.map(({ id }) => id))].map(id => item(id, countOf(role(), id))),
    )
    give(role(), [item(AXE), item(BLADES)])
    await game.wait(200)
    // In both orders, as the first in line could otherwise take the blades and leave the mage with
    // an axe that only warriors can use.
    for (const heroes of [team, team.toReversed()]) {
      store.dealTeamEquipUpAndDown(heroes, 1)
      await game.wait(500)
      // Read in the order of `team`, not of the loop, so the expected pair is the same both times.
      expect(team.map(({ id }) => outfit(id)[0]?.id)).toEqual([AXE, BLADES])
    }
  })
})

describe('a team', () => {
  const KING = suits.find(({ heroId }) => heroId === heroes.king.id)!
  // 1 puts the best gear on the whole team, 0 takes everything off. The heroes are looked up at
  // each call, and the wait covers the server's replies.
  const deal = async (wear: 0 | 1, team: number[]) => {
    VoItemHeroEquipControl.getInstance().dealTeamEquipUpAndDown(
      team.map(id => heldHero(id)!),
      wear,
    )
    await game.wait(500)
  }
  const equip = (...team: number[]) => deal(1, team)
  // Sends the request itself, to put one certain piece on the king where automatic dressing might
  // pick another.
  const wear = async (piece: Stack) => {
    const targetPos = pieceRowOf(piece)!.pos
    Send.__cs__p_role_equipposup({
      targetHeroUUID: uuidOf(stack(KING.heroId)),
      equipUUID: uuidOf(piece),
      targetPos,
    })
    await game.wait(200)
  }
  const train = async (level: number) => {
    change(
      role(),
      [KING.heroId, DRAGON].map(id => Object.assign(stack(id), { level })),
    )
    await game.wait(200)
  }

  // Starts with no gear in the bag at all, so that each test decides which pieces there are to
  // share out. At level 7 all four positions are open.
  beforeAll(async () => {
    const pieces = new Set(stacksOf(role()).flatMap(one => (pieceRowOf(one) ? one.id : [])))
    take(
      role(),
      [...pieces].map(id => item(id, countOf(role(), id))),
    )
    await train(7)
  })

  test('leaves the strengthened piece to the hero that wears it, or has just taken it off', async () => {
    give(role(), [item(FABLED_BOOTS)])
    await game.wait(200)
    await equip(KING.heroId)
    change(role(), [Object.assign(stack(FABLED_BOOTS), { level: 9 })])
    give(role(), [item(FABLED_BOOTS)])
    await game.wait(200)
    // The first round finds the king still wearing his strengthened boots; the undressing at its
    // end sets up the second. The dragon is first in the team both times and still gets the fresh
    // pair.
    for (const _ of ['worn', 'taken off']) {
      await equip(DRAGON, KING.heroId)
      expect([KING.heroId, DRAGON].map(id => outfit(id).map(({ level }) => level))).toEqual([[9], [0]])
      await deal(0, [DRAGON, KING.heroId])
    }
  })

  test('hears where the levels of its old gear are, if the new is worth less', async () => {
    await equip(KING.heroId)
    const [old] = outfit(KING.heroId)
    give(role(), [item(FABLED_BOOTS + 1)])
    await game.wait(200)
    // The better boots are put on in both rounds. Only when the old pair has nine levels does the
    // hint say that the new one starts afresh.
    for (const [level, told] of [
      [1, 'item_hero_equip_all_up_success_tips'],
      [9, 'equip_starts_fresh'],
    ] as const) {
      await deal(0, [KING.heroId])
      await wear(old)
      change(role(), [Object.assign(old, { level })])
      await game.wait(200)
      await equip(KING.heroId)
      expect([outfit(KING.heroId)[0].id, lastHint()]).toEqual([FABLED_BOOTS + 1, told])
    }
    // The better boots would win over the usual pair in the tests that follow.
    take(role(), [item(FABLED_BOOTS + 1)])
    await game.wait(200)
  })

  test('or a single hero hears from which level on its gear fits, if that is why nobody wears any', async () => {
    await train(2)
    const store = VoItemHeroEquipControl.getInstance()
    // Functions again, so that each runs only after the hints are cleared: once for a team and
    // once for a single hero.
    for (const dress of [() => equip(KING.heroId, DRAGON), () => store.wearTheBest(heldHero(DRAGON)!)]) {
      hints.mockClear()
      await dress()
      // The last argument is the level from which the boots can be worn, the only gear in the bag
      // here.
      expect(hints.mock.lastCall).toEqual(['equip_fits_later', undefined, 7])
    }
    await train(7)
  })

  test('hears that its gear is on a hero who has left the line-up', async () => {
    await hold(FABLED_BOOTS, 1)
    await equip(KING.heroId)
    // The king is not part of this team, so his boots stay on him and the dragon goes without.
    await equip(DRAGON)
    expect([outfit(), lastHint()]).toEqual([[], 'equip_worn_by_others'])
    await deal(0, [KING.heroId])
  })

  test('leaves everybody their own suit, whoever comes first', async () => {
    const own = KING.pieces.map(({ id }) => id)
    give(
      role(),
      [BLADES, ...own].map(id => item(id)),
    )
    await game.wait(200)
    // Whoever comes first could take a piece of the other's suit as the best one, so both orders
    // must give the same result.
    for (const team of [
      [DRAGON, KING.heroId],
      [KING.heroId, DRAGON],
    ]) {
      await equip(...team)
      expect([KING.heroId, DRAGON].map(id => outfit(id).map(piece => piece.id))).toEqual([
        own,
        [BLADES, FABLED_BOOTS],
      ])
    }
  })
})

describe('the armoury', () => {
  test('a crate that is bought opens by itself, and its piece is fresh', async () => {
    const before = stacksOf(role())
    openMall(ShelfId.armoury)
    await game.wait(1000)
    await game.taps('ware_822016', 'btn_buy')
    // Stacks are told apart by identity, so a second copy of a piece already held is found as
    // well.
    const found = () => stacksOf(role()).filter(one => pieceRowOf(one) && !before.includes(one))
    // The reward may show before or after the piece is in the bag. Each look closes it if it is
    // there and ends the wait once the bag has something new.
    await game.until('a piece', async () => {
      if (await game.sees('btn_confirm')) await game.taps('btn_confirm')
      return found().length
    })
    expect(found()).toMatchObject([{ level: 0 }])
  })

  test('what relics grow with is sold only once they are open', async () => {
    // Kept for the second call of `onSale`, which puts the score back as well as checking that
    // everything is on sale.
    const best = attribute(role(), Attr.ROLE_ATTR_MAX_SCORE)
    const onSale = async (score: number) => {
      setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, score)
      openMall(ShelfId.armoury)
      await game.wait(1000)
      return Promise.all([822011, 822012, 822013].map(id => game.sees(`ware_${id}`)))
    }
    expect(await onSale(999)).toEqual([false, false, true])
    expect(await onSale(best)).toEqual([true, true, true])
    const level = attribute(role(), Attr.ROLE_ATTR_LEVEL)
    setAttribute(role(), Attr.ROLE_ATTR_LEVEL, 9)
    openMall(ShelfId.armoury)
    await game.see('ware_822016', word('event_good_level', 10))
    // Put back, as later tests play on with the same role.
    setAttribute(role(), Attr.ROLE_ATTR_LEVEL, level)
  })

  test('every piece lies in a crate', () => {
    const inCrates = rowsOf(ItemChooseBoxTableData).flatMap(({ boxInfo }) =>
      boxInfo.map(({ dropID }) => dropID),
    )
    // Compares the rows that are left over instead of a count, so that a failure names the pieces
    // that no crate holds.
    expect(rowsOf(ItemEquipTableData).filter(({ id }) => !inCrates.includes(id))).toEqual([])
  })
})

test('a team whose gear is off to be changed is dressed also if the connection is lost for good just then', async () => {
  const team = lineUpOf(role(), 1)
  const wearTheBest = () =>
    VoItemHeroEquipControl.getInstance().dealTeamEquipUpAndDown(
      team.map(id => heldHero(id)!),
      1,
    )
  wearTheBest()
  await game.wait(1000)
  const before = team.map(id => outfit(id).length)
  // Were nobody dressed, the comparison at the end would hold for an empty team and prove nothing.
  expect(Math.max(...before)).toBeGreaterThan(0)
  // Dressing a team first takes its gear off and then puts it on. The line goes with the first of
  // the two, when the gear is in nobody's hands.
  await loseAfter(game, herocultivate.Role_BatchEquipPosDown, wearTheBest)
  expect(team.map(id => outfit(id).length)).toEqual(before)
})

test('the same battle deals more damage after each step', async () => {
  await game.stop()
  isStopped = true
  const damageOf = ({ heroes: [{ level, bonus }], gear }: Fighter) => {
    const dragon = { heroID: DRAGON, level, attr: summed(attributesAt(DRAGON, level), bonus) }
    const own = withGear({ ...playerOf('1', []), heroes: [dragon] }, gear!)
    startBattle({ players: [own, playerOf('2', USUAL_DECK)] })
    build(1, DRAGON, 1)
    // It stands still and has far more health than a minute should cost it. If it died, the damage
    // would stop at the same number for several stages, and the check for a steady rise would
    // fail.
    const target = { id: monsters.mushroom.id, homeaway: 1, kind: 2, hp: 1e7, speed: 0, distance: 300 }
    const { voRole } = PveMonsterControl.getInstance().addMonster(target)!
    pass(60_000)
    return target.hp - voRole.hp
  }
  const damages = stages.map(damageOf)
  expect(damages).toHaveLength(5)
  // Holds only for a strict rise: 5, 7, 7 would become 5, 7 and no longer match. The comparison by
  // number is needed because a plain sort goes by text and puts 10 before 9.
  expect(damages).toEqual([...new Set(damages)].sort((a, b) => a - b))

  const gear = stages[1].gear!
  // The same stage without the effect of two pieces. Less damage shows that the id does something
  // in battle and isn't merely handed over.
  const pveFunctions = gear.pveFunctions.filter(id => id !== suit.effects[0].id)
  expect(damageOf({ ...stages[1], gear: { ...gear, pveFunctions } })).toBeLessThan(damages[1])
})
