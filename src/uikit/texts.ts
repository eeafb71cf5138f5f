import type { LabelEntry } from './format'

/**
 * Where the kit gets its words from; the game puts its word table here. Views made after a change of
 * language follow it.
 */
export const texts = {
  /** 0 Chinese, 1 English. */
  language: 0 as 0 | 1,
  /** The text behind a key of the word table. */
  word: (key: string): string => key,
}

/** A text as the view gives it, in the present language. */
export function labelText(label: LabelEntry): string {
  return 'word' in label ? texts.word(label.word) : label[texts.language]
}
