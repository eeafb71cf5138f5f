import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { PTCL_T_Information_Data, PTCL_T_Role_MiniGameData } from '@/modules/protocol/role'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'

/** The trophies, until the server has told them. */
export const SCORE_UNKNOWN = -1

/** The player's own role. The server owns all of it; `MeControl` copies what it tells. Times are UTC seconds. */
export class VOMe {
  /** Zero until a role is chosen. */
  roleId = new Int64()
  playName = ''
  /** The server's time at the login. */
  currTime = 0
  /** The id that players type to find each other. */
  strId = ''
  /** Trophies, or `SCORE_UNKNOWN`: at a login the goods come first. */
  score = SCORE_UNKNOWN
  /** Trophies before their last change. */
  score_old = 0
  score_match = 0
  /** The most trophies ever. */
  maxScore = 0
  privilege_vip = 0
  headID = 0
  headFrameID = 0
  /** Renames so far. */
  modifyNameNum = 0

  // Amounts of items, as the bag counts them.
  gold = 0
  diamond = 0
  rainbow = 0
  colours_silk = 0
  gold_mask = 0
  gold_pick = 0
  evolve_stone = 0

  monthCardTime = 0
  monthCardPrize = 0
  luxuryMonthCardTime = 0
  luxuryMonthCardPrize = 0
  monthCardNum = 0
  luxuryMonthCardNum = 0
  /** 1 while the lifetime card is held. */
  lifeTimeCard = 0
  adFreeDeadLine = 0
  /** The birth date given for the limit on play time. */
  attrIndulgeBirth = 0
  /** Daily counters and fight statistics. */
  information = new PTCL_T_Information_Data()
  /** 0 male, 1 female, 2 secret. */
  sex = 0
  vipLevel = 0
  vipexp = 0
  /** The tutorial's step: 100 times the guide, and the step within it. */
  guideNode = 0
  maxSeasonScore = 0
  /** 1 when the head is the player's picture from the host. */
  wechat_headIcon = 0
  mapSkinID = 0
  rechargeNum = 0
  weeksCardTime = 0
  jumpWeiXinAppPrize = 0
  /** Recharged this month. */
  montherChargeNum = 0
  /** The account is about to be deleted, in so many seconds. */
  bCancelAccount = false
  cancelAccountLeftTime = 0
  level = 0
  /** Experience within the level. */
  exp = 0
  liveTVtime = 0
  chatBubbleID = 0
  roleCreatTime = 0
  logoutTime = 0
  /** Tickets may stand in for ads. */
  GMOpenAdTicks = false
  /** Despite its name: true while masters and apprentices are open. */
  isOffApprentice = true
  guidePlanID = 0
  sociatyShopLuckyNum = 0
  miniGameData = new PTCL_T_Role_MiniGameData()
  /** The speed-up of co-operation is bought; chosen for co-operation; chosen for that of activities. */
  coopRecharge = false
  speedup = false
  activeSpeedup = false
  roguelikePower = 0
  roguelikeLastTime = 0
  roguelikeFreeNum = 0
  roguelikeCostNum = 0
  /** Gift codes can be redeemed. */
  GMOpenCDKEY = false
  isHomePageTask = 0
  battleSpeedup = 0
  /** Small numbers that the server keeps for the client. */
  clientDataIntMap = new HashMap<number, number>()
  /** Rewards that wait to fly to the resource bar. */
  updateRewardList: VOItemBase[] = []
  /** The server's switches by `Enum_ONOFF_ID`; what is missing or 0 is closed. */
  gmOnOffMap = new HashMap<number, number>()
}
