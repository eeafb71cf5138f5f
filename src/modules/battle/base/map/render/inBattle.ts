import type { SubloadItem } from '@/common/subloading/ISubloading'
import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import { BattleFiles } from '@/modules/battle/loading/BattleFiles'
import { CAMPS, Camp } from '../../kinds'
import { reconnectHooks } from '../../net/reconnectHooks'
import { BattleFrames } from '../../render/BattleFrames'
import { show } from '../../seams/show'
import { HaltRing } from './HaltRing'
import { MapSkinItem } from './MapSkinItem'
import { AvatarAction, PlayerAvatars } from './PlayerAvatars'
import { SharedKeep } from './SharedKeep'
import { SpeedMarks } from './SpeedMarks'

// What the map shows besides its tiles: skins, avatars, the speed overlay.

const speedMarks = new SpeedMarks()

export function plugIn(): void {
  TiledMapRender.setTiledObjectCreateHandler('tileSkin', MapSkinItem.createSkinHandler)
  TiledMapRender.setTiledObjectCreateHandler('tileSkin_destroy', item =>
    MapSkinItem.pool.putObj(item as MapSkinItem),
  )
  show.playerCasts = camp => PlayerAvatars.play(camp, AvatarAction.cast)
  show.playerHit = camp => {
    PlayerAvatars.play(camp, AvatarAction.hit)
    SharedKeep.getInstance().hit()
  }
  show.monstersHalt = camp => {
    if (camp === Camp.own) HaltRing.getInstance().begin()
  }
  reconnectHooks.restored.push(() => {
    HaltRing.getInstance().takeUp()
    for (const camp of CAMPS) PlayerAvatars.showLives(camp)
  })
}

export function files(): SubloadItem[] {
  const avatars = new BattleFiles()
  for (const camp of CAMPS) avatars.addAssetBone(PlayerAvatars.boneOf(camp, AvatarAction.rest))
  avatars.addAssetBone(SharedKeep.boneOf(AvatarAction.rest))
  return avatars.list
}

export function laterFiles(): SubloadItem[] {
  const falls = new BattleFiles()
  for (const camp of CAMPS) falls.addAssetBone(PlayerAvatars.boneOf(camp, AvatarAction.fall))
  falls.addAssetBone(SharedKeep.boneOf(AvatarAction.fall))
  return falls.list
}

export function enter(): void {
  PlayerAvatars.show()
  SharedKeep.getInstance().show()
  BattleFrames.getInstance().add(speedMarks)
}

export function exit(): void {
  HaltRing.getInstance().end()
  PlayerAvatars.clear()
  SharedKeep.getInstance().clear()
  BattleFrames.getInstance().remove(speedMarks)
  speedMarks.clear()
}
