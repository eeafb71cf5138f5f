import type { CampaignLevel } from '@/staticdata/cells'

// What client and server agree on about the chapters' gates.

/** On the elite track a gate's monsters have so many times the hit points, and it pays so many times as well. */
export const ELITE_TIMES = 2

/** The power of a team that holds the gate. */
export const abilityOf = ({ minAbility, needAbility }: Readonly<CampaignLevel>, isElite: boolean): number =>
  isElite ? needAbility : minAbility

/** What the hit points of a gate's monsters are multiplied with. `challenge` is in percent. */
export const hardnessOf = ({ challenge }: Readonly<CampaignLevel>, isElite: boolean): number =>
  (challenge / 100) * (isElite ? ELITE_TIMES : 1)

export const BONUS_IDS = [1, 2, 3]

/** A campaign's bonuses come by the star for each of its gates, the elite track's by the star for each campaign. */
export const starsForBonus = (bonusId: number, gatesOrCampaigns: number): number => bonusId * gatesOrCampaigns
