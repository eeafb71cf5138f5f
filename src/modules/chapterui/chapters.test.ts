import { beforeEach, expect, test } from 'vitest'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { PTCL_T_PVE_Campaign } from '@/modules/protocol/role'
import { PveCampaignTableData, PveChapterTableData } from '@/staticdata/pve'
import { item, rows } from '../../../content/rows'
import { mapOf } from '../../../server/wire'
import { useTables } from '../../../tools/tables/fixture'
import { ChapterControl } from './ChapterControl'
import { VOPveCampaign } from './vos/VOPveCampaign'

const store = VOPveCampaign.getInstance()
const gates = (count: number) => Array.from({ length: count }, (_, lv) => ({ lv }))
const statesOf = (id: number) =>
  store.getVOCampaignInfoByCampaignId(id)!.m_campaignLevels.map(gate => gate.m_state)
const fight = (campaign: number, gate: number, starLevel: number, bElite = false) =>
  store.recievePveFightResult({ campaign, gate, starLevel, bElite, challengeCount: 2 })

beforeEach(() => {
  useTables(
    rows(
      PveCampaignTableData,
      [1, 2, 3, 4].map(id => ({ id, chapter: id, campaignType: 1, lvInfo: gates(id === 1 ? 4 : 1) })),
    ),
    rows(PveChapterTableData, [{ id: 1, bonus1: [item(ItemId.gold, 500)] }]),
  )
  store.initAllCampaignData()
})

test.each([
  [[], [1, 0, 0, 0], 0],
  [[3, 1], [2, 2, 1, 0], 2],
  [[2, 0], [2, 1, 0, 0], 1],
])('stars %j of the server open the gates to %j', (stars, states, current) => {
  const record = Object.assign(new PTCL_T_PVE_Campaign(), { gateLvInfo: mapOf(stars.entries()) })
  store.recieveAllChapterCampaign(mapOf([1, 77].map(id => [id, record])))
  expect(statesOf(0)).toEqual(states)
  expect(ChapterControl.getInstance().m_pveCurrent).toMatchObject({
    chapterId: 1,
    campaignId: 1,
    gate: current,
  })
  expect(statesOf(2)).toEqual([0])
})

test('the red point lasts until all bonuses for stars are taken', () => {
  const hasBonus = () => ChapterControl.getInstance().duePrizes.length > 0
  for (const gate of [0, 1, 2]) fight(1, gate, 1)
  expect(hasBonus()).toBe(false)
  fight(1, 3, 1)
  expect(hasBonus()).toBe(true)
  const record = Object.assign(new PTCL_T_PVE_Campaign(), { bonusInfo: mapOf([[1, true]]) })
  store.recieveAllChapterCampaign(mapOf([[1, record]]))
  expect(hasBonus()).toBe(false)
})

test('fights keep the best stars, and open chapter after chapter with one in preview', () => {
  fight(1, 0, 0)
  expect(store.getVOCampaignInfoByCampaignId(1)!.getCampaignLevel(0)).toMatchObject({
    m_state: 0,
    m_challengeNumber: 2,
  })
  for (const gate of [0, 1, 2, 3]) fight(1, gate, 3)
  fight(1, 0, 1)
  expect(store.getShowPveCampaignListByNormal().map(chapter => chapter.m_id)).toEqual([1, 2, 3])
  expect([statesOf(2), store.getAllStarByVectorChapter()]).toEqual([[1], 12])
  expect(store.getVOChapter(1)!.getEliteChapterStarRewardHasNotGet()).toBe(false)
  fight(1, 0, 1, true)
  expect(store.getVOChapter(1)!.getEliteChapterStarRewardHasNotGet()).toBe(true)
  expect(store.getVOChapter(2)!.m_openStateByElite).toBe(0)
})
