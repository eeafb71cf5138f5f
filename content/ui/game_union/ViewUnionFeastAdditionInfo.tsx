import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ItemUnionFeastGuest } from './ItemUnionFeastGuest'

const green = theme.tints.green[2]

/** What a table's bonus is made of. */
export const ViewUnionFeastAdditionInfo = component(
  { width: 590 },
  <Panel width={590} title={['宴席加成', 'Table bonus']} gap={8}>
    <Note text="union_feast_word_addition_info" align="center" height={60} />
    <row gap={10} padding={[0, 16, 0, 16]}>
      <loader name="loader_icon" width={60} height={60} />
      <Body name="txt_kind" sample="union_feast_kind_2" size={24} grow={1} height={34} />
      <Body
        name="txt_addition_value"
        sample="+15.00%"
        size={23}
        align="right"
        color={green}
        width={130}
        height={34}
      />
    </row>
    <list name="list_member" of={ItemUnionFeastGuest} selection="none" grow={1} height={340} sample={4} />
    <Card row look="warm" padding={[12, 16, 20, 16]}>
      <Heading name="txt_value" sample="Feast points: 12,000" size={26} grow={1} height={40} />
      <Heading name="txt_total_add" sample="+33.26%" align="right" color={green} width={150} height={40} />
    </Card>
    <Foot>
      <ButtonMain name="btn_confirm" title={['知道了', 'OK']} width={260} />
    </Foot>
  </Panel>,
)
