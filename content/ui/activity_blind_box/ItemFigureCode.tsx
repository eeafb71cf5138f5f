import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'

/** A figure, and the code for which it is sent. */
export const ItemFigureCode = component(
  { width: 548, height: 164 },
  <Card row fill look="warm" gap={10} padding={[8, 16, 16, 14]}>
    <stack width={120} height={120}>
      <image center src={glow()} />
      <loader name="loader_icon" width={112} height={112} sample={icon('fox', 112)} />
    </stack>
    <column grow={1}>
      <Heading name="txt_name" sample="Foxy" size={32} height={46} />
      <Note name="txt_label" sample="UI_describe_103" height={30} />
      <Body name="txt_num" sample="7KQ2-M8XD-4TRB" size={24} height={36} />
    </column>
    <ButtonSecond name="btn_copy" title={['复制', 'Copy']} width={120} />
  </Card>,
)
