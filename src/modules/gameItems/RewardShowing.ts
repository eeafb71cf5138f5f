import type { Done } from '@/engine/Callback'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { RealItem, VOItemBase } from '@/modules/item_datas/VOItemBase'
import type { Money } from './flyItem/flyRewards'
import type { VoCompensateShowItem } from './vos/VoCompensateShowItem'

export type Handler = Done | null | undefined

/** All that holds from an entry of the reward pop-up until it hides. */
export class RewardShowing {
  m_vecVOItemBase: VOItemBase[] = []
  m_scoreNum = 0
  m_addExp = 0
  m_clickHandler: Handler
  /** These run too once the rewards were seen. */
  seenHandlers: Done[] = []
  /** Runs when the last of the waiting chests has been seen, so it may outlast its showing. */
  m_cheseNullHandler: Handler
  m_buyHandler: Handler
  m_costItem: Drop | null | undefined
  m_boxID = 0
  m_activityClientID = 0
  m_isQQNewYear_activity = false
  /** The cells are to make a show of coming in. */
  m_playing = false
  /** It takes the place of a show that had darkened the screen: home must not flash up between them. */
  isDark = false
  m_shareItem: RealItem | undefined
  isFlaunted = false
  /** The same is being bought again from here: as the pop-up hides, the guard against a second tap stays. */
  isBuyingAgain = false
  /** What a skin draw says in place of the bag's compensations. */
  skinLine: { readonly line: VoCompensateShowItem; readonly isShown: boolean } | undefined
  _shareObj: readonly Drop[] = []
  /** Gold and diamonds, with where their cells stood when the player closed it. */
  money: Money = []
}
