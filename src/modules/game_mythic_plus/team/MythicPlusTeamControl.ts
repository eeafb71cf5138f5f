import { outOf } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { type UI_ButtonMythicKey, UI_ViewMythicPlusTeam } from '@/guicode/viewuicode/game_mythic_plus'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { ask } from '@/modules/alert/ask'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { type GemsChoice, pickGems, type VoCommonHeroTeamData } from '@/modules/common_choose_hero/pickers'
import { candidatesFor, type Picking, TeamPicker } from '@/modules/common_choose_hero/TeamPicker'
import type { VoItemCommonChooseHero } from '@/modules/common_choose_hero/VoItemCommonChooseHero'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { hint } from '@/modules/hint/hint'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { askBeforeLoss } from '@/modules/panels/askBeforeLoss'
import { SendRole } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { KEY_TEAM_SIZE } from '../mythicRules'
import { countOfItem, showKeyTabs } from '../parts'
import { mythicScenes } from '../scenes'
import { lookOfKey } from '../vos/VOMythicPlusControl'

/** Edits a copy of the teams of all keys, and sends them at once. */
export class MythicPlusTeamControl extends MythicPanel<UI_ViewMythicPlusTeam> implements Picking {
  static readonly getInstance = single(
    () => new MythicPlusTeamControl(UI_ViewMythicPlusTeam, mythicScenes.team),
  )

  private key = 1
  /** Five hero ids for each key. */
  private copy: number[] = []
  /** The server takes them one by one, and the player is told once. */
  private unsavedGems = 0

  private get teams(): VoCommonHeroTeamData[] {
    return MythicPlusUtils.getKeyArray().map(({ id }) => ({
      teamPostion: id,
      locked: this.data.isLocked(id),
      heros: this.idsOf(id).map(
        heroId => VOItemControl.getInstance().getItemByStaticId(heroId) as VOItemHero | undefined,
      ),
      gems: this.store.teamOf(id).gem,
    }))
  }

  openScene(key: number): void {
    this.key = key
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.addInner(new TeamPicker(this.view.m_item_picker, this))
    this.view.m_btn_lock.onClick(this, this.askAndSend)
    this.view.m_btn_unlock.onClick(this, this.askToUnlock)
    askBeforeLoss(this, () => String(this.copy) !== String(this.data.heroVecInt))
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.copy = this.data.heroVecInt
    this.unsavedGems = 0
    watchHeroes(this)
    this.hear(this.store, 'TEAMS_SAVED', this.hideScene)
    this.hear(this.store, 'GEM_SAVED', () => {
      if (!--this.unsavedGems) hint('mythic_plus_battle_array_success_gem')
    })
  }

  protected override draw(): void {
    const { view, teams, key } = this
    const [cost] = this.season.unlockCost
    const isLocked = this.data.isLocked(key)
    showKeyTabs(view.m_list_team, key, chosen => {
      this.key = chosen
      this.redraw()
    })
    for (const [at, { locked, heros }] of teams.entries())
      (view.m_list_team.getChildAt(at) as UI_ButtonMythicKey).c_team.page = locked
        ? 'locked'
        : heros.includes(undefined)
          ? 'hero missing'
          : 'plain'
    view.c_state.page = isLocked ? 'locked' : this.idsOf(key).includes(0) ? 'hero missing' : 'whole'
    view.m_txt_key_name.text = lookOfKey(key, 1).name
    view.m_btn_unlock.icon = iconOf(cost)
    const held = countOfItem(cost.dropID)
    view.m_btn_unlock.title = view.m_btn_unlock.m_txt_num_red.text = outOf(held, cost.dropNum)
    view.m_btn_unlock.c_show_num.pageIf('lacking', held < cost.dropNum)
  }

  team(): Team {
    return this.store.teamOf(this.key, this.idsOf(this.key))
  }

  slots(): VoItemCommonChooseHero[] {
    const { heros, locked } = this.teams[this.key - 1]
    return heros.map(voItemHero => ({ voItemHero, locked }))
  }

  candidates(): VoItemCommonChooseHero[] {
    return candidatesFor(VOItemControl.getInstance().getHerosArmedGeneral(), this.teams)
  }

  /** A hero of any team leaves it; another one takes the first free slot of the key that is shown. */
  toggle({ id }: VOItemHero): void {
    const at = this.copy.indexOf(id)
    const key = at < 0 ? this.key : Math.floor(at / KEY_TEAM_SIZE) + 1
    const free = this.idsOf(key).indexOf(0)
    if (this.data.isLocked(key))
      hint(key === this.key ? 'mythic_plus_upon_team_lock' : 'mythic_plus_upon_hero_lock')
    else if (at >= 0) this.copy[at] = 0
    else if (free >= 0) this.copy[KEY_TEAM_SIZE * (key - 1) + free] = id
    else hint('hero_picker_full')
    this.redraw()
  }

  gemChoice(): (() => void) | undefined {
    const choice: GemsChoice = {
      teams: () => this.teams,
      sendGems: gems => this.sendGems(gems),
      changes: [[this.store, 'MYTHIC_CHANGE']],
    }
    return areGemsOpen() ? () => pickGems(choice, this.key) : undefined
  }

  private idsOf(key: number): number[] {
    return this.copy.slice(KEY_TEAM_SIZE * (key - 1), KEY_TEAM_SIZE * key)
  }

  private sendGems(gems: Map<number, RealItem | undefined>): void {
    const changed = [...gems].filter(([key, gem]) => gem?.id !== this.store.teamOf(key).gem?.id)
    this.unsavedGems = changed.length
    // All at once: a gem that changes teams would be in none if the connection were lost in between.
    for (const [key, gem] of changed) SendRole.__cs__p_role_mysticrealmupgem({ key, gemID: gem?.id ?? 0 })
  }

  private askAndSend(): void {
    const alert = AlertControl.getInstance()
    const confirm = () =>
      alert.alertTextAndCheckBoxClientType(
        word('mythic_plus_upon_confirm_tip'),
        word('mythic_plus_upon_confirm_weekly'),
        () => SendRole.__cs__p_role_mysticrealmuphero({ heros: this.copy }),
        ClientSlot.teamLockTrusted,
        this.data.refreshTime,
        word('answer_save'),
      )
    const question = word('mythic_plus_team_option_continue_tip')
    const warning = this.forgetsGem ? `${word('mythic_locked_without_gem')}\n` : ''
    if (this.teams.every(({ locked }) => locked)) confirm()
    else ask(warning + question, 'save', confirm)
  }

  /** A team is about to be locked without a gem, though one is free. */
  private get forgetsGem(): boolean {
    return (
      this.store.hasFreeGem &&
      this.teams.some(({ locked, heros, gems }) => !locked && !gems && !heros.includes(undefined))
    )
  }

  private askToUnlock(): void {
    const { key } = this
    const unlock = (): void => SendRole.__cs__p_role_mysticrealmunlockteam({ key })
    ask(word('mythic_plus_unlock_team'), 'unlock', unlock, { costs: [this.season.unlockCost[0]] })
  }
}
