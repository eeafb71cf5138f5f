// What client and server agree on about lucky time.

export const LUCKY_ADVERT = 34
export const OpenType = { givenUp: 0, byAdvert: 1 } as const
