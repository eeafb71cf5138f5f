/*
 * Showers icons for festival prizes, with more hearts the higher the bridge's multiple: 6, 10,
 * then 18.
 */
import type { Skeletons } from '../all'
import { shower } from '../effects'

export default {
  ringPrize: shower('snowflake', 10, 90),
  bridgeTwice: shower('sparkling-heart', 6, 100),
  bridgeFourTimes: shower('sparkling-heart', 10, 140),
  bridgeTenTimes: shower('sparkling-heart', 18, 190),
} satisfies Skeletons
