import { DAY_SECONDS, HOUR_SECONDS } from '@/utils/localDay'

/** The product of the one-yuan offer. */
export const ONE_YUAN_OFFER = 10

const CHANNEL_AHEAD = 8 * HOUR_SECONDS

/**
 * The number of the channel's day at a time in UTC seconds. It begins at midnight in UTC+8, wherever server and player are.
 */
export const channelDay = (time: number): number => Math.floor((time + CHANNEL_AHEAD) / DAY_SECONDS)

/** When the channel's next day begins, in UTC seconds. */
export const channelMidnight = (time: number): number => (channelDay(time) + 1) * DAY_SECONDS - CHANNEL_AHEAD
