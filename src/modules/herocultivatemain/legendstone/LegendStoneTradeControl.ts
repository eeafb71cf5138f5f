import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewLegendStoneTrade } from '@/guicode/viewuicode/game_hero_cultivate'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { buyExchange } from '@/modules/mall/purchases'
import { showItem } from '@/modules/panels/drops'
import { fitToList } from '@/modules/panels/fitToList'
import { holds } from '@/modules/utils/owned'
import { single } from '@/utils/single'
import { gemScenes } from './scenes'
import { dusts, spareShards } from './trades'

const TRADES = { resolve: spareShards, synth: dusts }

/** Breaks spare shards up into dust, or combines dust. */
export class LegendStoneTradeControl extends PanelControl<UI_ViewLegendStoneTrade> {
  static readonly getInstance = single(
    () => new LegendStoneTradeControl(UI_ViewLegendStoneTrade, gemScenes.trade),
  )

  private kind: keyof typeof TRADES = 'resolve'

  openScene(kind: keyof typeof TRADES): void {
    this.kind = kind
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  protected override draw(): void {
    const { view, kind } = this
    const trades = TRADES[kind]()
    view.m_txt_title.text = word(`legend_gem_${kind}`)
    view.c_state.pageIf('trades', trades.length)
    view.m_item_list.fill(trades, (line, { row: { id, commonCost, exchangeItem }, times }) => {
      const manifold = ([drop]: typeof commonCost) => ({ ...drop, dropNum: drop.dropNum * times })
      line.name = `trade_${id}`
      showItem(line.m_item_skin, manifold(commonCost))
      showItem(line.m_item_reward, manifold(exchangeItem))
      line.m_btn_reward.title = word(`legend_gem_${kind}`)
      line.m_btn_reward.grayed = !holds(commonCost[0])
      line.m_btn_reward.setClick(line, () => buyExchange(id, times))
    })
    fitToList(view, view.m_item_list)
  }
}
