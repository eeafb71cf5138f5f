import type { SubloadItem } from '@/common/subloading/ISubloading'
import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import { BattleFiles } from '@/modules/battle/loading/BattleFiles'
import { CAMPS, Camp } from '../../kinds'
import { BattleFrames } from '../../render/BattleFrames'
import { show } from '../../seams/show'
import { HaltRing } from './HaltRing'
import { MapSkinItem } from './MapSkinItem'
import { AvatarAction, PlayerAvatars } from './PlayerAvatars'
import { SpeedMarks } from './SpeedMarks'

// What the map shows besides its tiles: skins, avatars, the speed overlay.

const speedMarks = new SpeedMarks()

export function plugIn(): void {
  TiledMapRender.setTiledObjectCreateHandler('tileSkin', MapSkinItem.createSkinHandler)
  TiledMapRender.setTiledObjectCreateHandler('tileSkin_destroy', item =>
    MapSkinItem.pool.putObj(item as MapSkinItem),
  )
  show.playerCasts = camp => PlayerAvatars.play(camp, AvatarAction.cast)
  show.playerHit = camp => PlayerAvatars.play(camp, AvatarAction.hit)
  show.monstersHalt = camp => {
    if (camp === Camp.own) HaltRing.getInstance().begin()
  }
}

export function files(): SubloadItem[] {
  const avatars = new BattleFiles()
  for (const camp of CAMPS) avatars.addAssetBone(PlayerAvatars.boneOf(camp, AvatarAction.rest))
  return avatars.list
}

export function enter(): void {
  PlayerAvatars.show()
  BattleFrames.getInstance().add(speedMarks)
}

export function exit(): void {
  HaltRing.getInstance().end()
  PlayerAvatars.clear()
  BattleFrames.getInstance().remove(speedMarks)
  speedMarks.clear()
}
