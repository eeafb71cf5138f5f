/** So often one request makes an exchange at most, for client and server. */
export const MOST_EXCHANGES_AT_ONCE = 999
