import type { Component } from '@/uikit/Component'
import { GuildPanel } from '../GuildPanel'
import { VOUnionWarControl } from './VOUnionWarControl'

/** A screen of the war. It follows the store. */
export abstract class WarPanel<View extends Component> extends GuildPanel<View> {
  protected readonly war = VOUnionWarControl.getInstance()

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.war, 'WAR_CHANGE')
  }
}
