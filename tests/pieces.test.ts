import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { UI_ViewEffectGroundGuideContainer } from '@/guicode/viewuicode/basic_component'
import { BattleState, Camp, TowerState } from '@/modules/battle/base/kinds'
import { PveMapControl } from '@/modules/battle/base/map/PveMapControl'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { PveWaveControl } from '@/modules/battle/base/PveWaveControl'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { BattleScreen } from '@/modules/battle/base/render/BattleScreen'
import { carrying } from '@/modules/battle/base/render/carrying'
import { transport } from '@/modules/battle/base/seams/transport'
import { PveStateControl } from '@/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '@/modules/battle/base/tower/PveTowerControl'
import { heroSelection } from '@/modules/battle/base/tower/render/ItemTowerPosition'
import { PveTowerPositionControl } from '@/modules/battle/base/tower/render/PveTowerPositionControl'
import { VOBerserkerPosition } from '@/modules/battle/base/vos/VOBerserkerPosition'
import { VOMeteorPosition } from '@/modules/battle/base/vos/VOMeteorPosition'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { DragDropControl } from '@/modules/dragdrop/DragDropControl'
import { HintControl } from '@/modules/hint/HintControl'
import { CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import type { ProgressBar } from '@/uikit/ProgressBar'
import { rows } from '../content/rows'
import { EffectType } from '../src/modules/battle/base/skilleffect/effectTypes'
import { ladderBattle, playerOf, USUAL_DECK } from '../tools/battle/setups'
import { useContent } from '../tools/battle/useContent'
import { newPlayer } from './play/startGame'

const [WIZARD, NINJA] = USUAL_DECK
const HIGHEST = 7
const [RECYCLES, MOVES, ROOTED, JOKES] = [
  EffectType.recycled,
  EffectType.movesAnywhere,
  EffectType.gourd,
  EffectType.mergesWithAny,
]
/** Each has a skill of the same id, which is due every two seconds. */
const EFFECTS = [
  RECYCLES,
  MOVES,
  ROOTED,
  JOKES,
  EffectType.growsUp,
  EffectType.turnsIntoHero,
  EffectType.growsUpWithOdds,
  EffectType.growsHigher,
  EffectType.summonsInTime,
  EffectType.vampireSkill,
  EffectType.combos,
]
const idOf = (effect: number): number => 90000 + effect
const cdTime = { paramAttribute: 0, paramMult: 0, paramAbs: 2000 }

const game = await newPlayer()
afterAll(() => game.stop())
useContent([
  rows(
    CSVSkillEffectTableData,
    EFFECTS.map(type => ({ id: idOf(type), type })),
  ),
  rows(
    CSVSkillTableData,
    EFFECTS.map(type => ({ id: idOf(type), cdTime, skillEffectVec: [idOf(type)] })),
  ),
])

const towers = PveTowerControl.getInstance()
const states = PveStateControl.getInstance()

/** Nobody plays the other camp, and no monster comes. */
beforeEach(async () => {
  await game.enterBattle(ladderBattle(1, [playerOf('1', USUAL_DECK), playerOf('2', USUAL_DECK)]))
  states.switchState(BattleState.monsters)
  PveWaveControl.getInstance().stop()
})
afterEach(() => void vi.restoreAllMocks())

function build(hero: number, index: number, level = 1, effects: number[] = [], camp: number = Camp.own) {
  const square = PveMapControl.getInstance().getVOTowerPosition(index, camp)!
  return towers.buildTower({ id: hero }, square, 1, level, 1, { extraSkillIds: effects.map(idOf) })!
}

const actions = () => PlayerActions.getInstance().record.actions.map(({ action }) => action)
const isCarrying = () => DragDropControl.getInstance().dragging
/** The merge levels on the own board, by square. */
const board = () =>
  Object.fromEntries(
    towers
      .getTowerArrayByCamp(Camp.own)
      .map(({ voRole }) => [voRole.m_voTowerPosition.index, voRole.mixData.level]),
  )

const within = (sprite: Sprite): Sprite[] => sprite.children.flatMap(child => [child, ...within(child)])
const onField = (name: string) =>
  within(BattleScreen.getInstance().m_viewPveContainer).filter(sprite => sprite.name === name)
const lit = () => onField('mixEffect').map(effect => effect.parent!.name)

test('a pressed piece is in the hand at once, its twins light up, and a drop on one merges them', async () => {
  for (const square of [1, 2, 9]) build(WIZARD, square)
  build(WIZARD, 3, 2)
  build(NINJA, 4)
  build(WIZARD, 1, 1, [], Camp.other)

  await game.hold('ItemTower_1')
  expect(isCarrying()).toBe(true)
  await game.seeNo('piece_1_1')
  expect(lit()).toEqual(['piece_1_2', 'piece_1_9'])

  const [x, y] = await game.placeOf('ViewTowerRangeInteractive')
  const [fromX, fromY] = await game.placeOf('ItemTower_1')
  await game.moveTo([fromX + 130, fromY + 70])
  expect(await game.placeOf('ViewTowerRangeInteractive')).toEqual([x + 130, y + 70])

  await game.letGo('ItemTower_9')
  expect(actions()).toEqual([{ type: 'merge', camp: Camp.own, from: 1, to: 9 }])
  expect(board()).toEqual({ 2: 1, 3: 2, 4: 1, 9: 2 })
  await game.see('ItemTower_9', '2')
  await game.wait(100)
  expect([isCarrying(), lit()]).toEqual([false, []])
})

type Piece = [hero: number, level: number, effects?: number[]]
test.each<[string, Piece, Piece, string]>([
  ['another hero', [WIZARD, 1], [NINJA, 1], 'pve_mix_error_6'],
  ['one that could be dropped on it', [WIZARD, 1], [NINJA, 1, [JOKES]], 'pve_mix_other_way'],
  ['one that could with as many stars', [WIZARD, 2], [NINJA, 1, [JOKES]], 'pve_mix_error_7'],
  ['one that could only change places', [WIZARD, 1], [NINJA, 1, [MOVES]], 'pve_mix_error_6'],
  ['another level', [WIZARD, 1], [WIZARD, 2], 'pve_mix_error_7'],
  ['its twin at the highest level', [WIZARD, HIGHEST], [WIZARD, HIGHEST], 'pve_mix_error_8'],
])(
  'a drop on %s says why nothing comes of it',
  async (_, [hero, level], [otherHero, otherLevel, effects], word) => {
    const hint = vi.spyOn(HintControl.getInstance(), 'hint')
    build(hero, 1, level)
    build(otherHero, 2, otherLevel, effects)
    await game.drag('ItemTower_1', 'ItemTower_2')
    expect([hint.mock.calls.map(([key]) => key), actions()]).toEqual([[word], []])
    await game.see('piece_1_1')
  },
)

test('a tap puts a piece back without a word; the other camp’s only shows its hero', async () => {
  const hint = vi.spyOn(HintControl.getInstance(), 'hint')
  const card = vi.spyOn(carrying, 'showHeroInfo').mockImplementation(() => {})
  const own = build(WIZARD, 1).voRole
  const other = build(WIZARD, 1, 1, [], Camp.other).voRole
  await game.tap('ItemTower_1')
  await game.hold('OtherTower_1')
  expect(isCarrying()).toBe(false)
  await game.letGo('ItemTower_1')
  expect(card.mock.calls).toEqual([
    [own, false],
    [other, true],
  ])
  expect([hint.mock.calls.map(([key]) => key), actions()]).toEqual([['pve_fight_click_other_tower'], []])
})

test('below the recycle line only a piece that can be recycled goes', async () => {
  build(WIZARD, 1)
  build(WIZARD, 2, 1, [RECYCLES])
  vi.spyOn(carrying, 'getRecoverY').mockReturnValue(940)
  await game.drag('ItemTower_1', [320, 1000])
  await game.drag('ItemTower_2', [320, 930])
  expect(board()).toEqual({ 1: 1, 2: 1 })
  await game.drag('ItemTower_2', [320, 1000])
  expect([board(), actions()]).toEqual([{ 1: 1 }, [{ type: 'recycle', camp: Camp.own, square: 2 }]])
})

test.each([
  ['moves', [MOVES], { 8: 3 }],
  ['is plain', [], { 1: 3 }],
  ['is rooted', [MOVES, ROOTED], { 1: 3 }],
])('dropped on an empty square, a piece that %s', async (_, effects, after) => {
  build(WIZARD, 1, 3, effects)
  await game.drag('ItemTower_1', 'PositionDrop_8')
  expect(board()).toEqual(after)
})

test('a piece drops from the hand when it leaves the board or the battle ends, and then none is lifted', async () => {
  const first = build(WIZARD, 1)
  build(WIZARD, 2)
  build(WIZARD, 3)
  await game.hold('ItemTower_1')
  towers.removeTower(first.voRole.gid)
  build(WIZARD, 1)
  await game.letGo('ItemTower_2')

  await game.hold('ItemTower_2')
  const twin = await game.placeOf('ItemTower_3')
  states.switchState(BattleState.failed)
  await game.wait(50)
  expect(isCarrying()).toBe(false)
  await game.letGo(twin)

  await game.hold('ItemTower_2')
  expect(isCarrying()).toBe(false)
  await game.letGo(twin)
  expect([board(), actions()]).toEqual([{ 1: 1, 2: 1, 3: 1 }, []])
})

test.each([
  ['the system takes the finger away', () => stage.pointer.cancel(stage.pointer.touchId)],
  ['the battle is decided, and its verdict is late', () => PveActionControl.getInstance().giveUp()],
])('a piece that is held over its twin goes back when %s', async (_, interrupt) => {
  vi.spyOn(transport, 'reportResult').mockImplementation(() => {})
  build(WIZARD, 1)
  build(WIZARD, 2)
  await game.hold('ItemTower_1')
  await game.moveTo('ItemTower_2')
  interrupt()
  await game.letGo('ItemTower_2')
  expect([isCarrying(), actions()]).toEqual([false, []])
  await game.see('piece_1_1')
})

test('the piece on a boss square is not lifted and takes no drop', async () => {
  PveMapControl.getInstance().getVOTowerPosition(1, Camp.own)!.towerType = 1
  build(WIZARD, 1)
  build(WIZARD, 2)
  await game.drag('ItemTower_1', 'ItemTower_2')
  await game.drag('ItemTower_2', 'ItemTower_1')
  expect(actions()).toEqual([])
})

test.each([
  [EffectType.growsUp, 'growUp', 'growUp'],
  [EffectType.turnsIntoHero, 'growUp', 'growUp'],
  [EffectType.growsUpWithOdds, 'growUp', ''],
  [EffectType.growsHigher, 'increaseLv', ''],
  [EffectType.summonsInTime, 'clone', 'clone'],
  [ROOTED, 'clone', ''],
  [EffectType.vampireSkill, '', ''],
  [EffectType.combos, 'combos', 'combos'],
])('with effect %d an own piece wears "%s", the other camp’s "%s"', (effect, ...wanted) => {
  const worn = [Camp.own, Camp.other].map(camp => {
    build(WIZARD, 1, 1, [effect], camp)
    return onField(`gauges_${camp}_1`)[0]
      .children.map(gauge => gauge.name)
      .join()
  })
  expect(worn).toEqual(wanted)
})

test('a bar runs down with its clock, and goes with its piece', async () => {
  const tower = build(WIZARD, 1, 1, [EffectType.growsUp])
  const bar = onField('growUp')[0].children[0].owner as ProgressBar
  expect(bar.share).toBe(1)
  await game.until(
    'half of the time',
    () => tower.getSkillRefreshByID(idOf(EffectType.growsUp))!.getRemainTime() <= 1000,
  )
  expect(bar.share).toBeCloseTo(0.5, 0.9)
  towers.removeTower(tower.voRole.gid)
  build(WIZARD, 1)
  expect(onField('growUp')).toEqual([])
})

test('a bar follows the skill that takes the place of its own, and stands full without one', async () => {
  const tower = build(WIZARD, 1, 1, [EffectType.growsUp])
  const bar = onField('growUp')[0].children[0].owner as ProgressBar
  await game.wait(1000)
  tower.insteadSkill(idOf(EffectType.growsUpWithOdds), idOf(EffectType.growsUp))
  tower.getSkillRefreshByID(idOf(EffectType.growsUpWithOdds))!.setTowerCDSkillPass(1500)
  await game.wait(33)
  expect(bar.share).toBeCloseTo(0.25, 1)
  tower.removeSkillByID(idOf(EffectType.growsUpWithOdds))
  await game.wait(33)
  expect(bar.share).toBe(1)
})

test('the tutorial’s marker comes under its piece after a moment, and under no later one', async () => {
  const markers = () => onField('ViewEffectGroundGuideContainer')
  const [marked, gone] = [build(WIZARD, 1), build(WIZARD, 2)].map(({ voRole }) =>
    Object.assign(voRole, { m_showGuideGroundEffect: true, m_guideColorIndex: 1 }),
  )
  await game.wait(500)
  expect(markers()).toEqual([])
  towers.removeTower(gone.gid)
  build(WIZARD, 2)
  await game.wait(700)
  expect(markers().map(({ parent }) => parent!.name)).toEqual(['piece_1_1'])
  const [marker] = markers()
  expect(marker.parent!.drawOrder[0]).toBe(marker)
  expect((marker.owner as UI_ViewEffectGroundGuideContainer).m_item.c_color.selectedIndex).toBe(1)
  towers.removeTower(marked.gid)
  build(WIZARD, 1)
  await game.wait(700)
  expect(markers()).toEqual([])
})

test('chains hold a locked piece, but not one that was freed before they had fallen', async () => {
  const [held, freed] = [build(WIZARD, 1), build(WIZARD, 2)]
  for (const tower of [held, freed]) tower.switchState(TowerState.locked)
  await game.wait(100)
  freed.switchState(TowerState.rest)
  await game.wait(1000)
  expect(onField('lock').map(chains => chains.parent!.name)).toEqual(['piece_1_1'])
  held.switchState(TowerState.rest)
  expect(onField('lock')).toEqual([])
})

test('a square deploys the selected hero where a mode offers one', async () => {
  const square = await game.placeOf('PositionDrop_7')
  await game.drag(square, square)
  expect(board()).toEqual({})
  vi.spyOn(heroSelection, 'selected').mockReturnValue({ id: NINJA })
  await game.drag(square, square)
  expect(board()).toEqual({ 7: 1 })
})

test('an arrow points at each own square until one is tapped, and all show again when they are made anew', async () => {
  const squares = PveTowerPositionControl.getInstance()
  const shown = () =>
    onField('ItemTowerArrowAnimation').filter(arrow => arrow.children.some(part => part.visible))
  squares.createArrows()
  const [x, y] = await game.placeOf('PositionDrop_7')
  const tip = shown()[6].localToGlobal(new Point(shown()[6].width / 2, shown()[6].height))
  expect(Math.hypot(tip.x - x, tip.y - y)).toBeLessThan(25)
  await game.drag([x, y], [x, y])
  expect(shown()).toEqual([])
  squares.createArrows()
  expect(shown()).toHaveLength(15)
})

test('markers lie under or over the pieces, and leave with their player', () => {
  const battle = VOPveControl.getInstance()
  const { m_playerInfoMe: me } = battle
  const under = Object.assign(VOBerserkerPosition.pool.getObj(), { position: 1, boneID: 10002 })
  me.runePos = Object.assign(VOMeteorPosition.pool.getObj(), { position: 1, boneID: 10002 })
  me.m_heroKingsPositionList.push(under)
  me.runePos.resetEffect(true)
  build(WIZARD, 1)
  under.resetEffect()
  const [piece] = onField('piece_1_1')
  const order = piece.parent!.drawOrder.map(({ name }) => name).filter(name => /marker|piece/.test(name))
  expect(order).toEqual(['marker', 'piece_1_1', 'marker'])
  battle.resetPlayerInfo()
  expect(onField('marker')).toEqual([])
})

test('the speed overlay shows along the path that it is about', async () => {
  const map = PveMapControl.getInstance()
  map.addSkillSpeedMapEffect()
  // The other camp has such a hero, and it acts on the own path.
  map.speedSkillUI!.has_type = 1
  await game.wait(50)
  const marks = onField('ItemPathSpeed').filter(mark => mark.getChildByName('effect')?.visible)
  const middle = BattleScreen.getInstance().m_viewPveContainer.height / 2
  expect(marks.map(mark => mark.y > middle - 100)).toEqual(Array(9).fill(true))
})
