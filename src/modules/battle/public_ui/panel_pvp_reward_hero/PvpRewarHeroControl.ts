import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { word } from '@/globals/word'
import { UI_ViewPvpRewardHero } from '@/guicode/viewuicode/game_pve'
import { showHero } from '@/modules/bone/showHero'
import { guideScenes } from '@/modules/homeGuide/scenes'
import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import type { VOItemGuideLevel } from '@/modules/homeGuide/vos/VOItemGuideLevel'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { PveLiveItemControl } from '../../base/liveitem/PveLiveItemControl'
import { leaveBattle } from '../end_parts/endScreen'
import { PvpEndShowControl } from '../panel_pvp_end_show/PvpEndShowControl'

/** The row of the hero who waits on a tutorial's map. */
const heroLiveItemType = 2001

/** Presents the hero that a level of the tutorial gives. */
export class PvpRewarHeroControl extends PanelControl<UI_ViewPvpRewardHero> {
  static readonly getInstance = single(
    () => new PvpRewarHeroControl(UI_ViewPvpRewardHero, guideScenes.rewardHero),
  )

  private m_voGuideLevel: VOItemGuideLevel | undefined

  showRewardHero(): void {
    this.m_voGuideLevel = VOGuideLevelControl.getInstance().getCurrentVoGuideLevel()
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, this.confirm)
  }

  override updateOnShow(): void {
    const { view } = this
    const level = this.m_voGuideLevel?.tableData
    const hero = ItemTableData.getData(level?.rewardList[0] ?? 0)
    if (!level || !hero) return
    SoundControl.getInstance().playSoundById(SoundId.won)
    showHero(view.m_item_hero.m_bone, hero.id, 0, 'animationIdSkill')
    view.m_loader_icon.url = hero.icon
    view.c_quality.selectedIndex = hero.quality
    view.m_text_name.text = word(hero.name_word)
    view.m_text_desc.text = word(hero.info_word)
    PveLiveItemControl.getInstance().removeLiveItemByType(heroLiveItemType)
    const { m_item_hero: figure } = view
    const start = view.getChild(level.rewardHeroItemName) ?? figure
    view.t_show.setLabel('startPos', start.x - figure.x, start.y - figure.y)
    view.t_show.play()
  }

  private confirm(): void {
    if (!this.m_voGuideLevel?.tableData.showWin) return void leaveBattle(this)
    // This screen stays under the next one, or the battle would show through for a moment.
    PvpEndShowControl.getInstance().showPvpEndShow(true, this.m_voGuideLevel)
  }
}
