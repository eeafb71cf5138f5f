import { trialWords } from './braveTrials'
import { fashionWords } from './fashions'
import { type All, files } from './gathered/words'
import { heroWords } from './heroes'
import { legendGemWords } from './legendGems'
import { merged } from './merged'
import { rebateChestWords } from './rebateChest'
import { runeDrawWords } from './runeDraw'
import { runeStoneWords } from './runeStones'

export const textFiles: Readonly<Record<string, Readonly<Record<string, object>>>> = {
  ...files,
  'heroes.ts': heroWords,
  'runeStones.ts': runeStoneWords,
  'runeDraw.ts': runeDrawWords,
  'legendGems.ts': legendGemWords,
  'rebateChest.ts': rebateChestWords,
  'fashions.ts': fashionWords,
  'braveTrials.ts': trialWords,
}

/**
 * Every text of the game in Chinese and English, by key: those of `words.json` and of `words/<feature>.json`.
 * A key with "_unsold" behind it has the text for hosts where nothing is sold for money, one with
 * "_uninvited" for those where nobody can be invited, and "_uninvited_unsold" for both.
 * `glossary.json` holds the terms they use. `args` says what stands for each "%s"; behind one that may be 1, English
 * writes "draw(s)". `pattern` marks a key that code completes by an id or an error number: its text holds for all that
 * begin so and have none of their own.
 * `sent` marks a text that players send each other, and that each of them reads in their own language.
 * A number that a row decides is only named, as in "{draws}", and `words/<feature>.ts` takes it from the row.
 */
export const words = merged<object>(textFiles) as All
export type WordKey = keyof All
