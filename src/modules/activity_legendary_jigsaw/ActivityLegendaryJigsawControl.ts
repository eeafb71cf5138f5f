import { timer } from '@/engine/Timer'
import {
  type UI_ItemJigsaw,
  UI_ViewActivityLegendaryJigsaw,
} from '@/guicode/viewuicode/activity_legendary_jigsaw'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { ActivityTaskJumpControl } from '@/modules/activitys/panel_activitys/ActivityTaskJumpControl'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { REWARDS_HIDDEN, rewardEvents } from '@/modules/gameItems/rewardEvents'
import { tellsMore } from '@/modules/items/cellTap'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import { shownTask } from '@/modules/task/shownTask'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { single } from '@/utils/single'
import { jigsawScenes } from './scenes'
import { VoLegendaryJigsawControl } from './vos/VoLegendaryJigsawControl'

const boneOf = ({ m_bone }: UI_ItemJigsaw) => m_bone as ItemBoneBase

/** A picture under six tasks. */
export class ActivityLegendaryJigsawControl extends EventPage<UI_ViewActivityLegendaryJigsaw> {
  static readonly getInstance = single(
    () => new ActivityLegendaryJigsawControl(UI_ViewActivityLegendaryJigsaw, jigsawScenes.main),
  )

  private readonly store = VoLegendaryJigsawControl.getInstance()
  /** The piece that was claimed last. It stays until its reward has been seen, and flies off then. */
  private leaving: { readonly task: VOTask; readonly piece: UI_ItemJigsaw } | undefined

  override initOnceWhenOnShow(): void {
    this.view.m_btn_receive.onClick(this, () =>
      SendActivity.__cs__p_activity_receivelayertasklayerprize({ activityID: this.activityID }),
    )
  }

  override updateOnShow(): void {
    this.hear(rewardEvents, REWARDS_HIDDEN, this.updateSingleJigsawItem)
  }

  override updateOnHide(): void {
    timer.clear(this, this.pieceHasLeft)
    this.leaving = undefined
    this.isHeld = false
  }

  protected override draw(): void {
    const { view } = this
    const record = this.store.getActivityDataById(this.activityID)
    if (!record) return
    const { tableData, tasks, achieve } = record
    view.c_achieve.page = this.leaving ? 'pieces are covered' : achieve
    view.c_tip.pageIf('more pictures', tableData.show_info)
    view.m_txt_line.visible = tasks.some(({ state }) => state !== TaskState.taken)
    view.m_loader_back.url = tableData.bgUrl
    showItem(view.m_item_gift, tableData.prizes[0])
    view.m_list_jigsaw.fill(tasks, (piece, task, at) => {
      piece.c_place.selectedIndex = at
      this.showPiece(piece, task)
    })
  }

  private showPiece(piece: UI_ItemJigsaw, task: VOTask): void {
    const { title, count, goal, rewards } = shownTask(task)
    const isOpen = task.state === TaskState.open
    const isGone = task.state === TaskState.taken && task !== this.leaving?.task
    piece.name = `piece_${task.id}`
    piece.t_show.toStart()
    piece.c_state.page = isGone ? 'gone' : isOpen ? 'open' : 'can be claimed'
    piece.c_way.pageIf('leads somewhere', ActivityTaskJumpControl.getInstance().hasWay(task.tableData))
    piece.m_txt_task.text = title
    piece.m_txt_per.text = `${count}/${goal}`
    const reward = showItem(piece, itemsOf(rewards)[0])?.data.database
    piece.m_item.touchable = isOpen && !!reward && tellsMore(reward)
    piece.m_mask.setClick(piece, () => this.tapPiece(piece, task))
  }

  private tapPiece(piece: UI_ItemJigsaw, task: VOTask): void {
    if (this.isHeld) return
    if (task.state === TaskState.open) ActivityTaskJumpControl.getInstance().jumpToWay(task.tableData)
    if (task.state !== TaskState.finished) return
    this.leaving = { task, piece }
    shownTask(task).claim()
  }

  private updateSingleJigsawItem(): void {
    if (this.leaving?.task.state !== TaskState.taken) return
    const { task, piece } = this.leaving
    const { tasks = [], bones = [] } = this.store.getActivityDataById(this.activityID)?.tableData ?? {}
    this.isHeld = true
    playDrawSound('win')
    boneOf(piece).update(bones[tasks.indexOf(task.id)], true, () => this.letLeave(piece))
  }

  private letLeave(piece: UI_ItemJigsaw): void {
    piece.t_show.play()
    timer.once(piece.t_show.duration, this, this.pieceHasLeft)
  }

  private pieceHasLeft(): void {
    if (this.leaving) boneOf(this.leaving.piece).recover()
    this.leaving = undefined
    this.isHeld = false
    this.redraw()
    if (this.store.getActivityDataById(this.activityID)?.achieve !== 'prize waits') return
    playDrawSound('grand')
    this.view.t_show.play()
  }
}
