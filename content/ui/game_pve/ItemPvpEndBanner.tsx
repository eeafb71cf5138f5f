import { component, type Step } from '#views'
import { banner } from '../../art/frames'
import { theme } from '../../theme'
import { EndLight } from '../theme/endings'
import { results } from '../theme/results'
import { Title } from '../theme/texts'

const slam = (child: string): Step[] => [
  { child, property: 'scale', at: 180, ms: 320, from: [2.2, 2.2], to: [1, 1], ease: 'backOut' },
  { child, property: 'alpha', at: 180, ms: 120, from: [0], to: [1] },
]

/** The verdict in one word, under its emblem. */
export const ItemPvpEndBanner = component(
  {
    width: 600,
    height: 300,
    passThrough: true,
    controllers: { result: results },
    transitions: {
      show: [
        { child: 'plate', property: 'scale', ms: 300, from: [0, 0.6], to: [1, 1], ease: 'backOut' },
        ...slam('word'),
      ],
      shine: {
        auto: -1,
        page: ['result', 'won'],
        steps: [{ child: 'light', property: 'rotation', ms: 5000, from: [0], to: [45] }],
      },
    },
    sample: results.map(result => ({ pages: { result } })),
  },
  <>
    <EndLight name="light" />
    <graph name="itemResult" center="x" top={112} width={1} height={1} />
    <image
      name="plate"
      center="x"
      bottom={0}
      width={460}
      height={100}
      src={banner('gold')}
      on={{ result: { lost: { src: banner('blue') } } }}
    />
    <Title
      name="word"
      text={['胜 利', 'VICTORY']}
      on={{ result: { lost: { text: ['再接再厉', 'NICE TRY'] } } }}
      size={62}
      stroke={[8, theme.colours.night]}
      center="x"
      bottom={12}
      width={420}
      height={84}
    />
  </>,
)
