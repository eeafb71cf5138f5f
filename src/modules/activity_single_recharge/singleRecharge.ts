/** The event's client type. */
export const SINGLE_RECHARGE = 51003
export const SINGLE_RECHARGE_ICON = '__dynamics/single_recharge.png'
