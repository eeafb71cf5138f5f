/*
 * Draws the part that hero pickers share: a team's slots over a list of heroes that can be
 * narrowed by quality, with the team's fight value, gem and buttons. TeamPicker itself keeps only
 * the chosen quality. Team, slots and candidates are asked anew from its Picking at each draw, and
 * a tap on a hero goes back there, so the owner changes its data and has to redraw. The functions
 * after it serve pickers that edit copies of several teams: they find the team of a hero, carry
 * unsent choices over a refresh, draw the team tabs and close a picker.
 */
import type { AbsScene } from '@/common/scene/AbsScene'
import { SceneControl } from '@/common/scene/SceneControl'
import { word } from '@/globals/word'
import type { UI_ItemBtnTeam } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemCommonChooseHero, UI_ItemTeamPicker } from '@/guicode/viewuicode/game_common_choose_hero'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { FightValueTipControl } from '@/modules/herocultivatemain/FightValueTipControl'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { showTeamButtons } from '@/modules/herocultivatemain/plugParts'
import { VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showLegendGem } from '@/modules/items/showLegendGem'
import { PartControl } from '@/modules/panels/PartControl'
import { shareBar } from '@/modules/panels/shareBar'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ItemUtils } from '@/utils/ItemUtils'
import type { VoCommonHeroTeamData } from './pickers'
import { type VoItemCommonChooseHero, weightOf } from './VoItemCommonChooseHero'

/**
 * Each value equals its own index, which lets showQualityTabs use a quality as the selected index
 * of the list. 0 means no filter.
 */
const QUALITIES = [0, 1, 2, 3, 4, 5]

/** What a picker shows and does. */
export interface Picking {
  /**
   * Asked at each draw and again at a tap on the fight value, so it has to reflect what is chosen
   * at that moment.
   */
  team(): Team
  slots(): VoItemCommonChooseHero[]
  candidates(): VoItemCommonChooseHero[]
  /** A hero of the list or of a slot was tapped. */
  toggle(hero: VOItemHero, isInSlot: boolean): void
  /** What a tap on the gem does; nothing where the team has no place for one. */
  gemChoice?(): (() => void) | undefined
}

/** The part that all pickers have: a team over the heroes to choose from. */
export class TeamPicker extends PartControl<UI_ItemTeamPicker> {
  private quality = 0

  constructor(
    view: UI_ItemTeamPicker,
    private readonly picking: Picking,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    const { view, picking } = this
    // The choice is asked for again at the tap, so it fits the state of that moment. The first
    // call is of the optional method, the second of the action it returned; either may be absent,
    // and then nothing happens.
    view.m_item_gem.onClick(this, () => picking.gemChoice?.()?.())
    view.m_itemFightValue.onClick(this, () =>
      FightValueTipControl.getInstance().openScene(picking.team(), view.m_itemFightValue),
    )
  }

  override updateOnShow(): void {
    // The filter does not outlast a closing: each show starts with all heroes. The call also
    // draws, so no separate redraw is needed.
    this.chooseQuality(0)
  }

  protected override draw(): void {
    const { view, picking, quality } = this
    const team = picking.team()
    // Quality 0 lets every entry pass; with another quality an entry without a hero drops out.
    // Since filter makes a new array, the sort does not reorder the one the owner handed over.
    const listed = picking
      .candidates()
      .filter(({ voItemHero }) => !quality || voItemHero?.baseData.quality === quality)
      .sort((a, b) => weightOf(b) - weightOf(a))
    // The names count from 1, so the first cell is slot_1. The prefix is more than a label:
    // drawHero reads it to tell a slot from the list.
    view.m_list_select_me.fill(picking.slots(), (cell, entry, at) =>
      this.drawHero(cell, entry, `slot_${at + 1}`),
    )
    view.m_list_hero.fill(listed, (cell, entry) => this.drawHero(cell, entry, `hero_${entry.voItemHero?.id}`))
    view.c_empty.pageIf('none', !listed.length)
    view.m_itemFightValue.m_txt_fighting.text =
      VOHeroFightValueControl.getInstance().getTeamFightValue(team).total
    view.m_item_gem.visible = !!picking.gemChoice?.()
    showLegendGem(view.m_item_gem, team.gem)
    showTeamButtons(view.m_list_buttons, team)
    showQualityTabs(view.m_list_quality, quality, other => this.chooseQuality(other))
  }

  private chooseQuality(quality: number): void {
    this.quality = quality
    // A position scrolled to under the old filter means nothing in the new list.
    this.view.m_list_hero.scrollPane?.scrollToTop()
    this.redraw()
  }

  private drawHero(cell: UI_ItemCommonChooseHero, entry: VoItemCommonChooseHero, name: string): void {
    const { voItemHero: hero, disable, selected, team, locked } = entry
    const card = cell.m_item_hero
    cell.name = name
    showHeroCard(card, hero)
    // The ban comes before the choice: a hero that is both disabled and selected shows as not
    // allowed.
    card.c_select.page = disable ? 'not allowed' : selected ? 'chosen' : 'free'
    card.c_own.pageIf('own hero', hero?.isMe)
    cell.c_team.pageIf('numbered', team)
    cell.c_lock.pageIf('locked', locked)
    cell.m_txt_team.text = team ?? ''
    // An empty slot ignores the tap. Whether the hero was tapped in a slot or in the list is read
    // from the cell's name, so a new naming must keep the slot prefix.
    cell.setClick(this, () => hero && this.picking.toggle(hero, name.startsWith('slot')))
  }
}

interface Picker {
  readonly scene: AbsScene
  hideScene(): void
}

/** Its matter is over, and so are the questions on it. */
export function closePicker(picker: Picker): void {
  AlertControl.getInstance().endQuestion()
  SceneControl.getInstance().popBoxesOn(picker.scene)
  picker.hideScene()
}

/** A tab for all heroes, quality 0, and one for each quality. */
export function showQualityTabs(
  list: UI_ItemTeamPicker['m_list_quality'],
  shown: number,
  choose: (quality: number) => void,
): void {
  list.fill(QUALITIES, (tab, quality) => {
    tab.name = `quality_${quality}`
    tab.title = quality ? ItemUtils.getQualityName(quality) : word('common_all')
    tab.setClick(tab, () => choose(quality))
  })
  shareBar(list)
  list.selectedIndex = shown
}

/** The player's heroes, each with the team that has it. */
export const candidatesFor = (
  heroes: readonly VOItemHero[],
  teams: readonly VoCommonHeroTeamData[],
): VoItemCommonChooseHero[] =>
  heroes.map(voItemHero => {
    // A hero that stands in no team gets selected false, and neither a number nor a lock.
    const team = teamWith(teams, voItemHero)
    return { voItemHero, selected: !!team, team: team?.teamPostion, locked: team?.locked }
  })

/**
 * Empty slots are dropped, so an index in heroes is no slot number: [A, undefined, B] becomes [A,
 * B]. Where no array is found for the fight type and position, arrayID is 0.
 */
export const teamOf = (fightType: number, { heros, gems, teamPostion }: VoCommonHeroTeamData): Team => ({
  heroes: heros.flatMap(hero => hero ?? []),
  arrayID: BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(fightType, teamPostion)?.arrayID ?? 0,
  fightType,
  gem: gems,
})

/**
 * Compares ids, not objects, so a hero is also found when a store has made its objects anew. If
 * two teams held the same hero, the first would be returned.
 */
export const teamWith = <One extends VoCommonHeroTeamData>(
  teams: readonly One[],
  { id }: VOItemHero,
): One | undefined => teams.find(({ heros }) => heros.some(hero => hero?.id === id))

/** The copy of a team in which the player has chosen something that was not sent, while the team is open. */
export function draftOf<Copy extends VoCommonHeroTeamData>(
  { teamPostion, locked }: VoCommonHeroTeamData,
  copies: readonly Copy[],
  told: readonly VoCommonHeroTeamData[],
  chosenIn: (team: VoCommonHeroTeamData) => string,
): Copy | undefined {
  // The copy is compared with the team it was made from, not with the newly read one; otherwise
  // each change by the server would look like a choice of the player. With 1,2 told and 1,3 in the
  // copy, the copy is returned and outlives a refresh that brings 4,5. With 1,2 in both, the
  // result is undefined and the caller takes 4,5. A team that is locked by now loses its draft.
  const copy = copies.find(team => team.teamPostion === teamPostion)
  const before = told.find(team => team.teamPostion === teamPostion)
  return copy && before && !locked && chosenIn(copy) !== chosenIn(before) ? copy : undefined
}

/** A tab for each team, where there are several. Those that still lack something are marked. */
export function showTeamTabs(
  list: UIList<UI_ItemBtnTeam>,
  teams: readonly VoCommonHeroTeamData[],
  shown: VoCommonHeroTeamData,
  choose: (position: number) => void,
  lacks = (team: VoCommonHeroTeamData): boolean => team.heros.includes(undefined),
): void {
  // A single team still gets its tab filled and selected; the list is merely hidden.
  list.visible = teams.length > 1
  list.fill(teams, (tab, team) => {
    tab.name = `team_${team.teamPostion}`
    // Positions count from 1, the pages of the controller from 0.
    tab.c_index.selectedIndex = team.teamPostion - 1
    tab.c_lock.pageIf('locked', team.locked)
    tab.c_set.pageIf('hero or gem missing', !team.locked && lacks(team))
    tab.setClick(tab, () => choose(team.teamPostion))
  })
  // Some stores make their teams anew at each question.
  list.selectedIndex = teams.findIndex(({ teamPostion }) => teamPostion === shown.teamPostion)
}
