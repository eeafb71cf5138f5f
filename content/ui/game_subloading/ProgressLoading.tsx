import { progress, type Step } from '#views'
import { barFill, barGroove, gleam } from '../../art/frames'

const run = (ms: number): Step[] => [
  { child: 'gleam', property: 'move', ms, from: [0, 0], to: [470, 0], ease: 'smooth' },
  { child: 'gleam', property: 'alpha', ms: ms / 4, from: [0], to: [1] },
  { child: 'gleam', property: 'alpha', at: ms * 0.75, ms: ms / 4, from: [1], to: [0] },
  { child: 'gleam', property: 'alpha', at: ms + 400, ms: 0, to: [0] },
]

/** Progress bar of the loading screen. A light runs over it, so that a long wait is seen to go on. */
export const ProgressLoading = progress(
  {
    width: 560,
    height: 40,
    controllers: { donghua: ['first animation on the bar', 'second animation on the bar'] },
    transitions: {
      calm: { auto: -1, page: ['donghua', 'first animation on the bar'], steps: run(1300) },
      quick: { auto: -1, page: ['donghua', 'second animation on the bar'], steps: run(700) },
    },
  },
  <>
    <image fill src={barGroove(40)} />
    <image
      name="bar"
      src={barFill('green', 34)}
      on={{ donghua: { 'second animation on the bar': { src: barFill('gold', 34) } } }}
      left={3}
      right={3}
      top={3}
      bottom={3}
    />
    <image name="gleam" src={gleam(70, 28)} left={10} top={5} />
  </>,
)
