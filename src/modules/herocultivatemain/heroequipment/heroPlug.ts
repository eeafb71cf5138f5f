/*
 * Describes the relic tabs of the hero page and of a single hero's info, both sharing one title,
 * place and opening rule.
 */
import { UI_ItemHeroInfoEquipment } from '@/guicode/viewuicode/game_hero_cultivate'
import type { HeroPlug } from '../heroPlugs'
import { RelicUpgradePart } from './equipment/RelicUpgradePart'
import { HeroEquipmentPanelControl } from './HeroEquipmentPanelControl'
import { VOEquipmentControl } from './vos/VOEquipmentControl'

/**
 * A function, so the store is fetched on use and not while modules load.
 */
const store = () => VOEquipmentControl.getInstance()
const tab = {
  title: 'relic_tab',
  order: 20,
  mayOpen: () => store().mayOpen(),
  isShut: () => !store().getEquipmentBtnIsOpen(),
} as const

export default {
  pageTabs: {
    relics: {
      ...tab,
      part: () => new HeroEquipmentPanelControl(),
      redPoint: () => store().getEquipmentRedPoint(),
    },
  },
  infoTabs: {
    relics: {
      ...tab,
      part(hero) {
        const view = UI_ItemHeroInfoEquipment.createInstance()
        // The whole view is the holder here; the part draws into its inner block.
        return new RelicUpgradePart(view.m_item_upgrade, () => hero().id, view)
      },
      wanted: hero => hero.heroData?.hasEquipment,
      redPoint: hero => store().getEquipmentRedPoint(hero.id),
    },
  },
} satisfies HeroPlug
