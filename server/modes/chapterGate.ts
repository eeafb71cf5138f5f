import { FightType } from '@/modules/battle/base/fightTypes'
import { LIVES } from '@/modules/battle/base/rules'
import { ELITE_TIMES } from '@/modules/chapterui/chapterRules'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as messages } from '@/modules/protocol/role'
import { PveChapterTableData } from '@/staticdata/pve'
import { stamina } from '../../content/braveTrials'
import { item } from '../../content/rows'
import { give } from '../bag'
import { hasTrials, payRun, returnCostIfCut, survival } from '../braveTrials'
import { gatedCampaigns, isChapterThrough, isGateOpen, starsOf } from '../chapters'
import { roll, times } from '../drops'
import type { Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tell } from '../roles'
import { hasStamina, spendStamina } from '../stamina'
import { rowOf } from '../tables'

function gateOf({ params: [campaign, gate, elite] }: Wish) {
  const row = gatedCampaigns().find(({ id }) => id === campaign)
  const level = row?.lvInfo[gate]
  return row && level && { row, gate, level, isElite: !!elite, cost: [stamina(level.costPower)] }
}

/** A short battle for survival. Each life that is left is a star. */
export default {
  fightType: FightType.chapterGate,
  ...survival,
  hasQueue: true,
  isNeverShared: true,
  refusal(role, wish) {
    const asked = gateOf(wish)
    if (!asked) return Refusal.invalid
    if (!hasTrials(role) || !isGateOpen(role, asked.row, asked.gate, asked.isElite)) return Refusal.locked
    return hasStamina(role, asked.cost) ? undefined : Refusal.lacking
  },
  enter: (role, wish) => spendStamina(role, gateOf(wish)!.cost),
  refund: (role, { wish }) => give(role, gateOf(wish)!.cost),
  settle(role, verdict) {
    const { match, own, isWon, prizes } = verdict
    const { row, gate, level, isElite, cost } = gateOf(own.wish)!
    returnCostIfCut(role, verdict, cost)
    if (!isWon) return payRun(role, prizes)
    const stars = starsOf(role, row.id, isElite)
    const starLevel = Math.min(match.fight?.lives[0] ?? LIVES, LIVES)
    const wasThrough = isChapterThrough(role, row.chapter)
    const usual = [...(stars[gate] ? [] : roll(level.dropIdFirst)), ...roll(level.dropId)]
    stars[gate] = Math.max(stars[gate] ?? 0, starLevel)
    const { itemRewardId, itemRewardNumber } = rowOf(PveChapterTableData, row.chapter)!
    const ofChapter =
      !wasThrough && isChapterThrough(role, row.chapter) ? [item(itemRewardId, itemRewardNumber)] : []
    tell(role, messages.Role_PVEFightResult, { campaign: row.id, bElite: isElite, gate, starLevel })
    return payRun(role, [...times(usual, isElite ? ELITE_TIMES : 1), ...ofChapter, ...prizes])
  },
} satisfies Mode
