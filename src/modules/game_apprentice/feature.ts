/*
 * Connects the messages of the apprentice protocol to the store, which keeps the state and tells
 * the screens of each change. Replies to the player's own requests may be refusals, which the
 * tables here turn into texts; news of what the other player did is taken as it comes. A pair that
 * forms or ends goes through `beginAnew`, which throws away searches and applications, while
 * progress within a pair just replaces the records. Handlers that need the old pair must therefore
 * read it before they call the store.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { Channel, ChatType } from '@/modules/chat/chatKinds'
import { preparePrivateChat } from '@/modules/chat/chatWays'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { hint } from '@/modules/hint/hint'
import { confirmed, isRefused } from '@/modules/panels/replies'
import {
  type PTCL_S_Apprentice_AgreeApply,
  type PTCL_S_Apprentice_BeAgreeApply,
  RecieveApprenticeSystem,
  SendApprenticeSystem,
} from '@/modules/protocol/apprenticesystem'
import { SendChat } from '@/modules/protocol/chat'
import type { ForEach } from '@/utils/ForEach'
import { TimeUtils } from '@/utils/TimeUtils'
import {
  AgreeRefusal,
  ApplyRefusal,
  GraduationRefusal,
  IdentityRefusal,
  RelieveRefusal,
} from './apprenticeRules'
import { VoApprenticePageControl, type VoPlayerBaseData } from './vos/VoApprenticePageControl'

/**
 * Shared by the registration and by the later change of its message, since both requests can meet
 * these refusals.
 */
const IDENTITY_REFUSALS: ForEach<typeof IdentityRefusal, WordKey> = {
  [IdentityRefusal.tooStrong]: 'apprentice_surpass_student_score',
  [IdentityRefusal.tooWeak]: 'apprentice_surpass_teacher_score',
  [IdentityRefusal.banned]: 'apprentice_have_been_ban',
}

/**
 * The two codes for the player's own wait are left out: their text needs the time left, so the
 * handler of the application deals with them first. The search for a player uses this table too.
 */
const APPLY_REFUSALS = {
  [ApplyRefusal.nobody]: 'friend_sreach_error',
  [ApplyRefusal.unfit]: 'apprentice_unfit',
  [ApplyRefusal.closed]: 'apprentice_apply_closed',
  [ApplyRefusal.taken]: 'apprentice_other_taken',
  [ApplyRefusal.busy]: 'apprentice_myself_taken',
  [ApplyRefusal.unregistered]: 'apprentice_other_unregistered',
  [ApplyRefusal.graduated]: 'apprentice_other_graduated',
  [ApplyRefusal.tooStrong]: 'surpass_apprentice_max_score_number',
  [ApplyRefusal.otherWaiting]: 'txt_apprentice_agree_apply_inCDTime',
} as const

/**
 * Codes are numbered for each request separately, so the tables can't stand in for one another: 6
 * is `unregistered` for an application, but `unfit` for an agreement.
 */
const AGREE_REFUSALS: ForEach<typeof AgreeRefusal, WordKey> = {
  [AgreeRefusal.nobody]: 'player_gone',
  [AgreeRefusal.unfit]: 'apprentice_unfit',
  [AgreeRefusal.haveApprentice]: 'apprentice_other_have_apprentice',
  [AgreeRefusal.haveMaster]: 'apprentice_other_have_teacher',
  [AgreeRefusal.noApplication]: 'apprentice_no_other_apply',
  [AgreeRefusal.otherHasMaster]: 'apprentice_have_teacher',
  [AgreeRefusal.otherHasApprentice]: 'apprentice_have_apprentice',
  [AgreeRefusal.allGraduated]: 'txt_apprentice_agree_apply_havestudent_max',
  [AgreeRefusal.tooStrong]: 'surpass_apprentice_max_score_number',
  [AgreeRefusal.waiting]: 'txt_apprentice_agree_apply_inCDTime',
}

/** After these, the application can never be agreed to. */
const VOID_APPLICATION: readonly number[] = [
  AgreeRefusal.nobody,
  AgreeRefusal.unfit,
  AgreeRefusal.otherHasMaster,
  AgreeRefusal.otherHasApprentice,
  AgreeRefusal.allGraduated,
  AgreeRefusal.tooStrong,
]

const RELIEVE_REFUSALS: ForEach<typeof RelieveRefusal, WordKey> = {
  [RelieveRefusal.locked]: 'apprentice_relieve_locked',
  [RelieveRefusal.aboutToGraduate]: 'txt_early_graduation_tips_for_teacher',
  [RelieveRefusal.notHandedIn]: 'apprentice_hand_in',
}

/**
 * The function itself, not its result, so the store isn't asked for while this module loads.
 */
const store = VoApprenticePageControl.getInstance

/** Both sides may be told in the same order, so the player's own record can be either. Gives the other's. */
function paired({ selfbase, base }: PTCL_S_Apprentice_BeAgreeApply): VoPlayerBaseData {
  // If `base` has the player's show id, it is the own record and `selfbase` the other's. In any
  // other case the order of the message holds.
  const [own, other] = store().isOwn(base) ? [base, selfbase] : [selfbase, base]
  store().beginAnew(own, other)
  hint('apprentice_relation_formed', other.nickName)
  return other
}

/** Both may end the relation in the same moment. Who was slower has heard of it by now, and needs no refusal. */
const whilePaired =
  <R>(take: (reply: R) => void) =>
  (reply: R): void => {
    // `take` includes the handling of refusals, so without a pair neither a text is shown nor the
    // store touched.
    if (store().role.other) take(reply)
  }

/** The reply names the applicant, so that no other one's application is dropped. */
function agreed(reply: PTCL_S_Apprentice_AgreeApply): void {
  // They had asked each other, and the other was quicker.
  if (store().role.other?.showID === reply.base.showID) return
  // Looked up before `paired`, which empties the applications. Refusal 14, the other has a master,
  // makes the server delete this application; 18, a wait, leaves it in the list for a later try.
  // If it is no longer in the list, there is nothing to delete.
  const applicant = store().role.applications.find(({ base }) => base.showID === reply.base.showID)?.base
  if (applicant && VOID_APPLICATION.includes(reply.errorcode))
    SendApprenticeSystem.__cs__p_apprentice_delapply({ applyRoleID: applicant.roleID })
  // The side that agrees only forms the pair. The greeting and the friend request come from the
  // side that had applied.
  if (!isRefused(reply, AGREE_REFUSALS)) paired(reply)
}

/** A player who has applied also asks to be friends, and as a master says the first word. */
function greet(other: VoPlayerBaseData): void {
  // `isMaster` already speaks of the new pair, because `paired` has stored the fresh own record by
  // now. The chat is prepared last, so that nothing is prepared for an apprentice or while chat is
  // shielded.
  if (store().isMaster && !PageGlobals.isShieldShareAndChat() && preparePrivateChat(other)) {
    const greeting = {
      channel: Channel.private,
      chatType: ChatType.text,
      chatText: word('apprentice_greeting'),
    }
    // The chat goes by role id, the friend request below by show id.
    SendChat.__cs__p_chat_client({ ...greeting, receiveRoleID: other.roleID })
  }
  // Asked by either side, also when no greeting was sent.
  VOFriendControl.getInstance().applyUnasked(other.showID)
}

export function plugIn(): void {
  // For messages with a single record. The store sees from the show id whether it is the own one
  // or the other's, and skips a record without a show id.
  const refresh = ({ base }: { base: VoPlayerBaseData }): void => store().refreshMainSynApprenticeData(base)

  RecieveApprenticeSystem.handle({
    __sc__p_apprentice_synlogindata: data => store().synLoginMentorshipBaseData(data),
    __sc__p_apprentice_getapprentice: confirmed(({ selfbase, base }) =>
      store().refreshMainSynApprenticeData(selfbase, base),
    ),
    __sc__p_apprentice_getapprenticesimpleinfo: confirmed(
      ({ base }) => store().receiveFound(base),
      APPLY_REFUSALS,
    ),
    __sc__p_apprentice_gethistoryapprentice: confirmed(reply => store().updateHistoryApprenticeData(reply)),
    __sc__p_apprentice_getrecommendapprentice: confirmed(({ apprentice }) =>
      store().receiveSuggested(apprentice),
    ),
    __sc__p_apprentice_setidentity: confirmed(({ base }) => store().beginAnew(base), IDENTITY_REFUSALS),
    __sc__p_apprentice_setmessageinfo: confirmed(
      ({ base }) => store().change({ own: base, isEditing: false }),
      IDENTITY_REFUSALS,
    ),

    __sc__p_apprentice_getapplydata: confirmed(reply => store().responseGetApplyData(reply)),
    __sc__p_apprentice_setapplyopen: confirmed(({ isOpen }) => store().change({ isApplyOpen: isOpen })),
    __sc__p_apprentice_delallapply: confirmed(() => store().change({ applications: [] })),
    __sc__p_apprentice_delapply: confirmed(({ applyRoleID }) => store().dropApplication(applyRoleID)),
    __sc__p_apprentice_applyapprentice(reply) {
      // Leaves before `applied` is touched: the wait is the player's own and says nothing about
      // the other, who can be asked again after it.
      if (reply.errorcode === ApplyRefusal.waiting || reply.errorcode === ApplyRefusal.stillWaiting)
        return hint('apprentice_myself_in_cd', TimeUtils.formaterTwoUnit(store().leaveLockLeft))
      // Kept by show id: true for an application that has left, false for a refused one. A false
      // is forgotten when the same player is found or suggested again, a true stays until the
      // application is dropped or `beginAnew` runs.
      const hasLeft = !isRefused(reply, APPLY_REFUSALS)
      // Who has refused once would refuse again, so the button goes either way.
      store().change({ applied: store().role.applied.set(reply.applyRoleShowID, hasLeft) })
      // Text 2 is for a master who has applied, text 1 for an apprentice.
      if (hasLeft) hint(`apply_add_become_apprentice_${store().isMaster ? 2 : 1}`)
    },
    // A second application from the same player replaces the first and moves to the top, so nobody
    // is listed twice.
    __sc__p_apprentice_beapplyapprentice: ({ base }) => store().updateBeApplyApprentice(base),
    __sc__p_apprentice_agreeapply: agreed,
    __sc__p_apprentice_beagreeapply: pair => greet(paired(pair)),

    __sc__p_apprentice_reportapprenticetaskinfo: confirmed(reply => refresh(reply)),
    __sc__p_apprentice_bereportapprenticetaskinfo: refresh,
    __sc__p_apprentice_addstudentelectivetask: confirmed(reply => refresh(reply)),
    __sc__p_apprentice_beaddstudentelectivetask: refresh,

    __sc__p_apprentice_delapprentice: whilePaired(
      confirmed(({ base }) => {
        // Without a second argument `other` becomes undefined, and the dialogs that need a pair
        // close themselves.
        store().beginAnew(base)
        hint('apprentice_relation_ended')
      }, RELIEVE_REFUSALS),
    ),
    __sc__p_apprentice_bedelapprentice({ base }) {
      // The name has to be read before `beginAnew`, which clears `other`.
      hint('apprentice_be_relieved', store().role.other?.nickName ?? '')
      store().beginAnew(base)
    },
    __sc__p_apprentice_apprenticegraduation: whilePaired(
      confirmed(({ base }) => store().updateApprenticeGraduation(base), {
        [GraduationRefusal.tooEarly]: 'apprentice_graduate_early',
      }),
    ),
    // Needs no `whilePaired`: if `other` is gone, the store has no pair to celebrate and just
    // starts anew with the record.
    __sc__p_apprentice_beapprenticegraduation: ({ base }) => store().updateApprenticeGraduation(base),
  })
}
