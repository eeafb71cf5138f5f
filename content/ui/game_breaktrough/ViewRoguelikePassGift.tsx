import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemRoguelikePassGift } from './ItemRoguelikePassGift'

/** Packs for cleared chapters. */
export const ViewRoguelikePassGift = component(
  {},
  <Panel width={600} tint="gold" title="trial_gift">
    <list
      name="list_gift"
      of={ItemRoguelikePassGift}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      height={522}
      sample={3}
    />
  </Panel>,
)
