import { TowerMixLvBuffGropeTableData } from '@/staticdata/towers'
import { GivenBy } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { extras } from '../seams/extras'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { BOMonster } from './BOMonster'
import { PveMonsterControl } from './PveMonsterControl'

/** What holds for all monsters also holds for a new one. */
export function addMonsterBirthBuff(bo: BOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  const monster = bo.voRole
  addSpeedBuff(bo)
  effects.checkOnceRougelikeAllBattleHeroByEffect(undefined, monster, EffectType.equipMonsterBorn, false)
  extras.addPlayerSkillBuffsToMonster(bo)
  effects.checkLichKingAddLowerSpeedBuff(monster.campId)
  extras.addSceneSkillBuffsToMonster(bo)
  effects.checkTrainerSkillAddMonsterBuff(bo)
  tellTrainersOfShield(bo)
}

/** Trainers may mark monsters while these have a shield. */
export function tellTrainersOfShield(bo: BOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  if (VOPveControl.getInstance().isOneLineTypeMod())
    effects.checkByVOTrainerAll(EffectType.trainerBuffsShielded, undefined, bo)
  else effects.checkByVOTrainerAndCamp(bo.voRole.campId, EffectType.trainerBuffsShielded, undefined, bo)
}

function addSpeedBuff(bo: BOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  const buffs = PveBuffControl.getInstance()
  buffs.removeAllBuffFormEffectType(bo, GivenBy.pace)
  const isVersus = VOPveControl.getInstance().isBattleMod()
  const camp = PveMonsterControl.getInstance().getCampIdMonster(bo.voRole.campId)
  const tower = isVersus
    ? effects.getBoTowerFormSkillType(EffectType.monsterSpeed, camp)
    : effects.getBoTowerFormSkillTypeAll(EffectType.monsterSpeed)
  if (!tower) return
  const row = TowerMixLvBuffGropeTableData.getData(
    isVersus
      ? effects.getHeroMixLvFormSkillType(EffectType.monsterSpeed, camp)
      : effects.getHeroMixLvFormSkillTypeAll(EffectType.monsterSpeed),
  )
  if (row) buffs.addBuff(isVersus ? row.battleBuffId : row.cooperationBuffId, bo, bo.voRole, tower.voRole)
}
