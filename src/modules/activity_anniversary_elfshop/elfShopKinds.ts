/** The two currencies of the elf shop, and the item whose count is its experience. */
export const ElfItem = { magic: 70, apple: 71, experience: 72 } as const
export const ShopType = { recommended: 1, normal: 2 } as const
/** Error codes of its replies. */
export const ElfRefusal = { noRefreshLeft: 4, bought: 6 } as const
