import { word } from '@/globals/word'
import type { UI_ItemHead } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemRoleRecord } from '@/guicode/viewuicode/game_role'
import { FightType } from '@/modules/battle/base/fightTypes'
import { copyText } from '@/modules/hint/copyText'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Role_FightData } from '@/modules/protocol/records'

// What the own profile and that of another player both show.

export const idText = (showID: string): string => word('UI_describe_138') + showID

export const copyId = (showID: string): void => void copyText(showID, 'friend_copy_showID')

export function showOwnHead(head: UI_ItemHead): void {
  head.m_loader_head.url = MeControl.getInstance().getHeadIcon()
  head.m_loader_frame.url = MeControl.getInstance().getHeadFrameIcon()
}

export function showRecord(
  view: UI_ItemRoleRecord,
  role: { score: number; maxScore: number },
  { typeData }: PTCL_T_Role_FightData,
): void {
  view.m_txt_score.text = role.score
  view.m_txt_max_score.text = role.maxScore
  view.m_txt_win.text = typeData.getObj(FightType.ladder)?.winNum ?? 0
  view.m_txt_round.text = typeData.getObj(FightType.cooperation)?.maxRound ?? 0
}
