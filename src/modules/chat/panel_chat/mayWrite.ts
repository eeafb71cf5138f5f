import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { settingOf } from '@/globals/settings'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { TextInput } from '@/uikit/TextInput'
import { fitsWidth } from '@/utils/textWidth'
import { MOST_SIGNS, MOST_WIDTH } from '../chatKinds'
import { VOChatControl } from '../vos/VOChatControl'

// What every chat checks before it sends. A hook that says no also tells the player why.

export function hasScoreToChat(): boolean {
  const name = PageGlobals.isQQGame()
    ? 'chat_send_txt_and_expression_private_QQ'
    : 'chat_send_txt_and_expression_private'
  const least = Number(settingOf(name))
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
