/*
 * Shows the ranking, the tasks or the bosses of a hunt in one shared list. Callers come in through
 * openScene, which notes the subject before the page is shown; updateOnShow and draw then branch
 * on it. Tasks and bosses are filled from data at hand, while the ranking is requested page by
 * page and drawn from the page that the ranking control holds.
 */
import { word } from '@/globals/word'
import { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import {
  UI_ItemHuntingMonster,
  UI_ItemHuntingPair,
  UI_ViewHuntingMatchList,
} from '@/guicode/viewuicode/game_hunting_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { tasksOf } from '@/modules/activitys/tasks'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { fitToList } from '@/modules/panels/fitToList'
import { fillPage } from '@/modules/panels/pages'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { isOutOfReach, shownTask } from '@/modules/task/shownTask'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { CSVMonsterData } from '@/staticdata/monsters'
import { single } from '@/utils/single'
import { huntScenes } from '../scenes'
import { VoHuntingMatchControl } from '../VoHuntingMatchControl'
import { HUNT_RANKS, showPair } from './showPair'

/**
 * The names are also part of the title's text key, so renaming one here needs a matching text.
 */
type Subject = 'ranking' | 'tasks' | 'bosses'

const ranks = RankListRequestControl.getInstance

/** The hunt's three lists. */
export class HuntingMatchListControl extends EventPage<UI_ViewHuntingMatchList> {
  static readonly getInstance = single(
    () => new HuntingMatchListControl(UI_ViewHuntingMatchList, huntScenes.list),
  )

  private subject: Subject = 'ranking'

  openScene(activity: VOActivityInfo, subject: Subject): void {
    // Has to be set before showScene, because showing the page reads it.
    this.subject = subject
    this.showScene(activity)
  }

  override updateOnShow(): void {
    // The subjects use different kinds of rows in the same list. Without this, the old rows would
    // stay on view while the ranking waits for its reply.
    this.view.m_list.clear()
    this.view.m_txt_title.text = word(`hunt_list_${this.subject}`)
    this.view.m_txt_note.text = ''
    this.view.c_note.pageIf('own place', this.subject === 'ranking')
    ranks().shownOn(this)
    if (this.subject === 'ranking') this.turnTo(1)
  }

  protected override draw(): void {
    const list = this.view.m_list
    if (this.subject === 'ranking') this.drawRanking()
    else if (this.subject === 'tasks') this.drawTasks()
    else
      list.fillWith(UI_ItemHuntingMonster, this.activity.m_activityTableData.paramVec1, (row, id) => {
        // The activity's paramVec1 lists monster ids, and each needs a row in the monster table.
        const boss = CSVMonsterData.getData(id)!
        row.m_loader_icon.url = boss.bossIcon
        row.m_txt_name.text = word(`boss_name_${id}`)
        row.m_txt_info.text = word(boss.bossInfo)
      })
    // An empty list, such as a ranking without a reply, is not fitted.
    if (list.itemCount) fitToList(this.view, list)
  }

  /** One tap takes the rewards of all that are finished. */
  private drawTasks(): void {
    const tasks = tasksOf(this.activityID)
    const finished = tasks.filter(({ state }) => state === TaskState.finished).map(({ id }) => id)
    // The rows share this one function, so a claim on one task sends the ids of all finished ones.
    const claim = (): void => ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize(finished)
    const huntsToCome = VoHuntingMatchControl.getInstance().huntsToCome(this.activity)
    // Tasks are measured against the hunts that can still be fought, renewals and coming days
    // included, so that those out of reach are marked as over.
    const shown = tasks.map(task => ({ ...shownTask(task), claim, isOver: isOutOfReach(task, huntsToCome) }))
    this.view.m_list.fillWith(UI_ItemTask, inTaskOrder(shown), showTask)
  }

  private drawRanking(): void {
    const { m_list: list, m_txt_note: note } = this.view
    const reply = ranks().pageOf(HUNT_RANKS)
    // Before the first reply there is nothing to draw, and the list stays cleared.
    if (!reply) return
    // fillPage isn't given a row class as fillWith is, so the list must be told its kind of row
    // beforehand.
    list.defaultItem = UI_ItemHuntingPair.url
    const place = reply.playerrank ? word('hunting_pve_text_rank', reply.playerrank) : word('UI_describe_97')
    note.text = word('hunt_place', place)
    const paging = { page: reply.page, pages: reply.maxpage, turnTo: (page: number) => this.turnTo(page) }
    fillPage(list, reply.ranklist, paging, (row, { rankData }) => showPair(row, rankData))
  }

  /**
   * Only sends the request. The new rows appear when draw runs with the reply.
   */
  private turnTo(page: number): void {
    ranks().requestRankData(HUNT_RANKS, page, this.activityID)
  }
}
