import { component } from '#views'
import { groundShadow } from '../../art/backgrounds'
import { icon } from '../../art/icons'

const LOOKS = { thorns: 'cactus', mine: 'bomb', frost: 'ice', web: 'spider-web' } as const

/** A trap on the monsters' path. The pages after the first are the avatars 1001 to 1004. */
export const ItemTrapInfo = component(
  {
    width: 44,
    height: 48,
    passThrough: true,
    controllers: { trapType: ['skeleton', ...Object.keys(LOOKS)] },
    transitions: {
      rotate: {
        auto: 1,
        steps: [
          { child: 'loader_trap', property: 'scale', ms: 400, from: [1.8, 1.8], to: [1, 1], ease: 'quadOut' },
        ],
      },
    },
    sample: Object.keys(LOOKS).map(trapType => ({ pages: { trapType } })),
  },
  <>
    <loader name="loader_trap" center="x" bottom={0} width={44} height={16} src={groundShadow()} />
    {Object.entries(LOOKS).map(([trapType, drawing]) => (
      <image center="x" top={2} src={icon(drawing, 40)} show={{ trapType }} />
    ))}
  </>,
)
