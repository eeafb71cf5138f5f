import type { CampaignLevel } from '@/staticdata/cells'

// What client and server agree on about the chapters' gates.

/** A gate's monsters have as many times their hit points as its `needAbility` has of this. */
const PLAIN_ABILITY = 4000
/** On the elite track a gate asks for so many times as much, and pays so many times as well. */
export const ELITE_TIMES = 2

export const abilityOf = ({ needAbility }: Readonly<CampaignLevel>, isElite: boolean): number =>
  needAbility * (isElite ? ELITE_TIMES : 1)

export const hardnessOf = (level: Readonly<CampaignLevel>, isElite: boolean): number =>
  abilityOf(level, isElite) / PLAIN_ABILITY

export const BONUS_IDS = [1, 2, 3]

/** A campaign's bonuses come by the star for each of its gates, the elite track's by the star for each campaign. */
export const starsForBonus = (bonusId: number, gatesOrCampaigns: number): number => bonusId * gatesOrCampaigns
