const COUNTERS =
  /^(total|exp|points|score|spent|num|winNum|wins|watched|maxRound|days|battleTimes|sumActivity)$/

/** Everything that counts something has counted much. */
export function advanceAll(data: unknown): void {
  if (!data || typeof data !== 'object') return
  const all = data as Record<string, unknown>
  for (const [name, value] of Object.entries(all)) {
    if (typeof value === 'number' && COUNTERS.test(name)) all[name] = 100_000
    else if (value === false && /^(isTicket|isJoin|isBought)$/.test(name)) all[name] = true
    else advanceAll(value)
  }
}
