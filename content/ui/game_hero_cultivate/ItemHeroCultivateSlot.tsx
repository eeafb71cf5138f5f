import { component, type Step } from '#views'
import { emptyCell } from '../../art/frames'
import { popIn } from '../theme/motion'
import { ItemHeroCultivateListHero } from './ItemHeroCultivateListHero'

const swing = (at: number, from: number, to: number): Step => ({
  child: 'item_card',
  property: 'rotation',
  at,
  ms: 130,
  from: [from],
  to: [to],
})

/** A slot of the line-up. It swings while it waits for a hero. */
export const ItemHeroCultivateSlot = component(
  {
    width: 112,
    height: 158,
    controllers: { state: ['card shown', 'empty'], button: ['still', 'can be chosen'] },
    transitions: {
      end: popIn({ child: 'item_card' }),
      Swing: {
        auto: -1,
        page: ['button', 'can be chosen'],
        steps: [swing(0, 0, 3), swing(130, 3, 0), swing(260, 0, -3), swing(390, -3, 0)],
      },
    },
  },
  <>
    <image left={0} right={0} top={0} bottom={32} src={emptyCell()} show={{ state: 'empty' }} />
    <ItemHeroCultivateListHero
      name="item_card"
      fill
      width={112}
      height={158}
      show={{ state: 'card shown' }}
    />
  </>,
)
