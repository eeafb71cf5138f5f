import { AssetType } from '@/common/assets/AssetType'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { pagesOf } from '@/common/scene/filesOf'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { single } from '@/utils/single'

const asset = (assetName: string, type: keyof typeof AssetType): SubloadItem => ({
  assetName,
  assetType: AssetType[type],
})

/** The batch that brings both packs, and the UI packages that are needed next. */
export class GlobalModResList {
  static get list_game_config1(): readonly SubloadItem[] {
    return list()
  }
}

const list = single(() => [
  asset('cfg/config.data', 'data'),
  asset('cfg/csv.data', 'data'),
  asset(LanguageContorl.getInstance().moreWordsFile, 'data'),
  asset('gui/game_subloading.fui', 'package'),
  ...pagesOf('gui/game_subloading.fui'),
  asset('gui/basic_component.fui', 'package'),
  asset('gui/game_servechoose.fui', 'package'),
  ...pagesOf('gui/game_servechoose.fui'),
])
