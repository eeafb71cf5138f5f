import { Point } from '@/engine/Point'
import { tweens } from '@/engine/Tweens'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { Camp } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { AvatarAction, PlayerAvatars } from '../../map/render/PlayerAvatars'
import { BattleScreen } from '../BattleScreen'
import { BoneEffect } from '../BoneEffect'
import { HeartBone } from './heartBone'
import { overField } from './overField'

/** It has leapt out of its row by then. */
const LEAP_MS = 200
const FLIGHT_MS = 380
const SIZE = { first: 0.7, last: 1.3 }
/** Over the tower, and clear of the field's edge. */
const GOAL = { inwards: 34, up: 46 }

/** The rival has lost a life: the heart flies to their tower and breaks there, and the own tower rejoices. */
export class RivalsHeart {
  static readonly getInstance = single(() => new RivalsHeart())

  private readonly hearts = new Set<BoneBase>()

  /** `lost` is the heart in the rival's row, which it leaves. */
  fly(lost: UIObject): void {
    const tower = PveMapControl.getInstance().getPlayerAvatar(Camp.other)
    if (!tower) return
    const field = BattleScreen.getInstance().m_viewPveContainer
    const heart = BoneBase.pool.getObj()
    const { x, y } = field.globalToLocal(
      lost.displayObject.localToGlobal(new Point(lost.width / 2, lost.height / 2)),
    )
    this.hearts.add(heart)
    heart.visible = false
    field.addToTopLayer(heart.pos(x, y).scale(SIZE.first)).zOrder = 2
    heart.reset(HeartBone.flies, undefined, PlayMode.endless)
    const leave = (): void => {
      lost.visible = false
      heart.visible = true
    }
    const goal = {
      x: tower.x + (tower.x < field.width / 2 ? GOAL.inwards : -GOAL.inwards),
      y: tower.y - GOAL.up,
      scaleX: SIZE.last,
      scaleY: SIZE.last,
    }
    tweens.to(heart, {}, 0, 'linear', leave, LEAP_MS)
    tweens.to(heart, goal, FLIGHT_MS, 'quadIn', () => this.break(heart), LEAP_MS)
  }

  clear(): void {
    for (const heart of this.hearts) this.remove(heart)
  }

  private break(heart: BoneBase): void {
    heart.once('stopped', this, this.remove, [heart])
    heart.reset(HeartBone.breaks, undefined, PlayMode.once)
    PlayerAvatars.play(Camp.own, AvatarAction.cast)
    const own = PveMapControl.getInstance().getPlayerAvatar(Camp.own)
    if (own) overField.bones.addChild(BoneEffect.pool.getObj().resetEffect(HeartBone.joy).pos(own.x, own.y))
  }

  private remove(heart: BoneBase): void {
    tweens.clearAll(heart)
    this.hearts.delete(heart)
    BoneBase.removeBone(heart)
  }
}
