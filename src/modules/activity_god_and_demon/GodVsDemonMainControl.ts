import { TypeMatching } from '@/consts/TypeMatching'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { type UI_ItemSelectButton, UI_ViewGodAndDevilMain } from '@/guicode/viewuicode/activity_god_and_devil'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { ask } from '@/modules/alert/ask'
import { FightType } from '@/modules/battle/base/fightTypes'
import { runesNeedCare } from '@/modules/game_rune_stone/runeStoneWays'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { showTeamButtons, watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { searchMatch } from '@/modules/playassemble/addMode'
import { showPartnerDrop } from '@/modules/playassemble/kit/showPartnerDrop'
import { heroAt, showTeam, showTeamGem } from '@/modules/playassemble/kit/showTeam'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { single } from '@/utils/single'
import { periodText } from './entrance'
import { TeamType } from './godRules'
import { GodVsDemonRankControl } from './rank/GodVsDemonRankControl'
import { godScenes } from './scenes'
import { GodVSDemonExchangeControl } from './shop/GodVSDemonExchangeControl'
import { GodVsDemonShopControl } from './shop/GodVsDemonShopControl'
import { GodVSDemonTaskControl } from './task/GodVSDemonTaskControl'
import { getGodVSDemonTaskRedPoint } from './task/godTasks'
import { godRowOf, VoActivityGodAndDemonControl } from './vos/VoActivityGodAndDemonControl'

const ranks = RankListRequestControl.getInstance

export class GodVsDemonMainControl extends EventPage<UI_ViewGodAndDevilMain> {
  static readonly getInstance = single(
    () => new GodVsDemonMainControl(UI_ViewGodAndDevilMain, godScenes.main),
  )

  private readonly store = VoActivityGodAndDemonControl.getInstance()

  /** That of the chosen team, which holds its runes. */
  private get arrayID(): number {
    return (
      BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(FightType.godVsDemon, this.store.teamType)
        ?.arrayID ?? 0
    )
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const sides = [
      [view.m_btn_activity, GodVsDemonShopControl],
      [view.m_btn_shop, GodVSDemonExchangeControl],
      [view.m_btn_task, GodVSDemonTaskControl],
      [view.m_btn_rank, GodVsDemonRankControl],
    ] as const
    for (const [button, panel] of sides)
      button.onClick(this, () => panel.getInstance().showScene(this.activity))
    view.m_button_god.onClick(this, () => this.choose(view.m_button_god, TeamType.god))
    view.m_button_devail.onClick(this, () => this.choose(view.m_button_devail, TeamType.demon))
    view.m_btn_play.onClick(this, this.play)
    this.redPoint(view.m_btn_task, getGodVSDemonTaskRedPoint)
  }

  override updateOnShow(): void {
    this.store.curActivity = this.activity
    watchHeroes(this)
    ranks().shownOn(this)
    this.askForRank()
  }

  protected override draw(): void {
    const { view, activityID } = this
    const { godScore, demonScore } = this.store.getData(activityID)
    const left = this.store.battlesLeft(activityID)
    this.setButtonScore(view.m_button_god, TeamType.god, godScore)
    this.setButtonScore(view.m_button_devail, TeamType.demon, demonScore)
    view.m_txt_score.text = this.store.totalScore(activityID)
    view.m_btn_play.title = word(
      'button_times_left',
      word('god_vs_demon_play'),
      left,
      godRowOf(activityID).dailyBattleTimes,
    )
    view.m_btn_play.grayed = !left
    view.m_btn_activity.visible = gearsOf(EventType.godPacks).length > 0
    showPartnerDrop(view.m_itemPartnerDrop, FightType.godVsDemon, !this.store.isPlayedOut(this.activity))
    this.refreshDate()
    this.refreshRank()
    this.refreshHeros()
  }

  private setButtonScore(button: UI_ItemSelectButton, teamType: number, score: number): void {
    button.c_chosen.pageIf('chosen', teamType === this.store.teamType)
    const isOpen = !this.store.isPlayedOut(this.activity)
    button.c_add.pageIf('favoured', isOpen && teamType === this.store.getData(this.activityID).addTeamType)
    button.m_txt_score.text = score
    button.m_txt_extra.text = word('god_vs_demon_extra', godRowOf(this.activityID).prizeScore)
  }

  private refreshDate(): void {
    const { period, end } = this.store.checkBattleState(this.activity)
    this.view.c_state.page = period
    const { sociatyName } = this.store.getData(this.activityID)
    this.view.m_txt_line.text = this.store.isPlayedOut(this.activity)
      ? ''
      : word('god_vs_demon_line', sociatyName)
    this.view.m_txt_date.text = periodText(this.activity)
    this.countdown(this.view.m_txt_period, end, {
      ended: () => {
        // The place in which the player has finished.
        if (period === 'challenge') this.askForRank()
        this.redraw()
      },
    })
  }

  private askForRank(): void {
    ranks().requestRankData(godRowOf(this.activityID).roleRankType)
  }

  private refreshRank(): void {
    const ranking = ranks().pageOf(godRowOf(this.activityID).roleRankType)
    const place = ranking?.playerrank
    if (place) this.view.m_txt_rank.text = word('god_vs_demon_text_world_rank_number', place)
    else this.view.m_txt_rank.text = ranking ? word('god_vs_demon_text_world_rank_none') : ''
  }

  private refreshHeros(): void {
    const { view, arrayID } = this
    const { teamType } = this.store
    const team = this.store.getData(this.activityID).fightData.getObj(teamType)
    const heroes = team?.heroMap.values.flatMap(hero => heroAt(hero) ?? []) ?? []
    const side = teamType === TeamType.god ? 'god' : 'demon'
    view.m_txt_group_type.text = word(
      view.c_state.page === 'result'
        ? `god_vs_demon_text_my_${side}_score`
        : `god_vs_demon_text_${side}_team`,
    )
    if (view.c_state.page === 'result')
      view.m_txt_group_type.text += ` ${withCommas(this.store.getData(this.activityID)[`${side}Score`])}`
    showTeam(view.m_list_hero, heroes)
    showTeamGem(view.m_item_gem, team?.gemMap.values ?? [])
    view.m_list_button.visible = !this.store.isPlayedOut(this.activity)
    showTeamButtons(view.m_list_button, {
      heroes: heroes.flatMap(({ id }) => heldHero(id) ?? []),
      arrayID,
      fightType: FightType.godVsDemon,
    })
  }

  private choose(button: UI_ItemSelectButton, teamType: number): void {
    this.store.teamType = teamType
    button.t_using.play()
    this.redraw()
  }

  private play(): void {
    const search = (): void => searchMatch(TypeMatching.MATCH_TYPE_GOD_VS_DEMON)
    if (!this.store.checkCanMatch(this.activity)) return
    if (runesNeedCare(this.arrayID)) ask(word('common_choose_hero_tips'), 'goOn', search)
    else search()
  }
}
