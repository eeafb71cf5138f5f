/*
 * Follows a battle through its whole life: how it is entered or resumed, how frame time becomes
 * ticks, how the phases take turns, and how it ends and is torn down. The controls are singletons,
 * fetched once here and shared by the tests, so what one battle leaves behind could reach the
 * next, and several tests check that it does not. Time moves only when a test passes it on,
 * through `ticker.refresh` or the fixture's `pass` and `until`. Calls that leave the battle are
 * watched at the seams, where a test can also replace their answers.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest'
import { SquareBuff } from '../../content/gear/buffs'
import { monsters as sorts } from '../../content/skeletons/monsters'
import { BattleLoop } from '../../src/modules/battle/base/BattleLoop'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { PvePositionBuffControl } from '../../src/modules/battle/base/buff/PvePositionBuffControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { BattleState, NetMod } from '../../src/modules/battle/base/kinds'
import { later } from '../../src/modules/battle/base/later'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveControl } from '../../src/modules/battle/base/PveControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { PHASE, TICK_MS } from '../../src/modules/battle/base/rules'
import { endScreens } from '../../src/modules/battle/base/seams/endScreens'
import { extras } from '../../src/modules/battle/base/seams/extras'
import { hud } from '../../src/modules/battle/base/seams/hud'
import { outside } from '../../src/modules/battle/base/seams/outside'
import { type PartName, parts } from '../../src/modules/battle/base/seams/parts'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { StatePVEPlayBoss } from '../../src/modules/battle/base/state/StatePVEPlayBoss'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { PveTweenControl } from '../../src/modules/battle/base/tween/PveTweenControl'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { VOPveReportControl } from '../../src/modules/battle/base/vos/VOPveReportControl'
import { PTCL_S_Role_FightBalance } from '../../src/modules/protocol/fight'
import { build, endBattle, pass, player, startBattle, until } from './fixture'
import { watch } from './watch'

const ROGUELIKE = 18
const control = PveControl.getInstance()
const ticker = PveTweenControl.getInstance()
const loop = BattleLoop.getInstance()
const squareBuffs = PvePositionBuffControl.getInstance()
const states = PveStateControl.getInstance()
const monsters = () =>
  PveMonsterControl.getInstance()
    .getBOMonstersDic()
    .list.map(({ voRole }) => voRole)
const bosses = () =>
  monsters().filter(one => PveMonsterControl.getInstance().isBossType(one.csvMonsterData.type))
/**
 * The time is in seconds: the phase of this wave lasts 5000 ms, rounded up to whole ticks. Its
 * single pack brings two monsters, which is the number the tests below wait for.
 */
const wave = { time: 5, packs: [{ id: sorts.mushroom.id, at: 1 }] }

describe('entering', () => {
  it('goes home without any campaign, and plays the former one in place of an unknown one', () => {
    const { setup } = startBattle()
    const home = watch(outside, 'goHome')
    endBattle()
    expect(control.enterGame({ ...setup, campaignId: 404 })).toBe(true)
    expect([VOPveControl.getInstance().m_campaignId, home.mock.calls]).toEqual([1, []])
    // With the former campaign's data erased there is nothing left to fall back on, so entering
    // fails and the player is sent home.
    VOPveControl.getInstance().m_voPveBattleEnterInfo.m_csvPveBattleData = undefined
    expect(control.enterGame({ ...setup, campaignId: 404 })).toBe(false)
    expect(home).toHaveBeenCalledOnce()
  })

  it.each([
    [NetMod.robot, false],
    [NetMod.online, true],
  ])('loads its files in net mode %i', (netMod, isOnline) => {
    const load = watch(outside, 'loadBattle')
    startBattle({ netMod })
    expect(load.mock.calls).toEqual([[isOnline]])
  })

  it('is no restored battle because the one before was', () => {
    startBattle({ isReconnect: true })
    expect(VOPveControl.getInstance().isReconnectBattle).toBe(true)
    startBattle()
    expect(VOPveControl.getInstance().isReconnectBattle).toBe(false)
  })

  it.each([
    [NetMod.online, 1, 0],
    [NetMod.robot, 0, 1],
  ])('keeps the running battle when the line comes back in net mode %i', (netMod, readies, restores) => {
    const { setup } = startBattle({ netMod })
    // A battle built anew would start with its usual energy, so finding 777 afterwards proves that
    // the running one was kept.
    player(1).setSP(777)
    watch(outside, 'isAutoPve').mockReturnValue(true)
    // The order of the spies matches the expected counts: no loading at all, then the ready
    // message when online, or the restored scene against a robot.
    const calls = [
      watch(outside, 'loadBattle'),
      watch(transport, 'requestFight_loading_ready'),
      watch(extras, 'restoreRebotSceneInfo'),
    ]
    control.enterGame({ ...setup, isReconnect: true })
    expect(calls.map(spy => spy.mock.calls.length)).toEqual([0, readies, restores])
    expect(player(1).sp).toBe(777)
  })

  it('gives up a roguelike battle that a fresh login finds', () => {
    const { setup } = startBattle()
    watch(extras, 'isAbandoned').mockReturnValue(true)
    const [giveUp, home] = [watch(transport, 'requestFight_give_up'), watch(outside, 'goHome')]
    // The setup asks for a reconnect, yet the flag checked below must stay false, because the
    // battle is given up before it is entered.
    expect(control.enterGame({ ...setup, fightType: ROGUELIKE, isReconnect: true })).toBe(false)
    expect([giveUp.mock.calls, home.mock.calls.length]).toEqual([[[0]], 1])
    expect(VOPveControl.getInstance().isReconnectBattle).toBe(false)
  })
})

describe('time', () => {
  it('reaches the stoppable members at its speed, and only the others during a pause', () => {
    startBattle()
    const [stoppable, noStop] = [{ refresh: vi.fn() }, { refresh: vi.fn() }]
    ticker.addTween(stoppable)
    ticker.addNoStopTween(noStop)
    // Speed reaches only the stoppable member: a frame of 33 ms arrives there as 66, which makes
    // two ticks, while the other one gets the plain 33. The second frame falls into the pause and
    // reaches just the latter.
    ticker.speedChange(2)
    ticker.refresh(33)
    control.pauseGame()
    ticker.refresh(33)
    expect([stoppable.refresh.mock.calls, noStop.refresh.mock.calls, loop.ticks]).toEqual([
      [[66]],
      [[33], [33]],
      2,
    ])
  })

  it('comes in whole ticks however the frames fall, and makes up for a second at most', () => {
    startBattle()
    // The frames add up to 82.5 ms. Two ticks of 33 ms use 66 of them, and the remaining 16.5 ms
    // are kept as half a tick, since `fraction` is counted in ticks and not in milliseconds.
    for (const ms of [16, 16, 50, 0.5]) ticker.refresh(ms)
    expect([loop.ticks, loop.fraction]).toEqual([2, 0.5])
    // An hour in a single frame is cut down to about a second, which holds 30 whole ticks. Without
    // that bound the loop would have to play the entire hour at once.
    ticker.refresh(3_600_000)
    expect(loop.ticks).toBe(2 + 30)
  })

  it('stops at the tick that pauses it, also in the middle of a long frame', () => {
    startBattle()
    later.call(2 * TICK_MS, () => control.pauseGame())
    // The frame is long enough for 15 ticks, but the pause comes at the second one and ends the
    // loop there. The short frame after the resume adds no tick, so the rest of the long frame is
    // dropped and not made up for.
    ticker.refresh(500)
    control.resumeGame()
    ticker.refresh(1)
    expect(loop.ticks).toBe(2)
  })

  it('holds the countdown to the boss during a pause', () => {
    startBattle({ waves: true })
    const { timeLeft } = states.monsterPhase
    control.pauseGame()
    // Ten ticks' worth of time during the pause must leave the countdown alone; only the one tick
    // after the resume is taken off it.
    pass(10 * TICK_MS)
    control.resumeGame()
    pass(TICK_MS)
    expect([states.monsterPhase.timeLeft, ticker.isStop]).toEqual([timeLeft - TICK_MS, false])
  })

  it('knows three speeds', () => {
    // Speeds come in tenths. Apart from 24 and 18 the values here give normal speed, even 20, so a
    // number is not simply divided by ten.
    const speeds = [24, 18, 10, 20, 0, -5].map(tenths => {
      control.recievePveSpeed(tenths)
      return control.getSpeed()
    })
    expect(speeds).toEqual([2.4, 1.8, 1, 1, 1, 1])
  })
})

describe('phases', () => {
  // Checks that the given phase is running, plays on until it is over and returns the milliseconds
  // that took. Called right at a phase change, it measures the full length of the phase.
  const lasts = (state: number): number => {
    expect(states.getState()).toBe(state)
    return until(() => states.getState() !== state)
  }
  // A phase can end only on a tick, so its length is rounded up: 5000 ms are 151.5 ticks of 33 ms,
  // which makes 152 ticks or 5016 ms.
  const inTicks = (ms: number): number => Math.ceil(ms / TICK_MS) * TICK_MS

  it('follow each other from the opening to the next wave', () => {
    startBattle({ waves: [wave, wave], opening: true })
    expect(states.isPlay()).toBe(false)
    expect(lasts(BattleState.start)).toBe(inTicks(PHASE.opening))
    expect(lasts(BattleState.monsters)).toBe(inTicks(5000))

    // The places are noted as the boss phase begins. Nearly the whole entrance later they must be
    // the same, because the monsters stand still while a boss enters.
    const places = monsters().map(one => one.curMoveDistance)
    pass(PHASE.bossEntrance - 2 * TICK_MS)
    expect([StatePVEPlayBoss.bossEnterIng, bosses()]).toEqual([true, []])
    expect(monsters().map(one => one.curMoveDistance)).toEqual(places)
    until(() => !StatePVEPlayBoss.bossEnterIng)
    expect(bosses().map(boss => boss.campId)).toEqual([1, 2])

    pass(1000)
    // The damage is far beyond any boss's hit points, so each one falls at once and the boss phase
    // can end.
    for (const boss of bosses()) boss.reduceHp(1e9, boss.campId)
    lasts(BattleState.boss)
    // Waves count from zero, so 1 is the second wave, and it is already set when the pause between
    // the waves begins.
    expect([monsters(), PveWaveControl.getInstance().getWave()]).toEqual([[], 1])
    expect(lasts(BattleState.waveEnd)).toBe(inTicks(PHASE.waveEnd))
    until(() => monsters().length === 2, 1100)
  })

  it.each([
    ['offline', { netMod: NetMod.offline }],
    ['in co-op', { fightType: FightType.cooperation }],
    ['in a lesson without one', { fightType: FightType.guide, guide: { isFirstLevel: false, bossTime: 0 } }],
  ])('bring no boss %s', (_, options) => {
    startBattle({ ...options, waves: [wave] })
    // Seven seconds are well past the five of the wave. A boss phase would have begun by then if
    // there were one.
    pass(7000)
    expect([states.getState(), monsters().length]).toEqual([BattleState.monsters, 2])
  })

  it('bring no second boss into a restored boss phase', () => {
    startBattle({ waves: [wave] })
    const add = watch(PveWaveControl.getInstance(), 'addBattleBoss')
    states.switchState(BattleState.boss)
    // Removing the timer is what marks the phase as restored: the entrance counts as over at once,
    // and no boss may be added even after twice its usual length.
    states.removeBossStateTimer()
    expect(StatePVEPlayBoss.bossEnterIng).toBe(false)
    pass(2 * PHASE.bossEntrance)
    expect(add).not.toHaveBeenCalled()
  })

  it('begin a further round on an empty field, with all lives and the first wave', () => {
    // The first round leaves a trace of each kind: a tower, a buff on a square, an advanced wave,
    // monsters and a lost life. The checks below look for each of them in the next round.
    startBattle({ waves: true })
    build(1, 101, 1)
    squareBuffs.addPositionBuff(1, 1, SquareBuff.star)
    PveWaveControl.getInstance().nextUnit()
    PveWaveControl.getInstance().start()
    pass(3000)
    player(2).hp = 1
    control.pauseGame()
    states.switchState(BattleState.selectArray)
    // This switch must have no effect: after three seconds the state is still `selectArray`, and
    // the field has stayed empty.
    states.switchState(7)
    pass(3000)
    expect(states.getState()).toBe(BattleState.selectArray)
    expect([PveTowerControl.getInstance().getTowerDic().size, monsters(), player(2).hp]).toEqual([0, [], 3])
    expect(squareBuffs.isExistPositionBuff(1, 1, SquareBuff.star)).toEqual([])
    const battle = VOPveControl.getInstance()
    const [own, other] = battle.setup.players
    // A hero who was not in the first deck shows that the report is rebuilt from the new players
    // as well; otherwise no UUID would be known for 107.
    const newcomer = { heroID: 107, heroUUID: '7', level: 1 }
    battle.resetPlayerInfo([{ ...own, heroes: [...own.heroes, newcomer] }, other])
    states.switchState(BattleState.start)
    expect(VOPveReportControl.getInstance().getHeroUUID(1, newcomer.heroID)).toBeDefined()
    until(() => monsters().length)
    // The ids start from 1 again on both sides, so the count of the former round has been dropped
    // too.
    expect(monsters().map(one => one.gid)).toEqual([21001, 22001])
    // Square 1 held a tower in the first round, and building there again works only if it was
    // really cleared.
    build(1, 101, 1)
  })

  it('warn of a monster that is close to the player', () => {
    // With the usual five seconds the boss phase would stop the monsters long before they get near
    // the end, so this wave lasts 600.
    startBattle({ waves: [{ ...wave, time: 600 }] })
    const warn = watch(hud, 'updateMonsterCloseFinal')
    until(() => warn.mock.lastCall?.[0])
    const [{ path, curMoveDistance, speed }] = monsters()
    // The warning is due with 300 left on the path. The difference is how far the monster has gone
    // beyond that mark: not below zero, or the warning came too early, and less than its speed, or
    // it came too late.
    expect(300 - (path.length - curMoveDistance)).toBeGreaterThanOrEqual(0)
    expect(300 - (path.length - curMoveDistance)).toBeLessThan(speed)
  })
})

describe('the end', () => {
  // The last column counts the calls that stop the delayed refresh. Fight type 1 makes it only
  // after a defeat, while 7, 9 and 20 make it even after a win. The screen of the type opens with
  // the result either way.
  it.each([
    [1, false, 1],
    [1, true, 0],
    [13, false, 1],
    [7, true, 1],
    [9, true, 1],
    [20, true, 1],
    [2, false, 0],
    [21, false, 0],
    [18, false, 0],
    [4, false, 0],
  ])('of fight type %i, won: %s, opens its screen', (type, bWin, stops) => {
    const result = Object.assign(new PTCL_S_Role_FightBalance(), { type, bWin })
    const stop = watch(outside, 'stopDelayRefreshData')
    const opened = vi.fn()
    endScreens[type] = opened
    // The table of end screens is shared, so the spy is taken out when the test finishes, also
    // when an expectation fails.
    onTestFinished(() => void delete endScreens[type])
    control.showPveEnd(result)
    expect([stop.mock.calls.length, opened.mock.calls]).toEqual([stops, [[result]]])
  })

  it('comes once when the player gives up, and not while a boss enters', () => {
    startBattle({ waves: [wave] })
    const report = watch(transport, 'reportResult')
    const giveUp = () => PlayerActions.getInstance().act({ type: 'giveUp', camp: 1 })
    // The phase has just begun, so the boss is still entering and giving up is ignored. After the
    // entrance the first attempt reports a defeat and stops the time, and the second one adds no
    // further report.
    states.switchState(BattleState.boss)
    giveUp()
    expect(report).not.toHaveBeenCalled()
    pass(PHASE.bossEntrance)
    giveUp()
    giveUp()
    expect([report.mock.calls, ticker.isStop]).toEqual([[[false]], true])
  })

  it('tears everything down in its order, and leaves the game running', () => {
    startBattle({ waves: [wave] })
    // Boss phase, double speed and pause are set on purpose: each must be back to normal after the
    // end, and none of them would show a missing reset if the battle were left in its plain state.
    states.switchState(BattleState.boss)
    ticker.speedChange(2)
    control.pauseGame()
    const order: string[] = []
    const note = (name: string) => () => void order.push(name)
    for (const name of [
      'pveFunctions',
      'match',
      'traps',
      'resources',
      'trainers',
      'drag',
    ] satisfies PartName[]) {
      parts[name] = { destroy: note(name) }
      onTestFinished(() => void delete parts[name])
    }
    for (const name of ['leaveFrameTick', 'resumeFrameTick', 'startGuide'] as const)
      watch(outside, name).mockImplementation(note(name))
    watch(PveBuffControl.getInstance(), 'destory').mockImplementation(note('buffs'))
    endBattle()
    // The order is part of the contract. A step moved in the teardown fails here, even if
    // everything still gets destroyed.
    expect(order.join(' ')).toBe(
      'leaveFrameTick drag traps buffs resumeFrameTick trainers match startGuide resources pveFunctions',
    )
    expect([ticker.isStop, ticker.speed, StatePVEPlayBoss.bossEnterIng]).toEqual([false, 1, false])
    pass(1000)
    // The ticker runs on, but the battle's loop no longer gets any ticks from it. The phase keeps
    // its last value, as ending a battle does not switch the state.
    expect([loop.ticks, states.getState()]).toEqual([0, BattleState.boss])
  })
})

it.each([
  [true, 1],
  [false, 0],
])('leaving, while a battle is shown (%s), stops the frame tick %d times', (isShown, times) => {
  startBattle()
  // For the second case the battle is over before the state changes, so there is no frame tick
  // left to stop.
  if (!isShown) endBattle()
  watch(outside, 'isInBattle').mockReturnValue(isShown)
  const stopped = watch(outside, 'stopFrameTick')
  states.switchState(BattleState.end)
  expect(stopped).toHaveBeenCalledTimes(times)
})
