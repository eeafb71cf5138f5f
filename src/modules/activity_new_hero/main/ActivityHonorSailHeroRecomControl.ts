import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemTopHeroType, UI_ViewTopHeroRecommend } from '@/guicode/viewuicode/activity_new_hero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { fitToList } from '@/modules/panels/fitToList'
import { ActivityHonorHeroRecommendTableDataUtils } from '@/modules/utils/activities'
import type { ActivityHonorSailHeroRecommendTableData as Recommended } from '@/staticdata/activityMatches'
import { single } from '@/utils/single'
import { newHeroScenes } from '../scenes'
import { heroOf, previewHero, writeOnCard } from './heroPreview'

/** The heroes that are worth raising, by what they are good at. */
export class ActivityHonorSailHeroRecomControl extends PanelControl<UI_ViewTopHeroRecommend> {
  static readonly getInstance = single(
    () => new ActivityHonorSailHeroRecomControl(UI_ViewTopHeroRecommend, newHeroScenes.recommended),
  )

  protected override draw(): void {
    const kinds = Object.values(
      ActivityHonorHeroRecommendTableDataUtils.getActivityHonorHeroRecommendByType(),
    )
    const { view } = this
    view.m_item_list.fill(kinds, (item, heroes) => {
      item.c_txt_type.selectedIndex = kinds.indexOf(heroes)
      choose(item, heroes, heroes[0])
    })
    fitToList(view, view.m_item_list)
  }
}

function choose(item: UI_ItemTopHeroType, heroes: readonly Recommended[], chosen: Recommended): void {
  item.m_loader_hero.url = heroOf(chosen.heroID)?.getHeroIcon() ?? ''
  item.m_loader_hero.setClick(item, () => previewHero(chosen.heroID))
  item.m_txt_tital.text = word(chosen.heroTital)
  item.m_txt_info.text = word(chosen.heroInfo)
  item.m_list_hero.fill(heroes, (card, hero) => {
    showHeroCard(card, heroOf(hero.heroID))
    writeOnCard(card, '')
    card.alpha = hero === chosen ? 1 : 0.55
    card.setClick(card, () => choose(item, heroes, hero))
  })
}
