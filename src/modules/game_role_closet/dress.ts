import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import type { UI_ItemRoleAvatar, UI_ItemRoleFigure } from '@/guicode/viewuicode/basic_component'
import type { PTCL_T_Role_FashionShow } from '@/modules/protocol/records'
import { ItemTableData } from '@/staticdata/items'

/** How somebody looks. */
export interface Outfit {
  /** From position to fashion id. */
  readonly worn: ReadonlyMap<number, number>
  readonly sex: number | undefined
}

const WOMAN = 1

export const POSITIONS = [1, 2, 3, 4, 5, 6] as const

const picturesOf = ({ worn }: Outfit): string[] =>
  [...worn.values()].flatMap(fashion => ItemTableData.getData(fashion)?.icon || [])

/** For a screen that shows figures for a moment: else they would change their clothes there. */
export function fetchOutfits(outfits: readonly Outfit[]): void {
  AssetControl.getInstance().fetchAhead(pictureFiles(outfits.flatMap(picturesOf)))
}

export function dress(figure: UI_ItemRoleFigure, outfit?: Outfit): void {
  figure.c_sex.pageIf('woman', outfit?.sex === WOMAN)
  for (const position of POSITIONS)
    figure[`m_loader_${position}`].url = ItemTableData.getData(outfit?.worn.get(position) ?? 0)?.icon ?? ''
  figure.m_loader_4_other.url = figure.m_loader_4.url
  // One picture serves both feet.
  figure.m_loader_4.pivot(0.5).scaleX = -1
}

/** Another player's outfit, as their record tells it. */
export const curShowEquipmentByHashMap = (
  show: PTCL_T_Role_FashionShow | undefined,
  sex?: number,
): Outfit => ({
  worn: new Map(
    show?.fashionShowIndex.values.map(({ fashionID }, at) => [show.fashionShowIndex.keys[at], fashionID]),
  ),
  sex,
})

/** Puts the dressed figure on an avatar's spot. */
export function dressAvatar({ m_figure: figure }: UI_ItemRoleAvatar, outfit?: Outfit): void {
  figure.visible = true
  dress(figure, outfit)
}
