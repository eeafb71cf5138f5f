import { LayerControl } from '@/common/layers/LayerControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { clock } from '@/engine/clock'
import type { Point } from '@/engine/Point'
import { tweens } from '@/engine/Tweens'
import { UI_ItemFlyGoods } from '@/guicode/viewuicode/game_items'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { counterOf, middleOf, placeAround } from './counters'
import { FLyItemWaveConttrol } from './FLyItemWaveConttrol'
import { greetLanding } from './greetLanding'

/** Kinds of flights, each with its rows in the fly table. */
export const FlyKind = { plain: 0, bought: 2, item: 4, reward: 5, patrol: 6 } as const

const SPRING_MS = 260
const FLIGHT_MS = 520
/** How far a reward without a counter rises before it is gone. */
const RISE = 160
/** Rewards of several kinds set out one after the other, so that each is seen. Their coins ring once. */
const KIND_GAP_MS = 180
const RING_GAP_MS = 800

/** Flies rewards to their counters, which count up as they land. */
export class FlyItemControl {
  static readonly getInstance = single(() => new FlyItemControl())

  private readonly spare: UI_ItemFlyGoods[] = []
  private readonly sky = new Component()
  /** By the engine's clock: when the next kind may set out, and when coins may ring again. */
  private nextStart = 0
  private nextRing = 0

  constructor() {
    this.sky.displayObject.passThrough = true
  }

  /** From a point of the stage. */
  startFlyItem(from: Point, item: VOItemBase, kind: number = FlyKind.plain): void {
    const now = clock.now()
    const wait = Math.max(0, this.nextStart - now)
    this.nextStart = now + wait + KIND_GAP_MS
    HomeTopBarControl.getInstance().awaitLanding(wait + SPRING_MS + FLIGHT_MS)
    new FLyItemWaveConttrol(
      (point, round) => this.addFlyItem(point, item, round),
      soundId => this.ring(soundId),
    ).startWave(from, item, kind, wait)
  }

  private ring(soundId: number): void {
    if (clock.now() < this.nextRing) return
    this.nextRing = clock.now() + RING_GAP_MS
    SoundControl.getInstance().playSoundById(soundId)
  }

  /** One copy. It swings aside by `round` points on its way. */
  addFlyItem(from: Point, item: VOItemBase, round = 0): void {
    const copy = this.spare.pop() ?? UI_ItemFlyGoods.createInstance()
    const counter = counterOf(item)
    copy.touchable = false
    copy.m_loader_icon.url = item.getIcon(true)
    // Over all that is open now. A box that opens meanwhile covers it.
    if (!this.sky.numChildren) LayerControl.getInstance().addToUILayer(this.sky)
    this.sky.addChild(copy)
    const start = placeAround(copy, from)
    const end = counter ? placeAround(copy, middleOf(counter.target!)) : { x: start.x, y: start.y - RISE }
    copy.setXY(start.x, start.y)
    copy.pivot(0.5).scale(0.2).alpha = 1
    const flight = {
      get share() {
        return 0
      },
      set share(share: number) {
        const swing = counter ? Math.sin(share * Math.PI) * round : 0
        copy.setXY(start.x + (end.x - start.x) * share + swing, start.y + (end.y - start.y) * share)
        if (counter) copy.scale(1 - 0.35 * share)
        else copy.alpha = 1 - share
      },
    }
    const land = (): void => {
      copy.removeFromParent()
      this.spare.push(copy)
      counter?.landed()
      if (counter?.target) greetLanding(counter.target)
    }
    tweens.to(copy, { uniformScale: 1 }, SPRING_MS, 'backOut', () =>
      tweens.to(flight, { share: 1 }, FLIGHT_MS, 'quadIn', land),
    )
  }
}
