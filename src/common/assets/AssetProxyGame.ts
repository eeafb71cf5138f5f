import { SoundControl } from '@/common/sound/SoundControl'
import type { Done } from '@/engine/Callback'
import { loader, type Wanted } from '@/engine/Loader'
import { sounds } from '@/engine/Sounds'
import { type AssetProvider, assets, contentUrl } from '@/uikit/assets'
import { single } from '@/utils/single'

/** Through it the kit, and whoever needs files before there are batches, get them from below "resource/". */
export class AssetProxyGame implements AssetProvider {
  static readonly getInstance = single(() => new AssetProxyGame())

  constructor() {
    assets.provider = this
  }

  getRes(url: string): any {
    return loader.getRes(url)
  }

  /** Loads one path or a list, whose items then bear the addresses by which `getRes` finds them. */
  load(
    paths: string | Wanted[],
    done?: Done | null,
    progress?: Done | null,
    type?: string | null,
    priority = 1,
    cache = true,
  ): void {
    if (typeof paths !== 'string') for (const item of paths) item.url = contentUrl(item.url)
    const wanted = typeof paths === 'string' ? contentUrl(paths) : paths
    loader.load(wanted, done, progress, type, priority, cache)
  }

  playOneShotSound(url: string): void {
    if (!SoundControl.getInstance().soundMuted) sounds.playSound(url)
  }
}
