/*
 * Lets the player hand out legend gems to the teams of a mode and sends the whole assignment at
 * once. openScene stores the mode's choice, and readTeams builds an editable copy of its teams at
 * each show and after each change the choice names. Taps go through toggle, which alters only that
 * copy, and send passes the copy on. The list last read is kept in told, so that unsent choices
 * can be told from server data, both at a refresh and when the player leaves.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { UI_ItemLegendStone } from '@/guicode/viewuicode/basic_component'
import { UI_ViewCommonWithTeamGem } from '@/guicode/viewuicode/game_common_choose_hero'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import { hint } from '@/modules/hint/hint'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showLegendGem } from '@/modules/items/showLegendGem'
import { askBeforeLoss } from '@/modules/panels/askBeforeLoss'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { single } from '@/utils/single'
import type { GemsChoice, VoCommonHeroTeamData } from '../pickers'
import { pickerScenes } from '../scenes'
import { closePicker, draftOf, showTeamTabs } from '../TeamPicker'

type Copy = Omit<VoCommonHeroTeamData, 'gems'> & { gems?: RealItem }

/**
 * A team without a gem gives the text 'undefined', so putting on or taking off a gem counts as a
 * change just like swapping one.
 */
const gemOf = ({ gems }: VoCommonHeroTeamData): string => String(gems?.id)

/** Gives each team at most one legend gem, and no gem to two teams unless the mode shares them. */
export class CommonChooseTeamGemControl extends PanelControl<UI_ViewCommonWithTeamGem> {
  static readonly getInstance = single(
    () => new CommonChooseTeamGemControl(UI_ViewCommonWithTeamGem, pickerScenes.gems),
  )

  declare private choice: GemsChoice
  private m_team_pos = 1
  private m_teamCache: Copy[] = []
  /** The teams from which the copy was made. */
  private told: readonly VoCommonHeroTeamData[] = []

  /**
   * Falls back to the first team when the position is gone. This needs a filled copy: openScene
   * shows nothing without teams, and readTeams closes the panel before it would store an empty
   * list.
   */
  private get shown(): Copy {
    return this.m_teamCache.find(team => team.teamPostion === this.m_team_pos) ?? this.m_teamCache[0]
  }

  openScene(choice: GemsChoice, position: number): void {
    this.choice = choice
    this.m_team_pos = position
    if (choice.teams().length) this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_item_gem.onClick(this, () => this.shown.gems && this.toggle(this.shown.gems))
    this.view.m_btn_equip.onClick(this, this.send)
    askBeforeLoss(this, () => String(this.m_teamCache.map(gemOf)) !== String(this.told.map(gemOf)))
  }

  override updateOnShow(): void {
    for (const [store, type] of this.choice.changes) this.hear(store, type, this.readTeams)
    // With nothing told, draftOf finds no draft, so a copy left over from an earlier opening is
    // not taken for unsent choices in this one.
    this.told = []
    this.readTeams()
  }

  private readTeams(): void {
    const teams = this.choice.teams()
    if (!teams.length) return void closePicker(this)
    const drafts = teams.map(team => draftOf(team, this.m_teamCache, this.told, gemOf))
    // The gems of teams that follow the server. A draft may not keep one of these: if team 1's
    // draft holds gem 7 and the server now reports 7 in team 2, worn is [7] and team 1 ends up
    // without a gem. Where gems are shared the list is empty, and drafts keep theirs.
    const worn = this.choice.sharesGems
      ? []
      : teams.flatMap(({ gems }, at) => (gems && !drafts[at] ? gems.id : []))
    // New objects, because toggle writes to gems and must not change the teams that the mode
    // handed over.
    this.m_teamCache = teams.map((team, at) => {
      const { gems } = drafts[at] ?? team
      return { ...team, gems: drafts[at] && gems && worn.includes(gems.id) ? undefined : gems }
    })
    // Set only after the drafts are worked out, since they are measured against the previous list.
    this.told = teams
    this.redraw()
  }

  protected override draw(): void {
    const { view, shown } = this
    const gems = VOItemLegendGemControl.getInstance().allCanEquipGems
    const choose = (position: number): void => {
      // Remembers the position, not the team, because readTeams replaces the objects.
      this.m_team_pos = position
      this.redraw()
    }
    showTeamTabs(view.m_list_select_team, this.m_teamCache, shown, choose, team => !team.gems)
    view.m_list_hero.fill(shown.heros, (card, hero) => {
      showHeroCard(card, hero)
      card.setClick(card, () => shown.locked && hint('mythic_plus_upon_team_lock'))
    })
    view.m_list_gems.fill(gems, (cell, gem) => this.drawGem(cell.m_item_stone, gem))
    view.c_empty.pageIf('gems', gems.length)
    view.m_btn_equip.grayed = !gems.length
    showLegendGem(view.m_item_gem, shown.gems)
    const skill =
      shown.gems && ItemLegendGemTableDataUtils.getGemDataByStar(shown.gems.id, 1)?.activeSkillInfo
    // White on the dark ground: the colours of these texts are made for paper.
    view.m_txt_gemInfo.text = word(skill ?? '')
  }

  private wearerOf({ id }: RealItem): Copy | undefined {
    // Where gems are shared, only the shown team counts as a wearer, so a gem in another team can
    // still be chosen here.
    const wearers = this.choice.sharesGems ? [this.shown] : this.m_teamCache
    return wearers.find(team => team.gems?.id === id)
  }

  private drawGem(cell: UI_ItemLegendStone, gem: RealItem): void {
    const wearer = this.wearerOf(gem)
    showLegendGem(cell, gem)
    cell.c_select.page = !wearer ? 'not chosen' : wearer.locked ? 'worn by a locked team' : 'worn by a team'
    if (wearer) cell.c_team.selectedIndex = wearer.teamPostion - 1
    cell.setClick(this, this.toggle, [gem])
  }

  private toggle(gem: RealItem): void {
    const { shown } = this
    // A gem in an open team is taken off, even if another team is shown. Moving gem 5 from team 1
    // to team 2 therefore takes two taps with team 2 shown: the first clears team 1, the second
    // fills team 2. A team that already wears a gem has to give it up before it can get another.
    const wearer = this.wearerOf(gem)
    if (wearer?.locked) hint('mythic_plus_upon_gem_lock')
    else if (wearer) wearer.gems = undefined
    else if (shown.locked) hint('mythic_plus_upon_team_lock')
    else if (shown.gems) hint('hero_picker_gem_taken')
    else shown.gems = gem
    this.redraw()
  }

  private send(): void {
    if (!VOItemLegendGemControl.getInstance().allCanEquipGems.length) {
      hint('common_team_gem_no_have_up')
      return
    }
    this.hideScene()
    // Holds an entry for every team, locked ones included; undefined stands for no gem.
    this.choice.sendGems(new Map(this.m_teamCache.map(team => [team.teamPostion, team.gems])))
  }
}
