import { button, type ComponentSource, type Label } from '#views'
import { glow } from '../../art/backgrounds'
import { plate } from '../../art/frames'
import { done } from '../../art/marks'
import { picture } from '../../art/svg'
import type { HeroName } from '../../heroes'
import { standing } from '../../skeletons/standing'
import { type Tint, theme } from '../../theme'
import { Caption } from './texts'

const whole = (name: HeroName) =>
  picture(`standing-${name}`, 280, 280, `<g transform="translate(136 262) scale(2.3)">${standing(name)}</g>`)

const on = { button: 'on' }

/** Somebody whom the player can be. The chosen one stands in the light, the other one steps back. */
export const figure = (name: HeroName, tint: Tint, label: Label): ComponentSource =>
  button(
    {
      width: 290,
      height: 370,
      mode: 'radio',
      press: 0.97,
      transitions: {
        chosen: {
          auto: 1,
          page: ['button', 'on'],
          steps: [
            { child: 'body', property: 'scale', ms: 320, from: [0.8, 0.8], to: [1, 1], ease: 'backOut' },
          ],
        },
      },
      sample: [{ pages: on }, {}],
    },
    <>
      <image center="x" top={-40} src={glow(theme.tints.gold[0])} width={400} height={400} show={on} />
      <image name="body" center="x" top={20} src={whole(name)} show={on} />
      <image
        center="x"
        top={90}
        src={whole(name)}
        width={210}
        height={210}
        color="#e4e9f7"
        show={{ button: 'off' }}
      />
      <stack center="x" bottom={0} width={170} height={56} align="stretch">
        <image fill src={plate('navy')} on={{ button: { on: { src: plate(tint) } } }} />
        <Caption size={30} text={label} />
        <image src={done(44)} right={-16} top={-14} show={on} />
      </stack>
    </>,
  )
