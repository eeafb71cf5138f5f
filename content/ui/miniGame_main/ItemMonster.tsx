import { component } from '#views'
import { cell } from '../../art/frames'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { Count } from '../theme/texts'

/** What comes down the road, above its hit points. */
export const ItemMonster = component(
  { width: 100, height: 100, passThrough: true, controllers: { type: ['monster', 'boss', 'gift'] } },
  <>
    <ItemBoneBase name="item_bone" center="x" top={36} show={{ type: ['monster', 'boss'] }} />
    <image center width={88} height={88} src={cell('blue')} show={{ type: 'gift' }} />
    <loader name="loader_monster" center width={60} height={60} show={{ type: 'gift' }} />
    <Count name="txt_hp" center="x" top={88} width={110} size={28} align="center" sample="3500" />
  </>,
)
