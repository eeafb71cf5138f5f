import type {
  UI_ItemPCRank,
  UI_ViewPlayerCompletitionRank,
} from '@/guicode/viewuicode/activity_player_completition'
import { VOItemExpControl } from '@/modules/gameRole/vos/VOItemExpControl'
import { toldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ownPlayer } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { PartControl } from '@/modules/panels/PartControl'
import { fillPage } from '@/modules/panels/pages'
import { showRank } from '@/modules/panels/players'
import { showTeam } from '@/modules/playassemble/kit/showTeam'
import type { PTCL_T_GroupMatch_Role } from '@/modules/protocol/groupmatch'
import type { ForEach } from '@/utils/ForEach'
import { placeAmong } from '@/utils/placeAmong'
import { SortType } from './competitionRules'
import { VoGroupMatchControl } from './vos/VoGroupMatchControl'

const MEASURES: ForEach<typeof SortType, 'totalExp' | 'heroNum' | 'heroMaterials'> = {
  [SortType.EXP]: 'totalExp',
  [SortType.HERO]: 'heroNum',
  [SortType.HERO_MATERIALS]: 'heroMaterials',
}

const store = VoGroupMatchControl.getInstance

/** The ranking of the player's room, page by page. */
export class PlayerCompletitionRankControl extends PartControl<UI_ViewPlayerCompletitionRank> {
  constructor(
    view: UI_ViewPlayerCompletitionRank,
    private readonly ownMeasure: () => number,
  ) {
    super(view)
  }

  protected override draw(): void {
    const { view } = this
    const { room, match, cfgData } = store()
    if (!match || !cfgData) return
    const { page = 1, maxPage: pages = 1, roleVec = [] } = room ?? {}
    const paging = { page, pages, turnTo: (other: number) => store().requestGroupMatchGetRoomInfo(other) }
    const before = (page - 1) * cfgData.rankPageNum
    const measures = roleVec.map(role => role[MEASURES[cfgData.sortType]])
    // Who is equal to the player shares their place, which may have begun on the page before.
    const placeOf = (measure: number): number =>
      measure === this.ownMeasure() && match.number > 0
        ? match.number
        : before + placeAmong(measures, measure)
    fillPage(view.m_list_rank, roleVec, paging, (row, role, at) =>
      showRival(row, role, placeOf(measures[at]), measures[at]),
    )
    view.c_empty.pageIf('none', room && !roleVec.length)
    showRank(view.m_item_me, ownPlayer(), Math.max(0, match.number), this.ownMeasure(), true)
    showTeam(view.m_item_me.m_list_hero, VOItemControl.getInstance().getDefaultHeros())
  }
}

function showRival(row: UI_ItemPCRank, role: PTCL_T_GroupMatch_Role, place: number, measure: number): void {
  const isMe = role.roleID.equal(MeControl.getInstance().voRole.roleId)
  const level = VOItemExpControl.getInstance().getLevelByExp(role.totalExp)?.level
  // Strangers have no profile to open.
  const roleID = isMe || role.roleID.isZero() ? undefined : role.roleID
  showRank(row, { ...role, level, roleID }, place, measure, isMe)
  showTeam(
    row.m_list_hero,
    role.heros.values.map(({ heroID, heroLevel, heroSkinGroupID }) =>
      toldHero(isMe, heroID, heroLevel, heroSkinGroupID),
    ),
  )
}
