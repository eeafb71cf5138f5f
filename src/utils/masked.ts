const MASK = '***'
const SECRET = String.raw`[\w-]*(?:login_?key|token|passw|secret)[\w-]*`

/** `loginKey=abc` in addresses, `"token": "abc"` in JSON, also where its quotes are escaped. */
const IN_TEXT = new RegExp(String.raw`(${SECRET}\\*["']?\s*[=:]\s*)(?:\\*(["']).*?\2|[^\s"'&,;}]+)`, 'gi')
/** Ends with the name of a secret, which then follows as the next value. */
const LABEL = new RegExp(String.raw`${SECRET}\W*$`, 'i')
const NAME = new RegExp(`^${SECRET}$`, 'i')
/** How deep records are looked into. */
const DEPTH = 4

/** The values as they may be written down: without login keys, tokens and passwords. */
export function masked(values: readonly unknown[]): unknown[] {
  return values.map((value, at) => {
    const label = values[at - 1]
    return typeof label === 'string' && LABEL.test(label) ? MASK : clean(value, DEPTH)
  })
}

const cleanText = (text: string): string => text.replace(IN_TEXT, `$1${MASK}`)

function clean(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return cleanText(value)
  if (value instanceof Error) return cleanError(value)
  if (!depth || typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map(each => clean(each, depth - 1))
  // Objects of a class, such as views, can lead anywhere: only their own fields are looked at.
  const isRecord = [Object.prototype, null].includes(Object.getPrototypeOf(value))
  const fields = Object.entries(value)
  if (!isRecord && !fields.some(([name]) => NAME.test(name))) return value
  return Object.fromEntries(
    fields.map(([name, each]) => [name, NAME.test(name) ? MASK : clean(each, isRecord ? depth - 1 : 0)]),
  )
}

/** The error itself, with its trace, unless it tells a secret. */
function cleanError(error: Error): unknown {
  const text = error.stack ?? String(error)
  const shown = cleanText(text)
  return shown === text ? error : shown
}
