import { AssetType } from '@/common/assets/AssetType'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { BattleHeroAwakenTableDataUtils } from '@/modules/utils/towers'
import { ItemTableData } from '@/staticdata/items'
import type { HeroSetup } from '../base/BattleSetup'
import { Camp } from '../base/kinds'
import { files as mapFiles } from '../base/map/render/inBattle'
import { files as feedbackFiles } from '../base/render/feedback/inBattle'
import { DEFAULT_SKIN_GROUP } from '../base/vos/VOBattleHero'
import { BattleFiles } from './BattleFiles'
import { COMMON_EFFECTS } from './SubloadingPve'

/**
 * What a battle will show in which these heroes fight: of its loading, the part that can begin before there is a battle. The
 * first lesson needs no shots before it begins.
 */
export function filesAhead(heroes: readonly HeroSetup[], isFirstLesson = false): SubloadItem[] {
  const files = new BattleFiles()
  for (const id of COMMON_EFFECTS) files.addAssetBone(id)
  for (const { heroID, level, skinGroupID } of heroes) {
    files.add(ItemTableData.getData(heroID)?.icon, AssetType.picture)
    files.addHero(
      {
        heroID,
        awakenLevel: BattleHeroAwakenTableDataUtils.getAwakenLevelByHeroIDAndTrainLevel(heroID, level),
        camp: Camp.own,
        m_skinGroupID: skinGroupID || DEFAULT_SKIN_GROUP,
      },
      ({ battleSkillVec }) => battleSkillVec,
    )
  }
  const all = [...feedbackFiles(), ...mapFiles(), ...files.list]
  const ofType = (type: number) => all.filter(({ assetType }) => assetType === type)
  const pictures = ofType(AssetType.picture)
  const figures = ofType(AssetType.skeleton).flatMap(skeleton => [skeleton, pictureOf(skeleton)])
  // Else the large sheets that all share come first: small files wait for answers more than they use the line.
  return isFirstLesson ? [...figures, ...pictures] : [...pictures, ...figures]
}

const pictureOf = (skeleton: SubloadItem): SubloadItem => ({
  ...skeleton,
  assetName: skeleton.assetName.replace(/\.json$/, '.png'),
})
