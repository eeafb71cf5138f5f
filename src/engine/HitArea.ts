export interface HitShape {
  contains(x: number, y: number): boolean
}

export class Circle implements HitShape {
  constructor(
    public x: number,
    public y: number,
    public radius: number,
  ) {}

  contains(x: number, y: number): boolean {
    return (x - this.x) ** 2 + (y - this.y) ** 2 <= this.radius ** 2
  }
}

/**
 * Where a sprite, and everything in it, takes hits: within any `hit` shape, but in none of `unhit`.
 * A press elsewhere goes to what lies below. Both lists may be changed at any time.
 */
export class HitArea implements HitShape {
  constructor(
    readonly hit: HitShape[] = [],
    readonly unhit: HitShape[] = [],
  ) {}

  contains(x: number, y: number): boolean {
    for (const shape of this.unhit) if (shape.contains(x, y)) return false
    for (const shape of this.hit) if (shape.contains(x, y)) return true
    return false
  }
}
