import { isOverseas } from '@/globals/PageGlobals'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { TextInput } from '@/uikit/TextInput'
import { fitsWidth } from '@/utils/textWidth'
import { MOST_SIGNS, MOST_WIDTH } from '../chatKinds'
import { trophiesToChat } from '../chatWays'
import { VOChatControl } from '../vos/VOChatControl'

// What every chat checks before it sends. A hook that says no also tells the player why.

export function hasScoreToChat(): boolean {
  const least = trophiesToChat()
  if (MeControl.getInstance().voRole.score >= least) return true
  hint('chat_limit', least)
  return false
}

/** Hands the field's text to `send` if it may be said, and empties the field once it has left. */
export function sendFrom(field: TextInput, send: (text: string) => boolean): void {
  const { text } = field
  if (VOChatControl.getInstance().getIsDisable()) hint('chat_disable')
  else if (!text.trim()) {
    hint('chat_client_code1')
    field.text = ''
  } else if (isOverseas() && !fitsWidth(text, MOST_WIDTH)) hint('GiftChange_inputNum')
  else if (!isOverseas() && text.length > MOST_SIGNS) hint('chaterrorcode16')
  else if (send(text)) field.text = ''
}
