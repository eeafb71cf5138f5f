import { Dispatcher } from './Dispatcher'
import { loader } from './Loader'
import { SkeletonFilm } from './SkeletonFilm'
import type { AnimationEntry, SkeletonFile } from './skeletonFormat'
import type { Texture } from './Texture'

/** The address of its pictures. */
export const pageOf = (url: string): string => url.replace(/\.\w+$/, '.png')

/**
 * What all players of one skeleton share: its bones, pictures and animations. Fires "complete" when it has
 * loaded, or "error" when there is no such skeleton.
 */
export class Skeleton extends Dispatcher {
  file: SkeletonFile | undefined
  texture: Texture | undefined
  url = ''

  private readonly films = new Map<AnimationEntry, SkeletonFilm>()

  /** Fetches the files of a skeleton that will be loaded soon. */
  static fetchAhead(url: string, priority: number): void {
    loader.load([url, pageOf(url)], null, null, null, priority)
  }

  load(url: string): void {
    this.url = url
    loader.load([url, pageOf(url)], () => {
      const file = loader.getRes<SkeletonFile>(url)
      if (file?.bones && file.animations) this.take(file, loader.getRes(pageOf(url)))
      else this.event('error')
    })
  }

  /** Has it show a file that is there already. */
  take(file: SkeletonFile, texture?: Texture): this {
    this.file = file
    this.texture = texture
    // Players may appear at any moment: no clean-up takes their pictures away.
    if (texture) texture.lock = true
    this.event('complete')
    return this
  }

  /** The names of the animations, in the order of the file. */
  get animations(): readonly string[] {
    return Object.keys(this.file?.animations ?? {})
  }

  /** An animation by name or index, or the first one. */
  animation(wanted?: string | number): AnimationEntry | undefined {
    const all = this.file?.animations ?? {}
    const name = typeof wanted === 'number' ? this.animations[wanted] : (wanted ?? '')
    return all[name] ?? all[this.animations[0]]
  }

  /** Milliseconds that a named animation lasts; 0 if there is none. */
  lengthOf(name: string): number {
    return this.file?.animations[name]?.length ?? 0
  }

  /** The frames of an animation, computed when it is first shown. */
  film(animation: AnimationEntry): SkeletonFilm {
    const known = this.films.get(animation)
    if (known) return known
    const film = new SkeletonFilm(this.file!, animation)
    this.films.set(animation, film)
    return film
  }

  /** Frees the memory. A player that still shows the skeleton has its picture fetched again. */
  destroy(): void {
    this.offAll()
    this.films.clear()
    loader.forget(this.url)
    if (!this.texture) return
    this.texture.lock = false
    loader.freeTexture(this.texture.url)
  }
}
