import { UI_ItemPartnerScene } from '@/guicode/viewuicode/game_hero_cultivate'
import type { HeroPlug } from '@/modules/herocultivatemain/heroPlugs'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { PartnerScenePart } from './PartnerScenePart'
import { firstScene } from './partnerWays'

const PARTNERS = 1054

export default {
  pageTabs: {
    partners: {
      title: 'partner_tab',
      order: 30,
      part: () => new PartnerScenePart(UI_ItemPartnerScene.createInstance(), firstScene),
      mayOpen: () => NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(PARTNERS),
    },
  },
} satisfies HeroPlug
