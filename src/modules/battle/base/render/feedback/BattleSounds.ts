import { SoundControl } from '@/common/sound/SoundControl'
import { ANY_IMPACT, SoundId } from '@/common/sound/SoundId'
import { timer } from '@/engine/Timer'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import type { ITick } from '../../ITick'
import { BattleState } from '../../kinds'
import { type Accent, higher } from '../../seams/accents'
import { PveStateControl } from '../../state/PveStateControl'
import { VOPveControl } from '../../vos/VOPveControl'

export const Music = {
  battle: 'sound/sound_bgm_battle_boss1.mp3',
  partners: 'sound/sound_ui_pvp_hezuogame.mp3',
  boss: 'sound/bossMusic.mp3',
  home: 'sound/main.mp3',
} as const

export const IMPACTS = [SoundId.thud, SoundId.knock, SoundId.pat]

/**
 * Real milliseconds before the same sound is heard again, the same alarm, the same special skill, the same attack, and any
 * attack. Behind a special skill attacks keep silent for longer.
 */
const GAP = { sound: 80, alarm: 2000, special: 500, attack: 190, anyAttack: 70, behindSpecial: 300 }

/** Both the banner and the phase that it announces call for them. */
const ALARMS: readonly number[] = [SoundId.bossAlarm, SoundId.newWave]

/** What falls so soon after another one sounds a tone higher, and after an octave lower again. */
const IN_A_ROW_MS = 600
const OCTAVE = 5
const upAndDown = (place: number): number => Math.abs(((place + OCTAVE) % (2 * OCTAVE)) - OCTAVE)

/** When the fanfare of the verdict has ended. */
const HOME_MUSIC_MS = 3000

const usualMusic = (): string =>
  VOPveControl.getInstance().isCooperationMod() ? Music.partners : Music.battle

/** In these the boss's music ends. A round may open right after another one's boss. */
const WITHOUT_BOSS: readonly number[] = [BattleState.start, BattleState.monsters, BattleState.waveEnd]

/** What is heard of a battle. A full board attacks some forty times a second: most of that stays silent. */
export class BattleSounds implements ITick {
  static readonly getInstance = single(() => new BattleSounds())

  /** When each was last heard. */
  private readonly heard = new Map<number, number>()
  /** The same of special skills, some of which sound like a shot. */
  private readonly specials = new Map<number, number>()
  /** How many came before it in a row, of those that climb. */
  private readonly rows = new Map<number, number>()
  private nextAttack = Number.NEGATIVE_INFINITY
  private state = 0

  enter(): void {
    this.state = 0
    this.playMusic(usualMusic())
  }

  exit(): void {
    this.playMusic(Music.home)
  }

  /** The battle is decided: the verdict sounds alone, and home's music waits until it is told. */
  end(): void {
    SoundControl.getInstance().stopMusic()
    timer.once(HOME_MUSIC_MS, this, this.playMusic, [Music.home])
  }

  /** What the player should notice. */
  play(soundId: number, { rate = 1, volume = 1, climbs }: Accent = {}): void {
    const passed = timer.now - (this.heard.get(soundId) ?? Number.NEGATIVE_INFINITY)
    if (!this.takeTurn(soundId, ALARMS.includes(soundId) ? GAP.alarm : GAP.sound)) return
    const place = climbs && passed < IN_A_ROW_MS ? (this.rows.get(soundId) ?? 0) + 1 : 0
    if (climbs) this.rows.set(soundId, place)
    SoundControl.getInstance().playSoundById(soundId, false, {
      rate: rate * higher(upAndDown(place)),
      volume,
    })
  }

  /** A shot or an impact: one of many, unless it is a special skill's. */
  playAttack(soundId: number, isSpecial = false): void {
    const isHeard = isSpecial
      ? this.takeTurn(soundId, GAP.special, this.specials)
      : timer.now >= this.nextAttack && this.takeTurn(soundId, GAP.attack)
    if (!isHeard) return
    this.nextAttack = timer.now + (isSpecial ? GAP.behindSpecial : GAP.anyAttack)
    const id = soundId === ANY_IMPACT ? IMPACTS[RandomUtils.randomMinMaxInt(0, IMPACTS.length - 1)] : soundId
    SoundControl.getInstance().playSoundById(id, !isSpecial)
  }

  /** The music follows the battle's phases. */
  refresh(): void {
    const state = PveStateControl.getInstance().getState()
    if (state === this.state) return
    this.state = state
    if (state === BattleState.monsters) this.play(SoundId.newWave)
    if (WITHOUT_BOSS.includes(state)) this.playMusic(usualMusic())
    else if (state === BattleState.boss) {
      this.play(SoundId.bossAlarm)
      this.playMusic(Music.boss)
    }
  }

  private playMusic(url: string): void {
    timer.clear(this, this.playMusic)
    SoundControl.getInstance().playMusic(url)
  }

  private takeTurn(soundId: number, gap: number, heard = this.heard): boolean {
    if (!soundId || timer.now - (heard.get(soundId) ?? Number.NEGATIVE_INFINITY) < gap) return false
    heard.set(soundId, timer.now)
    return true
  }
}
