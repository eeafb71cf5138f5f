/** The partner who comes along into battles is the best one: page and server choose alike. */
export const carriedOf = <Partner extends { readonly id: number }>(
  held: readonly Partner[],
  qualityOf: (partner: Partner) => number,
): Partner | undefined => held.toSorted((a, b) => qualityOf(b) - qualityOf(a) || b.id - a.id)[0]
