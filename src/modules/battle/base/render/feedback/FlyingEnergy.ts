import { ImageSprite } from '@/engine/ImageSprite'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { PveTransformUtils } from '@/utils/PveTransformUtils'
import { single } from '@/utils/single'
import { GOAL } from '../../energy/BOFlyEnergy'
import { PveEnergyControl } from '../../energy/PveEnergyControl'
import type { ITick } from '../../ITick'
import { BattleScreen } from '../BattleScreen'
import { framesOf, showFrame } from './sheets'

/** Shows the energy that is on its way from the field to the panels. */
export class FlyingEnergy implements ITick {
  static readonly getInstance = single(() => new FlyingEnergy())

  private readonly icons: ImageSprite[] = []

  refresh(): void {
    const flying = PveEnergyControl.getInstance().m_flyEnergyDic.list
    for (let i = flying.length; i < this.icons.length; i++) this.icons[i].removeSelf()
    for (let i = 0; i < flying.length; i++) {
      const { x, y, progress } = flying[i]
      const icon = this.icon(i)
      // It sets out at a point of the map, and lands at the player's counter.
      const map = PveTransformUtils.TransformStageToUI(
        icon.parent,
        BattleScreen.getInstance().m_viewPveContainer,
      )
      const counter = icon.parent!.globalToLocal(PvePlayControl.getInstance().getGoldPosition())
      icon.pos(
        x + map.x * (1 - progress) + (counter.x - GOAL.x) * progress,
        y + map.y * (1 - progress) + (counter.y - GOAL.y) * progress,
      )
      map.recover()
      counter.recover()
    }
  }

  destroy(): void {
    for (const icon of this.icons.splice(0)) icon.destroy()
  }

  private icon(index: number): ImageSprite {
    this.icons[index] ??= Object.assign(new ImageSprite(), { name: 'ItemEnergyFly', touchable: false })
    const icon = this.icons[index]
    if (!icon.parent) PvePlayControl.getInstance().addToUITop(showFrame(icon, framesOf('shots', 'energy')[0]))
    return icon
  }
}
