import type { WordKey } from '../../content/words'

/**
 * A key of the word table, or a text that is shown as it is. A key that stands in the code itself must be in
 * the table: the compiler refuses others. One that code completes (`grade_${n}`) must fit some key.
 */
export type Word<Key> = Key extends string
  ? string extends Key
    ? Key
    : [Extract<WordKey, Key>] extends [never]
      ? 'This word is missing in content/words.json'
      : Key
  : Key
