import { heroHooks } from '@/modules/herocultivatemain/heroHooks'
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { withCloset } from './closetWays'
import { VORoleClosetControl } from './vos/VORoleClosetControl'

export function plugIn(): void {
  const store = VORoleClosetControl.getInstance()

  heroHooks.attributes.push(() => store.attributes)

  RecieveRole.handle({
    __sc__p_role_synfashionshowdata: data => store.sync(data),
    __sc__p_role_fashionup: confirmed(),
    __sc__p_role_fashiondown: confirmed(),
    __sc__p_role_fashionlevelup: confirmed(() => {
      const { levelled } = store
      if (levelled) withCloset(panel => panel.RoleEquipmentUpGradeControl.getInstance().showScene(levelled))
    }),
  })
}
