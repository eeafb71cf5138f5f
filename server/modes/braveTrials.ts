import { FightType } from '@/modules/battle/base/fightTypes'
import { ChapterState } from '@/modules/game_breaktrough/trialRules'
import { Refusal } from '@/modules/protocol/Refusal'
import { RoguelikeTableData } from '@/staticdata/pve'
import { give } from '../bag'
import { payRun, returnCostIfCut, secondsOf, survival, tellTrials, trialOf, trialState } from '../braveTrials'
import { did } from '../deeds'
import { roll, times } from '../drops'
import type { Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { hasStamina, spendStamina } from '../stamina'
import { rowOf } from '../tables'

const rowFor = ({ params: [chapter] }: Wish) => rowOf(RoguelikeTableData, chapter)!

/** One player holds out through a chapter. A defeat pays for each whole minute. */
export default {
  fightType: FightType.braveTrials,
  ...survival,
  refusal(role, wish) {
    if (trialState(role, wish.params[0]) === ChapterState.locked) return Refusal.locked
    return hasStamina(role, rowFor(wish).cost) ? undefined : Refusal.lacking
  },
  enter: (role, wish) => spendStamina(role, rowFor(wish).cost),
  refund: (role, { wish }) => give(role, rowFor(wish).cost),
  settle(role, verdict) {
    const { own, isWon, report, prizes } = verdict
    const row = rowFor(own.wish)
    const whole = secondsOf(row.fightID)
    const held = report?.fightTime ?? own.playedSeconds ?? 0
    const seconds = isWon ? whole : Math.max(0, Math.min(held, whole - 1))
    const record = trialOf(role, row.id)
    const first = isWon && record.best < whole ? roll(row.firstWinPrize) : []
    // A run that was cut short gives its stamina back instead.
    const minutes = report ? Math.floor(seconds / 60) : 0
    const usual = isWon ? roll(row.winPrize) : minutes ? times(roll(row.failPrize), minutes) : []
    record.best = Math.max(record.best, seconds)
    returnCostIfCut(role, verdict, row.cost)
    if (isWon) did(role, 'clearedTrial', { chapter: row.id })
    tellTrials(role)
    return payRun(role, [...first, ...usual, ...prizes])
  },
} satisfies Mode
