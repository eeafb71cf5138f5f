import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** One super skill, to be put on or taken off. */
export const ItemHeroUpgradeSkill = component(
  { width: 576, height: 150, controllers: { icon_type: ['closed', 'open', 'equipped'] } },
  <Card
    row
    fill
    gap={10}
    padding={[10, 14, 14, 14]}
    looks={{ icon_type: { closed: { src: card('dull') }, equipped: { src: card('lit') } } }}
  >
    <loader
      name="loader_icon"
      width={84}
      height={84}
      sample={icon('comet', 84)}
      on={{ icon_type: { closed: { grayed: true } } }}
    />
    <column grow={1}>
      <Heading name="txt_title" sample="Thunder (LV.5)" size={26} height={38} />
      <Note name="txt_info" sample="super_skill_info_nova" size={20} height={84} />
    </column>
    <column width={150} align="end">
      <ButtonHelp name="btn_info" />
      <ButtonSecond name="btn_equip" width={150} height={62} show={{ icon_type: ['open', 'equipped'] }} />
      <Note
        name="txt_level"
        sample="Opens at Lv.15"
        align="center"
        left={0}
        right={0}
        bottom={0}
        height={60}
        show={{ icon_type: 'closed' }}
      />
    </column>
  </Card>,
)
