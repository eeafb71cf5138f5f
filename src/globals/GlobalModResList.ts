const BYTES = 1
const PACKAGE = 9
const TEXTURE = 10

const asset = (assetName: string, assetType: number) => ({ assetName, assetType, paramInt: 0 })

/** The batch that brings both packs, and the UI packages that are needed next. */
export class GlobalModResList {
  static readonly list_game_config1 = [
    asset('cfg/config.data', BYTES),
    asset('cfg/csv.data', BYTES),
    asset('gui/game_guide.fui', PACKAGE),
    asset('gui/game_guide_atlas0.png', TEXTURE),
    asset('gui/basic_component.fui', PACKAGE),
    asset('gui/game_servechoose.fui', PACKAGE),
    asset('gui/game_servechoose_atlas0.png', TEXTURE),
  ]
}
