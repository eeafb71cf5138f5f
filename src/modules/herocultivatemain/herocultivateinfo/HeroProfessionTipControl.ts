import { PanelControl } from '@/common/scene/PanelControl'
import { PopPlace } from '@/common/scene/popViewPlace'
import { word } from '@/globals/word'
import { UI_ItemHeroProfessionalInfo } from '@/guicode/viewuicode/game_hero_cultivate'
import type { ItemHeroTableData } from '@/staticdata/heroes'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { heroScenes } from '../scenes'

/** Tells what a hero's job and element mean. */
export class HeroProfessionTipControl extends PanelControl<UI_ItemHeroProfessionalInfo> {
  static readonly getInstance = single(
    () => new HeroProfessionTipControl(UI_ItemHeroProfessionalInfo, heroScenes.profession),
  )

  declare private hero: ItemHeroTableData

  openScene(hero: ItemHeroTableData | undefined, anchor: UIObject): void {
    if (!hero) return
    this.hero = hero
    this.scene.showPopView(anchor, PopPlace.below)
  }

  protected override draw(): void {
    const { m_item_job: job, m_item_element: element, c_element } = this.view
    const [damage] = this.hero.heroElementArr
    job.m_loader_icon.url = this.hero.professional_icon_small
    job.m_txt_name.text = word(this.hero.txt_professional_info)
    job.m_txt_info.text = word(`hero_job_info_${this.hero.heroJob}`)
    c_element.pageIf('element', damage)
    if (!damage) return
    element.m_loader_icon.url = this.hero.professional_icon_element
    element.m_txt_name.text = word(`common_attr_type${damage}`)
    element.m_txt_info.text = word(`common_attr_type_info${damage}`)
  }
}
