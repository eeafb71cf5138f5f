/*
 * Plays both clients of one battle in a single process and checks that they stay in step. sitAt
 * sets the scene as one side, where camp 1 is the client's own board and camp 2 the other
 * player's. A test acts there, catches what goes to transport, calls sitAt for the other side and
 * hands the message to ServicePlayerActionSyncControl. The scene is shared, so whatever is to be
 * compared must be read before the next sitAt. Later groups cover messages that must be ignored,
 * hits and lives that wait for the server's answer, and effect records.
 */
import { describe, expect, it } from 'vitest'
import { SquareBuff } from '../../../content/gear/buffs'
import type { Codec, Given } from '../../../src/common/net/Message'
import { BuildAction } from '../../../src/modules/battle/base/actions/buildExtra'
import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../../src/modules/battle/base/buff/PveBuffControl'
import { PvePositionBuffControl } from '../../../src/modules/battle/base/buff/PvePositionBuffControl'
import { chance } from '../../../src/modules/battle/base/chance'
import { FightType } from '../../../src/modules/battle/base/fightTypes'
import { Side, TowerState } from '../../../src/modules/battle/base/kinds'
import { MonsterKind, MonsterType } from '../../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../../src/modules/battle/base/monster/PveMonsterControl'
import { ServicePlayerActionSyncControl } from '../../../src/modules/battle/base/net/ServicePlayerActionSyncControl'
import { stateOfBattle } from '../../../src/modules/battle/base/record/hashOfBattle'
import { TICK_MS } from '../../../src/modules/battle/base/rules'
import { show } from '../../../src/modules/battle/base/seams/show'
import { transport } from '../../../src/modules/battle/base/seams/transport'
import {
  buffRecord,
  effectRecord,
  hexRecord,
  swapRecord,
} from '../../../src/modules/battle/base/skilleffect/effectRecords'
import { EffectRecord } from '../../../src/modules/battle/base/skilleffect/effectRecordTypes'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { buffsOn } from '../../../src/modules/battle/base/skilleffect/pieces'
import { laySquareBuff, liftSquareBuff } from '../../../src/modules/battle/base/skilleffect/squareBuffs'
import { PveStateControl } from '../../../src/modules/battle/base/state/PveStateControl'
import { VOPveReportControl } from '../../../src/modules/battle/base/vos/VOPveReportControl'
import type { VOTower } from '../../../src/modules/battle/base/vos/VOTower'
import { BoneId } from '../../../src/modules/bone/BoneId'
import * as fight from '../../../src/modules/protocol/fight'
import { CSVMonsterData } from '../../../src/staticdata/monsters'
import { HashMap } from '../../../src/utils/HashMap'
import { Int64 } from '../../../src/utils/Int64'
import { playerOf } from '../../../tools/battle/setups'
import { build, pass, player } from '../fixture'
import {
  ATTACK_SKILL,
  actions,
  at,
  Buff,
  boardOf,
  buildWith,
  Hero,
  hear,
  hearEffects,
  hearTransport,
  SIGN,
  setOnlineTable,
  skillWith,
  towers,
} from './table'

/** Above what a number holds exactly. */
const HOME = new Int64(7, 0x0040_0000)
/**
 * Small enough for a plain number, so together with HOME both kinds of id pass through the
 * messages.
 */
const AWAY = new Int64(2)
/**
 * The seeds are 500, 507, 514 and so on. They all differ, so a seedId in a message shows which
 * square's seed was used.
 */
const SEEDS = Array.from({ length: 100 }, (_, i) => 500 + 7 * i)

/** One of the two clients of the same battle. */
function sitAt(homeaway: number, settings = {}, fightType: number = FightType.ladder) {
  // The id goes through BigInt into text because a plain number would round HOME.
  const [home, away] = [HOME, AWAY].map(id => playerOf(String(id.toBigInt()), [Hero.plain, Hero.other]))
  // The client's own player comes first, which makes it camp 1 on either side.
  const players = homeaway === Side.home ? ([home, away] as const) : ([away, home] as const)
  // Both sides share SEEDS, but chanceSeed differs. Towers that agree therefore owe it to the
  // message and the shared seeds, not to equal local chance.
  setOnlineTable({ homeaway, players, seeds: SEEDS, chanceSeed: homeaway, settings, fightType })
}

const sync = () => ServicePlayerActionSyncControl.getInstance()
/**
 * Encodes and decodes, so a handler gets what survives the codec and not the very object that the
 * sender passed.
 */
const overWire = <T>(message: Codec<T>, content: Given<T>): T => message.decode(message.encode(content))

/**
 * Maps inside messages are HashMaps and not native ones, so the literals in the tests are filled
 * through putObj.
 */
function mapOf<Key, Value>(...entries: [Key, Value][]): HashMap<Key, Value> {
  const map = new HashMap<Key, Value>()
  for (const [key, value] of entries) map.putObj(key, value)
  return map
}

type Built = Given<fight.PTCL_T_Random_Tower_Struct>
const buildFrom = (roleID: Int64, randomTower: Built) =>
  sync().buildSync(overWire(fight.PTCL_S_Fight_Random_Tower_SYNC, { roleID, randomTower }))
const mergeFrom = (roleID: Int64, mixTower: Given<fight.PTCL_T_Mix_Tower_Struct>) =>
  sync().mixSync(overWire(fight.PTCL_S_Fight_Mix_Tower_SYNC, { roleID, mixTower }))

/**
 * Reading the draws moves the tower's generator on, so a second call for the same tower gives
 * other numbers. Compare towers that have been drawn from equally often. An absent tower gives
 * undefined fields instead of throwing.
 */
const likeness = (tower: VOTower | undefined) => ({
  hero: tower?.heroID,
  side: tower?.homeaway,
  levels: [tower?.levelUpData.level, tower?.mixData.level],
  draws: [1, 2, 3].map(() => tower?.randomSeed?.getRandom()),
})

describe('what one client does, the other repeats', () => {
  it('a summon: the same tower with the same draws, and a dearer next one', () => {
    sitAt(Side.home)
    const sent = hear(transport, 'requestBattle_BuildTower')
    const tower = actions().randomTower(1)!.voRole
    const { index } = tower.m_voTowerPosition
    const [[told]] = sent.mock.calls
    expect(told).toEqual({
      heroID: tower.heroID,
      posIndex: index,
      levelUpLevel: 1,
      minLevel: 1,
      seedId: SEEDS[index],
      roleIdentity: Side.home,
      isFree: false,
      extData: null,
    })
    // The client's own summon comes back to it. The tower must stay the same object, and the
    // energy must be 90: 100 less the price of 10, paid once.
    buildFrom(HOME, told)
    expect([at(index), player(1).sp]).toEqual([tower, 90])
    const there = likeness(tower)

    sitAt(Side.away)
    // Repeating a summon must not use up this client's own chance, or its next draws would change
    // with each message received.
    const drawn = chance.state
    buildFrom(HOME, told)
    expect(likeness(at(index, 2))).toEqual(there)
    // The price goes up for the one who summoned: 20 for camp 2, still 10 for camp 1.
    expect([player(2).random_sp, player(1).random_sp, chance.state]).toEqual([20, 10, drawn])
    // This scene is what the other player gets back after a reload: their trainer has had a say in the first summon.
    expect([player(2).hasSummonedFlag, player(1).hasSummonedFlag]).toEqual([1, 0])
    // A free build leaves the price at 20. The single call in sent is still the original summon,
    // so receiving sends nothing back.
    buildFrom(HOME, { ...told, isFree: true })
    expect([player(2).random_sp, sent.mock.calls.length]).toEqual([20, 1])
    // Tasks are paid by the report, which the other player goes on with too. Only what is summoned counts.
    buildFrom(HOME, { ...told, isFree: true, extData: { action: BuildAction.freeSummon } })
    // Three builds have arrived: a paid one, a free one without extData and a free summon. The
    // free one without extData is left out, which makes 2.
    const counted = VOPveReportControl.getInstance().getRoleDetailInfo(2)!.heros.values
    expect(counted.flatMap(({ mixLevel }) => mixLevel.values)).toMatchObject([{ buildNum: 2 }])
  })

  it("a merge: the dragged one's square is free, and the result has the seed of the other", () => {
    sitAt(Side.home)
    for (const index of [3, 8]) build(1, Hero.plain, index)
    const sent = hear(transport, 'requestBattle_mixTower')
    actions().mixTower(1, 3, 8)
    const [[told]] = sent.mock.calls
    // The result is built with the seed of square 8, where it stands, so both clients can draw the
    // same numbers from it.
    expect(told).toMatchObject({ sourcePosIndex: 3, targetPosIndex: 8, mixLevel: 2, seedId: SEEDS[8] })
    expect([boardOf(1), at(8)?.randomSeed?.getSeed()]).toEqual([[`8:${told.heroID}/2`], SEEDS[8]])
    const [board, there] = [boardOf(1), likeness(at(8))]

    // The receiver's board may be out of step: both towers stand there, or just the dragged one,
    // or just the target. The message alone must lead to the same board each time.
    for (const standing of [[3, 8], [3], [8]]) {
      sitAt(Side.away)
      for (const index of standing) build(2, Hero.plain, index)
      const drawn = chance.state
      mergeFrom(HOME, told)
      expect([boardOf(2), likeness(at(8, 2)), chance.state]).toEqual([board, there, drawn])
    }
  })

  it('a level-up, which is paid only through the message about energy', () => {
    sitAt(Side.home)
    build(1, Hero.plain, 1)
    const [energy, level] = [
      hear(transport, 'requestBattle_sp_sync'),
      hear(transport, 'requestBattle_levelupTower'),
    ]
    actions().levelupTower(1, Hero.plain, 2)

    sitAt(Side.away)
    build(2, Hero.plain, 1)
    const [[heroID, levelUpLevel]] = level.mock.calls
    // The energy message brings camp 2 down to 60. The three level messages that follow take
    // nothing more.
    sync().spChange(2, energy.mock.calls[0][0])
    // After the real level come 99, which is out of range, and 1, which would be a step back. Both
    // are ignored and the level stays 2.
    for (const told of [levelUpLevel, 99, 1]) sync().levelSync({ roleID: HOME, heroID, levelUpLevel: told })
    expect([at(1, 2)?.levelUpData.level, player(2).getBattleHeroByID(heroID)?.level, player(2).sp]).toEqual([
      2, 2, 60,
    ])
  })

  it("removals, but none on this client's own board", () => {
    sitAt(Side.home, {}, FightType.cooperation)
    build(1, Hero.plain, 4)
    const sent = hear(transport, 'requestBattle_towerStateSync')
    // Square 5 is empty, and naming it must not keep square 4 from being cleared.
    actions().removeTower(1, [4, 5], 1)
    expect(boardOf(1)).toEqual([])

    const take = (roleID: Int64) =>
      sync().towerStateSync(
        overWire(fight.PTCL_S_Fight_Tower_State_SYNC, { roleID, towerState: sent.mock.calls[0][0] }),
      )
    sitAt(Side.away, {}, FightType.cooperation)
    build(2, Hero.plain, 4)
    take(HOME)
    expect(boardOf(2)).toEqual([])

    // The same state now arrives in the other player's name at the client whose board it is about.
    // It must not take anything away there.
    sitAt(Side.home, {}, FightType.cooperation)
    build(1, Hero.plain, 4)
    take(AWAY)
    expect(boardOf(1)).toHaveLength(1)
  })

  it('effects, while the battle is in play', () => {
    sitAt(Side.home)
    const sent = hear(transport, 'requestBattle_effectSync')
    // A film that no skill shows would hide the board.
    for (const boneId of [SIGN, BoneId.partnersWon]) {
      // The first call shows the bone at square 4, the second at distance 120 along the path.
      actions().effectSyncBoneType(1, boneId, 1, 0, 4, 1)
      actions().effectSyncBoneType(2, boneId, 2, 120, 0, 1)
    }
    // No tower stands on square 5 at the receiver, so one of these two messages shows nothing.
    for (const index of [4, 5]) actions().effectSyncUIType(1, 1, 30, 1, 0, index, 1)

    sitAt(Side.away)
    const tower = build(2, Hero.plain, 4).voRole
    const shown = [hear(show, 'boneAtSquare'), hear(show, 'boneOnPath'), hear(show, 'addSpAdd')]
    const receive = () => {
      for (const [effectStruct] of sent.mock.calls) sync().effectSync({ roleID: HOME, effectStruct })
    }
    receive()
    // The same messages are received again after the state has changed. Each of the three spies
    // must still have just its one call from the first round.
    PveStateControl.getInstance().switchState(9)
    receive()
    expect(shown.map(one => one.mock.calls)).toEqual([
      [[tower.m_voTowerPosition, SIGN]],
      [[1, 120, SIGN]],
      [[tower, 30]],
    ])
  })

  it('an extra monster under the same id, and its return to the start', () => {
    // Looked up anew at each use, because sitAt replaces the scene and the monster of the other
    // client is a different object.
    const lastMonster = () => PveMonsterControl.getInstance().getBOMonstersDic().list[0]
    const values = () => {
      const { gid, hp, hp_max, shield, finalReduce, resistSpeed, homeaway } = lastMonster().voRole
      return { gid, hp, hp_max, shield, finalReduce, resistSpeed, homeaway }
    }
    sitAt(Side.home)
    const sent = hear(transport, 'requestBattle_Monster_Info_sync')
    const given = { homeaway: Side.away, hp: 500, shield: 20, finalReduce: 0.35, resistSpeed: 25 }
    // hpMax is 800, yet the expected hp_max is 500: the monster's maximum follows hp. The same has
    // to hold at the receiver.
    actions().addMonsterBySeaBoss({ ...given, id: monsterOf(MonsterType.normal), kind: 5, sp: 3, hpMax: 800 })
    actions().backToBirth(lastMonster(), 0, 1)
    const there = values()
    expect(there).toMatchObject({ ...given, hp_max: 500 })

    sitAt(Side.away)
    // Two calls were caught, the new monster first and its return second. They are delivered in
    // that order, as the return needs the monster to exist.
    const [add, back] = sent.mock.calls.map(([action, monsterVec]) =>
      overWire(fight.PTCL_S_Fight_Monster_Info_SYNC, { roleID: HOME, action, monsterVec }),
    )
    sync().monsterInfoSync(add)
    expect(values()).toEqual(there)
    // Moved away from the start first, since a distance of 0 would otherwise prove nothing about
    // the return.
    lastMonster().setMoveDistance(100)
    sync().monsterInfoSync(back)
    expect(lastMonster().voRole.curMoveDistance).toBe(0)
  })
})

// When the player has left, square 1 merges onto 2 as the wished hero, 3 is removed, and 4 and 5
// are built. The energy of 5 is what the last call sets. Otherwise the board and the energy of 100
// stay untouched.
it.each([
  [false, ['1:9001/1', '2:9001/1', '3:9001/1'], 100],
  [true, ['2:9002/2', '4:9002/1', '5:9002/1'], 5],
])(
  "the other camp's actions are performed here only once its player has left (%s)",
  (isTrusteeship, board, sp) => {
    sitAt(Side.home)
    for (const index of [1, 2, 3]) build(2, Hero.plain, index)
    player(2).isTrusteeship = isTrusteeship
    const sent = hearTransport()
    actions().mixTower(2, 1, 2, Hero.other)
    actions().removeTower(2, [3], 2)
    actions().randomTowerGuide(2, Hero.other, 4, 1, 1)
    actions().buildTower(2, Hero.other, 5, 1, 1, 1, 2)
    actions().levelupTower(2, Hero.other, 2)
    actions().effectSyncBoneType(2, 55, 1, 0, 4, 2)
    player(2).spChange(5, -45, 23)
    expect([boardOf(2), player(2).sp]).toEqual([board, sp])
    // Seven actions are called, but even for a player who has left just a state message and a
    // build message go out.
    expect(sent).toEqual(isTrusteeship ? ['requestBattle_towerStateSync', 'requestBattle_BuildTower'] : [])
  },
)

describe('a received build', () => {
  // A build that would be accepted as it stands. Each row below spoils one thing: a single field,
  // or the role that sends it.
  const usual = {
    heroID: Hero.other,
    posIndex: 1,
    levelUpLevel: 1,
    minLevel: 1,
    seedId: 5,
    roleIdentity: Side.away,
  }

  // Hero 4242 does not exist and Hero.aura is not in the deck. Squares 0 and 16 lie just outside
  // the board, whose square 15 is used further down.
  it.each<[Int64, Built]>([
    [AWAY, { heroID: 4242 }],
    [AWAY, { heroID: Hero.aura }],
    [AWAY, { posIndex: 0 }],
    [AWAY, { posIndex: 16 }],
    [AWAY, { levelUpLevel: 9 }],
    [AWAY, { minLevel: -1 }],
    [AWAY, { roleIdentity: 3 }],
    [new Int64(99), {}],
  ])('or merge of role %j with %j is ignored', (role, odd) => {
    sitAt(Side.home)
    for (const index of [1, 2]) build(2, Hero.plain, index)
    const told = { ...usual, ...odd }
    buildFrom(role, told)
    // In the row with the odd roleIdentity every other field is valid, so just the build is tried
    // there.
    if (!odd.roleIdentity)
      mergeFrom(role, { ...told, sourcePosIndex: 2, targetPosIndex: told.posIndex, mixLevel: told.minLevel })
    // The price must stay at 10 too: an ignored build may not make the next summon dearer.
    expect([boardOf(1), boardOf(2), player(2).random_sp]).toEqual([[], ['1:9001/1', '2:9001/1'], 10])
  })

  it('replaces what stands there, and takes over its counts', () => {
    sitAt(Side.home)
    Object.assign(buildWith([EffectType.displaced], 1, 2), { markersNum: 4, m_beMixNum: 2 })
    const heard = hearEffects()
    // param1 names a real skill and param2 an unknown one, so the new tower ends up with one
    // active skill and the unknown id does no harm.
    buildFrom(AWAY, {
      ...usual,
      extData: { action: 8, param1: skillWith(EffectType.formAfterMerges), param2: 424_242 },
    })
    expect(at(1, 2)).toMatchObject({
      heroID: Hero.other,
      markersNum: 4,
      m_beMixNum: 2,
      m_voSkillActive: { length: 1 },
    })
    expect([heard[0], heard.at(-1)]).toEqual(['displaced', 'formAfterMerges:4'])
  })

  // Each row gives the extData, the effects asked, the buffs and the hits. Action 4 does not ask
  // the displaced tower, and action 2 asks nothing else. With action 2 a param1 of 0 also keeps
  // the buff in param2 from being given. With action 1 the buff is given although its source is an
  // unknown hero.
  it.each([
    [{ action: 0 }, 'displaced vega:0 averageLevel:2', 0, 0],
    [
      { action: 1, buffInfo: { buffID: Buff.aura, towerData: { heroID: 4242 } } },
      'displaced vega:0 averageLevel:2',
      1,
      0,
    ],
    [{ action: 2, param1: 0, param2: Buff.aura }, 'displaced', 0, 0],
    [{ action: 2, param1: Buff.halfMore, param2: Buff.aura }, 'displaced', 2, 0],
    [{ action: 3, param1: 6 }, 'displaced vega:0 averageLevel:2', 0, 6],
    [{ action: 4 }, 'vega:0 averageLevel:2', 0, 0],
  ])('with %j asks %s, and leaves %d buffs and %d hits', (extData, asked, buffs, hits) => {
    sitAt(Side.home)
    buildWith([EffectType.averageLevel, EffectType.vega], 15, 2)
    buildWith([EffectType.displaced, EffectType.keepsNoLevel], 1, 2)
    const heard = hearEffects()
    buildFrom(AWAY, { ...usual, extData })
    pass(TICK_MS)
    const tower = towers().getTowerByPositionAndCamp(2, 1)
    // Other effects are heard as well, so the list is cut down to the three kinds that the table
    // names.
    expect(heard.filter(one => /^(displaced|vega|averageLevel)/.test(one)).join(' ')).toBe(asked)
    expect([
      PveBuffControl.getInstance().getAllBuffByTarget(tower).length,
      tower?.voRole.m_energy_num,
    ]).toEqual([buffs, hits])
  })
})

it('a state that no tower has changes nothing', () => {
  sitAt(Side.home)
  const tower = build(2, Hero.plain, 1)
  // Square 1 has a tower but gets an unknown state, and 77 is no square at all. The tower must
  // stay in the state it was built in.
  const towerState = mapOf(
    [1, { state: 42, roleIdentity: Side.away }],
    [77, { state: 7, roleIdentity: Side.away }],
  )
  sync().towerStateSync({ roleID: AWAY, towerState })
  expect(tower.stateType).toBe(TowerState.building)
})

/**
 * Tests further up use this constant too. That works because their bodies run after the whole
 * module has been evaluated; a call made directly in a describe above would throw.
 */
const monsterOf = (type: number) =>
  Object.values(CSVMonsterData.parseAllData()).find(row => row.type === type)!.id

describe('the server decides', () => {
  function addMonster(values: object, type: number = MonsterType.normal) {
    // Speed 0 keeps the monster in place while time passes. The given values come last, so they
    // win over these defaults.
    const spawn = { id: monsterOf(type), homeaway: Side.away, kind: MonsterKind.boss, speed: 0, ...values }
    return PveMonsterControl.getInstance().addMonster(spawn)!
  }

  /** Of each message, what the own camp has done to the other's monsters. */
  function hearDrops() {
    const periods: object[][] = []
    hear(transport, 'requestBattle_Monster_Blood_sync').mockImplementation(drops => {
      // Each send becomes one entry, even when it holds no drops. The drops are copied at that
      // moment, so a later change to the same object cannot alter what was recorded.
      periods.push(
        [...drops.getObj(HOME)!.monsterBlood.getObj(AWAY)!.monsterBlood.values].map(drop => ({ ...drop })),
      )
    })
    return periods
  }

  it('who dies: hits are summed up and sent five times a second, and only its answer kills', () => {
    sitAt(Side.home)
    const periods = hearDrops()
    const monster = addMonster({ hp: 100 })
    const record = monster.voRole
    // The hit of 30 is shown at once and leaves 70. The hit of 90 would kill, so the hp stays at
    // 70, but both count in the 120 that is sent.
    for (const damage of [30, 90]) actions().monsterHpChange(record, 1, damage)
    expect([record.hp, monster.isAlive]).toEqual([70, true])
    pass(200)
    // More than one message carries: 3e9 is cut to 1e9. The periods without hits that follow still
    // send an empty list.
    actions().monsterHpChange(record, 1, 3e9)
    pass(790)
    expect(periods).toMatchObject([
      [{ dropBlood: 120, dropShield: 0, maxBlood: 100 }],
      [{ dropBlood: 1e9 }],
      [],
      [],
      [],
    ])

    // The server's answer of 0 blood is what ends the monster, although the hits already summed to
    // more than it had.
    const dead = { curBlood: 0, maxBlood: 100, curShield: 0, maxShield: 0 }
    sync().monsterHpChange({ monsterBlood: mapOf([AWAY, { monsterBlood: mapOf([record.gid, dead]) }]) })
    expect(monster.isAlive).toBe(false)
  })

  it('when a shield breaks, and no hit spills over it', () => {
    sitAt(Side.home)
    const periods = hearDrops()
    const record = addMonster({ hp: 100, shield: 20 }).voRole
    // The hit of 5 leaves a shield of 15. The hit of 150 would break it, so it is just reported:
    // 155 off the shield and nothing off the blood.
    for (const damage of [5, 150]) actions().monsterHpChange(record, 1, damage)
    pass(200)
    expect([record.hp, record.shield]).toEqual([100, 15])
    actions().monsterHpChange(record, 1, 3e18)
    pass(200)
    expect(periods).toMatchObject([
      [{ dropBlood: 0, dropShield: 155, maxShield: 20 }],
      [{ dropBlood: 0, dropShield: 1e9 }],
    ])
  })

  // The battle stands before wave 1, so a setting of 1 keeps the report back even for a boss. A
  // normal monster is not reported at all.
  it.each([
    [0, MonsterType.boss, 1],
    [1, MonsterType.boss, 0],
    [0, MonsterType.normal, 0],
  ])('and from wave %d on hears of the killer of a monster of type %d %d times', (firstWave, type, times) => {
    sitAt(Side.home, { battle_cooperation_wave_upload_kill_tower_detail: firstWave })
    const sent = hear(transport, 'uploadKillTowerDetail')
    const killer = build(1, Hero.other, 1).voRole
    const record = addMonster({ hp: 100 }, type).voRole
    // After 10 there are 90 left, so the hit of 500 is the deadly one and is reported with its
    // full damage. The 600 that follows must not be reported a second time.
    for (const damage of [10, 500, 600]) actions().monsterHpChange(record, 1, damage, killer)
    const told = sent.mock.calls.map(([{ roleID, damage, towerDetailInfo: info }]) => [
      roleID,
      damage.toNumber(),
      info.attrTotalMap.keys,
      info.attrTotalMap.getObj(1)?.toNumber(),
    ])
    expect(told).toEqual(times ? [[HOME, 500, [1, 2, 4], 10]] : [])
  })

  it('and takes nobody for the killer who has only broken a shield', () => {
    // Boss and wave 0 are the conditions under which a killer is reported, so it is the shield
    // alone that prevents it here.
    sitAt(Side.home, { battle_cooperation_wave_upload_kill_tower_detail: 0 })
    const record = addMonster({ hp: 100, shield: 20 }, MonsterType.boss).voRole
    actions().monsterHpChange(record, 1, 500, build(1, Hero.other, 1).voRole)
    expect(record.killVORole).toBeUndefined()
  })

  it('nothing in a roguelike battle: the hit kills at once, and the killer hears of it once', () => {
    setOnlineTable({ fightType: 18 })
    const killer = buildWith([EffectType.equipBuffAtKill], 1)
    const monster = addMonster({ hp: 100, shield: 20 })
    const heard = hearEffects()
    const afterHit = (damage: number) => {
      actions().monsterHpChange(monster.voRole, 1, damage, killer)
      return [monster.voRole.hp, monster.isAlive, heard.filter(type => type === 'equipBuffAtKill').length]
    }
    // The hit of 50 breaks the shield of 20, but its rest is lost and the hp stays at 100. Then 60
    // leaves 40, and 40 kills without any answer from a server. The hit of 10 on the dead monster
    // must not wake the killer's effect again.
    expect([50, 60, 40, 10].map(afterHit)).toEqual([
      [100, true, 0],
      [40, true, 0],
      [0, false, 1],
      [0, false, 1],
    ])
  })

  it('how many lives are left', () => {
    sitAt(Side.home)
    const sent = hear(transport, 'requestBattle_player_blood')
    actions().playerBloodChange(1, 2, 321)
    const [[drops, gid]] = sent.mock.calls
    // The loss of 2 is sent, but the own lives remain 3 until the answer arrives.
    expect([drops.getObj(HOME), gid, player(1).hp]).toMatchObject([{ dropBlood: 2, maxBlood: 3 }, 321, 3])

    const left = (curBlood: number) => ({ curBlood, maxBlood: 3 })
    // The answer carries what is left, not what is lost. Role 99 plays in neither camp and is
    // passed over.
    sync().playerBloodChange({
      playerBlood: mapOf([HOME, left(1)], [AWAY, left(2)], [new Int64(99), left(0)]),
    })
    expect([player(1).hp, player(2).hp]).toEqual([1, 2])
  })
})

describe('effect records of the other client', () => {
  // All records given here travel in one message under one sender, so their order within it is
  // part of what is tested.
  const hearRecords = (roleID: Int64, ...effectVec: Given<fight.PTCL_T_Notice_Other_Effect_Struct>[]) =>
    sync().noticeOtherEffect(overWire(fight.PTCL_S_Fight_Notice_Other_Effect_SYNC, { roleID, effectVec }))

  it('are applied in their order, to the camp that they name or to the sender', () => {
    sitAt(Side.away)
    const [dragged, other] = [build(2, Hero.plain, 1).voRole, build(2, Hero.other, 2).voRole]
    const { sp } = player(1)
    // The swap comes first, so the summon count for square 2 must reach the dragged tower, which
    // has just moved there. In another order the other tower would get the 4.
    hearRecords(
      HOME,
      swapRecord(dragged, other),
      effectRecord('summonCount', 2, Side.home, 4),
      effectRecord('mergeCount', Hero.other, 3),
      effectRecord('loveCount', 7),
      effectRecord('summonsForSkill', 9),
      effectRecord('trainerRises', 1),
      effectRecord('giftWave', 5),
      effectRecord('jokerCount', Side.home, 2),
      effectRecord('stolenEnergy', 30, 0),
    )
    // Records that name no side, such as loveCount, land on the sender, who is camp 2 here. The
    // stolen energy is taken from the receiver.
    expect([dragged.m_voTowerPosition.index, dragged.m_summonNum, other.m_summonNum]).toEqual([2, 4, 0])
    expect(player(2)).toMatchObject({
      ...{ loveNum: 7, summonNum: 9, trainerUpTowerNum: 1, giftWave: 5, releaseNum: 2 },
      m_heroList: [{}, { passiveMixNum: 3 }],
    })
    expect(player(1).sp).toBe(sp - 30)
  })

  it('rob no partner', () => {
    sitAt(Side.away, {}, FightType.cooperation)
    const { sp } = player(1)
    hearRecords(HOME, effectRecord('stolenEnergy', 30, 0))
    expect(player(1).sp).toBe(sp)
  })

  it.each([FightType.cooperation, FightType.duelMatch])('lame no partner in mode %i', fightType => {
    sitAt(Side.away, {}, fightType)
    const tower = build(1, Hero.plain, 4)
    const piece = tower.voRole
    // The skill starts with a cooldown value of 300. If the second record were applied, that
    // number would change.
    tower.addSkillByID(ATTACK_SKILL, 300)
    hearRecords(
      HOME,
      buffRecord([Buff.lock], piece),
      effectRecord('cooldownCleared', 4, Side.away, ATTACK_SKILL),
    )
    const passed = tower.getSkillRefreshByID(ATTACK_SKILL)?.getSkillCurrentCDValue()
    expect([buffsOn(piece, BuffType.lock), passed]).toEqual([0, 300])
  })

  it.each([
    ['a rival hexes, but with nothing that is no part of a hex', FightType.ladder, 1],
    ['a partner hexes nobody', FightType.cooperation, 0],
  ])('%s', (_, fightType, hexed) => {
    sitAt(Side.home, {}, fightType)
    const victim = build(1, Hero.plain, 4).voRole
    const hexer = build(2, Hero.plain, 1).voRole
    const rebuilt = hear(transport, 'requestBattle_BuildTower')
    // Two records arrive, one with a buff that belongs to no hex and one with none. Together they
    // may cause one rebuild from a rival and none from a partner. The victim stands on the
    // receiver's own board, so a rebuild shows up as a build message.
    for (const buffs of [[Buff.lock], []])
      hearRecords(AWAY, hexRecord(victim.m_voTowerPosition, Side.home, buffs, hexer))
    expect(rebuilt.mock.calls).toHaveLength(hexed)
  })

  it('lay and lift buffs on the squares of either board', () => {
    sitAt(Side.away)
    const laid = () =>
      [1, 2].map(
        camp => PvePositionBuffControl.getInstance().isExistPositionBuff(camp, 3, SquareBuff.star).length,
      )
    const sent = hear(transport, 'requestBattle_NoticeOtherEffect')
    // Laying the same buff twice sends one message, which is why nothing is left over after the
    // laying and the lifting.
    for (const _ of [1, 2]) laySquareBuff(2, 3, SquareBuff.star, 1)
    liftSquareBuff(2, 3, SquareBuff.star, 1)
    const [[laying], [lifting], ...more] = sent.mock.calls
    expect(more).toEqual([])
    // Camp 2 of the sender is camp 1 here, so the buff laid on the rival's square 3 appears on the
    // receiver's own board.
    sitAt(Side.home)
    hearRecords(AWAY, ...laying)
    expect(laid()).toEqual([1, 0])
    hearRecords(AWAY, ...lifting)
    expect(laid()).toEqual([0, 0])
    // Nobody lifts what the other player has laid for themselves.
    laySquareBuff(1, 3, SquareBuff.star)
    // The last number names the home side as the one who laid the buff, while the sender is the
    // away player. The request is refused and the star stays.
    hearRecords(AWAY, effectRecord('squareBuffLifted', 3, Side.home, SquareBuff.star, Side.home))
    expect(laid()).toEqual([1, 0])
  })

  it('change nothing when they are an echo, too short, or name what is not there', () => {
    sitAt(Side.away)
    build(2, Hero.plain, 1)
    const before = stateOfBattle()
    // This client's own record comes back to it and must not take the energy a second time.
    hearRecords(AWAY, effectRecord('stolenEnergy', 30, 0))
    // Each known type, and 2 and 99 besides, is tried with no numbers, with negative ones and with
    // a square 0 or 9 where nothing stands. A throw would fail the test just as a changed state
    // would.
    for (const type of [...Object.values(EffectRecord), 2, 99])
      for (const numbers of [[], [-5, -5, -5, -5], [0, 9, 0, 0]])
        hearRecords(HOME, { type, paramIntVec: numbers, buffVec: numbers })
    expect(stateOfBattle()).toEqual(before)
  })
})
