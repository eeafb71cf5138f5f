import { UI_ViewTreasureHuntMain } from '@/guicode/viewuicode/activity_treasurehunt'
import { EventType } from '@/modules/activitys/EventType'
import { type Gear, gearsOf, hasFreeGear } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { withWay } from '@/modules/activitys/kit/taskList'
import { chainHeads, hasFinishedTask, tasksOf, waitsInTasks } from '@/modules/activitys/tasks'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { TaskState, TaskType } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { ownedOf } from '@/modules/utils/owned'
import { single } from '@/utils/single'
import { ActivityTreasureHuntInfoControl } from './info/ActivityTreasureHuntInfoControl'
import { treasureHuntScenes } from './scenes'
import { TreasureHuntDrawControl } from './TreasureHuntDrawControl'
import { VoTreasureHuntControl } from './VoTreasureHuntControl'

/** The board, and the tasks and packs that bring its coins. */
export class TreasureHuntMainControl extends EventPage<UI_ViewTreasureHuntMain> {
  static readonly getInstance = single(
    () => new TreasureHuntMainControl(UI_ViewTreasureHuntMain, treasureHuntScenes.main),
  )

  private readonly store = VoTreasureHuntControl.getInstance()
  declare private tabs: Tabs<'draw' | 'tasks' | 'shop'>

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const hasFree = () => !!store.price && waitsInTasks(this.activityID, store.price.dropID)
    const shop = {
      open: () => this.tabs.open(hasFree() ? 'tasks' : 'shop'),
      packs: () => this.packs(),
      hasFree,
    }
    this.tabs = new Tabs(
      this,
      {
        draw: {
          title: 'treasure_tab_draw',
          part: new TreasureHuntDrawControl(view.m_view_draw, this, shop),
          redPoint: () => store.hasPrize,
        },
        tasks: { title: 'treasure_tab_tasks', redPoint: () => hasFinishedTask(this.activityID) },
        shop: { title: 'treasure_tab_shop', redPoint: () => hasFreeGear(EventType.treasureHunt) },
      },
      { list: view.m_list_tab, pages: view.c_type, fillsWidth: true },
    )
    view.m_btn_loader_add.onClick(this, shop.open)
    view.m_btn_help.onClick(this, () =>
      ActivityTreasureHuntInfoControl.getInstance().showScene(this.activity),
    )
  }

  override updateOnShow(): void {
    this.tabs.open('draw')
  }

  protected override draw(): void {
    const { view, tabs } = this
    showPurse(view.m_loader_coin, view.m_txt_coin_num, this.store.price)
    view.m_txt_line.visible = !this.store.isOver
    if (tabs.current === 'shop') showGears(view.m_list_gear, this.packs())
    if (tabs.current === 'tasks') this.drawTasks()
    standBelow(view.m_host, tabs.current === 'shop' ? view.m_list_gear : view.m_list_task)
  }

  /** Nobody is asked for money where none is taken, or for tokens that this hunt has no more use for. */
  private get maySpend(): boolean {
    const { price, mostDrawsLeft } = this.store
    return game.mayRecharge() && !!price && ownedOf(price) < mostDrawsLeft
  }

  private packs(): Gear[] {
    return gearsOf(EventType.treasureHunt).filter(({ isFree }) => isFree || this.maySpend)
  }

  /** A tap on one that is finished takes all that are. */
  private drawTasks(): void {
    const all = tasksOf(this.activityID).filter(
      ({ tableData, state }) =>
        tableData.type !== TaskType.money || state !== TaskState.open || this.maySpend,
    )
    const left = chainHeads(all, false)
    // With nothing left to do, the finished ones stay in sight.
    const tasks = left.length ? left : chainHeads(all)
    const claim = (): void =>
      ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize(
        VOTaskControl.getInstance().getLimitVecTaskID(tasks),
      )
    const shown = tasks.map(task => ({ ...withWay(task), claim }))
    this.view.m_list_task.fill(inTaskOrder(shown), showTask)
  }
}
