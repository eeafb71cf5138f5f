import type { UI_ViewWinStreakMain } from '@/guicode/viewuicode/game_fight_win_streak'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_T_Activity_Revivals } from '@/modules/protocol/records'
import type { Component } from '@/uikit/Component'
import { livesLeft } from '../lives'
import type { Step } from '../steps'
import { checkOpenNow } from '../times'
import { inBubble } from './PrizeBubbleControl'
import { showRevival, showWinRecord, winsLabel } from './showRun'
import { showSteps } from './showSteps'

type Members =
  'c_state' | 't_join' | `m_${'item_record' | 'item_revival' | 'list_prize' | 'btn_join' | 'btn_match'}`

export interface RunRecord {
  readonly isJoin: boolean
  readonly winNum: number
  readonly failNum: number
  readonly revivals: PTCL_T_Activity_Revivals
}

/** The page of a run that is joined once in a round, and can get its lives back. */
export abstract class RunPage<
  View extends Component & Pick<UI_ViewWinStreakMain, Members>,
> extends EventPage<View> {
  private wasJoined = true

  protected abstract readonly record: RunRecord
  protected abstract readonly steps: readonly Step[]
  protected abstract readonly lives: number
  protected abstract readonly revivalCosts: readonly (readonly Drop[])[]

  protected abstract join(): void
  protected abstract match(): void
  protected abstract claim(winNum: number): void
  protected abstract revive(type: number): void

  override initOnceWhenOnShow(): void {
    this.view.m_btn_join.onClick(this, this.join)
    this.view.m_btn_match.onClick(this, () => checkOpenNow(this.activity) && this.match())
  }

  override updateOnShow(): void {
    this.wasJoined = true
  }

  protected override draw(): void {
    const { view, record, steps, lives } = this
    const mostWins = steps.at(-1)?.need ?? 0
    if (!record.isJoin) view.c_state.page = 'not joined'
    else if (record.winNum >= mostWins) view.c_state.page = 'all won'
    else view.c_state.page = livesLeft(record.failNum, lives) ? 'running' : 'no lives'
    showWinRecord(view.m_item_record, record, mostWins, lives)
    showSteps(view.m_list_prize, steps, winsLabel, ({ need }) => this.claim(need), inBubble)
    showRevival(view.m_item_revival, record.revivals, this.revivalCosts, type => this.revive(type))
    if (record.isJoin && !this.wasJoined) view.t_join.play()
    this.wasJoined = record.isJoin
  }
}
