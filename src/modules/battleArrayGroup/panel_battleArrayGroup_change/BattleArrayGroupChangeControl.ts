import { AssetControl } from '@/common/assets/AssetControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewBattleArrayGroupChange } from '@/guicode/viewuicode/game_common_choose_hero'
import { FightType } from '@/modules/battle/base/fightTypes'
import type { VoCommonHeroTeamData } from '@/modules/common_choose_hero/pickers'
import { pickerScenes } from '@/modules/common_choose_hero/scenes'
import {
  candidatesFor,
  closePicker,
  type Picking,
  TeamPicker,
  teamWith,
} from '@/modules/common_choose_hero/TeamPicker'
import type { VoItemCommonChooseHero } from '@/modules/common_choose_hero/VoItemCommonChooseHero'
import { VOKingLeagueControl } from '@/modules/game_king_league/vos/VOKingLeagueControl'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { slotsOf, teamOf } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { hint } from '@/modules/hint/hint'
import { placeHero, removeHero } from '@/modules/item_datas/lineUps'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { BattleArrayGroupByFightTypeTableData } from '@/staticdata/towers'
import { single } from '@/utils/single'

type GroupArray = VoCommonHeroTeamData & { readonly arrayID: number }

const NO_BAN_PICK = 0
const WITH_GROUP = 1

/** Fills the three line-ups of a league match, in which no hero stands twice. Every tap goes to the server. */
export class BattleArrayGroupChangeControl
  extends PanelControl<UI_ViewBattleArrayGroupChange>
  implements Picking
{
  static readonly getInstance = single(
    () => new BattleArrayGroupChangeControl(UI_ViewBattleArrayGroupChange, pickerScenes.arrayGroup),
  )

  private m_matchType = 0
  private m_showMatch = false
  private m_cancelHandler: (() => void) | undefined
  private m_currentArrayIndex = 1
  private groupID = 0

  private get fightType(): number {
    return MatchingControl.getInstance().getFightTypeByMatchType(this.m_matchType)
  }

  private get arrays(): GroupArray[] {
    const rows = BattleArrayTableDataUtils.getBattleArrayListByGroup(this.groupID)
    return rows.map(({ arrayID }, at) => ({
      arrayID,
      teamPostion: at + 1,
      locked: false,
      heros: slotsOf(arrayID),
    }))
  }

  private get edited(): GroupArray {
    return this.arrays[this.m_currentArrayIndex - 1]
  }

  private isForbidden(hero: VOItemHero | undefined): boolean {
    const isGold = this.fightType === FightType.goldLeague
    return isGold && !!hero && VOGoldLeagueControl.getInstance().checkCurrentHeroForbidByID(hero.id)
  }

  showBattleArrayGroupChange(
    matchType = 0,
    showMatch = true,
    groupRow = 0,
    cancelHandler?: () => void,
  ): void {
    this.m_matchType = matchType
    this.m_showMatch = showMatch
    this.m_cancelHandler = cancelHandler
    const row = BattleArrayGroupByFightTypeTableData.getData(groupRow || this.fightType)
    if (!row) return
    this.groupID = row.battleArrayGroupID
    if (VOItemControl.getInstance().getHerosArmedGeneral().length < row.minHeroNum)
      hint('arryGroup_hero_min_hint', row.minHeroNum)
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.addInner(new TeamPicker(this.view.m_item_picker, this))
    this.view.m_btn_match.onClick(this, () => {
      const incomplete = this.arrays.find(({ heros }) => heros.includes(undefined))
      if (incomplete) {
        this.edit(incomplete)
        return void hint('hero_picker_incomplete')
      }
      const heroes = this.arrays.flatMap(({ heros }) => heros)
      if (heroes.some(hero => this.isForbidden(hero))) return void hint('goldLeague_word_7')
      this.hideScene()
      MatchingControl.getInstance().showScene(this.m_matchType, NO_BAN_PICK, WITH_GROUP, this.m_cancelHandler)
    })
  }

  override updateOnShow(): void {
    this.m_currentArrayIndex = 1
    watchHeroes(this)
    // Else the page below would flash up between the teams and the search.
    if (this.m_showMatch)
      AssetControl.getInstance().fetchAhead(MatchingControl.getInstance().scene.getSubloadlist())
    const close = (): void => closePicker(this)
    if (this.fightType === FightType.goldLeague)
      this.hear(VOGoldLeagueControl.getInstance(), 'GOLD_LEAGUE_OVER', close)
    else this.hear(VOKingLeagueControl.getInstance(), 'kings_league_state_change', close)
  }

  protected override draw(): void {
    const { m_btn_match, m_list_team: tabs } = this.view
    m_btn_match.visible = this.m_showMatch
    tabs.fill(this.arrays, (tab, team) => {
      const { teamPostion, heros } = team
      tab.name = `team_${teamPostion}`
      tab.title = teamPostion
      tab.c_ready.pageIf('hero missing', heros.includes(undefined))
      tab.m_list_hero.fill(heros, (face, hero) => {
        face.m_loader_face.url = hero?.getHeroIcon() ?? ''
      })
      tab.setClick(tab, () => this.edit(team))
    })
    tabs.selectedIndex = this.m_currentArrayIndex - 1
  }

  private edit({ teamPostion }: GroupArray): void {
    this.m_currentArrayIndex = teamPostion
    this.redraw()
  }

  team(): Team {
    return teamOf(this.edited.arrayID, this.fightType)
  }

  slots(): VoItemCommonChooseHero[] {
    return this.edited.heros.map(voItemHero => ({ voItemHero }))
  }

  candidates(): VoItemCommonChooseHero[] {
    return candidatesFor(VOItemControl.getInstance().getHerosArmedGeneral(), this.arrays).map(entry => ({
      ...entry,
      disable: this.isForbidden(entry.voItemHero),
    }))
  }

  toggle(hero: VOItemHero, isInSlot: boolean): void {
    const { arrayID, heros } = this.edited
    const holder = teamWith(this.arrays, hero)
    const free = heros.indexOf(undefined) + 1
    if (isInSlot) removeHero(arrayID, heros.indexOf(hero) + 1)
    else if (holder) hint('hero_picker_in_team', holder.teamPostion)
    else if (this.isForbidden(hero)) hint('hero_picker_not_allowed')
    else if (!free) hint('hero_picker_full')
    else placeHero(arrayID, free, hero.serverData.uuid)
  }
}
