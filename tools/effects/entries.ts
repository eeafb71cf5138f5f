import type { PlistEntry } from '../../src/common/plist/VOPlistControl'
import { placeOnSheet, SCALE } from '../atlas/measures'
import { byName } from '../building/byName'
import type { EffectSheet } from './effect'

/** Frames side by side on a sheet. */
export const COLUMNS = 10

interface Frame {
  /** Of its picture on the sheet. */
  readonly name: string
  readonly effect: string
  readonly share: number
}

/** All frames of a sheet, in the order in which they stand on it. */
export const framesOf = ({ effects }: EffectSheet): Frame[] =>
  Object.entries(effects).flatMap(([effect, { frames }]) =>
    Array.from({ length: frames }, (_, i) => ({
      name: `${effect}_${String(i).padStart(2, '0')}`,
      effect,
      share: (i + 0.5) / frames,
    })),
  )

/** Every sheet of `content/effects/` by its name. */
export const sheets: Readonly<Record<string, EffectSheet>> = byName(
  import.meta.glob('../../content/effects/*.ts', { eager: true, import: 'default' }),
)

/** What the game's configuration has of all sheets. */
export const effectEntries = (): Record<string, unknown> =>
  Object.assign({}, ...Object.entries(sheets).map(([name, sheet]) => entriesOf(name, sheet)))

/** The animations of a sheet under its name, and under ".plist" behind it where the frames stand. */
function entriesOf(name: string, sheet: EffectSheet): Record<string, unknown> {
  const frames = framesOf(sheet)
  const size = { width: sheet.width * SCALE, height: sheet.height * SCALE }
  const animations = Object.entries(sheet.effects).map(([effect, { delay, turns = 0 }]) => {
    const spriteFrames = frames.filter(frame => frame.effect === effect).map(frame => frame.name)
    const film = { name: effect, delay, scale: 1 / SCALE, spriteFrames }
    const rotations = Array.from({ length: turns }, (_, i) => (i * 360) / turns)
    const turning = { ...film, spriteFrames: rotations.map(() => spriteFrames[0]), rotations }
    return [effect, turns ? turning : film] as const
  })
  const regions = frames.map((frame, i) => {
    const { left, top } = placeOnSheet(i, COLUMNS, size)
    return { name: frame.name, x: `${left}`, y: `${top}`, width: `${size.width}`, height: `${size.height}` }
  })
  const set: PlistEntry = { plists: [`${name}.plist`], animations: Object.fromEntries(animations) }
  return { [name]: set, [`${name}.plist`]: regions }
}
