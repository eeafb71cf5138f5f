/*
 * Plays battles against a single large boss and checks how they end, what can hurt the boss and
 * whom it strikes. `meetBoss` sets up the battle and hands back the boss; the tests then let time
 * run with `pass` or `until` and read counters on the boss, the players' pieces or spies. The
 * spies sit on shared objects, so they are restored after each test. A spy that must influence the
 * set-up has to be in place before `meetBoss` is called.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import { FightType } from '@/modules/battle/base/fightTypes'
import { CAMPS, Camp, MonsterState, NetMod, Side, TowerState } from '@/modules/battle/base/kinds'
import { PveReconnectControl } from '@/modules/battle/base/net/PveReconnectControl'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { PveRollerControl } from '@/modules/battle/base/pathunit/controls'
import { PvePlayerSkillControl } from '@/modules/battle/base/playerskill/PvePlayerSkillControl'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { outside } from '@/modules/battle/base/seams/outside'
import { transport } from '@/modules/battle/base/seams/transport'
import { VOPveReportControl } from '@/modules/battle/base/vos/VOPveReportControl'
import { SociatyWarBossLevelTableData } from '@/staticdata/guild'
import { playerSkills } from '../../content/gear/playerSkills'
import { Roller } from '../../content/pathUnits'
import { Robot } from '../../content/robots'
import { Awakening } from '../../content/roster/terms'
import { heroes } from '../../content/skeletons/heroes'
import { rowsOf } from '../../server/tables'
import { playerOf, USUAL_DECK, withGear } from '../../tools/battle/setups'
import { build, pass, player, startBattle, until } from './fixture'
import { monsters, spawn } from './monsters'

afterEach(() => vi.restoreAllMocks())

const ALONE = { fightType: FightType.unionWarBoss, netMod: NetMod.robot, campaignId: 827001 }

function meetBoss(more: Partial<BattleSetup> = {}) {
  startBattle(ALONE)
  // The boss comes from the first table row and starts with all its hit points, so damage counts
  // up from 0. The table is read after a first start, and the second start brings the boss in.
  const { bossID, bossLevel, maxHP } = rowsOf(SociatyWarBossLevelTableData)[0]
  startBattle({ ...ALONE, boss: { bossID, bossLevel, bossHP: maxHP, bossMaxHP: maxHP }, ...more })
  // With `addMonster` replaced, the list is empty and this is undefined, so such a test must not
  // use the result.
  return monsters().getBOMonstersDic().list[0]
}

test('a battle alone against a boss that could not be set up ends, once', () => {
  const lose = vi.spyOn(PveActionControl.getInstance(), 'playerBloodChange').mockImplementation(() => {})
  startBattle({ fightType: FightType.unionWarBoss, netMod: NetMod.robot })
  pass(1000)
  expect(lose).toHaveBeenCalledOnce()
})

test('a boss that could not be placed is not reported as beaten', () => {
  vi.spyOn(monsters(), 'addMonster').mockReturnValue(undefined)
  meetBoss()
  const report = VOPveReportControl.getInstance().getReportInfo()
  expect(report?.fightRoleInfo.values[0].sociatyWarBoss.values[0].totalDecHP.toNumber()).toBe(0)
})

test('a boss that falls while the line is cut ends the battle as soon as that can be told', () => {
  const told = vi.spyOn(transport, 'reportResult')
  const isLoggedIn = vi.spyOn(outside, 'isLoggedIn').mockReturnValue(false)
  const { voRole } = meetBoss()
  // Takes exactly the hit points that are left, so the boss falls while `isLoggedIn` still answers
  // false. The result must be held back for that second and go out within 100 ms of the login,
  // once in total.
  voRole.reduceHp(voRole.hp_really, 1)
  pass(1000)
  expect(told).not.toHaveBeenCalled()
  isLoggedIn.mockReturnValue(true)
  pass(100)
  expect(told).toHaveBeenCalledOnce()
})

test('a monster that gets past both partners costs no lives, and ends nothing', () => {
  const told = vi.spyOn(transport, 'reportResult')
  meetBoss()
  spawn({ id: 201, distance: 5000 })
  pass(1000)
  // The size of 1 is the boss alone: the monster spawned at 5000 is gone, yet the three lives
  // remain and no result has been reported.
  expect([monsters().getBOMonstersDic().size, player(1).hp, told.mock.calls]).toEqual([1, 3, []])
})

test.each([Side.home, Side.away])(
  "a player's mines and boulders reach it from either side (%d)",
  homeaway => {
    const own = withGear(playerOf('1', USUAL_DECK), { pveFunctions: [playerSkills.minefield.id] })
    const { voRole: boss } = meetBoss({ homeaway, players: [own, playerOf('2', USUAL_DECK)] })
    const piece = build(1, USUAL_DECK[0], 1)
    // The piece is needed as the sender of the boulder. With its own skills on, its hits would mix
    // with those counted below.
    piece.setAllSkillEnable(false)
    pass(playerSkills.minefield.seconds * 1000 + 100)
    PlayerActions.getInstance().act({ type: 'playerSkill', camp: 1 })
    pass(1000)
    // `hitNums` keeps adding up, so it is read before the boulder is sent: eight hits by the
    // mines, and the ninth is the boulder's.
    const byMines = boss.hitNums
    PveRollerControl.getInstance().send(piece.voRole, Roller.boulder)
    pass(10_000)
    expect([byMines, boss.hitNums]).toEqual([8, 9])
  },
)

test.each([Side.home, Side.away])('traps that a hero throws reach it from either side (%d)', homeaway => {
  const heroID = heroes.sprout.id
  const own = { ...playerOf('1', []), heroes: [{ heroID, level: Awakening.second }] }
  const { voRole: boss } = meetBoss({ homeaway, players: [own, playerOf('2', USUAL_DECK)] })
  build(1, heroID, 1)
  until(() => boss.trapNum > 1, 40_000)
})

test('all that rains on the path strikes it at once', () => {
  const heroID = heroes.prankster.id
  const { voRole: boss } = meetBoss({ players: [playerOf('1', [heroID]), playerOf('2', USUAL_DECK)] })
  build(1, heroID, 1)
  let before = 0
  const struckSince = () => boss.hitNums - before
  // `before` moves up at every check, so three hits must land between two neighbouring checks;
  // three spread over a longer time do not count. The comparison has to come before the update, or
  // the difference would be 0 each time.
  until(() => {
    const isStruckByAll = struckSince() >= 3
    before = boss.hitNums
    return isStruckByAll
  }, 30_000)
})

test.each([
  ['both boards of partners', USUAL_DECK, [1, 2]],
  ['the board of who fights alone', [], [1]],
] as const)('it strikes %s', (_, otherDeck, wanted) => {
  meetBoss({ players: [playerOf('1', USUAL_DECK), playerOf('2', otherDeck)] })
  // A camp with an empty deck gets no piece, so in the second case camp 1 alone can show up in the
  // result.
  const pieces = CAMPS.filter(camp => player(camp).m_heroList.length).map(camp =>
    build(camp, USUAL_DECK[0], 1),
  )
  const struck = new Set<number>()
  for (let seconds = 0; seconds < 90; seconds++) {
    pass(1000)
    // The state is sampled once a second, so a lock is noticed if it still holds at the end of a
    // second. The set keeps a camp once however often it is struck.
    for (const piece of pieces) if (piece.stateType === TowerState.locked) struck.add(piece.voRole.campId)
  }
  expect([...struck].sort()).toEqual(wanted)
})

test("a robot at the player's side uses its skill on it", () => {
  const mate = withGear(playerOf('2', USUAL_DECK, Robot.hard), { pveFunctions: [playerSkills.minefield.id] })
  meetBoss({ players: [playerOf('1', USUAL_DECK), mate] })
  // Waits until the minefield is ready and leaves the robot ten more seconds to use it by itself;
  // nothing here acts on its behalf.
  pass(playerSkills.minefield.seconds * 1000 + 10_000)
  expect(PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(Camp.other)?.voRole.useNum).toBe(1)
})

test('a boss stands where it stood when its battle is taken up again', () => {
  meetBoss()
  pass(1000)
  const reconnect = PveReconnectControl.getInstance()
  // The scene is collected from the running battle and fed straight back. A list with exactly one
  // idle entry shows that the boss is neither doubled nor sent walking.
  reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
  expect(
    monsters()
      .getBOMonstersDic()
      .list.map(({ stateType }) => stateType),
  ).toEqual([MonsterState.idle])
})
