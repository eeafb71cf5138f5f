import { VOStrongExtAttributeControl } from '../battle_pve/ext_attr/VOStrongExtAttributeControl'
import { VOStrongExtSkillControl } from '../battle_pve/ext_skill/VOStrongExtSkillControl'
import { VOStrongExtSkillEffectControl } from '../battle_pve/ext_skill_effect/VOStrongExtSkillEffectControl'
import { VOPveFunctionControl } from '../battle_pve/pve_function/VOPveFunctionControl'
import { VOPveStrengthLimitControl } from '../battle_pve/strength_limit/VOPveStrengthLimitControl'
import { BuffType } from './buff/buffTypes'
import { CAMPS } from './kinds'
import { PveMythicPlusSkillControl } from './mythicPlusSkill/PveMythicPlusSkillControl'
import { PveRollerControl, PveTrapControl } from './pathunit/controls'
import { PvePlayerSkillDuelControl } from './playerSkillDuel/PvePlayerSkillDuelControl'
import { PvePlayerSkillControl } from './playerskill/PvePlayerSkillControl'
import { extras } from './seams/extras'
import { type BattlePart, parts } from './seams/parts'
import { EffectType } from './skilleffect/effectTypes'
import { PveTrainerControl } from './trainer/PveTrainerControl'
import { isMonster, isTower } from './vos/roleKinds'

// Plugs in what players may bring into any battle: traps, trainers, player skills and the like. `PveControl` imports
// this file, because they are needed without a display too. Controls are only made when the battle asks for them.

const traps = () => PveTrapControl.getInstance()
const rollers = () => PveRollerControl.getInstance()
const trainers = () => PveTrainerControl.getInstance()
const playerSkills = () => PvePlayerSkillControl.getInstance()
const duelSpirit = () => PvePlayerSkillDuelControl.getInstance()
const attributes = () => VOStrongExtAttributeControl.getInstance()
const strongSkills = () => VOStrongExtSkillControl.getInstance()
const strongEffects = () => VOStrongExtSkillEffectControl.getInstance()
const functions = () => VOPveFunctionControl.getInstance()

const partOf = (control: () => BattlePart): BattlePart => ({
  begin: () => control().begin?.(),
  refresh: elapsedMs => control().refresh?.(elapsedMs),
  destroy: () => control().destroy?.(),
})

parts.traps = partOf(traps)
parts.rollers = partOf(rollers)
parts.trainers = partOf(trainers)
parts.playerSkills = partOf(playerSkills)
parts.strongAttributes = partOf(attributes)
parts.strongSkills = partOf(strongSkills)
parts.strongEffects = partOf(strongEffects)
parts.strengthLimits = partOf(() => VOPveStrengthLimitControl.getInstance())
parts.pveFunctions = {
  begin() {
    // Every round grants these anew, so what the round before has granted goes first.
    for (const store of [
      VOPveStrengthLimitControl.getInstance(),
      attributes(),
      strongSkills(),
      strongEffects(),
    ])
      store.destroy()
    functions().initServerData()
    functions().reset()
  },
  destroy: () => functions().destroy(),
}

extras.layTrap = (source, trapId, homeaway, distance) => {
  if (isTower(source)) traps().addTrap(source, trapId, homeaway, distance)
}
extras.addTrap = ({ id }, source, target, distance) =>
  isMonster(target)
    ? extras.layTrap(source, id, target.homeaway, target.curMoveDistance)
    : extras.layTrap(source, id, source.homeaway, distance)
extras.trapPlace = (skill, tower) => {
  const [place] = traps().getTrapInfo(skill, tower, 1)
  return place && { ...place.trapPoint, distance: place.distance }
}

extras.trainer = camp => trainers().getTrainerByCamp(camp)
extras.resetTrainerSeed = () => trainers().resetTrainerSeed()
extras.getIBORole = (_, gid) =>
  CAMPS.flatMap(camp => [
    extras.trainer(camp),
    playerSkills().getBOPlayerSkillByCamp(camp),
    PveMythicPlusSkillControl.getInstance().getBOPlayerSkillByCamp(camp),
  ]).find(unit => unit?.voRole.gid === gid)

extras.playerSkillDamage = (tower, damage) =>
  playerSkills().checkPlayerSkillEffectByCamp(tower.campId, EffectType.skillDamageByEnergy, damage)
extras.playerHasSummoned = camp => playerSkills().countSummon(camp)
extras.addPlayerSkillBuffsToMonster = monster => {
  playerSkills().checkPlayerBuffMonsterAddBuff(monster, BuffType.buffsMonsters)
  duelSpirit().checkDuelPlayerBuffMonsterAddBuff(monster, BuffType.buffsMonsters)
}
extras.addBuffsToNewTower = tower => {
  playerSkills().checkPlayerBuffTowerAddBuff(tower, BuffType.buffsTowers)
  extras.addSceneSkillBuffsToNewTower(tower)
  duelSpirit().checkDuelPlayerBuffTowerAddBuff(tower, BuffType.buffsTowers)
  trainers().checkTrainerBuffTowerAddBuff(tower, BuffType.buffsTowers)
}

extras.setStrongAttributes = tower => attributes().setExtAttribute(tower)
extras.setStrongSkills = tower => strongSkills().setExtSkill(tower)
extras.addStrongSkillEffects = tower => strongEffects().addSkillEffectToRole(tower)
