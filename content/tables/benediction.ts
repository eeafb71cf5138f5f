import {
  ActivityBenedictionRechargeTableData,
  ActivityBenedictionTableData,
  ActivityBenedictionWorldTableData,
} from '../../src/staticdata/activityStages'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { BENEDICTION as activityID, BLESSING_TOKEN } from '../events/benediction'
import { diamonds } from '../prizes'
import { item, rows } from '../rows'

const token = item(BLESSING_TOKEN)

const GODS = (
  [
    ['benediction_say_1', 'benediction_say_4'],
    ['benediction_say_2', 'benediction_say_5'],
    ['benediction_say_3', 'benediction_say_6'],
  ] as const
).map((content, at) => ({ id: at + 1, content, staticID: 856510 + at, hideID: 856520 + at }))

export const blessing = rows(ActivityBenedictionTableData, [{ activityID, costItem: [token, diamonds(10)] }])

export const tokens = rows(ActivityBenedictionRechargeTableData, [
  { activityID, rechargeNum: 600, dayMaxNum: 3, drop: [token] },
])

export const gods = rows(ActivityBenedictionWorldTableData, GODS)

export const godBones = rows(
  CSVBoneTableData,
  GODS.flatMap(({ id, staticID, hideID }) => [
    { id: staticID, skUrl: `bone/wealthGod${id}.json#idle` },
    { id: hideID, skUrl: `bone/wealthGod${id}.json#leave` },
  ]),
)
