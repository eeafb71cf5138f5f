/**
 * Members that take their turn every frame, in order of joining. One that leaves while a round is walked is
 * passed over, who joins takes part from the next round on. Walk `list` by index, which makes nothing new in
 * a frame, and ask `has` before each turn.
 */
export class Round<T> {
  private readonly members = new Set<T>()
  private order: readonly T[] | undefined

  /** The members as they stand now; a new array only when they have changed. */
  get list(): readonly T[] {
    this.order ??= [...this.members]
    return this.order
  }

  has(member: T): boolean {
    return this.members.has(member)
  }

  join(member: T): void {
    if (this.members.has(member)) return
    this.members.add(member)
    this.order = undefined
  }

  leave(member: T): void {
    if (this.members.delete(member)) this.order = undefined
  }
}
