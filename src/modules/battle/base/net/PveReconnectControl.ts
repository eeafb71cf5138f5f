import type { PTCL_T_Reconnect_Monster_Info_Struct, PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import type { AbsPveBuff } from '../buff/AbsPveBuff'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { FightType } from '../fightTypes'
import { Camp, NetMod } from '../kinds'
import { later } from '../later'
import type { BOMonster } from '../monster/BOMonster'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { outside } from '../seams/outside'
import type { BattlePart } from '../seams/parts'
import { transport } from '../seams/transport'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import { collectMonsters, collectScene } from './collectScene'
import { restoreScene } from './restoreScene'

/** Lets a battle outlast its connection and its page, and keeps the monsters of two clients in step. */
export class PveReconnectControl implements BattlePart {
  static readonly getInstance = single(() => new PveReconnectControl())

  isReconnectIng = false
  /** Scenes and positions may be sent. */
  isCanReconnect = true

  private m_RobotSceneUploadInterval = 0
  private m_MonsterPositiongSyncInterval = 0

  reset(): void {
    this.isReconnectIng = false
    this.isCanReconnect = true
    this.m_RobotSceneUploadInterval = this.m_MonsterPositiongSyncInterval = 0
  }

  destroy(): void {
    this.reset()
  }

  refresh(elapsedMs: number): void {
    const { netMod, isReconnectBattle } = VOPveControl.getInstance()
    if (isReconnectBattle || !this.isCanReconnect || !outside.isGuideFinished()) return
    if (netMod === NetMod.robot) this.uploadRebotSceneInfo(elapsedMs)
    else if (netMod === NetMod.online) this.monsterPositiongSync(elapsedMs)
  }

  /** Nothing is under way that a scene couldn't tell, such as a piece that comes back or a cast. */
  get isSettled(): boolean {
    return !later.hasOthersThan(this) && !PveSkillEffectControl.getInstance().isPending() && !isStrikeDue()
  }

  collectSceneInfo(): PTCL_T_SceneInfo {
    return collectScene()
  }

  collectMonsterPositionInfo(isPositionOnly: boolean, camp = 0): PTCL_T_Reconnect_Monster_Info_Struct[] {
    return collectMonsters(isPositionOnly, camp)
  }

  recieveSceneInfo(scene: PTCL_T_SceneInfo): void {
    this.isReconnectIng = true
    try {
      restoreScene(scene)
      this.rewindGenerators()
    } finally {
      this.isReconnectIng = false
      VOPveControl.getInstance().isReconnectBattle = false
    }
  }

  /** A scene doesn't say how far the random generators are, so both clients start theirs anew after one was passed on. */
  rewindGenerators(): void {
    const monsters = PveMonsterControl.getInstance()
    PveTowerControl.getInstance().resetTowerSeed()
    VOPveControl.getInstance().resetMonKeyKingSeed()
    monsters.resetBossSeed()
    for (const { voRole } of monsters.getMonsterVectorByType())
      if (monsters.isBossType(voRole.csvMonsterData.type)) monsters.setBossSeed(voRole)
  }

  /** Each client is right about the monsters on its own path. */
  recieveMonsterPositionSync(records: readonly PTCL_T_Reconnect_Monster_Info_Struct[]): void {
    const tolerance = setting('battle_sync_monster_position_distance')
    for (const { gid, distance, blood } of records) {
      const monster = PveMonsterControl.getInstance().getMonsterByGid(gid)
      if (blood.hp <= 0 || !monster?.isAlive || monster.voRole.campId === Camp.own) continue
      const ahead = monster.voRole.curMoveDistance - distance
      if (ahead > tolerance) monster.setMoveDistance(distance)
      else if (-ahead > tolerance) catchUp(monster, -ahead - tolerance / 2)
    }
  }

  private uploadRebotSceneInfo(elapsedMs: number): void {
    this.m_RobotSceneUploadInterval -= elapsedMs
    if (this.m_RobotSceneUploadInterval > 0 || !this.isSettled) return
    this.m_RobotSceneUploadInterval = setting('battle_reconnect_robot_upload_interval')
    if (VOPveControl.getInstance().typeMod !== FightType.cooperationGuide)
      transport.requestBattle_RobotSceneInfo(this.collectSceneInfo())
  }

  private monsterPositiongSync(elapsedMs: number): void {
    this.m_MonsterPositiongSyncInterval -= elapsedMs
    if (this.m_MonsterPositiongSyncInterval > 0) return
    this.m_MonsterPositiongSyncInterval = setting('battle_sync_monster_position_interval')
    transport.requestBattle_Monster_Position_Sync(this.collectMonsterPositionInfo(true, Camp.own))
  }
}

/** A scene leaves out who has fallen, but some are still to strike their neighbours. */
function isStrikeDue(): boolean {
  const buffs = PveBuffControl.getInstance()
  return PveMonsterControl.getInstance()
    .getBOMonstersDic()
    .list.some(monster => !monster.isAlive && buffs.getAllBuffByTarget(monster).some(mayStrikeAtEnd))
}

const mayStrikeAtEnd = ({ type, csvPveBuffData: row }: AbsPveBuff): boolean =>
  type === BuffType.skillOnLeaving || row.skillVecbuffEnd.length + row.effectVecbuffEnd.length > 0

/** It hurries for as long as the way takes: a jump would be seen. */
function catchUp(monster: BOMonster, way: number): void {
  const buffs = PveBuffControl.getInstance()
  const buffId = setting('battle_sync_monster_position_buffid')
  buffs.removeBuffByID(monster, buffId)
  const buff = buffs.addBuff(buffId, monster, monster.voRole, monster.voRole)
  const gainPerSecond = buff?.getSourceAttribute()
  if (buff && gainPerSecond) buff.lifetime = (1000 * way) / gainPerSecond
}
