import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import type { IResetResource } from '@/common/assets/load/IResetResource'
import type { ILoadMsg } from '@/common/assets/load/msg/ILoadMsg'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { contentUrl } from '@/uikit/assets'
import { LoaderBase } from '@/uikit/LoaderBase'

/** Every loader of the game: pictures come from the asset cache, those with words in the player's language. */
export class UILoader extends LoaderBase implements IResetResource {
  protected override externalLoad(): void {
    const assets = AssetControl.getInstance()
    const folder = LanguageContorl.getInstance().getResourceUrl()
    this.address = this.address.replace(LanguageContorl.LANGUAGE_REOURCE_URL, folder)
    // A picture that is there shows at once: rows that are filled anew don't flicker.
    const texture = assets.getTexture(this.address)
    if (texture) this.externalLoaded(texture)
    else assets.loadAsset(this.address, AssetType.picture, this)
  }

  /** A picture may come when the loader has been given another address: then it isn't shown. */
  onCompleteResource({ url, data }: ILoadMsg): void {
    if (url !== contentUrl(this.address)) return
    if (data) this.externalLoaded(data)
    else this.externalFailed()
  }
}
