/**
 * What the battle tells the servers. The service that speaks to them puts itself here; what the other client did
 * comes back through `ServicePlayerActionSyncControl`.
 */
export const transport = {
  /** A battle that only this client computes is decided. */
  reportResult: (_isWon: boolean): void => {},
}
