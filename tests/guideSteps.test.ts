import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { GuideControl } from '@/modules/guide/GuideControl'
import { GuideUtils } from '@/modules/guide/GuideUtils'
import { GuideType } from '@/modules/guide/guideKinds'
import { VOGuideStateControl } from '@/modules/guide/vos/VOGuideStateControl'
import { CSVGuideTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import { game as features } from '@/modules/utils/game'
import { CSVGuideTableData } from '@/staticdata/guide'
import { EventUI } from '@/uikit/EventUI'
import { hints } from '../content/tables/guide'
import { againstRobot } from '../tools/battle/setups'
import { Duelist } from './play/Duelist'
import { type NodeGame, veteran } from './play/startGame'

// What steps can do beyond the tutorial's own script.

const hintOfPatrol = hints.rows.find(({ plotInfo }) => plotInfo === 'guide_say_patrol')!
type Step = Partial<CSVGuideTableData>

const [TRIED, ELSEWHERE] = [1901, 1902]
const forced = { isForce: 1, addMask: 1, tooltips: '' }
const resting = { guideType: GuideType.panelOpen, triggerByPanelId: -1 }

let game: NodeGame
const where = () => {
  const row = GuideUtils.getCurrentGuideTableData()
  return row && (row.guideid === ELSEWHERE ? 'jumped' : row.subid ? 'next' : 'waiting')
}

async function run(...steps: Step[]): Promise<void> {
  const guides: Record<number, Step[]> = {
    [TRIED]: [...steps.map(step => ({ ...forced, ...step })), resting],
    [ELSEWHERE]: [resting],
  }
  vi.spyOn(CSVGuideTableDataUtils, 'getGuideTableDatas').mockImplementation(guideid =>
    guides[guideid]?.map((row, subid) => Object.assign(new CSVGuideTableData(), row, { guideid, subid })),
  )
  GuideControl.getInstance().jumpguideid(TRIED)
  await game.wait(300)
}

beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

test('the battle assistant lets a veteran alone', () => expect(features.assitBattleOpenState()).toBe(false))

test('only the hole takes a tap, and the step may jump', async () => {
  await run({ guideType: GuideType.click, buttonName: ['btn_heros'], Upgrade: ELSEWHERE })
  await game.tap('btn_shop')
  await game.wait(300)
  expect([where(), await game.sees('pvpModerl')]).toEqual(['waiting', true])
  await game.tap('btn_heros')
  expect(where()).toBe('jumped')
})

test('a step to the page that is open is done already', async () => {
  await game.see('list_have_hero')
  await run({ guideType: GuideType.click, buttonName: ['btn_heros'] })
  expect(where()).toBe('next')
  await game.tap('btn_pvp')
  await game.see('pvpModerl')
})

test('a step whose target does not come frees the screen, and gives way', async () => {
  await run({ guideType: GuideType.click, buttonName: ['nothing'] })
  await game.wait(2000)
  expect([where(), await game.sees('guide_mask')]).toEqual(['waiting', false])
  await game.until('the end of the guide', () => !where())
})

test('who has left the way is led back to it, with the finger on the tab that has just shrunk', async () => {
  const click = { guideType: GuideType.click, shapeCircle: 1 }
  await run(
    { guideType: GuideType.pve },
    { ...click, buttonName: ['btn_heros'] },
    { ...click, buttonName: ['nothing'] },
  )
  await game.tap('bone_finger')
  await game.see('list_have_hero')
  await game.wait(10_000)
  expect([where(), await game.sees('guide_mask')]).toEqual(['next', false])
  await game.tap('btn_pvp')
  await game.see('pvpModerl')
  await game.wait(1000)
  await game.tap('bone_finger')
  await game.see('list_have_hero')
  await game.wait(2000)
  await game.tap('btn_pvp')
  await game.see('pvpModerl')
})

test('a step has patience with a panel that is long on its way', async () => {
  const panel = {}
  PanelSubloadingControl.getInstance().begin(panel)
  await run({ guideType: GuideType.click, buttonName: ['nothing'] })
  await game.wait(20_000)
  expect(where()).toBe('waiting')
  PanelSubloadingControl.getInstance().end(panel)
  await game.until('the end of the guide', () => !where())
})

test('a tip takes no tap before its time, and the first one only ends its typing', async () => {
  await run({ guideType: GuideType.tips, buttonName: ['btn_heros'], delayTIme: 500 })
  await game.tap('btn_heros')
  expect([where(), await game.sees('pvpModerl')]).toEqual(['waiting', true])
  await run({ guideType: GuideType.tips, hintID: [Number(hintOfPatrol.id)] })
  await game.tap([320, 100])
  expect([where(), await game.see('txt_hint')]).toEqual(['waiting', expect.stringContaining('收获！')])
  await game.tap([320, 100])
  expect(where()).toBe('next')
})

test.each([
  [true, 'next'],
  [false, 'jumped'],
])('a level-up check with the flag %s has %s, and clears it', async (hasRisen, outcome) => {
  VOGuideStateControl.getInstance().m_islevelup = hasRisen
  await run({ guideType: GuideType.levelupCheck, jumpguideid: ELSEWHERE })
  expect([where(), VOGuideStateControl.getInstance().m_islevelup]).toEqual([outcome, false])
})

test('in a battle steps summon by themselves, and a drag pauses it until the drop', async () => {
  await game.enterBattle(againstRobot(1))
  await game.wait(4000)
  for (const piece of [1, 2]) await run({ guideType: GuideType.autoBuild, buildId: [piece], delayTIme: 100 })
  await game.wait(1000)
  await run({ guideType: GuideType.drag, buttonName: ['ItemTower_9'], buttonName2: 'ItemTower_7', stop: 1 })
  const duelist = new Duelist(game)
  expect(await duelist.glance()).toMatchObject({ isOver: true, pieces: [{ hero: 101 }, { hero: 101 }] })
  await game.drag('ItemTower_7', 'ItemTower_9')
  expect([where(), await duelist.glance()]).toMatchObject(['next', { isOver: false, pieces: [{ level: 2 }] }])
})

test('a skill is dragged from its button to a monster', async () => {
  const { m_btn_skill_jihanbingyu: button, m_Act_Graph_jibinghanyu: area } = PvePlayControl.getInstance().view
  Object.assign(button, { visible: true })
  Object.assign(area, { visible: true })
  await run({ guideType: GuideType.skillDrag, buttonName: ['ItemTower_9'], animationId: 1, stop: 1 })
  await game.see('drag_from')
  button.displayObject.event('mousedown')
  area.event(EventUI.DROP, { id: 1 })
  expect([where(), (await new Duelist(game).glance()).isOver]).toEqual(['next', false])
  button.visible = area.visible = false
})

test('a battle whose result the guide waits for ends at home, without an end screen', async () => {
  await run({ guideType: GuideType.battleResult, addMask: 0 })
  await game.tap('btn_giveup')
  await new Duelist(game).confirm('ViewAlert')
  await game.see('pvpModerl')
  expect(await game.sees('ViewPvpEnd')).toBe(false)
})
