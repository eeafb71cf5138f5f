import { button } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { star } from '../../art/marks'
import { Count } from '../theme/texts'

/** One level of a game. */
export const ItemLevel = button(
  {
    width: 182,
    height: 196,
    controllers: { state: ['later', 'next', 'won'], lock: ['open', 'locked'] },
    sample: [{}, { pages: { state: 'won' } }, { pages: { state: 'next' } }, { pages: { lock: 'locked' } }],
  },
  <>
    <image
      fill
      src={cell('none')}
      on={{
        state: { next: { src: cell('orange') }, won: { src: cell('green') } },
        lock: { locked: { src: cell('none') } },
      }}
    />
    <Count name="txt_level" center="x" top={22} width={150} size={72} align="center" sample="12" />
    <image
      center="x"
      bottom={22}
      src={star('grey', 56)}
      show={{ lock: 'open', state: ['next', 'won'] }}
      on={{ state: { won: { src: star('gold', 56) } } }}
    />
    <image center="x" bottom={22} src={icon('locked', 48)} show={{ lock: 'open', state: 'later' }} />
    <row center="x" bottom={26} gap={2} show={{ lock: 'locked' }}>
      <image src={icon('trophy', 28)} />
      <Count name="txt_score" size={24} width={62} sample="1150" />
    </row>
  </>,
)
