/** Four figures are read at a glance; more are easier to read in groups. */
const GROUPED_FROM = 10_000

/** An amount as players read it, in all languages: 502000 is "502,000". An id is no amount: it is shown as it is. */
export const withCommas = (amount: number): string =>
  Math.abs(amount) < GROUPED_FROM || !Number.isInteger(amount)
    ? String(amount)
    : String(amount).replace(/\B(?=(\d{3})+$)/g, ',')

/** What there is of what is needed: "12,500/20". */
export const outOf = (amount: number, needed: number): string => `${withCommas(amount)}/${withCommas(needed)}`
