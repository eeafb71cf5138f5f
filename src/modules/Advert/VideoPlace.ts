/**
 * Where a video is watched. The server tells by it which request a video pays for, and a task may count those of one
 * place.
 */
export const VideoPlace = {
  /** Places that need not be told apart. */
  elsewhere: 0,
  taskSwap: 4,
  harvest: 7,
  dailyPicks: 10,
  taskBox: 11,
  specialOffers: 12,
  chest: 20,
  seasonPrize: 26,
  farmSpeedUp: 29,
  lockedChest: 31,
  runeDraw: 32,
  luckyTime: 34,
  christmasTask: 38,
  wishingPool: 40,
  eventCoins: 41,
  redPacket: 43,
  moneyBoard: 46,
  trialStamina: 48,
  raffle: 50,
  weekGifts: 54,
  braveTreasure: 55,
  elfShopRefresh: 56,
  shellPacks: 60,
  turntable: 69,
  cashWithdrawal: 70,
  signIn: 1101,
  runRevival: 27001,
  huntRenewal: 27002,
  coopEventBattle: 27003,
  encouragement: 821001,
} as const
