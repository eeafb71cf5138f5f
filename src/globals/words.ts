import type { Known } from '@/utils/Known'
import type { WordKey } from '../../content/words'

export type { WordKey }

/** A key of the word table, or a text that is shown as it is. */
export type Word<Key> = Known<Key, WordKey, 'This word is missing in content/words'>
