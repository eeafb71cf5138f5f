/*
 * Builds the fields that describe a room in its invitation, from common rules by fight type and
 * then from the hooks of `chatHooks`. The hook is spread last, so its value wins where both set
 * the same field.
 */
import type { Given } from '@/common/net/Message'
import { FightType } from '@/modules/battle/base/fightTypes'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_C_Chat_Client } from '@/modules/protocol/chat'
import { chatHooks } from './chatHooks'
import { readRoomText } from './chatKinds'

type Fields = Given<PTCL_C_Chat_Client>

/** The two numbers of such a room take the place of the line's parameters. */
export const carriesNumbers = (fightType: number): boolean =>
  fightType === FightType.huntingRace || fightType === FightType.duelMatch

/** What an invitation says of its room, besides the room's id. */
export const roomFields = (fightType: number): Fields => ({
  ...usualFields(fightType),
  ...chatHooks.roomFields[fightType]?.(),
})

function usualFields(fightType: number): Fields {
  const { speedup, battleSpeedup } = MeControl.getInstance().voRole
  if (fightType === FightType.cooperation) return { chatParam2: Number(speedup) }
  if (fightType === FightType.roomDuel) return { chatParam2: battleSpeedup ? 1 : 0 }
  const extend = roomHooks.modes[fightType]?.extra?.() ?? ''
  // The activity's id is read back out of the text that is sent along; if that fails, the fight
  // type stands in for it.
  if (fightType === FightType.cooperationActivity)
    return { extend, chatParam: readRoomText(fightType, extend)?.activityID ?? fightType }
  if (!carriesNumbers(fightType)) return { extend }
  // "12,5" becomes 12 and 5; "12" alone becomes 12 and 0.
  const [chatParam = 0, chatParam2 = 0] = extend.split(',').map(Number)
  return { chatParam, chatParam2 }
}
