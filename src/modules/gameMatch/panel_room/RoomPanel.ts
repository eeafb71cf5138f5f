import { PanelControl } from '@/common/scene/PanelControl'
import { liftChat } from '@/modules/chat/liftChat'
import { fetchOutfits } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import type { Component } from '@/uikit/Component'
import type { Controller } from '@/uikit/Controller'
import { expectMatch } from '../expectMatch'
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
    this.expectFriend()
  }

  override updateOnHide(): void {
    liftChat(this, false)
  }

  /** As soon as the friend is there, the battle begins, with a screen of both players. */
  private expectFriend(): void {
    expectMatch(this.kind.fightType)
    fetchOutfits([VORoleClosetControl.getInstance().curShowEquipment])
  }

  protected get kind() {
    return roomKind(this.m_showType)
  }

  protected get mode() {
    return roomHooks.modes[this.kind.fightType]
  }
}
