import { AssetProxyGame } from '@/common/assets/AssetProxyGame'
import { UILoader } from '@/common/uikit_extension/UILoader'
import { objectFactory } from '@/uikit/objectFactory'

/**
 * Puts the game's classes where the kit would take its own. Components of a feature are bound where it plugs
 * itself in: `objectFactory.bindClass(UI_ItemGender.url, ItemGender)`.
 */
export const GUICustomBinders = {
  bindAll(): void {
    AssetProxyGame.getInstance()
    objectFactory.bindKind('loader', UILoader)
  },
}
