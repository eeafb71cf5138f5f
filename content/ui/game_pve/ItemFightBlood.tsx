import { component, type Step } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemDropBlood } from './ItemDropBlood'

const pages = ['no life left', '1 life', '2 lives', '3 lives']
const heart = icon('red-heart', 48)
const place = (life: number) => ({ left: (life - 1) * 42, top: 0, width: 42, height: 42 })

/** Twice in a row, and then a rest. */
const beatAt = (at: number, size: number): Step[] => [
  { child: 'life_1', property: 'scale', at, ms: 90, from: [1, 1], to: [size, size], ease: 'quadOut' },
  {
    child: 'life_1',
    property: 'scale',
    at: at + 90,
    ms: 160,
    from: [size, size],
    to: [1, 1],
    ease: 'smooth',
  },
]
const heartbeat: Step[] = [
  { ...beatAt(0, 1.5)[0], label: 'beat' },
  beatAt(0, 1.5)[1],
  ...beatAt(250, 1.3),
  { child: 'life_1', property: 'scale', at: 880, ms: 0, to: [1, 1] },
]

/** The lives of a player. The last one beats. */
export const ItemFightBlood = component(
  {
    width: 126,
    height: 42,
    passThrough: true,
    controllers: { bloodNum: pages },
    transitions: {
      beat: {
        auto: -1,
        page: ['bloodNum', '1 life'],
        steps: heartbeat,
      },
    },
    sample: { pages: { bloodNum: '2 lives' } },
  },
  <>
    {[1, 2, 3].map(life => (
      <>
        <image {...place(life)} src={heart} color={theme.colours.nightDeep} alpha={0.8} />
        <image name={`life_${life}`} {...place(life)} src={heart} show={{ bloodNum: pages.slice(life) }} />
      </>
    ))}
    {[1, 2, 3].map(life => (
      <ItemDropBlood name={`dropBlood_${life}`} {...place(life)} hidden />
    ))}
  </>,
)
