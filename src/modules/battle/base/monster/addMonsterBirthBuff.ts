import { TowerMixLvBuffGropeTableData } from '@/staticdata/towers'
import { PveBuffControl } from '../buff/PveBuffControl'
import { extras } from '../seams/extras'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { BOMonster } from './BOMonster'
import { PveMonsterControl } from './PveMonsterControl'

/** Carried by heroes that change the speed of all monsters on a path. */
const CHANGE_SPEED = 1037
/** The `effectType` of the buffs that they give. */
const SPEED_BUFFS = 5

/** What holds for all monsters also holds for a new one. */
export function addMonsterBirthBuff(bo: BOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  const monster = bo.voRole
  addSpeedBuff(bo)
  effects.checkOnceRougelikeAllBattleHeroByEffect(undefined, monster, 5022, false)
  extras.addPlayerSkillBuffsToMonster(bo)
  effects.checkLichKingAddLowerSpeedBuff(monster.campId)
  extras.addSceneSkillBuffsToMonster(bo)
  effects.checkTrainerSkillAddMonsterBuff(bo)
  tellTrainersOfShield(bo)
}

/** Trainers may mark monsters while these have a shield. */
export function tellTrainersOfShield(bo: BOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  if (VOPveControl.getInstance().isOneLineTypeMod()) effects.checkByVOTrainerAll(8024, undefined, bo)
  else effects.checkByVOTrainerAndCamp(bo.voRole.campId, 8024, undefined, bo)
}

function addSpeedBuff(bo: BOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  const buffs = PveBuffControl.getInstance()
  buffs.removeAllBuffFormEffectType(bo, SPEED_BUFFS)
  const isVersus = VOPveControl.getInstance().isBattleMod()
  const camp = PveMonsterControl.getInstance().getCampIdMonster(bo.voRole.campId)
  const tower = isVersus
    ? effects.getBoTowerFormSkillType(CHANGE_SPEED, camp)
    : effects.getBoTowerFormSkillTypeAll(CHANGE_SPEED)
  if (!tower) return
  const row = TowerMixLvBuffGropeTableData.getData(
    isVersus
      ? effects.getHeroMixLvFormSkillType(CHANGE_SPEED, camp)
      : effects.getHeroMixLvFormSkillTypeAll(CHANGE_SPEED),
  )
  if (row) buffs.addBuff(isVersus ? row.battleBuffId : row.cooperationBuffId, bo, bo.voRole, tower.voRole)
}
