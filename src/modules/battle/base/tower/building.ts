/*
 * Looks up all that a tower needs, makes its record from that, and turns a record into the short
 * form that messages carry and back again. The lookups come first and give either a full plan or
 * nothing, so the steps that fill a record needn't handle a missing row. Towers for the board and
 * mere buff sources share these steps; only the former go on to get an id and skills. Nothing here
 * enters a tower on the map: callers get the record alone.
 */
import {
  BattleHeroAwakenTableDataUtils,
  BattleLevelupTableDataUtils,
  BattleMixTableDataUtils,
} from '@/modules/utils/towers'
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import type {
  BattleHeroAwakenTableData,
  BattleLevelupTableData,
  BattleMixTableData,
} from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { VOPveExtSkillControl } from '../ext_skill/VOPveExtSkillControl'
import { RoleType } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveIDUtils } from '../PveIDUtils'
import { extras } from '../seams/extras'
import { EffectType } from '../skilleffect/effectTypes'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { VOTower } from '../vos/VOTower'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { has } from './asking'

/** Effects that answer to being recycled; only their towers can be. */
const RECYCLING = [
  EffectType.recycled,
  EffectType.guanYuReturns,
  EffectType.loveAtRecycling,
  EffectType.equipEnergyAtRecycling,
]

/** All that a tower is made from. */
export interface TowerPlan {
  readonly hero: VOBattleHero
  readonly square: VOTowerPosition
  readonly levelUp: BattleLevelupTableData
  readonly mix: BattleMixTableData
  /**
   * Reached through the merge row's `avataID`, so the look can change with the merge level.
   */
  readonly avatar: CSVHeroAvataTableData
  readonly awakening: BattleHeroAwakenTableData
}

/** Nothing, and a line in the log, when anything is unknown: the other client may send what it likes. */
export function planTower(
  camp: number,
  heroId: number,
  index: number,
  levelUpLevel: number,
  mixLevel: number,
): TowerPlan | undefined {
  const square = PveMapControl.getInstance().getVOTowerPosition(index, camp)
  if (!square) return lacking(`TowerPosition:camp_${camp} index_${index}  is not found!!`)
  const levelUp = BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(heroId, levelUpLevel)
  if (!levelUp) return lacking(`TowerLevelup:type_${heroId} level_${levelUpLevel}  is not found!!`)
  const mix = BattleMixTableDataUtils.getTowerMixDataByTypeAndLevel(heroId, mixLevel)
  if (!mix) return lacking(`TowerMix:type_${heroId} level_${mixLevel}  is not found!!`)
  const avatar = CSVHeroAvataTableData.getData(mix.avataID)
  if (!avatar) return lacking(`heroAvata:${mix.avataID}  CSVHeroAvataTableData is not found!!`)
  const hero = VOPveControl.getInstance().getVOBattleHero(camp, heroId)
  if (!hero) return lacking(`BattleHero:camp_${camp} type_${heroId}  is not found!!`)
  // The awakening level comes from the hero, not from the arguments, so the hero has to be found
  // before this row.
  const awakening = BattleHeroAwakenTableDataUtils.getDataByHeroIDAndTrainLevelAndMixLevel(
    heroId,
    hero.awakenLevel,
    mixLevel,
  )
  return awakening && { hero, square, levelUp, mix, avatar, awakening }
}

/**
 * Returns undefined so that a failed lookup can log and leave `planTower` in one statement.
 */
function lacking(text: string): undefined {
  LogUtils.error(text)
  return undefined
}

/** A record with its attributes, but without id and skills. */
function recordOf({ hero, square, levelUp, mix, avatar }: TowerPlan, seed: number): VOTower {
  const tower = new VOTower()
  tower.m_voItemHero = hero.voItemHero
  tower.trainData = hero.trainData
  tower.m_heroUpLevel = hero.getHeroUpLvNum()
  tower.m_skinGroupID = hero.m_skinGroupID
  tower.levelUpData = levelUp
  tower.mixData = mix
  tower.csvHeroAvataTableData = avatar
  tower.roleType = RoleType.tower
  tower.campId = square.camp
  tower.homeaway = VOPveControl.getInstance().getHomeAwayByCamp(square.camp)
  // `seed` is an id; the record holds the seed object found under it.
  tower.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByID(seed)
  putOnSquare(tower, square)
  // This call and the next get nothing but the tower, so hero, rows, camp and square have to be on
  // it by now.
  VOPveExtAttributeControl.getInstance().setExtAttribute(tower)
  extras.setStrongAttributes(tower)
  return tower
}

/**
 * Sets square and coordinates together so that they agree. A square at x 100 with an `offsetX` of
 * 5 puts the tower at 105. The square itself isn't told.
 */
export function putOnSquare(tower: VOTower, square: VOTowerPosition): void {
  tower.m_voTowerPosition = square
  tower.x = square.x + square.offsetX
  tower.y = square.y + square.offsetY
}

/** The record of a tower that is about to stand on the board. */
export function makeTower(plan: TowerPlan, seed: number, extraSkillIds: readonly number[] = []): VOTower {
  const tower = recordOf(plan, seed)
  tower.gid = PveIDUtils.getIDRole()
  // Without skills for this game mode the tower gets only the extra ones. An id in both lists is
  // added twice.
  const own = BattleHeroAwakenTableDataUtils.getSkillVectorByGameMod(plan.awakening, tower.campId) ?? []
  for (const skillId of [...own, ...extraSkillIds]) tower.addSkill(skillId)
  VOPveExtSkillControl.getInstance().seTowertExtSkill(tower)
  // The effect map follows the last skill added here, and the recycling check comes after it
  // because it asks for the tower's effects.
  tower.setSkillEffectMap()
  tower.canRecover = has(tower, ...RECYCLING)
  return tower
}

/** How messages name a tower. */
export interface TowerIdentity {
  readonly heroID: number
  readonly roleIdentity: number
  readonly posIndex: number
  readonly levelUpLevel: number
  readonly mixLevel: number
}

/**
 * Carries home or away instead of the camp, and leaves out gid, seed and skills.
 */
export const identityOf = (tower: VOTower): TowerIdentity => ({
  heroID: tower.heroID,
  roleIdentity: tower.homeaway,
  posIndex: tower.m_voTowerPosition.index,
  levelUpLevel: tower.levelUpData.level,
  mixLevel: tower.mixData.level,
})

/** A record that stands on no board, as the source of a buff whose giver a message names. */
export function restoreVOTower(identity: TowerIdentity): VOTower | undefined {
  const { heroID, roleIdentity, posIndex, levelUpLevel, mixLevel } = identity
  // Turns home or away back into the camp by which square and hero are looked up.
  const camp = VOPveControl.getInstance().getCampByHomeAway(roleIdentity)
  const plan = planTower(camp, heroID, posIndex, levelUpLevel, mixLevel)
  // The identity has no seed, so its id is taken from the square's index, as `drawSummon` does.
  // Training and skin are those the hero has now.
  return plan && recordOf(plan, VORandomSeedControl.getInstance().getSeedIDByIndex(posIndex))
}
