import words from './words.json'

/**
 * Every text of the game in Chinese and English, by key. `glossary.json` holds the terms they use. `args` says
 * what stands for each "%s". `pattern` marks a key that code completes by an id or an error number: its text
 * holds for all that begin so and have none of their own.
 */
export { words }
export type WordKey = keyof typeof words
