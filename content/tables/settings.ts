import { SettingType } from '../../src/modules/game_setting/vos/SettingType'
import { HeroQuality } from '../../src/modules/item_datas/itemKinds'
import { TaskGroup } from '../../src/modules/task/taskKinds'
import { FightGuideTableData } from '../../src/staticdata/guide'
import {
  GameStuckInfoTableData,
  NoticeHeroTableData,
  NoticeTableData,
  SettingClinetInfo,
  UpdateLogTableData,
} from '../../src/staticdata/home'
import { MailTableData } from '../../src/staticdata/player'
import { GIFT_MAIL } from '../giftCodes'
import { goals } from '../goals'
import { guidePages, guidePicture } from '../help'
import { allHeroes } from '../heroes'
import { heroSource } from '../heroGrowth'
import { itemIcon } from '../items'
import { diamonds, gold } from '../prizes'
import { rows } from '../rows'
import { taskIcon, tasks } from '../tasks'
import type { WordKey } from '../words'

export const switches = rows(
  SettingClinetInfo,
  Object.entries(SettingType).map(([name, id]) => ({ id, order: id, name: `setting_${name}` })),
)

export const giftMail = rows(MailTableData, [
  { id: GIFT_MAIL, title: 'gift_code_mail_title', fromName: 'mail_from_merchant', msg: 'gift_code_mail_msg' },
])

export const fightGuide = rows(
  FightGuideTableData,
  guidePages.map((gid, at) => ({
    gid,
    id: at + 1,
    imgUrl: guidePicture(at + 1),
    words: `fight_guide_page_${at + 1}` as WordKey,
  })),
)

/** The newest first. Raise the version with a new note, and a red point tells of it. */
export const updateLog = rows(UpdateLogTableData, [
  { id: 0, version: 3 },
  ...([1, 2, 3] as const).map(id => ({
    id,
    titleWord: `update_log_title_${id}` as const,
    contentWord: `update_log_content_${id}` as const,
  })),
])

/** The line above the announcement, by channel. Only hosts of other publishers have a channel. */
export const notices = rows(NoticeTableData, [{ channelID: 0, noticeTopWord: 'notice_top' }])

export const newHeroes = rows(
  NoticeHeroTableData,
  allHeroes
    .filter(({ quality }) => quality >= HeroQuality.legend)
    .toSorted((a, b) => b.quality - a.quality)
    .slice(0, 4)
    .map(({ id, quality }) => ({
      id,
      title: `hero_name_${id}` as WordKey,
      title1: quality === HeroQuality.myth ? ('notice_hero_myth' as const) : ('notice_hero_legend' as const),
      desc: `hero_info_${id}` as WordKey,
      url: itemIcon(id),
      condition_title: 'notice_hero_where' as const,
      condition: heroSource(quality),
    })),
)

/** Each piece of advice pays whoever follows it. */
const ADVICE = (
  [
    ['flexed-biceps', { deed: 'raisedHero' }, 'task_aim_raise', 5],
    ['sparkles', { deed: 'merged' }, 'task_aim_merge', 100],
    ['handshake', goals.cooperate.counts, 'task_aim_cooperate', 3],
    ['wrapped-gift', { deed: 'openedChest' }, 'task_aim_open', 10],
  ] as const
).map(([drawing, counts, info2, finishCount], at) => ({
  id: 823601 + at,
  drawing,
  counts,
  info2,
  finishCount,
}))

export const advice = rows(
  GameStuckInfoTableData,
  ADVICE.map(({ id, drawing }, at) => ({
    id: at + 1,
    title: `stuck_title_${at + 1}`,
    content: `stuck_content_${at + 1}`,
    icon: taskIcon(drawing),
    taskId: id,
  })),
)

export const [adviceTasks, advicePrizes] = tasks(
  ADVICE.map(({ drawing: _, ...task }) => ({
    ...task,
    groupType: TaskGroup.common,
    prize: [gold(500), diamonds(10)],
  })),
)
