import type { SubloadItem } from '@/common/subloading/ISubloading'
import { loader, SOME_TIME } from '@/engine/Loader'
import type { Texture } from '@/engine/Texture'
import { contentUrl } from '@/uikit/assets'
import { single } from '@/utils/single'
import { AssetType } from './AssetType'
import type { IResetResource } from './load/IResetResource'
import { LoaderControl } from './load/LoaderControl'
import { AbsLoadMsg } from './load/msg/AbsLoadMsg'
import { LoadMsgByteArray } from './load/msg/LoadMsgByteArray'

/**
 * The game's files by name, which is their path below "resource/": "gui/game_items.fui". They lie in the
 * loader's cache, whoever fetched them; here are their names and types.
 */
export class AssetControl {
  static readonly getInstance = single(() => new AssetControl())

  private readonly types = new Map<string, number>()

  /** Says what a file that was loaded by other means is for. */
  addAssetByUrl(name: string, type: number): void {
    this.types.set(name, type)
  }

  addTexture(name: string, type: number, texture: Texture): void {
    this.types.set(name, type)
    loader.keep(contentUrl(name), texture)
  }

  addArrayBuffer(name: string, bytes: ArrayBuffer): void {
    loader.keep(contentUrl(name), bytes)
  }

  /** Fetches a file. The target is told later, also when the file is there already, or can't be had. */
  loadAsset(name: string, type: number, target: IResetResource): void {
    this.types.set(name, type)
    const isBytes = type === AssetType.data || type === AssetType.package
    const msg = isBytes ? LoadMsgByteArray.pool.getObj() : new AbsLoadMsg()
    msg.url = contentUrl(name)
    msg.assetName = name
    msg.assetType = type
    if (type === AssetType.sound) msg.resType = 'sound'
    LoaderControl.getInstance().addLoadMsg(msg, target)
  }

  /**
   * Fetches what will be needed soon, behind everything that somebody waits for. What may never be needed comes
   * `WHEN_IDLE`.
   */
  fetchAhead(files: readonly SubloadItem[], priority = SOME_TIME): void {
    for (const { assetName, assetType } of files) {
      if (this.has(assetName)) continue
      this.types.set(assetName, assetType)
      loader.load(contentUrl(assetName), null, null, null, priority)
    }
  }

  /** Whether a file is loaded; a texture that was freed is not. */
  has(name: string): boolean {
    const resource = loader.getRes(contentUrl(name))
    return !!resource && !resource.destroyed
  }

  hasTexture(name: string): boolean {
    return this.has(name)
  }

  hasArrayBuffer(name: string): boolean {
    return this.has(name)
  }

  hasSound(name: string): boolean {
    return this.has(name)
  }

  getTexture(name: string): Texture | undefined {
    const texture = loader.getRes<Texture>(contentUrl(name))
    return texture?.destroyed ? undefined : texture
  }

  getArrayBuffer(name: string): ArrayBuffer | undefined {
    return loader.getRes(contentUrl(name))
  }

  /** Frees a texture's memory. Where it still shows, it comes back by itself. */
  clearTexture(name: string): void {
    loader.freeTexture(contentUrl(name))
  }

  clearTextureByType(type: number): void {
    for (const [name, its] of this.types) if (its === type) this.clearTexture(name)
  }

  /** Drops a file that turned out to be damaged: whoever loads it again gets a new one. */
  forget(name: string): void {
    loader.forget(contentUrl(name))
  }
}
