import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import type { TextInput } from '@/uikit/TextInput'
import { DAY_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'
import { codeOf } from '@/utils/typed'

// What the lists of friends and of apprentices have in common.

const LONGEST_ID = 20

/** `mostDays`: who has been away for longer counts as away for so many. */
export const lastSeen = (
  { isOnline, offlineTime }: { isOnline: boolean; offlineTime: number },
  mostDays = Number.POSITIVE_INFINITY,
): string =>
  isOnline ? word('UI_describe_164') : TimeUtils.formater9(Math.min(offlineTime, mostDays * DAY_SECONDS))

/** Hands on the show id that the player has typed, if it can be one. */
export function searchFrom(field: TextInput, search: (showID: string) => void): void {
  const showID = codeOf(field.text)
  if (!showID || showID.length > LONGEST_ID) hint('friend_input_id')
  else search(showID)
}
