/** The port that a setting names. */
export function portOf(setting: string): number {
  if (!/^\d+$/.test(setting) || Number(setting) > 65_535)
    throw new Error(`PORT must be a number up to 65535, not "${setting}".`)
  return Number(setting)
}
