/** Messages carry fractions with some seven digits. */
const PRECISION = 1e-6

const isAlike = (one: unknown, other: unknown): boolean =>
  Object.is(one, other) ||
  (typeof one === 'number' &&
    typeof other === 'number' &&
    Math.abs(one - other) <= PRECISION * Math.max(Math.abs(one), Math.abs(other)))

/** Where two plain values differ, a line for each place. */
export function differences(one: any, other: any, path = ''): string[] {
  if (isAlike(one, other)) return []
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object')
    return [`${path} ${JSON.stringify(one)} / ${JSON.stringify(other)}`]
  return Object.keys({ ...one, ...other }).flatMap(key => differences(one[key], other[key], `${path}.${key}`))
}
