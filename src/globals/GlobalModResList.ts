import { AssetType } from '@/common/assets/AssetType'
import { pagesOf } from '@/common/scene/filesOf'
import type { SubloadItem } from '@/common/subloading/ISubloading'

const asset = (assetName: string, type: keyof typeof AssetType): SubloadItem => ({
  assetName,
  assetType: AssetType[type],
})

/** The batch that brings both packs, and the UI packages that are needed next. */
export class GlobalModResList {
  static readonly list_game_config1 = [
    asset('cfg/config.data', 'data'),
    asset('cfg/csv.data', 'data'),
    asset('gui/game_subloading.fui', 'package'),
    ...pagesOf('gui/game_subloading.fui'),
    asset('gui/basic_component.fui', 'package'),
    asset('gui/game_servechoose.fui', 'package'),
    ...pagesOf('gui/game_servechoose.fui'),
  ]
}
