import type { LoadingCard } from '@/common/subloading/GameSubloadingView'
import { word } from '@/globals/word'
import type { UI_ItemSubloadingHeroInfo } from '@/guicode/viewuicode/game_subloading'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { SubloadingHeroTableDataUtils } from '@/modules/utils/heroes'
import { single } from '@/utils/single'

/** The card of the loading screen that presents one hero. */
export class SubloadingHeroInfoControl implements LoadingCard<UI_ItemSubloadingHeroInfo> {
  static readonly getInstance = single(() => new SubloadingHeroInfoControl())

  declare private m_viewRender: UI_ItemSubloadingHeroInfo

  initOnceWhenOnShow(view: UI_ItemSubloadingHeroInfo): void {
    this.m_viewRender = view
  }

  updateOnShow(): void {
    const { m_viewRender: view } = this
    const bag = VOItemControl.getInstance()
    const hero = SubloadingHeroTableDataUtils.getRandomHeroTableData(id => !!bag.getItemByStaticId(id))
    if (!hero) return
    view.m_loader_hero.url = hero.icon
    view.m_loader_skill.url = hero.skillIcon
    view.m_loader_quality.url = hero.quality
    view.m_text_name.text = word(hero.name)
    view.m_text_skill_des.text = word(hero.skillDes)
  }

  updateOnHide(): void {}
}
