import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { game } from '@/modules/utils/game'
import { HeroSkinGroupTableDataUtils as skins } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { all } from '@/modules/utils/shapes'
import { ItemHeroSkinDecomposeTableData } from '@/staticdata/looks'
import { openSkinResolve } from '../heroWays'

/** What the copies of skins beyond the first become. */
const ofSpareSkins = (): Drop[] =>
  all(ItemHeroSkinDecomposeTableData).flatMap(({ heroID, heroSkinGroup, prize }) => {
    const skin = skins.getHeroSkinGroupTableData(heroID, heroSkinGroup)?.heroPermanentSkinID ?? 0
    const spare = game.ownCount(skin, DropType.item) - 1
    return spare > 0 ? prize.map(drop => ({ ...drop, dropNum: drop.dropNum * spare })) : []
  })

export const plugIn = (): void =>
  void prizePlaces.push({ prizes: ofSpareSkins, open: openSkinResolve, isTrade: true })
