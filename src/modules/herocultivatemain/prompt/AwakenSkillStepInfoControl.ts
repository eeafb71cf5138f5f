import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewAwakeSkillInfo } from '@/guicode/viewuicode/game_hero_cultivate'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { fitToList } from '@/modules/panels/fitToList'
import { ItemHeroSkillTableDataUtils } from '@/modules/utils/heroes'
import type { ItemHeroSkillLevelUpTableData } from '@/staticdata/heroes'
import { single } from '@/utils/single'
import { heroScenes } from '../scenes'
import { awakeningsOf, type Step, stepsOf, stepText, stepTitle } from '../vos/VOAwakeInfoData'
import { skillText } from '../vos/VOSuperSkillData'
import { type Ladder, showLadder } from './showLadder'

/** The steps of a hero's awakenings, or the levels of a super skill. */
export class AwakenSkillStepInfoControl extends PanelControl<UI_ViewAwakeSkillInfo> {
  static readonly getInstance = single(
    () => new AwakenSkillStepInfoControl(UI_ViewAwakeSkillInfo, heroScenes.steps),
  )

  private title = ''
  declare private ladder: Ladder

  openSteps(hero: VOItemHero, first: Step): void {
    const rungs = awakeningsOf(hero)
      .flatMap(stepsOf)
      .map(step => ({
        level: step.heroLevel,
        title: stepTitle(hero, step.heroLevel),
        text: stepText(hero, step),
      }))
    this.title = word(hero.baseData.quality === HeroQuality.myth ? 'UI_describe_302_1' : 'UI_describe_302')
    this.ladder = { rungs, reached: hero.serverData.level, inView: first.heroLevel }
    this.scene.showScene()
  }

  /** `reached` is 0 for a skill that isn't open yet. */
  openSkillLevels(
    { heroskillID, skillLevel, skillNameUrl }: ItemHeroSkillLevelUpTableData,
    reached: number,
  ): void {
    const rows = ItemHeroSkillTableDataUtils.getSkillItemUpLevelBySkillID(heroskillID)
    const rungs = rows.map(row => ({ level: row.skillLevel, title: '', text: skillText(row) }))
    this.title = word(skillNameUrl)
    this.ladder = { rungs, reached, inView: skillLevel }
    this.scene.showScene()
  }

  override updateOnShow(): void {
    const { view } = this
    view.m_txt_title.text = this.title
    showLadder(view.m_skill_list, this.ladder)
    fitToList(view, view.m_skill_list)
  }
}
