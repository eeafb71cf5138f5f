import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { FightType } from '@/modules/battle/base/fightTypes'
import { WRONG_ANSWER } from '@/modules/gameMatch/versusCodes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { GuardQuestionBankTableData } from '@/staticdata/matches'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { give } from '../bag'
import { dice } from '../dice'
import type { Feature } from '../features'
import { tellInformation } from '../information'
import { kept, keptDaily, owesNothing } from '../kept'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'
import { encouragement } from '../versus'
import { useVideo } from '../videos'

// What stands between the versus button and the search: the guard's question, the encouragement, the speed.

/** A player who has fought so many on one day is asked whether they are a person. */
const BATTLES_PER_QUESTION = 12

const today = keptDaily(
  'versusToday',
  () => ({
    sinceQuestion: 0,
    encouraged: 0,
  }),
  owesNothing,
)

/** The one that the player has before them, also after midnight. */
const question = kept('guardQuestion', () => ({ id: 0 }))

const messages = answering(roleMessages, {
  __cs__p_role_guardquestion(_, { role }) {
    const isDue = today(role).sinceQuestion >= BATTLES_PER_QUESTION
    question(role).id = isDue ? dice.anyOf(rowsOf(GuardQuestionBankTableData)).id : 0
    return { questionID: question(role).id }
  },

  __cs__p_role_guardanswer({ questionID, answer }, { role }) {
    const asked = question(role)
    const row = questionID === asked.id && rowOf(GuardQuestionBankTableData, questionID)
    if (!row) return INVALID
    asked.id = 0
    if (Number(row.answer) !== answer) return { errorcode: WRONG_ANSWER }
    today(role).sinceQuestion = 0
    give(role, row.prize)
    return { ...DONE, prize: [...row.prize] }
  },

  __cs__p_role_addencouragenum(_, { role }) {
    const [day, bonus] = [today(role), encouragement(role)]
    const isResting = now() - bonus.time <= settings.information_encourage_cd_time.value
    if (bonus.isDue || isResting || day.encouraged >= settings.information_encourage_day_max_num.value)
      return { errorcode: Refusal.limit }
    if (!useVideo(role, VideoPlace.encouragement)) return { errorcode: Refusal.notReached }
    day.encouraged++
    Object.assign(bonus, { isDue: true, time: now() })
    tellInformation(role)
    return DONE
  },

  __cs__p_role_setfightspeed({ speed }, { role }) {
    if (!attribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD)) return { errorcode: Refusal.locked }
    setAttribute(role, Attr.ROLE_ATTR_FIGHTSPEED, speed ? 1 : 0)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  information: role => ({
    encourageNum: Number(encouragement(role).isDue),
    encourageTime: encouragement(role).time,
    encourageDayNum: today(role).encouraged,
  }),
  deed(role, deed) {
    if (deed.name === 'fought' && deed.fightType === FightType.ladder) today(role).sinceQuestion++
  },
}
