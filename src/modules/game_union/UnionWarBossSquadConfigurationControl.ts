import { stage } from '@/engine/Stage'
import type { WordKey } from '@/globals/words'
import { UI_ViewUnionWarBossSquadConfiguration } from '@/guicode/viewuicode/game_union_war'
import { FightType } from '@/modules/battle/base/fightTypes'
import { type GemsChoice, pickGems } from '@/modules/common_choose_hero/pickers'
import { type Picking, showTeamTabs, TeamPicker, teamOf } from '@/modules/common_choose_hero/TeamPicker'
import type { VoItemCommonChooseHero } from '@/modules/common_choose_hero/VoItemCommonChooseHero'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { single } from '@/utils/single'
import { GuildPanel } from './GuildPanel'
import { warScenes } from './union_battle/scenes'
import { VOUnionWarControl } from './union_battle/VOUnionWarControl'
import { openBorrowing, openLending } from './union_rentHero/lendingWays'
import { type Squad, VOUnionWarBattleArrayData } from './war_boss/VOUnionWarBattleArrayData'

/** Fills the war's squads. However it is left, what has changed is sent. */
export class UnionWarBossSquadConfigurationControl
  extends GuildPanel<UI_ViewUnionWarBossSquadConfiguration>
  implements Picking
{
  static readonly getInstance = single(
    () => new UnionWarBossSquadConfigurationControl(UI_ViewUnionWarBossSquadConfiguration, warScenes.squads),
  )

  private readonly store = VOUnionWarBattleArrayData.getInstance()
  private readonly war = VOUnionWarControl.getInstance()
  private position = 1

  private get squad(): Squad {
    return this.store.squads[this.position - 1]
  }

  openScene(position = this.store.defaultSquad.teamPostion): void {
    this.position = position
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.addInner(new TeamPicker(view.m_item_picker, this))
    view.m_btn_determine.onClick(this, this.hideScene)
    view.m_btn_lease_hero.onClick(this, openLending)
    view.m_btn_borrow.onClick(this, this.borrow)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    watchHeroes(this)
    this.watch(this.store, 'CHANGE_UNION_WAR_BATTLE_ARRAY')
    // A page that is closed or loaded anew is only hidden, as far as it knows.
    this.hear(stage, 'visibilitychange', () => this.store.requestC_Sociaty_War_RoleSetBattleArray())
  }

  override updateOnHide(): void {
    this.store.requestC_Sociaty_War_RoleSetBattleArray()
  }

  protected override draw(): void {
    this.view.m_btn_borrow.grayed = !!this.whyNoLoan
    showTeamTabs(this.view.m_list_team, this.store.squads, this.squad, position => {
      this.position = position
      this.redraw()
    })
  }

  /** After the last battle a hero is of no use: the reset that frees the squads sends it home. */
  private get whyNoLoan(): WordKey | undefined {
    return this.store.borrowed ? 'union_borrow_hero_num_full' : this.war.whyNoBattle
  }

  private borrow(): void {
    if (this.whyNoLoan) hint(this.whyNoLoan)
    else openBorrowing()
  }

  team(): Team {
    return teamOf(FightType.unionWarBoss, this.squad)
  }

  slots(): VoItemCommonChooseHero[] {
    const { heros, locked } = this.squad
    return heros.map(voItemHero => ({ voItemHero, locked, isBorrowed: !voItemHero?.isMe }))
  }

  candidates(): VoItemCommonChooseHero[] {
    const { borrowed, squads } = this.store
    return [...(borrowed ? [borrowed] : []), ...VOItemControl.getInstance().getHerosArmedGeneral()].map(
      hero => ({
        voItemHero: hero,
        isBorrowed: !hero.isMe,
        selected: this.squad.heros.includes(hero),
        // Only the borrowed one can't stand in several.
        team: hero.isMe ? undefined : squads.find(({ heros }) => heros.includes(hero))?.teamPostion,
      }),
    )
  }

  toggle(hero: VOItemHero, isInSlot: boolean): void {
    if (this.squad.locked) hint('txt_union_war_boss_have_taken_fight')
    else if (isInSlot) this.store.takeOut(this.squad, hero)
    else this.store.unionWarBossHeroGoBattle(this.squad, hero)
  }

  gemChoice(): (() => void) | undefined {
    const { store } = this
    const choice: GemsChoice = {
      sharesGems: true,
      teams: () => (this.isOnStage ? store.squads : []),
      sendGems: gems => store.setGems(gems),
      changes: [
        [store, 'CHANGE_UNION_WAR_BATTLE_ARRAY'],
        [this.guilds, 'UNION_LOST'],
      ],
    }
    return areGemsOpen() ? () => pickGems(choice, this.position) : undefined
  }
}
