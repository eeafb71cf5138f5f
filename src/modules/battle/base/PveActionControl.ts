import {
  PTCL_T_Fight_Effect_Struct,
  PTCL_T_Fight_Monster_Info_Struct,
  PTCL_T_Fight_SP_Struct,
  PTCL_T_Tower_State_Struct,
} from '@/modules/protocol/fight'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { actsFor, isOnline, isOwnOnline, tellsFor } from './actions/acting'
import type { BuildExtra } from './actions/buildExtra'
import { EffectKind } from './actions/effectKinds'
import { Lives } from './actions/Lives'
import { levelUp } from './actions/levelUp'
import { MonsterBlood } from './actions/MonsterBlood'
import { merge } from './actions/merge'
import { announceBuild, summon } from './actions/summon'
import type { ITick } from './ITick'
import { Camp, TowerState } from './kinds'
import { PveMapControl } from './map/PveMapControl'
import type { BOMonster } from './monster/BOMonster'
import { PveMonsterControl } from './monster/PveMonsterControl'
import { applyBuild } from './net/applyBuild'
import { applyEnergy } from './net/applyEnergy'
import { type ExtraMonster, infoOf, MonsterInfoAction, spawnOf } from './net/monsterInfo'
import { outside } from './seams/outside'
import { transport } from './seams/transport'
import { effects } from './tower/asking'
import type { BOTower } from './tower/BOTower'
import { ANY_HERO, type SummonWish } from './tower/drawing'
import { checkMagicPillHero } from './tower/heroChecks'
import { PveTowerControl } from './tower/PveTowerControl'
import type { VOMonster } from './vos/VOMonster'
import { VOPveControl } from './vos/VOPveControl'
import { VOPveReportControl } from './vos/VOPveReportControl'
import { VORandomTowerData } from './vos/VORandomTowerData'
import type { VOTower } from './vos/VOTower'

/**
 * Everything that a camp does. Online, an action is performed and sent by the client that acts for the camp, and does
 * nothing on the other one, where its message replays it. What can't be done is quietly left undone.
 */
export class PveActionControl implements ITick {
  static readonly getInstance = single(() => new PveActionControl())

  private readonly lives = new Lives()
  private readonly monsterBlood = new MonsterBlood()

  /** When the players of a round stand. */
  setRoleMonsterInfo(): void {
    this.lives.reset()
    this.monsterBlood.prepare()
  }

  refresh(elapsedMs: number): void {
    this.lives.settle()
    this.monsterBlood.refresh(elapsedMs)
  }

  reset(): void {
    this.lives.reset()
    this.monsterBlood.reset()
  }

  /** Whether this client must tell the fight server what an effect has done for the camp. */
  isSync(camp: number): boolean {
    return tellsFor(camp)
  }

  /** Whether this client works out what only one client may decide for the camp. */
  isNativeCalculate(camp: number): boolean {
    return actsFor(camp)
  }

  // --- the board ---

  /** Nothing on a full board, or without the energy. */
  randomTower(camp: number, isFree = false, wish: SummonWish = {}): BOTower | undefined {
    return summon(camp, isFree, wish)
  }

  /** A summon that the tutorial has laid down. It costs like any other. */
  randomTowerGuide(
    camp: number,
    heroId: number,
    index: number,
    level: number,
    mixLevel: number,
  ): BOTower | undefined {
    const square = PveMapControl.getInstance().getVOTowerPosition(index, camp)
    return square && summon(camp, false, { square, heroId, levelUpLevel: level, mixLevel })
  }

  /** A free build that an effect of `actingCamp` has decided, on either board. */
  buildTower(
    camp: number,
    heroId: number,
    index: number,
    levelUpLevel: number,
    mixLevel: number,
    seed: number,
    actingCamp: number,
    extra?: BuildExtra,
  ): BOTower | undefined {
    if (!actsFor(actingCamp)) return undefined
    const data = new VORandomTowerData(camp, heroId, index, levelUpLevel, mixLevel, seed)
    const tower = applyBuild(data, extra)
    if (tower && isOnline()) announceBuild(data, true, extra)
    return tower
  }

  /** Whether they merged. Tutorial and robot may name the hero that comes of it. */
  mixTower(camp: number, from: number, to: number, heroId = ANY_HERO): boolean {
    const towers = PveTowerControl.getInstance()
    const source = towers.getVOTowerByPositionAndCamp(camp, from)
    const target = towers.getVOTowerByPositionAndCamp(camp, to)
    if (!source || !target || !actsFor(camp)) return false
    const hasMerged = merge(source, target, heroId)
    outside.towerMixFinish()
    outside.startGuide()
    return hasMerged
  }

  /** `level` is the hero's next one. */
  levelupTower(camp: number, heroId: number, level: number): boolean {
    return levelUp(camp, heroId, level)
  }

  /** Told before it is done: what the leaving towers' effects build must arrive after it. */
  removeTower(camp: number, indexes: readonly number[], actingCamp: number): void {
    if (!actsFor(actingCamp)) return
    const towers = indexes.flatMap(
      index => PveTowerControl.getInstance().getTowerByPositionAndCamp(camp, index) ?? [],
    )
    const states = new HashMap<number, PTCL_T_Tower_State_Struct>()
    for (const { voRole } of towers) {
      const told = { state: TowerState.removal, roleIdentity: voRole.homeaway }
      states.putObj(voRole.m_voTowerPosition.index, Object.assign(new PTCL_T_Tower_State_Struct(), told))
    }
    this.towerStateSync(states, actingCamp)
    for (const tower of towers) tower.switchState(TowerState.removal)
  }

  /** Tells the other client to switch the towers on these squares. */
  towerStateSync(states: HashMap<number, PTCL_T_Tower_State_Struct>, actingCamp: number): void {
    if (states.size && tellsFor(actingCamp)) transport.requestBattle_towerStateSync(states)
  }

  /** After every kill. */
  checkMagicPillHero(camp: number): void {
    checkMagicPillHero(camp)
  }

  // --- effects that the other client is to show too; the caller shows them here ---

  effectSyncBoneType(
    camp: number,
    boneId: number,
    targetType: number,
    monsterDistance: number,
    towerPosition: number,
    actingCamp: number,
    source?: VOTower,
  ): void {
    const bone = { effectType: EffectKind.bone, effectID: source?.inSkin(boneId) ?? boneId }
    announceEffect(camp, actingCamp, { ...bone, targetType, monsterDistance, towerPosition })
  }

  effectSyncUIType(
    camp: number,
    uiEffectType: number,
    uiEffectData: number,
    targetType: number,
    monsterDistance: number,
    towerPosition: number,
    actingCamp: number,
  ): void {
    const ui = { effectType: EffectKind.ui, uiEffectType, uiEffectData }
    announceEffect(camp, actingCamp, { ...ui, targetType, monsterDistance, towerPosition })
  }

  // --- energy, monsters, lives ---

  /** Tells whoever must know: the other client, the panels, the effects. */
  spChange(camp: number, sp: number, change: number, reason: number, kind: number): void {
    if (isOwnOnline(camp)) {
      const told = { sp, spChange: change, type: reason, spChangeType: kind }
      transport.requestBattle_sp_sync(Object.assign(new PTCL_T_Fight_SP_Struct(), told))
    }
    if (actsFor(camp)) applyEnergy(camp, sp, change)
    effects().checkEquipSpNumAddBuff(Camp.own)
    effects().checkSpChange(Camp.own)
  }

  /** A monster that a skill makes. It is made from its message here as well, so that both clients make the same. */
  addMonsterBySeaBoss(monster: ExtraMonster): void {
    const info = infoOf(monster, monster.homeaway, monster.kind)
    PveMonsterControl.getInstance().addMonster(spawnOf(info))
    if (isOnline()) transport.requestBattle_Monster_Info_sync(MonsterInfoAction.add, [info])
  }

  /** Tells the other client of a monster that an effect has sent back to the start of its path. */
  backToBirth({ voRole }: BOMonster, effectId: number, actingCamp: number): void {
    if (!tellsFor(actingCamp)) return
    const told = { id: voRole.gid, type: effectId, roleIdentity: voRole.homeaway }
    const info = Object.assign(new PTCL_T_Fight_Monster_Info_Struct(), told)
    transport.requestBattle_Monster_Info_sync(MonsterInfoAction.backToBirth, [info])
  }

  /** `camp` is credited with the damage. */
  monsterHpChange(monster: VOMonster, camp: number, damage: number, attacker?: VOTower): void {
    this.monsterBlood.hit(monster, camp, damage, attacker)
  }

  /** Against a robot. Online, the fight server ends the battle. */
  giveUp(): void {
    VOPveReportControl.getInstance().isGiveUp = true
    this.lives.decide(false)
  }

  /** A blow that costs several camps lives names them together. */
  playerBloodChange(camps: number | readonly number[], damage: number, monsterGid = 0): void {
    this.lives.lose([camps].flat(), damage, monsterGid)
  }
}

function announceEffect(camp: number, actingCamp: number, fields: Partial<PTCL_T_Fight_Effect_Struct>): void {
  if (!isOwnOnline(actingCamp)) return
  const effect = Object.assign(new PTCL_T_Fight_Effect_Struct(), fields)
  effect.roleIdentity = VOPveControl.getInstance().getHomeAwayByCamp(camp)
  transport.requestBattle_effectSync(effect)
}
