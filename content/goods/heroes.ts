import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { place } from '../art/icons'
import { inside, picture } from '../art/svg'
import { skins } from '../heroSkins'
import { type Goods, lasting, stacking } from '../items'
import { Good } from '../prizes'
import { item } from '../rows'
import { settings } from '../settings'
import { portrait } from '../skeletons/portrait'

/** Of what a skin is about: at its bearer's shoulder. */
const sign = (ornament: string): string => place(ornament, -2, 2, 50)

/** Further copies of a skin lie on its stack until they are broken down. */
const skinGoods = skins.flatMap(({ id, trial, quality, ornament, look }) => {
  const drawing = () => portrait(look, { behind: sign(ornament) })
  const skin = { type: ItemType.heroSkin, bag: BagKind.looks, quality, drawing }
  return [
    { id, ...skin, canStacking: true, source_word: 'hero_skin_source' as const },
    {
      id: trial,
      ...skin,
      drawing: () =>
        picture(`trial-${id}`, 128, 128, inside(drawing(), 0, 0) + place('alarm-clock', 82, 80, 46)),
      ...lasting(7),
      maxNumCompensate: [item(settings.item_id_colours.value, 30)],
      source_word: 'hero_skin_trial_source' as const,
    },
  ]
})

export default [
  { id: Good.pith, drawing: 'droplet', quality: 4, ...stacking },
  ...skinGoods,
] satisfies Goods[]
