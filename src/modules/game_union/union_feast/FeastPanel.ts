import type { Component } from '@/uikit/Component'
import { GuildPanel } from '../GuildPanel'
import { UnionTabControl } from '../UnionTabControl'
import { VoUnionFeastControl } from './vos/VoUnionFeastControl'

/** A screen of the feast. It follows the store, and closes when the server switches feasts off. */
export abstract class FeastPanel<View extends Component> extends GuildPanel<View> {
  protected readonly feast = VoUnionFeastControl.getInstance()

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.feast, 'UNION_FEAST_STATE_CHANGE')
    this.hear(UnionTabControl.getInstance(), 'TAB_CHANGE', () => {
      if (!UnionTabControl.getInstance().isOffered('feast')) this.hideScene()
    })
  }
}

/** One of the dialogs by which the player finds a seat. It closes once they have one, or when the feast ends. */
export abstract class SeatDialog<View extends Component> extends FeastPanel<View> {
  override updateOnShow(): void {
    super.updateOnShow()
    this.hear(this.feast, 'FEAST_SEATED', this.hideScene)
  }

  protected override draw(): void {
    if (this.feast.serverdata.isOpen) this.drawDialog()
    else this.hideScene()
  }

  protected abstract drawDialog(): void
}
