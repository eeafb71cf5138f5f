import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Role_SyncOldFriendData } from '@/modules/protocol/role'
import { TaskState } from '@/modules/task/taskKinds'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import {
  OldFriendActiveInviteTableData,
  OldFriendActiveSumActivityTableData,
  OldFriendBackActivityTableData,
  OldFriendBackSignTableData,
} from '@/staticdata/events'
import { single } from '@/utils/single'
import { ReturnTasks, Side } from './sides'

/** A row that pays once something has been counted up to its goal. */
export interface FriendsGift {
  readonly id: number
  readonly count: number
  readonly goal: number
  readonly rewards: readonly Drop[]
  readonly isClaimed: boolean
}

const isDue = ({ count, goal, isClaimed }: FriendsGift): boolean => count >= goal && !isClaimed

export const giftsToTake = (gifts: readonly FriendsGift[]): Drop[] =>
  gifts.filter(isDue).flatMap(({ rewards }) => rewards)

export const hasFinishedReturnTask = (clientType: number): boolean =>
  VOTaskControl.getInstance()
    .getTaskListByClientType(clientType)
    .some(({ state }) => state === TaskState.finished)

const giftOf = (
  { id, prize }: { id: number; prize: readonly Drop[] },
  count = 0,
  goal: number,
  taken: readonly number[] = [],
): FriendsGift => ({ id, count, goal, rewards: prize, isClaimed: taken.includes(id) })

/** On which side of the old friends' event the role is, and what it has done there. */
export class VoOldFriendsMainControl extends Dispatcher<'FRIENDS_CHANGE'> {
  static readonly getInstance = single(() => new VoOldFriendsMainControl())

  private readonly role = perRole(() => ({
    data: undefined as PTCL_S_Role_SyncOldFriendData | undefined,
    takesPart: false,
  }))

  /** A role that takes no part any more keeps its last record. */
  responesRoleSyncOldFriendData(data: PTCL_S_Role_SyncOldFriendData): void {
    this.role.takesPart = data.type !== Side.none
    if (this.role.takesPart) this.role.data = data
    this.event('FRIENDS_CHANGE')
  }

  get m_friendsData(): PTCL_S_Role_SyncOldFriendData | undefined {
    return this.role.data
  }

  /** 1 for a returning player, else 0. */
  get serverType(): number {
    return (this.role.data?.type ?? Side.active) - 1
  }

  get hasTrophiesEnough(): boolean {
    return MeControl.getInstance().voRole.maxScore >= setting('old_friend_active_cond_score')
  }

  /** Whether the event has its entrance. */
  get isOpen(): boolean {
    return this.role.takesPart && this.hasTrophiesEnough
  }

  get inviteGifts(): FriendsGift[] {
    const { beBindNumber, bindReward } = this.role.data?.activeData ?? {}
    return all(OldFriendActiveInviteTableData).map(row => giftOf(row, beBindNumber, row.id, bindReward))
  }

  /** No further friend can enter the own code in this season. */
  get isFull(): boolean {
    return this.inviteGifts.every(({ count, goal }) => count >= goal)
  }

  get activityGifts(): FriendsGift[] {
    const { sumActivity, activityReward } = this.role.data?.activeData ?? {}
    return all(OldFriendActiveSumActivityTableData).map(row =>
      giftOf(row, sumActivity, row.score, activityReward),
    )
  }

  /** Gifts for those who hold so many of an item: it isn't taken from them. */
  get returnGifts(): FriendsGift[] {
    const bag = VOItemControl.getInstance()
    return all(OldFriendBackActivityTableData).map(row => {
      const [{ dropID, dropNum }] = row.cost
      return giftOf(row, bag.getCountByStaticId(dropID), dropNum, this.role.data?.backData.activityReward)
    })
  }

  get hasSignedAll(): boolean {
    const { length = 0 } = this.role.data?.backData.signDays ?? []
    return length >= Object.keys(OldFriendBackSignTableData.parseAllData()).length
  }

  /** The day, from 1, for which the player can sign in now; 0 for none. */
  get m_signDay(): number {
    const signed = this.role.data?.backData.signDays ?? []
    const isNewDay = !signed.length || ServerTimeControl.getInstance().compareDayIsAdd(String(signed.at(-1)))
    return !this.hasSignedAll && isNewDay ? signed.length + 1 : 0
  }

  /** Those on the player's page: it is another for who comes back than for who invites. */
  get duePrizes(): Drop[] {
    return this.role.data?.type === Side.returning
      ? [...this.signGift, ...this.returnPrizes]
      : giftsToTake([...this.inviteGifts, ...this.activityGifts])
  }

  /** The present of the day for which the player can sign in now. */
  get signGift(): readonly Drop[] {
    return OldFriendBackSignTableData.getData(this.m_signDay)?.prize ?? []
  }

  get returnPrizes(): Drop[] {
    const tasks = VOTaskControl.getInstance().getTaskListByClientType(ReturnTasks.gifts)
    return [...giftsToTake(this.returnGifts), ...duePrizesIn(tasks)]
  }
}
