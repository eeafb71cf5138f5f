/** Places of other features that the menu leads to. While one is absent, so is its button. */
export const settingHooks = {
  openFightLog: undefined as (() => void) | undefined,
}
