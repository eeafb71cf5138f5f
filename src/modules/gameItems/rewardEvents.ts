import { Dispatcher } from '@/engine/Dispatcher'

/** For pages that go on, or draw themselves anew, when the player has seen their rewards. */
export const rewardEvents = new Dispatcher()
/** The pop-up is gone, in whatever way. With the items that it showed. */
export const REWARDS_HIDDEN = 'REWARDS_HIDDEN'
/** After that, if the player closed it and isn't buying again. */
export const REWARDS_CLOSED = 'REWARDS_CLOSED'
