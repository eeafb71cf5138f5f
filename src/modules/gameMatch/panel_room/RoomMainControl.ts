import { word } from '@/globals/word'
import { UI_ViewRoomMain } from '@/guicode/viewuicode/game_match'
import { MeControl } from '@/modules/me_data/MeControl'
import { single } from '@/utils/single'
import { matchScenes } from '../scenes'
import { VOMatchLimitControl } from '../vos/VOMatchLimitControl'
import { CreateRoomControl } from './CreateRoomControl'
import { JoinRoomControl } from './JoinRoomControl'
import { RoomPanel } from './RoomPanel'

/** Make a room, or join one. */
export class RoomMainControl extends RoomPanel<UI_ViewRoomMain> {
  static readonly getInstance = single(() => new RoomMainControl(UI_ViewRoomMain, matchScenes.roomMenu))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_create.onClick(this, () => {
      this.hideScene()
      if (this.mode?.openCreate) this.mode.openCreate()
      else CreateRoomControl.getInstance().showScene(this.m_showType, this.m_speedMode)
    })
    this.view.m_btn_join.onClick(this, () => {
      this.hideScene()
      JoinRoomControl.getInstance().showScene(this.m_showType, this.m_speedMode)
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    // Midnight brings new battles and rewards.
    this.watch(MeControl.getInstance(), 'INFORMATION_CHANGE')
  }

  protected override draw(): void {
    const { text } = this.kind
    const limit = !text && VOMatchLimitControl.getInstance().checkCooperationDailyMax()
    this.view.m_txt_info.text = limit || word(text ?? 'UI_describe_71')
  }
}
