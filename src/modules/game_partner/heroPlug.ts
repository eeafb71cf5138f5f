import { UI_ItemPartnerScene } from '@/guicode/viewuicode/game_hero_cultivate'
import type { HeroPlug } from '@/modules/herocultivatemain/heroPlugs'
import { PartnerScenePart } from './PartnerScenePart'
import { arePartnersOpen, firstScene, hasPartners } from './partnerWays'

export default {
  pageTabs: {
    partners: {
      title: 'partner_tab',
      order: 30,
      part: () => new PartnerScenePart(UI_ItemPartnerScene.createInstance(), firstScene),
      mayOpen: hasPartners,
      isShut: () => !arePartnersOpen(),
    },
  },
} satisfies HeroPlug
