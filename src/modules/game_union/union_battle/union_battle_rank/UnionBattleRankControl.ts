import { Aging } from '@/common/time/Aging'
import { type UI_ItemUnionBattleRank, UI_ViewUnionBattleRank } from '@/guicode/viewuicode/game_union_war'
import { fitToList } from '@/modules/panels/fitToList'
import { fillPage } from '@/modules/panels/pages'
import { isComing } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import { type PTCL_T_Sociaty_War_SociatyRank, SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { SociatyGradeTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { warScenes } from '../scenes'
import { MEDALS, ownGuild, showGuildRank } from '../showWar'
import { WarPanel } from '../WarPanel'
import { changeByGradeRank, TopGrade } from '../warKinds'

/** The guilds of the two top grades, by their score. */
export class UnionBattleRankControl extends WarPanel<UI_ViewUnionBattleRank> {
  static readonly getInstance = single(
    () => new UnionBattleRankControl(UI_ViewUnionBattleRank, warScenes.gradeRank),
  )

  declare private tabs: Tabs<keyof typeof TopGrade>
  /** Of the highest list since it was opened. */
  private height = 0

  override initOnceWhenOnShow(): void {
    const opened = (): void => {
      this.war.keep({ sociatyWarRoleGetGradeRank: undefined })
      this.turnTo(1)
    }
    this.tabs = new Tabs(
      this,
      { king: { title: 'union_grade_7', opened }, star: { title: 'union_grade_6', opened } },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.hear(Aging.getInstance(), 'OLD', () =>
      this.turnTo(this.war.data.sociatyWarRoleGetGradeRank?.page ?? 1),
    )
    this.height = 0
    this.tabs.open('king')
  }

  protected override draw(): void {
    const { view, war } = this
    const ranking = war.data.sociatyWarRoleGetGradeRank
    const { sociatys = [], own = [], page = 1, maxPage: pages = 1 } = ranking ?? {}
    view.c_state.pageIf('none', !sociatys.length && !isComing(sociaty.Sociaty_War_RoleGetGradeSociatyRank))
    fillPage(view.m_list, sociatys, { page, pages, turnTo: to => this.turnTo(to) }, (row, entry) =>
      this.drawGuild(row, entry),
    )
    fitToList(view, view.m_list, undefined, this.height)
    if (sociatys.length) this.height = view.height
    if (own[0]) this.drawGuild(view.m_item_rankSelf, own[0])
    else
      showGuildRank(view.m_item_rankSelf, ownGuild(war.data.unionWarRoleData?.warSocity.warScore ?? 0), {
        rank: 0,
        isOwn: true,
      })
  }

  private turnTo(page: number): void {
    SendSociaty.__cs__p_sociaty_war_rolegetgradesociatyrank({ grade: TopGrade[this.tabs.current], page })
  }

  private drawGuild(
    row: UI_ItemUnionBattleRank,
    { sociatyData, rank }: PTCL_T_Sociaty_War_SociatyRank,
  ): void {
    const grade = TopGrade[this.tabs.current]
    const isRanked = sociatyData.warScore >= (SociatyGradeTableData.getData(grade)?.warMinScore ?? 0)
    const count = this.war.data.sociatyWarRoleGetGradeRank!.sociatys.length
    const keepsMedal = row === this.view.m_item_rankSelf && rank <= MEDALS
    showGuildRank(row, sociatyData, {
      rank: isRanked || keepsMedal ? rank : 0,
      isOwn: sociatyData.sociatyID === this.guilds.sociatySynData.sociatyID,
      change: isRanked ? changeByGradeRank(grade, rank, count) : 0,
      hasTitle: sociatyData.socaityTitleData.size > 0,
    })
  }
}
