import { onDemand } from '@/common/subloading/onDemand'
import { VOBanPKControl } from './vos/VOBanPKControl'

export const withBanPick = onDemand(() => import('./panel_banPKMain/BanPKMainControl'))

/** Leads back into a room where heroes are still banned or picked. False: there is none. */
export function reopenBanPick(): boolean {
  const { isRoomOpen } = VOBanPKControl.getInstance()
  if (isRoomOpen) withBanPick(({ BanPKMainControl }) => BanPKMainControl.getInstance().scene.showScene())
  return isRoomOpen
}
