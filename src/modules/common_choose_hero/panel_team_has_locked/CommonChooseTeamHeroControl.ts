/*
 * Lets the player fill several teams of a mode from one list of heroes, editing a copy until it is
 * saved. openScene stores the mode's choice, and dealCacheTeamData builds the copy at each show
 * and after each change the choice names. The inner TeamPicker reads team, slots and candidates
 * from here and reports taps to toggle, which changes the copy and redraws. Saving runs through
 * askAndSend to send, which hands over all teams together. The list last read stays in told, to
 * tell unsent choices from server data.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewCommonTeamHeroWithLock } from '@/guicode/viewuicode/game_common_choose_hero'
import { ask } from '@/modules/alert/ask'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { askBeforeLoss } from '@/modules/panels/askBeforeLoss'
import { single } from '@/utils/single'
import { pickGems, type TeamsChoice, type VoCommonHeroTeamData } from '../pickers'
import { pickerScenes } from '../scenes'
import {
  candidatesFor,
  closePicker,
  draftOf,
  type Picking,
  showTeamTabs,
  TeamPicker,
  teamOf,
  teamWith,
} from '../TeamPicker'
import type { VoItemCommonChooseHero } from '../VoItemCommonChooseHero'

/**
 * Unlike the teams of the mode, a copy has slots that can be written to, so its array must never
 * be the mode's own.
 */
type Copy = VoCommonHeroTeamData & { readonly heros: (VOItemHero | undefined)[] }

/**
 * Order and gaps count: [3, undefined, 5] gives 3,,5, so the same heroes in other slots are a
 * change.
 */
const heroesIn = ({ heros }: VoCommonHeroTeamData): string => String(heros.map(hero => hero?.id))

/** Edits a copy of all teams of a mode, and sends them at once. */
export class CommonChooseTeamHeroControl
  extends PanelControl<UI_ViewCommonTeamHeroWithLock>
  implements Picking
{
  static readonly getInstance = single(
    () => new CommonChooseTeamHeroControl(UI_ViewCommonTeamHeroWithLock, pickerScenes.teams),
  )

  declare private choice: TeamsChoice
  private m_team_postion = 1
  private m_cacheTeamData: Copy[] = []
  /** The teams from which the copy was made. */
  private told: readonly VoCommonHeroTeamData[] = []

  private get edited(): Copy {
    return (
      this.m_cacheTeamData.find(team => team.teamPostion === this.m_team_postion) ?? this.m_cacheTeamData[0]
    )
  }

  openScene(choice: TeamsChoice, position: number): void {
    this.choice = choice
    this.m_team_postion = position
    if (choice.teams().length) this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.addInner(new TeamPicker(this.view.m_item_picker, this))
    this.view.m_btn_lock.onClick(this, this.askAndSend)
    askBeforeLoss(this, () => String(this.m_cacheTeamData.map(heroesIn)) !== String(this.told.map(heroesIn)))
  }

  override updateOnShow(): void {
    watchHeroes(this)
    for (const [store, type] of this.choice.changes) this.hear(store, type, this.dealCacheTeamData)
    // Without told teams draftOf finds no draft, so the copy of an earlier opening is dropped
    // rather than carried into this one.
    this.told = []
    this.dealCacheTeamData()
  }

  protected override draw(): void {
    showTeamTabs(this.view.m_list_team, this.m_cacheTeamData, this.edited, position => {
      this.m_team_postion = position
      this.redraw()
    })
  }

  team(): Team {
    return teamOf(this.choice.fightType, this.edited)
  }

  slots(): VoItemCommonChooseHero[] {
    const { heros, locked } = this.edited
    return heros.map(voItemHero => ({ voItemHero, locked }))
  }

  candidates(): VoItemCommonChooseHero[] {
    return candidatesFor(VOItemControl.getInstance().getHerosArmedGeneral(), this.m_cacheTeamData)
  }

  toggle(hero: VOItemHero, isInSlot: boolean): void {
    const { edited } = this
    // A hero that already stands in a team is handled there, even if another team is shown: the
    // tap takes it out, and only a second tap puts it into the edited team.
    const team = teamWith(this.m_cacheTeamData, hero) ?? edited
    const at = team.heros.findIndex(one => one?.id === hero.id)
    // Tells which lock is in the way: that of the team itself for a tap in a slot or a hero
    // without a team, that of the hero for one listed but standing in a locked team.
    if (team.locked) hint(isInSlot || at < 0 ? 'mythic_plus_upon_team_lock' : 'mythic_plus_upon_hero_lock')
    else if (at >= 0) team.heros[at] = undefined
    else if (team.heros.includes(undefined)) team.heros[team.heros.indexOf(undefined)] = hero
    else hint('hero_picker_full')
    this.redraw()
  }

  gemChoice(): (() => void) | undefined {
    const { choice } = this
    // The gem picker reads this copy, and so shows heroes that are not sent yet. Once this panel
    // is off the stage it gets no teams, which makes the gem picker close at its next reading.
    // sendGems is bound because it would otherwise run with this object as its this.
    const copy = {
      teams: () => (this.isOnStage ? this.m_cacheTeamData : []),
      sendGems: choice.sendGems.bind(choice),
      changes: choice.changes,
    }
    return areGemsOpen() ? () => pickGems(copy, this.edited.teamPostion) : undefined
  }

  private dealCacheTeamData(): void {
    const teams = this.choice.teams()
    if (!teams.length) return void closePicker(this)
    const drafts = teams.map(team => draftOf(team, this.m_cacheTeamData, this.told, heroesIn))
    // Teams that follow the server. Their heroes are taken out of the drafts, so that none stands
    // in two teams: if the draft is [1, 2, 3] and the server now has 2 in such a team, the draft
    // becomes [1, undefined, 3].
    const others = teams.filter((_, at) => !drafts[at])
    this.m_cacheTeamData = teams.map((team, at) => {
      const heros = drafts[at]?.heros.map(hero => (hero && teamWith(others, hero) ? undefined : hero))
      return { ...team, heros: heros ?? [...team.heros] }
    })
    this.told = teams
    this.redraw()
  }

  private askAndSend(): void {
    // True for an open team that would lose heroes on saving: [1, undefined] counts, a full or a
    // wholly empty team does not.
    const isEmptied = ({ locked, heros }: Copy) => !locked && heros.includes(undefined) && heros.some(Boolean)
    const question = [
      this.m_cacheTeamData.some(isEmptied) && word('hero_picker_saved_empty'),
      word('mythic_plus_team_option_continue_tip'),
    ]
      .filter(Boolean)
      .join('\n')
    // Saving can change nothing when all teams are locked, so nobody is asked.
    if (this.m_cacheTeamData.every(({ locked }) => locked)) this.send()
    else ask(question, 'save', () => this.send())
  }

  private send(): void {
    // A team with a gap is saved empty, and looks so: else its rest would seem saved, or unsaved for ever.
    for (const { heros } of this.m_cacheTeamData) if (heros.includes(undefined)) heros.fill(undefined)
    const idsOf = ({ heros }: Copy) => heros.map(hero => hero?.id ?? 0)
    // By now a team has either a hero in each slot or 0 in all. told is left as it is: only the
    // next reading of the teams renews it.
    this.choice.sendTeams(new Map(this.m_cacheTeamData.map(team => [team.teamPostion, idsOf(team)])))
    this.redraw()
  }
}
