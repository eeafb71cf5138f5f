import { lacks } from '@/common/scene/answers'
import type { ViewControl } from '@/common/scene/ViewControl'
import { Aging } from '@/common/time/Aging'
import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import type { RankPage } from './rankList'
import { WebQuestion } from './WebQuestion'

/** Fetches pages of all rank lists. Only the page that was asked for last is taken. */
export class RankListRequestControl extends Dispatcher<'RANK_CHANGE'> {
  static readonly getInstance = single(() => new RankListRequestControl())

  private readonly role = perRole(() => ({
    last: undefined as RankPage | undefined,
    asked: undefined as Readonly<Record<string, number>> | undefined,
    /** Nothing is said if the page doesn't come: the player hasn't asked for it, or has been told already. */
    isQuiet: false,
    byType: new Map<number, RankPage>(),
  }))
  private readonly question = new WebQuestion<RankPage>(page => {
    if (Array.isArray(page?.ranklist)) {
      this.role.last = page
      this.role.byType.set(page.rankType, page)
    } else if (!this.role.isQuiet) {
      this.role.isQuiet = true
      hint('rank_not_loaded')
    }
    this.event('RANK_CHANGE')
  })

  /** Pages count from 1. What `activityID` and `value` mean is the list's own business: `value` often is a guild's id. */
  requestRankData(rankType: number, page = 1, activityID = 0, value = 0): void {
    this.role.asked = { rankType, page, activityID, value }
    this.send(false)
  }

  /** The panel is drawn after each reply, and what it shows stays true while it is open. */
  shownOn(panel: ViewControl<Component>): void {
    panel.watch(this, 'RANK_CHANGE')
    panel.hear(Aging.getInstance(), 'OLD', this.askAgain)
  }

  /** For the same page, which somebody may be reading. A ranking and the page behind it both ask. */
  readonly askAgain = (): void => {
    if (this.role.asked && !this.isWaiting) this.send(true)
  }

  private send(isQuiet: boolean): void {
    this.role.isQuiet = isQuiet
    this.question.ask(PageGlobals.getRankUrl(), this.role.asked)
  }

  /** The last reply. */
  get m_rankData(): RankPage | undefined {
    return this.role.last
  }

  /** The last page that has come of one list. Without any, nobody is called unranked. */
  pageOf(rankType: number): RankPage | undefined {
    const page = this.role.byType.get(rankType)
    if (!page && this.isWaiting) lacks([this, 'RANK_CHANGE'])
    return page
  }

  get isWaiting(): boolean {
    return this.question.isOpen
  }
}
