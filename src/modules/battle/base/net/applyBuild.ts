import { BuildAction, type BuildExtra } from '../actions/buildExtra'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { Camp, TowerState } from '../kinds'
import { hud } from '../seams/hud'
import { show } from '../seams/show'
import { EffectType } from '../skilleffect/effectTypes'
import { has, run } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { planTower, restoreVOTower, type TowerPlan } from '../tower/building'
import { checkAverageMixLvSoon } from '../tower/heroChecks'
import { type BuildOptions, PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORandomTowerData } from '../vos/VORandomTowerData'
import type { VOTower } from '../vos/VOTower'

export const planOf = (data: VORandomTowerData): TowerPlan | undefined =>
  planTower(data.camp, data.heroid, data.positionIndex, data.levelUpLevel, data.mixLevel)

/** Builds what one of the clients has decided, in place of whatever stands there. What can't be built replaces nothing. */
export function applyBuild(data: VORandomTowerData, extra?: BuildExtra | null): BOTower | undefined {
  const plan = planOf(data)
  return plan && buildInPlace(plan, data.seed, extra, true)
}

/** `staysItself`: a hero that is built anew is the same piece. */
export function buildInPlace(
  plan: TowerPlan,
  seed: number,
  extra?: BuildExtra | null,
  staysItself = false,
): BOTower | undefined {
  const towers = PveTowerControl.getInstance()
  const { camp, index } = plan.square
  const old = towers.getVOTowerByPositionAndCamp(camp, index)
  const handOn = staysItself && old && isSame(old, plan.hero.heroID) ? takeAlong(old) : undefined
  if (old) {
    dropFromHand(old)
    if (extra?.action !== BuildAction.turnInto) run(old, [EffectType.displaced])
    towers.removeTower(old.gid)
  }
  const tower = towers.build(plan, seed, optionsOf(extra))
  if (!tower) return undefined
  if (extra) applyExtra(tower, extra)
  if (camp === Camp.own) hud.addBuildTowerInfo(tower)
  if (extra?.action !== BuildAction.rebuild) checkAverageMixLvSoon(camp)
  if (old) inheritCounts(tower.voRole, old)
  handOn?.(tower)
  return tower
}

/** An egg is the same as what hatches from it. */
const isSame = (tower: VOTower, heroId: number): boolean =>
  [tower.heroID, tower.getSkillEffectDataByType(EffectType.turnsIntoHero)?.p1].includes(heroId)

/**
 * What a piece keeps that is about to be built anew: what others have given and taught it, and how long it has waited
 * for its rare skills. The answer hands that to the new piece, and tells the gifts that it lacked.
 */
export function takeAlong(former: VOTower) {
  const waited = rareClocksOf(former)
  const gifts = PveBuffUtils.takeGifts(former)
  return (tower: BOTower) => {
    keepLessons(tower, former)
    for (const { id, passed } of waited) tower.getSkillRefreshByID(id)?.setTowerCDSkillPass(passed)
    return PveBuffUtils.handOn(gifts, tower.voRole)
  }
}

/** The skills that a merge of the drummer has taught the former piece. */
function keepLessons(tower: BOTower, { campId, m_voSkillActive: known }: VOTower): void {
  const type = EffectType.buffAfterMerges
  const teacher = VOPveControl.getInstance().getPlayerInfoByCamp(campId).getBattleHeroBySkillEffect(type)
  for (const { structIntVec, structIntVec_ext } of teacher?.skillEffectMapGroup.get(type) ?? [])
    for (const id of [...structIntVec, ...structIntVec_ext])
      if (known.some(({ skillId }) => skillId === id)) tower.addSkillByID(id)
}

const rareClocksOf = ({ gid }: VOTower) =>
  (PveTowerControl.getInstance().getTowerByGid(gid)?.getskillRefresher() ?? [])
    .filter(clock => clock.isRare)
    .map(clock => ({ id: clock.getSkillData().id, passed: clock.getSkillCurrentCDValue() }))

/** A tower that changes under the player's finger must not stay in their hand. */
export function dropFromHand(tower: VOTower): void {
  if (tower.campId === Camp.own) show.cancelDrag(tower)
}

function optionsOf(extra: BuildExtra | null | undefined): BuildOptions {
  switch (extra?.action) {
    case BuildAction.rebuild:
      return { skipOnceHooks: true }
    case BuildAction.addBuff:
    case BuildAction.withReason:
      return { hookParam: extra.param1 }
    case BuildAction.extraSkills:
      return { extraSkillIds: [extra.param1, extra.param2].filter(Boolean) }
    default:
      return {}
  }
}

function applyExtra(tower: BOTower, { action, param1, param2, buffInfo }: BuildExtra): void {
  const record = tower.voRole
  const buffs = PveBuffControl.getInstance()
  if (action === BuildAction.addBuff && buffInfo) {
    const giver = restoreVOTower(buffInfo.towerData) ?? record
    buffs.addBuff(buffInfo.buffID, tower, giver, giver)
  } else if (action === BuildAction.rebuild && param1 > 0 && param2 > 0) {
    for (const id of [param1, param2]) buffs.addBuff(id, tower, record, record)
    tower.switchState(TowerState.building)
  } else if (action === BuildAction.setEnergy) {
    record.m_energy_num = param1
    run(record, [EffectType.gathersEnergy])
  }
}

function inheritCounts(tower: VOTower, { markersNum, m_beMixNum }: VOTower): void {
  if (markersNum > 0) {
    tower.markersNum = markersNum
    run(tower, [EffectType.markers], markersNum)
  }
  if (m_beMixNum > 0 && has(tower, EffectType.formAfterMerges)) {
    tower.m_beMixNum = m_beMixNum
    run(tower, [EffectType.formAfterMerges], markersNum)
  }
}
