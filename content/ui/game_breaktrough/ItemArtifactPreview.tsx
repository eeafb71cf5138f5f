import { component } from '#views'
import { Body } from '../theme/texts'
import { ItemWeapon } from './ItemWeapon'

/** An artifact with its name. */
export const ItemArtifactPreview = component(
  { width: 108, height: 190 },
  <column align="center" gap={4}>
    <ItemWeapon name="item_weapon" width={106} height={106} />
    <Body
      name="txt_name"
      sample={['远古巨剑', 'Ancient Greatsword']}
      size={20}
      align="center"
      valign={undefined}
      width={108}
      height={78}
    />
  </column>,
)
