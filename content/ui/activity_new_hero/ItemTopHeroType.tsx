import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const kinds = {
  damage: ['输出', 'Damage'],
  support: ['辅助', 'Support'],
  control: ['控制', 'Control'],
} as const

/** The best heroes of one kind, of whom one is told more about. */
export const ItemTopHeroType = component(
  { width: 532, height: 300, controllers: { txt_type: Object.keys(kinds) } },
  <Card fill gap={4} padding={[8, 16, 20, 16]}>
    <row gap={12} height={146}>
      <loader name="loader_hero" width={120} height={120} sample={icon('ninja', 120)} />
      <column grow={1}>
        <Heading name="txt_tital" sample="Rainbow Unicorn" size={26} width={250} height={36} />
        <richtext
          name="txt_info"
          sample="hero_info_115"
          size={19}
          color={theme.colours.inkSoft}
          height={110}
        />
      </column>
    </row>
    {Object.entries(kinds).map(([page, text]) => (
      <Note
        key={page}
        text={text}
        right={18}
        top={16}
        width={110}
        height={30}
        align="right"
        show={{ txt_type: page }}
      />
    ))}
    <list name="list_hero" of={ItemHeroIcon} layout="row" gap={10} selection="none" height={122} sample={3} />
  </Card>,
)
