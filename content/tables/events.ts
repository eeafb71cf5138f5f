import { Enum_ACTIVITY_TYPE } from '../../src/modules/protocol/data/enum/activity'
import {
  ActivityCommonInfoTableData,
  ActivityExchangeGroupTableData,
  ActivityExchangeTableData,
  ActivityInfoTableData,
  ActivityRechargeGearTableData,
  ActivityTableData,
  ActivityTaskTableData,
} from '../../src/staticdata/activities'
import { MailTableData } from '../../src/staticdata/player'
import { allActivities } from '../allEvents'
import { cardPicture, EVENT_MAIL, eventIcon, HUB_GROUND } from '../gameEvent'
import { rows, type TableClass } from '../rows'
import { NEW } from '../saleIcons'
import { activityExchanges, products } from '../shop'
import { tasks } from '../tasks'

// The rows that follow from the declarations in `content/events/`.

const GearKind = { once: 1, counted: 2 }
const TIED_TO_CREATION = 1

/** What a declaration names of a table's columns. */
const columnsOf = (table: TableClass, declared: object) =>
  Object.fromEntries(Object.entries(declared).filter(([name]) => name in table.columns))

const gears = allActivities.flatMap(({ gears = [] }) => gears)
const shops = allActivities.flatMap(({ id, goods }) => (goods ? { id, goods } : []))

export const activityRows = rows(
  ActivityTableData,
  allActivities.map(activity => {
    const { id, kind, clientType, gears, daily, goods, perWin, event } = activity
    return {
      id,
      type: Enum_ACTIVITY_TYPE[`ACTIVITY_TYPE_${kind}`],
      activityTypeClient: clientType,
      summonerLv: event.summonerLv ?? 0,
      condMaxScore: event.condMaxScore ?? 0,
      ...(event.when.kind === 'role' && { group: TIED_TO_CREATION, activityDeadline: event.when.days }),
      ...(gears && { paramVec1: gears.map(gear => gear.id), param1: daily ? 1 : 0 }),
      ...(goods && { param1: id }),
      ...(perWin && { winPrize: perWin.prize }),
      ...(activity.card && { extranceUrl: cardPicture(id) }),
      ...columnsOf(ActivityTableData, activity),
    }
  }),
)

export const hubRows = rows(
  ActivityInfoTableData,
  allActivities.flatMap(({ clientType, hub }) =>
    hub
      ? { id: clientType, order: 50, showGroupType: 1, img_bg: HUB_GROUND, ...hub, icon: eventIcon(hub.icon) }
      : [],
  ),
)

export const ruleRows = rows(
  ActivityCommonInfoTableData,
  allActivities.flatMap(({ id, rules }) =>
    rules
      ? {
          id,
          activityInfo: rules.map(([, text]) => text),
          activityIconUrl: rules.map(([icon]) => eventIcon(icon)),
        }
      : [],
  ),
)

export const gearRows = rows(
  ActivityRechargeGearTableData,
  gears.map(({ times = 1, ...gear }) => ({
    ...columnsOf(ActivityRechargeGearTableData, gear),
    id: gear.id,
    txt_recharge_name: gear.name,
    icon_title: NEW,
    clientType: times > 1 ? GearKind.counted : GearKind.once,
    rechargeNum: times,
    ...(gear.money && { rechargeID: gear.id, prize: gear.bonus ?? [] }),
  })),
)

export const gearRecharges = products(
  gears.flatMap(({ id, name, prize, money, formerMoney = 0, recharge }) =>
    money
      ? {
          id,
          name,
          prize,
          money,
          original_cost: formerMoney,
          ...recharge,
        }
      : [],
  ),
)

const shopRows = shops.map(({ id, goods }) => activityExchanges(id, goods))
export const goodGroups = {
  table: ActivityExchangeGroupTableData,
  rows: shopRows.flatMap(([group]) => group.rows),
}
export const goodRows = {
  table: ActivityExchangeTableData,
  rows: shopRows.flatMap(([, goods]) => goods.rows),
}

export const [taskRows, taskPrizes] = tasks(
  allActivities.flatMap(({ id, tasks = [] }) =>
    tasks.map(({ fromDay: _, ...task }) => ({ ...task, activityID: id })),
  ),
)

export const taskDayRows = rows(
  ActivityTaskTableData,
  allActivities.flatMap(({ id, tasks }) =>
    tasks
      ? { id, dayTasks: tasks.map(task => ({ taskID: task.id, beginDay: task.fromDay ?? 1, endDay: 0 })) }
      : [],
  ),
)

export const mailRows = rows(MailTableData, [
  { id: EVENT_MAIL, title: 'event_mail_title', fromName: 'mail_from_keeper', msg: 'event_mail_msg' },
])
