/**
 * Where the engine tells of errors in its callers' code. One failing callback is reported here;
 * the others, and the frame loop, go on.
 */
export const report = {
  error(where: string, error: unknown): void {
    console.error(`[${where}]`, error)
  },
  /** A harmless mistake, such as a child that does not exist; told while developing only. */
  note(_text: string): void {},
}

/** Runs a callback so that its exception stays its own. */
export function guarded(
  where: string,
  fn: (...args: any[]) => unknown,
  caller: unknown,
  args: readonly unknown[],
): unknown {
  try {
    return fn.apply(caller, args as unknown[])
  } catch (error) {
    report.error(where, error)
    return undefined
  }
}
