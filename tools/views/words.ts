import { readFileSync } from 'node:fs'
import { filesOfKind } from '../building/gather.mjs'

type Words = Record<string, { ch: string; en: string }>

/** Read as files: the words are no part of the compiler, and few of them concern one package. */
export const words: Words = Object.assign(
  {},
  ...filesOfKind('words').map(file => JSON.parse(readFileSync(file, 'utf8'))),
)

/** Both languages of a word, as one text that changes when either does. */
export const wordState = (key: string): string => (words[key] ? `${words[key].ch}\n${words[key].en}` : '')
