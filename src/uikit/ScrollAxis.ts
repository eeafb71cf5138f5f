/** Share of its speed that a gliding content loses per millisecond, as on phones. */
const FRICTION = 0.002
/** Strength of the pull towards a place, per millisecond. It is damped so that it never swings. */
const PULL = 0.012
/** Slower than this, in points per millisecond, a movement is over. */
const REST_SPEED = 0.01
const REST_WAY = 0.25
const TOP_SPEED = 10
/** Content that moves more slowly seems to stand: a tap on it means what lies there. */
const CREEP_SPEED = 0.1
/** How willingly the content follows a finger beyond its edge. */
const SOFTNESS = 0.55

type Mode = 'rest' | 'held' | 'glide' | 'pull'

/**
 * One direction of a scroll pane as a function of time: follows the finger, glides on, gives way softly at the
 * edges and comes back. It knows nothing of frames: any number of steps leads to the same place.
 */
export class ScrollAxis {
  /** Points from the start of the content; beyond `min` and `max` only while pulled or bouncing. */
  position = 0
  min = 0
  max = 0
  /** Length of the view. */
  view = 0
  /** Gives way beyond the edges; otherwise it stops there. */
  soft = true

  private mode: Mode = 'rest'
  /** Where the finger wants the content, without the resistance of the edges. */
  private wanted = 0
  private origin = 0
  private speed = 0
  /** Speed at the last step. */
  private pace = 0
  private since = 0
  private goal = 0

  get held(): boolean {
    return this.mode === 'held'
  }

  get moving(): boolean {
    return this.mode === 'glide' || this.mode === 'pull'
  }

  /** Moves so fast that a finger on it only means to stop it. */
  get rolling(): boolean {
    return this.moving && Math.abs(this.pace) > CREEP_SPEED
  }

  /** The position within the edges. */
  get clamped(): number {
    return this.clamp(this.position)
  }

  /** What the eye sees: only a finger or a movement goes beyond the edges, not a content that became shorter. */
  get shown(): number {
    return this.mode === 'rest' ? this.clamped : this.position
  }

  /** Where a pull ends; else where the content is. */
  get ahead(): number {
    return this.mode === 'pull' ? this.clamp(this.goal) : this.clamped
  }

  clamp(position: number): number {
    return Math.max(this.min, Math.min(this.max, position))
  }

  /** Stands at once, where it is told or as near as the edges allow. */
  jump(position: number): void {
    this.position = this.wanted = this.clamp(position)
    if (this.mode !== 'held') this.mode = 'rest'
  }

  /** A finger takes hold: whatever moved stands still. */
  hold(): void {
    this.mode = 'held'
    this.wanted = this.unresisted(this.position)
  }

  /** A glide ends here; a pull still goes to its place. */
  stopGlide(): void {
    if (this.mode === 'glide') this.mode = 'rest'
  }

  /** The finger moved the content by so many points towards the end. */
  drag(by: number): void {
    this.wanted += by
    this.position = this.soft ? this.resisted(this.wanted) : this.clamp(this.wanted)
    if (!this.soft) this.wanted = this.position
  }

  /** The finger let go at a speed in points per millisecond. */
  release(now: number, speed: number): void {
    this.speed = Math.max(-TOP_SPEED, Math.min(TOP_SPEED, speed))
    if (this.position !== this.clamped) this.pullTo(this.clamped, now, this.speed)
    else this.begin(Math.abs(speed) > REST_SPEED ? 'glide' : 'rest', now)
  }

  /** Where a glide at this speed would end. */
  reach(speed: number): number {
    return this.position + speed / FRICTION
  }

  /** Goes softly to a place, starting at the given speed. */
  pullTo(goal: number, now: number, speed = 0): void {
    const way = goal - this.position
    // Faster than this it would run past the goal.
    const limit = Math.abs(way) * PULL
    this.speed = way && speed * way > 0 ? Math.sign(speed) * Math.min(Math.abs(speed), limit) : speed
    this.goal = goal
    this.begin('pull', now)
  }

  /** Gives a pull that is under way another goal; it goes on from where it is, as fast as it is. */
  aim(goal: number, now: number): void {
    if (this.mode === 'pull' && goal !== this.goal) this.pullTo(goal, now, this.pace)
  }

  /** Moves the whole space: the content in view got another position, its movement goes on. */
  shift(by: number): void {
    this.position += by
    this.wanted += by
    this.origin += by
    this.goal += by
  }

  /** Moves on to the given time. */
  step(now: number): void {
    if (this.mode === 'glide') this.glide(now)
    if (this.mode === 'pull') this.pull(now)
  }

  private begin(mode: Mode, now: number): void {
    this.mode = mode
    this.since = now
    this.origin = this.position
    this.pace = this.speed
  }

  private glide(now: number): void {
    if (this.origin !== this.clamp(this.origin)) {
      // The content became shorter meanwhile.
      this.pullTo(this.clamped, now)
      return
    }
    const left = Math.exp(-FRICTION * (now - this.since))
    const reached = this.origin + (this.speed / FRICTION) * (1 - left)
    if (reached === this.clamp(reached)) {
      this.position = reached
      this.pace = this.speed * left
      if (Math.abs(this.pace) < REST_SPEED) this.mode = 'rest'
      return
    }
    this.position = this.clamp(reached)
    this.mode = 'rest'
    if (!this.soft) return
    const leftAtEdge = 1 - ((this.position - this.origin) * FRICTION) / this.speed
    this.pullTo(this.position, this.since - Math.log(leftAtEdge) / FRICTION, this.speed * leftAtEdge)
  }

  private pull(now: number): void {
    const time = now - this.since
    const way = this.origin - this.goal
    const fade = Math.exp(-PULL * time)
    const push = this.speed + PULL * way
    const offset = (way + push * time) * fade
    this.pace = (push - PULL * (way + push * time)) * fade
    this.position = this.goal + offset
    if (Math.abs(offset) > REST_WAY || Math.abs(this.pace) > REST_SPEED) return
    this.position = this.goal
    this.mode = 'rest'
  }

  private resisted(wanted: number): number {
    const edge = this.clamp(wanted)
    const beyond = Math.abs(wanted - edge)
    if (!beyond || !this.view) return edge
    const shown = this.view * (1 - 1 / ((beyond * SOFTNESS) / this.view + 1))
    return edge + Math.sign(wanted - edge) * shown
  }

  private unresisted(position: number): number {
    const edge = this.clamp(position)
    const shown = Math.min(Math.abs(position - edge), this.view * 0.95)
    if (!shown) return edge
    return edge + (Math.sign(position - edge) * shown * this.view) / (SOFTNESS * (this.view - shown))
  }
}
