import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_T_Role_ShareData,
  type PTCL_T_Role_ShareFriend,
  SendDeedFriend,
} from '@/modules/protocol/deedfriend'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { prizesOf, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { CSVDeedFriendTableDataUtils } from '@/modules/utils/guild'
import { setting } from '@/modules/utils/setting'
import { ShareRankPrizeTableData } from '@/staticdata/events'
import type { CSVDeedFriendTableData } from '@/staticdata/player'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { mayInvite } from '../deedFriendWays'
import { InviteTasks } from '../deedKinds'

export interface BondedFriend {
  readonly id: Int64
  readonly data: PTCL_T_Role_ShareFriend
}

/** A mark of trophies with the friends who have reached it; without a mark, those who stand between two. */
export interface RankRow {
  readonly table?: CSVDeedFriendTableData
  readonly vec: readonly BondedFriend[]
}

export const hasTaken = ({ data }: BondedFriend, { dataId }: CSVDeedFriendTableData): boolean =>
  data.rankPrize.containsKey(dataId)

export const hasPrizes = ({ table, vec }: RankRow): boolean =>
  !!table && vec.some(friend => !hasTaken(friend, table))

const tasksOf = (showType: number): readonly VOTask[] =>
  VOTaskControl.getInstance().getTaskListByShowType(showType)

export const hasFinishedTask = (showType: number): boolean =>
  tasksOf(showType).some(({ state }) => state === TaskState.finished)

/** The friends who have come into the game by the player's link. */
export class VODeedFriendControl extends Dispatcher<'DEED_FRIEND_CHANGE'> {
  static readonly getInstance = single(() => new VODeedFriendControl())

  private readonly role = perRole(() => ({
    friends: [] as BondedFriend[],
    taken: 0,
    hasMaster: false,
    /** Whom the server has been asked to bind the player to. */
    asked: '',
    isTakingDaily: false,
  }))

  recieveData({ friends, daySharePrizeNum, masterID }: PTCL_T_Role_ShareData): void {
    this.role.friends = friends.keys.map((id, at) => ({ id, data: friends.values[at] }))
    this.role.taken = daySharePrizeNum
    this.role.hasMaster = !masterID.isZero()
    // At every login: a newcomer may reload long before home. The server refuses whoever isn't new.
    this.checkIsNeedBindMaster()
    this.event('DEED_FRIEND_CHANGE')
  }

  // --- requests ---

  /** Once for each player whom the page's link or an invitation names. Anybody may have written that. */
  checkIsNeedBindMaster(): void {
    const masterID = PageGlobals.getShareDeedFriendMasterID()
    if (
      this.role.hasMaster ||
      this.role.asked === masterID ||
      !/^[1-9]\d{0,19}$/.test(masterID) ||
      masterID === MeControl.getInstance().voRole.strId
    )
      return
    this.role.asked = masterID
    SendDeedFriend.__cs__p_role_sharebindmaster({ masterID })
  }

  requestGetSharePrize(shareRoleID: Int64): void {
    if (this.mayTakeSharePrize) SendDeedFriend.__cs__p_role_sharereceiveshareprize({ shareRoleID })
    else hint('deed_friend_get_share_prize_max')
  }

  takeDailyPrize(): void {
    if (this.dailyTask?.state !== TaskState.finished) return
    this.role.isTakingDaily = true
    ServiceTask.getInstance().requestC_Role_TakeTask(this.dailyTask.id)
  }

  /** The server has answered the taking of some task. */
  countDailyPrize(): void {
    if (this.role.isTakingDaily && this.dailyTask?.state === TaskState.taken)
      game.setClientData(ClientSlot.boxInvitations, game.clientData(ClientSlot.boxInvitations) + 1)
    this.role.isTakingDaily = false
  }

  // --- what screens ask ---

  /** Those who count for the prizes of trophies come first. */
  get m_allFriendList(): readonly BondedFriend[] {
    return this.role.friends
  }

  /** From those beyond the highest mark down. Only the first friends count. */
  get m_rankList(): RankRow[] {
    const marks = CSVDeedFriendTableDataUtils.getReverseList()
    const counted = this.role.friends.slice(0, setting('share_max_player_rank_num'))
    const between = (least: number, next = Number.POSITIVE_INFINITY): RankRow => ({
      vec: counted.filter(({ data }) => data.maxScore >= least && data.maxScore < next),
    })
    return [
      between(marks[0]?.value ?? 0),
      ...marks.flatMap((table, at) => {
        const below = between(marks[at + 1]?.value ?? 0, table.value)
        const reached = { table, vec: counted.filter(({ data }) => data.maxScore >= table.value) }
        return below.vec.length ? [reached, below] : [reached]
      }),
    ]
  }

  /** The next box that is not taken yet. Where links lead nowhere, no friend can bring a further one. */
  getCurrentTask(): VOTask | undefined {
    const [next] = tasksOf(InviteTasks.box)
      .filter(({ state }) => state !== TaskState.taken)
      .sort((a, b) => a.tableData.order - b.tableData.order)
    return mayInvite() || next?.state === TaskState.finished ? next : undefined
  }

  get dailyTask(): VOTask | undefined {
    return tasksOf(InviteTasks.daily)[0]
  }

  get hasPrizes(): boolean {
    return (
      this.duePrizes.length > 0 || hasFinishedTask(InviteTasks.list) || hasFinishedTask(InviteTasks.daily)
    )
  }

  /** What the friends themselves have brought, as far as it can be taken today. */
  get duePrizes(): Drop[] {
    const joined = this.role.friends.filter(({ data }) => !data.isSharePrize).slice(0, this.sharePrizesLeft)
    return [
      ...prizesOf(joined.map(() => ({ prizeID: setting('share_prize_id') }))),
      ...this.m_rankList.flatMap(({ table, vec }) =>
        table
          ? vec
              .filter(friend => !hasTaken(friend, table))
              .flatMap(() => ShareRankPrizeTableData.getData(table.dataId)?.prize ?? [])
          : [],
      ),
    ]
  }

  get mayTakeSharePrize(): boolean {
    return this.sharePrizesLeft > 0
  }

  private get sharePrizesLeft(): number {
    return Math.max(0, setting('share_prize_day_num') - this.role.taken)
  }
}
