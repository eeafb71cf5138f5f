import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import type { TextInput } from '@/uikit/TextInput'
import { fitsWidth } from '@/utils/textWidth'
import { MOST_SIGNS, MOST_WIDTH } from '../chatKinds'
import { lacksTrophiesToChat, trophiesToChat } from '../chatWays'
import { VOChatControl } from '../vos/VOChatControl'

// What every chat checks before it sends. A hook that says no also tells the player why.

/** Who can't write yet reads it in the empty field, before they have written in vain. */
export const chatPrompt = (): string =>
  lacksTrophiesToChat() ? word('chat_limit', trophiesToChat()) : word('UI_describe_27')

export function hasScoreToChat(): boolean {
  if (lacksTrophiesToChat()) hint('chat_limit', trophiesToChat())
  return !lacksTrophiesToChat()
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
