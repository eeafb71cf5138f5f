export const FunctionState = { hidden: 0, locked: 1, open: 2 } as const

/** How a function stands for the player just now. */
export interface VOBuild {
  /** One of `FunctionState`. */
  readonly state: number
  /** The word that says why it is not open. */
  readonly msg: string
}
