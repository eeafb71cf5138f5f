import { SoundControl } from '@/common/sound/SoundControl'
import { timer } from '@/engine/Timer'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import type { ITick } from '../../ITick'
import { BattleState } from '../../kinds'
import { PveStateControl } from '../../state/PveStateControl'
import { VOPveControl } from '../../vos/VOPveControl'

export const BattleSound = { bossAlarm: 1020, newWave: 1021, bossLands: 1022, liveItem: 1028 } as const

export const Music = {
  battle: 'sound/sound_bgm_battle_boss1.mp3',
  partners: 'sound/sound_ui_pvp_hezuogame.mp3',
  boss: 'sound/bossMusic.mp3',
  home: 'sound/main.mp3',
} as const

/** In a skill's row: any of the usual impacts. */
const ANY_IMPACT = -1
export const IMPACTS = [2001, 2002, 2003]

/** Real milliseconds before the same sound is heard again, the same attack, and any attack. */
const GAP = { sound: 80, attack: 190, anyAttack: 70 }

const usualMusic = (): string =>
  VOPveControl.getInstance().isCooperationMod() ? Music.partners : Music.battle

/** In these the boss's music ends. A round may open right after another one's boss. */
const WITHOUT_BOSS: readonly number[] = [BattleState.start, BattleState.monsters, BattleState.waveEnd]

/** What is heard of a battle. A full board attacks some forty times a second: most of that stays silent. */
export class BattleSounds implements ITick {
  static readonly getInstance = single(() => new BattleSounds())

  /** When each was last heard. */
  private readonly heard = new Map<number, number>()
  private lastAttack = Number.NEGATIVE_INFINITY
  private state = 0

  enter(): void {
    this.state = 0
    SoundControl.getInstance().playMusic(usualMusic())
  }

  exit(): void {
    SoundControl.getInstance().playMusic(Music.home)
  }

  /** What the player should notice. */
  play(soundId: number): void {
    if (this.takeTurn(soundId, GAP.sound)) SoundControl.getInstance().playSoundById(soundId)
  }

  /** A shot or an impact: one of many. */
  playAttack(soundId: number): void {
    if (timer.now - this.lastAttack < GAP.anyAttack || !this.takeTurn(soundId, GAP.attack)) return
    this.lastAttack = timer.now
    const id = soundId === ANY_IMPACT ? IMPACTS[RandomUtils.randomMinMaxInt(0, IMPACTS.length - 1)] : soundId
    SoundControl.getInstance().playSoundById(id, true)
  }

  /** The music follows the battle's phases. */
  refresh(): void {
    const state = PveStateControl.getInstance().getState()
    if (state === this.state) return
    this.state = state
    if (state === BattleState.monsters) this.play(BattleSound.newWave)
    if (WITHOUT_BOSS.includes(state)) SoundControl.getInstance().playMusic(usualMusic())
    else if (state === BattleState.boss) {
      this.play(BattleSound.bossAlarm)
      SoundControl.getInstance().playMusic(Music.boss)
    }
  }

  private takeTurn(soundId: number, gap: number): boolean {
    if (!soundId || timer.now - (this.heard.get(soundId) ?? Number.NEGATIVE_INFINITY) < gap) return false
    this.heard.set(soundId, timer.now)
    return true
  }
}
