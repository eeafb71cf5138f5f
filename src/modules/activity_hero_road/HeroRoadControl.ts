import { word } from '@/globals/word'
import { UI_ViewHeroRoad } from '@/guicode/viewuicode/activity_hero_ways'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { withWay } from '@/modules/activitys/kit/taskList'
import { type ShownTask, showTask } from '@/modules/panels/showTask'
import { taskAhead } from '@/modules/task/shownTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { TaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { heroRoadScenes } from './scenes'
import { isTaken, periods, VoHeroRoadControl } from './vos/VoHeroRoadControl'

const taskOf = (id: number) => VOTaskControl.getInstance().getVOTaskById(id)

/** The period that the player is in: what is still to do in its order, then what is done. */
export class HeroRoadControl extends EventPage<UI_ViewHeroRoad> {
  static readonly getInstance = single(() => new HeroRoadControl(UI_ViewHeroRoad, heroRoadScenes.main))

  protected override draw(): void {
    const { view } = this
    const { period, m_periodPoint } = VoHeroRoadControl.getInstance()
    if (!period) return void this.hideScene()
    const { tasksID: links, endTaskID } = period
    const end = {
      title: word('hero_road_end'),
      count: links.filter(isTaken).length,
      goal: links.length,
      isAhead: false,
    }
    view.m_txt_line.visible = links.some(id => !taskOf(id))
    view.m_txt_period.text = word('hero_road_period', m_periodPoint + 1, periods().length)
    view.m_list_task.fill(
      [...links, endTaskID].sort((a, b) => Number(isTaken(a)) - Number(isTaken(b))),
      (row, id) => showTask(row, { ...shown(id), ...(id === endTaskID && end) }),
    )
  }
}

function shown(id: number): ShownTask {
  const task = taskOf(id)
  return task ? withWay(task) : taskAhead(TaskTableData.getData(id)!)
}
