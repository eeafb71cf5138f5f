import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import type { Codec, Given, Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { FightType } from '@/modules/battle/base/fightTypes'
import { MonsterKind, MonsterType } from '@/modules/battle/base/monster/monsterKinds'
import { MonsterInfoAction, reduceOnWire } from '@/modules/battle/base/net/monsterInfo'
import { EffectRecord } from '@/modules/battle/base/skilleffect/effectRecordTypes'
import {
  FightEndReason,
  fight,
  PTCL_T_Notice_Other_Effect_Struct,
  PTCL_T_SceneInfo,
} from '@/modules/protocol/fight'
import { bosses } from '../../content/skeletons/bosses'
import { monsters } from '../../content/skeletons/monsters'
import { Accounts } from '../accounts'
import '../messages'
import { runTimers } from '../time'
import { int64Of, mapOf } from '../wire'
import { Fight } from './Fight'
import { GreatBoss } from './GreatBoss'
import type { Match, Seat } from './Match'
import { type Mode, modes } from './Mode'
import {
  bossOfWave,
  GREAT_BOSS,
  hasWatched,
  killsOf,
  LEAST_WALK_MS,
  MOST_WAITING_MS,
  MOST_WAVE_MS,
  monstersOfWave,
  mostWaves,
  USUAL_WAVE_MS,
} from './possible'
import { keepScene, keptScene } from './scenes'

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

test("a partner's word is kept only as far as it is about the players of the battle", () => {
  const { running } = begin(FightType.cooperation)
  const [home] = running.posts
  const named = [home.roleID, ...Array.from({ length: 3000 }, (_, at) => int64Of(at + 100))]
  const playerBlood = mapOf(named.map(roleID => [roleID, { dropBlood: 1, maxBlood: 3 }]))
  const told = whole(fight.Fight_Player_Blood_SYNC.request, { playerBlood, monsterGid: monster(HOME) })
  running.arrivals.take(home, told)
  expect(home.words.map(word => word.told.playerBlood.keys)).toEqual([[home.roleID]])
})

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
  pass(LEAST_WALK_MS + 200)
  for (let count = 0; count <= 100; count++) arrive(AWAY, AWAY, monster(AWAY, 1 + (count % 100)))
  pass(200)
  expect(won()).toEqual([undefined, undefined])
})

test('who loads slowly and then says too much makes no race last longer than it has', () => {
  const { running, match, hit, pass } = begin(FightType.mythicPlus, undefined, undefined, 1)
  time.skip(15_000)
  running.ready(running.posts[AWAY])
  pass(10_000)
  for (let count = 0; count < 100; count++) hit(AWAY, AWAY, monster(AWAY), 0)
  running.ending.end([])
  running.ending.settle()
  expect(match.seats[AWAY].playedSeconds).toBe(10)
})

test('who stays away loses the lives that the other client has seen lost since, and none that they have seen kept', () => {
  const { match, arrive, pass } = begin()
  const lives = () => match.fight!.lives[AWAY]
  pass(LEAST_WALK_MS)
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
  pass(LEAST_WALK_MS)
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
  pass(LEAST_WALK_MS)
  pass(8000, [HOME])
  running.attendance.connect(away, away.line)
  running.ready(away)
  for (const number of [1, 2, 3]) arrive(HOME, AWAY, monster(AWAY, number))
  pass(6000, [HOME])
  running.attendance.restored(away)
  expect([match.fight!.lives, away.presence]).toEqual([[null, null], 'playing'])
})

test('nobody who comes back gets an emptied board by the other client', () => {
  const { running, match, pass, told } = begin()
  const [home, away] = running.posts
  const show = (post: typeof home, levels: number[]): void => {
    const towerInfo = levels.map(mixLevel => ({ roleIdentity: HOME + 1, heroID: 101, mixLevel }))
    const scene = { roleID: home.roleID, scene: { wave: match.wave, sceneTime: post.at, towerInfo } }
    running.attendance.takeScene(post, whole(fight.Fight_Scene_SYNC.request, scene))
  }
  const comeBackTo = (levels: number[]): number[] => {
    show(home, [3, 3, 2])
    pass(6000, [AWAY])
    running.attendance.comeBack(home)
    show(away, levels)
    running.attendance.restored(home)
    const { sceneTime, towerInfo } = told(fight.Fight_Scene_SYNC).at(-1)
    // The battle itself has gone on.
    expect(sceneTime).toBe(AWAY)
    return towerInfo.map(({ mixLevel }: { mixLevel: number }) => mixLevel)
  }
  // A robot has merged two.
  expect([comeBackTo([1]), comeBackTo([4, 2])]).toEqual([
    [3, 3, 2],
    [4, 2],
  ])
})

test('nobody who comes back finds summons dear by a word of the other client', () => {
  const { running, match, pass, told } = begin(FightType.cooperation)
  const [home, away] = running.posts
  const show = (post: typeof home, buildNum: number): void => {
    const scene = { wave: match.wave, playerInfo: [{ roleIdentity: HOME + 1, buildNum }] }
    running.attendance.takeScene(post, whole(fight.Fight_Scene_SYNC.request, { roleID: home.roleID, scene }))
  }
  const comeBackTo = (summons: number): number => {
    show(home, 10)
    pass(6000, [AWAY])
    running.attendance.comeBack(home)
    show(away, summons)
    running.attendance.restored(home)
    return told(fight.Fight_Scene_SYNC).at(-1).playerInfo[0].buildNum
  }
  expect([comeBackTo(500), comeBackTo(13)]).toEqual([10, 13])
})

test('a battle is kept as one of the two tells it, though the other is silent, or tells of its beginning', () => {
  const { running, match, pass } = begin(FightType.cooperation)
  const [silent, honest] = match.seats.map(seat => running.postOf(seat))
  const show = (post: typeof silent, wave: number): void =>
    running.attendance.takeScene(post, whole(fight.Fight_Scene_SYNC.request, { scene: { wave } }))
  honest.line = { send: ({ id }) => id === fight.Fight_Help_Scene_SYNC.id && show(honest, match.wave) }
  match.wave = 50
  pass(12_000)
  show(silent, 0)
  expect(keptScene(accounts.world(1), match).wave).toBe(50)
})

test('a battle that both have left keeps no monsters', () => {
  const { running, hit, pass } = begin(FightType.cooperation)
  hit(HOME, HOME, monster(HOME), 1)
  pass(10_000, [AWAY])
  expect(running.monsters.blood.size).toBe(1)
  pass(10_000, [])
  expect(running.monsters.blood.size).toBe(0)
})

test('a rival steals no energy at the first moment, and later no more than the waves allow', () => {
  const { running, match, pass, told } = begin()
  const steal = (amount: number) =>
    running.relay.effects(running.postOf(match.seats[AWAY]), [
      whole(PTCL_T_Notice_Other_Effect_Struct, { type: EffectRecord.stolenEnergy, paramIntVec: [amount, 0] }),
    ])
  steal(20)
  pass(20_000)
  for (const amount of [80, 1_000_000, 80, 80]) steal(amount)
  match.wave++
  steal(80)
  const heard = told(fight.Fight_Notice_Other_Effect_SYNC).flatMap(({ effectVec }) => effectVec)
  expect(heard.map(({ paramIntVec }) => paramIntVec[0])).toEqual([80, 80, 80])
})

test.each([
  [FightType.ladder, 10],
  [FightType.cooperation, 0],
])('in fight type %i the other one hexes at most %i squares in the first wave', (fightType, most) => {
  const { running, match, told } = begin(fightType)
  const hex = whole(PTCL_T_Notice_Other_Effect_Struct, { type: EffectRecord.hex, paramIntVec: [1, 1] })
  running.relay.effects(running.postOf(match.seats[AWAY]), Array(100).fill(hex))
  const heard = told(fight.Fight_Notice_Other_Effect_SYNC).flatMap(({ effectVec }) => effectVec)
  expect(heard).toHaveLength(most)
})

test('no partner runs the clock of mythic plus down by monsters that cannot have come', () => {
  const { running, match, told } = begin(FightType.mythicPlus)
  const away = running.postOf(match.seats[AWAY])
  const arrival = whole(PTCL_T_Notice_Other_Effect_Struct, {
    type: EffectRecord.mythicArrival,
    paramIntVec: [2],
  })
  running.relay.effects(away, Array(100).fill(arrival))
  const heard = told(fight.Fight_Notice_Other_Effect_SYNC).flatMap(({ effectVec }) => effectVec)
  expect(heard).toHaveLength(8)
})

test('no partner raises the spirit of a duel match to its last level at once', () => {
  const { running, told } = begin(FightType.duelMatch)
  for (const total of [20, 1_000_000, 40])
    running.relay.effects(running.posts[AWAY], [
      whole(PTCL_T_Notice_Other_Effect_Struct, { type: EffectRecord.duelExperience, paramIntVec: [total] }),
    ])
  const heard = told(fight.Fight_Notice_Other_Effect_SYNC).flatMap(({ effectVec }) => effectVec)
  expect(heard.map(({ paramIntVec }) => paramIntVec[0])).toEqual([20, 40])
})

test('no partner makes the other client believe that a race is won', () => {
  const { running, match, hit, told } = begin(FightType.mythicPlus)
  match.wave = 1
  const tell = (number: number): void =>
    running.relay.effects(running.posts[AWAY], [
      whole(PTCL_T_Notice_Other_Effect_Struct, {
        type: EffectRecord.raceKill,
        paramIntVec: [1, MonsterType.normal, monster(HOME, number)],
      }),
    ])
  for (let number = 1; number <= 100; number++) {
    tell(number)
    hit(AWAY, AWAY, monster(HOME, number), 100)
    tell(number)
  }
  const heard = told(fight.Fight_Notice_Other_Effect_SYNC).flatMap(({ effectVec }) => effectVec)
  expect([heard.length, killsOf(match, MonsterType.normal)]).toEqual([20, 20])
})

test('a rival sends no monsters but those that skills can send, and no more of them', () => {
  const { running, match, told } = begin()
  const send = (...monsterVec: object[]) =>
    running.relay.monsters(
      running.postOf(match.seats[AWAY]),
      whole(fight.Fight_Monster_Info_SYNC.request, { action: MonsterInfoAction.add, monsterVec }),
    )
  const finalReduce = reduceOnWire(0)
  const imp = {
    id: monsters.imp.id,
    type: MonsterKind.trainerKill,
    hp: 45,
    sp: 5,
    roleIdentity: 1,
    finalReduce,
  }
  send(
    imp,
    { ...imp, finalReduce: reduceOnWire(2) },
    { ...imp, hp: 2 ** 31 - 1 },
    { ...imp, hp: 0 },
    { ...imp, sp: -1000 },
    { ...imp, resistDamageChange: 100 },
    { ...imp, id: bosses.jailer.id },
    { ...imp, type: MonsterKind.timeline },
  )
  send({ ...imp, hp: 4 * imp.hp }, { ...imp, roleIdentity: 2 })
  for (let count = 0; count < 100; count++) send(imp)
  const heard = told(fight.Fight_Monster_Info_SYNC).flatMap(({ monsterVec }) => monsterVec)
  for (const monster of heard) expect(monster).toMatchObject(imp)
  expect(heard.length).toBe(3)
})

test.each([
  ['a rival', FightType.ladder, monsters.imp.id, HOME, [3, 15]],
  ['a rival, whose skill takes its time,', FightType.ladder, monsters.octopus.id, HOME, [0, 2]],
  ['a partner, whose skill takes its time,', FightType.cooperation, monsters.octopus.id, HOME, [0, 4]],
  ['a partner, by monsters that only rivals send,', FightType.cooperation, monsters.imp.id, HOME, [0, 0]],
  ['a partner on a path of their own', FightType.duelMatch, monsters.octopus.id, AWAY, [15, 0]],
  ['a partner on the path of another', FightType.duelMatch, monsters.octopus.id, HOME, [0, 0]],
])('%s buries nobody under monsters', (_, fightType, id, at, most) => {
  const { running, match, pass, told } = begin(fightType)
  const monsterVec = Array(500).fill({ id, type: MonsterKind.towerSkill, hp: 1, roleIdentity: at + 1 })
  const content = whole(fight.Fight_Monster_Info_SYNC.request, { action: MonsterInfoAction.add, monsterVec })
  running.relay.monsters(running.postOf(match.seats[AWAY]), content)
  pass(30_000)
  running.relay.monsters(running.postOf(match.seats[AWAY]), content)
  expect(told(fight.Fight_Monster_Info_SYNC).map(({ monsterVec }) => monsterVec.length)).toEqual(most)
})

test.each([
  ['partner', FightType.cooperation, 2],
  ['partner on a path of their own', FightType.mythicPlus, 1],
  ['rival', FightType.ladder, 1],
])('a %s carries each monster within reach back to its start once', (_, fightType, most) => {
  const { running, told } = begin(fightType)
  const monsterVec = [HOME, AWAY].map(at => ({ id: monster(at) }))
  const content = whole(fight.Fight_Monster_Info_SYNC.request, {
    action: MonsterInfoAction.backToBirth,
    monsterVec,
  })
  for (let count = 0; count < 20; count++) running.relay.monsters(running.posts[AWAY], content)
  expect(told(fight.Fight_Monster_Info_SYNC).flatMap(({ monsterVec }) => monsterVec)).toHaveLength(most)
})

test('only who summons next to nothing has watched, however much their partner makes up', () => {
  const { running, match, pass } = begin(FightType.cooperation)
  const summon = (at: number, count: number, isFree = false): void => {
    const told = whole(fight.Fight_Random_Tower_SYNC.request, { randomTower: { isFree } })
    for (let each = 0; each < count; each++) running.relay.summon(running.posts[at], told)
  }
  const watched = () => match.seats.map(seat => hasWatched(match, seat))
  summon(AWAY, 500)
  summon(HOME, 500, true)
  pass(15_000)
  expect(watched()).toEqual([true, false])
  summon(HOME, 8)
  pass(300_000)
  expect(watched()).toEqual([false, false])
})

test('whose made-up summons kill nothing on their own path has watched, too', () => {
  const { match, running, hit, pass } = begin(FightType.huntingRace)
  for (const seat of match.seats) seat.summons = 500
  pass(100_000)
  for (let number = 1; number <= 8; number++) hit(HOME, HOME, monster(HOME, number), 100)
  const watched = running.posts.map(({ seat, at }) =>
    hasWatched(match, seat, running.monsters.killsOnPath(at)),
  )
  expect(watched).toEqual([false, true])
})

test('nobody covers the other board with effects, or has the other page show hundreds at once', () => {
  const { running, match, told } = begin()
  const away = running.postOf(match.seats[AWAY])
  const show = (seat: number): number => {
    const before = told(fight.Fight_Effect_SYNC).length
    const effect = whole(fight.Fight_Effect_SYNC.request, { effectStruct: { roleIdentity: seat + 1 } })
    for (let count = 0; count < 500; count++) running.relay.effect(away, effect)
    return told(fight.Fight_Effect_SYNC).length - before
  }
  expect([show(HOME), show(AWAY)].map(shown => shown > 0 && shown <= 30)).toEqual([true, true])
  expect(show(HOME)).toBe(0)
})

const change = { towerState: mapOf([[3, { state: 1, roleIdentity: AWAY + 1 }]]) }

test.each<[string, keyof typeof fight, object, number]>([
  ['changes the state of their pieces', 'Fight_Tower_State_SYNC', change, 40],
  ['taps emotes', 'Fight_Expression', { type: 0, contentId: 40001 }, 5],
  ['builds anew', 'Fight_Random_Tower_SYNC', { randomTower: { heroID: 101 } }, 200],
  ['merges', 'Fight_Mix_Tower_SYNC', { mixTower: { heroID: 101 } }, 200],
])('who %s without end is heard now and then', (_, name, content, most) => {
  const { running, told } = begin()
  const message = fight[name] as Message & { reply: Codec }
  for (let count = 0; count < 500; count++) running.relay.pass(running.posts[AWAY], message, content)
  expect(told(message)).toHaveLength(most)
})

test.each<[string, Partial<PTCL_T_Notice_Other_Effect_Struct>, number]>([
  ['coins roll', { type: EffectRecord.ingotRoller }, 60],
  ['pieces get buffs, many at once', { type: EffectRecord.buffs, buffVec: Array(20).fill(1) }, 3],
  ['two pieces change places', { type: EffectRecord.swap, buffVec: [1, 2] }, 60],
  ['things happen that there are not', { type: 999 }, 0],
])('who says without end that %s is heard now and then', (_, effect, most) => {
  const { running, told } = begin()
  for (let count = 0; count < 500; count++)
    running.relay.effects(running.posts[AWAY], [whole(PTCL_T_Notice_Other_Effect_Struct, effect)])
  expect(told(fight.Fight_Notice_Other_Effect_SYNC).flatMap(({ effectVec }) => effectVec)).toHaveLength(most)
})

test('who floods the fight reaches nobody with it, and who comes back all the time waits before they are let in', () => {
  const { running, match, told, pass } = begin()
  const away = running.postOf(match.seats[AWAY])
  for (const [numbers, most] of [
    [1000, 30],
    [0, 3000],
  ]) {
    const flood = Array.from({ length: 5000 }, () => running.relay.hasRoomFor(away, numbers)).filter(Boolean)
    expect(flood.length).toBe(most)
    time.skip(10_000)
  }
  for (let count = 0; count < 100; count++) {
    running.attendance.connect(away, away.line)
    for (const _ of [1, 2]) running.ready(away)
  }
  expect(told(fight.Fight_Help_Scene_SYNC).length).toBeLessThan(10)
  expect(away.presence).toBe('away')
  pass(5200, [HOME])
  expect(away.presence).toBe('asking')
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

test.each([-1_000_000, 0, 1_000_000])(
  'a stranger who leaves behind %i kills takes none away from their partner',
  lie => {
    const { running, match, hit, pass } = begin(FightType.huntingRace, { byLives: true })
    const [home, away] = match.seats.map(seat => running.postOf(seat))
    const kills = (deathNum: number) => mapOf([[MonsterType.normal, { deathNum }]])
    match.wave = 1
    for (let number = 1; number <= 40; number++) hit(HOME, HOME, monster(HOME, number), 100)
    pass(6000, [AWAY])
    const reportData = { fightRoleInfo: mapOf([[home.roleID, { typeMonster: kills(lie) }]]) }
    const scene = { wave: 1, reportData }
    running.attendance.takeScene(away, whole(fight.Fight_Scene_SYNC.request, { roleID: away.roleID, scene }))
    running.attendance.connect(away)
    pass(200, [HOME])
    const left = match.fight!.kills![MonsterType.normal]
    expect([left >= 10, left <= 40]).toEqual([true, true])
  },
)

test('waves end one at a time, none too soon, and no partner hurries the other past living monsters', () => {
  const { match, hit, endWave, pass } = begin(FightType.cooperation)
  endWave(HOME, 1_000_000)
  expect(match.wave).toBe(0)
  endWave(AWAY, 1)
  expect(match.wave).toBe(1)
  for (const at of [HOME, AWAY]) endWave(at, 2)
  expect(match.wave).toBe(1)
  // An early word is no lost one: the clients wait for the answer.
  pass(4000)
  expect(match.wave).toBe(2)
  endWave(HOME, 3)
  pass(20_000)
  expect(match.wave).toBe(2)
  for (let number = 1; number <= monstersOfWave(match); number++)
    hit(AWAY, AWAY, 200_000 + monster(AWAY, number), 100)
  pass(200)
  expect(match.wave).toBe(3)
  // Who comes back to the last kept scene has nobody who knows which monsters had fallen.
  endWave(HOME, 4)
  pass(61_000)
  expect(match.wave).toBe(4)
})

test('the one wave against a great boss has as many monsters on either side', () => {
  const { match } = begin(FightType.unionWarBoss, { bossHp: () => 100 })
  expect(monstersOfWave(match)).toBe(128)
})

test('a duel is lost for who has been away for ten minutes, though their rival goes on as if nothing could end it', () => {
  const { pass, won } = begin()
  pass(9 * 60_000, [HOME])
  expect(won()).toEqual([undefined, undefined])
  pass(70_000, [HOME])
  expect(won()).toEqual([true, false])
})

test('who keeps their rival waiting for minutes has lost, however many waves that takes', () => {
  const { match, hit, pass, won } = begin()
  const fallen = (at: number) => hit(at, at, bossOfWave(match.wave, at), 100, MonsterType.boss)
  for (const wave of [0, 1]) {
    pass(USUAL_WAVE_MS)
    fallen(HOME)
    pass(MOST_WAITING_MS / 2 - 2000)
    fallen(AWAY)
    // Nobody says that the wave is over.
    pass(6000)
    expect(match.wave).toBe(wave + 1)
  }
  // Whoever is as slow waits for nobody.
  pass(60_000)
  fallen(HOME)
  pass(3000)
  expect(won()).toEqual([undefined, undefined])
  pass(2000)
  expect(won()).toEqual([true, false])
})

test('no rival wins by saying at the beginning of each wave that their boss has fallen', () => {
  const { match, hit, pass, won } = begin()
  for (let wave = 0; wave < 10; wave++) {
    for (const at of [HOME, AWAY]) {
      hit(at, at, bossOfWave(match.wave, at), 100, MonsterType.boss)
      pass(45_000)
    }
  }
  expect([match.wave, won()]).toEqual([10, [undefined, undefined]])
})

test('whoever is slow in each round of a match with several teams loses none of them by it', () => {
  const { running, match, hit, arrive, pass, won } = begin(FightType.goldLeague, {}, { 4: [], 5: [], 6: [] })
  for (const loser of [HOME, AWAY, HOME]) {
    pass(26_000)
    hit(HOME, HOME, bossOfWave(0, HOME), 100, MonsterType.boss)
    pass(USUAL_WAVE_MS + MOST_WAITING_MS / 2)
    expect([running.isFighting, ...won()]).toEqual([true, undefined, undefined])
    arrive(loser, loser, monster(loser), 3)
    pass(1000)
  }
  expect([match.rounds!.fought.length, won()]).toEqual([3, [false, true]])
})

test('no rival hurries the other through the waves while a boss still comes', () => {
  const { match, hit, arrive, endWave, pass } = begin()
  const seen: number[] = []
  for (const happens of [
    () => endWave(AWAY, 1),
    () => hit(AWAY, AWAY, bossOfWave(0, AWAY), 100, MonsterType.boss),
    () => arrive(HOME, HOME, bossOfWave(0, HOME)),
    () => endWave(AWAY, 2),
    () => endWave(HOME, 2),
  ]) {
    happens()
    pass(30_000)
    seen.push(match.wave)
  }
  expect(seen).toEqual([0, 0, 1, 1, 2])
})

test('a wave between rivals that no client ends goes over into the next one', () => {
  const { match, pass, won } = begin()
  pass(MOST_WAVE_MS + 200)
  expect([match.wave, ...won()]).toEqual([1, undefined, undefined])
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

test('who comes back gets a scene that their page can take up at once', () => {
  const many = <Row>(row: Row): Row[] => Array(3000).fill(row)
  const { playerInfo, towerInfo } = sceneAfter({
    playerInfo: [{ gourds: many({ position: 1 }) }],
    towerInfo: [{ skillVector: many({ skillID: 1 }) }],
  })
  expect(playerInfo[0].gourds.length).toBeLessThanOrEqual(100)
  expect(towerInfo[0].skillVector.length).toBeLessThanOrEqual(16)
})

test('no partner makes a monster immortal by a word, and none learns its strength from the other', () => {
  const { match, hit, told } = begin(FightType.duelMatch)
  hit(AWAY, AWAY, monster(HOME), 10, MonsterType.normal, 4 * 10 ** 9)
  expect(told(fight.Fight_Monster_Blood_SYNC)).toEqual([])
  // Its own client sees the partner's hit, too.
  hit(HOME, AWAY, monster(HOME), 10)
  const [blood] = told(fight.Fight_Monster_Blood_SYNC).map(({ monsterBlood }) => monsterBlood.values[0])
  expect(blood.monsterBlood.values).toMatchObject([{ curBlood: 90, maxBlood: 100 }])
  hit(HOME, HOME, monster(HOME), 90)
  expect(match.fight!.kills).toEqual({ [MonsterType.normal]: 1 })
})

test('no partner makes monsters immortal by telling of a thousand others', () => {
  const { match, hit } = begin(FightType.duelMatch)
  for (const kind of [3, 4])
    for (let number = 0; number < 600; number++) hit(AWAY, AWAY, 10_000 * kind + 1000 + number, 1)
  hit(HOME, HOME, monster(HOME), 100)
  expect(match.fight!.kills).toEqual({ [MonsterType.normal]: 1 })
})

test('no rival makes monsters immortal for somebody whose line is cut for a moment', () => {
  const { running, hit, pass, told } = begin()
  pass(6000, [HOME])
  hit(HOME, AWAY, monster(AWAY), 1, MonsterType.normal, 4 * 10 ** 9)
  running.attendance.play(running.posts[AWAY])
  hit(AWAY, AWAY, monster(AWAY), 100)
  const [blood] = told(fight.Fight_Monster_Blood_SYNC).at(-1)!.monsterBlood.values[1].monsterBlood.values
  expect(blood.curBlood).toBe(0)
})

test.each([HOME, AWAY])('no partner heals monsters, on whichever path (%i)', path => {
  const { match, hit } = begin(FightType.cooperation)
  for (const from of [HOME, AWAY, HOME]) hit(from, from, monster(path), from === HOME ? 60 : -60)
  expect(match.fight!.kills).toEqual({ [MonsterType.normal]: 1 })
})

test.each([
  ['before', [AWAY, HOME]],
  ['after', [HOME, AWAY]],
])('who kills a monster %s their partner knows it does not choose as what it counts', (_, order) => {
  const { match, hit } = begin(FightType.mythicPlus)
  for (const from of order)
    hit(
      from,
      from,
      monster(HOME),
      from === HOME ? 50 : 100,
      from === HOME ? MonsterType.normal : MonsterType.elite,
    )
  expect(match.fight!.kills![MonsterType.normal]).toBe(1)
  expect(match.fight!.kills![MonsterType.elite] ?? 0).toBe(0)
})

test('monsters that cannot be leave nothing behind', () => {
  const { match, hit } = begin(FightType.cooperation)
  const size = () => JSON.stringify(match).length
  const before = size()
  for (let number = 0; number < 20_000; number++) hit(HOME, HOME, 7 * number, 100, number)
  expect(size() - before).toBeLessThan(100)
})

test('two partners who lie together come to no wave behind the last one, and fill no memory with monsters', () => {
  const { match, running, hit, endWave, pass } = begin(FightType.cooperation)
  const last = mostWaves(FightType.cooperation, 1_000_000)
  for (let wave = 0; wave < last + 10; wave++) {
    for (const at of [HOME, AWAY]) {
      for (let number = 1; number < 200; number++) hit(at, at, 100_000 * wave + monster(at, number), 1)
      endWave(at, wave + 1)
    }
    pass(2000)
  }
  expect(match.wave).toBe(last)
  expect(running.monsters.blood.size).toBeLessThan(21_000)
})

test('a battle that is over is forgotten, though its clients stay connected', () => {
  const { running, hit, pass } = begin()
  for (const at of [HOME, AWAY]) hit(at, at, monster(at), 1)
  running.giveUp(running.posts[HOME])
  expect(running.monsters.blood.size).toBe(2)
  pass(1000)
  expect(running.monsters.blood.size).toBe(0)
})

test('a great boss falls no sooner than partners could fell it', () => {
  const { hit, pass, won } = begin(FightType.unionWarBoss, { bossHp: () => 200_000 })
  const strike = (): void => hit(HOME, HOME, GREAT_BOSS, 10 ** 9, MonsterType.unionBoss)
  strike()
  pass(5000)
  expect(won()).toEqual([undefined, undefined])
  pass(10_000)
  expect(won()).toEqual([true, true])
})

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

test('what a partner has done to a great boss stays theirs while their line is cut', () => {
  const { running, hit, pass } = begin(FightType.bountyBoss, { bossHp: () => 1e6 })
  pass(10_000)
  hit(HOME, HOME, GREAT_BOSS, 5000, MonsterType.unionBoss)
  pass(6000, [AWAY])
  hit(AWAY, HOME, GREAT_BOSS, -5000, MonsterType.unionBoss)
  expect(running.boss!.harm).toEqual([5000, 0])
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

test.each([
  ['only watches has never been', FightType.cooperation, HOME, 50, FightEndReason.calledOff],
  ['lets the monsters in at once has never been', FightType.duelMatch, AWAY, 50, FightEndReason.calledOff],
  ['lets them in later is lost', FightType.duelMatch, AWAY, 61, FightEndReason.played],
  ['holds their own path is lost', FightType.duelMatch, HOME, 50, FightEndReason.played],
])('a battle beside a partner who %s', (_, fightType, path, seconds, reason) => {
  const { running, arrive, pass, told } = begin(fightType)
  const summon = whole(fight.Fight_Random_Tower_SYNC.request, {})
  const playing = fightType === FightType.duelMatch ? [HOME, AWAY] : [HOME]
  for (const at of playing)
    for (let count = 0; count < 8; count++) running.relay.summon(running.posts[at], summon)
  pass(1000 * seconds)
  for (const from of [HOME, AWAY]) arrive(from, path, monster(path))
  expect(told(fight.Fight_FightEnd)).toMatchObject([{ reason }])
})

test.each([
  [HOME, 50, 0, FightEndReason.played],
  [AWAY, 50, 0, FightEndReason.calledOff],
  [AWAY, 61, 0, FightEndReason.played],
  [AWAY, 123, 3, FightEndReason.calledOff],
  [HOME, 123, 3, FightEndReason.played],
])(
  'time that runs out by monsters on the path of %i after %i s and %i kills at home ends mythic plus by %i',
  (path, seconds, kills, reason) => {
    const { running, arrive, hit, pass, told } = begin(FightType.mythicPlus)
    Object.assign(modes.get(FightType.mythicPlus)!, { judge: () => false })
    const arrival = { type: EffectRecord.mythicArrival, paramIntVec: [path + 1] }
    running.relay.effects(running.posts[path], [whole(PTCL_T_Notice_Other_Effect_Struct, arrival)])
    for (const post of running.posts)
      for (let count = 0; count < 8; count++)
        running.relay.summon(post, whole(fight.Fight_Random_Tower_SYNC.request, {}))
    pass(1000 * seconds)
    for (let number = 1; number <= kills; number++) hit(HOME, HOME, monster(HOME, number), 100)
    for (const from of [HOME, AWAY]) arrive(from, from, 0)
    expect(told(fight.Fight_FightEnd)).toMatchObject([{ reason }])
  },
)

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
    'lose no more lives than both have seen lost',
    { byLives: true },
    ({ arrive }) => [1000, 1].map((lives, from) => arrive(from, AWAY, monster(HOME), lives)),
    undefined,
  ],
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
  // Nothing can have come through yet.
  expect(table.won()).not.toContain(false)
  table.pass(LEAST_WALK_MS)
  expect(table.won()).toEqual([isWon, isWon])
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
