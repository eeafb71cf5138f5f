import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { eases } from '@/engine/ease'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { GlyphLine } from './GlyphLine'
import type { Ink } from './glyphs'

export interface FloatStyle {
  readonly ink: Ink
  readonly size: number
  /** Battle milliseconds until it is gone. */
  readonly lasts: number
}

/** Points a millisecond. The same for all, so that those that begin apart stay apart. */
const RISE = 0.045
const HALF_HEIGHT = 13
const POP_MS = 130
/** Nothing is written smaller than this. */
const LEAST_SCALE = 0.52
/** How much larger it begins. */
const POP = 0.4
/** The share of its life in which it fades. */
const FADING = 0.3

/** Writing that springs up, rises and fades. */
export class Floater extends GlyphLine implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(Floater)

  style!: FloatStyle
  age = 0
  /** Of a damage number: whose it is, how much, and the word before it. */
  gid = 0
  isOwn = false
  damage = 0
  word = ''

  private fullScale = 1
  /** The rival's are smaller. */
  private share = 1
  private ceiling = 0
  private sincePop = 0

  get isOver(): boolean {
    return this.age >= this.style.lasts
  }

  /** Half of what it covers from left to right. */
  get reach(): number {
    return (this.length * this.fullScale) / 2
  }

  get halfHeight(): number {
    return HALF_HEIGHT * this.fullScale
  }

  /** The same as it springs up. */
  get widestReach(): number {
    return this.reach * (1 + POP)
  }

  /** Whether this one, at that place, would cover another that can still be read, or come nearer to it than `room`. */
  covers(other: Floater, x: number, y: number, room = 0): boolean {
    return (
      other.parent === this.parent &&
      other.alpha > 0.5 &&
      Math.abs(other.x - x) < other.reach + this.reach + 6 + room &&
      Math.abs(other.y - y) < other.halfHeight + this.halfHeight + room
    )
  }

  begin(style: FloatStyle, scale = 1): this {
    this.share = scale
    this.age = 0
    this.touchable = false
    return this.dress(style)
  }

  dress(style: FloatStyle): this {
    this.style = style
    this.fullScale = Math.max(style.size * this.share, LEAST_SCALE)
    return this
  }

  /** Springs up anew with each text. */
  say(text: string): this {
    this.write(text, this.style.ink, this.word)
    this.sincePop = 0
    return this
  }

  /** It rises from there, but not above the ceiling. */
  from(x: number, y: number, ceiling = Number.NEGATIVE_INFINITY): void {
    this.ceiling = ceiling
    this.pos(x, y)
    this.refresh(0)
  }

  /** Another takes its place. */
  end(): void {
    this.age = this.style.lasts
    this.visible = false
  }

  refresh(elapsedMs: number): void {
    // A number that has reached the top of the field ages twice as fast, to make room.
    this.age += this.y > this.ceiling ? elapsedMs : 2 * elapsedMs
    this.sincePop += elapsedMs
    const share = Math.min(this.age / this.style.lasts, 1)
    this.y = Math.max(this.y - RISE * elapsedMs, this.ceiling)
    this.alpha = Math.min((1 - share) / FADING, 1)
    this.scale(this.fullScale * (1 + POP * (1 - eases.quadOut(Math.min(this.sincePop / POP_MS, 1)))))
  }

  resetToPool(): void {
    restoreSprite(this)
    this.gid = this.damage = 0
    this.word = ''
  }
}
