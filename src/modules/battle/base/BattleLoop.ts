import { single } from '@/utils/single'
import { AIPlayerControl } from './ai/AIPlayerControl'
import { PveBuffControl } from './buff/PveBuffControl'
import { PveBulletControl } from './bullet/PveBulletControl'
import { PveEnergyControl } from './energy/PveEnergyControl'
import type { ITick } from './ITick'
import { later } from './later'
import { PveLiveItemControl } from './liveitem/PveLiveItemControl'
import { PveMonsterControl } from './monster/PveMonsterControl'
import { PveActionControl } from './PveActionControl'
import { PveWaveControl } from './PveWaveControl'
import { TICK_MS } from './rules'
import { parts } from './seams/parts'
import { PveShowCloseFinalControl } from './showCloseFinal/PveShowCloseFinalControl'
import { PveSkillEffectControl } from './skilleffect/PveSkillEffectControl'
import { PveStateControl } from './state/PveStateControl'
import { StatePVEPlayBoss } from './state/StatePVEPlayBoss'
import { PveTowerControl } from './tower/PveTowerControl'
import { PveTweenControl } from './tween/PveTweenControl'
import { BattleHeroSkillControl } from './vos/BattleHeroSkillControl'

/** Of a longer gap between two frames, as when the page was hidden, only this much is made up for. */
const LONGEST_GAP_MS = 1000

/** Turns the time that frames bring into ticks of one length, and says what a tick is. */
export class BattleLoop implements ITick {
  static readonly getInstance = single(() => new BattleLoop())

  /** How many the battle has had. */
  ticks = 0
  private owedMs = 0

  /** How much of the next tick has passed, from 0 to 1: the display draws so far between the last two. */
  get fraction(): number {
    return this.owedMs / TICK_MS
  }

  /** Whether that much more time would bring a tick. */
  ticksAfter(elapsedMs: number): boolean {
    return this.owedMs + elapsedMs >= TICK_MS
  }

  reset(): void {
    this.ticks = this.owedMs = 0
  }

  refresh(elapsedMs: number): void {
    const ticker = PveTweenControl.getInstance()
    this.owedMs += Math.min(elapsedMs, LONGEST_GAP_MS)
    while (this.owedMs >= TICK_MS) {
      this.owedMs -= TICK_MS
      // A tick may decide the battle, which pauses it.
      if (!ticker.isStop) this.tick()
    }
  }

  /** The order is part of the rules: with another one, every record plays differently. */
  tick(): void {
    this.ticks++
    later.refresh(TICK_MS)
    PveStateControl.getInstance().refresh(TICK_MS)
    AIPlayerControl.getInstance().refresh(TICK_MS)

    PveWaveControl.getInstance().refresh(TICK_MS)
    // Nobody may shoot while a boss is announced, so nobody walks either.
    if (!StatePVEPlayBoss.bossEnterIng) PveMonsterControl.getInstance().refresh(TICK_MS)

    PveTowerControl.getInstance().refresh(TICK_MS)
    BattleHeroSkillControl.getInstance().refresh(TICK_MS)
    parts.trainers?.refresh?.(TICK_MS)
    parts.playerSkills?.refresh?.(TICK_MS)
    parts.mythicPlusSkills?.refresh?.(TICK_MS)
    parts.traps?.refresh?.(TICK_MS)
    parts.rollers?.refresh?.(TICK_MS)
    PveLiveItemControl.getInstance().refresh(TICK_MS)
    PveBulletControl.getInstance().refresh(TICK_MS)

    PveBuffControl.getInstance().refresh(TICK_MS)
    PveSkillEffectControl.getInstance().refresh(TICK_MS)
    PveEnergyControl.getInstance().refresh(TICK_MS)
    parts.unionBoss?.refresh?.(TICK_MS)

    parts.trophies?.refresh?.(TICK_MS)
    // These only tell others what the tick has brought.
    PveActionControl.getInstance().refresh(TICK_MS)
    parts.reconnect?.refresh?.(TICK_MS)
    PveShowCloseFinalControl.getInstance().refresh(TICK_MS)
    parts.helper?.refresh?.(TICK_MS)
    parts.popWords?.refresh?.(TICK_MS)
  }
}
