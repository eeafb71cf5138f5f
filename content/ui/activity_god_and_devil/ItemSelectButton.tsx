import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { feeling } from '../../skeletons/emotes'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { punch } from '../theme/battle'
import { Caption } from '../theme/texts'

const resting = { chosen: { resting: { alpha: 0.6 } } }

/** One of the two teams: the points that it has brought, and whether it is favoured today. */
export const ItemSelectButton = component(
  {
    width: 298,
    height: 190,
    controllers: { faceto: ['god', 'demon'], chosen: ['chosen', 'resting'], add: ['plain', 'favoured'] },
    transitions: { using: punch('img_face', 1.25, 320) },
    sample: [{ pages: { add: 'favoured' } }, { pages: { faceto: 'demon', chosen: 'resting' } }],
  },
  <>
    <image fill src={banner('blue')} on={{ ...resting, faceto: { demon: { src: banner('red') } } }} />
    <image left={-16} top={-4} width={190} height={190} src={glow()} show={{ chosen: 'chosen' }} />
    <image
      name="img_face"
      left={16}
      top={26}
      src={feeling({ hero: 'cupid' }, 124)}
      on={{ ...resting, faceto: { demon: { src: feeling({ hero: 'hexer' }, 124) } } }}
    />
    <Caption
      text={['神族', 'Gods']}
      size={32}
      left={142}
      right={12}
      top={18}
      height={46}
      on={{ faceto: { demon: { text: ['魔族', 'Demons'] } } }}
    />
    <Amount
      held
      left={146}
      right={16}
      top={68}
      picture={icon('glowing-star', 36)}
      text="txt_score"
      sample="320"
    />
    <Caption
      name="txt_extra"
      sample={['每场+10', '+10 a battle']}
      size={24}
      color={theme.tints.gold[0]}
      stroke={[5, theme.colours.ink]}
      left={136}
      right={12}
      top={124}
      height={42}
      show={{ add: 'favoured' }}
    />
    <image left={-6} top={-8} src={done(52)} show={{ chosen: 'chosen' }} />
  </>,
)
