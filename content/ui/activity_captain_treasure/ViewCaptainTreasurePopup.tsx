import { component } from '#views'
import { icon } from '../../art/icons'
import { fadeOut, popIn } from '../theme/motion'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemCaptainTreasureProgress } from './ItemCaptainTreasureProgress'

export const ProgressList = () => (
  <list
    name="list_progress"
    of={ItemCaptainTreasureProgress}
    layout="row"
    align="center"
    gap={6}
    selection="none"
    height={132}
    sample={3}
  />
)

/** After a purchase: how far it is to each chest. */
export const ViewCaptainTreasurePopup = component(
  { width: 590, height: 240, transitions: { Popup: [...popIn(), ...fadeOut({ at: 2600 })] } },
  <Card fill look="warm" gap={6}>
    <row justify="center" gap={10}>
      <image src={icon('pirate-flag', 56)} />
      <Heading text="event_15403" size={32} />
    </row>
    <ProgressList />
  </Card>,
)
