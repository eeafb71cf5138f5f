import { single } from '@/utils/single'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { IBOPveRole } from '../IBOPveRole'
import { Camp } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import type { BOTower } from '../tower/BOTower'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { checkBingo, checkHurtHpDamage } from './buffedDamage'
import { EffectType, type Given, type MomentType, type Threaded } from './effectTypes'
import { type Answering, carried, pools, type Role, SkillEffectTriggers } from './SkillEffectTriggers'

/** Where the battle asks for special abilities: what it asks at moments that have a name, and who on the board has which. */
export class PveSkillEffectControl extends SkillEffectTriggers {
  static readonly getInstance = single(() => new PveSkillEffectControl())

  /** Puts a class in the place of those that answer the types, as tests do to listen. Gives the way to undo it. */
  static standIn<Type extends EffectType>(effectClass: Answering<Type>, types: readonly Type[]): () => void {
    PveSkillEffectControl.getInstance()
    const former = types.map(type => [type, pools.get(type)] as const)
    for (const type of types) pools.delete(type)
    const undo = PveSkillEffectControl.register(effectClass, types)
    return () => {
      undo()
      for (const [type, pool] of former) if (pool) pools.set(type, pool)
    }
  }

  /** Finds the effect classes. Not while this file loads: they import it, and may have been imported first. */
  private constructor() {
    super()
    const effects = import.meta.glob<() => void>(
      ['./**/PveSkillE*.ts', '!./PveSkillEffectControl.ts', '!**/*.test.ts'],
      { eager: true, import: 'plugIn' },
    )
    for (const plugIn of Object.values(effects)) plugIn()
  }

  /** The first tower of the camp that carries the type. */
  getBoTowerFormSkillType(type: number, camp: number): BOTower | undefined {
    return firstCarrier(PveTowerControl.getInstance().getTowerArrayByCamp(camp), type)
  }

  getBoTowerFormSkillTypeAll(type: number): BOTower | undefined {
    return firstCarrier(PveTowerControl.getInstance().getTowerDic().list, type)
  }

  /** The merge levels of the camp's carriers, summed. */
  getHeroMixLvFormSkillType(type: number, camp: number): number {
    let sum = 0
    for (const { voRole } of PveTowerControl.getInstance().getTowerArrayByCamp(camp))
      if (carried(voRole, type)) sum += voRole.mixData.level
    return sum
  }

  getHeroMixLvFormSkillTypeAll(type: number): number {
    return this.getHeroMixLvFormSkillType(type, Camp.own) + this.getHeroMixLvFormSkillType(type, Camp.other)
  }

  /** A king that is dropped on another hero eats it instead of merging with it. */
  isKingsMixEatTower(dragged: VOTower, target: VOTower): boolean {
    return dragged.heroID !== target.heroID && this.isExistByVORole(dragged, EffectType.kingsEat)
  }

  /** Triggers the type on the camp's first carrier, whose effect speaks for its whole family. */
  checkFirstOfCamp<Type extends EffectType>(
    type: Type,
    camp: number,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    const tower = pools.has(type) ? this.getBoTowerFormSkillType(type, camp)?.voRole : undefined
    return this.checkByVORole(tower, tower, type, value, ext)
  }

  // Families that reckon their camp anew when the board has changed.
  readonly checkWhellTower = this.family(EffectType.wheel)
  readonly checkOxDemont = this.family(EffectType.oxDemon)
  readonly checkLinGodTower = this.family(EffectType.linkGod)
  readonly checkLinGodTowerNumAddBuff = this.family(EffectType.linkGodBuff)
  readonly checkSnowstormEffect = this.family(EffectType.snowstorm)
  readonly checkUnparalleledEffect = this.family(EffectType.unparalleled)
  readonly checkBookGuanYuAddAttack = this.family(EffectType.guanYuBooks)
  readonly checkAttackGuanYuAddAttack = this.family(EffectType.guanYuBuff)
  readonly checkPlayerMoraleShapeshift = this.family(EffectType.moraleForm)

  checkSunEffect(camp: number): void {
    this.checkFirstOfCamp(EffectType.sun, camp, false)
    // This one looks after both camps. The first sun of all may be a rival's that has yet to learn it.
    const sun = this.getBoTowerFormSkillTypeAll(EffectType.highSun)?.voRole
    this.checkByVORole(sun, sun, EffectType.highSun, false)
  }

  checkYinYangEffect(camp: number): void {
    this.checkFirstOfCamp(EffectType.yinYang, camp, false)
    const battle = VOPveControl.getInstance()
    const isApart = battle.isBattleMod() || battle.isRoguelikeMod()
    const tower = (
      isApart
        ? this.getBoTowerFormSkillType(EffectType.yinYangBuff, camp)
        : this.getBoTowerFormSkillTypeAll(EffectType.yinYangBuff)
    )?.voRole
    this.checkByVORole(tower, tower, EffectType.yinYangBuff, false)
  }

  /** The tower's own set, or that of the first of its camp at its merge level. */
  checkEquipSetSameLvAddBuff(tower: VOTower): void {
    const suits = ({ voRole }: BOTower) =>
      carried(voRole, EffectType.equipAtSameLevel) && voRole.mixData.level === tower.mixData.level
    const carrier = carried(tower, EffectType.equipAtSameLevel)
      ? tower
      : PveTowerControl.getInstance().getTowerArrayByCamp(tower.campId).find(suits)?.voRole
    this.checkByVORole(carrier, tower, EffectType.equipAtSameLevel, false)
  }

  checkDieMonsterAddMarkersNum(camp: number, markers = 0): void {
    this.checkFirstOfCamp(EffectType.markersByKills, camp, camp, markers)
  }

  checkDieMonsterAddTrophyNum(trophies = 0): number {
    return this.checkFirstOfCamp(EffectType.equipTrophies, Camp.own, trophies)
  }

  checkDieMonsterAddSpNum(energy = 0): number {
    return this.checkFirstOfCamp(EffectType.equipKillEnergy, Camp.own, energy)
  }

  checkSpChange(camp: number): void {
    this.checkFirstOfCamp(EffectType.autoLevelUp, camp, camp)
  }

  checkEquipSpNumAddBuff(camp: number): void {
    if (!pools.has(EffectType.equipBuffByEnergy)) return
    for (const { voRole } of [...PveTowerControl.getInstance().getTowerArrayByCamp(camp)])
      this.checkByVORole(voRole, voRole, EffectType.equipBuffByEnergy, false)
  }

  checkTrainerSkillAddMonsterBuff(monster: IBOPveRole): void {
    this.checkByVOTrainerAndCamp(monster.voRole.campId, EffectType.trainerBuffsNewMonsters, false, monster)
  }

  /** In a roguelike battle, for the first hero of the own deck that carries the type. */
  checkOnceRougelikeAllBattleHeroByEffect(
    source: Role,
    target: Role,
    type: MomentType,
    value: unknown,
  ): void {
    const battle = VOPveControl.getInstance()
    if (!pools.has(type) || !battle.isRoguelikeMod()) return
    const hero = battle
      .getPlayerInfoByCamp(Camp.own)
      .m_heroList.find(one => this.isExistByVOBattleHero(one, type))
    if (hero) this.trigger(source, target, hero.skillEffectMapGroup.get(type)?.[0], type, value)
  }

  /** Slows the camp's monsters while a tower carries `lichKingSlows`; outside versus battles, all monsters. */
  checkLichKingAddLowerSpeedBuff(camp: number): void {
    const isVersus = VOPveControl.getInstance().isBattleMod()
    const tower = (
      isVersus
        ? this.getBoTowerFormSkillType(EffectType.lichKingSlows, camp)
        : this.getBoTowerFormSkillTypeAll(EffectType.lichKingSlows)
    )?.voRole
    const row = tower?.getSkillEffectDataByType(EffectType.lichKingSlows)
    if (!row) return
    const buffs = PveBuffControl.getInstance()
    for (const monster of PveMonsterControl.getInstance().getBOMonstersDic().list) {
      const { voRole } = monster
      const isMeant = !isVersus || (voRole.campId === camp && voRole.hp > 0)
      if (isMeant && !buffs.checkRoleBuff(BuffType.monsterSpeed, monster, row.p1))
        buffs.addBuff(row.p1, monster, voRole, tower)
    }
  }

  readonly checkBingo = checkBingo
  readonly checkHurtHpDamage = checkHurtHpDamage

  private family(type: MomentType): (camp: number) => void {
    return camp => void this.checkFirstOfCamp(type, camp, false)
  }
}

function firstCarrier(towers: readonly BOTower[], type: number): BOTower | undefined {
  for (let i = 0; i < towers.length; i++) if (carried(towers[i].voRole, type)) return towers[i]
  return undefined
}
