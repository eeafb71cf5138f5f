import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewMythicPlusKeyChange } from '@/guicode/viewuicode/game_mythic_plus'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { mythicScenes } from '../scenes'
import { lookOfKey } from '../vos/VOMythicPlusControl'

const RESULTS = ['level lower', 'level kept', 'level higher'] as const

/** What has become of the key after a run or a change. */
export class MythicPlusKeyChangeControl extends MythicPanel<UI_ViewMythicPlusKeyChange> {
  static readonly getInstance = single(
    () => new MythicPlusKeyChangeControl(UI_ViewMythicPlusKeyChange, mythicScenes.keyChange),
  )

  private before = { key: 0, level: 0 }

  openScene(key: number, level: number): void {
    this.before = { key, level }
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_click.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.view.c_closing.page = 'not yet'
    this.view.t_show.play()
    if (this.data.keyLevel > this.before.level) SoundControl.getInstance().playSoundById(SoundId.promoted)
    timer.once(setting('mythic_plus_key_change_wait_cd'), this, this.allowClosing)
  }

  override updateOnHide(): void {
    timer.clear(this, this.allowClosing)
    this.store.role.cacheKeyInfo = undefined
  }

  protected override draw(): void {
    const { view, before, data } = this
    const [old, now] = [lookOfKey(before.key, before.level), lookOfKey(data.currKey, data.keyLevel)]
    view.c_result.page = RESULTS[Math.sign(data.keyLevel - before.level) + 1]
    view.m_loader_key_old.url = old.icon
    view.m_txt_level_old.text = word('mythic_plus_key_level', before.level)
    view.m_loader_key_new.url = now.icon
    view.m_txt_level_new.text = word('mythic_plus_key_level', data.keyLevel)
    view.m_txt_name.text = now.name
  }

  private allowClosing(): void {
    this.view.c_closing.page = 'allowed'
  }
}
