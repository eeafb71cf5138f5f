import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOSeasonControl } from '../vos/VOSeasonControl'
import { openSeason } from './seasonWays'

const waiting = () => VOSeasonControl.getInstance().getToRecieveSeasonPrizeList()

export const plugIn = (): void =>
  void prizePlaces.push({ prizes: () => waiting().flatMap(({ prize }) => prize), open: () => openSeason() })
