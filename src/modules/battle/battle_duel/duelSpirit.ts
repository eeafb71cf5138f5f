import type { ForEach } from '@/utils/ForEach'
import { PveBuffControl } from '../base/buff/PveBuffControl'
import { later } from '../base/later'
import { MonsterType } from '../base/monster/monsterKinds'
import { effectRecordHooks } from '../base/net/effectRecordHooks'
import { reconnectHooks } from '../base/net/reconnectHooks'
import { buffRecord, resetBuffs } from '../base/net/sceneUnits'
import { PvePlayerSkillDuelControl } from '../base/playerSkillDuel/PvePlayerSkillDuelControl'
import { extras } from '../base/seams/extras'
import { parts } from '../base/seams/parts'
import { PveDuelMatchControl } from './PveDuelMatchControl'
import { PveDuelMatchLevelControl } from './PveDuelMatchLevelControl'
import { actsForSpirit } from './PveDuelMatchSkillControl'

// The spirit of a duel match takes its places in the seams. It feeds on every monster that falls: one client counts,
// and tells the other the total. It computes, so `PveControl` imports this file.

/** By the monster's type. */
const EXP_OF_KILL: ForEach<Omit<typeof MonsterType, 'unionBoss'>, number | undefined> = {
  [MonsterType.normal]: 1,
  [MonsterType.elite]: 3,
  [MonsterType.boss]: 10,
}

const duel = () => PveDuelMatchControl.getInstance()
const levels = () => PveDuelMatchLevelControl.getInstance()
const spirit = () => PvePlayerSkillDuelControl.getInstance().boPlayerSkillDuel

parts.duelSkills = { begin: () => duel().resetData(), destroy: () => duel().destroy() }

extras.duelFightPower = () => duel().fightPower
extras.damageByFightPower = (_tower, _monster, damage) => duel().checkDuelMatchDamageChange(damage)
extras.feedDuelSpirit = monsterType => {
  // Its skill may rebuild the very piece whose hit is still being worked out.
  if (spirit() && actsForSpirit())
    later.call(0, () => levels().addExpSendNotice(EXP_OF_KILL[monsterType] ?? 0))
}

effectRecordHooks.setDuelExperience = total => {
  if (spirit() && !actsForSpirit() && total > levels().curExp) levels().addExp(total - levels().curExp)
}

reconnectHooks.duelMatch = {
  collect({ duelMatchInfo: info }) {
    if (!spirit()) return
    info.duelMatchAnger = levels().curExp
    info.duelMatchLv = levels().curLevel
    info.duelMatchInfoBuffs = PveBuffControl.getInstance().getAllBuffByTarget(spirit()).map(buffRecord)
  },

  restore({ duelMatchInfo: info }) {
    const holder = spirit()
    if (!holder) return
    levels().curExp = Math.max(0, info.duelMatchAnger)
    levels().curLevel = Math.max(0, info.duelMatchLv)
    resetBuffs(holder, info.duelMatchInfoBuffs, holder.voRole)
  },
}
