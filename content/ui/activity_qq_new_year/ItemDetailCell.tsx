import { component } from '#views'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'

/** A packet or a withdrawal. */
export const ItemDetailCell = component(
  { width: 532, height: 100 },
  <Card row fill gap={6} padding={[8, 22, 16, 20]}>
    <column grow={1}>
      <Body name="txt_title" sample="qq_new_year_withdrawal" height={38} />
      <Note name="txt_time" sample={['2026年12月26日', '2026-12-26']} height={30} />
    </column>
    <row live justify="end" width={200} height={50} gap={6}>
      <Heading name="txt_money" sample="1.5" size={34} color={theme.tints.red[1]} />
      <Note text={['元', 'yuan']} />
    </row>
  </Card>,
)
