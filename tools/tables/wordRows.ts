import { type Numbers, withNumbers } from '../../content/numbers'
import { rows, type TableRows } from '../../content/rows'
import { textFiles } from '../../content/words'
import { WordTableData } from '../../src/staticdata/words'

type Language = 'ch' | 'en'

interface Text {
  readonly ch: string
  readonly en: string
  readonly pattern?: boolean
  readonly sent?: boolean
}

/** The numbers in the texts of `words/patrol.json` stand in `words/patrol.ts`. */
const numbers = import.meta.glob<Numbers>('../../content/words/*.ts', { eager: true, import: 'default' })

/** Of these the title shows some, and the ways to a role. */
const BEFORE_LOGIN = /(^|\/)(words|answers|browser|channels|online|panels|playTime)\.json$/
export const isBeforeLogin = (file: string): boolean => BEFORE_LOGIN.test(file)

/**
 * Every text as the game shows it; those of one language, if it is named, and of some files. A key that code completes is
 * written with an open end.
 */
export const wordRows = (language?: Language, isWanted = (_file: string) => true): TableRows =>
  rows(
    WordTableData,
    Object.entries(textFiles).flatMap(([file, texts]) => {
      if (!isWanted(file)) return []
      const known = numbers[`../../${file.replace('.json', '.ts')}`] ?? {}
      const unused = new Set(Object.keys(known))
      const filled = (text: string): string =>
        withNumbers(text, name => {
          unused.delete(name)
          const number = known[name]
          if (number === undefined)
            throw new Error(`${file} names the number {${name}}, which nobody gives it`)
          return number
        })
      const written = Object.entries(texts as Readonly<Record<string, Text>>).map(
        ([key, { ch, en, pattern, sent }]) => {
          const both = { ch: filled(ch), en: filled(en) }
          const shown = language && !sent ? { [language]: both[language] } : both
          return { wordKey: pattern ? `${key}*` : key, ...shown }
        },
      )
      if (unused.size) throw new Error(`No text of ${file} names these numbers: ${[...unused].join(', ')}`)
      return written
    }),
  )
