/** Four figures are read at a glance; more are easier to read in groups. */
const GROUPED_FROM = 10_000

/** An amount as players read it, in all languages: 502000 is "502,000". What is no amount, as an id, is written as a text. */
export const withCommas = (amount: number): string =>
  Math.abs(amount) < GROUPED_FROM || !Number.isInteger(amount)
    ? String(amount)
    : String(amount).replace(/\B(?=(\d{3})+$)/g, ',')
