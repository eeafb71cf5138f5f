import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { loader } from '@/engine/Loader'
import { Texture } from '@/engine/Texture'
import { timer } from '@/engine/Timer'
import { single } from '@/utils/single'

/** Battles that follow each other closely share one clean-up. */
const CLEAN_UP_PAUSE = 5000
/** Time for what is on the screen to ask for its textures again, before the others are freed. */
const CLEAN_UP_DELAY = 200

/**
 * Frees the textures that nobody has used lately. A freed texture reloads at its next use, so a clean-up may
 * free too much, but costs time then.
 */
export class ResManager {
  static readonly getInstance = single(() => new ResManager())
  static readonly FolderPath_Hero = 'resource/__wordDynamics/wishhero'

  /** Whether the game frees textures at all, asked at every use. The game's entry puts its switch here. */
  static isResClear = (): boolean => false

  /** Never freed. */
  private readonly resmap = new Set<string>()
  /** Textures that came back, or are needed, while a window is open; it closes after a while, or with the clean-up. */
  private tempobj: Set<string> | undefined
  /** Locked before each clean-up. */
  private readonly rescashTexture2D = new Set<string>()
  private isCanClear = false
  private readonly folders = new Map<string, ReadonlySet<string>>()

  /** Begins to watch which textures come back. To be called once, at start. */
  reset(): void {
    if (!ResManager.isResClear()) return
    const reload = Texture.reload
    Texture.reload = texture => {
      this.tempobj?.add(texture.url)
      reload(texture)
    }
    timer.loop(CLEAN_UP_PAUSE, this, this.allowClear)
  }

  /** Keeps for good what comes back within this time. */
  saveCurRes(ms = 1000): void {
    if (!ResManager.isResClear()) return
    this.tempobj ??= new Set()
    timer.once(ms, this, this.keepWindow)
  }

  /** Keeps a texture by its path below "resource/". */
  setCachUrl(path: string): void {
    this.setCachUrlBo(`resource/${path}`)
  }

  setCachUrlBo(url: string): void {
    if (ResManager.isResClear()) this.rescashTexture2D.add(url)
  }

  /** Cleans up while a battle loads, unless that has just been done. What the battle needs stays. */
  subloadingClear(needed: readonly string[] = []): void {
    if (!ResManager.isResClear() || !this.isCanClear) return
    this.isCanClear = false
    this.clearGameRes()
    for (const url of needed) this.tempobj?.add(url)
  }

  clearGameRes(): void {
    if (!ResManager.isResClear()) return
    this.tempobj ??= new Set()
    timer.once(CLEAN_UP_DELAY, this, this.clearTexture2D)
  }

  clearTexture2D(): void {
    if (!ResManager.isResClear()) return
    for (const url of this.rescashTexture2D) {
      const texture = loader.getRes(url)
      if (texture instanceof Texture) texture.lock = true
    }
    for (const texture of loader.textures()) {
      const { url, lock } = texture
      if (!lock && url && !this.resmap.has(url) && !this.tempobj?.has(url)) texture.destroy()
    }
    this.tempobj = undefined
  }

  /** All files that the content server has in a folder. */
  getFoleRes(folder = ResManager.FolderPath_Hero): ReadonlySet<string> {
    const known = this.folders.get(folder)
    if (known) return known
    const config = XMLFirstControl.getInstance()
    const files = Object.keys(config.getResXMLObj('vuvarud.config.json') ?? {})
    const found = new Set(files.filter(file => file.includes(folder)))
    if (config.isInitParse) this.folders.set(folder, found)
    return found
  }

  clearFolderRes(folder = ResManager.FolderPath_Hero): void {
    if (!ResManager.isResClear()) return
    for (const file of this.getFoleRes(folder)) loader.freeTexture(file)
  }

  private allowClear(): void {
    this.isCanClear = true
  }

  private keepWindow(): void {
    for (const url of this.tempobj ?? []) this.resmap.add(url)
    this.tempobj = undefined
  }
}
