/*
 * Draws one ranked pair: place, score, and a head and name for each player. The main page uses it
 * for the teams to beat and the list page for the ranking. rolesOf first turns the entry into its
 * players, of whom there may be only one or none.
 */
import type { UI_ItemHuntingPair } from '@/guicode/viewuicode/game_hunting_match'
import { isMe, rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import type { RankData, RankRole } from '@/modules/game_setting/panel_rank/vos/rankList'
import { openProfile } from '@/modules/gameRole/profileWays'
import { showPlace } from '@/modules/panels/players'
import { showHead } from '@/modules/panels/showHead'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'

/**
 * Both pages request and read the ranking under this type, so they share the page that was loaded
 * last.
 */
export const HUNT_RANKS = Enum_RANKLIST_TYPE.RANKLIST_TYPE_HUNTINGMATCH

/** A row of any list that ranks pairs. */
type PairRow = Pick<
  UI_ItemHuntingPair,
  | 'c_rank'
  | 'c_self'
  | 'm_txt_rank'
  | 'm_txt_score'
  | 'm_item_head0'
  | 'm_item_head1'
  | 'm_txt_name0'
  | 'm_txt_name1'
>

/** A player who has fought beside a robot stands alone. */
export const rolesOf = ({ role, coopRankDataArray }: RankData): readonly RankRole[] =>
  coopRankDataArray ?? (role ? [role] : [])

export function showPair(row: PairRow, run: RankData): void {
  const { realrank, score } = run
  const roles = rolesOf(run)
  showPlace(row, realrank)
  row.c_self.pageIf('me', roles.some(isMe))
  row.m_txt_score.text = score
  // The const keeps the type of at to 0 or 1, so that the field names built from it are checked.
  for (const at of [0, 1] as const) {
    const player = roles[at] && rankedPlayer(roles[at])
    const [head, name] = [row[`m_item_head${at}`], row[`m_txt_name${at}`]]
    // Set both ways, so that a row used before for two players hides the second place for a lone
    // one.
    head.visible = name.visible = !!player
    if (!player) continue
    name.text = player.nickName
    showHead(head, player)
    // A player without a roleID can be tapped, but no profile opens.
    head.setClick(row, () => player.roleID && openProfile({ ...player, roleID: player.roleID }))
  }
}
