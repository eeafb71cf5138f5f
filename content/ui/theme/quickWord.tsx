import { button } from '#views'
import { card } from '../../art/frames'
import { Body } from './texts'

/** One quick word to send. */
export const quickWord = (width: number) =>
  button(
    { width, height: 62 },
    <>
      <image fill src={card()} on={{ button: { down: { src: card('lit') } } }} />
      <Body
        name="txt_word"
        sample={['精彩的对局！', 'Well played!']}
        size={23}
        align="center"
        left={8}
        right={8}
        top={2}
        bottom={8}
      />
    </>,
  )
