import { LayerControl } from '@/common/layers/LayerControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { UI_ItemPopUpWindow } from '@/guicode/viewuicode/basic_component'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { game } from '@/modules/utils/game'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'

/** News that slides in at the top and leaves by itself. It takes no taps. */
export interface Announcement {
  readonly icon: string
  readonly title: string
  readonly text: string
  /** Asked when its turn comes: whether the player knows by now. */
  isKnown?(): boolean
}

const isCelebrating = (): boolean =>
  SceneControl.getInstance()
    .scenes()
    .some(({ row }) => row.celebrates)

/**
 * Plays announcements one after the other, in the order in which they came. During the tutorial there are none: the
 * coach speaks, and red points tell the same afterwards. While a battle runs or prizes are shown they wait.
 */
export class PopUpWindowControl {
  static readonly getInstance = single(() => new PopUpWindowControl())

  private readonly view = UI_ItemPopUpWindow.createInstance()
  private readonly role = perRole(() => ({ waiting: [] as Announcement[] }))
  private shown: Announcement | undefined

  constructor() {
    const scenes = SceneControl.getInstance()
    scenes.on(SceneControl.EVENT_SCENE_OPEN, this, this.giveWay)
    scenes.on(SceneControl.EVENT_SCENE_CLOSE, this, this.goOn)
  }

  play(news: Announcement): void {
    if (game.guide.isRunning()) return
    this.role.waiting.push(news)
    this.goOn()
  }

  goOn(): void {
    if (!this.view.t_Popup.playing) this.playNext()
  }

  /** What is being told comes again after the prizes. */
  private giveWay(): void {
    const { view, shown } = this
    if (!shown || !view.t_Popup.playing || !isCelebrating()) return
    view.t_Popup.stop()
    view.removeFromParent()
    this.role.waiting.unshift(shown)
  }

  private playNext(): void {
    const { view } = this
    const { waiting } = this.role
    const isBusy = GameStateControl.getInstance().isBusy || isCelebrating()
    let news = isBusy ? undefined : waiting.shift()
    while (news?.isKnown?.()) news = waiting.shift()
    this.shown = news
    if (!news) return void view.removeFromParent()
    view.m_loader_task_icon.url = news.icon
    view.m_task_info2.text = news.title
    view.m_task_info.text = news.text
    view.m_task_info.visible = !!news.text
    view.touchable = false
    view.setXY((root.width - view.width) / 2, 0)
    LayerControl.getInstance().addToTopMAXLayer(view)
    view.t_Popup.play(() => this.playNext())
  }
}

export const announce = (news: Announcement): void => PopUpWindowControl.getInstance().play(news)
