import { FightType } from '@/modules/battle/base/fightTypes'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { LIVES } from '@/modules/playassemble/lives'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityMirrorArenaPrizeTableData } from '@/staticdata/activityMatches'
import { countOf, take } from '../bag'
import { Dice } from '../dice'
import { answeringIn, keptForRun, type Run, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { drawDeck } from '../fighters'
import { type Role, tell } from '../roles'
import { heroMapOf, lent, lentFighter, lentRobot } from '../timedModes'
import { arenaMode, newRun } from '../winRuns'

// Everybody plays the deck of the day. Wins and losses count for that day.

const KIND = 'MIRRORARENA'

const runOf = keptForRun('copy arena', newRun, 'nothing', run => run.day)

const deckOf = ({ id, begin, day }: Run) =>
  drawDeck(HeroQuality.legend, new Dice(`${id} ${begin} ${day}`)).map(hero => lent(hero))

const rowFor = (run: Run, wins: number) =>
  rowsIn(run, ActivityMirrorArenaPrizeTableData).find(row => row.winNum === wins)

const nextRow = (role: Role, run: Run) => rowFor(run, runOf(role, run).winNum + 1)

function dataOf(role: Role, run: Run) {
  const { winNum, failNum } = runOf(role, run)
  return { activityID: run.id, winNum, failNum, heroMap: heroMapOf(deckOf(run)) }
}

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_getmirrorarenadata: (_, role, run) => dataOf(role, run),
})

export const feature: Feature = { messages }

export const mode = arenaMode({
  fightType: FightType.copyArena,
  kind: KIND,
  runOf,
  tell: (role, run) => tell(role, activity.Activity_GetMirrorArenaData, dataOf(role, run)),
  refusal(role, run) {
    const row = nextRow(role, run)
    if (!row || runOf(role, run).failNum >= LIVES) return Refusal.limit
    return row.cost.some(({ dropID, dropNum }) => countOf(role, dropID) < dropNum)
      ? Refusal.lacking
      : undefined
  },
  charge(role, run) {
    const { cost } = nextRow(role, run)!
    return take(role, cost) ? cost : []
  },
  fighter: (role, run) => lentFighter(role, FightType.copyArena, deckOf(run)),
  fillIn: ({ fighter }) => lentRobot(fighter, fighter.heroes),
  won: (role, run) => rowFor(run, runOf(role, run).winNum)?.prize ?? [],
})
