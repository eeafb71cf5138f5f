import type { Codec, Given, Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { fight } from '@/modules/protocol/fight'
import { settings } from '../../content/settings'
import { dice } from '../dice'
import { after } from '../time'
import { int64Of, mapOf } from '../wire'
import { isPerson, type Match, type Seat } from './Match'

export type Tell = <R>(message: Message & { reply: Codec<R> }, content: Given<R>) => void

export interface RoundsData {
  /** When the choice ends, in UTC milliseconds. */
  endTime: number
  /** By seat: the array that is locked for this round; 0 for none. */
  locked: number[]
  /** The rounds that are over: the arrays by seat, and the seat that won. */
  fought: { arrays: number[]; winner: number }[]
}

const CHOICE_MS = 20_000
const Result = { notFought: -1, lost: 0, won: 1 } as const

/** A match with several teams: before each round both choose an unused one, and most rounds win. */
export class Rounds {
  private readonly data: RoundsData
  private stopTimer = (): void => {}

  constructor(
    private readonly match: Match,
    /** To everybody who plays. */
    private readonly tell: Tell,
    /** Both have chosen. */
    private readonly fightRound: () => void,
  ) {
    match.rounds ??= { endTime: 0, locked: match.seats.map(() => 0), fought: [] }
    this.data = match.rounds
    // While the server was gone, nobody could choose.
    if (this.data.endTime <= clock.date()) this.data.endTime = 0
  }

  get isFighting(): boolean {
    return this.data.locked.every(Boolean)
  }

  /** Also for a player who comes back while no round is fought: the choice takes no longer for that. */
  openChoice(): void {
    this.data.endTime ||= clock.date() + CHOICE_MS
    this.later(this.data.endTime - clock.date(), () => this.chooseFor(this.match.seats))
    this.tell(fight.Fight_FightSelectBattleArrayStart, this.state())
    this.chooseFor(this.match.seats.filter(seat => !isPerson(seat)))
  }

  mayChoose(seat: Seat, arrayID: number): boolean {
    const isOpen = this.data.endTime > 0 && !this.data.locked[this.match.seats.indexOf(seat)]
    return isOpen && this.unused(seat).includes(arrayID)
  }

  choose(seat: Seat, arrayID: number): void {
    this.data.locked[this.match.seats.indexOf(seat)] = arrayID
    seat.fighter = { ...seat.fighter, ...seat.kits?.[arrayID], heroes: seat.teams![arrayID] }
    this.tell(fight.Fight_FightBattleArrayDataSync, this.state())
    if (!this.isFighting) return
    this.stop()
    this.fightRound()
  }

  /** True if that has decided the match. Otherwise the next choice opens by itself. */
  endRound(winner: Seat): boolean {
    const { data, match } = this
    const at = match.seats.indexOf(winner)
    data.fought.push({ arrays: data.locked, winner: at })
    Object.assign(data, { endTime: 0, locked: match.seats.map(() => 0) })
    Object.assign(match, { wave: 0, hasScene: false })
    this.tell(fight.Fight_FightBattleArrayDataSync, this.state(data.fought.length))
    this.tell(fight.Fight_FightSingleEnd, {
      roleIDWin: int64Of(winner.fighter.id),
      round: data.fought.length,
    })
    const wins = data.fought.filter(round => round.winner === at).length
    const isDecided = 2 * wins > Object.keys(winner.teams!).length || !this.unused(winner).length
    if (!isDecided) this.later(Number(settings.battle_single_end_time.value) * 1000, () => this.openChoice())
    return isDecided
  }

  stop(): void {
    this.stopTimer()
  }

  state(round = this.data.fought.length + 1) {
    const { endTime, locked, fought } = this.data
    const arrays = this.match.seats.map(({ fighter, teams }, at) => {
      const items = Object.entries(teams!).map(([id, heroes], arrayIndex) => {
        const arrayID = Number(id)
        const past = fought.findIndex(each => each.arrays[at] === arrayID)
        const heros = mapOf(
          heroes.map((hero, slot) => [slot + 1, { heroID: hero.id, heroLevel: hero.level }]),
        )
        const result = past < 0 ? Result.notFought : fought[past].winner === at ? Result.won : Result.lost
        return {
          arrayID,
          arrayIndex,
          result,
          round: past + 1,
          lock: locked[at] === arrayID,
          battArray: { heros },
        }
      })
      return [int64Of(fighter.id), { arrayIDLock: locked[at], arrays: items }] as const
    })
    return { endTime, round, arrays: mapOf(arrays) }
  }

  private chooseFor(seats: readonly Seat[]): void {
    for (const seat of seats) {
      const unused = this.unused(seat)
      // The first is the one that a player sees marked until they tap another.
      const arrayID = isPerson(seat) ? unused[0] : dice.anyOf(unused)
      if (this.mayChoose(seat, arrayID)) this.choose(seat, arrayID)
    }
  }

  private unused(seat: Seat): number[] {
    const at = this.match.seats.indexOf(seat)
    return Object.keys(seat.teams!)
      .map(Number)
      .filter(id => this.data.fought.every(round => round.arrays[at] !== id))
  }

  private later(ms: number, work: () => void): void {
    this.stop()
    this.stopTimer = after(ms, work)
  }
}
