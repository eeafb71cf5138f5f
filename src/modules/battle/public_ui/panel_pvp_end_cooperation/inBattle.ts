import { BoneId } from '@/modules/bone/BoneId'
import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { BattleFiles } from '../../loading/BattleFiles'
import { PvpEndCooperationControl } from './PvpEndCooperationControl'

const ENDING_HERE = [
  FightType.cooperation,
  FightType.cooperationGuide,
  FightType.cooperationActivity,
  FightType.unionBoss,
  FightType.unionWarBoss,
  FightType.bountyBoss,
  FightType.mythicPlus,
]

export function plugIn(): void {
  const screen = PvpEndCooperationControl.getInstance()
  for (const fightType of ENDING_HERE) endScreens[fightType] = () => screen.scene.showScene()
  shareScreens.cooperationEnd = screen
}

export function laterFiles() {
  const wanted = new BattleFiles()
  if (VOPveControl.getInstance().isCooperationMod()) wanted.addAssetBone(BoneId.partnersWon)
  return wanted.list
}
