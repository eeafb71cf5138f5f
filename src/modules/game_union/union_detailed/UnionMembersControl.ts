import { word } from '@/globals/word'
import type { UI_ViewUnionMembers } from '@/guicode/viewuicode/game_union'
import { PartControl } from '@/modules/panels/PartControl'
import { setting } from '@/modules/utils/setting'
import { showGuildCard, showMember } from '../showGuild'
import type { VOSociatyPlayer } from '../vo/VOSociatyData'
import { VOUnionControl } from '../vo/VOUnionControl'
import { inOrder, SortType } from './memberOrder'
import { UnionDonationControl } from './UnionDonationControl'
import { UnionManagementModelControl } from './UnionManagementModelControl'

/** The guild's card and its members. */
export class UnionMembersControl extends PartControl<UI_ViewUnionMembers> {
  private readonly store = VOUnionControl.getInstance()
  m_sort_type: number = SortType.first

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_refresh.onClick(this, () => {
      this.m_sort_type = (this.m_sort_type % SortType.last) + 1
      this.redraw()
    })
    view.m_btn_management.onClick(this, () => UnionManagementModelControl.getInstance().scene.showScene())
    view.m_btn_union_donation.onClick(this, () => UnionDonationControl.getInstance().scene.showScene())
    this.redPoint(view.m_btn_management, () => this.store.unionApplyRedPoint)
  }

  protected override draw(): void {
    const { view } = this
    const guild = this.store.ServiceVOSociatyData
    if (!guild) return
    showGuildCard(view.m_item_info, guild)
    view.m_btn_refresh.title = word(`sociaty_player_sort${this.m_sort_type}`)
    view.m_list_heros.fill(inOrder(guild.members, this.m_sort_type), (row, member, at) =>
      showMember(row, member, at, this.medalsOf(member)),
    )
  }

  private medalsOf({ sociatyDayMedal, sociatySeasonMedal }: VOSociatyPlayer): string | undefined {
    if (setting('sociaty_player_sort_flag') !== 1) return undefined
    if (this.m_sort_type === SortType.dayMedals) return word('sociaty_day_medal_num', sociatyDayMedal)
    return this.m_sort_type === SortType.seasonMedals
      ? word('sociaty_season_medal_num', sociatySeasonMedal)
      : undefined
  }
}
