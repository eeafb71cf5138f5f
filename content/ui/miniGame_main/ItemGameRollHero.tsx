import { button } from '#views'
import { cell, cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

/** A hero to choose for the roll game. */
export const ItemGameRollHero = button(
  { width: 100, height: 112, controllers: { lock: ['open', 'locked'], select: ['plain', 'chosen'] } },
  <>
    <image fill src={cell('blue')} on={{ lock: { locked: { src: cell('none') } } }} />
    <ItemBoneBase name="item_bone" center="x" top={40} scale={0.8} touchable={false} />
    <image right={2} bottom={6} src={icon('locked', 36)} show={{ lock: 'locked' }} />
    <image fill src={cellHighlight()} show={{ select: 'chosen' }} />
  </>,
)
