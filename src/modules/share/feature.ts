/*
 * Passes the platform's word on how a share ended to the share control, which settles the waiting
 * callback.
 */
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { ShareControl } from './ShareControl'

export function plugIn(): void {
  const shares = ShareControl.getInstance()
  PlatformSdkControl.getInstance().onShareFinish = (success, shareID) =>
    shares.onShareMessageFinish(success, shareID)
}
