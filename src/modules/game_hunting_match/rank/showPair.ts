import type { UI_ItemHuntingPair } from '@/guicode/viewuicode/game_hunting_match'
import { isMe, rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import type { RankData } from '@/modules/game_setting/panel_rank/vos/rankList'
import { playerHooks } from '@/modules/panels/playerHooks'
import { showHead } from '@/modules/panels/showHead'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'

export const HUNT_RANKS = Enum_RANKLIST_TYPE.RANKLIST_TYPE_HUNTINGMATCH

/** A player who has hunted beside a robot stands alone. */
export function showPair(
  row: UI_ItemHuntingPair,
  { realrank, score, role, coopRankDataArray }: RankData,
): void {
  const roles = coopRankDataArray ?? (role ? [role] : [])
  row.c_rank.selectedIndex = realrank <= 3 ? realrank : 0
  row.c_self.pageIf('me', roles.some(isMe))
  row.m_txt_rank.text = String(realrank)
  row.m_txt_score.text = String(score)
  for (const at of [0, 1] as const) {
    const player = roles[at] && rankedPlayer(roles[at])
    const [head, name] = [row[`m_item_head${at}`], row[`m_txt_name${at}`]]
    head.visible = name.visible = !!player
    if (!player) continue
    name.text = player.nickName
    showHead(head, player)
    head.setClick(row, () => player.roleID && playerHooks.openProfile?.({ ...player, roleID: player.roleID }))
  }
}
