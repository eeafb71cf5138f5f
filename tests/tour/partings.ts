import { Identity } from '@/modules/game_apprentice/apprenticeRules'
import { DAY_SECONDS } from '@/utils/localDay'
import { settings } from '../../content/settings'
import { bind, enrolment, identityOf, pairOf, pairsOf } from '../../server/apprentices'
import { feature as apprentices } from '../../server/messages/apprentices'
import { worldOf } from '../../server/roles'
import { now } from '../../server/time'
import { findPlayer } from '../play/social'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  const { residents } = worldOf(role)
  const pupils = residents.filter(one => identityOf(one) === Identity.apprentice)
  const reopen = () => game.taps('tab_friends', 'tab_apprentice')
  await game.taps('entrance_friends', 'btn_register', 'btn_applyList')
  await station('no applications', 'ViewApplyList')
  for (const { id } of pupils.slice(0, 3)) enrolment(role).applications[id] = now()
  await game.taps('ViewApplyList > btn_close', 'btn_applyList')
  await station('applications', 'list_people > btn_apply')

  await game.taps('list_people > btn_apply#0')
  await game.see('item_other')
  const pair = pairOf(role)!
  Object.assign(pair, { since: pair.since - DAY_SECONDS })
  Object.values(pair.lessons)[1].isDone = false
  await reopen()
  await game.taps('btn_relieve')
  await station('relieve', 'ViewGraduationTips')

  const apprentice = worldOf(role).find(pair.apprentice)!
  // Residents never stay away.
  Object.assign(apprentice, { kind: undefined, entered: now() - 9 * DAY_SECONDS })
  await game.taps('btn_think')
  await reopen()
  await game.taps('btn_relieve')
  await station('left alone', 'ViewGraduationTips')
  await game.taps('btn_ensure')
  Object.assign(apprentice, { kind: 'resident', entered: undefined })

  for (let count = 0; count < settings.apprentice_total_max_num.value; count++) {
    bind(role, residents[count])
    Object.assign(pairsOf(role).at(-1)!, { until: now(), isGraduated: true })
  }
  apprentices.welcome!(role)
  await reopen()
  await station('rest', 'txt_rest_info')

  await game.taps('btn_close')
  await findPlayer(game, residents[20])
  // From now on the server knows nobody by the id that the row holds.
  Object.assign(residents[20], { id: worldOf(role).newRoleId() })
  await game.taps('list_people > item_head')
  await station('gone', 'ViewNullRoleInfo')
}) satisfies Tour
