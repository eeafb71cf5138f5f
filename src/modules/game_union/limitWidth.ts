import { word } from '@/globals/word'
import type { TextField } from '@/uikit/TextField'
import type { TextInput } from '@/uikit/TextInput'
import { cutToWidth, strlen } from '@/utils/textWidth'

/** Cuts what is typed beyond a width. The counter tells how many wide signs still fit. */
export function limitWidth(field: TextInput, most: number, counter?: TextField): void {
  const cut = cutToWidth(field.text, most)
  if (cut !== field.text) field.text = cut
  const left = Math.max(0, Math.floor((most - strlen(field.text)) / 2))
  if (counter) counter.text = word('union_input_notice_residue_words', left)
}
