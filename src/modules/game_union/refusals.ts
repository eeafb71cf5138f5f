import type { WordKey } from '@/globals/words'
import { isRefused } from '@/modules/panels/replies'
import { Refusal } from '@/modules/protocol/Refusal'
import { GuildRefusal as Code } from './guildKinds'

type Words = Readonly<Record<number, WordKey>>

/** Like `confirmed`, with one word for all codes that have none of their own. */
export const unlessRefused =
  <R extends { errorcode: number }>(other: WordKey, words: Words, then: (reply: R) => void) =>
  (reply: R): void => {
    if (!isRefused(reply, words[reply.errorcode] ? words : other)) then(reply)
  }

const noRight = { [Code.noRight]: 'union_no_right' } as const
const full = { [Code.full]: 'sociaty_max_people' } as const
const closed = { [Code.closed]: 'sociaty_forbid_enter' } as const
const waits = {
  [Code.leftLately]: 'sociaty_active_leave',
  [Code.kickedLately]: 'sociaty_active_passive_leave',
} as const

/** By message: the words of its codes. */
export const WORDS = {
  recommend: {
    [Code.leftLately]: 'sociaty_recommend_leave',
    [Code.kickedLately]: 'sociaty_recommend_passive_leave',
  },
  data: { [Code.notFound]: 'click_union_server_error2' },
  save: {
    ...noRight,
    ...waits,
    [Code.nameLength]: 'creat_sociaty_error6',
    [Code.nameWords]: 'creat_sociaty_error7',
    [Code.noticeLength]: 'creat_sociaty_error8',
    [Code.noticeWords]: 'creat_sociaty_error9',
    [Refusal.taken]: 'union_name_taken',
  },
  join: {
    ...full,
    ...closed,
    ...waits,
    [Code.noGuild]: 'union_dissolved',
    [Code.score]: 'sociaty_no_enter_score',
  },
  application: {
    ...full,
    [Code.noRightToAdmit]: 'union_no_right',
    [Code.notApplied]: 'sociaty_no_in_apply_list',
    [Code.applicantHasGuild]: 'sociaty_player_hava_sociaty',
  },
  invite: {
    ...full,
    [Code.noRight]: 'sociaty_role_invite_error5',
    [Code.locked]: 'union_invitee_locked',
    [Code.blocked]: 'chat_blocked',
    [Code.noInvitee]: 'sociaty_role_invite_error6',
    [Code.inviteeHasGuild]: 'sociaty_role_invite_error7',
  },
  invitation: { ...full, ...closed, ...waits, [Code.noGuild]: 'sociaty_roledispossinvitelist_error:4' },
  leave: {
    [Code.presidentStays]: 'leave_sociaty_error5',
    [Code.leaveAtFeast]: 'union_feast_word_role_leave_sociaty',
    [Code.atWar]: 'txt_union_war_period_ban_exit_union',
  },
  kick: {
    ...noRight,
    [Code.noMember]: 'change_job_error6',
    [Code.outranked]: 'sociaty_role_kick_player_error8',
    [Code.kickAtFeast]: 'union_feast_word_role_kick_sociaty',
    [Code.atWar]: 'txt_union_war_period_ban_kicking',
  },
  job: {
    ...noRight,
    [Code.noMember]: 'change_job_error6',
    7: 'change_job_error7',
    [Code.outranked]: 'change_job_error8',
    [Code.jobFilled]: 'change_job_error9',
  },
} as const satisfies Record<string, Words>
