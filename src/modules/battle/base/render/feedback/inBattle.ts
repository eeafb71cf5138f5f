import { AssetType } from '@/common/assets/AssetType'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import { BattleFiles } from '@/modules/battle/loading/BattleFiles'
import { hint } from '@/modules/hint/hint'
import { PveLiveItemControl } from '../../liveitem/PveLiveItemControl'
import { parts } from '../../seams/parts'
import { renders } from '../../seams/renders'
import { show } from '../../seams/show'
import { BattleFrames } from '../BattleFrames'
import { Crossing } from '../Crossing'
import { Crowd } from '../Crowd'
import { PveFloatEffectControl } from '../PveFloatEffectControl'
import { PvePopWordControl } from '../PvePopWordControl'
import { RoleBullet } from '../RoleBullet'
import { RoleLiveItem } from '../RoleLiveItem'
import { MonsterEffect, RoleMonster } from '../RoleMonster'
import { BattleSounds, IMPACTS, Music } from './BattleSounds'
import { BossPrize } from './BossPrize'
import { showBuffStack, showOneTimeEffect, showPositionBuff } from './buffLooks'
import { FlyingEnergy } from './FlyingEnergy'
import { HeartBone } from './heartBone'
import { overField } from './overField'
import { RivalsHeart } from './RivalsHeart'
import { SkillBeams } from './SkillBeams'
import { forgetReplacedSheets, SHEETS, sheetFile } from './sheets'

/** So many special effects of impacts show at a time. */
const MOST_SPECIALS = 3
/** They must not come late the first time. */
const PROMPT_SOUNDS = [
  SoundId.summon,
  SoundId.merge,
  SoundId.levelUp,
  SoundId.lifeLost,
  SoundId.bossAlarm,
  SoundId.newWave,
  SoundId.bossLands,
  SoundId.chirp,
  SoundId.count,
  SoundId.promoted,
]

const afterTicks = () => [Crowd.getInstance(), FlyingEnergy.getInstance(), BattleSounds.getInstance()]

export function plugIn(): void {
  const floats = PveFloatEffectControl.getInstance()
  const sounds = BattleSounds.getInstance()
  renders.monster = monster => RoleMonster.pool.getObj().reset(monster)
  renders.bullet = bullet => RoleBullet.pool.getObj().reset(bullet)
  TiledMapRender.setTiledObjectCreateHandler('live_item', (_, object) => RoleLiveItem.onObject(object))
  parts.popWords = PvePopWordControl.getInstance()

  show.sound = (id, accent) => sounds.play(id, accent)
  show.attackSound = (id, isSpecial) => sounds.playAttack(id, isSpecial)
  show.hint = key => hint(key)
  show.addHurtNumber = (monster, damage, style) => floats.addHurtNumber(monster, damage, style)
  show.addHurtWord = (monster, heroId) => floats.addHurtWord(monster, heroId)
  show.addSpAdd = (over, amount) => floats.addSpAdd(over, amount)
  show.addSpAddByPosition = (x, y, amount) => floats.addSpAddByPosition(x, y, amount)
  show.bossPays = (boss, amount) => BossPrize.getInstance().burst(boss, amount)
  show.skillReaches = (camp, unit) => SkillBeams.getInstance().reach(camp, unit)
  show.addHpAddBoss = (boss, amount) => floats.addHpAddBoss(boss, amount)
  show.boneEffect = (target, boneId, source) => floats.addBoneEffect(target, boneId, source)
  show.limitedEffect = (target, boneId, source) =>
    floats.addBoneEffectByVORoleLimit(target, boneId, source, false, MOST_SPECIALS)
  show.boneAtSquare = ({ camp, index }, boneId) => floats.addBoneEffectByPosition(camp, index, boneId)
  show.boneOnPath = (camp, distance, boneId) => floats.addBoneEffectByMonsterDistance(camp, distance, boneId)
  show.buffStack = showBuffStack
  show.oneTimeEffect = showOneTimeEffect
  show.positionBuff = showPositionBuff
}

export function files(): SubloadItem[] {
  const needed = new BattleFiles()
  for (const sheet of SHEETS) needed.add(sheetFile(sheet), AssetType.picture)
  for (const id of Object.values({ ...MonsterEffect, ...HeartBone })) needed.addAssetBone(id)
  for (const { voRole } of PveLiveItemControl.getInstance().items) {
    needed.addAssetBone(voRole.csvLiveItemData.boneID)
    needed.addAssetBone(voRole.csvLiveItemData.touchBoneID)
  }
  for (const id of [...PROMPT_SOUNDS, ...IMPACTS]) needed.addSound(id)
  if (!SoundControl.getInstance().musicMuted) needed.add(Music.boss, AssetType.sound)
  return needed.list
}

export function enter(): void {
  forgetReplacedSheets()
  overField.enter()
  Crowd.getInstance().enter()
  BattleSounds.getInstance().enter()
  for (const member of afterTicks()) BattleFrames.getInstance().add(member)
  BattleFrames.getInstance().addMoving(PveFloatEffectControl.getInstance())
}

export function exit(): void {
  for (const member of afterTicks()) BattleFrames.getInstance().remove(member)
  BattleFrames.getInstance().removeMoving(PveFloatEffectControl.getInstance())
  PveFloatEffectControl.getInstance().destroy()
  FlyingEnergy.getInstance().destroy()
  BossPrize.getInstance().destroy()
  RivalsHeart.getInstance().clear()
  SkillBeams.getInstance().clear()
  RoleBullet.dismissSpent()
  Crossing.forget()
  BattleSounds.getInstance().exit()
  overField.exit()
}
