import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveRole } from '@/modules/protocol/role'
import { RecieveTask } from '@/modules/protocol/task'
import { game } from '@/modules/utils/game'
import { ServiceSeasonControl } from '../vos/ServiceSeasonControl'
import { VOSeasonControl } from '../vos/VOSeasonControl'

const store = VOSeasonControl.getInstance

export function plugIn(): void {
  const service = ServiceSeasonControl.getInstance()
  game.season = () => store().getCurSeasonID()
  MeControl.getInstance().on(MeControl.RESORCE_CHANGE, store(), (index?: number) => {
    if (index === Attr.ROLE_ATTR_SCORE || index === Attr.ROLE_ATTR_MAX_SEASON_SCORE)
      store().updateAllVOItemSeasonPrize()
  })

  RecieveLogin.handle({ __sc__p_role_synroledata: ({ season }) => store().updateServerData(season) })
  RecieveRole.handle({
    __sc__p_role_synseasondata: message => store().updateServerData(message),
    __sc__p_role_seasonreceivescoreprize: reply => service.receiveSeasonScorePrize(reply, true),
    __sc__p_role_seasonreceiveforeverscoreprize: reply => service.receiveSeasonScorePrize(reply, false),
  })
  RecieveTask.handle({ __sc__p_role_seasonchallengetaskreset: confirmed() })
}
