/** A countdown as its listeners get it. */
export class VOCDTime {
  /** Whole seconds left. */
  leftSecond = 0
  /** Milliseconds until the next second is gone. */
  interval = 0

  constructor(readonly cdType: string) {}
}
