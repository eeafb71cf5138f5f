import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemRuneStone } from './ItemRuneStone'

/** The stones that a composite uses up. */
export const ViewRuneStoneCompound = component(
  {},
  <Panel title={['合成符石', 'Combine']} tint="purple">
    <Body name="txt_info" sample="rune_stone_compound_info" size={24} align="center" height={68} />
    <list
      name="list_rune_Stone"
      of={ItemRuneStone}
      layout="grid"
      gap={12}
      align="center"
      selection="none"
      grow={1}
      height={250}
      sample={8}
    />
    <Foot>
      <ButtonSecond name="btn_cancal" title={['取消', 'Cancel']} />
      <ButtonMain name="btn_compound" title={['合成', 'Combine']} width={240} />
    </Foot>
  </Panel>,
)
