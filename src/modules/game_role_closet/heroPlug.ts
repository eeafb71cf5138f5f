import type { HeroPlug } from '@/modules/herocultivatemain/heroPlugs'
import { FashionShowPositionTableData } from '@/staticdata/fashion'
import { openCloset } from './closetWays'
import { VORoleClosetControl } from './vos/VORoleClosetControl'

const CLOTHES = 3

export default {
  teamButtons: {
    btn_closet: {
      title: 'closet_title',
      order: 80,
      icon: () => FashionShowPositionTableData.getData(CLOTHES)?.typeIconUrl ?? '',
      wanted: ({ fightType }) => !fightType,
      tap: openCloset,
      redPoint: () => VORoleClosetControl.getInstance().hasNews,
    },
  },
  changes: () => [[VORoleClosetControl.getInstance(), 'ROLE_CLOSET_CHANGE']],
} satisfies HeroPlug
