import type { HeroPlug } from '@/modules/herocultivatemain/heroPlugs'
import { BagKind } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { areRunesOpen, fetchRunePage, tapRuneButton } from './runeStoneWays'
import { VORuneStoneControl } from './vos/VORuneStoneControl'

const store = VORuneStoneControl.getInstance

export default {
  teamButtons: {
    btn_rune: {
      title: 'rune_stone_title',
      order: 20,
      icon: () => `ui/icon/runeStone/${areRunesOpen() ? 'open' : 'locked'}.png`,
      wanted: ({ arrayID }) =>
        arrayID && NewOpenFunctionControl.getInstance().checkShow(FunctionId.runeStones),
      tap: ({ arrayID }) => tapRuneButton(arrayID),
      fetchAhead: fetchRunePage,
      // Old runes wait there to be converted. While the page is closed, nothing can be done about them.
      redPoint: ({ arrayID }) =>
        areRunesOpen() &&
        (VOItemControl.getInstance().getItemsByBagType(BagKind.oldRunes).length ||
          store().m_addRuneBag ||
          store().getCurTeamRuneRedPoint(arrayID)),
    },
  },
  changes: () => [[store(), 'RUNE_STONE_PAGE_CHANGE']],
} satisfies HeroPlug
