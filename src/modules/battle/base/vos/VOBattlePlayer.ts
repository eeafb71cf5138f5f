import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { setting } from '@/modules/utils/setting'
import { BattleRuneFinalTableDataUtils } from '@/modules/utils/towers'
import { ItemHeroTableData } from '@/staticdata/heroes'
import type { AIConfigTableData } from '@/staticdata/monsters'
import { BattleHeroLevelMaxTableData, type BattleRuneFinalTableData } from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { RandomSeed } from '@/utils/RandomSeed'
import { heroToLevelUp } from '../ai/heroToLevelUp'
import type { HeroSetup, PlayerSetup } from '../BattleSetup'
import { VOPveHeroWeaponControl } from '../heroweapon/VOPveHeroWeaponControl'
import { NetMod, SpReason } from '../kinds'
import { PveActionControl } from '../PveActionControl'
import { PveWaveControl } from '../PveWaveControl'
import { LIVES, SEEDS, SUMMON_COST } from '../rules'
import { hud } from '../seams/hud'
import { effectRecord, sendEffects } from '../skilleffect/effectRecords'
import { EffectType } from '../skilleffect/effectTypes'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOArtilleryExp } from './VOArtilleryExp'
import { VOBattleHero } from './VOBattleHero'
import type { VOBerserkerPosition } from './VOBerserkerPosition'
import type { VOMeteorPosition } from './VOMeteorPosition'
import type { VOMonsterSummon } from './VOMonsterSummon'
import { VOPveControl } from './VOPveControl'
import { VORandomSeedControl } from './VORandomSeedControl'

/** The badge of the demon hunter. */
const DEMON_HUNTER_ICON = 9
/** Stands in for the merge levels of an empty field. */
const EMPTY_FIELD_SUM = 150005

/** A camp's player during one round. */
export class VOBattlePlayer {
  roleInfo: PlayerSetup = { roleID: '0', score: 0, heroes: [] }
  camp = 0
  homeaway = 0
  hpMax = 0
  hp = 0
  /** Energy. Whoever changes it for a reason goes through `addPlayerSP`. */
  sp = 0
  /** What the next summon costs, before any discount. */
  random_sp = 0
  playerskill_sp = 0
  /** This client's robot plays the camp for a player who has left. */
  isTrusteeship = false
  autoLevelUp = false
  aiConfig: AIConfigTableData | undefined
  mapSkinID = 0

  /** The deck. */
  readonly m_heroList: VOBattleHero[] = []
  /** Heroes that only scripts and effects bring onto the board. */
  readonly m_heroExtList: VOBattleHero[] = []
  m_runeUnionLevel = 0
  m_runeList: readonly number[] = []
  m_runeFinalList: readonly (BattleRuneFinalTableData | undefined)[] = []

  /** What its kills send to the other side in this wave. */
  summonMonsterInfo: VOMonsterSummon | undefined
  /** The player has summoned in this battle. */
  isFirstTower = false
  /** The last wave, counted from 1, in which something on the field has given the player energy. */
  giftWave = 0
  readonly buffsFirstTower: number[] = []
  readonly artilleryExp = new VOArtilleryExp()
  /** A hero of the deck grows by kills. */
  countsKills = false
  recordTangMonk = false

  // The squares that hero families have marked.
  readonly m_heroBerserkerPositionList: VOBerserkerPosition[] = []
  readonly m_heroVampirerPositionList: VOBerserkerPosition[] = []
  readonly m_heroLichKingPositionList: VOBerserkerPosition[] = []
  readonly m_heroKingsPositionList: VOBerserkerPosition[] = []
  readonly m_heroMeteorList: VOMeteorPosition[] = []
  readonly m_heroGourdList: VOMeteorPosition[] = []
  runePos: VOMeteorPosition | undefined

  monkeyKingSeed = new RandomSeed(0)
  guanYuSeed = new RandomSeed(0)
  meteorSeed = new RandomSeed(0)
  yinYangSeed = new RandomSeed(0)
  magicPillSeed = new RandomSeed(0)

  // What skill effects and modes count for the camp.
  /** All the energy that it has gained. */
  allSp = 0
  startSp = 0
  combosNum = 0
  killValue = 0
  runeNum = 0
  refreshEquipTimes = 0
  boxingMaxKillValue = 0
  /** So many monsters its lich king has frozen, and these: after a reload it knows only how many. */
  frozenNum = 0
  readonly lichKingBuffVector: number[] = []
  spAttack = 0
  releaseNum = 0
  summonNum = 0
  ingotNum = 0
  spiritNum = 0
  loveNum = 0
  moraleNum = 0
  dominateNum = 0
  gourdNum = 0
  trainerUpTowerNum = 0
  mixModalNum = 0
  passiveMixNum = 0
  mythicDeductTime = 0
  mythicKillNum = 0

  /** A scene holds whole numbers only. */
  get artilleryCount(): number {
    return Math.floor(this.artilleryExp.getCueExp())
  }
  set artilleryCount(exp: number) {
    this.artilleryExp.resetExp(exp)
  }

  get autoLevelUpFlag(): number {
    return Number(this.autoLevelUp)
  }
  set autoLevelUpFlag(flag: number) {
    this.autoLevelUp = flag === 1
  }

  get hasSummonedFlag(): number {
    return Number(this.isFirstTower)
  }
  set hasSummonedFlag(flag: number) {
    this.isFirstTower = flag === 1
  }

  /** What the next summon really costs. */
  get random_sp_real(): number {
    return this.random_sp
  }

  /** Fills a new record. */
  reset(camp: number, role: PlayerSetup, extraHeroes: readonly HeroSetup[]): void {
    const battle = VOPveControl.getInstance()
    this.roleInfo = role
    this.camp = camp
    this.homeaway = battle.getHomeAwayByCamp(camp)
    this.hp = this.hpMax = battle.isHuntingRace() ? setting('fight_huntingmatch_player_max_blood') : LIVES
    this.sp = ConfigIntTableDataUtils.getBattleInitSPNum()
    this.random_sp = SUMMON_COST.first
    this.mapSkinID = role.mapSkinID ?? 0
    this.m_runeUnionLevel = role.runeUnionLevel ?? 0
    this.m_runeList = role.runes ?? []
    this.m_runeFinalList = (role.finalRunes ?? []).map(({ runeId, level }) =>
      BattleRuneFinalTableDataUtils.getDataByIDAndLevel(runeId, level),
    )
    for (const hero of role.heroes) this.addHero(this.m_heroList, hero)
    for (const hero of extraHeroes) this.addHero(this.m_heroExtList, hero)
    for (const hero of role.heroes) this.addWhatItBecomes(hero)
    this.recordTangMonk = this.fields(setting('recordKillValueHeroIdTangMonk'))
    this.countsKills =
      this.recordTangMonk ||
      this.getIsHavaMonkeyKing() ||
      this.getIsHavaAnubis() ||
      this.getIsHaveDemonHunter() ||
      this.getIsHavaBoxing()
    this.artilleryExp.reset(this.getBattleHeroBySkillEffect(EffectType.artillery))
  }

  /** A hero that turns into another brings that one along, as strong as itself. */
  private addWhatItBecomes({ heroID, level, attr, superSkills }: HeroSetup): void {
    const hero = this.getBattleHeroByID(heroID)
    const becomes = hero?.skillEffectMapGroup.get(EffectType.turnsIntoHero)?.[0].p1
    if (!becomes || this.getBattleHeroByID(becomes)) return
    hero.becomes = this.addHero(this.m_heroExtList, {
      heroID: becomes,
      level,
      superSkills,
      attr: attr ?? hero.voItemHero.heroData.baseAttr,
    })
    if (hero.becomes) hero.becomes.bringer = hero
  }

  private addHero(list: VOBattleHero[], setup: HeroSetup): VOBattleHero | undefined {
    const heroData = ItemHeroTableData.getData(setup.heroID)
    if (!heroData) {
      LogUtils.error('A hero without a row stays out of the battle:', setup.heroID)
      return undefined
    }
    const hero = new VOBattleHero(setup, heroData, this.camp, this.homeaway)
    list.push(hero)
    this.setHeroWeaponData(hero, setup.weapon)
    hero.resetSkills()
    return hero
  }

  setHeroWeaponData(hero: VOBattleHero, weapon: HeroSetup['weapon']): void {
    if (!weapon && VOPveControl.getInstance().netMod !== NetMod.offline) return
    const weapons = VOPveHeroWeaponControl.getInstance()
    weapons.setHeroWeaponMapByWeaponIDAndLevel(weapon?.id ?? -1, weapon?.level ?? -1, hero)
    const limits = BattleHeroLevelMaxTableData.getData(hero.heroID)?.upperLimit
    hero.levelMax = limits?.[hero.heroTrainLevel - 1] ?? hero.levelMax
  }

  /** Takes all its markers off the board. */
  removeMarkers(): void {
    const lists = [
      this.m_heroBerserkerPositionList,
      this.m_heroVampirerPositionList,
      this.m_heroLichKingPositionList,
      this.m_heroKingsPositionList,
      this.m_heroMeteorList,
      this.m_heroGourdList,
    ]
    for (const list of lists) for (const marker of list.splice(0)) marker.remove()
    this.runePos?.remove()
    this.runePos = undefined
  }

  // --- energy ---

  setSP(value: number): void {
    this.sp = Math.max(0, value)
  }

  /** Sets the energy; `addPlayerSP` is for whoever only knows the change. */
  spChange(sp: number, change: number, reason: number, kind = 0): void {
    PveActionControl.getInstance().spChange(this.camp, sp, change, reason, kind)
  }

  /** Pays for a hero's next level. Its towers are the caller's to raise. */
  levelUp(heroId: number): void {
    const hero = this.getBattleHeroByID(heroId)
    if (!hero) return
    const cost = hero.sp_cost
    hero.setLevel(hero.level + 1)
    VOPveControl.getInstance().addPlayerSP(-cost, this.camp, SpReason.levelUp)
  }

  autoLevelUpChange(isOn: boolean): void {
    if (this.autoLevelUp === isOn) return
    this.autoLevelUp = isOn
    sendEffects(this.camp, effectRecord('autoLevelUp', this.homeaway, Number(isOn)))
    hud.setSpUI()
  }

  /** Whatever can be tapped on the field gives once a wave. */
  takeGift(): boolean {
    const wave = PveWaveControl.getInstance().getWave() + 1
    const isDue = wave > this.giftWave
    this.giftWave = wave
    if (isDue) sendEffects(this.camp, effectRecord('giftWave', wave))
    return isDue
  }

  // --- heroes ---

  getBattleHeroByID(heroId: number): VOBattleHero | undefined {
    return withId(this.m_heroList, heroId) ?? withId(this.m_heroExtList, heroId)
  }

  /** Its place in the deck; -1 if it has none. */
  getHeroIndexByID(heroId: number): number {
    return this.m_heroList.findIndex(hero => hero.heroID === heroId)
  }

  /** The first of the deck that carries the effect type. */
  getBattleHeroBySkillEffect(type: number): VOBattleHero | undefined {
    return this.m_heroList.find(hero => hero.skillEffectMapGroup.has(type))
  }

  getIsHavaMonkeyKing(): boolean {
    return this.fields(setting('recordKillValueHeroId'))
  }

  getIsHavaAnubis(): boolean {
    return this.fields(setting('recordKillValueHeroIdAnubis'))
  }

  getIsHavaBoxing(): boolean {
    return this.fields(setting('recordKillValueHeroIdBoxing'))
  }

  getIsHaveDemonHunter(): boolean {
    return this.m_heroList.some(hero => hero.heroIconFunctionID === DEMON_HUNTER_ICON)
  }

  getIsHavaVampire(): boolean {
    return !!this.getBattleHeroBySkillEffect(EffectType.vampireSquares)
  }

  private fields(heroId: number): boolean {
    return !!withId(this.m_heroList, heroId)
  }

  // --- what its robot asks ---

  /**
   * The place of its present delays in the lists of its row. A priority key is the summon cost from which on the delays at
   * the same place count.
   */
  getPriorityKeyIndex(): number {
    return Math.max(0, this.aiConfig?.priorityKeyVec.findLastIndex(key => key <= this.random_sp) ?? 0)
  }

  getAILevelupHero(): VOBattleHero | undefined {
    return heroToLevelUp(this)
  }

  // --- the generators of hero families; they go by the side, which both clients name alike ---

  resetMonKeyKingSeed(): void {
    this.monkeyKingSeed = seedAt(20 + this.homeaway)
  }

  resetGuanYuSeed(): void {
    this.guanYuSeed = seedAt(30 + this.homeaway)
  }

  resetMeteorSeed(sum: number): void {
    this.meteorSeed = seedAt(40 + this.homeaway + sum)
  }

  resetYinYangSeed(sum: number): void {
    this.yinYangSeed = seedAt(50 + this.homeaway + sum)
  }

  resetMagicPillSeed(sum: number): void {
    let levels = sum
    for (const { voRole } of PveTowerControl.getInstance().getTowerDic().list)
      levels += voRole.mixData.level * (voRole.skillEffectMap.has(EffectType.magicPill) ? 2 : 1)
    this.magicPillSeed = seedAt(levels || EMPTY_FIELD_SUM)
  }
}

const seedAt = (index: number): RandomSeed =>
  VORandomSeedControl.getInstance().getSeedObjectByIndex(index % SEEDS.count)

function withId(heroes: readonly VOBattleHero[], heroId: number): VOBattleHero | undefined {
  for (let i = 0; i < heroes.length; i++) if (heroes[i].heroID === heroId) return heroes[i]
  return undefined
}
