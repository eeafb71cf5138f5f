/*
 * Writes trainers, player skills and traps into a scene and puts them back from it. Trainers and
 * player skills already exist when a scene is restored, so their clocks, counts and buffs are
 * overwritten in place, while traps are destroyed and created again. Both directions must agree on
 * the layout of the records, above all on the order of the numbers in playerSkill. A camp without
 * a trainer or player skill is written with empty lists and passed over on the way back.
 */
import { type PTCL_T_Scene_Player, PTCL_T_Scene_Trap, type PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { campOfSide } from '../actions/acting'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PveTrapControl } from '../pathunit/controls'
import { PvePlayerSkillControl } from '../playerskill/PvePlayerSkillControl'
import { identityOf, restoreVOTower } from '../tower/building'
import { PveTrainerControl } from '../trainer/PveTrainerControl'
import { isTower } from '../vos/roleKinds'
import { buffRecord, resetBuffs } from './sceneUnits'

// Trainers, player skills and traps in a scene. Its players are written down and restored before them.

export function collectBroughtUnits(scene: PTCL_T_SceneInfo): void {
  for (const player of scene.playerInfo) collectPlayer(player, campOfSide(player.roleIdentity)!)
  // Traps that are spent or marked for removal are left out, and so are those without a tower as
  // owner, because resetTrapInfo makes the owner again from a tower's identity.
  scene.trapInfo = PveTrapControl.getInstance()
    .list.filter(trap => !trap.isRemove)
    .map(trap => trap.voRole)
    .filter(trap => trap.lifeTime > 0 && isTower(trap.voTower))
    .map(({ csvTrapData, gid, homeaway, curDistance, lifeTime, voTower }) => {
      const place = { roleIdentity: homeaway, distance: curDistance, lifetime: lifeTime }
      return Object.assign(new PTCL_T_Scene_Trap(), {
        id: csvTrapData.id,
        gid,
        ...place,
        towerData: identityOf(voTower),
      })
    })
}

function collectPlayer(player: PTCL_T_Scene_Player, camp: number): void {
  const buffs = PveBuffControl.getInstance()
  const trainer = PveTrainerControl.getInstance().getTrainerByCamp(camp)
  const skill = PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(camp)
  player.trainerSkills = (trainer?.getSkillRefresher() ?? []).map(clock => {
    const skillID = clock.getSkillData().id
    const cdTimeClip = trainer?.getSkillTimeRefresherByID(skillID)?.curValue ?? 0
    return { skillID, cdTime: clock.getSkillCurrentCDValue(), useNum: clock.times, cdTimeClip }
  })
  player.trainerBuffs = buffs.getAllBuffByTarget(trainer).map(buffRecord)
  // Three numbers or none at all: resetPlayerSkill takes them by position and treats a shorter
  // list as no record.
  player.playerSkill = skill ? [skill.voRole.cdValue, skill.voRole.useNum, skill.voRole.useNumMax] : []
  player.playerSkillBuffs = buffs.getAllBuffByTarget(skill).map(buffRecord)
}

export function restoreBroughtUnits(scene: PTCL_T_SceneInfo): void {
  for (const player of scene.playerInfo) {
    const camp = campOfSide(player.roleIdentity)
    if (!camp) continue
    resetVOTrainer(player, camp)
    resetPlayerSkill(player, camp)
  }
  resetTrapInfo(scene.trapInfo)
}

function resetVOTrainer({ trainerSkills, trainerBuffs }: PTCL_T_Scene_Player, camp: number): void {
  const trainer = PveTrainerControl.getInstance().getTrainerByCamp(camp)
  if (!trainer) return
  for (const { skillID, cdTime, useNum, cdTimeClip } of trainerSkills) {
    const clock = trainer.getSkillRefresher().find(one => one.getSkillData().id === skillID)
    const charges = trainer.getSkillTimeRefresherByID(skillID)
    if (!clock) continue
    clock.setTrainerCDSkillPass(cdTime)
    clock.times = useNum
    if (charges) charges.curValue = cdTimeClip
    // No time passes here. The counter just runs once over the value that was written above.
    charges?.refresh(0)
  }
  // buffRecord names a source only if it is a tower. Other buffs come back with the trainer itself
  // as their giver.
  resetBuffs(trainer, trainerBuffs, trainer.voRole)
}

function resetPlayerSkill({ playerSkill, playerSkillBuffs }: PTCL_T_Scene_Player, camp: number): void {
  const skills = PvePlayerSkillControl.getInstance()
  const skill = skills.getBOPlayerSkillByCamp(camp)
  if (!skill || playerSkill.length < 3) return
  const [cdValue, useNum, useNumMax] = playerSkill
  Object.assign(skill.voRole, { cdValue, useNum, useNumMax })
  resetBuffs(skill, playerSkillBuffs, skill.voRole)
  skills.showGauge(camp)
}

function resetTrapInfo(records: readonly PTCL_T_Scene_Trap[]): void {
  const traps = PveTrapControl.getInstance()
  traps.destroy()
  for (const { id, roleIdentity, distance, lifetime, towerData } of records) {
    // An unknown side or a tower that can't be restored gives no owner, and the trap is then left
    // out.
    const owner = campOfSide(roleIdentity) && restoreVOTower(towerData)
    const trap = owner && traps.addTrap(owner, id, roleIdentity, distance)
    // Written after addTrap, so that the trap goes on with the time it had left and not with that
    // of a new one.
    if (trap) trap.voRole.lifeTime = lifetime
  }
}
