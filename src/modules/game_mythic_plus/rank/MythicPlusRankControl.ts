import { word } from '@/globals/word'
import { type UI_ItemMythicPlusRank, UI_ViewMythicPlusRank } from '@/guicode/viewuicode/game_mythic_plus'
import { rolesOf, showPair } from '@/modules/game_hunting_match/rank/showPair'
import { showRankedTeam } from '@/modules/game_setting/panel_rank/showRankRow'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankData } from '@/modules/game_setting/panel_rank/vos/rankList'
import { fillPage } from '@/modules/panels/pages'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { MythicPanel } from '../MythicPanel'
import { runOfScore } from '../mythicRules'
import { showKeyTabs } from '../parts'
import { mythicScenes } from '../scenes'
import { lookOfKey } from '../vos/VOMythicPlusControl'

const lists = RankListRequestControl.getInstance

/** The season's best runs of each key, two players to a place. */
export class MythicPlusRankControl extends MythicPanel<UI_ViewMythicPlusRank> {
  static readonly getInstance = single(
    () => new MythicPlusRankControl(UI_ViewMythicPlusRank, mythicScenes.rank),
  )

  private key = 1

  private get rankType(): number {
    return MythicPlusUtils.getKeyTableData(this.key)?.ranklist ?? 0
  }

  override updateOnShow(): void {
    super.updateOnShow()
    lists().shownOn(this)
    this.turnTo(this.data.currKey, 1)
  }

  protected override draw(): void {
    const { view, key } = this
    const list = lists().pageOf(this.rankType)
    const paging = {
      page: list?.page ?? 1,
      pages: list?.maxpage ?? 1,
      turnTo: (page: number) => this.turnTo(key, page),
    }
    showKeyTabs(view.m_list_key, key, chosen => this.turnTo(chosen, 1))
    view.m_txt_key_name.text = lookOfKey(key, 1).name
    view.c_null.pageIf('empty', list && !list.ranklist.length)
    if (!list) view.c_own.page = 'not known yet'
    else view.c_own.page = list.playerdata ? 'ranked' : this.data.isResting ? 'too late' : 'not ranked'
    fillPage(view.m_list_rank, list?.ranklist ?? [], paging, (row, { rankData }) => showRun(row, rankData))
    if (list?.playerdata) showRun(view.m_item_me, list.playerdata)
  }

  private turnTo(key: number, page: number): void {
    this.key = key
    lists().requestRankData(this.rankType, page)
    this.redraw()
  }
}

function showRun(row: UI_ItemMythicPlusRank, run: RankData): void {
  const { keyLevel, battleTime } = runOfScore(run.score)
  showPair(row, run)
  row.c_beside.pageIf('a player', rolesOf(run)[1])
  for (const at of [0, 1] as const) {
    const role = rolesOf(run)[at]
    row[`m_item_team${at}`].visible = !!role
    if (role) showRankedTeam(row[`m_item_team${at}`], role)
  }
  row.m_txt_score.text = `${word('mythic_plus_key_level', keyLevel)}\n${TimeUtils.formater(battleTime, 'mm:ss')}`
}
