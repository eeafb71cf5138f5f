/*
 * Shows the bonded friends twice: in one list with the prize for coming, and in another sorted
 * under the trophy marks they have reached. The store works out friends and rows, and draw fills
 * both lists anew whenever friends or tasks change. Taking a prize only sends a request; the slot
 * changes when the server's data comes back through the store. After filling, each list is turned
 * to where something is left to take.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import {
  UI_ItemDeedFriendData,
  UI_ItemDeedFriendPrize,
  UI_ViewDeedFriend,
} from '@/guicode/viewuicode/game_deedfriend'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { SendDeedFriend } from '@/modules/protocol/deedfriend'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import { ShareRankPrizeTableData } from '@/staticdata/events'
import type { CSVDeedFriendTableData } from '@/staticdata/player'
import type { Component } from '@/uikit/Component'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { single } from '@/utils/single'
import { mayInvite, openDailyInvite } from '../deedFriendWays'
import { InviteTasks } from '../deedKinds'
import { deedFriendScenes } from '../scenes'
import {
  type BondedFriend,
  hasFinishedTask,
  hasPrizes,
  hasTaken,
  type RankRow,
  VODeedFriendControl,
} from '../vos/VODeedFriendControl'
import { DeedFriendNewControl } from './DeedFriendNewControl'
import { invite, showBonded } from './showBonded'

const HEIGHT = { friends: 172, nobody: 44, markOfNobody: 130 } as const
const HEAD_WIDTH = 110
/** Beside each other; further ones are turned to. */
const MOST_HEADS = 4

/** What invited friends bring: a prize for coming, and one at each mark of trophies that they reach. */
export class DeedFriendControl extends PanelControl<UI_ViewDeedFriend> {
  static readonly getInstance = single(() => new DeedFriendControl(UI_ViewDeedFriend, deedFriendScenes.main))

  private readonly store = VODeedFriendControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_share.onClick(this, invite)
    view.m_btn_task.onClick(this, () => DeedFriendNewControl.getInstance().scene.showScene())
    view.m_btn_daily.onClick(this, openDailyInvite)
    this.redPoint(view.m_btn_task, () => hasFinishedTask(InviteTasks.list))
    this.redPoint(view.m_btn_daily, () => hasFinishedTask(InviteTasks.daily))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'DEED_FRIEND_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  protected override draw(): void {
    const { view, store } = this
    const { m_allFriendList: friends, m_rankList: rows } = store
    view.m_btn_share.visible = mayInvite()
    // Where inviting is impossible the button still shows while a finished task waits, or its
    // prize could not be reached from here.
    view.m_btn_task.visible = mayInvite() || hasFinishedTask(InviteTasks.list)
    view.m_btn_daily.visible = mayInvite() || hasFinishedTask(InviteTasks.daily)
    view.m_text_succeed_length.text = word('deed_friend_bind_length', friends.length)
    // Rows with a mark and rows between marks use different items, and showRow tells them apart by
    // the same test on table.
    view.m_list.fillMixed(
      rows,
      ({ table }) => (table ? UI_ItemDeedFriendPrize : UI_ItemDeedFriendData).url,
      showRow,
    )
    showItem(view.m_item_prize, itemsOf(setting('share_prize_id'))[0])
    // Behind the friends comes one slot without a friend, which invites when it is clicked. It is
    // left out where links lead nowhere.
    view.m_list_deed.fill(mayInvite() ? [...friends, undefined] : friends, (slot, friend, at) =>
      showBonded(
        slot,
        friend,
        friend && {
          isTaken: friend.data.isSharePrize,
          waits: !store.mayTakeSharePrize,
          // With the day's limit reached the slot is not shown as claimable, yet a click still
          // gets here, and the store answers with a hint.
          take: () => store.requestGetSharePrize(friend.id),
        },
        at + 1,
      ),
    )
    // Friends only, without the inviting slot, so the index found fits the list as filled.
    turnToNext(view.m_list_deed, friends, ({ data }) => data.isSharePrize)
    this.findPosition()
  }

  /** Turns to the first mark with something to take, or else to where the last friend stands. */
  private findPosition(): void {
    const { m_rankList: rows } = this.store
    const due = rows.findIndex(hasPrizes)
    // Rows run from high to low, so this is the row of the friend with the fewest trophies. With
    // marks at 300, 200 and 100 and one friend at 150 whose prize is taken, it is the row between
    // 200 and 100.
    const last = rows.findLastIndex(({ table, vec }) => !table && vec.length)
    // Without friends in such a row it is the bottom one. There is at least one row, as the store
    // puts the one above the highest mark first even when it is empty.
    this.view.m_list.turnTo(due >= 0 ? due : last >= 0 ? last : rows.length - 1)
  }
}

/** Only a few friends have room beside each other. The first who still brings something is in sight. */
function turnToNext(
  list: UIList,
  friends: readonly BondedFriend[],
  isTaken: (friend: BondedFriend) => boolean,
): void {
  list.turnTo(friends.findIndex(friend => !isTaken(friend)))
}

function showRow(row: Component, { table, vec }: RankRow): void {
  if (table) return void showMark(row as UI_ItemDeedFriendPrize, table, vec)
  const { c_no_person, m_list } = row as UI_ItemDeedFriendData
  // Set for each row at every fill, since the height depends on whether friends stand in it.
  row.height = vec.length ? HEIGHT.friends : HEIGHT.nobody
  c_no_person.pageIf('friends', vec.length)
  // Two friends make the list 220 wide; six make it 440, and the other two are reached by turning.
  m_list.width = HEAD_WIDTH * Math.min(vec.length, MOST_HEADS)
  m_list.fill(vec, (slot, friend) => showBonded(slot, friend))
}

function showMark(
  row: UI_ItemDeedFriendPrize,
  table: CSVDeedFriendTableData,
  vec: readonly BondedFriend[],
): void {
  row.height = vec.length ? HEIGHT.friends : HEIGHT.markOfNobody
  row.m_text_score.text = table.value
  row.c_no_person.pageIf('friends', vec.length)
  showItem(row.m_item_prize, ShareRankPrizeTableData.getData(table.dataId)?.prize[0])
  row.m_list.fill(vec, (slot, friend) =>
    showBonded(slot, friend, {
      isTaken: hasTaken(friend, table),
      // These prizes have no daily limit, so waits is not given. The same friend can bring one at
      // each mark, which is why the request names both friend and mark.
      take: () =>
        SendDeedFriend.__cs__p_role_sharereceiverankprize({ shareRoleID: friend.id, prizeID: table.dataId }),
    }),
  )
  turnToNext(row.m_list, vec, friend => hasTaken(friend, table))
}
