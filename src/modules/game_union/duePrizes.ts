import { onDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { chestPrizes } from './guildChests'

const withDetails = onDemand(() => import('./union_detailed/UnionDetailedMainControl'))

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: chestPrizes,
    open: () =>
      withDetails(({ UnionDetailedMainControl }) => UnionDetailedMainControl.getInstance().openChests()),
  })
