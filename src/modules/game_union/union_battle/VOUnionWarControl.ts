import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import { FightType } from '@/modules/battle/base/fightTypes'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { confirmed, isRefused, rewarded } from '@/modules/panels/replies'
import { Enum_ErrorCode_Sociaty } from '@/modules/protocol/data/enum/errors'
import { RecieveMatch } from '@/modules/protocol/match'
import {
  type PTCL_S_Sociaty_War_RoleGetRoomPlayerDamageRank as DamageRank,
  type PTCL_S_Sociaty_RoleGetWarPrizeData,
  type PTCL_S_Sociaty_War_RoleGetBossData,
  type PTCL_S_Sociaty_War_RoleGetData,
  type PTCL_S_Sociaty_War_RoleGetGradeSociatyRank,
  type PTCL_S_Sociaty_War_RoleGetTaskData,
  type PTCL_T_Sociaty_War_Boss,
  type PTCL_T_Sociaty_War_BossFightLog,
  type PTCL_T_Sociaty_WarPlayer,
  RecieveSociaty,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { SociatyWarTaskTableDataUtils } from '@/modules/utils/guild'
import { setting } from '@/modules/utils/setting'
import { SociatyWarTableData } from '@/staticdata/guild'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { unlessRefused } from '../refusals'
import { perGuild } from '../vo/perGuild'
import { VOUnionControl } from '../vo/VOUnionControl'
import { VoUnionBorrowHeroOutControl } from '../vo/VoUnionBorrowHeroOutControl'
import { WAR_WORDS, WarRefusal, WarStep } from './warKinds'

/** The last reply of each kind. */
interface WarData {
  unionWarRoleData?: PTCL_S_Sociaty_War_RoleGetData
  unionWarRoleGetBossData?: PTCL_S_Sociaty_War_RoleGetBossData
  fightLogs?: readonly PTCL_T_Sociaty_War_BossFightLog[]
  sociatyWarPlayerDamageRank?: DamageRank
  sociatyWarRoomPlayerDamageRank?: DamageRank
  sociatyWarRoleGetGradeRank?: PTCL_S_Sociaty_War_RoleGetGradeSociatyRank
  sociatyWarRoleGetTaskData?: PTCL_S_Sociaty_War_RoleGetTaskData
  roleGetWarPrizeData?: PTCL_S_Sociaty_RoleGetWarPrizeData
  unionRoleGetSociatyWarPlayer?: readonly PTCL_T_Sociaty_WarPlayer[]
}

export const mostBattles = (): number => setting('sociaty_war_residue_challenge_value')
export const mostResets = (): number => setting('sociaty_war_reset_battle_max_num')

/** What the server has told of the guild's war. It loads with the war's pages, and handles their replies. */
export class VOUnionWarControl extends Dispatcher<'WAR_CHANGE' | 'WAR_PRIZE_TAKEN'> {
  static readonly getInstance = single(() => new VOUnionWarControl().takeReplies())

  private readonly held = perGuild(() => ({ data: {} as WarData }))

  get data(): Readonly<WarData> {
    return this.held.data
  }

  /** The bosses and the squads follow. */
  requestC_Sociaty_War_RoleGetData(): void {
    SendSociaty.__cs__p_sociaty_war_rolegetdata({})
  }

  get bosses(): readonly PTCL_T_Sociaty_War_Boss[] {
    return this.data.unionWarRoleGetBossData?.bossData.values ?? []
  }

  /** The guild's place in its tier; 0 before it has a score. */
  get gradeRank(): number {
    const war = this.data.unionWarRoleData
    return war?.warSocity.warScore ? war.gradeRank : 0
  }

  get battlesLeft(): number {
    return mostBattles() - (this.data.unionWarRoleData?.bossBattleNum ?? 0)
  }

  get resetsLeft(): number {
    return mostResets() - (this.data.unionWarRoleData?.battleResetNum ?? 0)
  }

  /** New battles are of use only while a boss stands. */
  get wantsReset(): boolean {
    const canFight = this.isFighting && this.bosses.some(({ bossHP }) => bossHP.toNumber())
    return canFight && this.battlesLeft <= 0 && this.resetsLeft > 0
  }

  /** Of the next war, in UTC seconds. */
  get nextFightTime(): number | undefined {
    const row = SociatyWarTableData.getData(this.data.unionWarRoleData?.warID ?? 0)
    return row && TimeUtils.getTimeByStrangeTime(row.noticeTime) / 1000
  }

  /** The way to the bosses, and to the prizes for them, is open to the player. */
  get isFighting(): boolean {
    const war = this.data.unionWarRoleData
    return war?.warStep === WarStep.fight && !war.isForbid
  }

  /** Nobody can fight yet, but the new bosses may be in view already, on a page that was left open. */
  private get isToCome(): boolean {
    return this.data.unionWarRoleData?.warStep === WarStep.gather
  }

  /** The player can fight in this war no more. */
  get isOver(): boolean {
    return !this.isFighting && !this.isToCome
  }

  /** Why the player may not fight now. */
  get whyBarred(): WordKey | undefined {
    const war = this.data.unionWarRoleData
    if (war && war.warStep !== WarStep.fight) return 'txt_union_war_no_fight'
    if (war?.isForbid) return 'txt_union_war_number_blocked'
    return war?.isPartake ? undefined : 'txt_union_war_no_entry'
  }

  /** Why the player can begin no battle. */
  get whyNoBattle(): WordKey | undefined {
    if (this.whyBarred || this.battlesLeft > 0) return this.whyBarred
    return this.resetsLeft > 0 ? 'union_war_no_battles' : 'union_war_done'
  }

  get whyNoReset(): WordKey | undefined {
    return this.whyBarred ?? (this.resetsLeft > 0 ? undefined : 'txt_union_war_no_reset')
  }

  /** No battle of this war is left to the player. */
  get isPlayedOut(): boolean {
    return !this.isToCome && !!this.whyNoBattle && !!this.whyNoReset
  }

  unionWarBossBeatRewardRedPoint(): boolean {
    const { unionWarRoleGetBossData: bosses, sociatyWarRoleGetTaskData: tasks } = this.data
    return tasks ? this.killPrizes.length > 0 : !!bosses?.haveTaskPrize
  }

  private get killPrizes(): Drop[] {
    const tasks = this.data.sociatyWarRoleGetTaskData
    if (!tasks) return []
    return SociatyWarTaskTableDataUtils.getAllVec().flatMap(({ id, condBossDeathNum, prize }) =>
      condBossDeathNum <= tasks.bossDeathNum && !tasks.taskData.tasks.containsKey(id) ? prize : [],
    )
  }

  /** What can be claimed on the page of the bosses. */
  get duePrizes(): Drop[] {
    return this.isFighting ? [...this.killPrizes, ...VoUnionBorrowHeroOutControl.getInstance().duePrizes] : []
  }

  /** On the way to the bosses: for those that have fallen, or for the hero that the player has lent. */
  get hasPrizes(): boolean {
    return (
      this.isFighting &&
      (this.unionWarBossBeatRewardRedPoint() || VoUnionBorrowHeroOutControl.getInstance().m_isRewardPrize)
    )
  }

  /** Also to forget a reply: `{ fightLogs: undefined }`. */
  keep(news: WarData): void {
    Object.assign(this.held.data, news)
    this.event('WAR_CHANGE')
  }

  private takeReplies(): this {
    roomHooks.modes[FightType.unionWarBoss] = {
      refusals: WAR_WORDS,
      isPlayable: () => this.battlesLeft > 0 || this.resetsLeft > 0,
    }
    const afterRefusedBattle = ({ errorcode }: { errorcode: number }): void => {
      if (errorcode === WarRefusal.bossDead) this.requestC_Sociaty_War_RoleGetData()
    }
    RecieveMatch.handle({
      __sc__p_match_fight: afterRefusedBattle,
      __sc__p_match_duel_fight: afterRefusedBattle,
    })
    RecieveSociaty.handle({
      __sc__p_sociaty_war_rolegetdata: reply => this.receiveWar(reply),
      __sc__p_sociaty_war_rolegetbossdata: confirmed(reply => {
        // Tasks that were fetched earlier may be behind the bosses.
        if (this.data.sociatyWarRoleGetTaskData || reply.haveTaskPrize)
          SendSociaty.__cs__p_sociaty_war_rolegettaskdata({})
        this.keep({ unionWarRoleGetBossData: reply })
      }),
      __sc__p_sociaty_war_rolegetbossfightlog: confirmed(({ logs }) => this.keep({ fightLogs: logs })),
      __sc__p_sociaty_war_roleresetbattle: unlessRefused(
        'sociatyWarRoleResetBattle_error:',
        WAR_WORDS,
        () => {
          const { unionWarRoleData: war, unionWarRoleGetBossData: bosses } = this.data
          const hasBorrowed = !!bosses?.battleArray.borrowHero.size
          hint(hasBorrowed ? 'union_war_reset_hero_home' : 'txt_union_war_reset_successful')
          // On a slow line a second tap would still find no battles left, and use up another reset.
          if (war) Object.assign(war, { bossBattleNum: 0, battleResetNum: war.battleResetNum + 1 })
          this.event('WAR_CHANGE')
          this.requestC_Sociaty_War_RoleGetData()
        },
      ),
      __sc__p_sociaty_war_rolegetsociatyplayerdamagerank: confirmed(reply =>
        this.keep({ sociatyWarPlayerDamageRank: reply }),
      ),
      __sc__p_sociaty_war_rolegetroomplayerdamagerank: confirmed(reply =>
        this.keep({ sociatyWarRoomPlayerDamageRank: reply }),
      ),
      __sc__p_sociaty_war_rolegetgradesociatyrank: confirmed(reply =>
        this.keep({ sociatyWarRoleGetGradeRank: reply }),
      ),
      __sc__p_sociaty_war_rolegettaskdata: confirmed(reply =>
        this.keep({ sociatyWarRoleGetTaskData: reply }),
      ),
      __sc__p_sociaty_war_rolereceivetaskprize: rewarded({
        first: () => SendSociaty.__cs__p_sociaty_war_rolegettaskdata({}),
      }),
      __sc__p_sociaty_war_rolegetsociatywarplayer: confirmed(({ players }) =>
        this.keep({ unionRoleGetSociatyWarPlayer: players }),
      ),
      __sc__p_sociaty_rolegetwarprizedata: confirmed(reply => this.keep({ roleGetWarPrizeData: reply })),
      __sc__p_sociaty_rolereceivewarprize: rewarded({
        refusals: 'rolereceivewarprize_error:',
        first: () => this.prizeTaken(),
      }),
    })
    return this
  }

  private receiveWar(reply: PTCL_S_Sociaty_War_RoleGetData): void {
    if (reply.errorcode === Enum_ErrorCode_Sociaty.ErrorCode_Sociaty_OperLock)
      LogUtils.warn('10009：请求公会战获取数据过于频繁！！！')
    else if (!isRefused(reply, 'PTCL_S_Sociaty_War_RoleGetData_ERROR_')) {
      this.keep({ unionWarRoleData: reply })
      if (reply.warStep !== WarStep.none && reply.isPartake)
        SendSociaty.__cs__p_sociaty_war_rolegetbossdata({})
    }
  }

  private prizeTaken(): void {
    const guilds = VOUnionControl.getInstance()
    if (guilds.ServiceVOSociatyData) guilds.ServiceVOSociatyData.m_canWarPrizeReceive = false
    guilds.event('CHANGE_UNION_DATA')
    this.event('WAR_PRIZE_TAKEN')
    this.keep({ roleGetWarPrizeData: undefined })
    this.requestC_Sociaty_War_RoleGetData()
  }
}
