import { FIGHT_RULES, FightType } from '@/modules/battle/base/fightTypes'
import { Camp, NetMod, opposite, Side } from '@/modules/battle/base/kinds'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import type { PTCL_S_Role_Fight_Reconnect } from '@/modules/protocol/login'
import {
  type PTCL_S_Match_Result,
  type PTCL_T_MatchExtraData,
  PTCL_T_MatchRole,
} from '@/modules/protocol/match'
import type { PTCL_T_GemIndexData } from '@/modules/protocol/records'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import type { VOChampionshipRankItem } from './VOChampionshipRankItem'

const OF_ACTIVITIES: readonly number[] = [
  FightType.randomArena,
  FightType.goldLeague,
  FightType.cooperationActivity,
  FightType.copyArena,
  FightType.limitChallenge,
  FightType.winStreak,
]
const WITH_GEMS: readonly number[] = [
  FightType.ladder,
  FightType.cooperation,
  FightType.roomDuel,
  FightType.cooperationActivity,
  FightType.limitChallenge,
  FightType.unionWarBoss,
  FightType.kingsLeague,
  FightType.huntingRace,
  FightType.braveTrials,
  FightType.chapterGate,
  FightType.duelMatch,
  FightType.godVsDemon,
]
const WITH_COOPERATION_VIP: readonly number[] = [FightType.cooperation, FightType.cooperationActivity]
const WITH_FIGHT_SPEED: readonly number[] = [
  FightType.ladder,
  FightType.roomDuel,
  FightType.kingsLeague,
  FightType.foreverResound,
]

/** Five heroes, and all that they wear. */
export type Team = Pick<PTCL_T_MatchRole, 'heros' | 'gems' | 'pveFunctions' | 'trainerData' | 'finalRunes'>

type Extras = PTCL_T_MatchExtraData
type Extra<Name extends keyof Extras> = Extras[Name] extends HashMap<number, infer Entry> ? Entry : never

/** What the player is told when a mode's data lack their entry, and when there are none. */
const LACKS = {
  sociatyWarBattle: ['联盟战 没有0主键', '联盟战 匹配没有数据'],
  bossRewardOrderData: ['悬赏令 没有0主键', '悬赏令 匹配没有数据'],
  godDemonData: ['神魔大战 没有0主键', '神魔大战 匹配没有数据'],
  duelMatchData: ['宿命对决 没有0主键', '宿命对决 匹配没有数据'],
  mysticRealmData: ['大秘境 没有0主键', '大秘境  匹配没有数据'],
} as const

interface Kept {
  match: PTCL_S_Match_Result | undefined
  isReconnect: boolean
  championship: VOChampionshipRankItem[]
}

const nothingKept = (): Kept => ({ match: undefined, isReconnect: false, championship: [] })
const isMe = (roleId: Int64): boolean => MeControl.getInstance().isMe(roleId)

/**
 * What the server has settled for the current battle, from the match until the battle is torn down. Camp 1 is this
 * client's player; sides are what both clients and the server agree on. Without a match the player is at home.
 */
export class VOGameMatchControl {
  static readonly getInstance = single(() => new VOGameMatchControl())

  /** Of a robot battle that is to be restored. */
  m_rebotFightScene: PTCL_T_SceneInfo | undefined
  /** The team that a camp fields in this round of a match with several arrays. Those matches put themselves here. */
  teamOfRound = (_camp: number): Team | undefined => undefined

  private readonly kept = perRole(nothingKept)

  updata(match: PTCL_S_Match_Result): void {
    Object.assign(this.kept, nothingKept(), { match })
  }

  updataByReconnect(message: PTCL_S_Role_Fight_Reconnect): void {
    this.updata(message)
    this.kept.isReconnect = true
    if (message.fightModule !== NetMod.robot) return
    const [scene] = message.robotFightScene.values
    if (scene) this.m_rebotFightScene = scene
    else LogUtils.error('A robot battle is to be restored, but no scene came with it')
  }

  destroy(): void {
    Object.assign(this.kept, nothingKept())
  }

  // --- the record ---

  getMatchData(): PTCL_S_Match_Result | undefined {
    return this.kept.match
  }

  get isReconnectBattle(): boolean {
    return this.kept.isReconnect
  }

  getMatchNetMod(): number {
    return this.kept.match?.fightModule ?? NetMod.offline
  }

  getMatchParams(): readonly number[] {
    return this.kept.match?.params ?? []
  }

  getActivityID(): number {
    if (!OF_ACTIVITIES.includes(this.fightType)) return 0
    const [id] = this.getMatchParams()
    if (id === undefined) LogUtils.error('Error:服务器返回匹配参数为空')
    return id ?? 0
  }

  isMoreBattleArray(): boolean {
    return !!this.kept.match?.arrayGroup
  }

  // --- sides and camps ---

  getHomeAway(): number {
    return this.kept.match?.roleIdentity ?? Side.home
  }

  getCampByHomeAway(side: number): number {
    return side === this.getHomeAway() ? Camp.own : Camp.other
  }

  getHomeAwayByCamp(camp: number): number {
    return camp === Camp.own ? this.getHomeAway() : opposite(this.getHomeAway())
  }

  getAnotherCamp(camp: number): number {
    return opposite(camp)
  }

  /** Zero where nobody plays. */
  getRoleIDByHomeaway(side: number): Int64 {
    return this.getRoleMap().keys.find(id => this.getHomeawayByRoleID(id) === side) ?? new Int64()
  }

  getHomeawayByRoleID(roleId: Int64): number {
    return this.getHomeAwayByCamp(isMe(roleId) ? Camp.own : Camp.other)
  }

  // --- players ---

  getRoleMap(): HashMap<Int64, PTCL_T_MatchRole> {
    return this.kept.match?.matchRoles ?? new HashMap()
  }

  /** Without a rival or a partner. */
  get isAlone(): boolean {
    return this.getRoleMap().size === 1
  }

  getRoleInfo(camp: number): PTCL_T_MatchRole | undefined {
    return this.getRoleMap().getObj(this.getRoleIDByHomeaway(this.getHomeAwayByCamp(camp)))
  }

  /** The same, but an empty record where nobody plays. */
  getRoleAbstract(camp: number): PTCL_T_MatchRole {
    return this.getRoleInfo(camp) ?? new PTCL_T_MatchRole()
  }

  getTeamByCamp(camp: number): Team | undefined {
    return this.isMoreBattleArray() ? this.teamOfRound(camp) : this.getRoleInfo(camp)
  }

  getHeroMapByCamp(camp: number): PTCL_T_MatchRole['heros'] | undefined {
    const heros = this.getTeamByCamp(camp)?.heros
    if (!heros) LogUtils.error('Error:heroAbstractMap 为null')
    return heros
  }

  getStoneMapByCamp(camp: number): PTCL_T_GemIndexData | undefined {
    return WITH_GEMS.includes(this.fightType) ? this.getTeamByCamp(camp)?.gems.values[0] : undefined
  }

  // --- what only some modes have ---

  getCooperationVipData(): number {
    return this.anyHas(WITH_COOPERATION_VIP, usesVip)
  }

  getOtherCooperationVipData(): number {
    return this.anyHas(WITH_COOPERATION_VIP, (extras, roleId) => !isMe(roleId) && usesVip(extras))
  }

  getBattleFightSpeed(): number {
    return this.anyHas(WITH_FIGHT_SPEED, ({ duleData }) => duleData.getObj(0)?.fightspeed === 1)
  }

  getBattleFightIsQuicken(): number {
    return this.getBattleFightSpeed() || this.getCooperationVipData()
  }

  getNewYearCooperationData(): Extra<'cooperationData'> | undefined {
    if (this.fightType !== FightType.cooperationActivity) return undefined
    for (const { cooperationData } of this.extraData.values) {
      if (cooperationData.containsKey(0)) return cooperationData.getObj(0)
      LogUtils.error('The co-op data of a role lack their entry')
    }
    LogUtils.error('The match has no co-op data')
    return undefined
  }

  getUnionBossData(): Extra<'sociatyWarBattle'> | undefined {
    return this.bossData('sociatyWarBattle')
  }

  getRewardBossData(): Extra<'bossRewardOrderData'> | undefined {
    return this.bossData('bossRewardOrderData')
  }

  getGodVsDemonData(camp: number): Extra<'godDemonData'> | undefined {
    return this.extraOf(this.getHomeAwayByCamp(camp), 'godDemonData', this.fightType === FightType.godVsDemon)
  }

  getDuelMatchData(): Extra<'duelMatchData'> | undefined {
    return this.getDuelMatchFigthValue(this.getCampByHomeAway(Side.home))
  }

  getDuelMatchFigthValue(camp: number): Extra<'duelMatchData'> | undefined {
    return this.extraOf(this.getHomeAwayByCamp(camp), 'duelMatchData', this.fightType === FightType.duelMatch)
  }

  getMythicPlusKeyData(camp: number): Extra<'mysticRealmData'> | undefined {
    return this.extraOf(this.getHomeAwayByCamp(camp), 'mysticRealmData', true)
  }

  getChampionshipRankListData(): readonly VOChampionshipRankItem[] | undefined {
    const { kept } = this
    if (this.fightType !== FightType.cooperation) return undefined
    if (kept.championship.length) return kept.championship
    const list = this.extraData.getObj(MeControl.getInstance().voRole.roleId)?.champiomshipMatchData.getObj(0)
    if (!list) LogUtils.info('The match has no championship list')
    else
      kept.championship = list.rankVec.map((row, at) => ({
        fight_data: row,
        rank: at + 1,
        me: isMe(row.roleid),
      }))
    return kept.championship
  }

  private get fightType(): number {
    return this.kept.match?.fightType ?? 0
  }

  private get extraData(): HashMap<Int64, Extras> {
    return this.kept.match?.extraData ?? new HashMap()
  }

  private anyHas(fightTypes: readonly number[], holds: (extras: Extras, roleId: Int64) => boolean): number {
    if (this.getMatchNetMod() === NetMod.offline || !fightTypes.includes(this.fightType)) return 0
    const { keys, values } = this.extraData
    return Number(values.some((extras, at) => holds(extras, keys[at])))
  }

  /** The boss is that of the home side. */
  private bossData<Name extends 'sociatyWarBattle' | 'bossRewardOrderData'>(name: Name) {
    const entry = this.extraOf(Side.home, name, !!FIGHT_RULES[this.fightType]?.isUnionBoss)
    if (!entry) LogUtils.error(LACKS[name][1], this.extraData)
    return entry
  }

  private extraOf<Name extends keyof typeof LACKS>(side: number, name: Name, isOfMode: boolean) {
    const [noEntry, noData] = LACKS[name]
    const extras = isOfMode ? this.extraData.getObj(this.getRoleIDByHomeaway(side)) : undefined
    const entry = extras?.[name].getObj(0) as Extra<Name> | undefined
    if (extras && !entry) hint(noEntry)
    if (!entry) hint(noData)
    return entry
  }
}

const usesVip = ({ cooperationVipData }: Extras): boolean => cooperationVipData.getObj(0)?.isUse === 1
