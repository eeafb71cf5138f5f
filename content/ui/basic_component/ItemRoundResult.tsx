import { component } from '#views'
import { emptyRound, resultMark } from '../../art/marks'
import { popIn } from '../theme/motion'

/** Result mark of one round. */
export const ItemRoundResult = component(
  {
    width: 46,
    height: 46,
    passThrough: true,
    controllers: { result: ['not fought', 'lost', 'won'] },
    transitions: {
      reset: [{ child: 'sign', property: 'scale', ms: 1, to: [1, 1] }],
      win: popIn({ child: 'sign' }),
      lost: popIn({ child: 'sign' }),
    },
    sample: [{}, { pages: { result: 'lost' } }, { pages: { result: 'won' } }],
  },
  <>
    <image fill src={emptyRound()} />
    <image
      name="sign"
      fill
      src={resultMark('won')}
      show={{ result: ['lost', 'won'] }}
      on={{ result: { lost: { src: resultMark('lost') } } }}
    />
  </>,
)
