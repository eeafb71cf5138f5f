/** For numbers from 1 on. Made of the four basic operations, so that every engine gives the same digits. */
export function log10(value: number): number {
  if (!Number.isFinite(value)) return value
  let tens = 0
  let rest = value
  for (; rest >= 10; rest /= 10) tens++
  // ln x = 2 (y + y³/3 + y⁵/5 + …) with y = (x − 1) / (x + 1); from the fourth root, 16 terms reach the last digit.
  const root = Math.sqrt(Math.sqrt(rest))
  const y = (root - 1) / (root + 1)
  let sum = 0
  for (let odd = 31; odd > 0; odd -= 2) sum = 1 / odd + sum * y * y
  return tens + (8 * y * sum) / Math.LN10
}
