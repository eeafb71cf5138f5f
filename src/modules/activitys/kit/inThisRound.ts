import { hint } from '@/modules/hint/hint'
import type { VOActivityInfo } from '../vos/VOActivityInfo'

/** For a question, which stays open when its event ends: the answer holds only in the round in which it was asked. */
export function inThisRound<Given extends unknown[]>(
  activity: VOActivityInfo,
  answer: (...given: Given) => void,
): (...given: Given) => void {
  const { m_beginTime: round } = activity
  return (...given) => {
    if (!activity.m_bBegin) hint('refusal_closed')
    else if (activity.m_beginTime !== round) hint('event_next_round')
    else answer(...given)
  }
}
