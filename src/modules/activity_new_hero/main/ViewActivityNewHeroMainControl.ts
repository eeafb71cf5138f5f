import { UI_ViewActivityNewHeroMain } from '@/guicode/viewuicode/activity_new_hero'
import { EventType } from '@/modules/activitys/EventType'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGoods } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { taskPrizes } from '@/modules/activitys/tasks'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { showRoad } from '../heroRoadTask/roadPage'
import { newHeroScenes } from '../scenes'
import { ServiceNewHeroActivityMainControl } from '../vos/ServiceNewHeroActivityMainControl'
import { type HeroPage, VoNewHeroActivityGroupControl } from '../vos/VoNewHeroActivityGroupControl'
import { ActivityHonorSailHeroRecomControl } from './ActivityHonorSailHeroRecomControl'
import { scrollToNext, showStages } from './growthPage'
import { heroOf, previewHero } from './heroPreview'

/** A hero's week: stages that its level opens, a task for each day, and a shop. */
export class ViewActivityNewHeroMainControl extends EventPage<UI_ViewActivityNewHeroMain> {
  static readonly getInstance = single(
    () => new ViewActivityNewHeroMainControl(UI_ViewActivityNewHeroMain, newHeroScenes.main),
  )

  protected override readonly timeText = 'text_time'
  private readonly store = ServiceNewHeroActivityMainControl.getInstance()
  declare private tabs: Tabs<HeroPage>

  override initOnceWhenOnShow(): void {
    const { view } = this
    const tab = (page: HeroPage, prizes?: (activityID: number) => Drop[]) => ({
      title: `new_hero_tab_${page}` as const,
      wanted: () => this.idOf(page),
      prizes: () => prizes?.(this.idOf(page)) ?? [],
    })
    this.tabs = new Tabs(
      this,
      {
        growth: tab('growth', id => this.store.duePrizes(id)),
        road: tab('road', taskPrizes),
        shop: tab('shop'),
      },
      { list: view.m_list, fillsWidth: true, pages: view.c_page },
    )
    view.m_btn_heroDetails.onClick(this, () => previewHero(this.activity.m_activityTableData.param1))
    view.m_btn_top.onClick(this, () => ActivityHonorSailHeroRecomControl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    this.hear(this.store, 'GROWTH_CHANGE', () =>
      scrollToNext(this.view.m_ItemHeroGrowthRewardList, this.idOf('growth')),
    )
    this.tabs.openLit('growth')
  }

  protected override draw(): void {
    const { view } = this
    const { clientType, m_activityTableData: row } = this.activity
    const page = this.tabs.current
    const id = this.idOf(page)
    view.m_txt_line.visible = this.store.hasStepsLeft(this.idOf('growth'))
    view.c_face.selectedPage = clientType
    view.m_txt_title.text = this.activity.title
    if (clientType !== EventType.risingHeroes) {
      view.m_NewHeroIcon.url = heroOf(row.param1)?.getHeroIcon() ?? ''
      showPurse(view.m_loader_currency_icon, view.m_text_currency_num, {
        dropType: DropType.item,
        dropID: row.param2,
        dropNum: 0,
      })
    }
    if (page === 'growth') showStages(view.m_ItemHeroGrowthRewardList, id)
    else if (page === 'road') showRoad(view.m_task_list, id)
    else {
      showGoods(view.m_list_goods, goodsOf(id))
      standBelow(view.m_host, view.m_list_goods)
    }
  }

  private idOf(page: HeroPage): number {
    return VoNewHeroActivityGroupControl.pageOf(this.activity, page)
  }
}
