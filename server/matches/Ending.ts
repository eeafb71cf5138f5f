import { FightEndReason, fight as messages, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { after } from '../time'
import { agreedReport } from './agreed'
import type { Field } from './Field'
import { roleAt, seatOf } from './Match'
import { isThere, isUndecided, type Post } from './Post'
import { isUnseen, keptScene } from './scenes'
import { callOff, settle } from './settle'

/**
 * After the end, so long the clients have for their reports; and after the first one, so long the other has. Whoever is
 * later is paid by the other's word, so a slow phone must make it.
 */
const REPORT_MS = 5000

/** The verdict, the clients' reports of it, and the pay. */
export class Ending {
  constructor(private readonly field: Field) {}

  /** The end is on the player's screen. As soon as all who are there have said so, everybody is paid. */
  report(post: Post, report: PTCL_T_Fight_BattleReport): void {
    if (isUndecided(post) || post.report) return
    post.report = report
    const isAwaited = (each: Post) => !isUndecided(each) && !each.report && each.presence === 'playing'
    if (!this.field.posts.some(isAwaited)) this.settle()
    else this.settleLater()
  }

  settleLater(): void {
    after(REPORT_MS, () => this.settle())
  }

  /**
   * Pays all for whom it is over by one report, also those who are away. If nobody has stayed to the end, the last scene
   * tells what they had done. A second call does nothing.
   */
  settle(): void {
    const { boss, match, posts, world } = this.field
    const due = posts.filter(post => !isUndecided(post) && !post.seat.isSettled)
    if (!due.length) return
    for (const { seat, totalMs } of due) seat.playedSeconds = Math.floor(totalMs / 1000)
    const reports = posts.map(({ report }) => report)
    const known =
      reports.some(report => report) || !match.hasScene ? reports : [keptScene(world, match).reportData]
    const seconds = Math.floor(Math.max(...posts.map(({ totalMs }) => totalMs)) / 1000)
    const agreed = agreedReport(match, known, { harm: boss?.harm, seconds })
    const roles = due.flatMap(({ seat }) => roleAt(world, seat) ?? [])
    settle(match, roles, role => !!seatOf(match, role).isWon, agreed)
    if (this.field.isOver) return
    for (const post of due) Object.assign(post, { line: undefined, report: undefined })
  }

  end(winners: readonly Post[], reason: number = FightEndReason.played): void {
    if (this.field.isOver) return
    this.stop()
    this.noteWhoHasLeft()
    this.field.world.changed()
    const ended = this.field.posts.filter(isUndecided)
    for (const post of ended) post.seat.isWon = winners.includes(post)
    for (const post of ended) this.tellEnd(post, reason)
    this.settleLater()
  }

  /** Nobody has stayed. Players who were all gone before they saw it have lost nothing. */
  endDeserted(): void {
    if (isUnseen(this.field.match)) this.callOff(this.field.posts)
    else this.end([], FightEndReason.bothLose)
  }

  /** For these, the battle has never been. */
  callOff(posts: readonly Post[]): void {
    if (posts === this.field.posts) this.stop()
    for (const post of posts) {
      const role = roleAt(this.field.world, post.seat)
      if (role) callOff(role, this.field.match)
      post.line?.send(messages.Fight_FightEnd, { reason: FightEndReason.calledOff })
      Object.assign(post, { line: undefined, presence: 'away' })
    }
  }

  noteWhoHasLeft(): void {
    for (const post of this.field.posts) post.seat.hasLeft = !isThere(post)
  }

  tellEnd({ line, seat, roleID }: Post, reason: number): void {
    const winner = seat.isWon ? roleID : this.field.posts.find(post => post.seat.isWon)?.roleID
    line?.send(messages.Fight_FightEnd, { winRoleID: winner, reason })
  }

  private stop(): void {
    this.field.isOver = true
    this.field.rounds?.stop()
  }
}
