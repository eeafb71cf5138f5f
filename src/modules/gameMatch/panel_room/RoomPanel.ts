import { PanelControl } from '@/common/scene/PanelControl'
import { liftChat } from '@/modules/chat/liftChat'
import type { Component } from '@/uikit/Component'
import type { Controller } from '@/uikit/Controller'
import { roomHooks } from './roomHooks'
import { roomKind } from './roomKinds'

/** What the panels of rooms have in common: the mode for which they were opened. */
export abstract class RoomPanel<
  View extends Component & { c_speedup: Controller },
> extends PanelControl<View> {
  protected m_showType = 0
  protected m_speedMode = 0
  private readonly lastBattle = { text: '' }

  showScene(showType: number, speedMode = 0): void {
    this.m_showType = showType
    this.m_speedMode = speedMode
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.view.c_speedup.selectedIndex = this.m_speedMode
    liftChat(this, true)
    this.countdown(this.lastBattle, this.mode?.closesAt?.(), { ended: () => this.hideScene() })
  }

  override updateOnHide(): void {
    liftChat(this, false)
  }

  protected get kind() {
    return roomKind(this.m_showType)
  }

  protected get mode() {
    return roomHooks.modes[this.kind.fightType]
  }
}
