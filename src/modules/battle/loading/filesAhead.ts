import { AssetType } from '@/common/assets/AssetType'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { MeControl } from '@/modules/me_data/MeControl'
import { all } from '@/modules/utils/shapes'
import { BattleHeroAwakenTableDataUtils } from '@/modules/utils/towers'
import { ItemTableData } from '@/staticdata/items'
import { CSVLiveItemTableData, CSVMapSkinTableData } from '@/staticdata/looks'
import { CSVPveBattleData, PveCampaignByScoreTableData } from '@/staticdata/monsters'
import { PveCampaignTableData } from '@/staticdata/pve'
import type { HeroSetup } from '../base/BattleSetup'
import { FightType } from '../base/fightTypes'
import { Camp } from '../base/kinds'
import { files as mapFiles } from '../base/map/render/inBattle'
import { files as feedbackFiles } from '../base/render/feedback/inBattle'
import { DEFAULT_SKIN_GROUP } from '../base/vos/VOBattleHero'
import { BattleFiles } from './BattleFiles'
import { COMMON_EFFECTS } from './SubloadingPve'

/** The shots of most heroes: whoever the rival is, their team needs this sheet. */
const THINGS = 'effect/things.png'

/**
 * What a battle will show in which these heroes fight: of its loading, the part that can begin before there is a battle.
 * `films` are the large sheets of what their shots and hits look like.
 */
export function filesAhead(heroes: readonly HeroSetup[]): Record<'films' | 'others', SubloadItem[]> {
  const team = new BattleFiles()
  const field = new BattleFiles()
  for (const name of usualField()) field.add(name, AssetType.picture)
  for (const { boneID } of all(CSVLiveItemTableData)) field.addAssetBone(boneID)
  for (const id of COMMON_EFFECTS) field.addAssetBone(id)
  for (const { heroID, level, skinGroupID } of heroes) {
    field.add(ItemTableData.getData(heroID)?.icon, AssetType.picture)
    team.addHero(
      {
        heroID,
        awakenLevel: BattleHeroAwakenTableDataUtils.getAwakenLevelByHeroIDAndTrainLevel(heroID, level),
        camp: Camp.own,
        m_skinGroupID: skinGroupID || DEFAULT_SKIN_GROUP,
      },
      ({ battleSkillVec }) => battleSkillVec,
    )
  }
  const others = [...field.list, ...feedbackFiles(), ...mapFiles(), ...team.list.filter(isSkeleton)]
  team.add(THINGS, AssetType.picture)
  const films = team.list.filter(isPicture)
  const names = films.map(({ assetName }) => assetName)
  return {
    films,
    others: [
      // Or a film would come as soon as these.
      ...others.filter(file => isPicture(file) && !names.includes(file.assetName)),
      ...others.filter(isSkeleton).flatMap(skeleton => [skeleton, pictureOf(skeleton)]),
    ],
  }
}

const isPicture = ({ assetType }: SubloadItem): boolean => assetType === AssetType.picture
const isSkeleton = ({ assetType }: SubloadItem): boolean => assetType === AssetType.skeleton

/** The water around the boards of a ladder battle or a lesson, the player's board, and that of who wears none of their own. */
function usualField(): (string | undefined)[] {
  const ladder = all(PveCampaignByScoreTableData).find(({ typeVec }) => typeVec.includes(FightType.ladder))
  const campaign = PveCampaignTableData.getData(ladder?.campaignID ?? 0)
  const own = CSVMapSkinTableData.getData(MeControl.getInstance().voRole.mapSkinID)
  return [
    CSVPveBattleData.getData(campaign?.pveDataID ?? 0)?.mapTexture,
    own?.map_down,
    CSVMapSkinTableData.getData(0)?.map_up,
  ]
}

const pictureOf = (skeleton: SubloadItem): SubloadItem => ({
  ...skeleton,
  assetName: skeleton.assetName.replace(/\.json$/, '.png'),
})
