import { ChapterState } from '@/modules/game_breaktrough/trialRules'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as messages } from '@/modules/protocol/role'
import { CSVRoguelikeBattleData, RoguelikeTableData } from '@/staticdata/pve'
import { artifacts } from '../content/braveTrials'
import { settings } from '../content/settings'
import { attribute } from './attributes'
import { countOf, give } from './bag'
import { summed } from './drops'
import { fighterOf } from './fighters'
import { kept } from './kept'
import { leadBack } from './matches/comeBack'
import type { Mode, Verdict } from './matches/Mode'
import { playAlone } from './matches/queue'
import { refusalOf } from './matches/start'
import { tallyOf } from './matches/tallies'
import type { Player } from './player'
import { type Role, tell } from './roles'
import { rowOf, rowsOf } from './tables'
import { mapOf, mapOfOne } from './wire'

/** By chapter: the best time in seconds, and the times whose prizes are taken. */
const records = kept('brave trials', (): Record<number, { best: number; claimed: number[] }> => ({}))

export function trialOf(role: Role, chapter: number) {
  records(role)[chapter] ??= { best: 0, claimed: [] }
  return records(role)[chapter]
}

export const secondsOf = (fightID: number): number => rowOf(CSVRoguelikeBattleData, fightID)!.maxFightTime

export function trialState(role: Role, chapter: number): number {
  const row = rowOf(RoguelikeTableData, chapter)
  if (!row || !hasTrials(role)) return ChapterState.locked
  if (trialOf(role, chapter).best >= secondsOf(row.fightID)) return ChapterState.cleared
  const isOpen = row.condLastID.every(before => trialState(role, before) === ChapterState.cleared)
  return isOpen ? ChapterState.open : ChapterState.locked
}

export const hasTrials = (role: Role): boolean =>
  attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= settings.brave_trials_open_score.value

export function trialsOf(role: Role) {
  const told = rowsOf(RoguelikeTableData).map(({ id }) => {
    const { best, claimed } = trialOf(role, id)
    const prize = mapOf(claimed.map(time => [time, { isReceive: true }]))
    return [id, { id, state: trialState(role, id), maxFightTime: best, prize }] as const
  })
  return { roguelikeData: mapOf(told) }
}

export const tellTrials = (role: Role): void => tell(role, messages.Role_RoguelikeSync, trialsOf(role))

/** What all battles have in common that one player fights for survival. The artifacts come along. */
export const survival = {
  isAlwaysOnline: true,
  fillIn: () => undefined,
  fighter(role, { fightType }) {
    const fighter = fighterOf(role, tallyOf(role, fightType))
    const owned = artifacts.filter(({ id }) => countOf(role, id))
    const more = owned.flatMap(({ id, opens }) => (opens ? [id, opens.id] : id))
    const gear = fighter.gear && { ...fighter.gear, pveFunctions: [...fighter.gear.pveFunctions, ...more] }
    return { ...fighter, gear }
  },
} satisfies Partial<Mode>

/** Such a battle waits for nobody. */
export function startAlone(player: Player, fightType: number, params: number[]) {
  const { role } = player
  const wish = { fightType, params, banPick: 0, arrayGroup: 0 }
  const errorcode = refusalOf(role, wish) ?? 0
  if (errorcode) leadBack(player, errorcode)
  else player.afterReply(() => playAlone({ role, wish }))
  return { errorcode }
}

/** A page that is loaded anew ends its run without a report. The player gets the stamina back. */
export function returnCostIfCut(role: Role, { isWon, report }: Verdict, cost: readonly Drop[]): void {
  if (!isWon && !report) give(role, cost)
}

/** Pays, and gives the balance's fields. */
export function payRun(role: Role, rewards: readonly Drop[]) {
  const prize = summed(rewards)
  give(role, prize)
  return { roguelike: mapOfOne({ prize }) }
}
