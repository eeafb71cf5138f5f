import { FightType } from '@/modules/battle/base/fightTypes'
import { SQUAD_IDS, SQUAD_SIZE } from '@/modules/game_union/union_battle/warKinds'
import { summed } from '@/modules/herocultivatemain/growth'
import type { PTCL_T_Sociaty_War_SetBattleArray } from '@/modules/protocol/sociaty'
import type { BattleGear } from '../../content/gear/all'
import { type Fighter, fighterOf } from '../fighters'
import { bonusForAll, type MatchHero, matchHeroesOf } from '../heroes'
import { kept } from '../kept'
import { gemsOf, wearGem, wornGem } from '../legendGems'
import { tellLineUps } from '../lineUpRecords'
import { lineUpOf, lineUps } from '../lineUps'
import { tallyOf } from '../matches/tallies'
import { gemMapOf } from '../modeTeams'
import { relicGear, totalOf, totals } from '../relics'
import type { Role } from '../roles'
import { int64Of, mapOf } from '../wire'
import { borrowedBy, type LentHero, lentHeroRecordOf } from './guildLending'
import { warEffort } from './guildWar'

// The three squads with which a member fights the war's bosses.

interface Slot {
  readonly at: number
  readonly heroID: number
  readonly bOwn: boolean
}

/** In a battle a borrowed hero must not have the id of one of the role's own. */
const BORROWED_UUID = 2 ** 31 - 1

/** They stay from war to war. */
const squads = kept('guildSquads', (): Record<number, Slot[] | undefined> => ({}))

/** A squad that was not set otherwise is the role's usual line-up, since a hero may stand in each of them. */
const usualSquad = (role: Role): Slot[] =>
  lineUpOf(role, lineUps(role).chosen).map((heroID, at) => ({ at, heroID, bOwn: true }))

const isSame = (one: readonly Slot[], other: readonly Slot[]): boolean =>
  JSON.stringify(one) === JSON.stringify(other)

const asMatchHero = ({ heroID, heroLevel, heroSkinGroupID, uuid, superSkills }: LentHero): MatchHero => ({
  id: heroID,
  uuid,
  level: heroLevel,
  skinGroup: heroSkinGroupID,
  superSkills,
})

function heroIn(role: Role, squad: number, { heroID, bOwn }: Slot): MatchHero | undefined {
  if (bOwn) return matchHeroesOf(role, [heroID], squad)[0]
  const borrowed = borrowedBy(role).find(hero => hero.heroID === heroID)
  return borrowed && { ...asMatchHero(borrowed), bonus: summed(bonusForAll(role, squad), borrowed.bonus) }
}

/** One of the usual line-up stands in for a borrowed hero that has gone home. */
export function squadOf(role: Role, squad: number) {
  const slots = squads(role)[squad] ?? usualSquad(role)
  const filledSlots = slots.filter(slot => heroIn(role, squad, slot))
  // No hero stands in a squad twice, be one of them borrowed.
  const spare = usualSquad(role).filter(usual => !filledSlots.some(({ heroID }) => heroID === usual.heroID))
  return slots.flatMap(slot => {
    const filled = filledSlots.includes(slot) ? slot : { ...spare.shift()!, at: slot.at }
    const hero = heroIn(role, squad, filled)
    return hero ? { ...filled, hero } : []
  })
}

export function squadFighter(role: Role, squad: number): Fighter {
  const slots = squadOf(role, squad)
  const own = slots.filter(({ bOwn }) => bOwn).map(({ heroID }) => heroID)
  const heroes = slots.map(({ at, bOwn, hero }) => (bOwn ? hero : { ...hero, uuid: BORROWED_UUID - at }))
  const fighter = fighterOf(role, tallyOf(role, FightType.unionWarBoss), squad, own)
  const borrowed = borrowedBy(role).filter(({ heroID }) =>
    slots.some(slot => !slot.bOwn && slot.heroID === heroID),
  )
  return { ...fighter, heroes, gear: fighter.gear && withGearOf(role, fighter.gear, borrowed) }
}

/** Borrowed heroes have their owners' relics, and what their equipment does. */
function withGearOf(role: Role, gear: BattleGear, borrowed: readonly LentHero[]): BattleGear {
  const relicLevels = borrowed.map(({ heroID, relicLevel = totalOf(role, heroID) }) => [heroID, relicLevel])
  return {
    ...gear,
    ...relicGear({ ...totals(role), ...Object.fromEntries(relicLevels) }),
    pveFunctions: [
      ...new Set([...gear.pveFunctions, ...borrowed.flatMap(({ pveFunctions = [] }) => pveFunctions)]),
    ],
  }
}

export function squadsRecordOf(role: Role) {
  const record = (squad: number) => ({
    bUse: warEffort(role).usedSquads.includes(squad),
    indexGemData: gemMapOf(role, squad),
    indexData: mapOf(
      squadOf(role, squad).map(({ at, bOwn, hero: { id, uuid, level, skinGroup } }) => {
        const heroData = { heroID: id, heroUUID: int64Of(uuid), heroLevel: level, heroSkinGroupID: skinGroup }
        return [at, { bOwn, heroData }] as const
      }),
    ),
  })
  return {
    idData: mapOf(SQUAD_IDS.map(squad => [squad, record(squad)] as const)),
    borrowHero: mapOf(
      borrowedBy(role).map(hero => [hero.heroID, { heroData: lentHeroRecordOf(hero) }] as const),
    ),
  }
}

const areDistinct = (slots: readonly Slot[]): boolean =>
  new Set(slots.map(({ heroID }) => heroID)).size === slots.length

/** All that are named or none. A squad that has fought stays as it is. A borrowed hero may have gone home meanwhile. */
export function setSquads(role: Role, { iddata }: PTCL_T_Sociaty_War_SetBattleArray): boolean {
  const free = iddata.keys.filter(squad => !warEffort(role).usedSquads.includes(squad))
  const asked = free.map(squad => {
    const { indexdata, gemIdData } = iddata.getObj(squad)!
    const slots = indexdata.values
      .map(({ bOwn, heroData }, n) => ({ at: indexdata.keys[n], heroID: heroData.heroID, bOwn }))
      .sort((a, b) => a.at - b.at)
    return { squad, slots, gem: gemIdData.getObj(0)?.gemID ?? 0 }
  })
  const isValid = asked.every(
    ({ squad, slots, gem }) =>
      SQUAD_IDS.includes(squad) &&
      areDistinct(slots) &&
      slots.every(
        slot => slot.at >= 0 && slot.at < SQUAD_SIZE && (!slot.bOwn || heroIn(role, squad, slot)),
      ) &&
      (!gem || gemsOf(role).some(({ stack }) => stack.id === gem)),
  )
  const all = SQUAD_IDS.flatMap(id => asked.find(({ squad }) => squad === id)?.slots ?? squadOf(role, id))
  if (!isValid || !areDistinct(all.filter(({ bOwn }) => !bOwn))) return false
  for (const { squad, slots, gem } of asked) {
    squads(role)[squad] = isSame(slots, usualSquad(role)) ? undefined : slots
    if (gem !== (wornGem(role, squad)?.stack.id ?? 0)) wearGem(role, squad, gem)
  }
  tellLineUps(role)
  return true
}
