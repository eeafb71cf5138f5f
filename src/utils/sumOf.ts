/** The sum of some numbers, or of what each of some things is worth. */
export function sumOf(list: readonly number[]): number
export function sumOf<T>(list: readonly T[], worth: (one: T) => number): number
export function sumOf<T>(list: readonly T[], worth = (one: T) => one as number): number {
  let sum = 0
  for (const one of list) sum += worth(one)
  return sum
}
