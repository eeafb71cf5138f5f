import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { Word } from '@/globals/words'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from './hint'

/** Copies a text, and tells the player so by a word. A host without a clipboard shows it. */
export async function copyText<Key extends string>(text: string, copied: Word<Key>): Promise<void> {
  if (!PageGlobals.hasClipboard())
    AlertControl.getInstance().alertOnlyText(`${word('browser_copy_by_hand')}\n${text}`, AlertButtons.confirm)
  else if ((await PageGlobals.setClipboardData(text)) !== false) hint(copied)
}
