/** The shop's red points are there before the events' script, which fills this. */
export const mallHooks = {
  /** The rebate for the diamond tab's chests can be claimed. */
  isRebateDue: (): boolean => false,
}
