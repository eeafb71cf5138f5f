import { afterEach, expect, test } from 'vitest'
import { game } from '@/modules/utils/game'
import { EquipLvTableData, EquipUpstepTableData, ItemStarTableData } from '@/staticdata/equipment'
import { FlagBloodTalentEffectTableData, FlagBloodTalentTableData } from '@/staticdata/guild'
import { ItemTableData } from '@/staticdata/items'
import { ConfigIntTableData } from '@/staticdata/player'
import { WordTableData } from '@/staticdata/words'
import { rows } from '../../content/rows'
import { useTables } from '../../tools/tables/fixture'
import { ItemUtils } from './ItemUtils'
import { SortFunCollection } from './SortFunCollection'

const { hint, ownCount } = game
afterEach(() => void Object.assign(game, { hint, ownCount }))

const equipment = (type: number, value: number) => ({
  id: 7,
  step: 1,
  starLevel: 2,
  serverData: { level: 3 },
  getAttrType: () => type,
  getAttrValue: () => value,
})

test('equipment adds level and star, and its up-step as a share or, for speed, as it is', () => {
  const attr = [1, 4].map(type => ({ type, value: 100 }))
  useTables(
    rows(EquipLvTableData, [{ equipID: 7, level: 3, attr }]),
    rows(ItemStarTableData, [{ itemID: 7, starLevel: 2, attr }]),
    rows(EquipUpstepTableData, [
      { equipID: 7, equipStep: 1, attr: attr.map(one => ({ ...one, value: 500 })) },
    ]),
  )
  const [sword, boots] = [equipment(1, 800), equipment(4, 800)]
  expect(ItemUtils.getEquipFinalProp(sword, 3)).toBe(1050)
  expect(ItemUtils.getEquipFinalProp(boots, 3)).toBe(1500)
  expect(ItemUtils.getEquipFinalProp(boots, 1, -1, 0)).toBe(1300)
  const hero = {
    ownedItems: { arrItemsOwned: [sword, sword, boots] },
    levelData: { attr: [{ type: 1, value: 5 }], allAttr: [{ type: 3, value: 9 }] },
  }
  expect(ItemUtils.getHeroBaseAttributeList(hero)).toEqual([2105, 0, 9, 1500])
  expect(ItemUtils.getHeroBaseAttributeList(hero, false)).toEqual([2105, 0, 0, 1500])
  expect(ItemUtils.getHeroBaseAttributeList({})).toBeUndefined()
})

test('a mount gives its own, its bloodlines, and what the talents that these wake add', () => {
  useTables(
    rows(FlagBloodTalentTableData, [
      { flagID: 9, bloodQuality: 3, bloodQualityNum: 2, effects: [1, 2] },
      { flagID: 9, bloodQuality: 4, bloodQualityNum: 2, effects: [1] },
    ]),
    rows(FlagBloodTalentEffectTableData, [
      { id: 1, effectType: 1, effectValue1: 11, effectValue2: 50 },
      { id: 2, effectType: 2, effectValue1: 11, effectValue2: 50 },
    ]),
  )
  const mount = {
    id: 9,
    horseData: { vecAddValue: [{ type: 11, value: 1 }] },
    getFlagBloodArray: () => [{ type: 12, value: 2 }],
    getBloodNumGreaterQuality: (quality: number) => (quality > 3 ? 1 : 2),
  }
  expect([...ItemUtils.getHorseFinalProperty(new Map([[12, 5]]), mount)]).toEqual([
    [12, 7],
    [11, 51],
  ])
})

test('a cost is held so many times, and the item being worked on is not spent', () => {
  const hints: string[] = []
  game.ownCount = () => 6
  game.hint = text => hints.push(text)
  useTables(
    rows(ItemTableData, [{ id: 20, name_word: 'common_all' }]),
    rows(WordTableData, [
      { wordKey: 'utils_notEnough', ch: '%s不足' },
      { wordKey: 'common_all', ch: '$&' },
    ]),
  )
  const enough = (dropID: number, times: number, exclude?: number): boolean =>
    ItemUtils.getIsEnoughByExExchangeItem(
      { dropType: 1, dropID, dropNum: 2 },
      times,
      true,
      exclude === undefined ? undefined : { id: exclude },
    )
  expect([enough(20, 3), enough(20, 3, 21), hints.length]).toEqual([true, true, 0])
  expect([enough(20, 4), enough(20, 3, 20), enough(404, 1)]).toEqual([false, false, false])
  expect(hints).toEqual(['$&不足', '$&不足', '不足'])
})

test('names that are not in the lists', () => {
  useTables()
  const { getQualityName, getJobName, getPropName, getEquipTypeName, getSuitJobNamesLimit } = ItemUtils
  expect([getQualityName(7), getJobName(4), getJobName(5), getPropName(9), getPropName(10)]).toEqual([
    'common_quality_white',
    'common_unKnown',
    'common_all',
    '抗暴等级',
    'common_unKnown',
  ])
  expect([getEquipTypeName(3, 1), getEquipTypeName(3, 2), getSuitJobNamesLimit(5)]).toEqual([
    'utils_equipPrompt_8',
    'utils_equipPrompt_7',
    '',
  ])
})

test('a head from another player comes from the web, never from the files of the game', () => {
  useTables(
    rows(ItemTableData, [
      { id: 1001, icon: 'head/usual.png' },
      { id: 1002, icon: 'head/king.png' },
    ]),
    rows(ConfigIntTableData, [{ name: 'createRole_headID', value: '1001' }]),
  )
  const own = 'https://pictures.example/me.png'
  expect([ItemUtils.getHeadPicture(1002, own), ItemUtils.getHeadPicture(0, own)]).toEqual([
    'head/king.png',
    own,
  ])
  for (const bad of ['', 'ui://tutdcr1iButtonAd', '../cfg/csv.data', 'javascript:1', '//other/a.png'])
    expect(ItemUtils.getHeadPicture(0, bad)).toBe('head/usual.png')
})

test('gems come by quality, star and id, the best first', () => {
  const gem = (quality: number, star: number, id: number) => ({
    baseData: { quality, id },
    serverData: { star },
  })
  const gems = [gem(4, 12, 9), gem(5, 9, 1), gem(5, 11, 1), gem(5, 9, 2), gem(5, 10, 1)]
  const sorted = [...gems].sort(SortFunCollection.sortLegendGemWeight)
  expect(sorted.map(one => gems.indexOf(one))).toEqual([2, 4, 3, 1, 0])
})

test('tasks come finished, under way, taken, others; within them the larger order first', () => {
  const task = (state: number, order: number) => ({ state, tableData: { order } })
  const tasks = [task(3, 99), task(2, 1), task(1, 1), task(0, 9), task(1, 5)]
  SortFunCollection.sortTaskNew(tasks)
  expect(tasks.map(({ state, tableData }) => [state, tableData.order])).toEqual([
    [1, 5],
    [1, 1],
    [0, 9],
    [2, 1],
    [3, 99],
  ])
  tasks.sort(SortFunCollection.sortTasksRewardStateByOrder)
  expect(tasks.map(({ state }) => state)).toEqual([1, 1, 0, 2, 3])
})

test('only booty that is an item is sorted by quality', () => {
  useTables(
    rows(ItemTableData, [
      { id: 1, quality: 1 },
      { id: 2, quality: 5 },
    ]),
  )
  const booty = (bootyType: number, itemId: number) => ({ bootyType, itemId })
  const sort = SortFunCollection.sortFightBootiesByQuality
  expect([sort(booty(5, 1), booty(5, 2)), sort(booty(5, 1), booty(4, 2))]).toEqual([4, 0])
})
