import { PanelControl } from '@/common/scene/PanelControl'
import type {
  UI_ItemReleaseMePlayerSkill,
  UI_ItemReleaseOtherPlayerSkill,
} from '@/guicode/viewuicode/basic_component'
import type { BattlePlayerSkillTableData } from '@/staticdata/skills'

type Banner = UI_ItemReleaseMePlayerSkill | UI_ItemReleaseOtherPlayerSkill
type Skill = Pick<BattlePlayerSkillTableData, 'icon' | 'releaseEffectBg'>

/** Flashes a player skill over the upper board, from the left for the own one, and closes by itself. */
export abstract class AbsReleasePlayerSkillControl extends PanelControl<Banner> {
  /** From the middle of the screen. */
  protected abstract readonly offsetY: number
  private skill!: Skill

  showScene(skill: Skill): void {
    this.skill = skill
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_loader_animontion.visible = false
  }

  override updateOnShow(): void {
    const { view, skill } = this
    view.touchable = false
    view.y += this.offsetY
    view.m_loader_player_skill.url = skill.icon
    view.m_loader_player_skillBg.url = skill.releaseEffectBg
    view.t_releaseAction.play(() => this.hideScene())
  }

  override updateOnHide(): void {
    this.view.t_releaseAction.toStart()
  }
}
