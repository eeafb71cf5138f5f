import { loader } from '@/engine/Loader'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { AssetType } from '../AssetType'
import type { IResetResource } from './IResetResource'
import type { AbsLoadMsg } from './msg/AbsLoadMsg'

/** Brings together all who wait for one address, so that it is fetched once. The engine's loader fetches. */
export class LoaderControl {
  static readonly getInstance = single(() => new LoaderControl())
  private static made = false

  /** Set when the player reaches the home page: from then on, parts of packages that come so late are noted. */
  notesLateFiles = false
  private readonly underWay = new Map<string, AbsLoadMsg>()

  constructor() {
    if (LoaderControl.made) throw new Error('单例~')
    LoaderControl.made = true
  }

  /** Fetches for the target; while the address is under way already, the target joins those who wait. */
  addLoadMsg(msg: AbsLoadMsg, target: IResetResource): void {
    const { url, assetType } = msg
    const known = this.underWay.get(url)
    if (known) {
      known.param ??= msg.param
      if (!known.getResetResource(target)) LogUtils.warn('add----- ***SAME*** load msg:', url, assetType)
      known.addResetResource(target)
      return
    }
    if (this.notesLateFiles && (assetType === AssetType.package || assetType === AssetType.atlas))
      LogUtils.info(`${url}未预加载`)
    LogUtils.log('add load msg:', url, assetType)
    this.underWay.set(url, msg)
    msg.addResetResource(target)
    loader.load(
      url,
      (data: unknown) => msg.complete(data),
      (share: number) => msg.onProgress(share),
      msg.resType,
    )
  }

  removeLoadURLMsg(msg: AbsLoadMsg): void {
    if (this.underWay.get(msg.url) === msg) this.underWay.delete(msg.url)
  }
}
