import { combo } from '#views'
import { button as face } from '../../art/frames'
import { mark } from '../../art/marks'
import { Caption } from './texts'

/** Closed drop-down or combo box: the present choice and an arrow; its choices open in a ViewDropDownList. */
export const dropDown = (hasPictures = false) =>
  combo(
    {
      width: 190,
      height: 62,
      controllers: { arrow: ['closed', 'open'], button: ['closed', 'open'] },
      sample: [{ title: ['全部', 'All'] }, { title: 'By quality', pages: { arrow: 'open' } }],
    },
    <>
      <image fill src={face('blue')} />
      <row left={14} right={10} top={2} bottom={9} gap={6}>
        {hasPictures && <loader name="icon" width={36} height={36} />}
        <Caption name="title" size={24} grow={1} />
        <image src={mark('down', 34)} on={{ arrow: { open: { src: mark('up', 34) } } }} />
      </row>
    </>,
  )
