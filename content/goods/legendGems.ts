import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { type Goods, itemIcon, stacking } from '../items'
import { COMPOSE_NEED, DUSTS, legendGems, STAR_STONES } from '../legendGems'
import { item } from '../rows'

const material =
  (source_word: 'legend_gem_dust_source' | 'legend_gem_star_stone_source', drawings: string[]) =>
  (id: number, at: number): Goods => ({
    id,
    drawing: drawings[at],
    quality: at + 3,
    source_word,
    ...stacking,
  })

export default [
  ...DUSTS.map(material('legend_gem_dust_source', ['gem-dust', 'bright-gem-dust', 'radiant-gem-dust'])),
  ...STAR_STONES.map(material('legend_gem_star_stone_source', ['epic-core', 'legend-core', 'mythic-core'])),
  ...legendGems.flatMap(({ id, fragmentId, quality, drawing }): Goods[] => [
    {
      id,
      drawing,
      quality,
      type: ItemType.legendGem,
      bag: BagKind.goods,
      bigBodyImage: itemIcon(id),
      source_word: 'legend_gem_source',
      // A second one falls to pieces.
      maxNum: 1,
      maxNumCompensate: [item(fragmentId, COMPOSE_NEED)],
    },
    {
      id: fragmentId,
      quality,
      ...stacking,
      bag: BagKind.gemFragments,
      source_word: 'legend_gem_fragment_source',
      drawing: `${drawing}-shard`,
    },
  ]),
] satisfies Goods[]
