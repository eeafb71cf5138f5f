import {
  ItemCompanionLevelUpTableData,
  ItemCompanionSceneTableData,
  ItemCompanionTableData,
} from '../../src/staticdata/fashion'
import { itemIcon } from '../items'
import { PARTNER_SCENE, partnerScenePicture, partners } from '../partners'
import { gold } from '../prizes'
import { rows } from '../rows'

export const scenes = rows(ItemCompanionSceneTableData, [
  { id: PARTNER_SCENE, sceneUrl: partnerScenePicture },
])

export const companions = rows(
  ItemCompanionTableData,
  partners.map(({ id }) => ({ id, scene: PARTNER_SCENE, icon: itemIcon(id) })),
)

const TOP_LEVEL = 3

export const levels = rows(
  ItemCompanionLevelUpTableData,
  partners.flatMap(({ id, finds }) =>
    ([1, 2, 3] as const).map(level => ({
      companionId: id,
      level,
      show: true,
      // Another one of a partner raises its level.
      stuffNum: level < TOP_LEVEL ? 1 : 0,
      carryPrize: [gold(finds * level)],
      carryInfo: 'partner_carry_gold' as const,
      exploreInfo: `partner_explore_${id}` as const,
    })),
  ),
)
