import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A skill with its picture, name and description. */
export const ItemMythicPlusSkillInfo = component(
  { width: 460, height: 116, controllers: { is_release: ['still to come', 'released'] } },
  <Card
    row
    fill
    gap={12}
    padding={[6, 14, 14, 14]}
    looks={{ is_release: { released: { src: card('dull') } } }}
  >
    <loader name="loader_icon" width={72} height={72} sample={icon('comet', 72)} />
    <column grow={1}>
      <Heading name="txt_name" sample={['流星雨', 'Meteor shower']} size={24} height={34} />
      <Note name="txt_info" sample={['攻击所有怪物', 'Strikes all monsters']} size={20} height={56} />
    </column>
    <image src={done(36)} right={10} top={8} show={{ is_release: 'released' }} />
  </Card>,
)
