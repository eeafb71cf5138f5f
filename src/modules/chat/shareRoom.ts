/*
 * Sends a match room to the world channel as an invitation, with its long id as the text, its
 * fight type as the parameter, and the team's heroes and gems beside them.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import type { VOMatchRoom } from '@/modules/gameMatch/vos/VOMatchRoom'
import { LiveControl } from '@/modules/live/LiveControl'
import { HashMap } from '@/utils/HashMap'
import { Channel, ChatType, gemFields } from './chatKinds'
import { VOChatControl } from './vos/VOChatControl'

/**
 * `requestChat` refuses on the same condition; this asks beforehand, without a hint.
 */
export const canShareToChat = (): boolean => !PageGlobals.isShieldShareAndChat()

/** Posts an invitation. False if the chat has refused it, and said why. */
export const shareRoom = ({ longRoomID, fightType, team }: VOMatchRoom): boolean =>
  VOChatControl.getInstance().requestChat(
    Channel.world,
    ChatType.room,
    longRoomID,
    fightType,
    {
      heros: team.heros,
      gems: HashMap.of(team.gems.keys.map((at, i) => [at, gemFields(team.gems.values[i])])),
    },
    null,
    Number(LiveControl.getInstance().getIsLiveing()),
  )
