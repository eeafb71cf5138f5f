import { UI_PanelLegendStone } from '@/guicode/viewuicode/game_hero_cultivate'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import type { HeroPlug } from '../heroPlugs'
import { areGemsOpen } from './gemWays'
import { LegendStonePageControl } from './LegendStonePageControl'
import { VOItemLegendGemControl } from './vos/VOItemLegendGemControl'

const functions = NewOpenFunctionControl.getInstance

export default {
  pageTabs: {
    gems: {
      title: 'legend_gem_tab',
      order: 20,
      part: team => new LegendStonePageControl(UI_PanelLegendStone.createInstance(), team),
      wanted: () => areGemsOpen() || functions().checkShow(FunctionId.legendGems),
      redPoint: () =>
        areGemsOpen() &&
        Object.values(VOItemLegendGemControl.getInstance().syncAllGemData()).some(({ redpoint }) => redpoint),
    },
  },
  changes: () => [[MeControl.getInstance(), 'RESORCE_CHANGE']],
} satisfies HeroPlug
