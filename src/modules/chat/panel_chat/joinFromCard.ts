/*
 * Takes the player from an invitation in the chat to its room, by the scene of the war boss or by
 * `joinSharedRoom`.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { FightType } from '@/modules/battle/base/fightTypes'
import { joinSharedRoom } from '@/modules/gameMatch/panel_room/invitations'
import { carriesNumbers } from '../sharedRooms'
import type { VOChatItem } from '../vos/VOChatItem'

const withWarBoss = onDemand(() => import('@/modules/game_union/war_boss/UnionWarBossInfoControl'))

export function joinFromCard({ fightType, chatContent, data, bossID }: VOChatItem): void {
  // Who helps against a boss of the guilds' war chooses a squad first.
  if (fightType === FightType.unionWarBoss)
    withWarBoss(({ UnionWarBossInfoControl }) =>
      UnionWarBossInfoControl.getInstance().openScene(bossID, chatContent),
    )
  else {
    // Such a line carries its two numbers apart, so they are put together again: 3 and 7 give
    // "3,7".
    const extra = carriesNumbers(fightType) ? `${data.chatParam},${data.chatParam2}` : data.extend
    joinSharedRoom({ fightType, longRoomID: chatContent, extra })
  }
}
