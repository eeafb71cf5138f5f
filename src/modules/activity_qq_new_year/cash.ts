/** The row of the share table, and the share's scene. */
export const CASH_SHARE = 28

export const yuan = (hundredths: number): string => (hundredths / 100).toFixed(2)
