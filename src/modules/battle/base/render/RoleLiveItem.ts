import { SoundId } from '@/common/sound/SoundId'
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import { Sprite } from '@/engine/Sprite'
import type { StageEvent } from '@/engine/StageEvent'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { Camp, LiveItemState } from '../kinds'
import type { BOLiveItem } from '../liveitem/BOLiveItem'
import { PveLiveItemControl } from '../liveitem/PveLiveItemControl'
import { PlayerActions } from '../record/PlayerActions'
import { DURATION } from '../rules'
import { PveStateControl } from '../state/PveStateControl'
import { BattleScreen } from './BattleScreen'
import { BattleSounds } from './feedback/BattleSounds'
import { RoleBase } from './RoleBase'

/** Under the touch areas of squares and pieces. */
const TOUCH_ORDER = 800

/** A decoration that lives on the map, and the area in which it can be tapped. */
export class RoleLiveItem extends RoleBase<BOLiveItem> {
  static readonly pool = new ObjectPoolItemUtils(RoleLiveItem)

  private readonly area = new Sprite().on('click', this, this.tapped)

  /** For the map's render, which puts it on the object's layer. Nothing where the battle has no item. */
  static onObject(object: TiledObject): RoleLiveItem | undefined {
    const item = PveLiveItemControl.getInstance().items.find(one => one.voRole.object === object)
    if (!item) return undefined
    const render = RoleLiveItem.pool.getObj().reset(item)
    render.setTouchXY(item.voRole.x, object.y - object.width, object.width, object.height)
    item.render = render
    return render
  }

  /** The map's render has put it on a corner of its object. */
  override refresh(elapsedMs: number): void {
    this.jump()
    super.refresh(elapsedMs)
  }

  override resetToPool(): void {
    this.area.removeSelf()
    super.resetToPool()
  }

  protected override animationTime(): number {
    return this._bo.stateType === LiveItemState.touched ? DURATION.liveItemTouched : 0
  }

  /** `x` is its middle, `y` its top. */
  private setTouchXY(x: number, y: number, width: number, height: number): void {
    const { area } = this
    area.name = `LiveItem_${this._voRole.gid}`
    area.zOrder = TOUCH_ORDER
    BattleScreen.getInstance().m_viewPveContainer.addToMarkLayer(
      area.size(width, height).pos(x - width / 2, y),
    )
  }

  private tapped(event: StageEvent): void {
    if (!PveStateControl.getInstance().isPlay()) return
    event.stopPropagation()
    if (!this._bo.canBeTouched) return
    PlayerActions.getInstance().act({ type: 'touch', camp: Camp.own, gid: this._voRole.gid })
    BattleSounds.getInstance().play(SoundId.chirp)
  }
}
