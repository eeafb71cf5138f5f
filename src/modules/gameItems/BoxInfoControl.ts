import { PanelControl } from '@/common/scene/PanelControl'
import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { type Done, tell } from '@/engine/Callback'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { Component } from '@/uikit/Component'

export type Handler = Done | null | undefined

/** Buys so many boxes, for so many times the price. */
export interface Many {
  readonly count: number
  readonly handler: () => void
}

/** A box, and what its pop-up offers. */
export interface BoxOffer {
  readonly m_boxId: number
  /** One of `TypeItemInfoButton`. */
  readonly m_type: number
  /** Claims or buys; runs once at most. */
  m_handler?: Handler
  /** The same for several boxes at once. */
  readonly many?: Many
  readonly costs: readonly VOItemBase[]
}

/** What the pop-ups of chests and of random chests have in common: they tell of a box, and leave the deed to a handler. */
export abstract class BoxInfoControl<View extends Component> extends PanelControl<View> {
  protected offer: BoxOffer = { m_boxId: 0, m_type: 0, costs: [] }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  protected open(offer: BoxOffer): void {
    this.offer = offer
    this.scene.showScene()
  }

  protected confirm(): void {
    this.run(this.offer.m_handler)
  }

  /** The handler is taken first, so that it outlasts the closing and an ad. */
  protected run(m_handler: Handler): void {
    const { m_type } = this.offer
    const act = (): void => void tell('chest', m_handler)
    this.offer.m_handler = undefined
    this.hideScene()
    if (m_handler && m_type === TypeItemInfoButton.TYPE_ADVERT) watchAd(VideoPlace.chest, act)
    else act()
  }
}
