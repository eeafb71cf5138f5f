import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { TextInput } from '@/uikit/TextInput'
import { fitsWidth } from '@/utils/textWidth'
import { MOST_SIGNS, MOST_WIDTH } from '../chatKinds'
import { trophiesToChat } from '../chatWays'
import { VOChatControl } from '../vos/VOChatControl'

// What every chat checks before it sends. A hook that says no also tells the player why.

const lacksTrophies = (): boolean => MeControl.getInstance().voRole.score < trophiesToChat()

/** Who can't write yet reads it in the empty field, before they have written in vain. */
export const chatPrompt = (): string =>
  lacksTrophies() ? word('chat_limit', trophiesToChat()) : word('UI_describe_27')

export function hasScoreToChat(): boolean {
  if (lacksTrophies()) hint('chat_limit', trophiesToChat())
  return !lacksTrophies()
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
