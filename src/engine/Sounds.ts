import { clock } from './clock'
import { loader, WHEN_IDLE } from './Loader'
import { webSound } from './web/webSound'

/** A sound under way. */
export interface Playing {
  /** Milliseconds that it lasts; music begins again after them. */
  readonly duration: number
  /** Falls silent; tells at how many seconds of the sound. */
  stop(): number
}

/** How a sound differs from its file, so that what comes often doesn't always sound the same. */
export interface Tone {
  /** 2 is an octave higher, and half as long. */
  readonly rate?: number
  /** 1 is as loud as the file. */
  readonly volume?: number
}

export interface SoundOutput {
  /** Plays a loaded sound from so many seconds on. Undefined: it can't be heard. */
  play(sound: unknown, loops: boolean, from: number, tone?: Tone): Playing | undefined
}

/** A short sound that comes so many milliseconds after its moment isn't heard any more. */
const TOO_LATE = 1000

/** One piece of music that loops, and short sounds over it. */
export class Sounds {
  output: SoundOutput = webSound
  /** Short sounds that start while this is on are not heard. */
  soundMuted = false

  /** What should play. While it loads, the music so far plays on. */
  private wanted = ''
  private url = ''
  private music: Playing | undefined
  /** Seconds into the music at which it fell silent. */
  private place = 0
  private _musicMuted = false

  /** Muted music keeps its place. */
  get musicMuted(): boolean {
    return this._musicMuted
  }
  set musicMuted(muted: boolean) {
    if (muted === this._musicMuted) return
    this._musicMuted = muted
    if (muted) this.silence()
    else this.begin()
  }

  /** Plays in place of the music so far, as soon as it is there; the same music plays on. */
  playMusic(url: string): void {
    if (url === this.wanted) return
    this.wanted = url
    if (!url) {
      this.stopMusic()
      return
    }
    const loaded = (): void => {
      if (url !== this.wanted) return
      // Music that cannot be had may be asked for again.
      if (loader.getRes(url)) this.change(url)
      else this.wanted = this.url
    }
    // It is large, and what the player is waiting for comes first.
    loader.load(url, loaded, null, null, WHEN_IDLE)
  }

  stopMusic(): void {
    this.wanted = ''
    this.change('')
  }

  /** Plays a short sound once. `started` is told as soon as it can be heard. */
  playSound(url: string, tone?: Tone, started?: (playing: Playing) => void): void {
    if (!url || this.soundMuted) return
    const asked = clock.now()
    loader.load(url, (sound: unknown) => {
      const isWanted = !this.soundMuted && clock.now() - asked < TOO_LATE
      const playing = sound && isWanted ? this.output.play(sound, false, 0, tone) : undefined
      if (playing) started?.(playing)
    })
  }

  private change(url: string): void {
    if (url === this.url) return
    this.silence()
    this.url = url
    this.place = 0
    this.begin()
  }

  private begin(): void {
    const sound = this.url && loader.getRes(this.url)
    if (sound && !this.music && !this._musicMuted) this.music = this.output.play(sound, true, this.place)
  }

  private silence(): void {
    if (this.music) this.place = this.music.stop()
    this.music = undefined
  }
}

export const sounds = new Sounds()
