import { word } from '@/globals/word'
import type { TextField } from '@/uikit/TextField'
import type { TextInput } from '@/uikit/TextInput'
import { lenPos, strlen } from '@/utils/textWidth'

/** Cuts what is typed beyond a width. The counter tells how many wide signs still fit. */
export function limitWidth(field: TextInput, most: number, counter?: TextField): void {
  if (strlen(field.text) > most) field.text = field.text.slice(0, lenPos(field.text, most) + 1)
  const left = Math.max(0, Math.floor((most - strlen(field.text)) / 2))
  if (counter) counter.text = word('union_input_notice_residue_words', left)
}
