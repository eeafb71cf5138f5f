import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { Enum_RANKLIST_TYPE } from '../../src/modules/protocol/data/enum/activity'
import { HallOfFameTableData } from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { rainbows } from '../prizes'
import { item, rows } from '../rows'

const HALLS = [
  { id: Enum_RANKLIST_TYPE.RANKLIST_TYPE_BATTLE, mailid: 823011, msg: 'hall_mail_battle' },
  { id: Enum_RANKLIST_TYPE.RANKLIST_TYPE_COOPRATION, mailid: 823012, msg: 'hall_mail_cooperation' },
] as const

/** Down to which place, and the diamonds. */
const TIERS = [
  [1, 300],
  [3, 150],
  [10, 60],
]

/** `id` is the type of the rank list. Of its rows, the first whose `num` reaches down to a place pays it. */
export const hallPrizes = rows(
  HallOfFameTableData,
  HALLS.flatMap(({ id, mailid }) =>
    TIERS.map(([num, diamonds]) => ({
      id,
      num,
      mailid,
      prize: [item(ItemId.diamond, diamonds), rainbows(diamonds / 10)],
    })),
  ),
)

export const hallMails = rows(
  MailTableData,
  HALLS.map(({ mailid, msg }) => ({
    id: mailid,
    title: 'hall_mail_title' as const,
    fromName: 'mail_from_keeper' as const,
    msg,
  })),
)
