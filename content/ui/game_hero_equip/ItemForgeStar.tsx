import { component } from '#views'
import { star } from '../../art/marks'
import { wiggle } from '../theme/motion'

/** One of the stars that a piece can reach. */
export const ItemForgeStar = component(
  {
    width: 52,
    height: 52,
    controllers: { state: ['unlit', 'next', 'lit'] },
    transitions: { play: { auto: 1, page: ['state', 'next'], steps: wiggle({ child: 'img_star' }) } },
  },
  <image
    name="img_star"
    center
    src={star('grey', 48)}
    on={{ state: { next: { src: star('blue', 48) }, lit: { src: star('gold', 48) } } }}
  />,
)
