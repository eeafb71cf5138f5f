import { component } from '#views'
import { ProgressNum } from '../basic_component/ProgressNum'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'

/** A guild's card. */
export const ItemUnionInfo = component(
  { width: 540, height: 236 },
  <Card fill gap={8} padding={[14, 18, 20, 16]} look="lit">
    <row gap={16}>
      <ItemUnionFlagLv name="item_loder_union" width={110} height={110} />
      <column grow={1} gap={4}>
        <Heading name="txt_union_name" sample="Night Watch" size={30} height={40} />
        <row>
          <Note name="txt_serial_number" sample="No. 1001" size={20} width={120} height={28} />
          <Note name="txt_people" sample="Members: 20/24" size={20} grow={1} height={28} />
        </row>
        <ProgressNum name="pro_union_lv" pages={{ tint: 'blue' }} alignSelf="stretch" />
      </column>
      <loader name="loader_dan" width={72} height={72} />
    </row>
    <Body name="txt_union_manifesto" sample="We hold the wall together." size={22} grow={1} height={80} />
  </Card>,
)
