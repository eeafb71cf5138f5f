import type { Component } from '@/uikit/Component'
import { GuildPanel } from '../GuildPanel'
import { VOForeverResoundControl } from './VOForeverResoundControl'

/** A screen of the league. It follows the store, and closes when the league does. */
export abstract class LeaguePanel<View extends Component> extends GuildPanel<View> {
  protected readonly league = VOForeverResoundControl.getInstance()

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.league, 'LEAGUE_CHANGE', 'LEAGUE_SYNCED')
    this.hear(this.league, 'LEAGUE_OVER', this.hideScene)
  }
}
