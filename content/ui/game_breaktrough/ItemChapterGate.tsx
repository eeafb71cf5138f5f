import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { Title } from '../theme/texts'
import { Stars, starPages } from '../theme/trials'

/** A gate of a campaign, with the stars that it has given. */
export const ItemChapterGate = button(
  {
    width: 138,
    height: 150,
    mode: 'radio',
    controllers: { state: ['closed', 'open', 'passed'], stars: starPages, boss: ['plain', 'boss'] },
  },
  <>
    <image center="x" top={-28} src={glow()} width={170} height={170} show={{ button: 'on' }} />
    <image
      center="x"
      top={8}
      src={roundButton('grey', 96)}
      on={{ state: { open: { src: roundButton('green', 96) }, passed: { src: roundButton('blue', 96) } } }}
    />
    <Title
      name="txt_number"
      sample="3"
      size={44}
      center="x"
      top={20}
      width={80}
      height={62}
      show={{ boss: 'plain' }}
    />
    <image center="x" top={18} src={icon('ogre', 66)} show={{ boss: 'boss' }} />
    <image right={14} top={64} src={icon('locked', 40)} show={{ state: 'closed' }} />
    <Stars size={34} center="x" bottom={6} />
  </>,
)
