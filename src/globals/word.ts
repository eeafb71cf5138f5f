import { withCommas } from '@/engine/text/withCommas'
import { StringUtils } from '@/utils/StringUtils'
import type { Word } from './words'

/** The text of a key in the player's language. The values fill its "%s" in order; numbers are amounts, and get commas. */
export const word = <Key extends string | null | undefined>(key: Word<Key>, ...values: unknown[]): string =>
  StringUtils.formatWordAnd(
    key,
    ...values.map(value => (typeof value === 'number' ? withCommas(value) : value)),
  )
