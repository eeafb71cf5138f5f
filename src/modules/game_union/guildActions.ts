import { SceneControl } from '@/common/scene/SceneControl'
import { onDemand } from '@/common/subloading/onDemand'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { word } from '@/globals/word'
import { ask } from '@/modules/alert/ask'
import type { ProfileAction } from '@/modules/gameRole/ProfileAction'
import type { KnownPlayer } from '@/modules/gameRole/profileWays'
import { roleScenes } from '@/modules/gameRole/scenes'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { Job } from './guildKinds'
import type { VOSociatyPlayer } from './vo/VOSociatyData'
import { VOUnionControl } from './vo/VOUnionControl'

const withJobs = onDemand(() => import('./union_detailed/UnionJobsControl'))

/** The last member who leaves ends the guild. */
export const askToLeave = (): void =>
  ask(word(VOUnionControl.getInstance().isAlone ? 'union_exit_last' : 'union_exit'), 'leave', () =>
    SendSociaty.__cs__p_sociaty_roleleavesociaty({}),
  )

/** The buttons that the player's job puts on a profile. The server checks each right again. */
export function guildActions({ roleID, sociatyName }: KnownPlayer, isGone = false): ProfileAction[] {
  const store = VOUnionControl.getInstance()
  const guild = store.ServiceVOSociatyData
  const member = guild?.member(roleID)
  if (MeControl.getInstance().isMe(roleID))
    return store.isAlone ? [{ title: word('union_btn_leave'), isSevere: true, run: askToLeave }] : []
  if (member) return member.job < store.sociatySynData.job ? actionsOn(member, isGone) : []
  const run = (): void => SendSociaty.__cs__p_sociaty_roleinvite({ inviteRoleID: roleID })
  return !isGone && !sociatyName && store.may('invitePlayer')
    ? [{ title: word('union_btn_invite'), run }]
    : []
}

function actionsOn({ roleID, nickName }: VOSociatyPlayer, isGone: boolean): ProfileAction[] {
  const store = VOUnionControl.getInstance()
  const name = escapeMarkup(nickName)
  const appoint = (): void =>
    withJobs(({ UnionJobsControl }) => UnionJobsControl.getInstance().openScene(roleID))
  const handOver = (): void =>
    ask(word('union_transfer_president_confirm', name), 'handOver', () =>
      SendSociaty.__cs__p_sociaty_rolechangejob({ changeRoleID: roleID, newJob: Job.president }),
    )
  const kick = (): void =>
    ask(word('union_kick_confirm', name), 'remove', () =>
      SendSociaty.__cs__p_sociaty_rolekickplayer({ kickPlayerID: roleID }),
    )
  return [
    !isGone && store.may('changeJob') && { title: word('union_btn_jobs'), run: appoint },
    !isGone &&
      store.sociatySynData.job === Job.president && {
        title: word('union_btn_hand_over'),
        isSevere: true,
        run: handOver,
      },
    store.may('kickPlayer') && { title: word('union_btn_kick'), isSevere: true, run: kick },
  ].filter(action => !!action)
}

export function closeProfiles(): void {
  const ids: number[] = [roleScenes.check.id, roleScenes.gone.id]
  for (const scene of [...SceneControl.getInstance().scenes()])
    if (ids.includes(scene.sceneId)) scene.hideScene()
}
