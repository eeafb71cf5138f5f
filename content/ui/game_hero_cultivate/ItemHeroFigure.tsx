import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

/** A hero alive, in the light; or without it, in lists that have their own. */
export const ItemHeroFigure = component(
  { width: 270, height: 270, controllers: { light: ['on', 'off'] } },
  <>
    <image center src={glow('#7fa4ff')} width={420} height={420} show={{ light: 'on' }} />
    <ItemBoneBase name="bone" center="x" bottom={-26} scale={2.1} />
  </>,
)
