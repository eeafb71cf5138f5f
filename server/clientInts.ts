import { kept } from './kept'

/** Small numbers that the client has the server keep, by their keys. */
export const clientInts = kept('clientInts', (): Record<number, number> => ({}))
