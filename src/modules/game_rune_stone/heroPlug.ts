import type { HeroPlug } from '@/modules/herocultivatemain/heroPlugs'
import { BagKind } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { areRunesOpen, RUNE_STONES, tapRuneButton } from './runeStoneWays'
import { VORuneStoneControl } from './vos/VORuneStoneControl'

const store = VORuneStoneControl.getInstance

export default {
  teamButtons: {
    btn_rune: {
      title: 'rune_stone_title',
      order: 20,
      icon: () => `ui/icon/runeStone/${areRunesOpen() ? 'open' : 'locked'}.png`,
      wanted: ({ arrayID }) => arrayID && NewOpenFunctionControl.getInstance().checkShow(RUNE_STONES),
      tap: ({ arrayID }) => tapRuneButton(arrayID),
      redPoint: ({ arrayID }) =>
        areRunesOpen()
          ? store().m_addRuneBag || store().getCurTeamRuneRedPoint(arrayID)
          : VOItemControl.getInstance().getItemsByBagType(BagKind.oldRunes).length,
    },
  },
  changes: () => [[store(), 'RUNE_STONE_PAGE_CHANGE']],
} satisfies HeroPlug
