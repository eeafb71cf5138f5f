import type { UI_ItemHead } from '@/guicode/viewuicode/basic_component'
import { hidesRival } from '@/modules/battle/base/fightTypes'
import { MeControl } from '@/modules/me_data/MeControl'
import { showPlayer } from '@/modules/panels/players'
import { showUnknownHead } from '@/modules/panels/showHead'
import type { PTCL_T_MatchRole } from '@/modules/protocol/match'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import type { Component } from '@/uikit/Component'
import { rivalName } from './rivalName'

type Card = Component & { readonly m_item_head: UI_ItemHead; readonly m_loader_score: { url: string } }

/** One of the two players of a match. In the leagues the opponent stays unknown, as on all their screens. */
export function showRival(card: Card, role: PTCL_T_MatchRole, fightType: number): void {
  const isUnknown = hidesRival(fightType) && !MeControl.getInstance().isMe(role.roleID)
  showPlayer(
    card,
    isUnknown ? { nickName: rivalName('', fightType), headID: 0 } : { ...role, roleID: undefined },
  )
  if (isUnknown) showUnknownHead(card.m_item_head)
  card.m_loader_score.url = RoleScoreTableDataUtils.getIcon(role.score)
}
