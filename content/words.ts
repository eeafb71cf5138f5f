import words from './words.json'

/** Every text of the game in Chinese and English, by key. `glossary.json` holds the terms they use. */
export { words }
export type WordKey = keyof typeof words
