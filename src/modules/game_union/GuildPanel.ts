import { PanelControl } from '@/common/scene/PanelControl'
import type { Component } from '@/uikit/Component'
import { type GuildTabName, UnionTabControl } from './UnionTabControl'
import { VOUnionControl } from './vo/VOUnionControl'

/** A panel for members. It closes when the player loses their guild. */
export abstract class GuildPanel<View extends Component> extends PanelControl<View> {
  protected readonly guilds = VOUnionControl.getInstance()

  override updateOnShow(): void {
    this.hear(this.guilds, 'UNION_LOST', this.hideScene)
  }
}

/** What one tab of the guild's page shows, in a scene of the kind `guildTabPage`. It closes when the tab is left. */
export abstract class GuildTabPage<View extends Component> extends GuildPanel<View> {
  protected abstract readonly tab: GuildTabName

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(UnionTabControl.getInstance(), 'TAB_CHANGE')
  }

  /** The tab may also have been left while its page was loading. */
  protected override draw(): void {
    if (UnionTabControl.getInstance().m_curSelect === this.tab) this.drawPage()
    else this.hideScene()
  }

  protected drawPage(): void {}
}
