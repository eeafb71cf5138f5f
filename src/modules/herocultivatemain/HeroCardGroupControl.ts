/*
 * Lists the team ideas of the static table, one card for each, with its difficulty, a text and
 * five heroes.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewHeroCardGroup } from '@/guicode/viewuicode/game_hero_cultivate'
import { rowsOf } from '@/modules/utils/shapes'
import { HeroCardGroupClientTableData } from '@/staticdata/heroes'
import { single } from '@/utils/single'
import { showHeroes } from './heroCard'
import { heroScenes } from './scenes'

const groups = rowsOf(HeroCardGroupClientTableData)

/** Ideas for teams, from the easy to the hard. */
export class HeroCardGroupControl extends PanelControl<UI_ViewHeroCardGroup> {
  static readonly getInstance = single(
    () => new HeroCardGroupControl(UI_ViewHeroCardGroup, heroScenes.teamIdeas),
  )

  protected override draw(): void {
    // A row holds several ideas in parallel arrays, and `cardgroupInfo` sets their number: three
    // texts give cards at 0, 1 and 2. `cardgroup_heroId` must be as long, or taking the heroes
    // apart throws.
    const ideas = groups().flatMap(row => row.cardgroupInfo.map((_, at) => ({ row, at })))
    this.view.m_list_group.fill(ideas, (card, { row, at }) => {
      const { heroID_1, heroID_2, heroID_3, heroID_4, heroID_5 } = row.cardgroup_heroId[at]
      card.c_difficulty.selectedIndex = row.difficulty[at]
      card.m_txt_info.text = word(row.cardgroupInfo[at])
      showHeroes(card.m_list_hero, [heroID_1, heroID_2, heroID_3, heroID_4, heroID_5])
    })
  }
}
