import { DropItem, drops } from './cells'
import { flag, ints, key, number, one, text, texts, word } from './columns'
import { table } from './table'

// Profile, social life, sounds, configuration values, analytics.

/** By score level, 1 to 22. */
export class AdjustEventTableData extends table('AdjustEventTableData', {
  id: key,
  /**
   * The Adjust event sent with the player's id when the score level rises, in the foreign and Facebook
   * editions only.
   */
  eventId: text,
  label: text,
}) {}

export class ApprenticeInfoTableData extends table('ApprenticeInfoTableData', {
  identity: number,
  type: number,
  score: number,
  graduationNormDrop: drops,
  graduationExpansionDrop: drops,
  graduationMailID: number,
  lostTimeDrop: drops,
  lostTimeMailID: number,
  normPrize: drops,
  perfectPrize: drops,
  honourTask: drops,
}) {}

export class ApprenticeTaskInfoTableData extends table('ApprenticeTaskInfoTableData', {
  taskID: number,
  taskType: number,
  weight: number,
  /** The reward count, shown after "x" on the task's reward. */
  addTaskValue: number,
  /** The reward shown, a virtual item when its dropType is above 1. */
  showDrop: one(DropItem),
}) {}

export class ChatCheatTableData extends table('ChatCheatTableData', {
  id: number,
  /** Lowest player level of the row. */
  level: number,
  /**
   * How many near-repeats of a chat message within 1200 seconds a player of at least that level may send
   * before chatting stops.
   */
  maxRepeatTimes: number,
}) {}

export class ChatCheatTimeTableData extends table('ChatCheatTimeTableData', {
  /** The how-many-th stop. */
  count: number,
  /** Seconds that stop lasts; a count beyond the table takes the last row's time. */
  time: number,
}) {}

export class ConfigIntTableData extends table('ConfigIntTableData', {
  /** The configuration name, such as "recharge_ticket_id". */
  name: text,
  /** The value as written; read as a number, a text or a list of drops by the lookup that asks. */
  value: text,
}) {}

export class CountryProvinceTableData extends table('CountryProvinceTableData', {
  province: word,
  provinceID: number,
  provinceRankType: number,
  /** Picture of the province in the province ranking. */
  provinceicon: text,
}) {}

export class IndulgeTimeTableData extends table('IndulgeTimeTableData', {
  month: number,
  day: number,
  indulgeTime: number,
}) {}

/** By mail template id. */
export class MailTableData extends table('MailTableData', {
  id: key,
  title: word,
  fromName: word,
  /** Key of the body, filled with the mail's parameters. */
  msg: word,
  /** Holds what is written nowhere else: it is deleted by itself, and never with all that are read. */
  isKeepsake: flag,
}) {}

/** By sound id. */
export class SoundConfig extends table('SoundConfig', {
  id: key,
  /** The sound file; an id without row gives the empty text. */
  url: text,
  desc: text,
}) {}

/** By analytics event number. */
export class TalkingDataEventTableData extends table('TalkingDataEventTableData', {
  id: key,
  /** The event id sent to TalkingData. */
  eventId: text,
  label: text,
  /** The names under which the event's values are sent, in the order in which the caller fills them. */
  mapKv: texts,
}) {}

/** By world notice id. */
export class WorldNoticeTableData extends table('WorldNoticeTableData', {
  id: key,
  /** The notice type. */
  type: number,
  /** Word key, filled with the message's text. */
  content: word,
  /**
   * When set, the notice shows only where its type's show condition holds, otherwise it is dropped with a
   * log line.
   */
  allshow: flag,
  /** Seconds the running notice stays; 0 or less gives 5. */
  duration: number,
}) {}

export class CSVDeedFriendTableData extends table('CSVDeedFriendTableData', {
  id: number,
  value: number,
  dataId: number,
  rewardIcon: text,
}) {}

/** By chat channel type. */
export class ChatChannelTypeTableData extends table('ChatChannelTypeTableData', {
  id: key,
  channel: number,
  fightType: ints,
  iconUrl: text,
  nameUrl: text,
  desc: word,
  hideSend: flag,
}) {}
