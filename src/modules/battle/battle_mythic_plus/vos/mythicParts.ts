/*
 * Ties the mythic-plus rules into the general battle: start, tick and end, damage, kills,
 * arrivals, records from the other client and reconnects. The assignments run when the module is
 * imported. begin reads the key first, and its row then works as a switch: the clock and the kill
 * count stay untouched in a battle without one. An arrival or kill that this client answers for is
 * applied here and sent as an effect record, which the other client applies through
 * effectRecordHooks.
 */
import { actsFor, campOfSide } from '../../base/actions/acting'
import { BuffType } from '../../base/buff/buffTypes'
import { Camp } from '../../base/kinds'
import { PveMythicPlusSkillControl } from '../../base/mythicPlusSkill/PveMythicPlusSkillControl'
import { effectRecordHooks } from '../../base/net/effectRecordHooks'
import { reconnectHooks } from '../../base/net/reconnectHooks'
import { extras } from '../../base/seams/extras'
import { parts } from '../../base/seams/parts'
import { effectRecord, sendEffects } from '../../base/skilleffect/effectRecords'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { VOBattlePveFigthControl } from '../../battle_pve/vos/VOBattlePveFigthControl'
import { MythicClock } from './MythicClock'
import { mythicHud } from './mythicHud'
import { VOMythicPlusTaskControl } from './VOMythicPlusTaskControl'
import { VOPveMythicPlusKeyControl } from './VOPveMythicPlusKeyControl'

// Mythic plus computes, so its parts must be there without a display too: `PveControl` imports this file.

const key = () => VOPveMythicPlusKeyControl.getInstance()
const skills = () => PveMythicPlusSkillControl.getInstance()
const summons = () => VOMythicPlusTaskControl.getInstance()
const clock = () => MythicClock.getInstance()

parts.mythicPlusSkills = {
  begin() {
    // The key comes first, since the summon tasks are built from its row.
    key().reset()
    if (!key().row) return
    skills().resetData()
    summons().reset()
    clock().reset()
  },
  refresh(elapsedMs) {
    if (!key().row) return
    skills().refresh(elapsedMs)
    clock().refresh()
  },
  destroy() {
    skills().destroy()
    key().destroy()
  },
}

extras.mythicPlusDamage = (camp, damage) => key().damageOf(camp, damage)
extras.addSceneSkillBuffsToMonster = monster =>
  skills().checkPlayerBuffMonsterAddBuff(monster, BuffType.buffsMonsters)
extras.addSceneSkillBuffsToNewTower = tower =>
  skills().checkPlayerBuffTowerAddBuff(tower, BuffType.buffsTowers)
// Both clocks go by what each path's own player has seen arrive.
extras.monsterPassDeductTime = camp => {
  // Only the client that acts for this camp goes on, so one arrival is not deducted twice. The
  // other client takes the time off when the record reaches it.
  if (!key().row || !actsFor(camp)) return
  sendEffects(camp, effectRecord('mythicArrival', VOPveControl.getInstance().getHomeAwayByCamp(camp)))
  clock().monsterPassDeductTime()
}
extras.addMythicKill = () => {
  if (!key().row) return
  // Counting comes before the panel's update, so that it shows the new state. The end is checked
  // last because this kill may have completed the key's tasks.
  summons().addBattleMythicKillNum()
  // The key's tasks go on where no further boss is earned.
  mythicHud.updateTasks()
  clock().checkEnd()
}
extras.fightTime = () => {
  if (key().row) return clock().m_mythicPlusDuration
  return VOPveControl.getInstance().isRoguelikeMod() ? VOBattlePveFigthControl.getInstance().m_gameSecond : 0
}

effectRecordHooks.releaseMythicSkill = (camp, index) => {
  // Records for the own camp are ignored, because its skill is released on this client.
  if (camp === Camp.other) skills().releaseSkill(camp, index)
}
effectRecordHooks.chooseMythicSkill = (camp, index) => {
  if (camp === Camp.other) skills().choose(camp, index)
}
effectRecordHooks.releaseSceneSkill = (id, time) => skills().noticeReleaseSceneSkill(id, time)
effectRecordHooks.deductMythicTime = () => {
  if (key().row) clock().monsterPassDeductTime()
}
effectRecordHooks.setMythicKills = (camp, kills) => {
  // The record carries the total and not a step, so applying the same one again leaves the same
  // count.
  summons().setKills(camp, kills)
  mythicHud.updateTasks()
}
effectRecordHooks.summonMythicBoss = (taskIndex, state) =>
  summons().updataTaskState(Camp.other, taskIndex, state)

reconnectHooks.mythicPlus = {
  collect({ playerInfo }) {
    for (const player of playerInfo) {
      const camp = campOfSide(player.roleIdentity) ?? 0
      const record = skills().getBOPlayerSkillByCamp(camp)?.voRole
      const states = summons()
        .tasksOf(camp)
        .map(({ taskState }) => taskState)
      // The layout is cooldown, chosen index, then one state per summon task, and restore must
      // read it in the same order. A cooldown of 3000, index 2 and states 2, 1, 0 give [3000, 2,
      // 2, 1, 0], whose third entry belongs to task 1.
      if (record) player.mythicPlus = [record.cdValue, record.useSkillIndex, ...states]
    }
  },
  restore({ playerInfo }) {
    if (!key().row) return
    for (const { roleIdentity, mythicPlus } of playerInfo) {
      const [cdValue = 0, index = 0, ...states] = mythicPlus
      const camp = campOfSide(roleIdentity) ?? 0
      const record = skills().getBOPlayerSkillByCamp(camp)?.voRole
      if (record) record.cdValue = cdValue
      skills().choose(camp, index)
      for (const [at, state] of states.entries()) summons().updataTaskState(camp, at + 1, state)
    }
    for (const entry of skills().getAllSceneSkills())
      entry.releaseStat = Number(entry.releaseTime <= clock().m_mythicPlusDuration)
    // Forgets the last second handled, so the next refresh updates the time and checks the end
    // even if no second has passed.
    clock().reset()
  },
}
