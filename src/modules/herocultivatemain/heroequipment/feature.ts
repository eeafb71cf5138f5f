/*
 * Adds what relics give to the hooks for hero attributes, and passes the itemID of a level-up
 * reply on to VoEquipmentUpgrade, which reports the gain.
 */
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { heroHooks } from '../heroHooks'
import { VOEquipmentControl } from './vos/VOEquipmentControl'
import { VoEquipmentUpgrade } from './vos/VoEquipmentUpgrade'

export function plugIn(): void {
  heroHooks.attributes.push(hero => VOEquipmentControl.getInstance().getAttributes(hero))
  RecieveRole.handle({
    __sc__p_role_heroitemattrlevelup: confirmed(({ itemID }) =>
      VoEquipmentUpgrade.getInstance().responseEquipmentUpgrade(itemID),
    ),
  })
}
