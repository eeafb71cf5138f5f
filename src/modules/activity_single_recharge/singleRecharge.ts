export const SINGLE_RECHARGE_ICON = '__dynamics/single_recharge.png'
