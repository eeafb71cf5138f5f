import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'

/** Introduces a hero. */
export const ItemNoticeHero = component(
  { width: 530, height: 220 },
  <Card row fill look="warm" padding={[10, 16, 16, 14]}>
    <column width={130} align="center" gap={4}>
      <loader name="loader_hero" width={120} height={120} sample={icon('man-mage', 120)} />
      <Note
        name="txt_title1"
        sample="notice_hero_myth"
        color={theme.tints.red[2]}
        align="center"
        width={130}
        height={30}
      />
    </column>
    <column grow={1} gap={2}>
      <Heading name="txt_title" sample={['冰霜女巫', 'Frost Witch']} height={38} />
      <Body name="txt_content" sample="stuck_content_1" size={21} height={96} />
      <Note name="txt_condition" sample="notice_hero_called" size={19} height={50} />
    </column>
  </Card>,
)
