/*
 * Gathers what the battle's controls hold into one protocol object. `collectScene` fills in the
 * phase, waves, towers, monsters, waiting summons and players, while `towerRecord` and
 * `monsterRecord` turn live units into records of their own. The same scene then passes through
 * `collectBroughtUnits` and the hooks of the duel and mythic modes, which are skipped where none
 * is set. `collectMonsters` can also be called by itself, for one camp or without boss skills.
 */
import {
  PTCL_T_Reconnect_Monster_Info_Struct,
  PTCL_T_Scene_Tower,
  PTCL_T_SceneInfo,
} from '@/modules/protocol/fight'
import { roleIdOf } from '../actions/acting'
import { BattleLoop } from '../BattleLoop'
import type { AbsPveBuff } from '../buff/AbsPveBuff'
import { GivenBy } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { CAMPS, Side, TowerState } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { copyResistances } from '../monster/MonsterSpawn'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveIDUtils } from '../PveIDUtils'
import { PveWaveControl } from '../PveWaveControl'
import { HALT_BUFF, TICK_MS } from '../rules'
import { PveStateControl } from '../state/PveStateControl'
import type { BOTower } from '../tower/BOTower'
import { identityOf } from '../tower/building'
import { countsOf } from '../tower/counters'
import { PveTowerControl } from '../tower/PveTowerControl'
import { isTower } from '../vos/roleKinds'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { infoOf, reduceOnWire } from './monsterInfo'
import { reconnectHooks } from './reconnectHooks'
import { collectBroughtUnits } from './sceneOfBroughtUnits'
import { playerRecord } from './sceneOfPlayers'
import { buffRecord, isOwnShelter, skillRecord } from './sceneUnits'

// Writes down a battle as it stands between two ticks. `restoreScene.ts` reads it.

export function collectScene(): PTCL_T_SceneInfo {
  const scene = new PTCL_T_SceneInfo()
  const waves = PveWaveControl.getInstance()
  const monsters = PveMonsterControl.getInstance()
  // Each queue is paired with its side because `infoOf` must write that into every waiting summon.
  const queues = [
    [Side.home, monsters.summonMonsterQueue_home],
    [Side.away, monsters.summonMonsterQueue_away],
  ] as const
  scene.battleState = PveStateControl.getInstance().getState()
  scene.sceneTime = sceneTime()
  scene.wave = waves.getWave()
  scene.waveTimelineIndex = waves.m_timelineIndex
  scene.waveTimelineIndexPassTime = waves.m_timePassed
  scene.bossIDIndex = waves.bossIndex
  scene.refreshWave = waves.getJumpUnit()
  scene.positionBuffVec = PvePositionBuffControl.getInstance().getReconnectData()
  scene.extAttributeVec = VOPveExtAttributeControl.getInstance().getReconnectExtData()
  scene.towerInfo = PveTowerControl.getInstance().getTowerDic().list.map(towerRecord)
  // False and 0 ask for the full records of both camps.
  scene.monsters = collectMonsters(false, 0)
  // Copies the counters into the object the scene already has, rather than replacing that object.
  Object.assign(scene.monsterIds, PveIDUtils.getMonsterIDStruct())
  // These monsters still wait in a queue, so `collectMonsters` doesn't find them. All are written
  // with kind 0.
  scene.summonMonsters = queues.flatMap(([homeaway, queue]) =>
    queue.waiting.map(summon => infoOf(summon, homeaway, 0)),
  )
  scene.playerInfo = CAMPS.map(playerRecord)
  // Without a report the scene keeps the value it was created with.
  scene.reportData = VOPveReportControl.getInstance().getReportInfo() ?? scene.reportData
  collectBroughtUnits(scene)
  reconnectHooks.duelMatch?.collect(scene)
  reconnectHooks.mythicPlus?.collect(scene)
  return scene
}

/** What is left of the phase; while partners fight monsters, whose phase has no end, how long the battle has taken. */
function sceneTime(): number {
  const { timeLeft } = PveStateControl.getInstance()
  // An endless phase has no finite time left to send. Partners then get the ticks played times
  // TICK_MS, other modes 0.
  if (Number.isFinite(timeLeft)) return timeLeft
  return VOPveControl.getInstance().isCooperationMod() ? BattleLoop.getInstance().ticks * TICK_MS : 0
}

/** The living ones of a camp, or with 0 of both, by rising id. */
export function collectMonsters(
  isPositionOnly: boolean,
  camp: number,
): PTCL_T_Reconnect_Monster_Info_Struct[] {
  // Camp 0 is falsy and so switches the camp filter off. Monsters without hit points are left out
  // even if the control still lists them.
  return PveMonsterControl.getInstance()
    .getMonsterVectorByType()
    .filter(({ voRole }) => voRole.hp > 0 && (!camp || voRole.campId === camp))
    .map(monster => monsterRecord(monster, isPositionOnly))
}

/** Whoever comes back after a lost life still has the rest of their moment. */
const isKept = ({ buffId, csvPveBuffData, type, source }: AbsPveBuff): boolean =>
  buffId === HALT_BUFF || (csvPveBuffData.isSync && (isOwnShelter(type) || isTower(source)))

function monsterRecord(bo: BOMonster, isPositionOnly: boolean): PTCL_T_Reconnect_Monster_Info_Struct {
  const monster = bo.voRole
  const record = new PTCL_T_Reconnect_Monster_Info_Struct()
  record.id = monster.csvMonsterData.id
  record.gid = monster.gid
  record.sp = monster.sp
  record.speed = monster.speed
  record.physicalReduce = monster.physicalReduce
  record.magicReduce = monster.magicReduce
  record.attackLv = monster.attackLv
  record.hitNums = monster.hitNums
  // Sent as a whole number of parts: 0.25 becomes 2500000000. The -1 that stands for none is
  // raised to 0, which `reduceOf` reads as -1 again.
  record.finalReduce = reduceOnWire(monster.finalReduce)
  record.roleIdentity = monster.homeaway
  record.roleID = roleIdOf(monster.campId)
  record.distance = monster.curMoveDistance
  // Rounded up, so that a living monster with 0.4 hit points left travels with 1 and not as dead
  // with 0.
  record.blood.hp = Math.ceil(monster.hp_really)
  record.blood.hpMax = monster.hp_max_really
  record.blood.shield = Math.ceil(monster.shield)
  record.blood.shieldMax = monster.shield_max
  copyResistances(monster, record.blood)
  // HALT_BUFF is kept in any case. Any other buff must be marked for syncing and also be an own
  // shelter or come from a tower.
  record.buffVector = PveBuffControl.getInstance().getAllBuffByTarget(bo).filter(isKept).map(buffRecord)
  // Copied, as is `releasedSkill`, so that later changes to the monster's lists don't reach the
  // finished record.
  record.buffOneTimeVec = [...monster.buffOneTimeVec]
  record.releasedSkill = [...monster.releasedSkill]
  // Skill clocks are written for boss types only, and not when positions alone are asked for.
  if (!isPositionOnly && PveMonsterControl.getInstance().isBossSkillType(monster.csvMonsterData.type))
    record.skillVector = bo.getskillRefresher().map(skillRecord)
  return record
}

function towerRecord(tower: BOTower): PTCL_T_Scene_Tower {
  const record = Object.assign(new PTCL_T_Scene_Tower(), identityOf(tower.voRole))
  // 1 for a locked tower, 0 for one in any other state.
  record.lockState = Number(tower.stateType === TowerState.locked)
  record.extendData.paramInt = PveTowerControl.getInstance().getCollectParamInt(tower.voRole)
  record.extendData.counts = countsOf(tower.voRole)
  record.skillVector = tower.getskillRefresher().map(skillRecord)
  // Wider than the choice for monsters: every buff goes along except those an aura gives, whether
  // or not it is marked for syncing.
  record.buffVector = PveBuffControl.getInstance()
    .getAllBuffByTarget(tower)
    .filter(buff => buff.csvPveBuffData.effectType !== GivenBy.aura)
    .map(buffRecord)
  return record
}
