import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { swing } from '../theme/battle'
import { ItemDropBlood } from './ItemDropBlood'

const pages = ['no life left', '1 life', '2 lives', '3 lives']
const heart = icon('red-heart', 48)
const place = (life: number) => ({ left: (life - 1) * 42, top: 0, width: 42, height: 42 })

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
        steps: swing('life_1', 'scale', [1, 1], [1.25, 1.25], 300),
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
