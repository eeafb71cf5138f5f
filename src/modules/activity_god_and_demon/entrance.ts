/*
 * Builds the event's card in the hub and decides what a tap on it does. The card and the tap ask
 * the same questions in the same order: is the player signed up, are only results left, is the
 * guild or the score missing. Answers come from the store, the guild, the trophies and the clock
 * at the time of the call, and no state is kept here. A tap needs the server's record first:
 * without one it is requested, and the reply leads back into enter.
 */
import { secondsUntil } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { openEvent } from '@/modules/activitys/events'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { fact } from '@/modules/playassemble/factIcons'
import type { ModeCard } from '@/modules/playassemble/modes'
import { datesBetween } from '@/modules/playassemble/times'
import { SendActivity } from '@/modules/protocol/activity'
import { DateUtils } from '@/utils/DateUtils'
import { DAY_SECONDS } from '@/utils/localDay'
import { GUILD_DAYS } from './godRules'
import { getGodVSDemonTaskRedPoint } from './task/godTasks'
import { godRowOf, VoActivityGodAndDemonControl } from './vos/VoActivityGodAndDemonControl'

// The event's card in the hub, and the way in.

const store = VoActivityGodAndDemonControl.getInstance
const guild = VOUnionControl.getInstance

/**
 * The table's maxScore serves as the lower bound here. Without a row for the function it is 0.
 */
const leastScore = (): number =>
  NewOpenFunctionControl.getInstance().getConfigTable(FunctionId.godVsDemon)?.maxScore ?? 0
/** What is left of the event only shows its results. */
const isOver = (activity: VOActivityInfo): boolean => store().checkBattleState(activity).period === 'result'
/**
 * Serves as a number for the hint and as a yes or no: 0 means that the score suffices.
 */
const scoreMissing = (): number => MeControl.getInstance().trophiesMissingFor(leastScore())
/** A player who has signed up stays in, whatever becomes of their guild. Until the event begins, that grows older. */
function lacksGuild({ m_atyID: id, m_beginTime }: VOActivityInfo): boolean {
  // A part of a day counts as a whole one: 36 hours before the start, 1.5 becomes 2.
  const daysUntil = Math.ceil(secondsUntil(m_beginTime) / DAY_SECONDS)
  // The age must be above the limit, not equal to it. A guild of 6 days with 2 to go reaches 8 and
  // passes; one of 5 days reaches 7 and does not.
  const isOldEnough = guild().isMember && guild().createPassDay + daysUntil > GUILD_DAYS
  return !store().getData(id).sociatyID && !isOldEnough
}

/** Who lacks both is told of both: nobody is to change their guild for nothing. */
export function lacks(activity: VOActivityInfo): string | undefined {
  // With the guild in order only the score can be missing. Undefined means that the player may
  // join.
  if (!lacksGuild(activity))
    return scoreMissing() ? word('god_vs_demon_text_condition_score', leastScore()) : undefined
  return scoreMissing()
    ? word('god_vs_demon_lacks_both', leastScore())
    : word('god_vs_demon_text_condition_sociaty')
}

/**
 * The period becomes part of the word's key, so a further period would need a word of its own.
 */
export function periodText(activity: VOActivityInfo): string {
  const { period, begin, end } = store().checkBattleState(activity)
  return `${word(`god_vs_demon_text_${period}`)}${datesBetween(begin, end)}`
}

/** On the last day the battles end before the event does. */
function hoursText(activity: VOActivityInfo): string {
  // Both are numbers like 1230, and 0 means that the table sets no time.
  const { fightStartTime: opens, fightEndTime: closes } = godRowOf(activity.m_atyID)
  const { period, begin, end } = store().checkBattleState(activity)
  // 1230 becomes 12.3, then 12.30, then 12:30. The two fixed decimals keep the last zero of the
  // minutes.
  const clock = (time: number, unset: string): string =>
    time ? (time / 100).toFixed(2).replace('.', ':') : unset
  const [from, until] = [clock(opens, '00:00'), clock(closes, '24:00')]
  // Both branches give the same moment, when the battles stop: the results begin where the
  // challenge ends. The factor turns seconds into milliseconds.
  const over = DateUtils.formater(1000 * (period === 'result' ? begin : end), DateUtils.DATE_FORMAT_5)
  if (activity.isLastDay && over < until) return `${from}-${over}`
  // An end without a start has a text of its own. With neither set, it reads 00:00-24:00.
  return !opens && closes ? word('UI_describe_146') : `${from}-${until}`
}

/**
 * Whoever has signed up gets facts and the red point and is never shown a lock, even if the guild
 * or the score would no longer do.
 */
export function cardOf(activity: VOActivityInfo): ModeCard {
  const { m_atyID: id } = activity
  const datesUntil = store().checkBattleState(activity).end
  const times = { hours: hoursText(activity), dates: periodText(activity), datesUntil }
  if (store().getData(id).signUp)
    return {
      ...times,
      facts: [
        fact('score', store().totalScore(id)),
        ...(isOver(activity) ? [] : [fact('battles', store().battlesLeft(id))]),
      ],
      redPoint: getGodVSDemonTaskRedPoint(),
    }
  // Asked before the conditions, so that a closed event does not name something that the player
  // could still go and fulfil.
  if (isOver(activity)) return { ...times, lock: word('god_vs_demon_over') }
  if (lacks(activity)) return { ...times, lock: lacks(activity) }
  return { ...times, facts: [fact('battles', word('mode_not_joined'))] }
}

/** Signs the player up at their first visit. Where the server must be heard first, its record brings them in. */
export function enter(activity: VOActivityInfo): void {
  const { m_atyID: activityID, clientType } = activity
  if (!store().has(activityID)) {
    // Raised before the request, because the reply's handler reads it. Without it the record would
    // be stored, but the player would not be brought in.
    store().visit.isEntering = true
    SendActivity.__cs__p_activity_godvsdemon_syncdata({ activityID })
  } else if (store().getData(activityID).signUp) openEvent(clientType)
  else if (isOver(activity)) hint('god_vs_demon_over')
  else if (lacksGuild(activity) && scoreMissing()) hint('god_vs_demon_lacks_both', leastScore())
  else if (lacksGuild(activity))
    hint(guild().isMember ? 'god_vs_demon_text_sociaty_limit_seven_day' : 'god_vs_demon_text_none_sociaty')
  else if (scoreMissing()) hint('god_vs_demon_text_lack_score', scoreMissing())
  else SendActivity.__cs__p_activity_godvsdemon_signup({ activityID })
}
