/*
 * Drives battles through scripted waves and checks when monsters appear, what ends a wave and what
 * ends the battle. Some tests call `refresh`, `start` and `nextUnit` on the wave control directly,
 * to the millisecond; others let the whole battle run with `pass` and `until`. Script times are in
 * seconds, `refresh` takes milliseconds. The expected gids read as wave index, then 1 for a boss
 * or 2 for other monsters, then the side, then a three-digit number: 121001 is the first ordinary
 * monster on side 1 in wave index 1.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import versus from '../../content/entries/named/versus'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { BattleState, NetMod, Side } from '../../src/modules/battle/base/kinds'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import type { WaveScript } from '../../src/modules/battle/base/monster/spawnScript'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { outside } from '../../src/modules/battle/base/seams/outside'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { VOPveReportControl } from '../../src/modules/battle/base/vos/VOPveReportControl'
import { CoopRationRoundTableDataUtils } from '../../src/modules/utils/pve'
import { CSVMonsterData } from '../../src/staticdata/monsters'
import { type BattleOptions, build, pass, player, startBattle, until } from './fixture'
import { monsters, onField, Test, testMonsters } from './monsters'

const ROWS = [testMonsters]

const waves = () => PveWaveControl.getInstance()
const phase = () => PveStateControl.getInstance().getState()
/**
 * Overrides replace whole fields, so a test that gives `packs` loses the default monster.
 */
const wave = (more: Partial<WaveScript> = {}): WaveScript => ({
  time: 2,
  packs: [{ id: Test.plain, at: 0, side: Side.home }],
  ...more,
})
const start = (script: WaveScript[], options: BattleOptions = {}) =>
  startBattle({ rows: ROWS, waves: script, ...options })
const bossesOnField = () => onField().filter(monster => monsters().isBossType(monster.csvMonsterData.type))

/** As the server tells it. */
function killAll(some = onField()): void {
  // Sets the hit points to 0 by gid, so no hero is needed. Without an argument it takes whoever is
  // on the field at the moment of the call.
  for (const { gid, hp_max } of some) monsters().setMonsterHpByGid(gid, 0, hp_max, true, 0, 0)
}

afterEach(() => vi.restoreAllMocks())

describe('the timeline', () => {
  test('brings all that is due in one tick, in order, and hidden monsters only after a jump', () => {
    const packs = [
      { id: Test.threat, at: 1.2 },
      { id: Test.plain, at: 1, side: Side.home },
      { id: Test.harmless, at: 1.3, side: Side.home, hidden: true },
    ]
    start([wave({ packs }), wave({ packs })])
    waves().refresh(900)
    expect(onField()).toEqual([])
    // Now 1400 ms have passed, and all entries are due. The pack at 1 comes before the one at 1.2
    // despite its later place in the script, and the pack without a side appears on both. The
    // total reads 1300 because it stops at the last entry, which belongs to the hidden monster.
    waves().refresh(500)
    expect(onField().map(({ gid, csvMonsterData }) => [gid, csvMonsterData.id])).toEqual([
      [21001, Test.plain],
      [21002, Test.threat],
      [22001, Test.threat],
    ])
    expect([waves().getIsAllMonsterBorn(), waves().getTotalTime()]).toEqual([true, 1300])

    // The jump has to be set before `nextUnit`. The wave then waits for `start`: 5000 ms bring
    // nobody and do not count. Afterwards the hidden monster comes too, making four more, and 1300
    // + 1300 gives 2600.
    waves().setPVEInfoJumpUnit(1)
    waves().nextUnit()
    waves().refresh(5000)
    expect(onField()).toHaveLength(3)
    waves().start()
    waves().refresh(1300)
    expect([onField().length, waves().getTotalTime()]).toEqual([7, 2600])
  })

  test('numbers the monsters anew in every wave', () => {
    start([
      wave(),
      wave({ addWaveNum: 2, addSp: 30 }),
      wave(),
      wave({ packs: [{ id: Test.plain, at: 0, count: 7, every: 0.1 }] }),
    ])
    // One monster comes from the first wave. The first `nextUnit` leads to index 1, the second
    // adds two and lands on 3, and 100 + 30 gives 130 sp. The last wave brings seven per side,
    // home first, so places 7 and 14 hold the last of each.
    waves().refresh(1000)
    waves().nextUnit()
    waves().nextUnit()
    waves().start()
    waves().refresh(1000)
    expect([waves().getWave(), player(1).sp, player(2).sp]).toEqual([3, 130, 130])
    expect([onField()[7].gid, onField()[14].gid]).toEqual([321007, 322007])
  })

  test('repeats the last wave with twice the hit points each time; rivals have no last round', () => {
    start([wave(), wave(), wave({ strength: 1.5 })])
    // The third wave has 100 × 1.5 = 150 hit points. The script ends there, so the fourth and
    // fifth rounds repeat it with 300 and 600.
    const seen = [0, 1, 2, 3, 4].map(() => {
      waves().start()
      waves().refresh(1)
      waves().nextUnit()
      return onField().at(-1)?.hp
    })
    expect([seen, waves().getWave(), player(1).hp]).toEqual([[100, 100, 150, 300, 600], 5, 3])
  })

  test('is restored silently, with the same boss, in the middle of a wave', () => {
    const packs = [{ id: Test.plain, at: 0, count: 4, side: Side.home }]
    const script = Array.from({ length: 9 }, () => wave({ packs, sent: { hp: 40 } }))
    const bossesOf = (isReplay: boolean) =>
      Array.from({ length: 8 }, () => waves().nextUnit(isReplay) && waves().getCurrentBattleBossID())
    start(script)
    const played = bossesOf(false)
    // Were all the drawn bosses the same, the comparison with the replay below would prove
    // nothing.
    expect(new Set(played).size).toBeGreaterThan(1)

    start(script, { homeaway: Side.away })
    // Watching begins after the start, so only messages sent during the restoring would show up.
    const told = vi.spyOn(transport, 'requestBattle_BattleInfo')
    waves().resetCurrentBattleBossID()
    waves().setCurrentBattleBossID()
    expect(bossesOf(true)).toEqual(played)
    // Resumes at timeline index 2 and 1500 ms. The entries before that index are not brought
    // again, and by 2100 ms one further monster has come.
    waves().setWaveTimelineIndex(2, 1500)
    waves().refresh(600)
    expect([
      onField().length,
      told.mock.calls,
      player(1).summonMonsterInfo?.hp,
      player(2).summonMonsterInfo?.hp,
    ]).toEqual([1, [], 40, 40])
  })

  test('an offline battle draws no boss', () => {
    start([wave()], { netMod: NetMod.offline })
    expect(waves().getCurrentBattleBossID()).toBe(-1)
  })
})

describe('the end of a wave', () => {
  test('heroes kill the boss; the wave ends with the last boss, and takes the other monsters along', () => {
    // The slow monster on the away side is there to outlive the bosses. The boss's 200 hit points
    // times strength 2 make the 400 expected on each side.
    start([
      wave({
        packs: [{ id: Test.plain, at: 0, side: Side.away, speed: 1 }],
        boss: { hp: 200, strength: 2, sp: 77 },
      }),
      wave(),
    ])
    for (const square of [1, 2, 3]) build(1, 101, square, 4)
    until(() => bossesOnField().length)
    expect(bossesOnField().map(({ gid, hp }) => [gid, hp])).toEqual([
      [11001, 400],
      [12001, 400],
    ])

    // With one boss dead, its 77 sp are already paid on top of 100, but the phase stays at the
    // boss. Once the other falls the wave index moves on, and the slow monster vanishes without
    // having been killed.
    until(() => bossesOnField().length === 1)
    expect([phase(), player(1).sp, player(1).hp]).toEqual([BattleState.boss, 177, 3])
    killAll(bossesOnField())
    until(() => phase() === BattleState.waveEnd)
    expect([waves().getWave(), onField()]).toEqual([1, []])
    until(() => onField().length)
    expect([phase(), onField()[0].gid]).toEqual([BattleState.monsters, 121001])
  })

  test.each([
    ['versus', FightType.ladder, () => bossesOnField().length],
    ['co-op', FightType.cooperation, () => onField().length],
  ])(
    "online %s: a wave advances once, whether the server's word comes late or first",
    (_, fightType, isAtEnd) => {
      start([wave(), wave(), wave()], { fightType, netMod: NetMod.online })
      until(isAtEnd)
      // In this wave the kills advance the index and the server's word comes late, so it must
      // change nothing. In the next wave nobody is killed: the word alone advances it, and its
      // repetition must not do so again.
      killAll()
      until(() => waves().getWave() === 1)
      monsters().recieveWaveSync(1)
      expect(waves().getWave()).toBe(1)

      until(isAtEnd)
      // Whoever has got the second wave by a scene hears of it, too.
      for (const round of [2, 2]) monsters().recieveWaveSync(round)
      expect(waves().getWave()).toBe(2)
      until(() => onField().some(monster => monster.gid === 221001), 5000)
    },
  )

  test('a partner who is a moment behind gets the rest of a wave, and what its dead have brought', () => {
    const packs = [{ id: Test.plain, at: 0, count: 3, every: 1, side: Side.home }]
    start([wave({ packs }), wave()], { fightType: FightType.duelMatch, netMod: NetMod.online })
    until(() => onField().length)
    const { sp } = player(1)
    // 21002 is not born yet; its death is told ahead of its birth. When the wave ends, 21003 is
    // brought at once and 21002 is left out, but its 10 sp and its place in the death count are
    // still credited.
    monsters().setMonsterHpByGid(21002, 0, 100, true, 0, 0)
    monsters().recieveWaveSync(1)
    expect([waves().getWave(), onField().map(({ gid }) => gid)]).toEqual([1, [21001, 21003]])
    expect(player(1).sp).toBe(sp + 10)
    expect(VOPveReportControl.getInstance().getMonsterDeathNumByType(MonsterType.normal)).toBe(1)
  })

  test("the server's word of a wave's end leaves a roguelike battle as it is", () => {
    start([wave(), wave()], { fightType: 18, netMod: NetMod.online })
    until(() => onField().length)
    monsters().recieveWaveSync(1)
    expect([waves().getWave(), onField().length > 0]).toEqual([0, true])
  })

  test.each([NetMod.online, NetMod.offline])(
    'in net mode %d the last co-op round ends the battle once',
    netMod => {
      vi.spyOn(CoopRationRoundTableDataUtils, 'getMaxRound').mockReturnValue(3)
      start([wave()], { fightType: FightType.cooperation, netMod })
      const lost = vi.spyOn(PveActionControl.getInstance(), 'playerBloodChange')
      // Rounds count from 0, so with a maximum of 3 the last is 2. The script's single wave
      // repeats. Online, each round is also closed by the server's word; offline, the kills have
      // to do.
      for (const round of [0, 1, 2]) {
        until(() => onField().length)
        expect([waves().getWave(), lost.mock.calls]).toEqual([round, []])
        killAll()
        pass(600)
        if (netMod === NetMod.online) monsters().recieveWaveSync(round + 1)
      }
      // Leaves time for a second ending or a fourth round to show itself. Neither may happen: the
      // index stays at 2, and there is one call.
      pass(5000)
      expect([waves().getWave(), lost.mock.calls]).toEqual([2, [[1, 3, 0]]])
    },
  )

  test('the last co-op round ends a battle with a robot only once the result can be told', () => {
    vi.spyOn(CoopRationRoundTableDataUtils, 'getMaxRound').mockReturnValue(1)
    const isLoggedIn = vi.spyOn(outside, 'isLoggedIn').mockReturnValue(false)
    const told = vi.spyOn(transport, 'reportResult')
    start([wave()], { fightType: FightType.cooperation, netMod: NetMod.robot })
    until(() => onField().length)
    killAll()
    pass(2000)
    // The only round is over, but nobody is logged in, so the result waits. It must go out within
    // 100 ms of the login.
    expect(told).not.toHaveBeenCalled()
    isLoggedIn.mockReturnValue(true)
    pass(100)
    expect(told).toHaveBeenCalledOnce()
  })

  test("a duel's wave ends when all are born, and counts its bosses", () => {
    start([wave({ packs: [{ id: Test.boss, at: 0.5 }] }), wave()], { fightType: FightType.duelMatch })
    // The limit of 1000 ms lies well before the wave's two seconds, so the birth at 0.5 ends it.
    // Both bosses are still alive on the field and have been counted.
    until(() => waves().getWave() === 1, 1000)
    expect([onField().length, waves().bossIndex]).toEqual([2, 2])
  })

  test('the first level of the tutorial is won when its monsters are gone', () => {
    start([wave()], { fightType: FightType.guide, guide: { isFirstLevel: true, bossTime: 0 } })
    until(() => onField().length)
    killAll()
    pass(2000)
    expect([player(1).hp, player(2).hp]).toEqual([3, 0])
  })
})

test('the versus waves bring known monsters before their boss, and each is harder than the one before', () => {
  startBattle({ waves: true })
  const hitPoints = versus.map(() => {
    const { timelines, waveTime } = waves().unit
    const entries = timelines.flat()
    // Comparing the offenders with an empty list makes a failure name the entries at fault.
    // `entry.time` is in milliseconds and `waveTime` in seconds, hence the factor.
    expect(
      entries.filter(entry => !CSVMonsterData.getData(entry.enemyid) || entry.time >= waveTime * 1000),
    ).toEqual([])
    expect(monsters().isBossType(CSVMonsterData.getData(waves().getCurrentBattleBossID())?.type ?? 0)).toBe(
      true,
    )
    waves().nextUnit()
    return entries.reduce((sum, { hp, shield = 0 }) => sum + hp + shield, 0)
  })
  // `toSorted` returns a copy. Sorting in place would compare the list with itself and always
  // succeed.
  expect(hitPoints).toEqual(hitPoints.toSorted((a, b) => a - b))
})
