import type { IBOPveRole } from './IBOPveRole'

/** One numbered state of a battle object. It lives as long as its owner, and is reused with it. */
export class AbsState<BO extends IBOPveRole> {
  constructor(protected readonly _bo: BO) {}

  protected get voRole(): BO['voRole'] {
    return this._bo.voRole
  }

  enter(): void {}
  refresh(_elapsedMs: number): void {}
  exit(): void {}
}
