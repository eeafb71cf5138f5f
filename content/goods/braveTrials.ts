import { AWAKENING_COST } from '../../src/modules/game_breaktrough/trialRules'
import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { artifacts } from '../braveTrials'
import { type Goods, stacking } from '../items'
import { item } from '../rows'

export default [
  { id: AWAKENING_COST.dropID, drawing: 'amphora', quality: 3, ...stacking },
  ...artifacts.map(({ id, drawing, tier }) => ({
    id,
    drawing,
    quality: 3 + tier,
    type: ItemType.weapon,
    bag: BagKind.goods,
    maxNum: 1,
    maxNumCompensate: [item(AWAKENING_COST.dropID, AWAKENING_COST.dropNum)],
    source_word: 'trial_artifact_source' as const,
  })),
] satisfies Goods[]
