/** A count of seconds as its listeners get it. */
export class VOTime {
  continueSecond = 0
  /** Milliseconds gathered towards the next second. */
  interval = 0

  constructor(readonly timeType: string) {}
}
