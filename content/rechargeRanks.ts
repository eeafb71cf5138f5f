import { EventType } from '../src/modules/activitys/EventType'
import { Enum_RANKLIST_TYPE as List } from '../src/modules/protocol/data/enum/activity'
import type { Activity } from './gameEvent'

/** About what the most generous resident has spent, in hundredths. */
const BEST = 240_000

const ranking = <ClientType extends number>(id: number, clientType: ClientType, type: number) =>
  ({
    id,
    clientType,
    kind: 'ACCUMULATERECHARGERANKLIST',
    param2: type,
    ranking: { type, best: BEST, unit: 100, costsMoney: true },
    activityText: 'recharge_rank_period',
  }) satisfies Activity

export const fansRanking = ranking(
  852400,
  EventType.chargeRanks,
  List.RANKLIST_TYPE_ACTIVITY_ACCUMULATERECHARGE_4,
)
/** A part of the anniversary. */
export const anniversaryRanking = ranking(
  852410,
  EventType.anniversaryChargeRanks,
  List.RANKLIST_TYPE_ACTIVITY_ACCUMULATERECHARGE_1,
)
