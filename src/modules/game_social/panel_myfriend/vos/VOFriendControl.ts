import { FreeChoices } from '@/common/net/FreeChoices'
import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_FightRecord_Role } from '@/modules/protocol/fightlog'
import {
  myfriend,
  type PTCL_S_Friend_GetApplyData,
  type PTCL_S_Friend_SynLoginData,
  PTCL_T_Friend_Base,
  SendMyFriend,
} from '@/modules/protocol/myfriend'
import { setting } from '@/modules/utils/setting'
import type { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'

export type VOFriendBaseInfo = PTCL_T_Friend_Base

/** By show id. */
type People = Map<string, VOFriendBaseInfo>

type FriendEvent =
  | 'FRIEND_CHANGE'
  | 'FRIEND_BLACK_LIST_CHANGE'
  | 'FRIEND_SREACH_CHANGE'
  | 'FRIEND_APPLY_LIST_CHANGE'
  | 'FRIEND_RECOMMENDED_LIST'

const peopleOf = ({ values }: HashMap<string, VOFriendBaseInfo>): People =>
  new Map(values.map(one => [one.showID, one]))
const isMe = (showID: string): boolean => showID === MeControl.getInstance().voRole.strId

/** Friends, those who ask to be, and the black list, as the server tells them. */
export class VOFriendControl extends Dispatcher<FriendEvent> {
  static readonly getInstance = single(() => new VOFriendControl())

  private readonly role = perRole(() => ({
    friends: new Map() as People,
    /** Known from the login on; the records come when the list is opened. */
    blocked: new Set<string>(),
    blackList: new Map() as People,
    applications: new Map() as People,
    recommended: new Map() as People,
    found: undefined as VOFriendBaseInfo | undefined,
    appliedTo: new Set<string>(),
    unasked: new Set<string>(),
    isOpen: true,
  }))
  private readonly asking = new FreeChoices<ReadonlySet<string>>(() => this.event('FRIEND_RECOMMENDED_LIST'))
  private readonly answering = new FreeChoices<People>(() => this.event('FRIEND_APPLY_LIST_CHANGE'))
  private readonly opening = new FreeChoices<boolean>(() => this.event('FRIEND_APPLY_LIST_CHANGE'))

  // --- requests; a hook that says no also tells the player why ---

  requestC_Friend_ApplyFriend(showID: string): void {
    const refusal = this.refusalOf(showID)
    if (refusal) hint(refusal, refusal === 'friend_add_score' ? setting(refusal) : '')
    else this.apply(showID)
  }

  /** Accepts an application, or refuses it. */
  answer(showID: string, isWelcome: boolean): void {
    const message = isWelcome ? myfriend.Friend_AgreeApply : myfriend.Friend_DelApply
    this.answering.ask(
      message,
      { showID },
      applications => new Map([...applications].filter(([applicant]) => applicant !== showID)),
    )
  }

  /** Lets others apply, or no longer. */
  switchApplications(): void {
    const isOpen = !this.m_isOpen
    this.opening.ask(myfriend.Friend_SetApplyOpen, { isOpen }, () => isOpen)
  }

  /** For friends whom the game suggests by itself: nobody is told whether it succeeds. */
  applyUnasked(showID: string): void {
    if (this.refusalOf(showID)) return
    this.role.unasked.add(showID)
    this.apply(showID)
  }

  private apply(showID: string): void {
    this.asking.ask(myfriend.Friend_ApplyFriend, { showID }, appliedTo => new Set([...appliedTo, showID]))
  }

  /** Whether this reply is to such an application. */
  wasUnasked(showID: string): boolean {
    return this.role.unasked.delete(showID)
  }

  /** Nobody else finds room until the player parts with a friend. */
  get isFull(): boolean {
    return this.getGoodFriendLength() >= setting('friend_max_friend_list_num')
  }

  /** Why the player can't ask this one. */
  refusalOf(showID: string): WordKey | undefined {
    if (MeControl.getInstance().voRole.score < setting('friend_add_score')) return 'friend_add_score'
    if (this.isFull) return 'friend_add_people_list'
    if (this.getGoodFriendByID(showID)) return 'applyfriend_error_5'
    if (this.isBlocked(showID)) return 'applyfriend_error_6'
    return isMe(showID) ? 'friend_not_add_oneself' : undefined
  }

  requestC_Friend_AddBlackList(showID: string): void {
    if (this.isBlocked(showID)) hint('add_blacklist_error_5')
    else if (isMe(showID)) hint('add_blacklist_error_8')
    else if (this.role.blocked.size >= setting('friend_max_black_list_num')) hint('friend_black_list_max')
    else SendMyFriend.__cs__p_friend_addblacklist({ showID })
  }

  // --- what the server tells ---

  receiveLoginData({ applyNum, isOpen, blacklist }: PTCL_S_Friend_SynLoginData): void {
    Object.assign(this.role, { isOpen, blocked: new Set(blacklist) })
    if (applyNum) SendMyFriend.__cs__p_friend_getapplydata({})
  }

  receiveFriends(friends: HashMap<string, VOFriendBaseInfo>): void {
    this.role.friends = peopleOf(friends)
    this.event('FRIEND_CHANGE')
  }

  receiveBlackList(blackList: HashMap<string, VOFriendBaseInfo>): void {
    Object.assign(this.role, { blackList: peopleOf(blackList), blocked: new Set(blackList.keys) })
    this.event('FRIEND_BLACK_LIST_CHANGE')
  }

  receiveApplyData({ applys, recommends }: PTCL_S_Friend_GetApplyData): void {
    this.role.applications = peopleOf(applys)
    this.recommend(recommends.values)
    this.event('FRIEND_APPLY_LIST_CHANGE')
  }

  addFriend(friend: VOFriendBaseInfo): void {
    this.role.friends.set(friend.showID, friend)
    this.dropApplication(friend.showID)
    this.event('FRIEND_CHANGE')
  }

  removeFriend(showID: string): void {
    this.role.friends.delete(showID)
    this.role.appliedTo.delete(showID)
    this.dropApplication(showID)
    this.event('FRIEND_CHANGE')
  }

  addApplication(applicant: VOFriendBaseInfo): void {
    this.role.applications.set(applicant.showID, applicant)
    this.event('FRIEND_APPLY_LIST_CHANGE')
  }

  /** All, without a show id. */
  dropApplication(showID?: string): void {
    if (showID === undefined) this.role.applications.clear()
    else this.role.applications.delete(showID)
    this.event('FRIEND_APPLY_LIST_CHANGE')
  }

  /** The next tab begins afresh. */
  forgetApplied(): void {
    this.role.appliedTo.clear()
  }

  markApplied(showID: string): void {
    this.role.appliedTo.add(showID)
    this.event('FRIEND_RECOMMENDED_LIST')
  }

  block(showID: string): void {
    this.role.blocked.add(showID)
    this.removeFriend(showID)
    this.event('FRIEND_BLACK_LIST_CHANGE')
  }

  release(showID: string): void {
    this.role.blocked.delete(showID)
    this.role.blackList.delete(showID)
    this.event('FRIEND_BLACK_LIST_CHANGE')
  }

  /** The people whom the player has met in recent battles. */
  set recommendFriendsHashMag(records: readonly { roleInfo: HashMap<unknown, PTCL_T_FightRecord_Role> }[]) {
    const met = records.flatMap(({ roleInfo }) => roleInfo.values.map(({ showData }) => showData))
    this.recommend(met.filter(one => !one.bRobot).map(one => Object.assign(new PTCL_T_Friend_Base(), one)))
  }

  private recommend(people: readonly VOFriendBaseInfo[]): void {
    const { recommended } = this.role
    for (const one of people)
      if (!isMe(one.showID) && !recommended.has(one.showID)) recommended.set(one.showID, one)
    this.event('FRIEND_RECOMMENDED_LIST')
  }

  // --- what screens ask ---

  getGoodFriendLength(): number {
    return this.role.friends.size
  }

  getGoodFriendByID(showID: string): VOFriendBaseInfo | undefined {
    return this.role.friends.get(showID)
  }

  /** Who is online first, then who has left last. */
  getMyFriendList(): VOFriendBaseInfo[] {
    return [...this.role.friends.values()].sort(
      (a, b) => Number(b.isOnline) - Number(a.isOnline) || a.offlineTime - b.offlineTime || b.score - a.score,
    )
  }

  isBlocked(showID: string): boolean {
    return this.role.blocked.has(showID)
  }

  get friendBlackList(): VOFriendBaseInfo[] {
    return [...this.role.blackList.values()].sort((a, b) => a.offlineTime - b.offlineTime)
  }

  /** Who has just become a friend keeps their place: else the next one would come under the finger. */
  get MyFriendRecommended(): VOFriendBaseInfo[] {
    const { recommended, appliedTo } = this.role
    return [...recommended.values()].filter(
      ({ showID }) => (appliedTo.has(showID) || !this.getGoodFriendByID(showID)) && !this.isBlocked(showID),
    )
  }

  /** Newest first. */
  get applications(): VOFriendBaseInfo[] {
    return [...this.answering.over(this.role.applications).values()].sort((a, b) => b.applyTime - a.applyTime)
  }

  hasAsked(showID: string): boolean {
    return this.role.applications.has(showID)
  }

  get applyFriendNum(): number {
    return this.answering.over(this.role.applications).size
  }

  /** The show ids to which the player has applied since the friend panel last changed its tab. */
  get SendFriendApply(): ReadonlySet<string> {
    return this.asking.over(this.role.appliedTo)
  }

  /** The outcome of a search, while it is shown. */
  get found(): VOFriendBaseInfo | undefined {
    return this.role.found
  }
  set found(player: VOFriendBaseInfo | undefined) {
    this.role.found = player
    this.event('FRIEND_SREACH_CHANGE')
  }

  /** Others may apply. */
  get m_isOpen(): boolean {
    return this.opening.over(this.role.isOpen)
  }
  set m_isOpen(isOpen: boolean) {
    this.role.isOpen = isOpen
    this.event('FRIEND_APPLY_LIST_CHANGE')
  }
}
