/** Groups of words that pieces say. Each is one line: the word "pop_word_" with its id. */
export const PopWords = {
  /** These two by the hero's profession. */
  built: [11, 12, 13, 14],
  merged: [21, 22, 23, 24],
  levelled: [31, 32, 33],
}
