import { button, type Children } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { swing } from './battle'
import { ButtonFace } from './buttons'
/** A button in a battle with a picture beside its bar. It is golden while its controller stands on "ready". */
export const chargedButton = (controller: string, picture: string, bar: string, name?: Children) =>
  button(
    {
      width: 200,
      height: 70,
      controllers: { [controller]: ['charging', 'ready'] },
      transitions: {
        beat: {
          auto: -1,
          page: [controller, 'ready'],
          steps: swing(picture, 'scale', [1, 1], [1.15, 1.15], 350),
        },
      },
    },
    <>
      <ButtonFace tint="navy" on={{ [controller]: { ready: { src: face('gold') } } }} />
      <loader name={picture} left={6} top={3} width={56} height={56} sample={icon('comet', 56)} />
      {name}
      <ProgressCommon
        name={bar}
        left={64}
        right={10}
        top={name ? 28 : 14}
        height={name ? 30 : undefined}
        pages={{ tint: 'blue' }}
      />
    </>,
  )
