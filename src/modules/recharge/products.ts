/** `extraType` of the recharge table: products that are cards. */
export const ExtraType = {
  vipCard: 1,
  monthCard: 2,
  weeksCard: 5,
  luxuryMonthCard: 10,
  lifeTimeCard: 13,
} as const
