import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewPatrolReward } from '@/guicode/viewuicode/game_patrol'
import { hint } from '@/modules/hint/hint'
import { showDrops } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import { single } from '@/utils/single'
import { patrolScenes } from './scenes'
import { VOPatrolControl } from './vos/VOPatrolControl'

/** What the patrol has found so far. */
export class PatrolRewardControl extends PanelControl<UI_ViewPatrolReward> {
  static readonly getInstance = single(
    () => new PatrolRewardControl(UI_ViewPatrolReward, patrolScenes.reward),
  )

  private readonly store = VOPatrolControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => {
      if (this.store.patrolData.patrolCommonPrize.length) SendRole.__cs__p_role_patrolcommonreceiveprize({})
      else hint('patrol_text_info_null')
    })
  }

  override updateOnShow(): void {
    this.watch(this.store, 'PATROL_CHANGE')
  }

  protected override draw(): void {
    const { view, store } = this
    const prizes = store.patrolData.patrolCommonPrize
    view.c_null.pageIf('prizes', prizes.length)
    view.m_btn_ensure.grayed = !prizes.length
    showDrops(view.m_list_reward, prizes)
    this.countdown(view.m_txt_time, store.m_endTime, { format: left => store.timeText(left) })
  }
}
