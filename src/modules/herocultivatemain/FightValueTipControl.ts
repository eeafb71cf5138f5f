/*
 * Pops up below an anchor and splits a team's fight value into three parts: heroes, gems and
 * runes. `openScene` keeps the team, and `draw` asks VOHeroFightValueControl for the parts each
 * time, so no numbers are stored here.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { PopPlace } from '@/common/scene/popViewPlace'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ItemFightValueTip } from '@/guicode/viewuicode/basic_component'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import type { Team } from './heroHooks'
import { heroScenes } from './scenes'
import { VOHeroFightValueControl } from './vos/VOHeroFightValueControl'

/** Tells what a team's fight value is made of. */
export class FightValueTipControl extends PanelControl<UI_ItemFightValueTip> {
  static readonly getInstance = single(
    () => new FightValueTipControl(UI_ItemFightValueTip, heroScenes.fightValue),
  )

  declare private team: Team

  openScene(team: Team, anchor: UIObject): void {
    // The team must be set before the view pops up, since `draw` asks for the values of this team.
    this.team = team
    this.scene.showPopView(anchor, PopPlace.below)
  }

  protected override draw(): void {
    const { view } = this
    const { heroes, gem, runes } = VOHeroFightValueControl.getInstance().getTeamFightValue(this.team)
    view.c_arrow.page = 'below the target'
    view.m_txt_tip.text = word('item_fight_value_tip_title')
    view.m_txt_uplevel.text = word('item_fight_value_tip_hero_state')
    // The plus sign is fixed text, so each part is expected to be zero or more.
    view.m_txt_uplevel_num.text = `+${withCommas(heroes)}`
    view.m_txt_gem.text = word('item_fight_value_tip_gem')
    view.m_txt_gem_num.text = `+${withCommas(gem)}`
    view.m_txt_rune.text = word('item_fight_value_tip_rune')
    view.m_txt_rune_num.text = `+${withCommas(runes)}`
  }
}
