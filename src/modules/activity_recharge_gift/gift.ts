/** The client type of the page; its parts sell the packs. */
export const RECHARGE_GIFT = 10906
