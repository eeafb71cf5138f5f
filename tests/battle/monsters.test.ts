/*
 * Follows monsters from birth to their end: walking, arriving, dying, the ids they get, the
 * monsters that kills send to the other side, and the skills of three bosses. `start` opens a
 * battle with test rows of known speed, hit points and energy, and `spawn` puts one monster into
 * it, so distances and payments can be worked out by hand. A monster comes as an object with the
 * behaviour and a record, `voRole`, which holds its values and may be used again for a later
 * monster. Ids count up from the start of each battle, which lets tests name them in advance.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { rows } from '../../content/rows'
import { bosses } from '../../content/skeletons/bosses'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { MonsterState, NetMod, Side, SpReason, TowerState } from '../../src/modules/battle/base/kinds'
import { MonsterKind, MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { extras } from '../../src/modules/battle/base/seams/extras'
import { VOMonsterSummon } from '../../src/modules/battle/base/vos/VOMonsterSummon'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { VOPveReportControl } from '../../src/modules/battle/base/vos/VOPveReportControl'
import { CSVPveBuffData } from '../../src/staticdata/skills'
import { type BattleOptions, build, pass, player, startBattle, until } from './fixture'
import { fixed, monsters, onField, spawn, Test, testMonsters } from './monsters'

const Buff = { slow: 9301, stun: 9302, silence: 9303 }
const ROWS = [
  testMonsters,
  rows(CSVPveBuffData, [
    { id: Buff.slow, type: BuffType.monsterSpeed, propertySourceTower: fixed(-40) },
    { id: Buff.stun, type: BuffType.stun },
    { id: Buff.silence, type: BuffType.silenced, workTime: fixed(5000) },
  ]),
]

const start = (options: BattleOptions = {}) => startBattle({ rows: ROWS, ...options })
const both = (field: 'hp' | 'sp') => [player(1)[field], player(2)[field]]
/**
 * This takes exactly the hit points that are left. It does not kill a monster with a shield, since
 * the shield would take the whole hit.
 */
const kill = ({ voRole }: ReturnType<typeof spawn>) => voRole.reduceHp(voRole.hp, voRole.campId)
const give = (buffId: number, monster: ReturnType<typeof spawn>) =>
  PveBuffControl.getInstance().addBuff(buffId, monster, monster.voRole, monster.voRole)

// The spies sit on singletons that outlive a test, so they would otherwise still answer in the
// next one.
afterEach(() => vi.restoreAllMocks())

describe('a monster', () => {
  test('is born, walks round the corners at its speed, and costs a life at the end', () => {
    start()
    const paid = vi.spyOn(VOPveControl.getInstance(), 'addPlayerSP')
    const bo = spawn({ state: MonsterState.born })
    const monster = bo.voRole
    expect([monster.x, monster.y, bo.isCanBeAttacked]).toEqual([39, 999, false])

    until(() => bo.isCanBeAttacked)
    // While being born a monster cannot be attacked and does not walk, so its way starts at zero
    // here.
    expect(monster.curMoveDistance).toBe(0)
    // 200 ticks of 33 ms are 6.6 seconds, and at a speed of 100 that makes 660.
    pass(200 * TICK_MS)
    expect(monster.curMoveDistance).toBeCloseTo(660)
    expect([monster.y, monster.movePointIndex]).toEqual([683, 4])

    until(() => bo.isRemove)
    expect([monster.x, monster.y]).toEqual([601, 951])
    // The extra second shows that the arrival is settled just once: one life of three lost, and 10
    // energy paid to the player who lost it.
    pass(1000)
    expect([both('hp'), both('sp'), onField()]).toEqual([[2, 3], [110, 100], []])
    expect(paid.mock.calls).toEqual([[10, 1, SpReason.monsterArrived]])
  })

  // 100 ticks are 3.3 seconds, or 330 at the normal speed of 100. Slowed by 40 percent it is 198;
  // half resistance leaves 20 percent, hence 264. The last row comes to 990, so a speed of 5000 is
  // held at 300.
  test.each([
    ['slowed', Buff.slow, {}, 198],
    ['slowed, but half resistant', Buff.slow, { resistSpeed: 50 }, 264],
    ['stunned', Buff.stun, {}, 0],
    ['of a sort that nothing stuns', Buff.stun, { id: Test.unstunnable }, 330],
    ['faster than the limit', 0, { speed: 5000 }, 990],
  ])('%s', (_, buffId, values, distance) => {
    start()
    const bo = spawn(values)
    give(buffId, bo)
    pass(100 * TICK_MS)
    expect(bo.voRole.curMoveDistance).toBeCloseTo(distance)
  })

  test.each([
    // battle, side of the monster, partner is played by this client, lives, energy
    ['versus', FightType.ladder, Side.away, false, [3, 2], [100, 110]],
    ['co-op', FightType.cooperation, Side.away, false, [3, 2], [110, 110]],
    ['hunt, own path', FightType.huntingRace, Side.home, false, [2, 2], [110, 110]],
    ["hunt, robot's path", FightType.huntingRace, Side.away, false, [2, 2], [110, 110]],
    ["hunt, absent partner's path", FightType.huntingRace, Side.away, true, [2, 2], [110, 110]],
    ['mythic plus', FightType.mythicPlus, Side.home, false, [3, 3], [110, 110]],
    ['roguelike', 18, Side.away, false, [2, 3], [110, 100]],
  ])('arrives: %s', (_, fightType, homeaway, isTrusteeship, lives, energy) => {
    start({ fightType })
    const before = both('hp')
    player(2).isTrusteeship = isTrusteeship
    // A distance of 5000 lies beyond the end of any path here, so the monster arrives at the very
    // next tick.
    spawn({ homeaway, distance: 5000 })
    pass(TICK_MS)
    // The fight types do not all begin with the same number of lives, so the loss is carried over
    // to a start of 3 to make the rows comparable.
    expect([both('hp').map((hp, i) => 3 + hp - before[i]), both('sp')]).toEqual([lives, energy])
  })

  test('that costs a rival a life halts the others for three seconds', () => {
    start()
    // The first one arrives at once. The other two are only 10 apart, a tenth of a second at their
    // speed, so without the halt they would get through almost together.
    for (const distance of [5000, 1000, 990]) spawn({ distance })
    const elsewhere = spawn({ homeaway: Side.away, distance: 100 })
    pass(2900)
    // On the other path nothing stops: from 100 the monster walks about 290 further in 2.9
    // seconds.
    expect([both('hp'), elsewhere.voRole.curMoveDistance > 300]).toEqual([[2, 3], true])
    until(() => player(1).hp === 1, 3000)
    // The second arrival starts a new halt, so the third monster, although right behind, has not
    // cost a life yet.
    pass(2900)
    expect(player(1).hp).toBe(1)
  })

  test('arrives: hunt, path of a partner whom this client does not play', () => {
    // Offline the partner's path is not played by this client, so no lives are touched, but the
    // energy for the arrival is still paid to both.
    start({ fightType: FightType.huntingRace, netMod: NetMod.offline })
    const before = both('hp')
    spawn({ homeaway: Side.away, distance: 5000 })
    pass(TICK_MS)
    expect([both('hp'), both('sp')]).toEqual([before, [110, 110]])
  })

  test('pays once when it dies, whatever is told of it afterwards', () => {
    start()
    const bo = spawn({ sp: 25 })
    const { gid } = bo.voRole
    kill(bo)
    // This sort pays the other camp: its 10 go to player 2, while the 25 of the first monster go
    // to player 1.
    kill(spawn({ id: Test.reverse }))
    monsters().setMonsterHpByGid(gid, 0, 100, true, 0, 0)
    // Telling of 50 hit points after the death must not bring the monster back, and neither this
    // nor entering the same state again may pay a second time.
    monsters().setMonsterHpByGid(gid, 50, 100, true, 0, 0)
    bo.switchState(bo.stateType)
    expect([both('sp'), bo.stateType, monsters().getMonsterNumVector(1)]).toEqual([
      [125, 110],
      MonsterState.die,
      [],
    ])
    pass(500)
    expect(onField()).toEqual([])
  })

  test('takes whole hits on its shield, and heals no further than full', () => {
    start()
    const monster = spawn({ shield: 20 }).voRole
    // The shield of 20 takes all 150 and drops to -130, and nothing is passed on to the hit
    // points. Once it is no longer above zero the next hit of 30 lands in full.
    monster.reduceHp(150, 1)
    expect([monster.hp, monster.shield]).toEqual([100, -130])
    monster.reduceHp(30, 1)
    expect(monster.hp).toBe(70)
    monster.reduceHp(-500, 1)
    expect(monster.hp).toBe(100)
  })

  test('has nothing of the one whose record it reuses', () => {
    start()
    // A copy is needed, since the record itself is the very object that the last spawn with this
    // id gets again.
    const fresh = { ...spawn({ gid: 5 }).voRole }
    monsters().destroy()
    const used = spawn({
      id: Test.boss,
      shield: 9,
      resistElementIce: 9,
      finalReduce: 0.5,
      trophy: 1,
      attackLv: 3,
      distance: 700,
    })
    const record = used.voRole
    give(Buff.stun, used)
    record.reduceHp(5, 1)
    record.pushReleasedSkill(1)
    // These fields are set by hand because nothing above changes them; together with the buff, the
    // hit and the released skill they make the record as different from a fresh one as possible.
    Object.assign(record, { hitNums: 4, isShowAddSP: true, killVORole: record })
    monsters().destroy()
    expect(spawn({ gid: 5 }).voRole).toBe(record)
    // The copy is shallow, and its list may be the one that was pushed to in between, so the
    // expected list is written out as empty.
    expect({ ...record }).toEqual({ ...fresh, releasedSkill: [] })
  })

  test('that has been removed stays gone for whoever still holds it, and leaves no buff to the next', () => {
    start()
    const gone = spawn()
    monsters().removeMonster(gone.voRole.gid)
    // The stun goes to a monster that has already left. If it stuck to a record or id that is used
    // again, the next monster would not move.
    give(Buff.stun, gone)
    expect([gone.isAlive, gone.isCanBeAttacked]).toEqual([false, false])
    const next = spawn()
    pass(1000)
    expect(next.voRole.curMoveDistance).toBeGreaterThan(0)
  })

  test('writes large hit points short', () => {
    // Negative values show as 0, and fractions are rounded up, so a monster that still lives never
    // reads 0. A unit is used from five digits on, and what is beyond it is cut off: 9,999,999
    // becomes 9999K and not 10M.
    start()
    const texts = [-5, 0.2, 9999, 10_000, 9_999_999, 25e6, 31e9].map(hp => spawn().voRole.getShowHp(hp))
    expect(texts).toEqual(['0', '1', '9999', '10K', '9999K', '25M', '31B'])
  })
})

describe('ids', () => {
  test('count by kind and side; the special kind shares the count of the timeline', () => {
    start()
    const ids = [
      [2, 1],
      [2, 2],
      [6, 1],
      [2, 1],
      [3, 1],
      [1, 2],
      [10, 1],
      [2, 3],
    ].map(([kind, side]) => monsters().getMonsterGid(side, kind))
    // An id is the kind times 10000, plus the side times 1000, plus a running number. Kind 6 takes
    // number 2 after 21001, so the next of kind 2 on that side gets 21003, while kind 3 counts by
    // itself. Kind 10 and side 3 do not fit the pattern and give -1.
    expect(ids).toEqual([21001, 22001, 61002, 21003, 31001, 12001, -1, -1])
  })

  test('a living monster keeps its id against the thousandth of another side', () => {
    start()
    const away = spawn({ homeaway: Side.away })
    // After a thousand numbers the next home id would be 21000 + 1001 = 22001, which the living
    // monster of the other side already has. The new one is refused, and the old one keeps its
    // entry.
    for (let i = 0; i < 1000; i++) monsters().getMonsterGid(Side.home, MonsterKind.timeline)
    expect(() => spawn()).toThrow('No monster')
    expect(monsters().getMonsterByGid(22001)).toBe(away)
    expect(away.voRole.campId).toBe(2)
  })

  test('what has no row is not added', () => {
    start()
    expect(() => spawn({ id: 1 })).toThrow('No monster')
    expect(onField()).toEqual([])
  })
})

describe('kills', () => {
  const pattern = () =>
    new VOMonsterSummon().reset(-1, { hp: 40, sp: 3, finalReduce: 0.25, shield: 50, resistSpeed: 80 })

  test.each([Side.home, Side.away])(
    'of side %d send monsters to the other, one in each interval',
    homeaway => {
      start({ homeaway, settings: { battle_summon_interval_init: 1500 } })
      player(1).summonMonsterInfo = pattern()
      // Four monsters die at once, but the plain sort sends nothing, so three are owed to the
      // other side.
      for (const id of [Test.sentOn, Test.plain, Test.sentOn, Test.sentOn]) kill(spawn({ id, homeaway }))
      const sent = () => monsters().getMonsterNumVector(2)
      // They are due at 0, 1500 and 3000 ms and come with the next tick of 33 ms: at 33, 1518 and
      // 3003. The two gaps are therefore 1485 each, or 45 ticks.
      const waits = [1, 2, 3].map(count => until(() => sent().length === count))
      // What a tick overshoots counts towards the next interval.
      expect(waits).toEqual([33, 1485, 1485])
      pass(3000)
      expect(sent()).toHaveLength(3)
      // Hit points, energy and damage reduction come from the pattern, but its shield of 50 and
      // its resistance of 80 are not handed on. The id is the third of kind 3 on the opposite
      // side, 32003 when the home side kills.
      expect(sent()[2].voRole).toMatchObject({
        gid: 30003 + 1000 * (3 - homeaway),
        hp: 40,
        sp: 3,
        finalReduce: 0.25,
        speed: 100,
        shield: 0,
        resistSpeed: 0,
      })
    },
  )

  test('send nothing without a pattern, or while a scene is restored', () => {
    start()
    kill(spawn({ id: Test.sentOn }))
    player(1).summonMonsterInfo = pattern()
    vi.spyOn(extras, 'isReconnectIng').mockReturnValue(true)
    kill(spawn({ id: Test.sentOn }))
    pass(3000)
    expect(onField()).toEqual([])
  })

  test('what the server told before the birth holds, but not for a boss', () => {
    start()
    player(1).summonMonsterInfo = pattern()
    // These ids do not exist yet. They are given out in the order of the spawns below, so the
    // first monster gets 30 hit points, the second is dead before its birth, and the third is the
    // boss.
    for (const [gid, hp] of [
      [21001, 30],
      [21002, 0],
      [21003, 0],
    ])
      monsters().setMonsterHpByGid(gid, hp, 100, true, 7, 7)
    expect(spawn().voRole).toMatchObject({ hp: 30, shield: 7 })
    expect(() => spawn({ id: Test.sentOn })).toThrow('No monster')
    expect(spawn({ id: Test.boss }).voRole.hp).toBe(1000)
    pass(TICK_MS)
    // The one that was dead at birth never appears on the field, yet it pays its 10 energy and
    // sends a monster to the other side like any other kill.
    expect([both('sp'), monsters().getMonsterNumVector(2).length]).toEqual([[110, 100], 1])
  })

  test('online, only the server kills', () => {
    start({ netMod: NetMod.online })
    const bo = spawn()
    // The damage is five times the monster's hit points, but online a hit alone does not kill:
    // only the message of zero hit points does.
    PveActionControl.getInstance().monsterHpChange(bo.voRole, 1, 500)
    expect(bo.isAlive).toBe(true)
    monsters().setMonsterHpByGid(bo.voRole.gid, 0, 100, true, 0, 0)
    expect(bo.isAlive).toBe(false)
  })

  test('online, one that has got through counts as killed when the server says so, once', () => {
    start({ netMod: NetMod.online })
    const bo = spawn()
    const { gid } = bo.voRole
    bo.switchState(MonsterState.pass)
    // The message comes twice, with a tick before each. The death is counted at the first one,
    // although the monster had already got through, and not again at the second.
    for (let told = 0; told < 2; told++) {
      pass(TICK_MS)
      monsters().setMonsterHpByGid(gid, 0, 100, true, 0, 0)
    }
    expect(VOPveReportControl.getInstance().getMonsterDeathNumByType(MonsterType.normal)).toBe(1)
  })
})

describe('bosses', () => {
  // With this many hit points no tower can bring a boss down before its skill has been seen.
  const boss = (name: keyof typeof bosses, homeaway: number = Side.home) =>
    spawn({ id: bosses[name].id, homeaway, hp: 1e9 })
  const holds = (type: number, monster: ReturnType<typeof spawn>) =>
    !!PveBuffControl.getInstance().checkRoleBuff(type, monster)

  test('the Bone King locks two heroes for a while: the same ones on both clients', () => {
    const locked = (
      [
        [Side.home, [1, 4, 8, 9, 15]],
        [Side.away, [15, 8, 1, 9, 4]],
      ] as const
    ).map(([homeaway, squares]) => {
      start({ homeaway })
      // The boss walks on the home side in both runs, which is camp 1 for one client and camp 2
      // for the other, so the camp has to be worked out for each.
      const camp = VOPveControl.getInstance().getCampByHomeAway(Side.home)
      const towers = squares.map(square => build(camp, 101, square))
      const spared = build(3 - camp, 101, 1)
      const held = () => [...towers, spared].filter(tower => tower.stateType === TowerState.locked)
      boss('boneKing')
      until(() => held().length)
      // Heroes are named by side and square, since the camp numbers are swapped between the
      // clients and could not be compared.
      const found = held().map(({ voRole }) => `${voRole.homeaway}:${voRole.m_voTowerPosition.index}`)
      // A precision of -2.5 allows about 158 ms of difference, which leaves room for whole ticks
      // around the five seconds.
      expect(until(() => !held().length)).toBeCloseTo(5000, -2.5)
      return found.sort()
    })
    expect(locked[0]).toEqual([expect.stringMatching(/^1:/), expect.stringMatching(/^1:/)])
    expect(locked[1]).toEqual(locked[0])
  })

  test('the Troll Chief stands to cry, and then all on his path run', () => {
    start()
    const [chief, near, far] = [boss('trollChief'), spawn(), spawn({ homeaway: Side.away })]
    until(() => chief.stateType === MonsterState.sing)
    const { curMoveDistance } = chief.voRole
    until(() => chief.stateType === MonsterState.skill)
    // The distance is the same at the end of the cry as at its start, so he stood still
    // throughout.
    expect(chief.voRole.curMoveDistance).toBe(curMoveDistance)
    // Attribute 1 is the speed: it doubles from 100 to 200 for the monster on his own path and
    // stays at 100 on the other.
    expect([near, far].map(({ voRole }) => voRole.getCurrentAttributeByType(1))).toEqual([200, 100])
    until(() => chief.stateType === MonsterState.walk)
  })

  test('no hit lands on the Stone Giant while he is stone', () => {
    start()
    build(1, 101, 1, 5)
    const giant = boss('stoneGiant')
    until(() => holds(BuffType.untouchable, giant))
    const { hitNums } = giant.voRole
    pass(1900)
    // Some hits must have landed before he turned to stone; with a count of zero, finding it
    // unchanged would prove nothing.
    expect([hitNums > 0, giant.voRole.hitNums]).toEqual([true, hitNums])
    until(() => giant.voRole.hitNums > hitNums, 3000)
  })

  test('a silenced boss keeps its skill until it may, and one that falls never releases it', () => {
    start()
    // At a speed of 10 the other monster walks only some 60 in six seconds, so it is still there
    // to receive the buff if the skill were released.
    const [chief, other] = [boss('trollChief'), spawn({ speed: 10 })]
    give(Buff.silence, chief)
    expect(until(() => chief.stateType === MonsterState.sing)).toBeCloseTo(5000, -2.5)
    // The chief falls in the middle of the cry, before the skill itself, and a second later the
    // other monster must still be without the faster speed.
    kill(chief)
    pass(1000)
    expect(holds(BuffType.monsterSpeed, other)).toBe(false)
  })
})
