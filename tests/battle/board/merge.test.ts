/*
 * Checks which pairs of towers may merge and what comes out when they do. A case sets the table
 * first, since placing pieces with put needs one, and hearEffects supplies the answers that
 * effects give when asked. The first group compares the code from isCanMix with what mixTower then
 * does to the board. The second reads the result from the board, from the sent message and from
 * the buffs. Boards are compared as text in the form square:hero/merge level, so 8:9002/3 is hero
 * 9002 at merge level 3 on square 8.
 */
import { describe, expect, it } from 'vitest'
import { mergeQuestions } from '../../../src/modules/battle/base/actions/mergeQuestions'
import { PveBuffControl } from '../../../src/modules/battle/base/buff/PveBuffControl'
import { PvePositionBuffControl } from '../../../src/modules/battle/base/buff/PvePositionBuffControl'
import { outside } from '../../../src/modules/battle/base/seams/outside'
import { transport } from '../../../src/modules/battle/base/seams/transport'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { PveTowerMixUtils } from '../../../src/modules/battle/base/utils/PveTowerMixUtils'
import { VOFoodSkillResult } from '../../../src/modules/battle/base/vos/VOFoodSkillResult'
import { VOPveReportControl } from '../../../src/modules/battle/base/vos/VOPveReportControl'
import type { VOTower } from '../../../src/modules/battle/base/vos/VOTower'
import { CSVSkillEffectTableData } from '../../../src/staticdata/skills'
import { build, player } from '../fixture'
import {
  actions,
  at,
  Buff,
  boardOf,
  Hero,
  HIGHEST,
  hear,
  hearEffects,
  hearTransport,
  SQUARE_BUFF,
  setOnlineTable,
  setTable,
  square,
  towers,
} from './table'

type Effect = number | Partial<CSVSkillEffectTableData>
/**
 * A bare number is an effect whose other columns keep the defaults of a new row; an object can set
 * parameters such as p1 and p2 as well.
 */
type Piece = readonly [hero: number, mixLevel: number, ...effects: Effect[]]

const { plain: A, other: B } = Hero
const TOP = HIGHEST

/**
 * The tower is built first and the effects are then written straight into its skillEffectMap,
 * whatever skills its hero has. Rows are keyed by type, so of two effects with the same type on
 * one piece just the later would remain.
 */
function put(index: number, [hero, mixLevel, ...effects]: Piece, camp = 1): VOTower {
  const tower = build(camp, hero, index, mixLevel).voRole
  for (const effect of effects) {
    const row = Object.assign(
      new CSVSkillEffectTableData(),
      typeof effect === 'number' ? { type: effect } : effect,
    )
    tower.skillEffectMap.set(row.type, [row])
  }
  return tower
}

/**
 * The order counts: source is the dragged tower, target the one it is dropped on. Many effects in
 * the table below work from one side alone.
 */
const codeOf = (source?: VOTower, target?: VOTower) => PveTowerMixUtils.isCanMix(source, target).mixErrorCode

describe('the rules', () => {
  // With p2 at 1 another hero is accepted up to the dragged tower's own level: 2 onto 1 gives 0,
  // but 1 onto 2 gives 7. With p2 at 2, level 1 may go onto the highest.
  const notHigher = { type: EffectType.joker, p2: 1 }
  // p1 is the highest level the target may have: 3 passes, 4 gives -1. The rows with p4 at 1 also
  // want the same hero, so B at level 1 is refused while A at level 2 is taken.
  const feed = { type: EffectType.feeds, p1: 3 }
  const marked = { type: EffectType.vegaSwap, p1: SQUARE_BUFF }

  // Each row holds the dragged piece, the standing piece and the expected code. 0 allows the
  // merge, 6 stands for different heroes, 7 for different levels and 8 for two towers that are
  // already at the highest level. -1 turns up in rows where an effect has its own say.
  it.each<[Piece, Piece, number]>([
    [[A, 1], [A, 1], 0],
    [[A, 3], [A, 3], 0],
    [[A, 1], [B, 1], 6],
    [[A, 1], [A, 2], 7],
    [[A, TOP], [A, TOP], 8],
    [[A, 1], [B, 1, EffectType.mergesWithAny], 6],
    [[A, 1, EffectType.mergesWithAny], [B, 1], 0],
    [[A, 1, EffectType.awakenedMerge], [B, 2], 7],
    [[A, TOP, EffectType.awakenedMerge], [B, TOP], 8],
    [[A, 2, notHigher], [B, 1], 0],
    [[A, 1, notHigher], [B, 2], 7],
    [[A, 2, notHigher], [A, 1], 7],
    [[A, 1, { type: EffectType.joker, p2: 2 }], [B, TOP], 0],
    [[A, TOP, notHigher], [B, TOP, notHigher], 0],
    [[A, TOP, notHigher], [A, TOP, notHigher], -1],
    [[A, TOP, EffectType.mergesAnyAtHighest], [B, TOP], 0],
    [[A, 1, EffectType.mergesAnyAtHighest], [B, 2], 7],
    [[A, TOP, EffectType.mergesAnyAtHighest], [A, TOP, EffectType.mergesAnyAtHighest], -1],
    [[A, 1, EffectType.movesAnywhere], [B, TOP], 0],
    [[A, TOP, EffectType.mergeRebuilds], [B, 1, EffectType.mergeRebuilds], 0],
    [[A, TOP, EffectType.mergeRebuilds], [B, TOP, EffectType.mergeRebuilds], -1],
    [[A, 1, feed], [B, 3], 0],
    [[A, 1, feed], [B, 4], -1],
    [[A, TOP, { ...feed, p1: 9 }], [B, TOP], -1],
    [[A, 2, { ...feed, p1: 1, p2: 1 }], [A, 2], 0],
    [[A, 2, { ...feed, p1: 1, p2: 1 }], [A, 3], 7],
    [[A, TOP, { ...feed, p2: 1 }], [A, TOP], 8],
    [[A, 1, { ...feed, p4: 1 }], [B, 1], -1],
    [[A, 1, { ...feed, p4: 1 }], [A, 2], 0],
    [[A, 1, EffectType.equipMergesAnyLevel], [A, TOP], 0],
    [[A, TOP, EffectType.equipMergesAnyLevel], [A, TOP], 8],
    [[A, 1, EffectType.equipMergesAnyLevel], [B, 1], 6],
    [[A, TOP, EffectType.eats], [B, 1, EffectType.eatenBy], 0],
    [[A, 1, EffectType.eats], [B, 1], 6],
    [[A, 1, EffectType.eatenBy], [B, 2], -1],
    [[A, 1, marked], [B, TOP], 0],
    [[A, 1, { ...marked, p1: 5 }], [B, 1], 6],
    [[A, TOP, marked], [A, TOP, marked], -1],
  ])('%j onto %j: %d', (dragged, standing, code) => {
    setTable()
    hearEffects()
    // The buff lies on the target square in each case, but it matters just to the marked rows.
    // With p1 at 5 the square carries the wrong buff, and the ordinary answer 6 for different
    // heroes comes back.
    PvePositionBuffControl.getInstance().addPositionBuff(1, 8, SQUARE_BUFF)
    expect(codeOf(put(3, dragged), put(8, standing))).toBe(code)
    // Taken after both pieces are placed, so a refused merge has to leave exactly this board.
    const before = boardOf(1)
    expect(actions().mixTower(1, 3, 8)).toBe(code === 0)
    if (code) expect(boardOf(1)).toEqual(before)
    else expect([!!at(3), square(3).isHaveTower, !!at(8)]).toEqual([false, false, true])
  })

  it('refuse what is no pair on one board, a blocked tower, and a target that says no', () => {
    setTable()
    // The standing tower's effect is asked as well: answering false refuses a pair that has the
    // same hero and level.
    hearEffects({ [EffectType.eatenBy]: () => false })
    const tower = put(1, [A, 1])
    const blocked = put(2, [A, 1])
    PveBuffControl.getInstance().addBuff(Buff.noMerge, towers().getTowerByGid(blocked.gid), tower, tower)
    // In the order of the expected codes: no target, a copy of the tower, the tower itself, one on
    // the other camp's board, one with the noMerge buff, and one whose effect refuses.
    const targets = [
      undefined,
      tower.cloneTower(),
      tower,
      put(1, [A, 1], 2),
      blocked,
      put(3, [A, 1, EffectType.eatenBy]),
    ]
    expect(targets.map(target => codeOf(tower, target))).toEqual([1, 2, 4, 5, 9, -1])
    expect(codeOf(blocked, tower)).toBe(9)
  })
})

describe('the result', () => {
  // Builds the answer of a food effect: the resulting hero, the levels to add and a buff. The buff
  // stays at -1 in the case that is not about one.
  const food = (heroid: number, levels: number, buffId = -1) => ({
    [EffectType.food]: () => new VOFoodSkillResult().reset(heroid, levels, buffId),
  })

  // Hero B, 9002, is wished for in each row, so a 9001 in the result shows that an effect has
  // overruled the wish. Food adds 2 levels to 3 but stops at 4. A rebuild level of 9 is not
  // usable, so the last row falls back to the wished hero one level up.
  it.each<[string, Piece, Piece, Parameters<typeof hearEffects>[0], string]>([
    ['is the wished hero, a level higher', [A, 2], [A, 2], {}, '8:9002/3'],
    [
      'is what food makes of it, up to the highest level',
      [A, 3, EffectType.food],
      [A, 3],
      food(A, 2),
      '8:9001/4',
    ],
    [
      'is the hero that an effect names',
      [A, 1, EffectType.mergedHeroChoice],
      [A, 1],
      { [EffectType.mergedHeroChoice]: () => A },
      '8:9001/2',
    ],
    ['is the eater itself', [A, 3, EffectType.eats], [B, 1, EffectType.eatenBy], {}, '8:9001/3'],
    [
      'has level 2 for two that keep no level',
      [A, 3, EffectType.keepsNoLevel],
      [A, 3, EffectType.keepsNoLevel],
      {},
      '8:9002/2',
    ],
    [
      'is the dragged hero at the level of its rebuild',
      [A, 1, EffectType.mergeRebuilds],
      [B, 1],
      { [EffectType.mergeRebuilds]: () => 3 },
      '8:9001/3',
    ],
    [
      'is as decided when that level is none',
      [A, 1, EffectType.mergeRebuilds],
      [B, 1],
      { [EffectType.mergeRebuilds]: () => 9 },
      '8:9002/2',
    ],
  ])('%s', (_, dragged, standing, answers, expected) => {
    setTable()
    hearEffects(answers)
    put(3, dragged)
    put(8, standing)
    actions().mixTower(1, 3, 8, B)
    expect(boardOf(1)).toEqual([expected])
  })

  it('is any hero of the deck, at the level that hero has', () => {
    setTable()
    player(1).getBattleHeroByID(B)!.setLevel(3)
    const results = new Set<string>()
    // Without a wished hero the result is drawn, so the merge is repeated until both heroes of the
    // deck have come up.
    for (let i = 0; i < 20; i++) {
      put(3, [A, 1])
      put(8, [A, 1])
      actions().mixTower(1, 3, 8)
      results.add(`${at(8)?.heroID} at ${at(8)?.levelUpData.level}`)
    }
    expect([...results].sort()).toEqual(['9001 at 1', '9002 at 3'])
    // The count belongs to the hero that was merged, not to the result: it is 20 although some
    // results were 9002.
    expect(player(1).getBattleHeroByID(A)!.passiveMixNum).toBe(20)
  })

  it("gets the food's buff from the eaten tower, whose name travels with it", () => {
    setOnlineTable()
    hearEffects(food(B, 1, Buff.aura))
    const sent = hear(transport, 'requestBattle_mixTower')
    put(3, [A, 2, EffectType.food])
    put(8, [A, 2])
    actions().mixTower(1, 3, 8)
    // The eaten tower is gone from the board once the merge is done, so the message has to
    // describe it: its old square 3 and its merge level 2.
    const towerData = { heroID: A, roleIdentity: 1, posIndex: 3, levelUpLevel: 1, mixLevel: 2 }
    expect(sent.mock.calls[0][0].extData).toMatchObject({
      action: 1,
      buffInfo: { buffID: Buff.aura, towerData },
    })
    const [buff] = PveBuffControl.getInstance().getAllBuffByTarget(towers().getTowerByPositionAndCamp(1, 8))
    expect(buff.source).toMatchObject({ heroID: A, mixData: { level: 2 } })
  })

  it('of a hero that stays itself has its own level, and is told why it was built', () => {
    setOnlineTable()
    hear(mergeQuestions, 'checkMonKeyTower').mockReturnValue(true)
    const sent = hear(transport, 'requestBattle_mixTower')
    // Level 3 for the wished hero makes a mix-up visible: the message must carry level 1, which
    // belongs to hero A.
    player(1).getBattleHeroByID(B)!.setLevel(3)
    put(3, [A, 1])
    put(8, [A, 1])
    actions().mixTower(1, 3, 8, B)
    expect(sent.mock.calls[0][0]).toMatchObject({
      heroID: A,
      levelUpLevel: 1,
      extData: { action: 7, param1: 2 },
    })
  })

  it('that cannot be built leaves both standing and tells nobody but the tutorial', () => {
    setOnlineTable({ deck: [Hero.broken] })
    put(3, [Hero.broken, 1])
    put(8, [Hero.broken, 1])
    // Listening starts after both pieces stand, so placing them cannot end up in the list.
    const sent = hearTransport()
    const [counted, guide] = [
      hear(VOPveReportControl.getInstance(), 'updateHerosMix'),
      hear(outside, 'towerMixFinish'),
    ]
    expect(actions().mixTower(1, 3, 8)).toBe(false)
    expect([boardOf(1), sent]).toEqual([['3:9004/1', '8:9004/1'], []])
    expect([counted.mock.calls.length, guide.mock.calls.length]).toEqual([0, 1])
  })
})
