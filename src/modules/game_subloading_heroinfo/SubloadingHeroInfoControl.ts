import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import type { LoadingCard } from '@/common/subloading/GameSubloadingView'
import { browser } from '@/engine/browser'
import { WHEN_IDLE } from '@/engine/Loader'
import { word } from '@/globals/word'
import type { UI_ItemSubloadingHeroInfo } from '@/guicode/viewuicode/game_subloading'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { SubloadingHeroTableDataUtils } from '@/modules/utils/heroes'
import type { SubloadingHeroTableData } from '@/staticdata/heroes'
import { single } from '@/utils/single'

/** The card of the loading screen that presents one hero. */
export class SubloadingHeroInfoControl implements LoadingCard<UI_ItemSubloadingHeroInfo> {
  static readonly getInstance = single(() => new SubloadingHeroInfoControl())

  declare private m_viewRender: UI_ItemSubloadingHeroInfo
  /** Whom the next loading screen presents: the pictures would else come when it is nearly over. */
  private next: SubloadingHeroTableData | undefined

  initOnceWhenOnShow(view: UI_ItemSubloadingHeroInfo): void {
    this.m_viewRender = view
  }

  updateOnShow(): void {
    const { m_viewRender: view } = this
    const hero = this.next ?? chooseHero()
    this.next = undefined
    if (!hero) return
    view.m_loader_hero.url = hero.icon
    view.m_loader_skill.url = hero.skillIcon
    view.m_loader_quality.url = hero.quality
    view.m_text_name.text = word(hero.name)
    view.m_text_skill_des.text = word(hero.skillDes)
  }

  updateOnHide(): void {
    if (this.next || browser.savesData) return
    this.next = chooseHero()
    if (!this.next) return
    const { icon, skillIcon, quality } = this.next
    AssetControl.getInstance().fetchAhead(pictureFiles([icon, skillIcon, quality]), WHEN_IDLE)
  }
}

function chooseHero(): SubloadingHeroTableData | undefined {
  const bag = VOItemControl.getInstance()
  return SubloadingHeroTableDataUtils.getRandomHeroTableData(id => !!bag.getItemByStaticId(id))
}
