import { type CurrentBattle, game } from '@/modules/utils/game'
import { settingText } from '@/modules/utils/setting'
import { CSVPveBattleData } from '@/staticdata/monsters'
import { CSVRoguelikeBattleData, type PveCampaignTableData } from '@/staticdata/pve'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { AIPlayerControl } from '../ai/AIPlayerControl'
import type { BattleSetup, HeroSetup } from '../BattleSetup'
import { FIGHT_RULES, type FightRules, FightType } from '../fightTypes'
import { CAMPS, Camp, NetMod, opposite, Side, SpReason } from '../kinds'
import { PveActionControl } from '../PveActionControl'
import { SUMMON_COST } from '../rules'
import { hud } from '../seams/hud'
import { outside } from '../seams/outside'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOBattleHero } from './VOBattleHero'
import { VOBattlePlayer } from './VOBattlePlayer'
import { VOPveBattleEnterInfo } from './VOPveBattleEnterInfo'

/** The robot configurations that stand ready for the two camps, should nobody else play them. */
const STANDBY_ROBOT = { [Camp.own]: 999, [Camp.other]: 1 }

/** What kind of battle runs, and who plays it. */
export class VOPveControl {
  static readonly getInstance = single(() => new VOPveControl())

  /** Of the battle that runs, or ran last. */
  setup!: BattleSetup
  /** It is being entered again, and its scene has not come yet: until then none is kept in that one's place. */
  isReconnectBattle = false
  /** The fight pattern. */
  gameMod = 0
  netMod: number = NetMod.offline
  /** In seconds of the server's time. */
  endTime = 0
  m_playerInfoMe = new VOBattlePlayer()
  m_playerInfoOther = new VOBattlePlayer()
  /** A monster has come through. Partners also lose their lives at the end of a battle that they have won. */
  wasReached = false
  m_campaignId = -1
  m_campaignType = 1
  /** The player's settings: 1 hides damage numbers, 1 leaves out effects that may be missed. */
  damageTypeShow = 0
  weakenTypeEffect = 0
  readonly m_voPveBattleEnterInfo = new VOPveBattleEnterInfo()

  private fightType = 0
  private rules: FightRules | undefined
  private homeaway: number = Side.home

  /** The fight type. */
  get typeMod(): number {
    return this.fightType
  }
  set typeMod(fightType: number) {
    this.fightType = fightType
    this.rules = FIGHT_RULES[fightType]
  }

  /** Takes over what the match has settled. */
  setMatch(setup: BattleSetup): void {
    this.setup = setup
    this.typeMod = setup.fightType
    this.gameMod = setup.fightPattern
    this.netMod = setup.netMod
    this.homeaway = setup.homeaway
    this.isReconnectBattle = setup.isReconnect ?? false
    game.battle = () => this.describe()
  }

  resetVOPveBattleEnterInfo(campaign: PveCampaignTableData, gate: number, isElite: boolean): void {
    const info = this.m_voPveBattleEnterInfo
    info.m_chapterId = campaign.chapter
    info.m_campaignId = this.m_campaignId = campaign.id
    info.m_gate = gate
    info.m_isElite = isElite
    info.m_pveCampaignTableData = campaign
    info.m_csvPveBattleData = CSVPveBattleData.getData(campaign.pveDataID)
    info.m_csvRoguelikeBattleData = undefined
    this.m_campaignType = campaign.campaignType
    LogUtils.info('出怪脚本：', info.m_csvPveBattleData?.pveXmlId)
  }

  /** Waves and map stand in the battle row of the same id. */
  resetRoguelikeEnterInfo(fightID: number): void {
    const info = this.m_voPveBattleEnterInfo
    info.m_csvRoguelikeBattleData = CSVRoguelikeBattleData.getData(fightID)
    info.m_csvPveBattleData = CSVPveBattleData.getData(fightID)
  }

  /** Makes both players anew: ask for them when they are needed, and keep none beyond a round. */
  resetPlayerInfo(players = this.setup.players): void {
    const extraHeroes = [...(this.setup.guide?.extraHeroes ?? []), ...configuredHeroes()]
    const robots = AIPlayerControl.getInstance()
    this.removeMarkers()
    this.wasReached = false
    this.m_playerInfoMe = new VOBattlePlayer()
    this.m_playerInfoOther = new VOBattlePlayer()
    for (const camp of CAMPS) {
      const player = this.getPlayerInfoByCamp(camp)
      const role = players[camp - 1]
      if (camp === Camp.other && this.isFirstGuideLevel()) player.reset(camp, { ...role, heroes: [] }, [])
      else player.reset(camp, role, extraHeroes)
      robots.addAIPlayer(player, role.aiid ?? STANDBY_ROBOT[camp])
      robots.setAIActive(camp, role.aiid !== undefined && this.netMod === NetMod.robot)
    }
    this.updateCooperationMapSkin()
    this.resetMonKeyKingSeed()
    PveActionControl.getInstance().setRoleMonsterInfo()
    this.damageTypeShow = this.setup.damageType ?? 0
    this.weakenTypeEffect = this.setup.weakenEffect ?? 0
  }

  removeMarkers(): void {
    for (const camp of CAMPS) this.getPlayerInfoByCamp(camp).removeMarkers()
  }

  /** Partners share one map: both see the home side's. */
  updateCooperationMapSkin(): void {
    if (!this.isCooperationMod()) return
    const { mapSkinID } = this.getPlayerInfoByCamp(this.getCampByHomeAway(Side.home))
    this.m_playerInfoMe.mapSkinID = this.m_playerInfoOther.mapSkinID = mapSkinID
  }

  // --- camps and sides ---

  getHomeAway(): number {
    return this.homeaway
  }

  getCampByHomeAway(homeaway: number): number {
    return homeaway === this.homeaway ? Camp.own : Camp.other
  }

  getHomeAwayByCamp(camp: number): number {
    return camp === Camp.own ? this.homeaway : opposite(this.homeaway)
  }

  /** In decimal digits. */
  getRoleIDByCamp(camp: number): string {
    return this.getPlayerInfoByCamp(camp).roleInfo.roleID
  }

  getPlayerInfoByCamp(camp: number): VOBattlePlayer {
    return camp === Camp.own ? this.m_playerInfoMe : this.m_playerInfoOther
  }

  /** Of equals the home side's, so that both clients name the same. */
  getMaxScorePlayer(): VOBattlePlayer {
    const home = this.getPlayerInfoByCamp(this.getCampByHomeAway(Side.home))
    const away = this.getPlayerInfoByCamp(opposite(home.camp))
    return away.roleInfo.score > home.roleInfo.score ? away : home
  }

  getBattleHeroList(camp: number): readonly VOBattleHero[] {
    return this.getPlayerInfoByCamp(camp).m_heroList
  }

  getBattleAllHeroList(): VOBattleHero[] {
    return [...this.m_playerInfoMe.m_heroList, ...this.m_playerInfoOther.m_heroList]
  }

  getVOBattleHero(camp: number, heroId: number): VOBattleHero | undefined {
    return this.getPlayerInfoByCamp(camp).getBattleHeroByID(heroId)
  }

  // --- energy and lives ---

  /** All that a camp gains or spends, with its reason (`SpReason`). */
  addPlayerSP(amount: number, camp: number, reason: number, kind = 0): void {
    const { sp } = this.getPlayerInfoByCamp(camp)
    PveActionControl.getInstance().spChange(camp, sp + amount, amount, reason, kind)
  }

  /** The camp pays for a summon, and the next one costs more. */
  randomTowerRefreshVO(camp: number): void {
    const player = this.getPlayerInfoByCamp(camp)
    const cost = player.random_sp_real
    player.random_sp += SUMMON_COST.step
    this.addPlayerSP(-cost, camp, SpReason.summon)
    hud.setSpUI()
  }

  setPlayerBlood(hp: number, camp: number): void {
    const player = this.getPlayerInfoByCamp(camp)
    const isSame = player.hp === hp
    player.hp = hp
    outside.startGuide()
    // Who comes back is told the lives that they had.
    if (isSame) return
    const effects = PveSkillEffectControl.getInstance()
    if (this.isOneLineTypeMod()) effects.checkByVOTrainerAll(EffectType.trainerEnergyByPieces, undefined)
    else effects.checkByVOTrainerAndCamp(camp, EffectType.trainerEnergyByPieces, undefined)
  }

  /** Makes the generators of all five hero families anew, for both camps. */
  resetMonKeyKingSeed(sum = 0): void {
    for (const camp of CAMPS) {
      const player = this.getPlayerInfoByCamp(camp)
      player.resetMonKeyKingSeed()
      player.resetGuanYuSeed()
      player.resetMeteorSeed(sum)
      player.resetYinYangSeed(sum)
      player.resetMagicPillSeed(sum)
    }
  }

  /** Whether a hero fights who grows by the kills of its camp. */
  isRecordKillValue(): boolean {
    return this.m_playerInfoMe.countsKills || this.m_playerInfoOther.countsKills
  }

  // --- kinds of battle ---

  /** One player against another. */
  isBattleMod(): boolean {
    return this.rules?.mode === 'versus'
  }

  isCooperationMod(): boolean {
    return this.rules?.mode === 'cooperation'
  }

  isGuideMod(): boolean {
    return this.rules?.mode === 'guide'
  }

  isRoguelikeMod(): boolean {
    return this.rules?.mode === 'roguelike'
  }

  /** All monsters are everybody's enemies. */
  isOneLineTypeMod(): boolean {
    return this.isCooperationMod() || this.isRoguelikeMod()
  }

  isUnionBoss(): boolean {
    return this.rules?.isUnionBoss ?? false
  }

  isRace(): boolean {
    return this.rules?.isRace ?? false
  }

  isKingsLeague(): boolean {
    return this.fightType === FightType.kingsLeague
  }

  isHuntingRace(): boolean {
    return this.fightType === FightType.huntingRace
  }

  isDuelMatchMod(): boolean {
    return this.fightType === FightType.duelMatch
  }

  isGodVsDemon(): boolean {
    return this.fightType === FightType.godVsDemon
  }

  isMythicPlus(): boolean {
    return this.fightType === FightType.mythicPlus
  }

  isRoreverResound(): boolean {
    return this.fightType === FightType.foreverResound
  }

  isFirstGuideLevel(): boolean {
    return this.setup.guide?.isFirstLevel ?? false
  }

  /** The battle as the lookups of tables see it. */
  private describe(): CurrentBattle {
    return {
      netMod: this.netMod,
      typeMod: this.typeMod,
      isBattleMod: this.isBattleMod(),
      isGuideMod: this.isGuideMod(),
      isGodVsDemon: this.isGodVsDemon(),
      isCooperationMod: this.isCooperationMod(),
      isUnionBoss: this.isUnionBoss(),
      isHuntingRace: this.isHuntingRace(),
      isDuelMatchMod: this.isDuelMatchMod(),
      isMythicPlus: this.isMythicPlus(),
      isRoguelikeMod: this.isRoguelikeMod(),
      isKingsLeague: this.isKingsLeague(),
      isRoreverResound: this.isRoreverResound(),
      superSkills: (camp, heroId) => this.getVOBattleHero(camp, heroId)?.m_voSuperSkill,
    }
  }
}

/** Those that both camps have besides their decks, in every battle. */
function configuredHeroes(): HeroSetup[] {
  const pairs = settingText('battle_ext_tower_id_array').split('-')
  return pairs
    .map(pair => pair.split(','))
    .filter(parts => parts.length === 2)
    .map(([heroID, level]) => ({ heroID: Number(heroID), level: Number(level) }))
}
