import { word } from '@/globals/word'
import { HintAttrControl } from '@/modules/hint/attr/HintAttrControl'
import { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { go } from '@/modules/utils/go'
import { heroHooks } from '../heroHooks'
import { openLegendGem, withGemPage } from './gemWays'
import { VOItemLegendGemControl } from './vos/VOItemLegendGemControl'

export function plugIn(): void {
  const store = VOItemLegendGemControl.getInstance()
  const bag = VOItemControl.getInstance()

  heroHooks.attributes.push((_, arrayID) => store.attributesFor(arrayID))
  go.legendGem = gem => gem instanceof VOItemBase && gem.isReal() && openLegendGem(gem)

  // What has changed comes before each reply, in the syncs of items and arrays.
  RecieveRole.handle({
    __sc__p_role_battlelegendgemup: confirmed(),
    __sc__p_role_battlelegendgemdown: confirmed(),
    __sc__p_role_itemlegendgemlevelup: confirmed(({ context }) => {
      const gem = bag.getItemByUUID(context.gemUUID)
      if (!gem) return
      const valueAt = (level: number) => ItemLegendGemTableDataUtils.getFightValueByLevel(gem.id, level)
      const gain = valueAt(gem.serverData.level) - valueAt(gem.serverData.level - 1)
      HintAttrControl.getInstance().hint(
        `${word('legend_stone_info_text_levelup_success')}\n${word('legend_stone_info_text_fight_value')}+${gain}`,
      )
    }),
    __sc__p_role_itemlegendgemstarup: confirmed(({ context }) => {
      const gem = bag.getItemByUUID(context.gemUUID)
      if (gem)
        withGemPage(({ LegendStoneResultControl }) => LegendStoneResultControl.getInstance().openScene(gem))
    }),
    __sc__p_role_itemlegendgemcompose: confirmed(({ rewards }) => {
      const gem = bag.getItemByStaticId(rewards[0]?.dropID)
      if (gem)
        withGemPage(({ LegendStoneResultControl }) => LegendStoneResultControl.getInstance().openScene(gem))
    }),
  })
}
