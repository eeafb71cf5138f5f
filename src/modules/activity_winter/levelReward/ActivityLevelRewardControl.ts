import { tweens } from '@/engine/Tweens'
import { word } from '@/globals/word'
import type {
  UI_ItemListAdvanceAward,
  UI_ItemReward,
  UI_ViewActivityLevelAward,
} from '@/guicode/viewuicode/activity_winter'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { shownTracks } from '@/modules/gameItems/trackPrize'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import { ActivityBattlePassTableDataUtils as Tables } from '@/modules/utils/battlePass'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { EventUI } from '@/uikit/EventUI'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { PassPart } from '../PassPart'
import type { LevelReward } from '../vos/VoActivityWinterData'

const LEVEL_EXP = 1000
const TRACK_SHOW_MS = 3000

/** The track of levels with their free and advanced rewards, and under it the next milestone. */
export class ActivityLevelRewardControl extends PassPart<UI_ViewActivityLevelAward> {
  /** The rewards of each level. */
  private levels: LevelReward[][] = []
  private isOpening = false
  private wasBought = false
  private glide: { y: number } | undefined

  override initOnceWhenOnShow(): void {
    const list = this.view.m_item_list
    list.on(EventUI.SCROLL, this, this.showMilestone)
    list.displayObject.on('mousedown', this, this.endTrackShow)
  }

  override updateOnShow(): void {
    this.isOpening = true
  }

  override updateOnHide(): void {
    this.endTrackShow()
  }

  protected override draw(): void {
    const { rewards } = this.pass
    this.levels = [...new Set(rewards.map(row => row.needExp))].map(exp =>
      rewards.filter(row => row.needExp === exp),
    )
    this.view.c_tracks.page = shownTracks(!!this.pass.isRecharge)
    this.view.m_item_list.fill(this.levels, (row, ofLevel, at) => {
      row.name = `level_${at}`
      this.showLevel(row, ofLevel)
    })
    const isBought = !!this.pass.isRecharge
    if (this.isOpening) this.open()
    // The advanced pass also brings the rewards of levels far above.
    else if (isBought !== this.wasBought) this.findPosition()
    this.wasBought = isBought
    this.showMilestone()
  }

  private open(): void {
    this.isOpening = false
    this.findPosition()
    if (game.clientData(ClientSlot.passTrackShown)) return
    game.setClientData(ClientSlot.passTrackShown, 1)
    this.showTrack()
  }

  /** To the first reward that waits, or else to the level that was reached last. */
  private findPosition(): void {
    const waiting = this.levels.findIndex(rewards => rewards.some(reward => this.pass.canTake(reward)))
    this.view.m_item_list.scrollToView(waiting < 0 ? this.pass.level : waiting, false, true)
  }

  /** Glides down the whole track and comes back. A touch ends it. */
  private showTrack(): void {
    const list = this.view.m_item_list
    const pane = list.scrollPane!
    const end = this.levels.length * (list.getChildAt(0)?.height ?? 0)
    this.glide = {
      get y() {
        return 0
      },
      set y(y: number) {
        pane.scrollTo(0, y)
      },
    }
    tweens.to(this.glide, { y: end }, TRACK_SHOW_MS, 'cubicInOut', () => this.findPosition())
  }

  private endTrackShow(): void {
    tweens.clearAll(this.glide)
  }

  private showMilestone(): void {
    const { view, pass } = this
    const { m_item_list: list, m_show_next_reward: preview } = view
    const rowsInView = Math.round(list.height / preview.height) - 1
    const milestone = Tables.getShowNextAward(
      pass.activityId,
      Math.max(pass.level, list.firstInView + rowsInView),
    )
    const rewards = milestone && this.levels[milestone.level]
    view.c_show_next_level_reward.pageIf('shown', rewards)
    if (!rewards) return
    this.showLevel(preview, rewards)
    preview.c_stateCondition.page = 'milestone'
  }

  private showLevel(row: UI_ItemListAdvanceAward, rewards: readonly LevelReward[]): void {
    const { pass } = this
    const [{ needExp }] = rewards
    row.c_tracks.page = shownTracks(!!pass.isRecharge)
    const isNext = needExp === pass.rewards.find(reward => reward.needExp > pass.totolExp)?.needExp
    row.m_text_level.text = needExp / LEVEL_EXP
    row.c_stateCondition.page = needExp <= pass.totolExp ? 'reached' : isNext ? 'next' : 'locked'
    row.m_btn_level_up.setClick(this, this.offerLevel)
    this.showRewards(
      row.m_list_itemReward,
      rewards.filter(reward => !reward.needRecharge),
    )
    this.showRewards(
      row.m_list_itemAdvaceReward,
      rewards.filter(reward => reward.needRecharge),
    )
  }

  /** A tap on a reward that waits takes all that wait, so nobody has to tap through the whole track. */
  private showRewards(list: UIList<UI_ItemReward>, rewards: readonly LevelReward[]): void {
    const { pass } = this
    const cells = rewards.flatMap(reward => reward.prize.map(prize => ({ reward, prize })))
    list.fill(cells, (cell, { reward, prize }) => {
      const { activityID, rewardID } = reward
      const state = pass.isTaken(reward) ? 'claimed' : pass.canTake(reward) ? 'can be claimed' : 'not reached'
      cell.c_state.page = pass.isOpen(reward) ? state : 'pass not bought'
      showItem(cell, prize)
      cell.m_mouse_mask_get.setClick(cell, () => {
        if (!pass.isOpen(reward)) this.offerAdvancedPass()
        else SendActivity.__cs__p_activity_battlepassreceivelevelreward({ activityID, rewardID, isAll: true })
      })
    })
  }

  private offerLevel(): void {
    const { nextLevel, activityId: activityID, risesByTasks, levelsByTasks } = this.pass
    if (risesByTasks) {
      hint('winter_tasks_first')
      return void this.turnTo('tasks')
    }
    const buy = (): void => SendActivity.__cs__p_activity_battlepasslevelup({ activityID })
    const question = levelsByTasks ? word('activitywinter_buy_exp', levelsByTasks) : word('winter_buy_level')
    if (nextLevel) AlertControl.getInstance().alertTextAndBtnCost(question, nextLevel.upCost[0], buy)
  }
}
