import { button } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { Heading } from '../theme/texts'

/** What waits to be harvested. */
export const ButtonFarmHarvest = button(
  { width: 160, height: 68 },
  <row fill padding={[0, 12, 6, 10]} gap={2}>
    <image fill src={card('gold')} />
    <loader name="icon" width={48} height={48} sample={icon('gem-stone', 48)} />
    <Heading name="title" grow={1} align="center" sample="x840" />
  </row>,
)
