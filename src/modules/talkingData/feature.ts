import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveReportAdjust } from '@/modules/protocol/reportadjust'
import { ConfigIntUtilsControl } from '@/modules/utils/ConfigIntUtilsControl'

/** The token of an attribution event that the server names by its number. */
function tokenOf(id: number): string | undefined {
  const pairs = ConfigIntUtilsControl.getInstance().getConfigByName('adjust_server_events').split('|')
  return pairs.map(pair => pair.split(',')).find(([known]) => Number(known) === id)?.[1]
}

export function plugIn(): void {
  const { voRole } = MeControl.getInstance()
  /** Tokens that came before the role's id. */
  const waiting: string[] = []
  const track = (strId: string): void => {
    if (strId)
      for (const token of waiting.splice(0)) PlatformSdkControl.getInstance().adjustTrack(token, strId)
  }

  RecieveReportAdjust.handle({
    __sc__p_role_vkadjust({ iAdjustID }) {
      const token = tokenOf(iAdjustID)
      if (token) waiting.push(token)
      track(voRole.strId)
    },
  })
  RecieveLogin.handle({ __sc__p_role_synroledata: ({ strId }) => track(strId) })
}
