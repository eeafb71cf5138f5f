/*
 * Runs the panel in which a player puts together a team, and returns the heroes through the
 * callback of the `TeamChoice` it was opened with. The panel works on its own copy of the hero
 * ids, while a picked gem goes to the choice at once. An inner `TeamPicker` gets this object as
 * its `Picking`, and `toggle` changes the copy and redraws. Confirming looks for empty slots, then
 * warns of missing gems or runes, and only then hides the panel and calls back.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewCommonChooseHeroNew } from '@/guicode/viewuicode/game_common_choose_hero'
import { ask } from '@/modules/alert/ask'
import { runesNeedCare } from '@/modules/game_rune_stone/runeStoneWays'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { heroOf } from '@/modules/herocultivatemain/vos/heroLists'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { askBeforeLoss } from '@/modules/panels/askBeforeLoss'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { single } from '@/utils/single'
import { pickGems, type TeamChoice } from './pickers'
import { pickerScenes } from './scenes'
import { closePicker, type Picking, TeamPicker } from './TeamPicker'
import type { VoItemCommonChooseHero } from './VoItemCommonChooseHero'

/** Picks the team of a mode, and hands it back. */
export class CommonChooseHeroNewControl extends PanelControl<UI_ViewCommonChooseHeroNew> implements Picking {
  static readonly getInstance = single(
    () => new CommonChooseHeroNewControl(UI_ViewCommonChooseHeroNew, pickerScenes.team),
  )

  /**
   * Has no value until `openScene` sets it, which must come before the panel is shown.
   */
  declare private choice: TeamChoice
  /**
   * One hero id for each slot, 0 for an empty one. Its length comes from the choice and stays the
   * same, as heroes are replaced in place.
   */
  private m_hero_array: number[] = []

  openScene(choice: TeamChoice): void {
    this.choice = choice
    // A copy, so that the caller's ids stay as they were and can be compared with when the player
    // leaves.
    this.m_hero_array = [...choice.heroIds]
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.addInner(new TeamPicker(this.view.m_item_picker, this))
    this.view.m_btn_confirm.onClick(this, this.confirm)
    // The order counts as well: "1,2" differs from "2,1", so swapped heroes are a change.
    askBeforeLoss(
      this,
      () => String(this.m_hero_array) !== String(this.choice.heroIds) || !!this.choice.gem?.isUnsent?.(),
    )
  }

  override updateOnShow(): void {
    watchHeroes(this)
    // Set up at each show, because the stores and the closing signal belong to the current choice.
    const { changes = [], closing } = this.choice
    for (const [store, type] of changes) this.watch(store, type)
    if (closing) this.hear(closing, 'CLOSED', () => closePicker(this))
  }

  protected override draw(): void {
    this.view.m_bubble.text = this.choice.bubble ?? word('hero_picker_tip')
    this.view.m_btn_confirm.grayed = this.m_hero_array.includes(0)
    // Barred heroes who are in the team already appear locked in their slots, so only the others
    // are listed.
    const barred = (this.choice.disabled ?? []).filter(id => !this.m_hero_array.includes(id))
    this.view.m_group_disable.visible = barred.length > 0
    this.view.m_list_disable.fill(barred, (cell, id) => {
      cell.m_loader_icon.url = heroOf(id)?.getIcon(true) ?? ''
    })
  }

  team(): Team {
    const { fightType, gem } = this.choice
    const arrayID = BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(fightType)?.arrayID ?? 0
    // Empty slots are dropped, so `heroes` may be shorter than the slots. An `arrayID` of 0 means
    // that the fight type has no row.
    return {
      heroes: this.slots().flatMap(({ voItemHero }) => voItemHero ?? []),
      arrayID,
      fightType,
      gem: gem?.get(),
    }
  }

  slots(): VoItemCommonChooseHero[] {
    const offered = this.offered()
    // The offered hero goes first, since a choice may bring heroes of its own; `heroOf` serves for
    // one in a slot who is not offered.
    return this.m_hero_array.map(id => ({
      voItemHero: id ? (offered.find(hero => hero.id === id) ?? heroOf(id)) : undefined,
      locked: this.choice.disabled?.includes(id),
    }))
  }

  candidates(): VoItemCommonChooseHero[] {
    return this.offered()
      .filter(({ id }) => !this.choice.disabled?.includes(id))
      .map(hero => ({
        voItemHero: hero,
        disable: !this.isAllowed(hero),
        selected: this.m_hero_array.includes(hero.id),
      }))
  }

  /**
   * The first reason that applies is the one told. With slots 5, 0 and 7, hero 9 takes the free
   * place and gives 5, 9, 7; taking 5 out leaves 0, 9, 7, so nobody else moves.
   */
  toggle(hero: VOItemHero, isInSlot: boolean): void {
    const slots = this.m_hero_array
    if (this.choice.disabled?.includes(hero.id)) hint('hero_picker_fixed')
    else if (isInSlot) slots[slots.indexOf(hero.id)] = 0
    else if (slots.includes(hero.id)) hint('hero_picker_chosen')
    else if (!this.isAllowed(hero)) hint('hero_picker_not_allowed')
    else if (!slots.includes(0)) hint('hero_picker_full')
    else slots[slots.indexOf(0)] = hero.id
    this.redraw()
  }

  /**
   * Gives nothing if the mode has no gem or gems are not open yet, and `confirm` relies on that
   * too.
   */
  gemChoice(): (() => void) | undefined {
    const { gem, changes = [], closing } = this.choice
    if (!gem || !areGemsOpen()) return undefined
    const heros = this.slots().map(({ voItemHero }) => voItemHero)
    return () =>
      pickGems({
        // Asked again later, so it answers with no team once this panel has left the stage. The
        // one team has position 1, under which its gem also comes back.
        teams: () => (this.isOnStage ? [{ teamPostion: 1, locked: false, heros, gems: gem.get() }] : []),
        sendGems: gems => {
          gem.set(gems.get(1))
          this.redraw()
        },
        changes: closing ? [...changes, [closing, 'CLOSED']] : changes,
      })
  }

  private offered(): readonly VOItemHero[] {
    return this.choice.candidates?.() ?? VOItemControl.getInstance().getHerosArmedGeneral()
  }

  private isAllowed({ id }: VOItemHero): boolean {
    // Without a list everybody is allowed.
    return this.choice.allowed?.includes(id) ?? true
  }

  private confirm(): void {
    const { gem, arrayID } = this.team()
    // A gem is missed only if the mode wants one, it can be picked here, and the player has some
    // to equip.
    const lacksGem =
      !gem &&
      !this.choice.gem?.isOptional &&
      this.gemChoice() &&
      VOItemLegendGemControl.getInstance().allCanEquipGems.length
    // Without an array there are no runes to look after.
    const lacksRunes = arrayID && runesNeedCare(arrayID)
    const warning = lacksRunes
      ? lacksGem
        ? 'common_choose_hero_gem_tips'
        : 'common_choose_hero_tips'
      : lacksGem && 'common_choose_gem_tips'
    // An incomplete team is refused outright, whereas a warning can be passed over.
    if (this.m_hero_array.includes(0)) hint('hero_picker_incomplete')
    else if (warning) ask(word(warning), 'goOn', () => this.handBack())
    else this.handBack()
  }

  private handBack(): void {
    // Gathered before the panel hides. The callback comes last, so a scene it opens is not
    // followed by this hiding; the gem needs no handing over, as it was set when picked.
    const heroes = [...this.team().heroes]
    this.hideScene()
    this.choice.confirm(heroes)
  }
}
