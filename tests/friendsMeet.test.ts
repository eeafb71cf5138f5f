import { expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { activity } from '@/modules/protocol/activity'
import { fight } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { BossRewardOrderInfoTableData } from '@/staticdata/shop'
import { coopToday } from '../server/cooperation'
import { startEvent } from '../server/events/course'
import { runsOf } from '../server/events/runs'
import { heroesOf } from '../server/heroes'
import { openMatchOf, otherOf, seatOf } from '../server/matches/Match'
import { keyTeams, seasonData } from '../server/mythicPlus'
import { rowsOf } from '../server/tables'
import { runTimers } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { Stranger } from './play/Stranger'
import { openToVisitors } from './play/visitors'

// Two friends part in every way and at every moment, and meet again at once: nobody is held in a battle, or kept from one.

const time = new TestTime()
const { server, visitor } = await openToVisitors()

/** Says what a client says in a battle, without computing one. */
class Friend {
  private game: Stranger
  private field: Stranger | undefined
  private isReady = false
  private calls = 0

  constructor(private readonly name: string) {
    this.game = visitor(name)
  }

  get role() {
    return this.game.player.role
  }

  get battle() {
    return openMatchOf(this.role)
  }

  readonly ask: Stranger['ask'] = (message, content) => this.game.ask(message, content)

  load(): void {
    const own = seatOf(this.battle!, this.role)
    const other = int64Of(otherOf(this.battle!, own)!.fighter.id)
    const field = new Stranger(server.game, `${this.name} in battle ${++this.calls}`, 3, '/fight')
    Object.assign(this, { field, isReady: false })
    field.listen = id => {
      if (id === fight.Fight_Help_Scene_SYNC.id) field.ask(fight.Fight_Scene_SYNC, { roleID: other })
      if (id === fight.Fight_Scene_SYNC.id) field.ask(fight.Fight_Scene_SYNC_Finish, {})
      if (id === fight.Fight_FightEnd.id) {
        field.ask(fight.Fight_Report_Result_To_Fight, {})
        this.field = undefined
      }
    }
    field.ask(fight.Fight_Role_Login, { fightToken: own.token, roleID: int64Of(this.role.id) })
  }

  begin(): void {
    this.isReady = true
    this.field?.ask(fight.Fight_Loading_Ready, {})
  }

  play(): void {
    if (this.isReady) this.field?.ask(fight.Fight_Monster_Blood_SYNC, {})
  }

  giveUp(): void {
    this.field?.ask(fight.Fight_Give_Up, {})
  }

  loseLine(): void {
    this.field?.vanish(1006)
    this.field = undefined
  }

  closePage(): void {
    this.loseLine()
    this.game.vanish()
  }

  /** By a new page, or by a new line. */
  comeBack(): void {
    if (!this.game.player.isPresent) this.game = visitor(this.name)
    if (this.field || !this.battle) return
    this.load()
    this.begin()
  }
}

const friends = [new Friend('Annabel'), new Friend('Benjamin')]
const [ann, ben] = friends

function pass(seconds: number): void {
  for (let pulse = 0; pulse < 5 * seconds; pulse++) {
    time.skip(200)
    for (const one of friends) one.play()
    runTimers()
  }
}

function search(fightType: number, params: number[] = []): void {
  for (const one of friends) one.ask(match.Match_Fight, { fightType, params })
}

function meetInRoom(fightType: number, params: number[] = []): void {
  const { roomID } = ann.ask(match.Match_Duel_Fight, { fightType, params })!
  ben.ask(match.Match_Duel_Fight, { fightType, params, roomID })
}

const teamOf = ({ role }: Friend): number[] =>
  heroesOf(role)
    .slice(0, 5)
    .map(({ id }) => id)

test.each<[string, () => void]>([
  ['a search for co-op', () => search(FightType.cooperation)],
  ['a room for co-op', () => meetInRoom(FightType.cooperation)],
  ['a room for a duel', () => meetInRoom(FightType.roomDuel)],
  [
    'a hunt',
    () => {
      for (const one of friends) {
        startEvent(one.role, EventType.hunt)
        const heroMap = mapOf(teamOf(one).map((id, at) => [at, id] as const))
        const [{ id: activityID }] = runsOf(one.role, 'HUNTINGMATCH')
        one.ask(activity.Activity_UpHuntingMatchHero, { activityID, heroMap })
      }
      search(FightType.huntingRace, [runsOf(ann.role, 'HUNTINGMATCH')[0].id])
    },
  ],
  [
    'a bounty',
    () => {
      for (const { role } of friends) startEvent(role, EventType.bounty)
      const [{ id, unlockHero }] = rowsOf(BossRewardOrderInfoTableData)
      meetInRoom(FightType.bountyBoss, [id, unlockHero[0].heroTableID])
    },
  ],
  [
    'mythic plus',
    () => {
      for (const one of friends) {
        const { heroes } = keyTeams(one.role)
        heroes.splice(0, heroes.length, ...heroes.map((_, at) => teamOf(one)[at % 5]))
      }
      const { key, level } = seasonData(ann.role)
      meetInRoom(FightType.mythicPlus, [0, 0, key, level])
    },
  ],
])('friends who have parted meet again by %s', (_, meet) => {
  const ways = [ben.giveUp, ben.loseLine, ben.closePage].map(way => way.bind(ben))
  // While one still loads, as soon as both are there, and in a wave.
  for (const seconds of [0, 2, 40])
    for (const part of ways) {
      for (const { role } of friends) Object.assign(coopToday(role), { used: 0, played: 0 })
      meet()
      expect(ann.battle?.seats.map(({ fighter }) => fighter.id)).toEqual(friends.map(({ role }) => role.id))
      for (const one of friends) one.load()
      ann.begin()
      if (seconds) ben.begin()
      pass(seconds)
      part()
      pass(8)
      ben.comeBack()
      pass(2)
      for (const one of friends) one.giveUp()
      pass(6)
      expect(friends.map(({ battle }) => battle)).toEqual([undefined, undefined])
    }
})
