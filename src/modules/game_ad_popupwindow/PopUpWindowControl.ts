import { LayerControl } from '@/common/layers/LayerControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { SceneId } from '@/common/scene/sceneKinds'
import { timer } from '@/engine/Timer'
import { UI_ItemPopUpWindow } from '@/guicode/viewuicode/basic_component'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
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
  /** Tells of all of this kind at once, where many have gathered. */
  readonly tellAll?: (gathered: readonly Announcement[]) => Announcement
}

const LOOK_AGAIN_MS = 1000
/** After that nobody needs to be told again. */
const READ_MS = 1000
/** More than so many of a kind are told at once: nobody reads a long row of news. */
const FEW = 2
/** With some room under the news. */
const LOWER_EDGE = 96

/** Prizes are shown or fly to the top, or a title or a tall window stands where the news would lie. Home leaves it room. */
const isPlaceTaken = (): boolean =>
  HomeTopBarControl.getInstance().awaitsLanding ||
  SceneControl.getInstance()
    .scenes()
    .some(
      ({ row, sceneId, m_viewRender: view }) =>
        row.celebrates || (sceneId !== SceneId.homePage && !!view && view.y < LOWER_EDGE),
    )

/**
 * Plays announcements one after the other, in the order in which they came. During the tutorial there are none: the
 * coach speaks, and red points tell the same afterwards. They wait for the end of a battle, and until nothing that the
 * player reads stands in their place.
 */
export class PopUpWindowControl {
  static readonly getInstance = single(() => new PopUpWindowControl())

  private readonly view = UI_ItemPopUpWindow.createInstance()
  private readonly role = perRole(() => ({ waiting: [] as Announcement[] }))
  private shown: Announcement | undefined
  private shownAt = 0
  /** Until then something else floats where the news would lie. */
  private takenUntil = 0

  constructor() {
    SceneControl.getInstance().on('EVENT_SCENE_OPEN', this, this.giveWay)
  }

  play(news: Announcement): void {
    if (game.guide.isRunning()) return
    this.role.waiting.push(news)
    this.goOn()
  }

  goOn(): void {
    if (!this.view.t_Popup.playing) this.playNext()
  }

  /** For what floats at the top for so long and is no scene. */
  makeRoom(ms: number): void {
    this.takenUntil = timer.now + ms
    this.giveWay()
  }

  private get hasRoom(): boolean {
    return timer.now >= this.takenUntil && !isPlaceTaken()
  }

  /** What nobody has had time to read comes again later. */
  private giveWay(): void {
    const { view, shown } = this
    if (!shown || !view.t_Popup.playing || this.hasRoom) return
    view.t_Popup.stop()
    if (timer.now - this.shownAt < READ_MS) this.role.waiting.unshift(shown)
    this.playNext()
  }

  private playNext(): void {
    const { view } = this
    const { waiting } = this.role
    const mustWait = GameStateControl.getInstance().isBusy || !this.hasRoom
    if (mustWait && waiting.length) timer.once(LOOK_AGAIN_MS, this, this.goOn)
    const news = mustWait ? undefined : this.takeNext()
    this.shown = news
    if (!news) return void view.removeFromParent()
    this.shownAt = timer.now
    view.m_loader_task_icon.url = news.icon
    view.m_task_info2.text = news.title
    view.m_task_info.text = news.text
    view.m_task_info.visible = !!news.text
    view.touchable = false
    view.setXY((root.width - view.width) / 2, 0)
    LayerControl.getInstance().addToTopMAXLayer(view)
    view.t_Popup.play(() => this.playNext())
  }

  private takeNext(): Announcement | undefined {
    const { role } = this
    role.waiting = role.waiting.filter(news => !news.isKnown?.())
    const tellAll = role.waiting[0]?.tellAll
    const alike = role.waiting.filter(news => news.tellAll === tellAll)
    if (!tellAll || alike.length <= FEW) return role.waiting.shift()
    role.waiting = role.waiting.filter(news => news.tellAll !== tellAll)
    return tellAll(alike)
  }
}

export const announce = (news: Announcement): void => PopUpWindowControl.getInstance().play(news)
