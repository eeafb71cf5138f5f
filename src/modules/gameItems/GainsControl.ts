import { PanelControl } from '@/common/scene/PanelControl'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import type { Button } from '@/uikit/Button'
import type { Component } from '@/uikit/Component'
import type { GraphHolder } from '@/uikit/GraphHolder'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { congratulationsId, playCongratulations } from './congratulations'
import { endsAwayFromHome } from './endsAwayFromHome'
import { flyMoney } from './flyItem/flyRewards'
import { RewardCells } from './RewardCells'

type GainsView = Component & { m_sk_loader: GraphHolder; m_btn_confirm: Button }

/** What the simpler reward pop-ups have in common: congratulations, cells, and a button that closes. */
export abstract class GainsControl<View extends GainsView> extends PanelControl<View> {
  protected items: readonly VOItemBase[] = []
  declare private cells: RewardCells
  private readonly m_gongXiHuoDeBone = new BoneBase()

  protected abstract get list(): UIList

  override initOnceWhenOnShow(): void {
    this.cells = new RewardCells(this.list)
    this.view.m_sk_loader.setDisplay(this.m_gongXiHuoDeBone)
    this.view.m_btn_confirm.onClick(this, this.close)
    endsAwayFromHome(this)
  }

  override updateOnShow(): void {
    this.m_gongXiHuoDeBone.reset(congratulationsId(), null, PlayMode.endless)
    playCongratulations()
    HomeTopBarControl.getInstance().holdAmounts(true)
    this.cells.show(this.items)
  }

  override updateOnHide(): void {
    this.cells.clear()
    HomeTopBarControl.getInstance().holdAmounts(false)
    this.m_gongXiHuoDeBone.paused()
  }

  private close(): void {
    const { money } = this.cells
    this.hideScene()
    flyMoney(money)
  }
}
