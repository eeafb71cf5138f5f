import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { single } from '@/utils/single'
import { BattleScreen } from '../../render/BattleScreen'
import { VOPveControl } from '../../vos/VOPveControl'
import type { MapPoint } from '../MonsterPath'
import { PveMapControl } from '../PveMapControl'
import { showDownfall, showTriumph } from './downfall'
import { AvatarAction as Action } from './PlayerAvatars'

const CASTLE = 10130
const CAMP = 10140

/** What partners defend together, where their paths have met: a castle, or the camp of a hunt. */
export class SharedKeep {
  static readonly getInstance = single(() => new SharedKeep())

  private bone: BoneBase | undefined

  /** Nothing where the map has no place for it, or its ground shows something of its own. */
  static boneOf(action: number): number {
    const battle = VOPveControl.getInstance()
    if (!placeOnMap() || battle.isMythicPlus()) return 0
    return (battle.isHuntingRace() || battle.isDuelMatchMod() ? CAMP : CASTLE) + action
  }

  show(): void {
    const place = placeOnMap()
    if (!place || !SharedKeep.boneOf(Action.rest)) return
    this.bone = BoneBase.pool.getObj()
    this.bone.name = 'shared_keep'
    this.bone.on('stopped', this, this.rest)
    BattleScreen.getInstance().m_viewPveContainer.addToRoleLayer(this.bone.pos(place.x, place.y)).zOrder =
      place.y
    this.rest()
  }

  hit(): void {
    this.bone?.reset(SharedKeep.boneOf(Action.hit), undefined, PlayMode.once)
  }

  /** False: there is none. */
  fall(): boolean {
    if (!this.bone) return false
    this.bone.visible = false
    showDownfall(SharedKeep.boneOf(Action.fall), this.bone)
    return true
  }

  /** False: there is none. */
  triumph(): boolean {
    if (!this.bone) return false
    this.bone.visible = false
    showTriumph(SharedKeep.boneOf(Action.rest), this.bone)
    return true
  }

  clear(): void {
    BoneBase.removeBone(this.bone)
    this.bone = undefined
  }

  private rest(): void {
    this.bone?.reset(SharedKeep.boneOf(Action.rest), undefined, PlayMode.endless)
  }
}

function placeOnMap(): MapPoint | undefined {
  const layers = PveMapControl.getInstance().tiledMap?.layers.getObjectLayers()
  return layers?.find(({ properties }) => properties.get('type') === 'shared_keep')?.objects[0]
}
