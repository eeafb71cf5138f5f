import type { Word } from '@/globals/words'
import { HintControl } from './HintControl'

/** Tells the player something that needs no answer. The values fill the word's "%s" in order. */
export function hint<Key extends string>(key: Word<Key>, ...values: unknown[]): void {
  HintControl.getInstance().hint(key as string, undefined, ...values)
}
