import { component } from '#views'
import { icon } from '../../art/icons'
import { fadeOut } from '../theme/motion'

/** A life that breaks, leaps up and falls. */
export const ItemDropBlood = component(
  {
    width: 42,
    height: 42,
    transitions: {
      drop: [
        { child: 'img_blood', property: 'scale', ms: 260, from: [1, 1], to: [2, 2], ease: 'backOut' },
        {
          child: 'img_blood',
          property: 'move',
          at: 380,
          ms: 520,
          from: [0, 0],
          to: [14, 90],
          ease: 'backIn',
        },
        { child: 'img_blood', property: 'rotation', at: 380, ms: 520, from: [0], to: [35] },
        ...fadeOut({ child: 'img_blood', at: 680, ms: 220 }),
      ],
    },
  },
  <image name="img_blood" fill src={icon('broken-heart', 84)} />,
)
