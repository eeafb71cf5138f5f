import { type Done, tell } from './Callback'
import { report } from './report'
import { type Picture, Texture } from './Texture'
import { timer } from './Timer'
import { webFetcher } from './web/webFetcher'

/** Where files come from, and what pictures and sounds are made of. */
export interface Fetcher {
  /** Undefined: there is no such file. Throws when another try may help. */
  bytes(url: string): Promise<ArrayBuffer | undefined>
  /** Has a fetch that is under way throw. */
  stop?(url: string): void
  image(data: ArrayBuffer): Promise<Picture>
  /** Whatever the sound output plays. */
  sound(data: ArrayBuffer): Promise<unknown>
}

export type ResourceType = 'arraybuffer' | 'text' | 'json' | 'atlas' | 'image' | 'sound'

export interface Wanted {
  url: string
  type?: string
}

/** Files that wait for their turn, and those on their way. */
interface Line {
  readonly queue: Job[]
  readonly running: Set<Job>
}

const newLine = (): Line => ({ queue: [], running: new Set() })

interface Job {
  readonly line: Line
  url: string
  priority: number
  cache: boolean
  waiting: ((resource: unknown) => void)[]
  fetch(): Promise<unknown>
}

/** In place of a file whose fetch was broken off for more urgent ones: it is fetched again later. */
const PUT_OFF = Symbol('put off')

const TYPE_BY_ENDING: Record<string, ResourceType> = {
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  mp3: 'sound',
  json: 'json',
  atlas: 'atlas',
  txt: 'text',
}

const MOST_FETCHES = 8
/** For what the player has just asked for. */
export const AT_ONCE = 0
/** For what a screen shows or waits for. */
export const SOON = 1
/** For files that nobody waits for yet. */
export const SOME_TIME = 2
/**
 * For what may never be needed: it begins only when nothing more urgent is on its way. The likeliest comes first, and has the
 * line to itself.
 */
export const LIKELY = 3
export const WHEN_IDLE = 4
/** Whatever is needed meanwhile shares the line with no more than these. */
const MOST_IDLE_FETCHES = 2
const TRIES = 3
const LINE_END = 10
/** A freed picture that didn't come back is asked for again after this time, not in every frame. */
const RELOAD_PAUSE = 5000

/**
 * Fetches files and keeps what became of them under the addresses that callers use. Several requests for
 * one file share its fetch. What cannot be had counts as done, too: `getRes` then gives nothing, and the
 * next request tries again.
 */
export class Loader {
  fetcher: Fetcher = webFetcher
  /** Stands before every relative address: the content server. */
  basePath = ''
  /** Gives the address to fetch for the one that callers use. */
  formatUrl: ((url: string) => string) | undefined

  private readonly resources = new Map<string, unknown>()
  /** The texts of files that came in a bundle, by address. */
  private readonly bundled = new Map<string, string>()
  /** Pictures that came so. */
  private readonly packed = new Map<string, ArrayBuffer>()
  private readonly jobs = new Map<string, Job>()
  /** Players' pictures come from their hosts. Where these don't answer, the game's own files still come. */
  private readonly lines = { own: newLine(), hosts: newLine() }
  /** Addresses of fetches that were told to break off for more urgent ones, and haven't ended yet. */
  private readonly stopped = new Set<string>()

  constructor() {
    Texture.reload = texture => this.reload(texture)
  }

  /**
   * Loads one file or a list. `progress` hears the share that is through, `done` comes once, last, and
   * never from inside this call; for a single file it gets the resource. A lower priority goes first.
   */
  load(
    wanted: string | readonly (string | Wanted)[],
    done?: Done | null,
    progress?: Done | null,
    type?: string | null,
    priority = SOON,
    cache = true,
  ): void {
    const list = typeof wanted === 'string' ? [wanted] : wanted
    let left = list.length
    if (!left) queueMicrotask(() => tell('loader', done))
    for (const one of list) {
      const { url, type: own } = typeof one === 'string' ? { url: one } : one
      this.want(url, resourceType(url, own ?? type), priority, cache, resource => {
        left--
        tell('loader', progress, 1 - left / list.length)
        if (left) return
        if (typeof wanted === 'string') tell('loader', done, resource)
        else tell('loader', done)
      })
    }
  }

  /**
   * Fetches many JSON files in one, which has each on a line under its address. Whoever wants one of them then has it at once:
   * on a phone's line, asking takes longer than a small file itself.
   */
  loadBundle(url: string, priority: number): void {
    const take = (text = ''): void => {
      for (const [, address, file] of text.matchAll(/^"(.+?)":(.+\}),?$/gm)) this.bundled.set(address, file)
      // Whoever asks again has it already.
      if (text) this.resources.set(url, '')
    }
    this.load(url, take, null, 'text', priority, false)
  }

  /** The same for small pictures. The file begins with a line that tells their sizes by address; only a published one exists. */
  loadPictures(url: string, priority: number): void {
    if ((this.formatUrl?.(url) ?? url) === url) return
    const take = (data?: ArrayBuffer): void => {
      if (!data) return
      let at = new Uint8Array(data).indexOf(LINE_END) + 1
      const sizes: Record<string, number> = JSON.parse(new TextDecoder().decode(data.slice(0, at)))
      for (const [address, size] of Object.entries(sizes)) {
        this.packed.set(address, data.slice(at, at + size))
        at += size
      }
    }
    this.load(url, take, null, 'arraybuffer', priority)
  }

  /** Runs something else that uses the line, such as the fetching of a script, as soon as nothing more urgent is on its way. */
  whenIdle(work: () => Promise<unknown>, priority = WHEN_IDLE): void {
    const fetch = (): Promise<unknown> => work().catch(error => report.error('loader', error))
    this.enqueue({ url: '', line: this.lines.own, cache: false, waiting: [], fetch, priority }, priority)
  }

  /** A loaded resource: a `Texture`, an `ArrayBuffer`, a text, parsed JSON or a sound; or nothing. */
  getRes<T = any>(url: string): T | undefined {
    return this.resources.get(url) as T | undefined
  }

  /** The texture of a picture, loaded or not: one that hasn't come is fetched when it is first drawn. */
  pictureAt(url: string): Texture {
    const known = this.resources.get(url)
    if (known instanceof Texture) return known
    const texture = Texture.missing(url)
    this.resources.set(url, texture)
    return texture
  }

  /** Keeps a resource that came another way. */
  keep(url: string, resource: unknown): void {
    this.resources.set(url, resource)
  }

  /** Drops a file that turned out to be damaged, so that the next request fetches it anew. */
  forget(url: string): void {
    this.resources.delete(url)
  }

  /** Frees a picture's memory unless it is locked. Its texture stays good and reloads when it is used again. */
  freeTexture(url: string): void {
    const texture = this.resources.get(url)
    if (texture instanceof Texture && !texture.lock) texture.destroy()
  }

  /** Every texture that was loaded, freed ones included. */
  *textures(): Generator<Texture> {
    for (const resource of this.resources.values()) if (resource instanceof Texture) yield resource
  }

  private want(
    url: string,
    type: ResourceType,
    priority: number,
    cache: boolean,
    then: (resource: unknown) => void,
  ): void {
    const known = this.resources.get(url) ?? this.fromBundle(url)
    if (known !== undefined && !(known instanceof Texture && known.destroyed)) {
      queueMicrotask(() => then(known))
      return
    }
    const underWay = this.jobs.get(url)
    if (underWay) {
      underWay.cache ||= cache
      underWay.waiting.push(then)
      if (priority < underWay.priority) this.hurry(underWay, priority)
      return
    }
    const line = isElsewhere(url) ? this.lines.hosts : this.lines.own
    const job: Job = { url, line, priority, cache, waiting: [then], fetch: () => this.fetch(url, type) }
    this.jobs.set(url, job)
    this.enqueue(job, priority)
  }

  private fromBundle(url: string): unknown {
    const text = this.bundled.get(url)
    if (text !== undefined) this.resources.set(url, JSON.parse(text))
    return this.resources.get(url)
  }

  private hurry(job: Job, priority: number): void {
    job.priority = priority
    const { queue } = job.line
    const place = queue.indexOf(job)
    if (place < 0) return
    queue.splice(place, 1)
    this.enqueue(job, priority)
  }

  /** `again`: it had begun and made way for something urgent. Now it goes before others of its priority. */
  private enqueue(job: Job, priority: number, again = false): void {
    job.priority = priority
    const { queue } = job.line
    const behind = queue.findIndex(
      other => other.priority > priority || (again && other.priority === priority),
    )
    queue.splice(behind < 0 ? queue.length : behind, 0, job)
    this.next(job.line)
    // Among what is on its way may be more that the player has just asked for.
    if (priority === AT_ONCE) queueMicrotask(() => this.makeWay(job.line))
  }

  /**
   * The player has asked for what was not on its way yet: files that may never be needed leave them the line, and begin anew
   * later. Scripts go on. So does everything when the player taps what is already coming: to stop the rest then, too, only made
   * the first battle come later.
   */
  private makeWay({ running }: Line): void {
    for (const { url, priority } of running) {
      if (priority < LIKELY || !url || this.stopped.has(url)) continue
      this.stopped.add(url)
      this.fetcher.stop?.(this.address(this.formatUrl?.(url) ?? url))
    }
  }

  private next({ queue, running }: Line): void {
    const hasRoom = ({ priority }: Job): boolean =>
      priority < LIKELY
        ? running.size < MOST_FETCHES
        : running.size < MOST_IDLE_FETCHES && [...running].every(job => job.priority >= priority)
    while (queue.length && hasRoom(queue[0])) void this.run(queue.shift()!)
  }

  private async run(job: Job): Promise<void> {
    const { running } = job.line
    running.add(job)
    const resource = await job.fetch()
    running.delete(job)
    this.stopped.delete(job.url)
    if (resource === PUT_OFF) return this.enqueue(job, job.priority, true)
    if (job.url) this.jobs.delete(job.url)
    if (resource !== undefined && job.cache) this.resources.set(job.url, resource)
    for (const then of job.waiting) then(resource)
    this.next(job.line)
  }

  private async fetch(url: string, type: ResourceType): Promise<unknown> {
    // The bundle may have come while this file waited for its turn.
    if (this.bundled.has(url)) return this.fromBundle(url)
    for (let tried = 1; ; tried++) {
      try {
        const data = await this.bytes(url)
        if (data) return await this.make(url, type, data)
        report.note(`loader: there is no ${withoutQuery(url)}`)
        return undefined
      } catch (error) {
        if (this.stopped.has(url)) return PUT_OFF
        if (tried < TRIES) continue
        report.error(`loader: ${withoutQuery(url)}`, error)
        // The line is broken. An empty texture takes the picture's place, and gets it once there is a line again. Not so for
        // pictures of other servers, which may have refused.
        if (type === 'image' && !isElsewhere(url)) this.pictureAt(url)
        return undefined
      }
    }
  }

  /** A page that is older than the published files finds them under their own names. */
  private async bytes(url: string): Promise<ArrayBuffer | undefined> {
    const packed = this.packed.get(url)
    if (packed) return packed
    const published = this.formatUrl?.(url) ?? url
    const data = await this.fetcher.bytes(this.address(published))
    return data || published === url ? data : this.fetcher.bytes(this.address(url))
  }

  private async make(url: string, type: ResourceType, data: ArrayBuffer): Promise<unknown> {
    switch (type) {
      case 'arraybuffer':
        return data
      case 'text':
        return new TextDecoder().decode(data)
      case 'json':
      case 'atlas':
        return JSON.parse(new TextDecoder().decode(data))
      case 'sound':
        return this.fetcher.sound(data)
      case 'image': {
        const picture = await this.fetcher.image(data)
        const freed = this.resources.get(url)
        if (!(freed instanceof Texture)) return new Texture(picture, url)
        freed.restore(picture)
        return freed
      }
    }
  }

  private reload(texture: Texture): void {
    this.want(texture.url, 'image', 0, false, resource => {
      if (!resource) timer.once(RELOAD_PAUSE, texture, texture.restore, [undefined])
      // Whoever shows this texture keeps it: so it gets the picture of the new one.
      else if (resource instanceof Texture && resource !== texture) texture.restore(resource.picture)
    })
  }

  private address(url: string): string {
    return isElsewhere(url) ? url : this.basePath + url
  }
}

const isElsewhere = (url: string): boolean => /^([a-z]+:|\/\/)/i.test(url)

const resourceType = (url: string, type: string | null | undefined): ResourceType =>
  (type as ResourceType) ||
  TYPE_BY_ENDING[/\.(\w+)$/.exec(withoutQuery(url))?.[1].toLowerCase() ?? ''] ||
  'arraybuffer'

/** Queries may hold keys, and are no part of a file's name. */
const withoutQuery = (url: string): string => url.split('?', 1)[0]

export const loader = new Loader()
