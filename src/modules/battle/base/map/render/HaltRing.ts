import { SoundId } from '@/common/sound/SoundId'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { single } from '@/utils/single'
import { BattleLoop } from '../../BattleLoop'
import { PveBuffControl } from '../../buff/PveBuffControl'
import { Camp } from '../../kinds'
import { BattleFrames, type Moving } from '../../render/BattleFrames'
import { BattleSounds } from '../../render/feedback/BattleSounds'
import { HALT_BUFF, HALT_MS, TICK_MS } from '../../rules'
import { VOPveControl } from '../../vos/VOPveControl'
import { PlayerAvatars } from './PlayerAvatars'

const SECOND = 1000
/** By the seconds that are left. */
const COLOURS = ['#ff4a3d', '#ff9d2e', '#ffd84a']
/** How much larger it begins than it ends. */
const REACH = 0.6

const battleMs = (): number => {
  const { ticks, fraction } = BattleLoop.getInstance()
  return (ticks + fraction) * TICK_MS
}

/**
 * The own player has lost a life, and the monsters stand still: a ring closes around the tower, and the seconds are counted,
 * until they walk on.
 */
export class HaltRing implements Moving {
  static readonly getInstance = single(() => new HaltRing())

  private endsAt = 0
  private secondsShown = 0

  begin(lastsMs = HALT_MS): void {
    if (VOPveControl.getInstance().m_playerInfoMe.hp <= 0) return
    this.secondsShown = 0
    this.endsAt = battleMs() + lastsMs
    BattleFrames.getInstance().addMoving(this)
  }

  /** After a reload the monsters stand still for what was left. */
  takeUp(): void {
    this.end()
    const halts = PveBuffControl.getInstance().all.filter(
      ({ buffId, target }) => buffId === HALT_BUFF && target.voRole.campId === Camp.own,
    )
    if (halts.length) this.begin(Math.max(...halts.map(({ lifetime }) => lifetime)))
  }

  move(): void {
    const left = this.endsAt - battleMs()
    if (left <= 0) {
      this.end()
      return
    }
    PlayerAvatars.getPlayPlayerUI(Camp.own)?.m_halt.scale(1 + (REACH * left) / HALT_MS)
    const seconds = Math.ceil(left / SECOND)
    if (seconds !== this.secondsShown) this.tell(seconds)
  }

  end(): void {
    PlayerAvatars.getPlayPlayerUI(Camp.own)?.c_monsters.pageIf('stand still', false)
    BattleFrames.getInstance().removeMoving(this)
  }

  private tell(seconds: number): void {
    const view = PlayerAvatars.getPlayPlayerUI(Camp.own)
    this.secondsShown = seconds
    PvePlayControl.getInstance().callForSummon()
    if (!view) return
    view.c_monsters.page = 'stand still'
    view.m_halt.color = view.m_txt_halt.color = COLOURS[seconds - 1]
    view.m_txt_halt.text = seconds
    view.t_count.play()
    BattleSounds.getInstance().play(SoundId.count)
  }
}
