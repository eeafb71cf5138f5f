import { button } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { star } from '../../art/marks'
import { Caption, Count } from '../theme/texts'

const closed = { isOpen: { closed: { grayed: true } } }

/** One awakening, with the level that opens it. */
export const ItemAwakeBtn = button(
  {
    width: 146,
    height: 84,
    controllers: { isOpen: ['closed', 'open'], type: ['awakening', 'super'] },
    sample: [{ pages: { isOpen: 'open' } }, { pages: { type: 'super' } }],
  },
  <>
    <image fill src={cell('none')} on={{ isOpen: { open: { src: cell('purple') } } }} />
    <image left={10} top={12} src={star('gold', 52)} show={{ type: 'awakening' }} on={closed} />
    <loader
      name="icon"
      left={8}
      top={10}
      width={56}
      height={56}
      src={icon('glowing-star', 56)}
      show={{ type: 'super' }}
      on={closed}
    />
    <column left={64} right={8} top={6} bottom={12} justify="center">
      <Caption name="txt_lv" sample="Lv.15" size={22} height={30} />
      <Count name="txt_steps" sample="1/4" size={18} align="center" height={24} />
    </column>
  </>,
)
