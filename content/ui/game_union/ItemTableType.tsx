import { button } from '#views'
import { card } from '../../art/frames'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** A kind of table. */
export const ItemTableType = button(
  { width: 172, height: 240, press: 0.96, controllers: { chosen: ['not chosen', 'chosen'] } },
  <Card
    fill
    align="center"
    gap={2}
    padding={[12, 6, 18, 6]}
    looks={{ chosen: { chosen: { src: card('lit') } } }}
  >
    <loader name="icon" width={104} height={104} />
    <Body name="title" size={24} align="center" width={156} height={36} />
    <Note name="txt_count" sample="5 seats" align="center" width={156} height={28} />
    <Note
      name="txt_num"
      sample="+30.00%"
      color={theme.tints.green[2]}
      align="center"
      width={156}
      height={28}
    />
    <image src={done(36)} right={4} top={4} show={{ chosen: 'chosen' }} />
  </Card>,
)
