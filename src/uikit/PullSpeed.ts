const KEPT = 16
/** Only the last moments before a finger leaves tell how fast it was. */
const WINDOW = 100

/** How fast a finger moves, in points per millisecond. A finger that rests before it leaves has no speed. */
export class PullSpeed {
  private readonly times = new Float64Array(KEPT)
  private readonly places = new Float64Array(KEPT)
  private count = 0

  start(now: number, place: number): void {
    this.count = 0
    this.add(now, place)
  }

  add(now: number, place: number): void {
    const at = this.count++ % KEPT
    this.times[at] = now
    this.places[at] = place
  }

  at(now: number): number {
    const last = this.count - 1
    if (last < 1 || now - this.times[last % KEPT] > WINDOW) return 0
    // The move before the last one always counts: on a slow page there is no other.
    let first = last - 1
    while (first > 0 && last - first < KEPT - 1 && now - this.times[(first - 1) % KEPT] <= WINDOW) first--
    const time = now - this.times[first % KEPT]
    return time > 0 ? (this.places[last % KEPT] - this.places[first % KEPT]) / time : 0
  }
}
