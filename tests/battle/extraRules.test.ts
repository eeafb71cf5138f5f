/*
 * Checks the rules that lie over a battle beyond its plain towers and waves: extra attributes and
 * skills, buffs on squares, rules of a scene, and mythic bosses and skills. Entries mostly go into
 * singleton controls, and the attack, skills or energy of towers and monsters then show which
 * entries reached them. The test heroes have an attack of 100 at the first merge level, so a
 * figure such as 125 can be taken apart into its entries. `begin` starts a new battle and with it
 * empties these controls, which some tests prove by calling it twice.
 */
import { describe, expect, test, vi } from 'vitest'
import { SceneBuff } from '../../content/events/arenas'
import { rows } from '../../content/rows'
import { heroes } from '../../content/skeletons/heroes'
import { monsters } from '../../content/skeletons/monsters'
import { reportKill } from '../../src/modules/battle/base/actions/reportKill'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { PvePositionBuffControl } from '../../src/modules/battle/base/buff/PvePositionBuffControl'
import {
  ExtSource,
  VOPveExtAttributeControl,
} from '../../src/modules/battle/base/ext_attribute/VOPveExtAttributeControl'
import { VOPveExtSkillControl } from '../../src/modules/battle/base/ext_skill/VOPveExtSkillControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { CAMPS, Camp, NetMod, Side } from '../../src/modules/battle/base/kinds'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveMythicPlusSkillControl } from '../../src/modules/battle/base/mythicPlusSkill/PveMythicPlusSkillControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { VOPveSceneBuffControl } from '../../src/modules/battle/base/scene_buff/VOPveSceneBuffControl'
import type { BOTower } from '../../src/modules/battle/base/tower/BOTower'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { mythicHud } from '../../src/modules/battle/battle_mythic_plus/vos/mythicHud'
import { VOMythicPlusKeyTaskControl } from '../../src/modules/battle/battle_mythic_plus/vos/VOMythicPlusKeyTaskControl'
import { VOMythicPlusTaskControl } from '../../src/modules/battle/battle_mythic_plus/vos/VOMythicPlusTaskControl'
import { PTCL_T_Reconnect_Buff_Struct } from '../../src/modules/protocol/fight'
import { CSVMonsterData } from '../../src/staticdata/monsters'
import { CSVPveBuffData, CSVSkillTableData, SceneBuffDetailTableData } from '../../src/staticdata/skills'
import { BattlePositionBuffTableData } from '../../src/staticdata/towers'
import { addMonster, amount, HERO, MONSTER, OTHER_HERO, STRIKE, start } from './buffKit'
import { build, pass, player, startBattle } from './fixture'

const [SKILL, OTHER_SKILL] = [70001, 70002]
/**
 * The same numbers as the skills, but these are ids in the table of square buffs, and 70001 is a
 * buff id as well; each is looked up in its own table.
 */
const [SQUARE_BUFF, ONE_HEROS] = [70001, 70002]

/**
 * A square with SQUARE_BUFF gives 20 by its attribute and 5 by the buff it adds, so 100 becomes
 * 125, and it trades SKILL for OTHER_SKILL. ONE_HEROS adds 1, and just for OTHER_HERO.
 */
const ROWS = [
  rows(
    CSVSkillTableData,
    [SKILL, OTHER_SKILL].map(id => ({ id, ...STRIKE })),
  ),
  rows(CSVPveBuffData, [{ id: 70001, type: 1001, propertySourceTower: amount(5) }]),
  rows(BattlePositionBuffTableData, [
    {
      id: SQUARE_BUFF,
      attributeVec: [amount(20)],
      addBuffVec: [70001],
      addSkillVec: [OTHER_SKILL],
      removeSkillVec: [SKILL],
    },
    { id: ONE_HEROS, heroid: OTHER_HERO, attributeVec: [amount(1)] },
  ]),
]

/** This client is the home side, so sides and camps have the same numbers. */
const begin = () => start(ROWS, { homeaway: 1 })
const attackOf = (tower: BOTower) => tower.voRole.getCurrentAttributeByType(1)
const skillsOf = (unit: { voRole: Pick<BOTower['voRole'], 'm_voSkillActive'> }) =>
  unit.voRole.m_voSkillActive.map(skill => skill.skillId)

test("an event's rule gives all heroes its skill, whatever else lies over the battle", () => {
  startBattle({ sceneBuffs: Object.values(SceneBuff) })
  expect(skillsOf(build(1, heroes.elf.id, 1))).toContain(
    SceneBuffDetailTableData.getData(SceneBuff.fever)?.skillVec[0],
  )
})

test('a bounty is paid for all that the waves bring: the monsters, those that kills send, and the boss', () => {
  const { mushroom } = monsters
  startBattle({
    sceneBuffs: [SceneBuff.bounty],
    waves: [
      { time: 30, packs: [{ id: mushroom.id, at: 0, sp: 10 }], sent: { hp: 50, sp: 20 }, boss: { sp: 100 } },
    ],
  })
  pass(100)
  const control = PveMonsterControl.getInstance()
  // A summoned monster takes its energy from the wave's `sent` entry, so the three sources can be
  // told apart: 10, 20 and 100, times 1.5, give 15, 30 and 150.
  control.addMonsterBySummmon(Camp.own, CSVMonsterData.getData(mushroom.id)!)
  pass(3000)
  PveWaveControl.getInstance().addBattleBoss()
  const energies = new Set(control.getBOMonstersDic().list.map(({ voRole }) => voRole.sp))
  // The set folds monsters of equal energy into one. Without the comparer the sort would go by
  // text and put 150 before 30.
  expect([...energies].sort((a, b) => a - b)).toEqual([15, 30, 150])
})

describe('extra attributes', () => {
  const control = () => VOPveExtAttributeControl.getInstance()

  test('reach towers that are built afterwards, by side, hero and merge level', () => {
    begin()
    const early = build(1, HERO, 1)
    const item = control().addExtAttribute(ExtSource.awakening, amount(10), HERO, 1, -1)
    const towers = [early, build(1, HERO, 2, 3), build(1, OTHER_HERO, 3), build(2, HERO, 1)]
    expect(towers.map(attackOf)).toEqual([100, 130, 100, 100])
    // `early` stood before the entry was made and gets its 10 only by this call. The merged tower
    // had it from the start and stays at 130, so handing an entry over again doesn't add it twice;
    // the wrong hero and the wrong side are passed over.
    for (const tower of towers) control().towerAddExtAttribute(tower.voRole, item)
    expect(towers.map(attackOf)).toEqual([110, 130, 100, 100])
    begin()
    expect(attackOf(build(1, HERO, 1))).toBe(100)
  })

  test('are summed by their source, and those that grew come back from a scene', () => {
    // The source fields are set on the entry that the control has just stored, and say where it
    // came from, not whom it helps. The values 1.25, 2, 4, 8 and 16 have a different sum for every
    // choice among them, so a total shows which entries were counted.
    const grow = (source: number, value: number, sourceHomeaway: number, sourceHeroID: number) =>
      Object.assign(control().addExtAttribute(source, amount(value), -1, -1, 1), {
        sourceHomeaway,
        sourceHeroID,
      })
    const totals = () => [
      control().getTotalBySource(10, 1, 1),
      control().getTotalBySource(10, 1, 1, -1, 1, HERO),
      control().getTotalBySource(10, 1, 1, -1, 19, HERO),
      control().getTotalBySource(12, 2, -1),
    ]
    begin()
    grow(10, 1.25, 1, HERO)
    grow(10, 2, 1, OTHER_HERO)
    grow(10, 4, 2, HERO)
    grow(12, 8, 2, -1)
    grow(ExtSource.rune, 16, 1, -1)
    expect(totals()).toEqual([3.25, 1.25, 0, 8])
    const scene = control().getReconnectExtData()

    begin()
    grow(ExtSource.rune, 16, 1, -1)
    control().setReconnectExtData(scene)
    expect(totals()).toEqual([3.25, 1.25, 0, 8])
    // The scene brings 1.25 + 2 + 4 + 8 on top of 100, and the rune added in this battle 16. Had
    // the scene carried the rune too, it would be 147.25.
    expect(attackOf(build(1, HERO, 1))).toBe(131.25)
  })
})

describe('extra skills', () => {
  const control = () => VOPveExtSkillControl.getInstance()

  // After the skill, an entry narrows by hero, side, merge level, level and training level, and -1
  // leaves a field open. The four counts belong to the four towers built below, in that order: for
  // merge level 3 only the second matches, hence 0, 1, 0, 0.
  test.each<[string, Parameters<VOPveExtSkillControl['addTowerExtSkill']>, number[]]>([
    ['all', [SKILL, -1], [1, 1, 1, 1]],
    ['a hero', [SKILL, OTHER_HERO], [0, 0, 0, 1]],
    ['a side', [SKILL, -1, 2], [0, 0, 0, 1]],
    ['a merge level', [SKILL, -1, -1, 3], [0, 1, 0, 0]],
    ['a level', [SKILL, -1, -1, -1, 2], [0, 0, 1, 0]],
    ['a training level', [SKILL, -1, -1, -1, -1, 2], [0, 0, 0, 0]],
    ['nobody, without a row', [69999, -1], [0, 0, 0, 0]],
  ])('for %s', (_, entry, counts) => {
    begin()
    control().addTowerExtSkill(...entry)
    const towers = [build(1, HERO, 1), build(1, HERO, 2, 3), build(1, HERO, 3, 1, 2), build(2, OTHER_HERO, 1)]
    expect(towers.map(tower => tower.getskillRefresher().length)).toEqual(counts)
  })

  test('for monsters, by type and side', () => {
    begin()
    control().addMonsterExtSkill(SKILL, 1, 2)
    control().addMonsterExtSkill(OTHER_SKILL, 3)
    expect([addMonster(), addMonster({}, 2)].map(skillsOf)).toEqual([[], [SKILL]])
  })
})

describe('buffs on a square', () => {
  const control = () => PvePositionBuffControl.getInstance()
  const looks = (tower: BOTower) => [attackOf(tower), skillsOf(tower)]

  test('change whoever stands there, for as long as both stay', () => {
    begin()
    VOPveExtSkillControl.getInstance().addTowerExtSkill(SKILL, -1)
    const first = build(1, HERO, 3)
    // Laying the buff on square 3 twice doesn't double it: the tower there ends at 125, not 150.
    // Square 5 is still empty, and gets its tower only afterwards.
    for (const square of [3, 3, 5]) control().addPositionBuff(1, square, SQUARE_BUFF)
    control().addPositionBuff(1, 3, ONE_HEROS)
    const others = [build(1, OTHER_HERO, 4), build(1, HERO, 5), build(2, HERO, 3)]
    const [plain, changed] = [
      [100, [SKILL]],
      [125, [OTHER_SKILL]],
    ]
    expect([first, ...others].map(looks)).toEqual([changed, plain, changed, plain])

    PveTowerControl.getInstance().swapTower(first.voRole, others[0].voRole)
    // On leaving, `first` gets SKILL back and drops to 100. The newcomer is OTHER_HERO, so the
    // second buff on the square counts as well: 100 + 20 + 5 + 1.
    expect([first, others[0]].map(looks)).toEqual([plain, [126, [OTHER_SKILL]]])
    PveTowerControl.getInstance().removeTower(others[0].voRole.gid)
    const standing = control()
      .getVoPositionBuffVectorByCamp(1, SQUARE_BUFF)
      .map(buff => buff.positionTower)
    expect(standing).toEqual([undefined, others[1].voRole])

    control().removePositionBuff(1, 5, SQUARE_BUFF, 2)
    expect(looks(others[1])).toEqual(changed)
    control().removePositionBuff(1, 5, SQUARE_BUFF, 1)
    expect(looks(others[1])).toEqual(plain)
  })

  test('of a scene take the place of those that lay', () => {
    start(ROWS, { homeaway: 2 })
    const towers = [build(1, HERO, 3), build(2, HERO, 3)]
    control().addPositionBuff(1, 3, SQUARE_BUFF)
    const buffVector = [SQUARE_BUFF, 69999].map(buffID => ({ ...new PTCL_T_Reconnect_Buff_Struct(), buffID }))
    // The scene speaks of sides, and side 1 is camp 2 for this away client. The buff laid on camp
    // 1 is gone afterwards, and the id without a row is skipped.
    control().setReconnectData([{ roleIdentity: 1, posIndex: 3, buffVector }])
    expect(towers.map(attackOf)).toEqual([100, 125])
  })
})

test('the rules of a scene', () => {
  const control = VOPveSceneBuffControl.getInstance()
  const add = (row: Partial<SceneBuffDetailTableData>, camp = 1, side = -1) =>
    control.addSceneBuff(0, { ...new SceneBuffDetailTableData(), ...row }, camp, side)
  const factors = () => [1, 2].map(side => control.getMoreMonsterSPParam(side))
  begin()
  const { sp } = player(1)
  add({ type: 4, p2: 0.5 })
  add({ type: 4, p2: 1 }, 1, 2)
  add({ type: 5, p1: 30 }, 1)
  add({ type: 5, p1: 100 }, 2)
  add({ type: 6, p1: HERO })
  add({ type: 6, p1: OTHER_HERO })
  control.checkGameStartAddSp()
  expect([player(1), player(2)].map(one => [one.sp - sp, one.startSp])).toEqual([
    [30, 30],
    [100, 100],
  ])
  // Type 4 factors are summed, and a factor of 1 holds only while no such rule exists: side 1 has
  // 0.5, side 2 has 0.5 + 1. Of the two type 6 heroes the later one wins.
  expect([factors(), control.checkGameStartBuildTower(-1)]).toEqual([[0.5, 1.5], OTHER_HERO])
  add({ type: 4, p2: 5 })
  expect(factors()).toEqual([0.5, 1.5])
  const entry = { time: 0, hidden: false, enemyid: MONSTER, homeaway: 2, hp: 1, sp: 10 }
  expect(PveMonsterControl.getInstance().addMonsterByTimeLine(entry, 0)?.voRole.sp).toBe(15)
  begin()
  expect([factors(), control.checkGameStartBuildTower(-1)]).toEqual([[1, 1], -1])
})

test.each([Side.home, Side.away])('a mythic boss comes to whoever has called it (side %d)', homeaway => {
  const mythicKey = { keyID: 1, keyLevel: 1 }
  startBattle({ fightType: FightType.mythicPlus, homeaway, mythicKey, mythicMap: 1 })
  const summons = VOMythicPlusTaskControl.getInstance()
  summons.setKills(Camp.own, summons.tasksOf(Camp.own)[0].taskMaxValue)
  summons.summonBoss()
  // Camps are counted from this client, sides aren't, so the boss must be in the own camp in both
  // runs.
  expect(CAMPS.map(camp => PveMonsterControl.getInstance().getMonsterNumVector(camp).length)).toEqual([1, 0])
})

test("all kills count for the key's tasks in sight, also while two bosses wait to be called", () => {
  const mythicKey = { keyID: 1, keyLevel: 1 }
  startBattle({ fightType: FightType.mythicPlus, homeaway: Side.home, mythicKey, mythicMap: 1 })
  const seen: number[] = []
  vi.spyOn(mythicHud, 'updateTasks').mockImplementation(() => {
    // Reads the value at the moment of the update; looking afterwards would show just the final 2.
    seen.push(VOMythicPlusKeyTaskControl.getInstance().t_mythicKeyTask[0].taskValue)
  })
  for (const camp of CAMPS) VOMythicPlusTaskControl.getInstance().setKills(camp, 1000)
  for (const gid of [1, 2]) reportKill(Camp.own, MonsterType.normal, gid)
  expect(seen).toEqual([1, 2])
})

test.each([false, true])("a partner's mythic skill is cast here only once they have left (%s)", isAway => {
  const mythicKey = { keyID: 1, keyLevel: 1 }
  startBattle({ fightType: FightType.mythicPlus, netMod: NetMod.online, mythicKey, mythicMap: 1 })
  player(2).isTrusteeship = isAway
  build(2, player(2).m_heroList[0].heroID, 1)
  const thunder = 2
  PveMythicPlusSkillControl.getInstance().choose(2, thunder)
  const { voRole: skill } = PveMythicPlusSkillControl.getInstance().getBOPlayerSkillByCamp(2)!
  pass(skill.cdMax + 1000)
  // With nobody to strike, it waits.
  expect(skill.cdValue).toBe(0)
  // Speed 0 and a huge hp keep the monster alive and in place, so that the skill has a target for
  // as long as the test looks.
  const monster = PveMonsterControl.getInstance().addMonster({
    id: monsters.mushroom.id,
    homeaway: 2,
    kind: 2,
    hp: 1e9,
    speed: 0,
  })
  pass(1000)
  // It isn't spent on a monster that can't be hit yet.
  const isStruck = !!PveBuffControl.getInstance().checkRoleBuff(BuffType.damageTaken, monster)
  // A running cooldown shows that the skill was cast, and the damage buff that it hit.
  expect([skill.cdValue > 0, isStruck]).toEqual([isAway, isAway])
})
