import { AWAKENING_COST } from '../../src/modules/game_breaktrough/trialRules'
import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { artifacts } from '../braveTrials'
import { type Goods, stacking } from '../items'
import { gold } from '../prizes'
import { item } from '../rows'

const awakened = artifacts.filter(({ opens }) => opens)

export default [
  // Trials bring it for ever, but nobody needs more than awakens all: what comes beyond that is worth gold.
  {
    id: AWAKENING_COST.dropID,
    drawing: 'artifact-dust',
    quality: 3,
    ...stacking,
    maxNum: awakened.length * AWAKENING_COST.dropNum,
    maxNumCompensate: [gold(20)],
  },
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
