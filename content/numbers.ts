/** What `words/<feature>.ts` exports: the numbers that the texts beside it name, each taken from the row that decides it. */
export type Numbers = Readonly<Record<string, number | string | undefined>>

/** A text with its numbers in place of their names, which stand in braces. */
export const withNumbers = (text: string, numberOf: (name: string) => number | string): string =>
  text.replace(/{(\w+)}/g, (_, name: string) => String(numberOf(name)))

/** Where only the room matters that a text takes. */
export const anyNumber = (): number => 10
