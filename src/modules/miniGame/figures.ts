import type { UI_ItemBoneBase } from '@/guicode/viewuicode/basic_component'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { CSVHeroAvataTableData } from '@/staticdata/looks'

export const showBone = (holder: UI_ItemBoneBase, id: number): void => (holder as ItemBoneBase).update(id)

/** Shows a hero as they stand in battles; 0 shows nobody. */
export function showHero(
  holder: UI_ItemBoneBase,
  heroId: number,
  side: 'left' | 'right' = 'right',
  move: 'Idle' | 'Attack' = 'Idle',
): void {
  const id = heroId && CSVHeroAvataTableData.getData(heroId)?.[`animationId${move}`]?.[side]
  holder.visible = !!id
  if (id) showBone(holder, id)
}
