import { EventType } from '../../src/modules/activitys/EventType'
import { EntranceId } from '../../src/modules/homepage/areabtn/EntranceId'
import { AnniversaryCelebrationClientTableData } from '../../src/staticdata/events'
import { rows } from '../rows'

/** The entries of the anniversary's hub, each with the client types that it may lead to. */
export const entries = rows(
  AnniversaryCelebrationClientTableData,
  [
    [EntranceId.annSkinShop, EventType.skinShop],
    [EntranceId.annBlindBox, EventType.blindBox],
    [EntranceId.annDailyGift, EventType.festiveGifts, EventType.festiveTreats, EventType.festiveJewels],
    [EntranceId.annRecharge, EventType.anniversaryChargeRanks],
    [EntranceId.annPass, EventType.winterPass],
    [EntranceId.annSignIn, EventType.signInGifts],
  ].map(([ID, ...types]) => ({
    ID,
    vecActivityClientType: types.map(activityClientID => ({ activityClientID })),
  })),
)
