const pool: Point[] = []

/** A pair of coordinates. Pooled: take one with `Point.create`, give it back with `recover`. */
export class Point {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  static create(x = 0, y = 0): Point {
    return (pool.pop() ?? new Point()).set(x, y)
  }

  set(x: number, y: number): this {
    this.x = x
    this.y = y
    return this
  }

  recover(): void {
    pool.push(this)
  }
}
