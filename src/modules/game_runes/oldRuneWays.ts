import { panelOnDemand } from '@/common/subloading/onDemand'

export const openConvertTips = panelOnDemand(
  () => import('./rune_convert/RuneConvertTipsControl'),
  'RuneConvertTipsControl',
)

export const openRuneConversion = panelOnDemand(
  () => import('./rune_convert/RuneConvertPageControl'),
  'RuneConvertPageControl',
)
