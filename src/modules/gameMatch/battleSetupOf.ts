import { clock } from '@/engine/clock'
import type { BattleSetup, HeroSetup, PlayerSetup } from '@/modules/battle/base/BattleSetup'
import { FIGHT_RULES, FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { GuideUtils } from '@/modules/guide/GuideUtils'
import type { PTCL_S_Match_Result, PTCL_T_Match_RoleHero } from '@/modules/protocol/match'
import { PveCampaignByScoreTableDataUtils } from '@/modules/utils/PveCampaignByScoreTableDataUtils'
import { setting } from '@/modules/utils/setting'
import { matchHooks } from './matchHooks'
import { type Team, VOGameMatchControl } from './vos/VOGameMatchControl'

const FIRST_CAMPAIGN = 1
const CHANCE_SEEDS = 2 ** 30

/** All that the battle of the kept match begins from. */
export const battleSetupOf = (match: PTCL_S_Match_Result): BattleSetup => ({
  fightType: match.fightType,
  fightPattern: match.fightPattern,
  netMod: match.fightModule,
  homeaway: match.roleIdentity,
  campaignId: campaignOf(match.fightType),
  seeds: match.seedId.length ? match.seedId : undefined,
  chanceSeed: 1 + Math.floor(clock.random() * CHANCE_SEEDS),
  players: playersOf(),
  isReconnect: VOGameMatchControl.getInstance().isReconnectBattle,
  ...matchHooks.setup[match.fightType]?.(),
})

function campaignOf(fightType: number): number {
  const mode = FIGHT_RULES[fightType]?.mode
  if (mode === 'guide') return Math.max(FIRST_CAMPAIGN, GuideUtils.getCurrentGuideTableData()?.camp ?? 0)
  if (fightType === FightType.cooperationGuide) return setting('battle_cooperation_guide_camp')
  return mode === 'versus' || mode === 'cooperation' ? PveCampaignByScoreTableDataUtils.getCampaignID() : 0
}

type TeamOf = (camp: number) => Team | undefined

/** With the teams that they field now, unless others are named. */
export const playersOf = (
  teamOf: TeamOf = camp => VOGameMatchControl.getInstance().getTeamByCamp(camp),
): BattleSetup['players'] => [playerOf(Camp.own, teamOf(Camp.own)), playerOf(Camp.other, teamOf(Camp.other))]

function playerOf(camp: number, team: Team | undefined): PlayerSetup {
  const store = VOGameMatchControl.getInstance()
  const role = store.getRoleAbstract(camp)
  return {
    roleID: String(role.roleID.toBigInt()),
    score: role.score,
    maxScore: role.maxScore,
    aiid: role.bRobot ? role.aiid : undefined,
    mapSkinID: role.mapSkinID,
    fightPower: role.fightPower.toNumber(),
    heroes: team?.heros.values.map(heroOf) ?? [],
    ...gearOf(team),
  }
}

function gearOf(team: Team | undefined): Partial<PlayerSetup> {
  if (!team) return {}
  const { pveFunctions, trainerData: trainer, finalRunes: runes } = team
  return {
    pveFunctions: [...pveFunctions],
    trainerData: trainer.size
      ? Object.fromEntries(trainer.keys.map((type, i) => [type, trainer.values[i]]))
      : undefined,
    finalRunes: runes.keys.map((runeId, i) => ({ runeId, level: runes.values[i] })),
  }
}

const heroOf = (hero: PTCL_T_Match_RoleHero): HeroSetup => ({
  heroID: hero.heroID,
  heroUUID: String(hero.heroUUID.toBigInt()),
  level: hero.heroLevel,
  skinGroupID: hero.heroSkinGroupID,
  attr: hero.attr.length ? hero.attr.map(({ type, value }) => ({ type, value })) : undefined,
  superSkills: hero.superSkills.length ? hero.superSkills : undefined,
  weapon: hero.weaponID ? { id: hero.weaponID, level: hero.weaponLevel } : undefined,
})
