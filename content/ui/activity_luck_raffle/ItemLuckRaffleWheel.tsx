import { component } from '#views'
import { arrow, WHEEL, wheel } from './art'

/** Code places the prizes on it, and tells the arrow where to stop. */
export const ItemLuckRaffleWheel = component(
  {
    width: WHEEL,
    height: WHEEL,
    transitions: {
      scroll: [
        {
          child: 'img_arrow',
          property: 'rotation',
          ms: 4200,
          from: [0],
          to: [3600],
          ease: 'cubicOut',
          label: 'start',
          endLabel: 'end',
        },
      ],
    },
  },
  <>
    <image fill src={wheel()} />
    <image name="img_arrow" center src={arrow()} />
  </>,
)
