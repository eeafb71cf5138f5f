import { component } from '#views'
import { card } from '../../art/frames'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** A key level, and what it may bring with which chance. */
export const ItemMythicPlusPreviewAward = component(
  { width: 540, height: 190, controllers: { color: ['plain', 'highlighted'] } },
  <Card fill gap={4} padding={[10, 14, 14, 14]} looks={{ color: { highlighted: { src: card('lit') } } }}>
    <Heading name="txt_title" sample={['5级', 'Level 5']} size={24} height={38} />
    <list
      name="list_line"
      of={ItemRewardCell}
      layout="row"
      gap={10}
      scroll={false}
      selection="none"
      height={118}
      sample={5}
    />
  </Card>,
)
