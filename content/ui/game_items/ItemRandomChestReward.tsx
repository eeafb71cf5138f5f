import { button } from '#views'
import { cellHighlight } from '../../art/frames'
import { done } from '../../art/marks'
import { ItemSlot } from '../theme/cells'
import { Body, Note } from '../theme/texts'

/** One thing that a random chest may hold: with its rate, or to be chosen. */
export const ItemRandomChestReward = button(
  {
    width: 110,
    height: 178,
    controllers: { rate: ['hidden', 'rate shown'], have: ['normal', 'not owned yet'], chosen: ['no', 'yes'] },
    sample: [
      { pages: { rate: 'rate shown', chosen: 'yes' } },
      { pages: { rate: 'rate shown' }, txt_name: ['彩虹独角兽', 'Rainbow Unicorn'] },
    ],
  },
  <column live align="center" gap={4} padding={[6, 0, 0, 0]}>
    <stack>
      <ItemSlot on={{ have: { 'not owned yet': { alpha: 0.4 } } }} />
      <image left={-5} right={-5} top={-5} bottom={-5} src={cellHighlight()} show={{ chosen: 'yes' }} />
      <image right={-12} top={-6} src={done(36)} show={{ chosen: 'yes' }} />
    </stack>
    {/* Names have one line or two: above them, all rates stand at one height. */}
    <Note
      name="txt_rate"
      sample="12.5%"
      align="center"
      width={110}
      height={26}
      show={{ rate: 'rate shown' }}
    />
    <Body
      name="txt_name"
      sample={['钻石', 'Diamonds']}
      size={19}
      align="center"
      width={108}
      fit="height"
      most={46}
      height={26}
    />
  </column>,
)
