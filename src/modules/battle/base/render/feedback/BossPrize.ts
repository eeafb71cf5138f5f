import { SoundId } from '@/common/sound/SoundId'
import { ImageSprite } from '@/engine/ImageSprite'
import { tweens } from '@/engine/Tweens'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { PveTransformUtils } from '@/utils/PveTransformUtils'
import { single } from '@/utils/single'
import type { MapPoint } from '../../map/MonsterPath'
import type { Accent } from '../../seams/accents'
import { hud } from '../../seams/hud'
import { BattleScreen } from '../BattleScreen'
import { BattleSounds } from './BattleSounds'
import { framesOf, showFrame } from './sheets'

const BOLTS = 8
/** They burst out of the boss, and fly to the counter one after another. */
const BURST = { reach: 70, ms: 160 }
const FLIGHT = { ms: 420, apart: 45 }
/** In the sheet's own size. */
const SIZE = 0.8
const LANDS: Accent = { climbs: true, volume: 0.7 }

/** A boss has fallen: its energy springs out of it, and is seen to reach the player's counter. */
export class BossPrize {
  static readonly getInstance = single(() => new BossPrize())

  private readonly bolts: ImageSprite[] = []
  private flying = 0

  /** What the player has received, but has not yet seen come. */
  private unseen = 0

  /** Of several that fall at once, the first one's energy is seen to fly. */
  burst({ x, y }: MapPoint, amount: number): void {
    if (this.flying) return
    const panel = PvePlayControl.getInstance()
    for (let i = 0; i < BOLTS; i++) {
      this.bolts[i] ??= Object.assign(new ImageSprite(), { name: 'BossPrize', touchable: false })
      panel.addToUITop(showFrame(this.bolts[i], framesOf('shots', 'energy')[0]).scale(SIZE))
    }
    const { parent } = this.bolts[0]
    if (!parent) return
    const from = PveTransformUtils.TransformStageToUI(
      parent,
      BattleScreen.getInstance().m_viewPveContainer,
      x,
      y,
    )
    const counter = parent.globalToLocal(panel.getGoldPosition())
    this.flying = BOLTS
    this.unseen = amount
    panel.energyUnderWay = amount
    for (let i = 0; i < BOLTS; i++) {
      const bolt = this.bolts[i].pos(from.x, from.y)
      const angle = (2 * Math.PI * i) / BOLTS
      const out = { x: from.x + BURST.reach * Math.cos(angle), y: from.y + BURST.reach * Math.sin(angle) }
      tweens.to(bolt, out, BURST.ms, 'cubicOut')
      const goal = { x: counter.x, y: counter.y }
      tweens.to(bolt, goal, FLIGHT.ms, 'quadIn', () => this.land(bolt), BURST.ms + i * FLIGHT.apart)
    }
    from.recover()
    counter.recover()
  }

  destroy(): void {
    for (const bolt of this.bolts.splice(0)) {
      tweens.clearAll(bolt)
      bolt.destroy()
    }
    this.flying = 0
    PvePlayControl.getInstance().energyUnderWay = 0
  }

  private land(bolt: ImageSprite): void {
    const panel = PvePlayControl.getInstance()
    if (this.flying === BOLTS) hud.floatEnergy(this.unseen)
    this.flying--
    bolt.removeSelf()
    panel.energyUnderWay = Math.round((this.unseen * this.flying) / BOLTS)
    panel.setSpUI()
    BattleSounds.getInstance().play(SoundId.count, LANDS)
  }
}
