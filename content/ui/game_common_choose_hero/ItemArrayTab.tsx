import { button } from '#views'
import { button as face } from '../../art/frames'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'
import { ItemArrayFace } from './ItemArrayFace'

/** A line-up that stands beside the others: all its heroes can be seen while another one is edited. */
export const ItemArrayTab = button(
  {
    width: 197,
    height: 76,
    mode: 'radio',
    controllers: { ready: ['complete', 'hero missing'] },
    sample: [{ pages: { button: 'on' } }, { pages: { ready: 'hero missing' } }],
  },
  <>
    <image fill src={face('navy')} on={{ button: { on: { src: face('blue') } } }} />
    <row fill padding={[0, 8, 9, 8]} gap={4} touchable={false}>
      <Caption name="title" sample="1" size={28} width={20} height={40} />
      <list
        name="list_hero"
        of={ItemArrayFace}
        layout="row"
        gap={1}
        scroll={false}
        selection="none"
        grow={1}
        height={36}
        sample={5}
      />
    </row>
    <Caption
      text={['!', '!']}
      size={34}
      color={theme.tints.gold[0]}
      stroke={[6, theme.colours.night]}
      right={-4}
      top={-12}
      width={26}
      height={42}
      show={{ ready: 'hero missing' }}
    />
  </>,
)
