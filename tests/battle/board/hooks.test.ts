import { describe, expect, it } from 'vitest'
import { PveMonsterControl } from '../../../src/modules/battle/base/monster/PveMonsterControl'
import { ServicePlayerActionSyncControl } from '../../../src/modules/battle/base/net/ServicePlayerActionSyncControl'
import { TICK_MS } from '../../../src/modules/battle/base/rules'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { CSVMonsterData } from '../../../src/staticdata/monsters'
import { CSVSkillEffectTableData } from '../../../src/staticdata/skills'
import { build, pass, player } from '../fixture'
import {
  actions,
  buildWith,
  EFFECT_TYPES,
  Hero,
  hearEffects,
  setOnlineTable,
  setTable,
  skillWith,
  towers,
} from './table'

// Both clients must ask effects in the same order. The towers here carry every type there is.

const words = (text: string) => text.trim().split(/\s+/)

function giveDeckHero(camp: number, type: number) {
  const row = CSVSkillEffectTableData.getData(skillWith(type))!
  player(camp).getBattleHeroByID(Hero.plain)!.skillEffectMapGroup.set(type, [row])
}

describe('a build', () => {
  const ALWAYS = `
      wheel yinYangRune:2 wheel sun highSun oxDemon monsterSpeed+2 gathersEnergy clock anubis
      buffAfterAttack yinYang yinYangBuff berserkerAtMerge+false berserkerSquares:2 vampireSquares:2
      lichKingSquares:2 kingsSquares:2 snowstorm spareBuilt1 buffAtBurst buffAtSameLevel+2
      extraByKills:true buffByMergeLevels:true buffAtLevelSum:true formAfterMerges:true linkGod
      linkGodBuff buffByGender:2 buffByJob:2 gourdBuff:true spareBuilt2:true`
  const fresh = (reason: number) => `
      vega:0 monkeyKing:${reason} unparalleled:true summonsInTime:true gourd:true berserkerWhenBuilt+true
      shieldsAroundWhenBuilt+true extraWhenBuilt guanYu:${reason} magicPill:${reason} guanYuBooks
      guanYuBuff cardGauge spareNewBuilt moraleForm equipAtSameLevel equipCrown`

  it.each([
    ['a new tower', {}, ALWAYS + fresh(0)],
    ['a transformed one', { hookParam: 2 }, `${ALWAYS}${fresh(2)} tangMonk:2`],
    ['a restored one', { skipOnceHooks: true }, ALWAYS],
  ])('of %s', (_, options, expected) => {
    setTable()
    giveDeckHero(2, EffectType.yinYangRune)
    const heard = hearEffects()
    buildWith(EFFECT_TYPES, 1, 2, options)
    expect(heard).toEqual(words(expected))
  })

  it('of a plain tower reaches the families that watch their camp, and the average a tick later', () => {
    setTable()
    buildWith(EFFECT_TYPES, 1, 2)
    const heard = hearEffects()
    build(2, Hero.other, 2)
    expect(heard.splice(0)).toEqual(
      words(`
      monsterSpeed+2 clock anubis yinYang yinYangBuff berserkerSquares:2 vampireSquares:2
      lichKingSquares:2 kingsSquares:2 buffAtSameLevel+2 linkGod linkGodBuff vega:0 equipAtSameLevel`),
    )
    pass(TICK_MS)
    expect(heard).toEqual(['averageLevel:2'])
  })
})

describe('a removal', () => {
  it('is heard by the copy, then by those who stay', () => {
    setTable()
    hearEffects()
    buildWith(EFFECT_TYPES, 1, 2)
    const leaving = buildWith(EFFECT_TYPES, 2, 2)
    const sources: unknown[] = []
    const heard = hearEffects({
      [EffectType.wheel]: (_, { attackTarget }) => sources.push(attackTarget?.gid),
    })
    towers().removeTower(leaving.gid)
    expect(heard).toEqual(
      words(`
      wheel linkGod wheel yinYang yinYangBuff linkGod sun highSun monsterSpeed+2 snowstorm unparalleled
      oxDemon guanYuBooks guanYuBuff moraleForm buffAtSameLevel+2 clock anubis berserkerSquares:2
      vampireSquares:2 kingsSquares:2 buffAtLevelSum linkGodBuff`),
    )
    expect(sources).toEqual([0, towers().getTowerDic().list[0].voRole.gid])
  })

  it.each([
    [[EffectType.vega, EffectType.lichKingSquares, EffectType.yinYang], 'yinYang', true],
    [[EffectType.vega, EffectType.lichKingSquares], 'lichKingSquares:2+true', true],
    [[EffectType.vega, EffectType.keepsNoLevel], 'vega:2', false],
    [[EffectType.lichKingSlows], 'monsterSpeed+2', true],
  ])('of a tower with %j begins with %s; the average is checked: %s', (types, first, checksAverage) => {
    setTable()
    buildWith([EffectType.averageLevel], 1, 2)
    const leaving = buildWith(types, 2, 2)
    const heard = hearEffects()
    towers().removeTower(leaving.gid)
    pass(TICK_MS)
    expect(heard).toEqual([
      first,
      'buffAtSameLevel+2',
      'clock',
      'anubis',
      ...(checksAverage ? ['averageLevel:2'] : []),
    ])
  })
})

it.each([
  [1, ''],
  [2, 'gourdBuff gourdBuff'],
])('a swap in camp %d', (camp, gourds) => {
  setTable()
  giveDeckHero(camp, EffectType.yinYangRune)
  const pair = [1, 2].map(index => buildWith(EFFECT_TYPES, index, camp))
  const heard = hearEffects()
  towers().swapTower(pair[0], pair[1])
  expect(heard).toEqual(
    words(`
      yinYang yinYangBuff linkGod yinYangRune:${camp} wheel linkGod wheel yinYang yinYangBuff linkGod
      ${gourds} unparalleled vega:1 berserkerSquares:${camp} vampireSquares:${camp}
      lichKingSquares:${camp} kingsSquares:${camp}`),
  )
})

describe('a merge', () => {
  const bothSides = (camp: number) => `
      berserkerAtMerge+true shieldsAroundAtMerge monkeyKingMerge:${camp} extraAtMerge combosAtMerge
      buffAllMonstersAtMerge buffAfterMerges buffFrontMonsterAtMerge ingotsAtMerge loveAtMerge spareMerge2
      equipLevelUpAtMerge equipBuffAtMerge equipSummonsAtMerge equipBuffMonsterAtMerge equipBuffAllAtMerge
      spareMerge3 mergeCount:0 mergeRebuilds:0`

  /** What is asked until the dragged tower leaves. */
  function heardOfMerge(camp: number, merge: () => void): string[] {
    giveDeckHero(camp, EffectType.loveAtMerge)
    hearEffects()
    const types = EFFECT_TYPES.filter(type => type !== EffectType.eatenBy)
    for (const index of [1, 2]) buildWith(types, index, camp)
    const heard = hearEffects()
    merge()
    expect(heard.filter(one => one === 'displaced')).toHaveLength(1)
    return heard.slice(0, heard.indexOf('wheel'))
  }

  it('is decided and applied by the client that acts', () => {
    setOnlineTable()
    expect(heardOfMerge(1, () => actions().mixTower(1, 1, 2))).toEqual(
      words(`
      food mergedHeroChoice:-1 shotAtMerge hexesRival summonsAtMerge sendsMonsterAtMerge:1
      draggedComesBack marksSquareAtMerge spareMerge1 summonsWhenMerged lowestLevelUp tangMonk
      ${bothSides(1)}`),
    )
  })

  it('is only followed by the other one', () => {
    setOnlineTable()
    const replay = () => ServicePlayerActionSyncControl.getInstance().mixTower(2, 1, 2, Hero.other, 1, 2, 5)
    expect(heardOfMerge(2, replay)).toEqual(words(bothSides(2)))
  })
})

it('a tower that one of its effects replaces as it is built is asked nothing more', () => {
  setTable()
  const heard = hearEffects({ [EffectType.monkeyKing]: () => build(1, Hero.other, 1) })
  buildWith(
    [EffectType.monkeyKing, EffectType.unparalleled, EffectType.equipAtSameLevel, EffectType.equipCrown],
    1,
  )
  expect(heard.filter(one => /^(monkeyKing|unparalleled|equip)/.test(one))).toEqual(['monkeyKing:0'])
})

it('a kill is counted by the tower that carries the effect for it, else by the hero in the deck', () => {
  setTable()
  giveDeckHero(1, EffectType.magicPillKills)
  const sources: unknown[] = []
  hearEffects({ [EffectType.magicPillKills]: (_, { attackTarget }) => sources.push(attackTarget) })
  const kill = () => {
    const [{ id }] = Object.values(CSVMonsterData.parseAllData())
    const { voRole } = PveMonsterControl.getInstance().addMonster({ id, homeaway: 1, kind: 5 })!
    actions().monsterHpChange(voRole, 1, voRole.hp)
  }
  kill()
  const tower = buildWith([EffectType.magicPillKills], 1)
  kill()
  expect(sources).toEqual([undefined, tower])
})
