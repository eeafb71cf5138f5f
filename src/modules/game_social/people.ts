import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import type { TextInput } from '@/uikit/TextInput'
import { DAY_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'

// What the lists of friends and of apprentices have in common.

const LONGEST_AWAY = 7 * DAY_SECONDS
const LONGEST_ID = 20

export const lastSeen = ({ isOnline, offlineTime }: { isOnline: boolean; offlineTime: number }): string =>
  isOnline ? word('UI_describe_164') : TimeUtils.formater9(Math.min(offlineTime, LONGEST_AWAY))

/** Hands on the show id that the player has typed, if it can be one. */
export function searchFrom(field: TextInput, search: (showID: string) => void): void {
  const showID = field.text.trim()
  if (!showID || showID.length > LONGEST_ID) hint('friend_input_id')
  else search(showID)
}
