import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { word } from '@/globals/word'
import { UI_ViewMiniGameEnd } from '@/guicode/viewuicode/miniGame_main'
import { ResultEmblems } from '@/modules/battle/public_ui/end_parts/ResultEmblems'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showNamedDrops } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { miniGameScenes } from '../scenes'
import { MiniGameSound } from '../sounds'

export interface Ending {
  readonly isWon: boolean
  readonly rewards: readonly Drop[]
  back(): void
  restart(): void
  /** Absent where no level is open. */
  readonly next?: () => void
  readonly nextLevel?: number
}

/** The end of a level, in any of the games. */
export class MiniGameEndControl extends PanelControl<UI_ViewMiniGameEnd> {
  static readonly getInstance = single(() => new MiniGameEndControl(UI_ViewMiniGameEnd, miniGameScenes.end))

  private readonly emblems = new ResultEmblems()
  private ending!: Ending

  showScene(ending: Ending): void {
    this.ending = ending
    this.scene.showScene()
    SoundControl.getInstance().playSoundById(ending.isWon ? MiniGameSound.won : MiniGameSound.lost)
  }

  override initOnceWhenOnShow(): void {
    for (const way of ['back', 'restart', 'next'] as const)
      this.view[`m_btn_${way}`].onClick(this, () => {
        this.hideScene()
        this.ending[way]?.()
      })
  }

  override updateOnShow(): void {
    const { m_item_banner: banner } = this.view
    const { isWon } = this.ending
    banner.c_result.pageIf('won', isWon)
    banner.t_show.play()
    this.emblems.show(banner.m_itemResult, isWon)
  }

  override updateOnHide(): void {
    this.emblems.clear()
  }

  protected override draw(): void {
    const { view } = this
    const { rewards, next, nextLevel } = this.ending
    view.c_next.pageIf('next', next)
    view.m_btn_next.title = word('miniGame_level_lv', nextLevel)
    view.m_btn_restart.c_weight.pageIf('main', !next)
    view.m_group_reward.visible = rewards.length > 0
    showNamedDrops(view.m_list_reward, rewards)
  }
}
