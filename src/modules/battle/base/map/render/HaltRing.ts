import { SoundId } from '@/common/sound/SoundId'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { single } from '@/utils/single'
import { Camp } from '../../kinds'
import { BattleFrames, type Moving } from '../../render/BattleFrames'
import { BattleSounds } from '../../render/feedback/BattleSounds'
import { HALT_MS } from '../../rules'
import { VOPveControl } from '../../vos/VOPveControl'
import { PlayerAvatars } from './PlayerAvatars'

const SECOND = 1000
/** By the seconds that are left. */
const COLOURS = ['#ff4a3d', '#ff9d2e', '#ffd84a']
/** How much larger it begins than it ends. */
const REACH = 1.2

/** The own player has lost a life, and the monsters stand still: a ring closes around the tower until they walk on. */
export class HaltRing implements Moving {
  static readonly getInstance = single(() => new HaltRing())

  private left = 0

  begin(): void {
    if (VOPveControl.getInstance().m_playerInfoMe.hp <= 0) return
    PvePlayControl.getInstance().callForSummon()
    this.left = HALT_MS
    this.tellSecond()
    BattleFrames.getInstance().addMoving(this)
  }

  move(elapsedMs: number): void {
    const { left } = this
    this.left = Math.max(0, left - elapsedMs)
    if (Math.ceil(left / SECOND) !== Math.ceil(this.left / SECOND)) this.tellSecond()
    PlayerAvatars.getPlayPlayerUI(Camp.own)?.m_halt.scale(1 + (REACH * this.left) / HALT_MS)
    if (!this.left) this.end()
  }

  end(): void {
    this.left = 0
    BattleFrames.getInstance().removeMoving(this)
  }

  private tellSecond(): void {
    const ring = PlayerAvatars.getPlayPlayerUI(Camp.own)?.m_halt
    const seconds = Math.ceil(this.left / SECOND)
    if (!ring) return
    ring.visible = seconds > 0
    if (!seconds) return
    ring.color = COLOURS[seconds - 1]
    BattleSounds.getInstance().play(SoundId.count)
  }
}
