import { PageGlobals } from '@/globals/PageGlobals'
import type { Word } from '@/globals/words'
import { hint } from './hint'

/** Copies a text, and tells the player so by a word. */
export async function copyText<Key extends string>(text: string, copied: Word<Key>): Promise<void> {
  if ((await PageGlobals.setClipboardData(text)) !== false) hint(copied)
}
