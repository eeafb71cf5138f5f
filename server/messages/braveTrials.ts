import { FightType } from '@/modules/battle/base/fightTypes'
import { ArtifactTier, AWAKENING_COST, ChapterState } from '@/modules/game_breaktrough/trialRules'
import { match } from '@/modules/protocol/match'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { RoguelikePassGiftTableData, RoguelikeStagePrizeTableData } from '@/staticdata/pve'
import { ALL_JOBS, artifacts, firstArtifact } from '../../content/braveTrials'
import { item } from '../../content/rows'
import { answering, INVALID, REFUSED } from '../answering'
import { countOf, give, stackOf, take } from '../bag'
import { startAlone, tellTrials, trialOf, trialState, trialsOf } from '../braveTrials'
import { dice } from '../dice'
import { times } from '../drops'
import type { Feature } from '../features'
import { paid, reachedBy } from '../prizes'
import { rowsOf } from '../tables'

const ofRole = answering(roleMessages, {
  __cs__p_role_roguelikesync: (_, { role }) => trialsOf(role),

  __cs__p_role_roguelikereceiveprize({ roguelikeID, condFightTime }, { role }) {
    const stages = rowsOf(RoguelikeStagePrizeTableData).filter(row => row.roguelikeID === roguelikeID)
    if (!stages.length) return REFUSED
    const { best, claimed } = trialOf(role, roguelikeID)
    const goals = stages.map(row => ({ need: row.condFightTime, prize: row.prize }))
    const list = reachedBy(best, goals, claimed)
    return { roguelikeID, condFightTime, ...paid(role, list, condFightTime, () => tellTrials(role)) }
  },

  /** A first artifact awakens one of its kind that the role lacks. */
  __cs__p_role_roguelikeweaponlevelup({ itemUUID }, { role }) {
    const first = artifacts.find(({ id }) => id === stackOf(role, itemUUID)?.id)
    if (first?.tier !== ArtifactTier.first) return INVALID
    const lacking = artifacts.filter(({ id, job }) => job === first.job && !countOf(role, id))
    if (!lacking.length) return { errorcode: Refusal.limit }
    if (!take(role, [AWAKENING_COST])) return { errorcode: Refusal.lacking }
    const prize = [item(dice.anyOf(lacking).id)]
    give(role, prize)
    return { prize }
  },
})

const ofMatch = answering(match, {
  __cs__p_match_roguelike_fight: ({ roguelikeID }, player) =>
    startAlone(player, FightType.braveTrials, [roguelikeID]),
})

export const feature: Feature = {
  messages: [...ofRole, ...ofMatch],
  welcome: tellTrials,
  veteran: role => give(role, [item(firstArtifact(ALL_JOBS)), ...times([AWAKENING_COST], 2)]),
  refusesRecharge(role, { id }) {
    const gift = rowsOf(RoguelikePassGiftTableData).find(({ rechargeID }) => rechargeID === id)
    return !!gift && trialState(role, gift.condition) !== ChapterState.cleared
  },
}
