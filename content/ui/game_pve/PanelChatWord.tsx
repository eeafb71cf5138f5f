import { component } from '#views'
import { bubble } from '../../art/frames'
import { Heading } from '../theme/texts'

const sample = ['精彩的对局！', 'Well played!'] as const
const place = { size: 26, align: 'center', left: 12, right: 12, top: 4, bottom: 8 } as const

/** A quick word in a bubble. */
export const PanelChatWord = component(
  { width: 220, height: 72 },
  <>
    <image fill src={bubble('light')} />
    <Heading name="txt_word_down" sample={sample} {...place} hidden />
    <Heading name="txt_word_up" sample={sample} {...place} />
  </>,
)
