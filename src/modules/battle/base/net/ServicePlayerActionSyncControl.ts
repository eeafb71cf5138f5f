import type {
  PTCL_S_Fight_Effect_SYNC,
  PTCL_S_Fight_Level_Tower_SYNC,
  PTCL_S_Fight_Mix_Tower_SYNC,
  PTCL_S_Fight_Monster_Blood_SYNC,
  PTCL_S_Fight_Monster_Info_SYNC,
  PTCL_S_Fight_Notice_Other_Effect_SYNC,
  PTCL_S_Fight_Player_Blood_SYNC,
  PTCL_S_Fight_Random_Tower_SYNC,
  PTCL_S_Fight_Tower_State_SYNC,
  PTCL_T_Fight_SP_Struct,
} from '@/modules/protocol/fight'
import { BattleLevelupTableDataUtils } from '@/modules/utils/towers'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { campOfRole, campOfSide } from '../actions/acting'
import { BuildAction, type BuildExtra } from '../actions/buildExtra'
import { EffectKind, EffectPlace, FLOATING_ENERGY } from '../actions/effectKinds'
import { setLives } from '../actions/Lives'
import { raiseTowers } from '../actions/levelUp'
import { Camp, TowerState } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { show } from '../seams/show'
import { EffectType } from '../skilleffect/effectTypes'
import { PveStateControl } from '../state/PveStateControl'
import { run } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { VORandomTowerData } from '../vos/VORandomTowerData'
import { applyBuild } from './applyBuild'
import { applyEffectRecords } from './applyEffectRecords'
import { applyEnergy } from './applyEnergy'
import { applyMerge } from './applyMerge'
import { MonsterInfoAction, spawnOf } from './monsterInfo'
import { signs } from './signs'

/**
 * Applies what has been decided elsewhere: by the other client, the server, or an effect that runs on both clients
 * alike. It draws nothing and sends nothing. Heroes, squares, levels, sides and roles that don't exist are ignored,
 * and so is the echo of what this client has sent.
 */
export class ServicePlayerActionSyncControl {
  static readonly getInstance = single(() => new ServicePlayerActionSyncControl())

  buildTower(
    camp: number,
    heroId: number,
    index: number,
    levelUpLevel: number,
    mixLevel: number,
    seed: number,
    extra?: BuildExtra | null,
  ): BOTower | undefined {
    return applyBuild(new VORandomTowerData(camp, heroId, index, levelUpLevel, mixLevel, seed), extra)
  }

  mixTower(
    camp: number,
    from: number,
    to: number,
    heroId: number,
    levelUpLevel: number,
    mixLevel: number,
    seed: number,
    extra?: BuildExtra | null,
  ): boolean {
    if (from === to || !PveMapControl.getInstance().getVOTowerPosition(from, camp)) return false
    return applyMerge(from, new VORandomTowerData(camp, heroId, to, levelUpLevel, mixLevel, seed), extra)
  }

  /**
   * No energy is taken: that arrives in a message of its own. Levels only rise: a client that says hundreds in a second would
   * have each drawn here.
   */
  levelupTower(camp: number, heroId: number, level: number): void {
    const hero = VOPveControl.getInstance().getVOBattleHero(camp, heroId)
    if (!hero || level <= hero.level) return
    if (!BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(heroId, level)) return
    hero.setLevel(level)
    raiseTowers(hero)
  }

  spChange(camp: number, { sp, spChange }: PTCL_T_Fight_SP_Struct): void {
    applyEnergy(camp, sp, spChange)
  }

  // --- whole messages ---
  // A board is changed only by who plays it: a stranger could clear that of their partner.
  // What the other player does is counted here too: when they come back, their report goes on with this one.

  /**
   * A summon that they paid for makes their next one dearer here too, and is no longer their first one: they may get this
   * scene back after a reload.
   */
  buildSync({ roleID, randomTower: told }: PTCL_S_Fight_Random_Tower_SYNC): void {
    const camp = campOfSide(told.roleIdentity)
    if (camp !== Camp.other || !isFromOther(roleID)) return
    const { heroID, posIndex, minLevel, seedId, extData } = told
    const known = VOPveControl.getInstance().getVOBattleHero(camp, heroID)?.level ?? 0
    const level = Math.max(told.levelUpLevel, known)
    const tower = this.buildTower(camp, heroID, posIndex, level, minLevel, seedId, extData)
    if (!tower) return
    if (!told.isFree || extData?.action === BuildAction.freeSummon)
      VOPveReportControl.getInstance().updateHerosBuild(camp, heroID)
    if (told.isFree) return
    VOPveControl.getInstance().getPlayerInfoByCamp(camp).isFirstTower = true
    VOPveControl.getInstance().randomTowerRefreshVO(camp)
  }

  mixSync({ roleID, mixTower: told }: PTCL_S_Fight_Mix_Tower_SYNC): void {
    if (!isFromOther(roleID)) return
    const { sourcePosIndex: from, targetPosIndex: to, heroID, levelUpLevel, mixLevel, seedId, extData } = told
    if (this.mixTower(Camp.other, from, to, heroID, levelUpLevel, mixLevel, seedId, extData))
      VOPveReportControl.getInstance().updateHerosMix(Camp.other, heroID, mixLevel)
  }

  levelSync({ roleID, heroID, levelUpLevel }: PTCL_S_Fight_Level_Tower_SYNC): void {
    if (!isFromOther(roleID)) return
    this.levelupTower(Camp.other, heroID, levelUpLevel)
    VOPveReportControl.getInstance().updateHerosLevelUp(Camp.other, heroID, levelUpLevel)
  }

  towerStateSync({ roleID, towerState }: PTCL_S_Fight_Tower_State_SYNC): void {
    if (!isFromOther(roleID)) return
    for (const [index, { roleIdentity, state }] of entriesOf(towerState)) {
      const isTheirs = campOfSide(roleIdentity) === Camp.other
      const tower = isTheirs && PveTowerControl.getInstance().getTowerByPositionAndCamp(Camp.other, index)
      if (!tower) continue
      if (state === TowerState.removal) run(tower.voRole, [EffectType.displaced, EffectType.spareDisplaced])
      tower.switchState(state)
    }
  }

  effectSync({ roleID, effectStruct: effect }: PTCL_S_Fight_Effect_SYNC): void {
    const camp = campOfSide(effect.roleIdentity)
    if (!camp || !isFromOther(roleID) || !PveStateControl.getInstance().isPlay()) return
    const { effectType, effectID, targetType, towerPosition } = effect
    const square =
      targetType === EffectPlace.square && PveMapControl.getInstance().getVOTowerPosition(towerPosition, camp)
    if (effectType === EffectKind.bone) {
      if (!signs().has(effectID)) return
      if (square) show.boneAtSquare(square, effectID)
      else if (targetType === EffectPlace.path) show.boneOnPath(camp, effect.monsterDistance, effectID)
    } else if (square && effectType === EffectKind.ui && effect.uiEffectType === FLOATING_ENERGY) {
      const tower = PveTowerControl.getInstance().getVOTowerByPositionAndCamp(camp, towerPosition)
      if (tower) show.addSpAdd(tower, effect.uiEffectData)
    }
  }

  noticeOtherEffect({ roleID, effectVec }: PTCL_S_Fight_Notice_Other_Effect_SYNC): void {
    if (isFromOther(roleID)) applyEffectRecords(effectVec)
  }

  monsterInfoSync({ roleID, action, monsterVec }: PTCL_S_Fight_Monster_Info_SYNC): void {
    if (!isFromOther(roleID)) return
    const monsters = PveMonsterControl.getInstance()
    for (const info of monsterVec.filter(one => campOfSide(one.roleIdentity)))
      if (action === MonsterInfoAction.add) monsters.addMonster(spawnOf(info))
      else if (action === MonsterInfoAction.backToBirth) monsters.refreshMonsterBackToBirth(info)
  }

  /** The server's values are the only ones in force, for the monsters of both camps. */
  monsterHpChange({ monsterBlood }: PTCL_S_Fight_Monster_Blood_SYNC): void {
    if (VOPveControl.getInstance().isRoguelikeMod()) return
    const monsters = PveMonsterControl.getInstance()
    for (const ofRole of monsterBlood.values)
      for (const [gid, now] of entriesOf(ofRole.monsterBlood))
        monsters.setMonsterHpByGid(gid, now.curBlood, now.maxBlood, true, now.curShield, now.maxShield)
  }

  playerBloodChange({ playerBlood }: PTCL_S_Fight_Player_Blood_SYNC): void {
    for (const [roleID, { curBlood }] of entriesOf(playerBlood)) {
      const camp = campOfRole(roleID)
      if (camp) setLives(camp, curBlood)
    }
  }
}

const isFromOther = (roleId: Int64): boolean => campOfRole(roleId) === Camp.other

const entriesOf = <Key, Value>({ keys, values }: HashMap<Key, Value>) =>
  keys.map((key, i) => [key, values[i]] as const)
