import { expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { RuneGood, TOP_QUALITY } from '@/modules/game_rune_stone/inlay'
import { checkCanCompound } from '@/modules/game_rune_stone/vos/stoneLists'
import { VORuneStoneControl } from '@/modules/game_rune_stone/vos/VORuneStoneControl'
import { amountOf } from '@/modules/herocultivatemain/growth'
import { attributesOf, linesOf } from '@/modules/herocultivatemain/vos/heroAttributes'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { MallTab } from '@/modules/mall/mallTabs'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendHeroCultivate } from '@/modules/protocol/herocultivate'
import { itemrunemsg, SendItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { ItemGemTableData } from '@/staticdata/gems'
import { ItemTableData } from '@/staticdata/items'
import { runes } from '../content/gear/runes'
import { Good } from '../content/prizes'
import { item } from '../content/rows'
import { allStones, oldRunes, plainStones, rareStones, stoneId } from '../content/runeStones'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, stacksOf, take } from '../server/bag'
import { fighterOf } from '../server/fighters'
import { ladderOf } from '../server/ladder'
import { taskOf } from '../server/tasks'
import { Duelist } from './play/Duelist'
import { loseAfter } from './play/loseAfter'
import { oneVeteran } from './play/oneVeteran'

/** A greeting comes after a moment, and springs up. */
const GREETING_MS = 600

const visit = oneVeteran()
const { tap, role, lastHint, takeRewards } = visit

const ASSAULT = stoneId(1, 1, 4)
const GALE = stoneId(1, 2, 3)
const HEART = rareStones[0].id

const store = VORuneStoneControl.getInstance
const inlaid = (arrayID = 1) =>
  Object.fromEntries([...store().getRuneStoneMapByDefineID(arrayID)].map(([slot, { id }]) => [slot, id]))
const stonesOf = (part: number, quality: number): number =>
  allStones.reduce(
    (sum, one) => sum + (one.part.id === part && one.quality === quality ? countOf(role(), one.id) : 0),
    0,
  )

async function inlay(arrayID: number, ...pairs: [slot: number, stone: number][]): Promise<void> {
  store().requestBattleArrayUpRuneStone(arrayID, new Map(pairs))
  await visit.game.wait(500)
}

test('a stone goes into the first empty slot of its part; one of its type takes its place, after a question if it is worse', async () => {
  const worse = stoneId(1, 1, 3)
  give(role(), [item(worse)])
  await tap('list_hero_cultivate_main', 'btn_rune', 'slot_1', `stone_${ASSAULT}`, 'btn_inset')
  await tap(`stone_${GALE}`, 'btn_inset')
  expect(inlaid()).toEqual({ 1: ASSAULT, 2: GALE })
  await visit.game.see('itemFightValue', '135')

  await tap(`stone_${worse}`, 'btn_replace')
  expect(inlaid()[1]).toBe(ASSAULT)
  await tap('ViewAlert > btn_ensure')
  expect(inlaid()).toEqual({ 1: worse, 2: GALE })
  expect(await visit.game.sees(`stone_${worse}`)).toBe(false)
  await tap(`stone_${ASSAULT}`, 'btn_replace')
  expect(inlaid()[1]).toBe(ASSAULT)
})

test.each([
  ['another part', 6, ASSAULT, 'refusal_invalid'],
  ['a closed slot', 5, stoneId(1, 3, 2), 'refusal_notReached'],
  ['a stone that is not held', 3, stoneId(1, 5, 6), 'refusal_lacking'],
  ['a second stone of one type', 3, ASSAULT, 'refusal_notAllowed'],
])('%s is refused', async (_, slot, stone, why) => {
  await inlay(1, [slot, stone])
  expect([inlaid(), lastHint()]).toEqual([{ 1: ASSAULT, 2: GALE }, why])
})

test('in a full part the player picks the stone that gives way', async () => {
  await inlay(1, [3, stoneId(1, 3, 2)], [4, stoneId(1, 4, 1)])
  await tap(`stone_${HEART}`)
  await visit.game.see('txt_replace_tip')
  await tap('place_4', 'btn_replace')
  expect(inlaid()[4]).toBe(HEART)
})

test('a further copy of an inlaid stone calls nobody, though a poorer one of its school lies beside it', () => {
  const calls = (id: number) => store().getCurTeamRuneRedPoint(1, ItemGemTableData.getData(id)!)
  expect([HEART, stoneId(1, 1, 5)].map(calls)).toEqual([false, true])
})

test('a rare stone works once three of its school lie in the array', async () => {
  const runesInBattle = () =>
    fighterOf(role(), ladderOf(role()).tally).gear!.finalRunes.map(({ runeId }) => runeId)
  const attack = () => amountOf(attributesOf(heldHero(101)!), 11)
  const before = attack()
  expect(runesInBattle()).toEqual([])
  await inlay(1, [16, stoneId(4, 1, 1)])
  expect([runesInBattle(), attack() - before]).toEqual([[runes.summit.id], 100 + 1200])

  store().requestBattleArrayDownRuneStone(1, [16])
  await visit.game.wait(500)
  expect([runesInBattle(), lastHint()]).toEqual([[], 'rune_stone_idle'])
  await inlay(1, [16, stoneId(4, 1, 1)])
})

test('the chain of rune achievements goes from one stone to five, and then asks for fine ones', async () => {
  const ofChain = () => [0, 1, 2].map(link => taskOf(role(), 811250 + link)?.taskState)
  expect(ofChain()).toEqual([TaskState.finished, undefined, undefined])
  for (const link of [0, 1]) {
    ServiceTask.getInstance().requestC_Role_TakeTask(811250 + link)
    await takeRewards()
  }
  // Of the five stones three are epic or better, whatever a client says.
  ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(1, 811252)
  await visit.game.wait(500)
  expect([Object.keys(inlaid()).length, ofChain()]).toEqual([
    5,
    [TaskState.taken, TaskState.taken, TaskState.open],
  ])
  expect(taskOf(role(), 811252)?.taskCount).toBe(3)
})

test('stones count for the achievement in whichever team they lie', async () => {
  await inlay(3, ...[1, 2, 3, 4, 5].map((part): [number, number] => [5 * part - 4, stoneId(part, part, 4)]))
  expect(taskOf(role(), 811252)?.taskState).toBe(TaskState.finished)
  store().requestBattleArrayDownRuneStone(3, Object.keys(inlaid(3)).map(Number))
  await visit.game.wait(500)
})

test('copying a team asks first; a cancelled copy is not made up for by the next take-down', async () => {
  const copied = inlaid()
  await inlay(2, [2, ASSAULT], [6, stoneId(2, 2, 4)])
  await tap(
    'team_2',
    'btn_inlay',
    'list_choose > title#0',
    'ViewAlert > btn_cancel',
    'slot_6',
    'ViewRuneStoneInfo > btn_down',
  )
  expect(inlaid(2)).toEqual({ 2: ASSAULT })
  const ups = vi.spyOn(SendItemRuneMsg, '__cs__p_role_battlearraygemup')
  await tap('btn_inlay', 'list_choose > title#0', 'ViewAlert > btn_ensure')
  expect(inlaid(2)).toEqual(copied)
  expect(ups).toHaveBeenCalledOnce()
})

test("a mode's team has the stones of the usual one until it is given its own", async () => {
  const { arrayID } = BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(FightType.huntingRace)!
  const usual = inlaid()
  store().requestAllTeamDownRuneStone(1)
  await visit.game.wait(500)
  expect([inlaid(1), inlaid(arrayID)]).toEqual([{}, {}])
  const stones = Object.entries(usual).map(([slot, id]): [number, number] => [Number(slot), id])
  for (const team of [1, 2]) await inlay(team, ...stones)
  expect([inlaid(1), inlaid(arrayID)]).toEqual([usual, usual])
  store().requestBattleArrayDownRuneStone(arrayID, [1])
  await visit.game.wait(500)
  const { 1: _, ...others } = usual
  expect([inlaid(1), inlaid(arrayID)]).toEqual([usual, others])
})

test('who turns to a team without stones is told', async () => {
  const turnTo = async (arrayID: number) => {
    SendHeroCultivate.__cs__p_role_battlearraysetdefine({ arrayID })
    await visit.game.wait(500)
  }
  await turnTo(4)
  expect(lastHint()).toBe('rune_stone_team_bare')
  await turnTo(1)
})

test('a locked or last inlaid stone is not remade; a spare one becomes another of its part and quality', async () => {
  await tap('slot_4', 'btn_remake')
  expect(lastHint()).toBe('rune_stone_remake_not_enought_1')
  await tap('ViewRuneStoneInfo > btn_close', 'slot_1', 'btn_lock', 'btn_remake')
  expect(lastHint()).toBe('rune_stone_remake_not_enought_2')
  await tap('btn_lock', 'btn_remake', 'ViewRuneStoneRemake > btn_remake')
  await takeRewards()
  expect([countOf(role(), ASSAULT), stonesOf(1, 4), countOf(role(), RuneGood.dust)]).toEqual([1, 2, 480])
})

test('a rare stone is remade only after a question', async () => {
  give(role(), [item(HEART)])
  const hearts = countOf(role(), HEART)
  await tap(`stone_${HEART}`, 'btn_remake', 'ViewRuneStoneRemake > btn_remake', 'ViewAlert > btn_cancel')
  expect(countOf(role(), HEART)).toBe(hearts)
  await tap('ViewRuneStoneRemake > btn_remake', 'ViewAlert > btn_ensure')
  await takeRewards()
  expect(countOf(role(), HEART)).toBe(hearts - 1)
})

test('of seven spare stones six are compounded; the best of a kind is kept if the player wishes', async () => {
  const plain = stoneId(1, 6, 1)
  const spare = allStones.map(({ id }) => item(id, Math.max(0, store().spareOf(id))))
  take(role(), spare)
  give(role(), [item(plain, 6)])
  await visit.game.wait(300)
  const offered = (keepsBest: boolean) =>
    checkCanCompound(1, keepsBest).map(({ row, count }) => [row.id, count])
  expect([offered(true), offered(false)]).toEqual([[[plain, 3]], [[plain, 6]]])

  give(role(), [item(plain)])
  const before = stonesOf(1, 2)
  await tap('checkbox', 'btn_compound', 'ViewRuneStoneCompound > btn_compound')
  await takeRewards()
  expect([countOf(role(), plain), stonesOf(1, 2) - before]).toEqual([1, 2])
})

test('the server compounds no inlaid stone', async () => {
  give(role(), [item(GALE, 2)])
  store().requestRuneStoneComposite(new Map([[GALE, 3]]))
  await visit.game.wait(500)
  expect([countOf(role(), GALE), lastHint()]).toEqual([3, 'refusal_lacking'])
})

test('the page leads to the draw, which pays stones; a double tap pays for no draw that has only just come up', async () => {
  const { game } = visit
  const held = () =>
    stacksOf(role()).reduce(
      (sum, { id, count }) => sum + (ItemTableData.getData(id)?.type === ItemType.runeStone ? count : 0),
      0,
    )
  const tapTwice = async (name: string) => {
    const at = await game.placeOf(name)
    for (const ms of [100, 1500]) {
      await game.tap(at)
      await game.wait(ms)
    }
  }
  const [before, tickets] = [held(), countOf(role(), Good.runeTicket)]
  const spent = () => tickets - countOf(role(), Good.runeTicket)
  await tapTwice('btn_draw')
  expect(spent()).toBe(0)
  await tap('btn_extract_ten')
  await game.wait(1500)
  await tapTwice('ViewOpenCompensateRewardInfo > btn_buy')
  expect(spent()).toBe(20)
  await takeRewards()
  expect(held()).toBeGreaterThan(before)
})

test("the diamond tab's draw pays an old rune in ten", async () => {
  const { game } = visit
  await tap(`mall_tab_${MallTab.diamond}`)
  const isInReach = async () =>
    (await game.sees('draw_runes > btn_extract_ten')) &&
    (await game.placeOf('draw_runes > btn_extract_ten'))[1] < 950
  for (let drags = 0; drags < 6 && !(await isInReach()); drags++) {
    await game.drag([320, 900], [320, 650])
    await game.wait(1500)
  }
  await tap('draw_runes > btn_extract_ten', 'ViewAlert > btn_ensure')
  await takeRewards()
  const drawn = oldRunes.filter(({ id }) => countOf(role(), id)).map(({ id }) => item(id))
  expect([drawn.length, take(role(), drawn)]).toEqual([1, true])
})

test('old runes greet at home once rune stones are open, bar the page, and become stones', async () => {
  give(role(), [item(625001, 2)])
  const before = countOf(role(), ASSAULT)
  const trophies = attribute(role(), Attr.ROLE_ATTR_MAX_SCORE)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, 1700)
  await tap('btn_pvp')
  await visit.game.wait(GREETING_MS)
  expect(await visit.game.sees('ViewRuneConvertTips')).toBe(false)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, trophies)
  await tap('btn_heros', 'btn_pvp')
  await visit.game.wait(GREETING_MS)
  await tap('btn_enter')
  expect(await visit.game.sees('list_rune_stone')).toBe(false)
  await tap('btn_transform', 'btn_convert')
  await takeRewards()
  expect([countOf(role(), 625001), countOf(role(), ASSAULT) - before]).toEqual([0, 2])
  await visit.game.see('list_rune_stone')
  await tap('ViewRuneStoneMain > btn_close')
})

test('a team with a better stone than an inlaid one opens on that, also below the spare copies of all others', async () => {
  const better = stoneId(1, 2, 5)
  const poor = [1, 2, 3, 4, 5, 6].flatMap(part =>
    [1, 2, 3, 4].map((word): [slot: number, stone: number] => [
      5 * (part - 1) + word,
      stoneId(part, word, 1),
    ]),
  )
  give(role(), [item(better), ...poor.map(([, stone]) => item(stone, 2))])
  await inlay(2, ...poor)
  await tap('btn_heros', 'btn_rune', 'team_2', `stone_${better}`, 'ViewRuneStoneInfo > btn_close')
  await tap('ViewRuneStoneMain > btn_close', 'btn_pvp')
})

test('a copied team is whole also if the connection is lost for good while its own stones are down', async () => {
  const copied = inlaid()
  const stones = new Map(Object.entries(copied).map(([slot, id]) => [Number(slot), id]))
  await loseAfter(visit.game, itemrunemsg.Role_BattleArrayGemDown, () =>
    store().requestBattleArrayDownRuneStone(2, Object.keys(inlaid(2)).map(Number), stones),
  )
  expect(inlaid(2)).toEqual(copied)
})

test('no plain stone, however fine, calls to take the place of a rare one', async () => {
  give(role(), [item(rareStones[1].id)])
  await inlay(3, [6, rareStones[1].id])
  expect(inlaid(3)[6]).toBe(rareStones[1].id)
  const fine = ItemGemTableData.getData(stoneId(2, 2, TOP_QUALITY))
  expect(store().getCurTeamRuneRedPoint(3, fine)).toBe(false)
})

test("the hero's page counts what stones take off its cooldown", () => {
  const wizard = heldHero(101)!
  const cooldownWith = (speed: number) =>
    linesOf(wizard, [
      { type: 2, value: 110 },
      { type: 12, value: -100 * speed },
    ]).find(({ name }) => name === word('hero_attribute_2'))?.value
  expect([0, 10].map(cooldownWith)).toEqual(['1.1s', '1s'])
})

test('the next battle has what the stones promise', async () => {
  await new Duelist(visit.game).findBattle()
  const fielded = await visit.game.inBattle(({ VOPveControl }) => {
    const [hero] = VOPveControl.getInstance().getPlayerInfoByCamp(1).m_heroList
    return [3, 11, 12].map(type => hero.getTrainDataAttributeByType(type))
  })
  expect(fielded).toEqual([3, 11, 12].map(type => amountOf(attributesOf(heldHero(101)!), type) / 100))
  expect(fielded[2]).toBe(-plainStones.find(({ id }) => id === GALE)!.amount)
})
