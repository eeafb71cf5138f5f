import { type Playing, sounds, type Tone } from '@/engine/Sounds'
import { storage } from '@/engine/Storage'
import { timer } from '@/engine/Timer'
import { SoundConfig } from '@/staticdata/player'
import { contentUrl } from '@/uikit/assets'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { VOSoundChannel } from './VOSoundChannel'

const MUSIC_OFF = 'MUSIC_OFF'
const SOUND_OFF = 'SOUND_OFF'
/** Battles hit many times a second; more effects than these at once are only noise. */
const MOST_EFFECTS = 8

/** Music and sounds of the game, as the player wants them. Files are named as below "resource/". */
export class SoundControl {
  static readonly getInstance = single(() => new SoundControl())

  private readonly pool = new ObjectPoolItemUtils(VOSoundChannel)
  private readonly effects = new Set<VOSoundChannel>()
  private _isSound = true
  /** While the game sleeps: what it will wake to. */
  private awake: Pick<SoundControl, 'musicMuted' | 'soundMuted'> | undefined

  constructor() {
    this.musicMuted = !!storage.getItem(MUSIC_OFF)
    this.soundMuted = !!storage.getItem(SOUND_OFF)
  }

  /** Whether this host wants any sound. */
  get isSound(): boolean {
    return this._isSound
  }
  set isSound(wanted: boolean) {
    this._isSound = wanted
    if (!wanted) this.musicMuted = this.soundMuted = true
  }

  /** The host needs quiet for a while; afterwards the player's own choice holds again. */
  hush(isHushed: boolean): void {
    const musicMuted = isHushed || !!storage.getItem(MUSIC_OFF)
    if (this.awake) this.awake.musicMuted = musicMuted
    else this.musicMuted = musicMuted
  }

  /** Nobody looks at the game. */
  sleep(): void {
    this.awake ??= { musicMuted: this.musicMuted, soundMuted: this.soundMuted }
    this.musicMuted = this.soundMuted = true
  }

  wake(): void {
    Object.assign(this, this.awake)
    this.awake = undefined
  }

  get musicMuted(): boolean {
    return sounds.musicMuted
  }
  set musicMuted(muted: boolean) {
    sounds.musicMuted = muted || !this._isSound
  }

  get soundMuted(): boolean {
    return sounds.soundMuted
  }
  set soundMuted(muted: boolean) {
    sounds.soundMuted = muted || !this._isSound
  }

  /** The player's own choice, which this device remembers. */
  chooseMusic(on: boolean): void {
    this.musicMuted = !on
    storage.setItem(MUSIC_OFF, on ? '' : '1')
  }

  chooseSound(on: boolean): void {
    this.soundMuted = !on
    storage.setItem(SOUND_OFF, on ? '' : '1')
  }

  /** Plays in place of the music so far; the same music plays on. */
  playMusic(url: string): void {
    sounds.playMusic(url && contentUrl(url))
  }

  stopMusic(): void {
    sounds.stopMusic()
  }

  /** Plays a sound of the table once. An effect is one of many: it is left out where too many are heard. */
  playSoundById(id: number, isEffect = false, tone?: Tone): void {
    const url = SoundConfig.getData(id)?.url
    if (!url || (isEffect && this.effects.size >= MOST_EFFECTS)) return
    sounds.playSound(contentUrl(url), tone, isEffect ? playing => this.count(playing) : undefined)
  }

  private count(playing: Playing): void {
    const channel = this.pool.getObj()
    channel.reset(playing.duration, playing)
    this.effects.add(channel)
    timer.once(channel.duration, channel, () => {
      this.effects.delete(channel)
      this.pool.putObj(channel)
    })
  }
}
