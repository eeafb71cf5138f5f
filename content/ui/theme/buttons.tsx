import {
  type ButtonOptions,
  button,
  type Children,
  type CommonProps,
  type ComponentSource,
  type Picture,
} from '#views'
import { button as face, roundButton } from '../../art/frames'
import { type Mark, mark } from '../../art/marks'
import { type Tint, theme } from '../../theme'
import { pressed } from './pages'
import { Caption } from './texts'

const { height, lip } = theme.button

/** The frame of a button; it goes down while the finger is on it. */
export const ButtonFace = ({ tint, ...props }: { tint: Tint } & CommonProps) => (
  <image fill src={face(tint)} on={{ button: { down: { src: face(tint, 'down') } } }} {...props} />
)

/** What stands on a button: side by side, in the middle of its face. */
export const OnButton = ({ children }: { children: Children }) => (
  <row live left={14} right={14} top={2} bottom={lip} gap={8} justify="center" align="center">
    {children}
  </row>
)

interface CaptionButton extends ButtonOptions {
  tint: Tint
  /** In place of icon and title. */
  children?: Children
  /** Between the face and what stands on it: another face. */
  under?: Children
  /** Over everything: red points, marks. */
  over?: Children
}

/** A coloured button with an icon, a title, or both. */
export function captionButton({ tint, children, under, over, ...options }: CaptionButton): ComponentSource {
  return button(
    { width: 200, height, ...options },
    <>
      <ButtonFace tint={tint} />
      {under}
      <OnButton>
        {children ?? (
          <>
            <loader name="icon" width={42} height={42} on={pressed} />
            <Caption name="title" size={theme.text.button} on={pressed} />
          </>
        )}
      </OnButton>
      {over}
    </>,
  )
}

/** A round button with one sign. Its tap area is never smaller than a finger. */
export function markButton(name: Mark, tint: Tint, size = 52): ComponentSource {
  const area = Math.max(size, theme.touch.least)
  const frame = (press: 'up' | 'down'): Picture => roundButton(tint, size, press)
  return button(
    { width: area, height: area },
    <>
      <image center src={frame('up')} on={{ button: { down: { src: frame('down') } } }} />
      <image
        center
        src={mark(name, Math.round(size * 0.68))}
        margin={[0, 0, 5, 0]}
        on={{ button: { down: { move: [0, 4] } } }}
      />
    </>,
  )
}
