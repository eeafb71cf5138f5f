import { LanguageContorl } from '@/common/language/LanguageContorl'
import { WordControl } from '@/globals/WordControl'
import type { Word } from '@/globals/words'
import { ClientTextControl } from './ClientTextControl'

/** Stands in a word where a colour is put in: "[color=%c]+5%[/color]". */
const COLOUR_MARK = '%c'

/** Characters that take twice the width of a Latin letter. */
const WIDE = /[\u1100-\u11ff\u3040-\u30ff\u4e00-\u9fa5\uac00-\ud7af]/

/** The first half of an emoji that lost its second one. */
const HALF_SIGN = /[\ud800-\udbff]$/

/** Steps of large numbers and their signs, the largest first. */
const STEPS = {
  ch: [
    [1e8, '亿'],
    [1e4, '万'],
  ],
  en: [
    [1e9, 'B'],
    [1e6, 'M'],
    [1e3, 'K'],
  ],
} as const

export class StringUtils {
  /**
   * The text with each "%s" replaced by the next value, which is put in as it is. An "(s)" behind it, as in
   * "%s draw(s)", stands for the plural: it goes after a 1.
   */
  static formatAnd(text: string, ...values: unknown[]): string {
    let next = 0
    return text.replace(/%s|\(s\)/g, mark => {
      if (mark === '(s)') return Number(values[next - 1]) === 1 ? '' : 's'
      return next < values.length ? String(values[next++]) : mark
    })
  }

  /** The same on the word of a key, or on a text that is no key. */
  static formatWordAnd<Key extends string | null | undefined>(key: Word<Key>, ...values: unknown[]): string {
    return StringUtils.formatAnd(WordControl.getInstance().getWord(key), ...values)
  }

  /** The same on the client text of a name. */
  static format(name: string, values: readonly unknown[]): string {
    return StringUtils.formatAnd(ClientTextControl.getInstance().getContentByName(name), ...values)
  }

  /** The text with this colour wherever it leaves one open. */
  static replaceAll(text: string, colour: string): string {
    return text.split(COLOUR_MARK).join(colour)
  }

  static isNull(text: string | null | undefined): boolean {
    return !text
  }

  /** What follows the last separator. */
  static getLastString(text: string, separator: string): string {
    return text.split(separator).at(-1)!
  }

  /** Cuts a text to a width, counted in Latin letters. */
  static subStringByLength(text: string, width: number, suffix = '...'): string {
    let used = 0
    for (let i = 0; i < text.length; i++) {
      used += WIDE.test(text[i]) ? 2 : 1
      if (used <= width) continue
      if (i === text.length - 1) return text.slice(0, i).replace(HALF_SIGN, '')
      const room = text.charCodeAt(i - 1) <= 255 ? 2 : 1
      return text.slice(0, Math.max(0, i - room)).replace(HALF_SIGN, '') + suffix
    }
    return text
  }

  /** A large number in short: 12345 is "1.2万" or "12.3K". */
  static simplifyNumber(value: number): string {
    const step = STEPS[LanguageContorl.getInstance().getLanguageWordKey()].find(([size]) => value >= size)
    return step ? Math.floor((value / step[0]) * 10) / 10 + step[1] : String(value)
  }

  /** The share of won games, such as "67%". */
  static formatRate(wins: number, games: number): string {
    return `${games > 0 ? Math.round((wins / games) * 100) : 0}%`
  }

  /** A combo count as the battle shows it. */
  static formatCombos(count: number): string {
    return `x${count}`
  }
}
