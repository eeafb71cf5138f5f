import { onDemand } from '@/common/subloading/onDemand'

const withTips = onDemand(() => import('./rune_convert/RuneConvertTipsControl'))
const withPage = onDemand(() => import('./rune_convert/RuneConvertPageControl'))

export const openConvertTips = (): void =>
  withTips(({ RuneConvertTipsControl }) => RuneConvertTipsControl.getInstance().scene.showScene())

export const openRuneConversion = (): void =>
  withPage(({ RuneConvertPageControl }) => RuneConvertPageControl.getInstance().scene.showScene())
