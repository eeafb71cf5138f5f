// What client and server agree on about lucky time.

export const OpenType = { givenUp: 0, byAdvert: 1 } as const
