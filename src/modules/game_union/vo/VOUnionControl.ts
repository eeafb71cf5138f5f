import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { VOChatItem } from '@/modules/chat/vos/VOChatItem'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_S_Sociaty_RoleGetChatData,
  type PTCL_S_Sociaty_RoleJoinSociaty,
  type PTCL_T_Sociaty_ApplyPlayer,
  type PTCL_T_Sociaty_Data,
  type PTCL_T_Sociaty_Invite,
  PTCL_T_Sociaty_PlayerData,
  type PTCL_T_Sociaty_SignInData,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { SociatyJobTableData, SociatyLevelTableData } from '@/staticdata/guild'
import type { Int64 } from '@/utils/Int64'
import { DAY_SECONDS, startOfDay } from '@/utils/localDay'
import { single } from '@/utils/single'
import { EnterType, Job, NO_WAIT, type Right } from '../guildKinds'
import { UnionRequestControl } from '../UnionRequestControl'
import { UnionTabControl } from '../UnionTabControl'
import { VOSociatyData, type VOSociatyPlayer } from './VOSociatyData'
import { entryOfFight, entryOfLine, entryOfLog, type VOUnionChat } from './VOUnionChat'

export const EXIT_CD = 'CD_UNION_EXIT_TIME'
export const SEASON_CD = 'CD_UNION_UNIONSEASONLEFTTIME'
/** Whoever may change a guild could else have all members ask again so often that the server cuts them off. */
const NEWS_MS = 2000
/** The server must be sure to have seen the wait end. */
const EXIT_SLACK = 3

type UnionEvent =
  | 'CHANGE_UNION_DATA'
  /** The membership, or the day's sign-ins. */
  | 'CHANGE_UNION_BASICDATA'
  | 'CHANGE_UNION_RECOMMENDEDLIST'
  | 'CHANGE_UNION_INVITE_LIST'
  | 'CHANGE_UNION_APPLY_LIST'
  | 'CHANGE_UNION_CHAT'
  /** The player has left the guild, or was removed. */
  | 'UNION_LOST'
  /** The server has taken what was sent: its dialog closes. */
  | 'UNION_SAVED'
  | 'UNION_JOINED'
  | 'MEMBER_HANDLED'

/** All that the client knows of guilds. Only the server's messages change it. */
export class VOUnionControl extends Dispatcher<UnionEvent> {
  static readonly getInstance = single(() => new VOUnionControl())

  private readonly role = perRole(() => ({
    membership: new PTCL_T_Sociaty_PlayerData(),
    quietUntil: 0,
    own: undefined as VOSociatyData | undefined,
    found: undefined as VOSociatyData | undefined,
    joined: undefined as VOSociatyData | undefined,
    /** Nothing until the server has been heard. */
    recommended: undefined as VOSociatyData[] | undefined,
    invitations: [] as readonly PTCL_T_Sociaty_Invite[],
    applications: [] as readonly PTCL_T_Sociaty_ApplyPlayer[],
    signIn: undefined as PTCL_T_Sociaty_SignInData | undefined,
    chat: [] as VOUnionChat[],
    isRequestUnionChat: false,
    hasUnread: false,
  }))

  // --- the membership ---

  get sociatySynData(): PTCL_T_Sociaty_PlayerData {
    return this.role.membership
  }

  get isMember(): boolean {
    return this.role.membership.job !== Job.none
  }

  /** An officer has ended the last membership, and its wait runs. */
  get wasRemoved(): boolean {
    return this.role.membership.passiveLeaveSociaty > NO_WAIT
  }

  /** The guild has no other member. */
  get isAlone(): boolean {
    return this.role.own?.members.length === 1
  }

  /** Who has left a guild can neither join nor found one for a while. */
  get isWaiting(): boolean {
    return GameCDControl.getInstance().getLeftSecond(EXIT_CD) > 0
  }

  private isInvitedTo({ sociatyID }: VOSociatyData): boolean {
    return this.invitations.some(invitation => invitation.sociatyID === sociatyID)
  }

  /** It has yet to answer the player's application, and has no other door for them. */
  isAsked(guild: VOSociatyData): boolean {
    const isHeld = guild.enterType === EnterType.examine && this.hasAppliedTo(guild.sociatyID)
    return isHeld && !this.isInvitedTo(guild)
  }

  /** It would refuse the player. Whoever is invited needs no trophies, and no open door. */
  turnsAway(guild: VOSociatyData): boolean {
    const isShut =
      guild.enterType === EnterType.forbid || MeControl.getInstance().voRole.score < guild.enterScore
    return this.isWaiting || guild.isFull || (isShut && !this.isInvitedTo(guild))
  }

  may(right: Right): boolean {
    return !!SociatyJobTableData.getData(this.role.membership.job)?.[right]
  }

  /** Midnights since the guild was founded. */
  get createPassDay(): number {
    const { createTime } = this.role.membership
    const passed = ServerTimeControl.getInstance().serverUtcTime - startOfDay(createTime * 1000, 0)
    return createTime && Math.floor(passed / 1000 / DAY_SECONDS)
  }

  getMedalGainValue(way: number): number {
    return this.role.membership.dayMedals.getObj(way) ?? 0
  }

  getUnionDonateNum(type: number): number {
    return this.role.membership.donate.getObj(type)?.dayNum ?? 0
  }

  /** Today, in the own guild. */
  get canSignIn(): boolean {
    return this.isMember && !this.sociatySynData.daySignInSociatyID
  }

  updateSynData(now: PTCL_T_Sociaty_PlayerData): void {
    const { membership: before, own } = this.role
    const waitEnd = Math.max(now.activeLeaveSociaty, now.passiveLeaveSociaty)
    const left = waitEnd > NO_WAIT ? secondsUntil(waitEnd) : 0
    GameCDControl.getInstance().update(EXIT_CD, left > 0 ? left + EXIT_SLACK : 0)
    this.role.membership = now
    const me = own?.member(MeControl.getInstance().voRole.roleId)
    if (me) me.job = now.job
    if (before.job && now.sociatyID !== before.sociatyID) this.delUnionData()
    const isNews = (['job', 'sociatyID', 'sociatyName', 'sociatyFlag'] as const).some(
      key => now[key] !== before[key],
    )
    // Also at the login: profiles offer their actions by the list of members.
    if (isNews) this.hearNews()
    this.event('CHANGE_UNION_BASICDATA')
  }

  /** However much there is, the guild is only looked at again after a while. */
  hearNews(): void {
    const left = this.role.quietUntil - timer.now
    if (left > 0) timer.once(left, this, this.hearNews)
    else {
      this.role.quietUntil = timer.now + NEWS_MS
      this.refresh()
    }
  }

  /** Asks for the own guild and its chests; without one, for those that would take the player. */
  refresh(): void {
    if (!this.isMember) {
      if (!this.isWaiting) SendSociaty.__cs__p_sociaty_rolegetrecommendsociaty({})
      return
    }
    this.requestServiceUnion()
    SendSociaty.__cs__p_sociaty_rolegetsociatyboxdata({})
    SendSociaty.__cs__p_sociaty_rolegetsociatysignindata({})
  }

  /**
   * A login in the middle of a battle forgets nothing, but what was said meanwhile is fetched when the guild is looked at.
   */
  fetchChatAnew(): void {
    this.role.isRequestUnionChat = false
  }

  // --- the own guild ---

  /** Nothing until it was asked for. */
  get ServiceVOSociatyData(): VOSociatyData | undefined {
    return this.role.own
  }

  get unionMainPlayerOnline(): number {
    return this.role.own?.members.filter(({ isOnline }) => isOnline).length ?? 0
  }

  requestServiceUnion(): void {
    if (this.isMember)
      UnionRequestControl.getInstance().request_C_Sociaty_RoleGetSociatyData(this.role.membership.sociatyID)
  }

  /** A reply that comes after the player has left is not taken. */
  setVOSociatyData(record: PTCL_T_Sociaty_Data, keepsMembers = false): VOSociatyData | undefined {
    if (record.sociatyID !== this.role.membership.sociatyID) return undefined
    this.role.own = (this.role.own ?? new VOSociatyData()).updateServerData(record, keepsMembers)
    if (record.sociatySeasonLeftTime > 0)
      GameCDControl.getInstance().update(SEASON_CD, record.sociatySeasonLeftTime)
    if (!this.role.isRequestUnionChat) SendSociaty.__cs__p_sociaty_rolegetchatdata({})
    this.role.isRequestUnionChat = true
    this.event('CHANGE_UNION_DATA')
    return this.role.own
  }

  private delUnionData(): void {
    const forgotten = {
      own: undefined,
      signIn: undefined,
      chat: [],
      applications: [],
      recommended: undefined,
    }
    Object.assign(this.role, forgotten, { invitations: [], isRequestUnionChat: false, hasUnread: false })
    this.event('UNION_LOST')
    this.event('CHANGE_UNION_DATA')
  }

  /** Puts a member in, or without one takes out who has this id. */
  setMember(roleID: Int64, member?: VOSociatyPlayer): void {
    const { own } = this.role
    if (!own) return
    own.members = [...own.members.filter(each => !each.roleID.equal(roleID)), ...(member ? [member] : [])]
    this.event('CHANGE_UNION_DATA')
  }

  changeUnionPlayerJob(roleID: Int64, job: number): void {
    const member = this.role.own?.member(roleID)
    if (member) member.job = job
    this.event('CHANGE_UNION_DATA')
  }

  get unionSignInData(): PTCL_T_Sociaty_SignInData | undefined {
    return this.role.signIn
  }
  set unionSignInData(data: PTCL_T_Sociaty_SignInData) {
    this.role.signIn = data
    this.event('CHANGE_UNION_BASICDATA')
  }

  /** So much fills the day's chest. */
  get signInGoal(): number {
    return SociatyLevelTableData.getData((this.role.signIn?.currLevel ?? 0) + 1)?.maxSignInExp ?? 0
  }

  get signInChest(): 'claimed' | 'can be claimed' | 'not reached' {
    if (this.sociatySynData.dayReceivePrizeNum) return 'claimed'
    return (this.role.signIn?.currSignInExp ?? -1) >= this.signInGoal ? 'can be claimed' : 'not reached'
  }

  /**
   * The chest that yesterday's sign-ins have filled is no longer there to claim, even before the server tells of today's.
   */
  beginSignInDay(): void {
    const { signIn } = this.role
    if (signIn) this.unionSignInData = Object.assign(signIn, { currSignInExp: 0, signinPlayer: [] })
  }

  // --- other guilds ---

  get recommended(): readonly VOSociatyData[] | undefined {
    return this.role.recommended
  }

  setVecVOSociatySociaty(records: readonly PTCL_T_Sociaty_Data[]): void {
    this.role.recommended = records.map(record => new VOSociatyData().updateServerData(record))
    this.event('CHANGE_UNION_RECOMMENDEDLIST')
  }

  get findUnionData(): VOSociatyData | undefined {
    return this.role.found
  }

  setFindVociatyData(record?: PTCL_T_Sociaty_Data): void {
    this.role.found = record && new VOSociatyData().updateServerData(record)
    this.event('CHANGE_UNION_DATA')
  }

  hasAppliedTo(sociatyID: number): boolean {
    return this.role.membership.appliedTo.includes(sociatyID)
  }

  /** The guild that has just taken the player in; nothing after an application. */
  get voRoleJoinSociaty(): VOSociatyData | undefined {
    return this.role.joined
  }

  setVORoleJoinSociaty({ sociatyData }: PTCL_S_Sociaty_RoleJoinSociaty): void {
    // The membership may come only after this reply.
    const joined = (): VOSociatyData =>
      this.setVOSociatyData(sociatyData) ?? new VOSociatyData().updateServerData(sociatyData)
    this.role.joined = sociatyData.sociatyFlag ? joined() : undefined
    this.event('UNION_JOINED')
    this.event('CHANGE_UNION_DATA')
  }

  // --- invitations and applications ---

  get invitations(): readonly PTCL_T_Sociaty_Invite[] {
    return this.isMember ? [] : this.role.invitations
  }
  set invitations(all: readonly PTCL_T_Sociaty_Invite[]) {
    this.role.invitations = all
    this.event('CHANGE_UNION_INVITE_LIST')
  }

  /** Without an id, all of them. */
  dropInvitation(id?: number): void {
    this.invitations = this.invitations.filter(({ sociatyID }) => id && sociatyID !== id)
  }

  get applications(): readonly PTCL_T_Sociaty_ApplyPlayer[] {
    return this.role.applications
  }
  set applications(all: readonly PTCL_T_Sociaty_ApplyPlayer[]) {
    this.role.applications = all
    this.event('CHANGE_UNION_APPLY_LIST')
  }

  /** A full guild can only let them wait. */
  get unionApplyRedPoint(): boolean {
    return this.may('dispossApplyList') && this.applications.length > 0 && !this.role.own?.isFull
  }

  // --- the chat ---

  get vecUnionChatData(): VOChatItem[] {
    return this.role.chat.map(({ m_voChat }) => m_voChat)
  }

  get unionChatRedPoint(): boolean {
    return this.role.hasUnread
  }

  private get isChatInView(): boolean {
    const tabs = UnionTabControl.getInstance()
    return tabs.isOpenUnionPanel && tabs.m_curSelect === 'chat'
  }

  /** Nobody is called to their own words, such as a call for help from another page, nor to a room that has closed. */
  private get latestLine(): number {
    const { chat } = this.role
    return chat.findLast(({ m_voChat }) => !m_voChat.self && !m_voChat.fightRoomState)?.m_logTime ?? 0
  }

  markChatRead(): void {
    if (this.latestLine > game.clientData(ClientSlot.guildChatSeen))
      game.setClientData(ClientSlot.guildChatSeen, this.latestLine)
    if (!this.role.hasUnread) return
    this.role.hasUnread = false
    this.event('CHANGE_UNION_CHAT')
  }

  /** The history holds whatever has come in the meantime, too. */
  setChat({ chats, logs, fightLogs }: PTCL_S_Sociaty_RoleGetChatData): void {
    const lines = chats.flatMap(record => VOChatItem.of(record) ?? [])
    const entries = [...logs.map(entryOfLog), ...lines.map(entryOfLine), ...fightLogs.map(entryOfFight)]
    this.role.chat = entries.sort((a, b) => a.m_logTime - b.m_logTime)
    this.role.hasUnread = !this.isChatInView && this.latestLine > game.clientData(ClientSlot.guildChatSeen)
    this.event('CHANGE_UNION_CHAT')
  }

  addUnionChat(entry: VOUnionChat): void {
    if (!entry.m_voChat.self) this.role.hasUnread = !this.isChatInView
    this.role.chat.push(entry)
    this.event('CHANGE_UNION_CHAT')
  }

  forgetSender(showID: string): void {
    this.role.chat = this.role.chat.filter(({ m_voChat }) => m_voChat.data.showID !== showID)
    this.event('CHANGE_UNION_CHAT')
  }

  closeRoom(longRoomID: string): void {
    for (const line of this.vecUnionChatData)
      if (line.room && line.chatContent === longRoomID) line.fightRoomState = 1
    if (this.latestLine <= game.clientData(ClientSlot.guildChatSeen)) this.role.hasUnread = false
    this.event('CHANGE_UNION_CHAT')
  }
}
