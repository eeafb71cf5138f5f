import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { BoneLoadControl, BoneType } from '@/modules/bone/BoneLoadControl'
import type { CSVMonsterData } from '@/staticdata/monsters'
import { BattleFiles } from './BattleFiles'

/** Fetches what a boss shows, as soon as it is known which one comes. */
export function fetchBoss(boss: CSVMonsterData): void {
  const files = new BattleFiles()
  files.addMonster(boss.id)
  for (const { assetName, assetType } of files.list)
    if (assetType === AssetType.skeleton)
      BoneLoadControl.getInstance().loadBone(assetName, undefined, BoneType.battle)
  const pictures = [boss.bossIcon, boss.bossNameImag].filter(Boolean)
  AssetControl.getInstance().fetchAhead(
    pictures.map(assetName => ({ assetName, assetType: AssetType.battle })),
  )
}
