/*
 * Draws the copy arena's page for one activity and starts the search for a match. The record of
 * the run comes from the store, while fees and prizes come from the table, looked up by activity
 * and number of wins. Both are read through getters, so a redraw or a tap works with the latest
 * record. Nothing is written back here.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { UI_ViewCopyArenaMain } from '@/guicode/viewuicode/game_copyarena'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { iconOf } from '@/modules/activitys/kit/showCost'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { canPay } from '@/modules/mall/purchases'
import { searchMatch } from '@/modules/playassemble/addMode'
import { showWinRecord, winsLabel } from '@/modules/playassemble/kit/showRun'
import { showSteps } from '@/modules/playassemble/kit/showSteps'
import { lentHero, showTeam } from '@/modules/playassemble/kit/showTeam'
import { isRunOver } from '@/modules/playassemble/lives'
import { stepOf } from '@/modules/playassemble/steps'
import { checkOpenNow } from '@/modules/playassemble/times'
import { ActivityMirrorArenaPrizeTableDataUtils as Prizes } from '@/modules/utils/matches'
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { copyArenaScenes } from './scenes'
import { VOCopyArenaControl } from './VOCopyArenaControl'

const PLACES = [0, 1, 2, 3, 4] as const

/** A win pays its prize at once, so there is nothing to claim here. */
export class CopyArenaMainControl extends EventPage<UI_ViewCopyArenaMain> {
  static readonly getInstance = single(
    () => new CopyArenaMainControl(UI_ViewCopyArenaMain, copyArenaScenes.main),
  )

  private get record() {
    return VOCopyArenaControl.getInstance().getData(this.activityID)
  }

  /**
   * The fee is that of the next win: after 2 wins the row for 3 counts. Past the last row the list
   * is empty.
   */
  private get cost() {
    return Prizes.getDataByIDAndWinNum(this.activityID, this.record.winNum + 1)?.cost ?? []
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_match.onClick(this, () => {
      // Paying is only considered while the activity is open, and the search starts only if both
      // checks pass.
      if (checkOpenNow(this.activity) && canPay(this.cost)) searchMatch(TypeMatching.MATCH_TYPE_COPY_ARENA)
    })
  }

  protected override draw(): void {
    const { view, record, activityID } = this
    const [fee] = this.cost
    const mostWins = Prizes.getMaxWinNum(activityID)
    // One step for each win up to the most possible. After 2 wins the flag is true for steps 1 and
    // 2, where `before` is 0 and 1. The table must have a row for each of these wins.
    const steps = Array.from({ length: mostWins }, (_, before) =>
      stepOf(
        before + 1,
        Prizes.getDataByIDAndWinNum(activityID, before + 1)!.prize,
        0,
        before < record.winNum,
      ),
    )
    const over = this.activity.isLastDay ? 'last day over' : 'day over'
    // A finished run goes before the fee, so the page shows that it is over even if a fee could be
    // read.
    view.c_state.page = isRunOver(record, mostWins) ? over : fee ? 'with a fee' : 'free'
    view.m_loader_fee.url = fee ? iconOf(fee) : ''
    view.m_txt_fee.text = fee?.dropNum ?? ''
    const team = record.heroMap.values.map(({ heroID }) => lentHero(heroID))
    showTeam(view.m_list_hero, team)
    this.mirror(team)
    showWinRecord(view.m_item_record, record, mostWins)
    showSteps(view.m_list_prize, steps, winsLabel)
  }

  /**
   * Shows each hero twice, with the right-facing idle animation in one view and the left-facing
   * one in the other.
   */
  private mirror(team: readonly (VOItemHero | undefined)[]): void {
    // Goes over all five places and not over the team: with 3 heroes, places 3 and 4 are updated
    // too, so no hero of an earlier team is left standing there.
    for (const at of PLACES) {
      const idle = CSVHeroAvataTableData.getData(team[at]?.avatarId ?? 0)?.animationIdIdle
      ;(this.view[`m_hero_${at}`] as ItemBoneBase).update(idle?.right)
      ;(this.view[`m_image_${at}`] as ItemBoneBase).update(idle?.left)
    }
  }
}
