/*
 * Draws the hero way's panel: the track of star rewards, the days as buttons, and the tasks of the
 * chosen day. The day is picked when the panel is shown and then kept in `m_today`, so a redraw
 * after new data doesn't move the player to another day. Claims go out as requests, and nothing is
 * marked as taken here; the drawing follows the stored data.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import { UI_ViewHeroWay } from '@/guicode/viewuicode/activity_hero_ways'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { milestonesOf } from '@/modules/activitys/milestones'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { SendHeroWayMsg } from '@/modules/protocol/herowaymsg'
import { isTooLate, shownTask } from '@/modules/task/shownTask'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { shownDrops } from '@/modules/utils/drops'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { HERO_WAY_STAR } from './heroWay'
import { heroWayScenes } from './scenes'
import { isAllTaken, VOHeroWayControl } from './VOHeroWayControl'

/** Once its prize is taken, a task offers its extra prize. */
function withExtra(task: VOTask): ShownTask {
  const isOver = isTooLate(task, VOHeroWayControl.getInstance().m_endTime)
  const shown = { ...shownTask(task), isOver }
  // An unclaimed task keeps its first prize, and one with nothing left stays claimed. In between,
  // the same task is shown as unclaimed again, with the extra prize as its reward.
  if (!shown.isClaimed || isAllTaken(task)) return shown
  return {
    ...shown,
    title: word('hero_way_extra', shown.title),
    rewards: task.tableData.extraprizeID,
    isClaimed: false,
    claim: () => ServiceTask.getInstance().requestC_Role_TakeTask(task.id, true),
  }
}

/** The hero way: star rewards over the tasks of one day. */
export class HeroWayControl extends PanelControl<UI_ViewHeroWay> {
  static readonly getInstance = single(() => new HeroWayControl(UI_ViewHeroWay, heroWayScenes.main))

  private readonly store = VOHeroWayControl.getInstance()
  private m_today = 1

  override updateOnShow(): void {
    const { store } = this
    // The first day with a prize to take wins, else the newest open day. The cap matters once more
    // days have passed than there are: open day 9 of 7 days gives 7.
    this.m_today =
      store.days.find(({ day }) => store.hasPrizeOn(day))?.day ?? Math.min(store.m_openDay, store.days.length)
    // The drawing reads from all three: open days and claimed star rewards, task states, and the
    // number of stars owned.
    this.watch(store, 'HERO_WAY_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    // A player who comes after the end, for a reward that is left, may stay.
    this.view.c_time_show.pageIf('running', store.isRunning)
    if (store.isRunning)
      this.countdown(this.view.m_last_time, store.m_endTime, {
        format: TimeUtils.formater11,
        ended: () => this.hideScene(),
      })
  }

  protected override draw(): void {
    const { view, store } = this
    this.drawStars()
    view.m_day_list.fill(store.days, (button, { day }) => {
      const isOpen = day <= store.m_openDay
      button.name = `day_${day}`
      button.title = word('common_txt_day', day)
      // `every` holds for an empty list, so an open day without tasks shows as done.
      button.c_state.page = !isOpen ? 'locked' : store.tasksOn(day).every(isAllTaken) ? 'done' : 'open'
      showRedPoint(button, store.hasPrizeOn(day))
      button.setClick(button, () => {
        if (isOpen) this.m_today = day
        else hint('hero_way_day_locked', day)
        this.redraw()
      })
    })
    // Days count from 1 and the list from 0, so day 3 is at index 2. This needs the days to be in
    // order and without gaps.
    view.m_day_list.selectedIndex = this.m_today - 1
    view.m_task_list.fill(inTaskOrder(store.tasksOn(this.m_today).map(withExtra)), showTask)
    view.m_task_list.openAt(0, true, this.m_today)
    standBelow(view.m_host, view.m_task_list)
  }

  private drawStars(): void {
    const { view, store } = this
    const stars = VOItemControl.getInstance().getCountByStaticId(HERO_WAY_STAR)
    const { rewards, from } = store.getStarListDataGroup()
    view.m_start_num.text = stars
    const steps = rewards.map(row => ({
      need: row.NeedNum,
      prize: shownDrops(row.dropid),
      isTaken: store.starStateOf(row) === 'claimed',
    }))
    // The track hands back the star count of a reward, by which its id is found. Within a group
    // each NeedNum must therefore be unique, or the first match would be claimed.
    showMilestones(view.m_star_num_reward, milestonesOf(stars, steps, from), need =>
      SendHeroWayMsg.__cs__p_role_take_heroland_starreward({
        starID: rewards.find(({ NeedNum }) => NeedNum === need)?.id,
      }),
    )
  }
}
