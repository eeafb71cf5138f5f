import { Int64 } from './Int64'

/** Added to the zone's number in the upper digits of a role's id, also of the one that players see. */
export const FIRST_ZONE_DIGITS = 1000

const zoneAbove =
  (split: number) =>
  (id: string): number =>
    Math.floor(Number(id) / split) - FIRST_ZONE_DIGITS

export const zoneOfId = zoneAbove(Int64.CONFIG_LONGLONG_AND_INT_SPLIT_NUM)
export const zoneOfShownId = zoneAbove(Int64.CONFIG_SHOW_LONGLONG_AND_INT_SPLIT_NUM)
