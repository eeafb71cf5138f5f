import { word } from '@/globals/word'
import { UI_ViewActivityWinterMain } from '@/guicode/viewuicode/activity_winter'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { taskPrizes } from '@/modules/activitys/tasks'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { ActivityWinterRechargeControl } from './ActivityWinterRechargeControl'
import { ActivityWinterTaskControl } from './ActivityWinterTaskControl'
import { EDITIONS, type PassClientType } from './editions'
import { ActivityLevelRewardControl } from './levelReward/ActivityLevelRewardControl'
import { ActivityWinterLotteryControl } from './lottery/ActivityWinterLotteryControl'
import { winterScenes } from './scenes'
import { VoActivityWinterControl } from './vos/VoActivityWinterControl'
import type { VoActivityWinterData } from './vos/VoActivityWinterData'

/** A season's pass: its level, and the tabs of rewards, tasks and lottery. */
export class ActivityWinterMainControl extends EventPage<UI_ViewActivityWinterMain> {
  static readonly getInstance = single(
    () => new ActivityWinterMainControl(UI_ViewActivityWinterMain, winterScenes.main),
  )

  declare private tabs: Tabs<'levels' | 'tasks' | 'lottery'>

  private get pass(): VoActivityWinterData {
    return VoActivityWinterControl.getInstance().recordOf(this.activityID)!
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_unlock.onClick(this, () =>
      ActivityWinterRechargeControl.getInstance().showScene(this.activity),
    )
    const turnTo = (tab: 'levels' | 'tasks'): void => this.tabs.open(tab)
    this.tabs = new Tabs(
      this,
      {
        levels: {
          title: 'winter_tab_levels',
          part: new ActivityLevelRewardControl(view.m_panel_level_reward, this, turnTo),
          prizes: () => this.pass.duePrizesOfLevels,
        },
        tasks: {
          title: 'winter_tab_tasks',
          part: new ActivityWinterTaskControl(view.m_panel_task, this, turnTo),
          redPoint: () => this.pass.hasTaskToTake,
          prizes: () => taskPrizes(this.activityID),
        },
        lottery: {
          title: 'winter_tab_lottery',
          part: new ActivityWinterLotteryControl(view.m_panel_lottery, this, turnTo),
          wanted: () => this.pass.prizePool.length,
          redPoint: () => this.pass.canDraw,
        },
      },
      { list: view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.tabs.openLit('levels')
  }

  protected override draw(): void {
    const { view } = this
    const clientType = this.activity.clientType as PassClientType
    const { level, curExp, nextLevel, isRecharge } = this.pass
    view.c_skin.selectedPage = clientType
    view.m_txt_title.text = word(`entrance_${EDITIONS[clientType]}`)
    view.m_txt_level.text = level
    view.c_isrecharge.pageIf('advanced', isRecharge)
    view.m_progress_value.max = nextLevel?.maxExp ?? 1
    view.m_progress_value.value = nextLevel ? curExp : 1
    view.c_top.pageIf('at the top', !nextLevel)
    view.m_txt_line.visible = !!nextLevel
  }
}
