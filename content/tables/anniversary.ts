import { EntranceId } from '../../src/modules/homepage/areabtn/EntranceId'
import { AnniversaryCelebrationClientTableData } from '../../src/staticdata/events'
import { rows } from '../rows'

/** The entries of the anniversary's hub, each with the client types that it may lead to. */
export const entries = rows(
  AnniversaryCelebrationClientTableData,
  [
    [EntranceId.annSkinShop, 10136],
    [EntranceId.annBlindBox, 10140],
    [EntranceId.annDailyGift, 10142, 10143, 10144],
    [EntranceId.annRecharge, 10503],
    [EntranceId.annPass, 10115],
    [EntranceId.annSignIn, 51010],
  ].map(([ID, ...types]) => ({
    ID,
    vecActivityClientType: types.map(activityClientID => ({ activityClientID })),
  })),
)
