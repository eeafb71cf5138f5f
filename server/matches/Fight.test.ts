import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import type { Codec, Given } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { FightType } from '@/modules/battle/base/fightTypes'
import { MonsterType } from '@/modules/battle/base/monster/monsterKinds'
import { FightEndReason, fight, PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { Accounts } from '../accounts'
import '../messages'
import { runTimers } from '../time'
import { mapOf } from '../wire'
import { Fight } from './Fight'
import { GREAT_BOSS, GreatBoss } from './GreatBoss'
import type { Match, Seat } from './Match'
import { type Mode, modes } from './Mode'
import { keepScene } from './scenes'

// The fight server's rules, with clients that say only what a case needs.

const time = new TestTime()
const home = mkdtempSync(join(tmpdir(), 'fight-'))
const accounts = new Accounts(join(home, 'accounts.json'))
afterAll(() => accounts.close().then(() => rmSync(home, { recursive: true })))

const [HOME, AWAY] = [0, 1]
const monster = (at: number, number = 1) => 20_000 + 1000 * (at + 1) + number
const whole = <T>(codec: Codec<T>, content: Given<T>): T => codec.decode(codec.encode(content))

let begun = 0

/** So many players have loaded. */
function begin(fightType: number = FightType.ladder, end?: Mode['end'], teams?: Seat['teams'], ready = 2) {
  modes.set(fightType, { fightType, end, refund: () => {}, settle: () => ({}) })
  const seats = ['1', '2'].map(id => ({ fighter: { id, heroes: [] as unknown }, token: id, teams }) as Seat)
  const match: Match = { fightType, netMod: 2, seeds: [++begun], seats, isTold: true, seen: 0, wave: 0 }
  return play(match, ready)
}

function play(match: Match, ready = 2) {
  const { seats } = match
  const running = new Fight(accounts.world(1), match)
  const posts = seats.map(seat => running.postOf(seat))
  const heard: { at: number; id: number; content: any }[] = []
  for (const post of posts)
    running.attendance.connect(post, {
      send: ({ id }, content) => void heard.push({ at: post.at, id, content }),
    })
  for (const post of posts.slice(0, ready)) running.ready(post)

  function hit(
    from: number,
    credited: number,
    gid: number,
    dropBlood: number,
    monsterType = 1,
    maxBlood = 100,
  ): void {
    const drops = { monsterBlood: mapOf([[gid, { dropBlood, maxBlood, monsterType }]]) }
    const monsterBlood = mapOf([
      [posts[credited].roleID, { monsterBlood: mapOf([[posts[0].roleID, drops]]) }],
    ])
    running.damage(posts[from], whole(fight.Fight_Monster_Blood_SYNC.request, { monsterBlood }))
  }
  function arrive(from: number, loser: number, monsterGid: number, dropBlood = 1, maxBlood = 3): void {
    const playerBlood = mapOf([[posts[loser].roleID, { dropBlood, maxBlood }]])
    running.arrivals.take(
      posts[from],
      whole(fight.Fight_Player_Blood_SYNC.request, { playerBlood, monsterGid }),
    )
  }
  function endWave(at: number, round: number): void {
    const data = { fightRoleInfo: mapOf([[posts[at].roleID, { round }]]) }
    running.waves.takeEnd(posts[at], whole(fight.Fight_Report_Phase_Result_To_Fight.request, { data }).data)
  }
  /** Time passes, in which these clients run. */
  function pass(ms: number, playing = [HOME, AWAY]): void {
    for (let left = ms; left > 0; left -= 200) {
      time.skip(200)
      for (const at of playing) running.damage(posts[at], whole(fight.Fight_Monster_Blood_SYNC.request, {}))
      runTimers()
    }
  }
  const told = ({ id }: { id: number }) =>
    heard.filter(one => one.id === id && one.at === HOME).map(one => one.content)
  return { running, match, hit, arrive, endWave, pass, told, won: () => seats.map(({ isWon }) => isWon) }
}

type Table = ReturnType<typeof begin>

/** A monster comes through, and both partners see it. */
const seeArrival = ({ arrive }: Table): void => {
  for (const from of [HOME, AWAY]) arrive(from, AWAY, monster(AWAY))
}

/** A new process finds the match in the data file, and a client comes back. */
function restart({ match }: Table): Table {
  const next = play(JSON.parse(JSON.stringify(match)))
  next.running.attendance.restored(next.running.postOf(next.match.seats[HOME]))
  return next
}

test('hits and arrivals that both clients report count once, and a dead monster costs nothing', () => {
  const { match, hit, arrive } = begin()
  for (const from of [HOME, AWAY]) {
    hit(from, HOME, monster(HOME), 60)
    hit(from, HOME, monster(HOME, 2), 100)
  }
  for (const from of [HOME, AWAY, HOME])
    for (const number of [1, 2]) arrive(from, HOME, monster(HOME, number))
  expect(match.fight!.lives).toEqual([2, null])
})

test.each<[string, (table: Table) => void, boolean[]]>([
  [
    'more lives',
    ({ arrive }) => [arrive(HOME, HOME, monster(HOME), 4), arrive(AWAY, AWAY, monster(AWAY), 3)],
    [false, true],
  ],
  [
    'less left of the monster',
    ({ hit, arrive }) => {
      for (const at of [HOME, AWAY]) {
        hit(at, at, monster(at), 10 + at)
        arrive(at, at, monster(at), 3)
      }
    },
    [false, true],
  ],
  ['home', ({ arrive }) => [AWAY, HOME].map(at => arrive(at, at, monster(at), 3)), [true, false]],
])('of two who fall together, %s wins', (_, fall, won) => {
  const table = begin()
  fall(table)
  table.pass(600)
  expect(table.won()).toEqual(won)
})

test('no partner ends a battle by saying it a hundred times', () => {
  const { arrive, pass, won } = begin(FightType.cooperation)
  pass(8200)
  for (let count = 0; count <= 100; count++) arrive(AWAY, AWAY, monster(AWAY, 1 + (count % 100)))
  pass(200)
  expect(won()).toEqual([undefined, undefined])
})

test('who stays away loses the lives that the other client has seen lost since, and none that they have seen kept', () => {
  const { match, arrive, pass } = begin()
  const lives = () => match.fight!.lives[AWAY]
  pass(8000)
  arrive(HOME, AWAY, monster(AWAY))
  pass(2000)
  pass(2000, [HOME])
  for (const number of [2, 3]) arrive(HOME, AWAY, monster(AWAY, number))
  pass(12_000, [HOME])
  expect(lives()).toBe(null)
  pass(2000, [HOME])
  expect(lives()).toBe(1)
})

test('a rival whose line is cut for a moment loses only the lives that their own client has seen lost', () => {
  const { running, match, hit, arrive, pass } = begin()
  pass(8000)
  pass(8000, [HOME])
  for (const number of [1, 2, 3]) arrive(HOME, AWAY, monster(AWAY, number))
  pass(1000, [HOME])
  // All that the client has said meanwhile comes at once.
  for (let pulse = 0; pulse < 45; pulse++) hit(AWAY, AWAY, monster(AWAY, 9), 0)
  arrive(AWAY, AWAY, monster(AWAY, 1))
  const [home, away] = match.seats.map(seat => running.postOf(seat))
  running.attendance.takeScene(
    home,
    whole(fight.Fight_Scene_SYNC.request, { roleID: away.roleID, scene: {} }),
  )
  running.attendance.restored(away)
  pass(12_000)
  expect(match.fight!.lives).toEqual([null, 2])
})

test('a rival who keeps the scene to themselves keeps nobody out: the last one that is kept serves', () => {
  const { running, match, arrive, pass } = begin()
  const away = running.postOf(match.seats[AWAY])
  pass(8000)
  pass(8000, [HOME])
  running.attendance.connect(away, away.line)
  running.ready(away)
  for (const number of [1, 2, 3]) arrive(HOME, AWAY, monster(AWAY, number))
  pass(6000, [HOME])
  running.attendance.restored(away)
  expect([match.fight!.lives, away.presence]).toEqual([[null, null], 'playing'])
})

test('an arrival that a partner was away for does not end the battle when they are away again, minutes later', () => {
  const { running, match, arrive, pass, won } = begin(FightType.cooperation)
  const [home, away] = match.seats.map(seat => running.postOf(seat))
  pass(10_000)
  pass(8000, [HOME])
  arrive(HOME, HOME, monster(HOME))
  pass(200)
  running.attendance.takeScene(
    home,
    whole(fight.Fight_Scene_SYNC.request, { roleID: away.roleID, scene: {} }),
  )
  running.attendance.restored(away)
  pass(60_000)
  pass(20_000, [HOME])
  expect(won()).toEqual([undefined, undefined])
  arrive(HOME, HOME, monster(HOME, 2))
  expect(won()).toEqual([false, false])
})

test('while a player loads the battle anew, the other one does not end it by a word', () => {
  const { running, match, arrive, pass, won } = begin(FightType.cooperation)
  const away = running.postOf(match.seats[AWAY])
  pass(10_000)
  running.attendance.connect(away, away.line)
  arrive(HOME, HOME, monster(HOME))
  pass(25_000, [HOME])
  expect(won()).toEqual([undefined, undefined])
  pass(6000, [HOME])
  expect(won()).toEqual([false, false])
})

test('who still loads when their partner says that all is lost has not lost', () => {
  const { running, match, arrive, pass, told, won } = begin(FightType.cooperation, {}, undefined, 0)
  running.ready(running.postOf(match.seats[AWAY]))
  pass(31_000, [AWAY])
  arrive(AWAY, AWAY, monster(AWAY))
  pass(20_000, [AWAY])
  expect(won()).toEqual([undefined, undefined])
  pass(12_000, [AWAY])
  expect([won()[AWAY], told(fight.Fight_FightEnd)]).toMatchObject([
    false,
    [{ reason: FightEndReason.calledOff }],
  ])
})

test.each<[string, (table: Table) => void, (number | null)[]]>([
  [
    'its own monster costs the rival lives',
    ({ arrive }) => arrive(HOME, AWAY, monster(HOME), 3),
    [null, null],
  ],
  ['the rival has run out of waves', ({ arrive }) => arrive(HOME, AWAY, 0, 3), [null, null]],
  ['it has a hundred lives', ({ arrive }) => arrive(HOME, HOME, monster(HOME), 1, 100), [2, null]],
  [
    'it is a minute ahead, and has seen the rival fall',
    ({ hit, arrive }) => {
      for (let pulse = 0; pulse < 300; pulse++) hit(HOME, HOME, monster(HOME), 0)
      arrive(HOME, AWAY, monster(AWAY), 3)
    },
    [null, null],
  ],
  [
    'the monsters of a rival who is late have come at once',
    ({ arrive, pass }) => {
      pass(2000, [HOME])
      for (const number of [1, 2, 3]) arrive(HOME, AWAY, monster(AWAY, number))
    },
    [null, null],
  ],
  [
    "the rival's monsters are beyond all strength",
    ({ hit, arrive }) => {
      hit(HOME, HOME, monster(AWAY), -(10 ** 9))
      hit(AWAY, AWAY, monster(AWAY), 100)
      arrive(AWAY, AWAY, monster(AWAY))
    },
    [null, null],
  ],
])('a client is not believed that %s', (_, lie, lives) => {
  const table = begin()
  lie(table)
  table.pass(2000)
  expect([table.match.fight!.lives, table.told(fight.Fight_Replace)]).toEqual([lives, []])
})

test('after a restart no monster costs a second life, and a fall is still judged', () => {
  const first = begin()
  first.arrive(HOME, HOME, monster(HOME))
  const second = restart(first)
  for (const number of [1, 2]) second.arrive(HOME, HOME, monster(HOME, number))
  expect(second.match.fight!.lives).toEqual([1, null])
  second.arrive(HOME, HOME, monster(HOME, 3))
  const third = restart(second)
  third.pass(200)
  expect(third.won()).toEqual([false, true])
})

test('a battle against the clock loses no time while the server is gone', () => {
  const first = begin(FightType.unionWarBoss, { seconds: 180 })
  first.pass(100_000)
  const since = clock.date() / 1000
  time.skip(100_000)
  Object.assign(accounts.pause, { since, until: since + 100 })
  const second = restart(first)
  Object.assign(accounts.pause, { since, until: since })
  second.pass(70_000)
  expect(second.won()).toEqual([undefined, undefined])
  second.pass(20_000)
  expect(second.won()).toEqual([false, false])
})

test('who is killed again after both players were away counts once', () => {
  const first = begin(FightType.huntingRace, { byLives: true })
  first.hit(HOME, HOME, monster(HOME), 100)
  const second = restart(first)
  second.hit(HOME, HOME, monster(HOME), 100)
  expect(second.match.fight!.kills).toEqual({ [MonsterType.normal]: 1 })
})

test('a duel is lost for who has been away for ten minutes, though their rival goes on as if nothing could end it', () => {
  const { pass, won } = begin()
  pass(9 * 60_000, [HOME])
  expect(won()).toEqual([undefined, undefined])
  pass(70_000, [HOME])
  expect(won()).toEqual([true, false])
})

/** What the home player gets who comes back, after their partner has told these scenes. */
function sceneAfter(...scenes: readonly Given<PTCL_T_SceneInfo>[]): PTCL_T_SceneInfo {
  const { running, match, hit, pass, told } = begin(FightType.cooperation)
  const [home, away] = match.seats.map(seat => running.postOf(seat))
  for (const [at, scene] of scenes.entries()) {
    if (at === scenes.length - 1) {
      pass(6000, [AWAY])
      hit(HOME, HOME, monster(HOME), 0)
    }
    running.attendance.takeScene(away, whole(fight.Fight_Scene_SYNC.request, { roleID: home.roleID, scene }))
  }
  return told(fight.Fight_Scene_SYNC)[0]
}

test.each([1_000_000, -1])(
  'who comes back gets no scene of wave %s, but the last one that could be true',
  wave => {
    const scene = sceneAfter({ wave: 0, sceneTime: 7 }, { wave, sceneTime: 8 })
    expect(scene).toMatchObject({ wave: 0, sceneTime: 7 })
  },
)

test("a partner's part of a great boss is what their heroes have done to it, whatever the other one makes up", () => {
  const { running, match, hit, pass } = begin(FightType.unionWarBoss, { bossHp: () => 10 ** 7 })
  const strike = (from: number, credited: number, drop: number): void =>
    hit(from, credited, GREAT_BOSS, drop, MonsterType.unionBoss)
  const parts = () => new GreatBoss(match, 10 ** 7).harm
  pass(31_000)
  for (const from of [HOME, AWAY]) strike(from, HOME, 500)
  expect(parts()).toEqual([500, 0])
  strike(AWAY, AWAY, 300)
  running.giveUp(running.postOf(match.seats[AWAY]))
  // A robot goes on in their place.
  strike(HOME, AWAY, 200)
  expect(parts()).toEqual([700, 300])
  const lie = begin(FightType.unionWarBoss, { bossHp: () => 10_000 })
  lie.hit(HOME, HOME, GREAT_BOSS, 700, MonsterType.unionBoss)
  lie.hit(AWAY, AWAY, GREAT_BOSS, 10 ** 9, MonsterType.unionBoss)
  lie.pass(2000)
  expect(new GreatBoss(lie.match, 10_000).harm).toEqual([700, 9300])
})

test('who gives up before the other is there, or as soon as they are, costs them nothing', () => {
  const giveUp = (fightType: number, isReady: boolean) => {
    const { running, match, told, won } = begin(fightType, undefined, undefined, isReady ? 2 : 1)
    running.giveUp(running.postOf(match.seats[AWAY]))
    return [told(fight.Fight_FightEnd)[0].reason, won()[HOME]]
  }
  expect(giveUp(FightType.ladder, false)).toEqual([FightEndReason.calledOff, undefined])
  expect(giveUp(FightType.mythicPlus, true)).toEqual([FightEndReason.calledOff, false])
  expect(giveUp(FightType.ladder, true)).toEqual([FightEndReason.givenUp, true])
})

test('who is slow to load keeps nobody waiting, and only then has their time', () => {
  const [alone, waited] = [0, 1].map(ready => begin(FightType.cooperation, undefined, undefined, ready))
  for (const { pass } of [alone, waited]) pass(31_000, [])
  expect([alone.match.fight, waited.match.fight]).toEqual([undefined, expect.anything()])
  const withTeams = begin(FightType.goldLeague, {}, { 4: [], 5: [], 6: [] }, 1)
  const hasBegun = [31_000, 31_000].map(ms => {
    withTeams.pass(ms, [])
    return !!withTeams.match.fight
  })
  expect(hasBegun).toEqual([false, true])
  alone.pass(150_000, [])
  expect(alone.told(fight.Fight_FightEnd)).toMatchObject([{ reason: FightEndReason.calledOff }])
})

test('who leaves a partner later has lost alone: a robot takes their place, and is not hurried off by a late word', () => {
  const { running, match, hit, arrive, pass, told, won } = begin(FightType.cooperation)
  pass(61_000)
  running.giveUp(running.postOf(match.seats[AWAY]))
  hit(AWAY, AWAY, monster(AWAY), 1)
  pass(6000, [HOME])
  expect([won(), told(fight.Fight_Replace).length]).toEqual([[undefined, false], 1])
  const again = restart({ match } as Table)
  expect(again.won()).toEqual([undefined, false])
  arrive(HOME, HOME, monster(HOME))
  expect([won(), match.seats.map(({ hasLeft }) => hasLeft)]).toEqual([
    [false, false],
    [false, true],
  ])
})

test.each([
  ['is lost for both after ten minutes', true, 10, FightEndReason.bothLose, false],
  ['has never been, if neither has seen it begin', false, 1, FightEndReason.calledOff, undefined],
])('a fight that both have left %s', (_, isSeen, minutes, reason, isWon) => {
  const { match, pass, told, won } = begin()
  if (isSeen) keepScene(accounts.world(1), match, new PTCL_T_SceneInfo())
  pass(minutes * 60_000 - 10_000, [])
  expect(won()).toEqual([undefined, undefined])
  pass(20_000, [])
  expect([won(), told(fight.Fight_FightEnd)]).toMatchObject([[isWon, isWon], [{ reason }]])
})

test.each<[string, Mode['end'], (table: Table) => void, boolean | undefined]>([
  ['lose at the first loss', {}, seeArrival, false],
  ['who play by lives go on', { byLives: true }, seeArrival, undefined],
  [
    'play on if only one has seen them lose',
    {},
    ({ arrive }) => arrive(AWAY, AWAY, monster(AWAY)),
    undefined,
  ],
  [
    'win after the last wave',
    {},
    ({ match, arrive }) => {
      match.wave = 79
      arrive(HOME, HOME, 0, 3)
    },
    true,
  ],
  [
    'win after the last wave, however many arrivals one of them has denied',
    {},
    ({ match, arrive }) => {
      match.wave = 79
      for (let number = 1; number <= 150; number++) arrive(HOME, HOME, monster(HOME, number))
      arrive(HOME, HOME, 0, 3)
    },
    true,
  ],
  [
    'have not won by saying that there are no more waves',
    {},
    ({ arrive }) => [HOME, AWAY].map(from => arrive(from, from, 0, 3)),
    false,
  ],
  [
    'are not stopped by one who says that the time is up',
    {},
    ({ arrive }) => arrive(HOME, HOME, 0, 3),
    undefined,
  ],
  [
    'who leave their boss alive lose',
    { bossHp: () => 30 },
    ({ arrive }) => [HOME, AWAY].map(from => arrive(from, from, 0, 3)),
    false,
  ],
  ['lose when the time is up', { seconds: 6 }, () => {}, false],
  [
    'win when the rest of the boss is gone',
    { bossHp: () => 30 },
    ({ hit }) => [HOME, AWAY].map(at => hit(at, at, GREAT_BOSS, 15, MonsterType.unionBoss)),
    true,
  ],
])('partners %s', (_, end, play, isWon) => {
  const table = begin(FightType.cooperation, end)
  play(table)
  table.pass(8000)
  expect(table.won()).toEqual([isWon, isWon])
})

test.each([FightType.ladder, FightType.cooperation])(
  'a wave whose end neither client sees ends all the same (%i), unless nobody plays',
  fightType => {
    const { match, endWave, pass, told } = begin(fightType)
    pass(60_000)
    for (const at of [HOME, AWAY]) endWave(at, 1)
    pass(230_000)
    expect(match.wave).toBe(1)
    pass(20_000)
    expect(told(fight.Fight_Round_Sync)).toEqual([{ round: 1 }, { round: 2 }])
    pass(300_000, [])
    expect(match.wave).toBe(2)
  },
)

const boss = (at: number) => 10_000 + 1000 * (at + 1) + 1

test.each<[string, (table: Table) => void]>([
  ['has lost their boss', ({ hit }) => hit(AWAY, AWAY, boss(AWAY), 100)],
  ['is through with their boss', ({ arrive }) => arrive(AWAY, AWAY, boss(AWAY))],
  ['has seen the end', ({ endWave }) => endWave(AWAY, 1)],
  ['is away', ({ pass }) => pass(8000, [HOME])],
])('a player ends the wave for a rival only when that one %s', (_, happens) => {
  const table = begin()
  const { match, hit, endWave, pass } = table
  endWave(HOME, 1)
  hit(HOME, HOME, boss(AWAY), 100)
  hit(HOME, HOME, boss(HOME), 100)
  pass(1000)
  expect(match.wave).toBe(0)
  happens(table)
  pass(200)
  expect(match.wave).toBe(1)
})

test('with three teams each round takes an unused one, the late get one chosen, and two rounds win', () => {
  const { running, match, arrive, pass, told, won } = begin(FightType.goldLeague, {}, { 4: [], 5: [], 6: [] })
  for (const [round, loser] of [AWAY, HOME, AWAY].entries()) {
    expect([won(), running.rounds!.mayChoose(match.seats[HOME], 4)]).toEqual([[undefined, undefined], !round])
    running.rounds!.choose(match.seats[HOME], 4 + round)
    pass(21_000)
    expect(told(fight.Fight_FightStart)).toHaveLength(round + 1)
    // The same monster again: ids repeat in every round.
    arrive(loser, loser, monster(loser), 3)
    pass(6000)
  }
  expect([won(), told(fight.Fight_FightSingleEnd).map(({ round }) => round)]).toEqual([
    [true, false],
    [1, 2, 3],
  ])
})

test('a rival who comes back all the time lengthens no choice of teams', () => {
  const teams = Object.fromEntries([81, 82, 83].map(id => [id, [] as Seat['fighter']['heroes']]))
  const { running, match } = begin(FightType.kingsLeague, undefined, teams)
  for (let second = 0; second < 25; second++) {
    time.skip(1000)
    running.attendance.connect(running.posts[AWAY], { send: () => {} })
    running.ready(running.posts[AWAY])
    runTimers()
  }
  expect(match.rounds!.locked).toEqual([81, 81])
})
