/*
 * Keeps the halls of fame for the current role and knows whether there is news in them. Each
 * answer, even a failed one, ends in 'HALL_CHANGE', so that panels stop saying they are loading.
 * News is a matter of times: the newest hall is compared with the time last seen, which `markSeen`
 * moves on.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import type { HallOfFame } from './rankList'
import { WebQuestion } from './WebQuestion'

/** The hall of fame: the best of what is over. */
export class HallOfFameRequestControl extends Dispatcher<'HALL_CHANGE'> {
  static readonly getInstance = single(() => new HallOfFameRequestControl())

  private readonly role = perRole(() => ({ halls: undefined as HallOfFame | undefined }))
  private readonly question = new WebQuestion<{ halls?: HallOfFame }>(reply => {
    // After a failed request the halls that came earlier are kept.
    this.role.halls = reply?.halls ?? this.role.halls
    this.event('HALL_CHANGE')
  })

  requestHallOfFameRankData(): void {
    this.question.ask(PageGlobals.getHallOfFameUrl())
  }

  get serverData(): HallOfFame {
    return this.role.halls ?? {}
  }

  /** Not while the web service has never answered. */
  get isKnown(): boolean {
    // `serverData` can't tell this, as it gives an empty object in place of nothing.
    return !!this.role.halls
  }

  get isWaiting(): boolean {
    return this.question.isOpen
  }

  /** Those who were there before the role are no news. */
  checkRedPoint(): boolean {
    // The later of the two times counts. With 100 seen, a role created at 250 and the newest hall
    // at 200, 200 > 250 is false: no news.
    return this.newest > Math.max(game.clientData(ClientSlot.hallOfFameSeen), TimeUtils.roleCreatTime())
  }

  markSeen(): void {
    // Drawing the hall calls this method, and the event below brings on another drawing. Without
    // this return that would never end.
    if (!this.checkRedPoint()) return
    game.setClientData(ClientSlot.hallOfFameSeen, this.newest)
    this.event('HALL_CHANGE')
  }

  private get newest(): number {
    // The 0 is for the time without halls, when `Math.max` of nothing would be -Infinity.
    return Math.max(0, ...Object.values(this.serverData).map(({ time }) => time))
  }
}
