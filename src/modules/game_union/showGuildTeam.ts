import type { UI_ItemGuildTeam } from '@/guicode/viewuicode/game_union_war'
import type { VoCommonHeroTeamData } from '@/modules/common_choose_hero/pickers'
import { showTeamTabs, teamOf } from '@/modules/common_choose_hero/TeamPicker'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showLegendGem } from '@/modules/items/showLegendGem'

interface TeamChoice {
  readonly fightType: number
  readonly teams: readonly VoCommonHeroTeamData[]
  readonly shown: VoCommonHeroTeamData
  /** After the last battle no team calls for heroes. */
  readonly isPlayedOut: boolean | undefined
  choose(position: number): void
  edit(): void
  editGem(): void
}

/** The squads of the war, or the teams of the league. */
export function showGuildTeam(view: UI_ItemGuildTeam, choice: TeamChoice): void {
  const { fightType, teams, shown, isPlayedOut, choose, edit, editGem } = choice
  const { total } = VOHeroFightValueControl.getInstance().getTeamFightValue(teamOf(fightType, shown))
  showTeamTabs(view.m_list_select_team, teams, shown, choose, isPlayedOut ? () => false : undefined)
  view.m_list_hero.fill(shown.heros, (card, hero) => {
    showHeroCard(card, hero)
    card.c_own.pageIf('own hero', hero?.isMe)
    card.grayed = shown.locked
    card.setClick(card, edit)
  })
  view.m_itemFightValue.m_txt_fighting.text = total
  view.m_btn_team.setClick(view, edit)
  view.m_item_gem.visible = areGemsOpen()
  view.m_item_gem.setClick(view, editGem)
  showLegendGem(view.m_item_gem, shown.gems)
}
