import { MatchSound } from '@/common/sound/SoundId'
import { TypeMatching as Show } from '@/consts/TypeMatching'
import { TypeMatchRule } from '@/consts/TypeMatchRule'
import { FightType } from '@/modules/battle/base/fightTypes'
import { MeControl } from '@/modules/me_data/MeControl'
import { MatchScoreByLostNumTableDataUtils } from '@/modules/utils/scores'

/** What sets one show type of the matching screen apart. */
export interface MatchKind {
  readonly fightType: number
  /** Of the request, from those that the mode gives. Absent: just those. */
  readonly params?: (given: number[]) => number[]
  /** What plays once the other player is shown. */
  readonly show?: 'versus' | 'partners'
  /** When they are found. */
  readonly sound?: number
}

const me = MeControl.getInstance
const versus = (fightType: number): MatchKind => ({ fightType, show: 'versus' })
const partners = (fightType: number): MatchKind => ({ fightType, show: 'partners' })

const KINDS: Readonly<Record<number, MatchKind | undefined>> = {
  [Show.MATCH_TYPE_BATTLE]: { ...versus(FightType.ladder), sound: MatchSound.rival },
  [Show.MATCH_TYPE_COOPER]: {
    ...partners(FightType.cooperation),
    sound: MatchSound.partner,
    params: ([rewardMultiple = 1]) => [Number(me().voRole.speedup), rewardMultiple],
  },
  [Show.MATCH_TYPE_RANDOM_ARENA]: { ...versus(FightType.randomArena), sound: MatchSound.rival },
  [Show.MATCH_TYPE_GOLD_LEAGUE]: versus(FightType.goldLeague),
  [Show.MATCH_TYPE_NEWYEAR_COOPERATION]: {
    ...partners(FightType.cooperationActivity),
    params: given => [...given, Number(me().voRole.activeSpeedup)],
  },
  [Show.MATCH_TYPE_COPY_ARENA]: versus(FightType.copyArena),
  [Show.MATCH_TYPE_LIMIT_CHALLENGE]: { ...versus(FightType.limitChallenge), sound: MatchSound.rival },
  [Show.MATCH_TYPE_WIN_STREAK]: versus(FightType.winStreak),
  [Show.MATCH_TYPE_KINGS_LEAGUE]: {
    ...versus(FightType.kingsLeague),
    params: ([leagueId = 0, seasonLevel = 0]) => [leagueId, levelAfterDefeats(seasonLevel)],
  },
  [Show.MATCH_TYPE_HUNTING]: partners(FightType.huntingRace),
  [Show.MATCH_TYPE_DUEL_MATCH]: partners(FightType.duelMatch),
  [Show.MATCH_TYPE_GOD_VS_DEMON]: versus(FightType.godVsDemon),
  [Show.MATCH_TYPE_UNION_FOREVER_RESOUND]: { fightType: FightType.foreverResound },
}

/** The show types of rooms have no kind of their own. */
export const matchKind = (showType: number): MatchKind => KINDS[showType] ?? { fightType: FightType.ladder }

/** Defeats in a row change the level at which the king league looks for an opponent. */
function levelAfterDefeats(level: number): number {
  const defeats = me().getFightData(FightType.kingsLeague)?.seriesLostNum
  if (defeats === undefined) return level
  const row = MatchScoreByLostNumTableDataUtils.getMatchTableDataByID(
    TypeMatchRule.MATCH_RULE_TYPE_KINGSLEAGUE,
    defeats,
  )
  return row?.scoreRatio ? Math.trunc((level * row.ratio) / row.scoreRatio) : level
}
