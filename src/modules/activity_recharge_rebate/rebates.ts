import { EventType } from '@/modules/activitys/EventType'

/**
 * The client types of the rebates: those that count each day by itself, and those that count their whole time. Numbers stand
 * for further ones that a server may run beside them.
 */
export const REBATES = {
  daily: [EventType.dailyRebate, 10016, 10063],
  total: [EventType.totalRebate, 10018, 10019, 10064],
} as const
