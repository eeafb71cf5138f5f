import type { AnimationEntry, Timeline } from '../../src/engine/skeletonFormat'
import type { Movement, Part, Stance, Sway } from './source'

type Key = Timeline[number]

/** Keys for each turn of a sway. */
const KEYS = 8
/** Who turns round is drawn no narrower than this: a flat drawing, seen from its edge, would be gone. */
const SIDEWAYS = 0.6

/** Writes a movement as one timeline for each part and channel. */
export function timelinesOf(movement: Movement, parts: Record<string, Part>): AnimationEntry {
  const { length, again, steps = {}, sways = {}, labels } = movement
  const bones: Record<string, Record<string, Key[]>> = {}
  const alphas: Record<string, Key[]> = {}
  const lineOf = (part: string, channel: string): Key[] => {
    if (!parts[part]) throw new Error(`There is no part "${part}".`)
    if (channel === 'alpha') {
      alphas[part] ??= []
      return alphas[part]
    }
    bones[part] ??= {}
    bones[part][channel] ??= []
    return bones[part][channel]
  }

  const restOf = new Map<Key[], number>()
  for (const { part, channel, at, value, ease } of changesIn(steps)) {
    const line = lineOf(part, channel)
    const rest = atRest(parts[part], channel)
    restOf.set(line, rest)
    if (!line.length && at) line.push([0, rest])
    if (channel === 'scaleX') line.push(...turnRound(line.at(-1), at, value))
    line.push(ease ? [at, value, ease] : [at, value])
  }
  for (const [line, rest] of restOf) if (line.at(-1)![0] < length) line.push([length, rest])

  for (const [part, channels] of Object.entries(sways))
    for (const [channel, sway] of Object.entries(channels))
      lineOf(part, channel).push(...swayKeys(sway, length))
  return { length, ...(again && { again }), bones, alphas, ...(labels && { labels }) }
}

/** What the steps give to each channel of each part, and when. */
function* changesIn(steps: NonNullable<Movement['steps']>) {
  for (const [time, { ease, ...stances }] of Object.entries(steps))
    for (const [part, stance] of Object.entries(stances as Record<string, Stance>))
      for (const [channel, value] of Object.entries(stance))
        yield { part, channel, at: Number(time), value, ease }
}

const atRest = (part: Part, channel: string): number => {
  if (channel === 'alpha') return part.alpha ?? 1
  return channel.startsWith('scale') ? 1 : 0
}

/** Half way to its mirror image a part changes sides at once. */
function turnRound(before: Key | undefined, at: number, value: number): Key[] {
  if (!before || before[1] * value >= 0) return []
  const halfWay = (before[0] + at) / 2
  const side = SIDEWAYS * Math.sign(value)
  return [
    [halfWay, -side],
    [halfWay, side],
  ]
}

function swayKeys([from, to, late = 0, times = 1]: Sway, length: number): Key[] {
  return Array.from({ length: KEYS * times + 1 }, (_, i) => {
    const share = (1 - Math.cos(2 * Math.PI * (i / KEYS - late))) / 2
    const value = Number((from + (to - from) * share).toFixed(3))
    return [Math.round((i * length) / KEYS / times), value, 'linear'] as const
  })
}
