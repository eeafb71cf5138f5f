/*
 * Checks the bag, the line-ups and single items against a small set of table rows that is loaded
 * once for all tests. Most tests put records into the bag through syncItems, as a message from the
 * server would, and then ask the one shared bag what it holds or listen to its events. Because
 * that bag outlives a test, the relogin event goes out before each one, and replaced functions of
 * game and go are put back after it. Ids, levels and counts in the expectations come from the rows
 * in beforeAll, so a changed row can alter several tests.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { Given } from '@/common/net/Message'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { PTCL_T_Role_BattleArrayData } from '@/modules/protocol/login'
import { PTCL_T_MatchRole } from '@/modules/protocol/match'
import { PTCL_S_Role_SynItemData, type PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { type CurrentBattle, type CurrentMatch, game, Lack } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import {
  EquipLimitTableData,
  EquipLvTableData,
  ItemEquipSuitTableData,
  ItemEquipTableData,
} from '@/staticdata/equipment'
import { ItemCompanionLevelUpTableData, ItemCompanionTableData } from '@/staticdata/fashion'
import { CSVRuneStoneTypeTableData, ItemGemTableData } from '@/staticdata/gems'
import { FlagTableData } from '@/staticdata/guild'
import { ItemHeroLevelTableData, ItemHeroTableData, ItemMythHeroTableData } from '@/staticdata/heroes'
import { DropTableData, ItemTableData, VirtualItemTableData } from '@/staticdata/items'
import { ItemHeroSkinGroupTableData, ItemHeroSkinTableData } from '@/staticdata/looks'
import { ConfigIntTableData } from '@/staticdata/player'
import { PVECondAttrTableData } from '@/staticdata/towers'
import { Int64 } from '@/utils/Int64'
import { item, rows } from '../../../content/rows'
import { mapOf, numberMapOf } from '../../../server/wire'
import { useTables } from '../../../tools/tables/fixture'
import { syncItems } from './feature'
import { VODropItemControl } from './VODropItemControl'
import type { VOHeroEquip } from './VOHeroEquip'
import { VOItemControl } from './VOItemControl'
import { VOItemEquip } from './VOItemEquip'
import { VOItemFactory } from './VOItemFactory'
import type { VOItemHero } from './VOItemHero'
import { VOItemHorse } from './VOItemHorse'
import type { VOItemPartner } from './VOItemPartner'
import type { VOItemRune } from './VOItemRune'
import { VOItemSortHelper } from './VOItemSortHelper'

/**
 * These ids keep clear of heroes 1 to 5. The id 12345, used further down, has no row in any table
 * on purpose.
 */
const [GOLD, DIAMOND, RAINBOW, HEAD, BARE_HEAD, FRAME, TINTED_FRAME] = [16, 20, 29, 40, 41, 50, 51]
const [SWORD, SHIELD, STONE, ODD_STONE, PARTNER, SKIN, GEM, RUNE] = [60, 61, 70, 71, 80, 90, 95, 96]
/** Heroes 1 to 5 have the quality of their id. */
const HEROES = [1, 2, 3, 4, 5]

const bag = VOItemControl.getInstance()
/**
 * Shallow copies, taken before a test swaps a function; afterEach copies them back over the live
 * objects.
 */
const answers = { ...game }
const ways = { ...go }

beforeAll(() => {
  // Hero 2 is the only one not in use, and each hero unlocks at a grade one above its id. RAINBOW
  // alone of the currencies has a limit, and both frames are timed.
  useTables(
    rows(ItemTableData, [
      ...HEROES.map(id => ({ id, type: 2, bag: 2, quality: id, icon: 'own', superAwakenIcon: 'awake' })),
      ...[GOLD, DIAMOND, RAINBOW].map(id => ({ id, type: 1, maxNum: id === RAINBOW ? 10 : 0 })),
      { id: HEAD, type: 4, quality: 3 },
      { id: BARE_HEAD, type: 21 },
      ...[FRAME, TINTED_FRAME].map(id => ({ id, type: 5, icon: 'frame', maxNum: 1, expiryTime: 60 })),
      ...[SWORD, SHIELD].map(id => ({ id, type: 17, quality: 2 })),
      ...[STONE, ODD_STONE].map(id => ({ id, type: 19, quality: 2 })),
      { id: PARTNER, type: 16, quality: 3 },
      { id: SKIN, type: 12, icon: 'skin' },
      { id: GEM, type: 15 },
      { id: RUNE, type: 9 },
    ]),
    rows(VirtualItemTableData, [{ id: 2, icon: 'cup' }]),
    rows(
      ItemHeroTableData,
      HEROES.map(id => ({
        id,
        startUsing: id === 2 ? 0 : 1,
        unlockGrade: id + 1,
        superSkillStep: [{ heroLevel: 3 }],
      })),
    ),
    rows(ItemHeroLevelTableData, [
      { heroID: 3, heroLevel: 1, cost: [item(GOLD, 10)], heroCard: 3, needCount: 5 },
      { heroID: 3, heroLevel: 2 },
    ]),
    rows(ItemMythHeroTableData, [{ id: 5, linkHeros: [1, 2, 3] }]),
    rows(ItemHeroSkinTableData, [{ heroSkinID: SKIN, heroID: 3, heroSkinGroupID: 2 }]),
    rows(ItemHeroSkinGroupTableData, [{ heroID: 3, heroSkinGroupID: 2, heroPermanentSkinID: SKIN }]),
    rows(ItemEquipTableData, [{ id: SWORD, heroGroup: [7] }]),
    rows(ItemEquipSuitTableData, [{ id: 1, specialHero: 3, equipVec: [SWORD, SHIELD] }]),
    rows(ItemGemTableData, [
      { id: STONE, slotType: 4, rare: 1, pvpCondAttrID: [1] },
      { id: ODD_STONE, pvpCondAttrID: [2] },
    ]),
    rows(PVECondAttrTableData, [
      { id: 1, condition: [1, 2, 3, 4, 1, 5] },
      { id: 2, condition: [1, 2, 3] },
    ]),
    rows(CSVRuneStoneTypeTableData, [{ type: 0, typeId: 4, partSort: 6 }]),
    rows(ItemCompanionTableData, [{ id: PARTNER, stuffId: GOLD }]),
    rows(ItemCompanionLevelUpTableData, [{ companionId: PARTNER, level: 7, stuffNum: 5 }]),
    rows(EquipLimitTableData, [{ id: SWORD, lvMax: 50, starMax: 5 }]),
    rows(EquipLvTableData, [{ equipID: SWORD, level: 12, maxStarLevel: 2 }]),
    rows(FlagTableData, [
      { id: 1, level: 1, nextid: 2 },
      { id: 2, level: 2, nextid: 9 },
    ]),
    rows(DropTableData, [
      { id: 1, dropgroup: [2] },
      { id: 2, showNum: '40', showType: { type: 1, itemId: DIAMOND } },
    ]),
    rows(
      ConfigIntTableData,
      Object.entries({
        bag_capacity: '1452',
        player_head_default_resource_url: 'usual',
        player_head_id_need_quality: `7,${TINTED_FRAME}`,
        player_head_quality_resource_url3: 'purple',
        battle_test_init_tower_other_test: '1-2-4',
        battle_ext_tower_id_array: '3,2-4-1,x',
      }).map(([name, value]) => ({ name, value })),
    ),
  )
})
// The void matters: vitest would run a function returned from beforeEach as a clean-up, so the
// result of event is dropped.
beforeEach(() => void GameStateControl.getInstance().event('EVENT_WHEN_RELOGIN'))
afterEach(() => {
  Object.assign(game, answers)
  Object.assign(go, ways)
})

/**
 * The fixed second part keeps even uuid(0), which the test of a full bag uses, apart from the zero
 * id that means nobody.
 */
const uuid = (low: number) => new Int64(low, 7)
/**
 * What is given in more comes last and so wins over the defaults, the level included.
 */
const stack = (low: number, itemID: number, itemNum = 1, more: Given<PTCL_T_Role_ItemData> = {}) => ({
  ItemUUID: uuid(low),
  itemID,
  itemNum,
  itemLevel: 1,
  ...more,
})
/** Over the wire, so that every id is a new object. */
const sync = (message: Given<PTCL_S_Role_SynItemData>) =>
  syncItems(PTCL_S_Role_SynItemData.decode(PTCL_S_Role_SynItemData.encode(message)))
/**
 * Stacks that are not named here stay as they are; a record with a known unique id changes that
 * stack.
 */
const hold = (...changeItem: Given<PTCL_T_Role_ItemData>[]) => sync({ changeItem })
/**
 * The cast is not checked, so the caller has to name the class that fits the type of the id's row.
 */
const make = <Item>(id: number, level = 1, star = 1) =>
  VOItemFactory.createItemDataBy(id, false, 1, level, star) as Item
const ids = (items: readonly { id: number }[]) => items.map(({ id }) => id)

/**
 * Gives the events that act sets off, in order, each as its name followed by its values. The array
 * is also the caller under which the listeners are registered, so offAllCaller can take off just
 * these.
 */
function eventsOf(act: () => void): unknown[][] {
  const events: unknown[][] = []
  for (const type of ['ITEM_UPDATE', 'ITEM_CHANGE'] as const)
    bag.on(type, events, (...values) => events.push([type, ...values]))
  act()
  bag.offAllCaller(events)
  return events
}

describe('the bag', () => {
  test('adds up stacks, keeps an item while its record changes, and tells only what grew as a gain', () => {
    // Stacks that are new to the bag bring no ITEM_UPDATE, only the closing ITEM_CHANGE.
    expect(eventsOf(() => hold(stack(1, GOLD, 5), stack(2, GOLD, 5), stack(3, GOLD, 5)))).toEqual([
      ['ITEM_CHANGE'],
    ])
    expect(bag.getCountByStaticId(GOLD)).toBe(15)
    const [first, second] = bag.getItemArrByStaticID(GOLD)

    // The second list holds gains only: going from 5 to 4 names the item but adds no number.
    expect(eventsOf(() => hold(stack(1, GOLD, 4)))).toEqual([['ITEM_UPDATE', [first], []], ['ITEM_CHANGE']])
    // Stack 1 falls from 4 to 1 and stack 2 grows from 5 to 8, so two items stand beside the
    // single gain 3. The two lists therefore can't be read pairwise.
    expect(eventsOf(() => hold(stack(1, GOLD, 1), stack(2, GOLD, 8)))[0]).toEqual([
      'ITEM_UPDATE',
      [first, second],
      [3],
    ])
    // The identity counts here: whoever holds the item sees its new count without asking again.
    expect(bag.getItemByUUID(uuid(1))).toBe(first)
    expect(first).toMatchObject({ count: 1, isMe: true })

    // The unknown id 99 has to be passed over. Stacks 2 and 3 remain, 8 + 5 = 13, and the mark for
    // a new item goes with its stack.
    sync({ deleteItem: [uuid(1), uuid(99)] })
    expect(bag.getItemByStaticId(GOLD)).toBe(second)
    expect(bag.getCountByStaticId(GOLD)).toBe(13)
    expect([1, 2].map(low => bag.m_itemUUIDNewLabelHashMap.containsKey(uuid(low)))).toEqual([false, true])
  })

  test('is asked before it changes, and starts countdowns after, also behind a record that it cannot use', () => {
    const seen: unknown[] = []
    const left = () => GameCDControl.getInstance().getLeftSecond(`CD_ROLE_HEAD_FRAME_SKINE_${FRAME}`)
    for (const type of ['ITEM_ARRIVING', 'ITEM_CHANGE', 'ITEM_ARRIVED'] as const)
      bag.once(type, seen, () => seen.push([bag.getCountByStaticId(FRAME), left()]))
    // The record without a table row comes first, so a stop at it would keep the frame from
    // arriving. The three events then see the old count, the new count without a countdown, and
    // the countdown at 60.
    hold(stack(1, 12345), stack(2, FRAME, 1, { expiryCDTime: 60 }))
    expect(seen).toEqual([
      [0, 0],
      [1, 0],
      [1, 60],
    ])

    // An expiry of -1 means that the frame now lasts, so the running countdown has to end.
    hold(stack(2, FRAME, 1, { expiryCDTime: -1 }))
    expect(left()).toBe(0)
  })

  test('keeps compensations until others come, and arrivals until it watches again', () => {
    bag.setMonitorAddItem(true)
    // Two heads were turned into 10 diamonds. The next message carries no compensation and must
    // not wipe this one.
    const compensate = mapOf([[HEAD, { itemNum: 2, compensateVec: [item(DIAMOND, 10)] }]])
    sync({ changeItem: [stack(1, DIAMOND, 10)], compensate })
    bag.setMonitorAddItem(false)
    hold(stack(2, GOLD))
    expect(bag.compensateVec).toEqual([
      { m_compensateItemID: HEAD, itemNum: 2, compensateVec: [item(DIAMOND, 10)] },
    ])
    // The gold came after watching had stopped, so only the diamonds count as an arrival.
    expect([DIAMOND, GOLD].map(id => bag.getAddItemByStaticID(id)?.id)).toEqual([DIAMOND, undefined])
    // Switching the watch on again empties the earlier arrivals.
    bag.setMonitorAddItem(true)
    expect(bag.getAddItemByStaticID(DIAMOND)).toBeUndefined()
    // The unique id is new, but gold is already held in stack 2.
    hold(stack(3, GOLD))
    expect(bag.getAddItemByStaticID(GOLD), 'one more of a kind is nothing new').toBeUndefined()
  })

  test('counts other costs where they are kept, and what room an item has left', () => {
    Object.assign(game, { score: () => 300, themeMedals: () => 12 })
    // RAINBOW may reach 10 and has 4, which leaves 6. A limit of 0, as for GOLD, means none.
    hold(stack(1, RAINBOW, 4), stack(2, FRAME))
    // The second argument says where to count: 1 in the bag, 2 the score, 3 the theme medals. An
    // unknown kind such as 4 gives 0.
    expect([1, 2, 3, 4].map(type => bag.getCountByStaticId(RAINBOW, type))).toEqual([4, 300, 12, 0])
    // A further one of a timed item makes it last longer.
    expect([RAINBOW, GOLD, FRAME].map(id => bag.getLeftAddCountByStaticId(id))).toEqual([
      6,
      Number.POSITIVE_INFINITY,
      Number.POSITIVE_INFINITY,
    ])
  })

  test.each([
    // item, how it is told, whether money is taken: hints, ways to the shop
    [GOLD, Lack.silent, true, 0, 0],
    [GOLD, Lack.hint, true, 1, 0],
    [GOLD, Lack.shop, true, 0, 0],
    [RAINBOW, Lack.shop, true, 1, 0],
    [DIAMOND, Lack.shop, true, 1, 1],
    [DIAMOND, Lack.shop, false, 1, 0],
    [12345, Lack.hint, true, 0, 0],
  ])('tells a lack of %i in mode %i (recharge: %s)', (id, mode, mayRecharge, hints, shops) => {
    // Fresh mocks for each row, so the counts of calls start at zero.
    Object.assign(game, { hint: vi.fn(), mayRecharge: () => mayRecharge })
    go.diamondTopUp = vi.fn()
    // The bag is empty, so one piece is lacking in every row, also for the id without a table row,
    // which gives no hint.
    expect(bag.checkEnoughItem(id, 1, mode)).toBe(false)
    expect(game.hint).toHaveBeenCalledTimes(hints)
    expect(go.diamondTopUp).toHaveBeenCalledTimes(shops)
  })

  test.each([
    [1449, '', true, false, []],
    [1450, '', true, false, ['bag_will_not_enough']],
    [1450, 'mine', false, false, []],
    [1452, '', false, true, ['bag_not_enough']],
    [1452, 'mine', true, true, ['mine']],
  ])('with %i stacks, the text "%s" and warning %s is full: %s', (stacks, text, warn, isFull, told) => {
    const hints: string[] = []
    game.hint = hint => hints.push(hint)
    // Each stack has its own unique id, so equal swords still take one place each. With room for
    // 1452, the warning begins at 1450 and leaves the result false; at 1452 the bag is full, and a
    // given text replaces the usual one.
    hold(...Array.from({ length: stacks }, (_, i) => stack(i, SWORD)))
    expect([bag.willFull(text, warn), hints]).toEqual([isFull, told])
  })

  test.each([
    [0, 0, 'usual'],
    [FRAME, HEAD, 'frame'],
    [FRAME, BARE_HEAD, ''],
    [TINTED_FRAME, HEAD, 'purple'],
    [TINTED_FRAME, 0, 'usual'],
  ])('shows frame %i around head %i as "%s"', (frame, head, icon) => {
    // TINTED_FRAME is listed in the settings as one whose look follows the head's quality: HEAD
    // has quality 3 and so picks the entry ending in 3. Without a head it falls back to the usual
    // picture.
    expect(bag.getHeadFrameIcon(frame, head)).toBe(icon)
  })

  test('opens what a drop names whatever its type, and nothing for a virtual item', () => {
    go.itemInfo = vi.fn()
    // A drop is opened by its dropID even though drop type 2 otherwise stands for a virtual item.
    bag.showItemTool({ dropType: 2, dropID: HEAD, dropNum: 1 })
    for (const subject of [0, 12345, GOLD, VOItemFactory.createItemDataBy(2, true)]) bag.showItemTool(subject)
    expect(go.itemInfo).toHaveBeenCalledExactlyOnceWith(HEAD)
  })
})

describe('line-ups', () => {
  // Slots of a line-up count from 1, while the heroes of a team below are keyed from 0.
  const slots = (...lows: number[]) => mapOf(lows.map((low, i) => [i + 1, { heroUUID: uuid(low) }]))
  const team = (...heroIds: number[]) => ({ heros: mapOf(heroIds.map((heroID, i) => [i, { heroID }])) })
  const side = (given: Given<PTCL_T_MatchRole>) => PTCL_T_MatchRole.decode(PTCL_T_MatchRole.encode(given))

  beforeEach(() => {
    // The items have to be held before the arrays are set, because runesOf leaves out a rune that
    // the bag doesn't have.
    hold(...HEROES.map(id => stack(id, id)), stack(8, GEM), stack(9, RUNE))
    // Array 3 is the default one, and its second slot names hero 77, which nobody holds. Array 1
    // has a rune that is held and one that is not.
    const idData = numberMapOf({
      1: { indexData: slots(1), runeIndexData: numberMapOf({ 1: { itemID: RUNE }, 2: { itemID: 12345 } }) },
      3: { indexData: slots(4, 77, 2), gemIndexData: numberMapOf({ 0: { gemUUID: uuid(8) } }) },
    })
    const { decode, encode } = PTCL_T_Role_BattleArrayData
    bag.resetBattlearray(decode(encode({ defineID: 3, idData })))
  })

  test('tabs count from 0; the default array has its gem; runes of activities stand apart', () => {
    // Tab 2 is array 3, and position 2 in its list is slot 3, where hero 2 stands.
    expect(bag.getHerosOnTheBattlefieldOfBtnIndex(2)?.m_vecT_Role_BattleArrayIndexData[2]).toEqual({
      m_bigHeroIndex: 3,
      m_heroIndex: 3,
      m_heroUUID: uuid(2),
    })
    expect(bag.getHerosOnTheBattlefieldOfBtnIndex(1)).toBeUndefined()
    expect(bag.currentBattleArrayGem?.id).toBe(GEM)

    // An empty set for activity 1 must not touch the ordinary runes of array 1. These have exactly
    // one entry, as the second rune isn't held.
    bag.putRuneIdxArrayByActivityId(1, numberMapOf({}))
    expect(bag.getRunesOnTheVisuitBtnIndex(1)?.m_vect_Role_RunesArrayIndexData).toEqual([])
    expect(
      bag.voHeroBattleArrayIDData.m_vecT_Role_RuneArrayData[1]?.m_vect_Role_RunesArrayIndexData,
    ).toMatchObject([{ itemID: RUNE, pageIndex: 1 }])
  })

  test.each([
    ['a gold league', { typeMod: 8, netMod: 2 }, {}, [4, 2], [5]],
    ['a king league', { typeMod: 16, netMod: 2 }, {}, [1, 3], [5]],
    ['bans and picks', { typeMod: 1, netMod: 1 }, { banpick: 1 }, [1, 3], [5]],
    ['several arrays', { typeMod: 1, netMod: 2 }, { arrayGroup: 1 }, [2, 5, 1], []],
    ['an offline battle', { typeMod: 1, netMod: 0 }, { banpick: 1 }, [4, 2], [1, 2, 4]],
  ])('who fights in %s', (_, battle, match, own, other) => {
    // The player's side has both a single team and two arrays, so the result tells which source
    // was read: 1 and 3 from the team, 2, 5 and 1 from the arrays, 4 and 2 from the bag's default
    // line-up. The other side has no arrays, hence its empty list in that case.
    const sides = [side({ ...team(1, 3), battleArray: numberMapOf([team(2, 5), team(1)]) }), side(team(5))]
    game.battle = () => battle as CurrentBattle
    game.match = () =>
      ({
        getMatchData: () => match,
        // Sides are asked for from 1, the list counts from 0.
        getRoleAbstract: (at: number) => sides[at - 1],
      }) as unknown as CurrentMatch
    // Offline, the ban and pick setting has no effect, and the opponents 1, 2 and 4 come from the
    // settings.
    expect([ids(bag.getHerosReadyForFight()), ids(bag.getHerosOtherCamp())]).toEqual([own, other])
  })

  test('extra heroes need an id and a level; heroes that are not in use have no quality', () => {
    // The setting "3,2-4-1,x" splits at the dashes: "3,2" is hero 3 at level 2, "4" lacks a level
    // and "1,x" has none that is a number.
    expect(bag.getHerosExtByCamp()).toMatchObject([{ id: 3, isMe: false, serverData: { level: 2 } }])
    // Mode -1 takes qualities up to 3, 0 just 3, and 1 from 3 upwards. Hero 2 would fit the first
    // but is not in use.
    expect([-1, 0, 1].map(mode => ids(bag.getHerosByQuality(3, mode)))).toEqual([[1, 3], [3], [3, 4, 5]])
  })
})

describe('items', () => {
  test('drops become items or virtual ones; what the table lacks is left out', () => {
    const drops = VODropItemControl.getInstance()
    // For the last drop the virtual item's id is the drop type 2, not the dropID, which is why it
    // finds the cup in the virtual table.
    const items = drops.getVecVoitemBaseByVecDropItem([
      item(GOLD, 5),
      item(12345),
      { dropType: 2, dropID: GOLD, dropNum: 30 },
    ])
    expect(items.map(one => [one.id, one.count, one.isVirtualItem, one.baseData?.id])).toEqual([
      [GOLD, 5, false, GOLD],
      [2, 30, true, undefined],
    ])
    expect(items[1].getIcon()).toBe('cup')
    expect(drops.dropTypeTransformVOItem(21, 4)?.baseData?.quality).toBe(4)
    // Drop 1 only points to group 2, whose row gives the item and its number as a text, "40".
    expect(drops.getFirstOneVOItemBaseListByDropId(1)).toMatchObject({ id: DIAMOND, count: 40 })
  })

  test('only hero equipment can be without a star', () => {
    // Both are made with star 0: the hero is raised to 1, while the sword, as hero equipment,
    // keeps 0.
    expect([3, SWORD].map(id => make<VOItemHero>(id, 1, 0).serverData.star)).toEqual([1, 0])
  })

  test('a recycled hero is as new, and a held one is never recycled', () => {
    // Sets fields that a used hero may carry, to see that none of them survives the pool.
    const shown = Object.assign(make<VOItemHero>(3), { isMe: true, m_heroSkinGroupId: 4, m_sortWeight: 9 })
    hold(stack(1, 1))
    VOItemFactory.voItemToPool(shown)
    VOItemFactory.voItemToPool(bag.getItemByStaticId(1)!)
    // The pool hands out the same object again, so shown now reads as hero 4. The held hero 1 was
    // offered to the pool as well and must stay what it was.
    expect(make(4)).toBe(shown)
    expect([shown.id, shown.isMe, shown.m_heroSkinGroupId, shown.m_sortWeight]).toEqual([4, false, 0, 0])
    expect(bag.getItemByStaticId(1)).toMatchObject({ id: 1, isMe: true })
  })

  test('a hero finds what it wears, also if that comes after it', () => {
    const itemHeroInfoData = numberMapOf({
      3: {
        itemHeroEquipInfoData: numberMapOf({ 1: { equipUUID: uuid(2) }, 2: { equipUUID: uuid(3) } }),
        itemHeroSkinInfoData: numberMapOf({ 0: { heroSkinUUID: uuid(4) } }),
      },
    })
    // The hero comes first and names a shield and a skin that the bag doesn't have yet.
    hold(
      stack(1, 3, 3, { itemInfoData: { itemHeroInfoData } }),
      stack(2, SWORD, 1, { ownUUID: uuid(1), itemStar: 3 }),
    )
    const hero = bag.getItemByStaticId(3) as VOItemHero
    const sword = bag.getItemByStaticId(SWORD) as VOHeroEquip
    // A function, so that each call looks again at what is held.
    const looks = () => [hero.getHeroIcon(), hero.getEquipAllSuitPiece(), hero.getEquipSuitResonanceLevel(1)]
    expect(looks()).toEqual(['own', 1, 0])
    // The hero's own record isn't sent again, yet it now finds its skin and both pieces of the
    // suit. The resonance is 2, the shield's star, although the sword has 3.
    hold(stack(3, SHIELD, 1, { itemStar: 2 }), stack(4, SKIN))
    expect(looks()).toEqual(['skin', 2, 2])
    expect(hero.levelupInfo).toEqual({ count: 3 })
    // Level 3 is the step at which the hero's row switches to the awakened icon.
    expect(make<VOItemHero>(3, 3).getHeroIcon()).toBe('awake')

    // On others the same piece belongs to no suit.
    const outfit = { 4: { itemHeroEquipInfoData: numberMapOf({ 1: { equipUUID: uuid(2) } }) } }
    hold(stack(5, 4, 1, { itemInfoData: { itemHeroInfoData: numberMapOf(outfit) } }))
    const other = bag.getItemByStaticId(4) as VOItemHero
    expect([other.wornPieces(), other.getEquipAllSuitPiece()]).toEqual([[sword], 0])

    // Hero 4 names the sword too, but the sword's owner is hero 3, and that decides whom it is
    // bound to.
    sword.updateSortEquipWeight()
    expect([sword.bundleHero, sword.m_sortWeight]).toEqual([hero, 102_308])
  })

  test.each([
    // hero, level, held, highest grade: weights when lacking, by quality, by level, as a card
    [3, 1, false, 2, [403, 3001, 1003, 1000]],
    [3, 1, false, 4, [30, 3001, 1003, 10]],
    [3, 1, true, 4, [30, 3001, 1003, 300]],
    [3, 2, true, 4, [30, 3002, 2003, 900]],
    [5, 1, false, 6, [3, 5, 5, 10]],
    [5, 1, false, 5, [605, 5, 5, 1000]],
  ])('hero %i at level %i (held: %s, grade %i) has its weights', (id, level, isMe, grade, expected) => {
    hold(stack(1, 1), stack(2, 2))
    // Hero 3 unlocks at grade 4 and hero 5 at grade 6, so grades 2 and 5 fall just short or well
    // short of it.
    game.maxGrade = () => grade
    // Being held is set by hand here; the bag itself has only heroes 1 and 2, two of the three
    // linked to hero 5.
    const hero = Object.assign(make<VOItemHero>(id, level), { isMe })
    hero.updateSortWeight()
    hero.updateSortWeightByQualityAndLvHeroPage()
    // Both weights have to be read now, since the next two calls write to the same fields.
    const weights = [hero.m_sortWeight, hero.m_heroSortWeight]
    // With 1 the level leads: hero 3 at level 2 weighs 2003 here, but 3002 when quality leads.
    hero.updateSortWeightByQualityAndLvHeroPage(1)
    hero.updateHeroCardSortWeight(hero)
    expect([...weights, hero.m_heroSortWeight, hero.m_sortWeight]).toEqual(expected)
  })

  test('a hero to choose adds to its weight, and sinks once it is chosen', () => {
    // Starting from 1 tells adding to the weight from setting it.
    const hero = Object.assign(make<VOItemHero>(3, 2), { m_sortWeight: 1 })
    hero.heroSortByQuityAndLevel(hero, [{ m_heroData: { heroID: 4 } }])
    expect(hero.m_sortWeight).toBe(1_000_007)
    // The first slot is empty and has to be skipped without failing.
    hero.heroSortByQuityAndLevel(hero, [{}, { m_heroData: { heroID: 3 } }])
    expect(hero.m_sortWeight).toBe(302)
  })

  test('a rune stone reads its conditions in pairs, and weighs by where it is inlaid', () => {
    const [stone, odd] = [STONE, ODD_STONE].map(id => make<VOItemRune>(id))
    // The pairs are 1 to 2, 3 to 4 and 1 to 5. Type 1 comes twice, so the map keeps its last value
    // 5, while the count takes in all three: 2 + 4 + 5 = 11.
    expect([stone.condMap.values.map(({ value }) => value), stone.condCount]).toEqual([[5, 4], 11])
    // Three numbers can't form pairs, so the stone ends with no conditions at all.
    expect([odd.condMap.size, odd.condCount]).toEqual([0, 0])
    const weights = [0, 1, 3].map(inBattleArray => {
      Object.assign(stone, { inBattleArray }).updateSortRuneWeight()
      return stone.m_sortWeight
    })
    // Quality 2 gives 20,000, part order 6 gives 6,000 and a rare stone 100, together 26,100.
    // Array 1 adds 10,000,000, array 3 only 300,000.
    expect(weights).toEqual([26_100, 10_026_100, 326_100])
  })

  test('a partner asks for its material until there is just enough', () => {
    const partner = make<VOItemPartner>(PARTNER, 7)
    // Quality 3, level 07 and id 80 join to 30780. Without the padding a partner of quality 4 at
    // level 7 would make 4780 and fall behind 31280.
    expect([partner.weight, partner.weightByLv, make<VOItemPartner>(PARTNER, 12).weightByLv]).toEqual([
      380, 30780, 31280,
    ])
    hold(stack(1, GOLD, 4))
    // The item tells the whole need of 5, not the one piece that is lacking.
    expect(partner.upgradeMaterial).toMatchObject({ id: GOLD, count: 5 })
    hold(stack(1, GOLD, 5))
    expect(partner.upgradeMaterial).toBeUndefined()
  })

  test('general equipment waits for its player and its level; a mount ends at its last row', () => {
    // The sword's level 12 is beyond what player level 2 allows, and 2 stars are the most at level
    // 12. Its final limits, 50 and 5, are still far off.
    game.level = () => 2
    const equip = new VOItemEquip()
    // The id goes first, since a class may need its table row when the record arrives, as
    // VOItemRune does.
    equip.updateItemId(SWORD)
    equip.updateServerData(VOItemFactory.createServerData(SWORD, 1, false, 12, 2))
    expect([equip.isCanStrengthMaxLevel(), equip.isCanStarMaxLevel()]).toEqual([true, true])
    expect([equip.isTopStrengthLevel(), equip.isTopStarLevel()]).toEqual([false, false])

    const horse = new VOItemHorse()
    horse.updateItemId(1)
    // Row 1 leads to row 2, whose next id 9 has no row, so level 2 is the last.
    expect(horse.getMaxLevel()).toBe(2)
  })

  test('several weights sort in their order, and equal records keep theirs', () => {
    // All first weights are equal, as true counts as 1. The second puts c ahead, the third puts a
    // last, and b and d tie throughout.
    const weights = { a: [1, 0, 4], b: [1, 0, 5], c: [true, 1, 0], d: [1, 0, 5] }
    expect(VOItemSortHelper.sorted(['a', 'b', 'c', 'd'] as const, name => weights[name])).toEqual([
      'c',
      'b',
      'd',
      'a',
    ])
  })
})
