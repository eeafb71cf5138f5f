import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { HeroPlug } from './heroPlugs'
import { openSkinResolve } from './heroWays'

const spareSkin = () =>
  VOItemControl.getInstance()
    .getItemsByType(ItemType.heroSkin)
    .find(({ count }) => count > 1)

export default {
  teamButtons: {
    btn_special_skin: {
      title: 'hero_skin_resolve',
      order: 90,
      icon: () => spareSkin()?.getIcon() ?? '',
      wanted: ({ fightType }) => !fightType && spareSkin(),
      tap: openSkinResolve,
    },
  },
} satisfies HeroPlug
