import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import type { VOChatItem } from '@/modules/chat/vos/VOChatItem'
import { showRewards } from '@/modules/gameItems/showRewards'
import { fetchProfile } from '@/modules/gameRole/profileWays'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { DropType } from '@/modules/item_datas/itemKinds'
import { rewarded } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import {
  type PTCL_S_Sociaty_RoleDispossApplyList,
  type PTCL_S_Sociaty_RoleDispossInviteList,
  type PTCL_S_Sociaty_RoleGetSociatyData,
  type PTCL_T_Sociaty_Data,
  RecieveSociaty,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { closeProfiles } from './guildActions'
import { hasDetailsNews } from './guildChests'
import { guildHooks } from './guildHooks'
import { Answer, GuildRefusal } from './guildKinds'
import { openFoundGuild, openGuildPage } from './guildWays'
import { unlessRefused, WORDS } from './refusals'
import { guildScenes } from './scenes'
import { Purpose, UnionRequestControl } from './UnionRequestControl'
import { UnionTabControl } from './UnionTabControl'
import { VOUnionBoxControl } from './vo/VOUnionBoxControl'
import { entryOfFight, entryOfLine, entryOfLog } from './vo/VOUnionChat'
import { VOUnionControl } from './vo/VOUnionControl'

const guilds = VOUnionControl.getInstance

export function plugIn(): void {
  const store = guilds()
  const chat = VOChatControl.getInstance()
  const tabs = UnionTabControl.getInstance()

  addHomeTab()
  tabs.add('chat', { open: () => store.markChatRead(), redPoint: () => store.unionChatRedPoint })
  store.on('MEMBER_HANDLED', store, closeProfiles)
  store.on('UNION_LOST', store, () => {
    closeProfiles()
    // Else the page would turn without a word.
    if (store.wasRemoved) hint('sociaty_recommend_passive_leave')
  })
  ZeroTimeRefreshControl.getInstance().on('ZERO_TIME_REFRESH', store, store.beginSignInDay)
  chat.on('GUILD_LINE', store, (line: VOChatItem) => store.addUnionChat(entryOfLine(line)))
  chat.on('ROOM_CLOSED', store, store.closeRoom)
  chat.on('SENDER_BLOCKED', store, store.forgetSender)

  guildHooks.pageShown.push(() => (store.isMember ? fetchProfile() : openFoundGuild.whenIdle()))
  RecieveLogin.handle({ __sc__p_role_synroledata: () => store.fetchChatAnew() })
  hearOfGuilds()
  hearOfMembers()
  hearOfSignIns()
  hearOfChat()
}

function addHomeTab(): void {
  const store = guilds()
  const tabs = UnionTabControl.getInstance()
  HomeControl.getInstance().addTab(HomeTab.guild, {
    scene: guildScenes.main,
    open: openGuildPage,
    fetchAhead: openGuildPage.whenIdle,
    redPoint: () =>
      !tabs.isOpenUnionPanel &&
      (store.unionChatRedPoint ||
        store.invitations.length > 0 ||
        hasDetailsNews() ||
        tabs.hasRedPoint('battle') ||
        tabs.hasRedPoint('shop') ||
        tabs.hasRedPoint('bargain')),
    changes: [
      [store, 'CHANGE_UNION_CHAT'],
      [store, 'CHANGE_UNION_DATA'],
      [store, 'CHANGE_UNION_INVITE_LIST'],
      [store, 'CHANGE_UNION_APPLY_LIST'],
      [store, 'CHANGE_UNION_BASICDATA'],
      [VOUnionBoxControl.getInstance(), 'BOX_CHANGE'],
      [tabs, 'TAB_CHANGE'],
    ],
  })
}

function hearOfGuilds(): void {
  const store = guilds()
  RecieveSociaty.handle({
    __sc__p_sociaty_syndata: ({ playerData }) => store.updateSynData(playerData),
    __sc__p_sociaty_rolegetsociatydata: receiveGuild,
    __sc__p_sociaty_rolegetrecommendsociaty: unlessRefused(
      'sociaty_rolegetrecommendsociaty_error:',
      WORDS.recommend,
      ({ sociatys }) => {
        SendSociaty.__cs__p_sociaty_rolegetinvitedata({})
        store.setVecVOSociatySociaty(sociatys)
      },
    ),
    __sc__p_sociaty_rolecreatesociaty: saved(false),
    __sc__p_sociaty_rolemodifysociaty: saved(true),
    __sc__p_sociaty_rolejoinsociaty: unlessRefused('sociaty_rolejoinsociaty_error:', WORDS.join, reply => {
      if (!reply.sociatyData.sociatyFlag) hint('join_sociaty_client_error1')
      store.setVORoleJoinSociaty(reply)
    }),
    // The membership's sync does the rest.
    __sc__p_sociaty_roleleavesociaty: unlessRefused('sociaty_roleleavesociaty_error:', WORDS.leave, () => {}),
  })
}

function hearOfMembers(): void {
  const store = guilds()
  RecieveSociaty.handle({
    __sc__p_sociaty_rolegetsociatyapplydata({ errorcode, applyData }) {
      if (!errorcode) store.applications = applyData.values
    },
    __sc__p_sociaty_roledispossapplylist: applicationAnswered,
    __sc__p_sociaty_rolegetinvitedata({ errorcode, inviteData }) {
      if (!errorcode) store.invitations = inviteData.values
    },
    __sc__p_sociaty_roledispossinvitelist: invitationAnswered,
    __sc__p_sociaty_roleinvite: unlessRefused('sociaty_roleinvite_error:', WORDS.invite, () => {
      hint('union_sigin_send_invite')
      store.event('MEMBER_HANDLED')
    }),
    __sc__p_sociaty_rolekickplayer: unlessRefused('sociaty_rolekickplayer_error:', WORDS.kick, reply => {
      store.setMember(reply.kickPlayerID)
      store.event('MEMBER_HANDLED')
    }),
    __sc__p_sociaty_rolechangejob: unlessRefused('sociaty_rolechangejob_error:', WORDS.job, reply => {
      store.changeUnionPlayerJob(reply.changeRoleID, reply.newJob)
      store.event('MEMBER_HANDLED')
    }),
    __sc__p_sociaty_synrolejobchange: ({ roleID, roleJob }) => store.changeUnionPlayerJob(roleID, roleJob),
  })
}

function hearOfSignIns(): void {
  const store = guilds()
  RecieveSociaty.handle({
    __sc__p_sociaty_rolegetsociatysignindata({ errorcode, signinData }) {
      if (errorcode) return
      const before = store.unionSignInData?.currSignInExp ?? signinData.currSignInExp
      store.unionSignInData = signinData
      // Another member's sign-in has also brought the guild experience.
      if (signinData.currSignInExp > before) store.requestServiceUnion()
    },
    __sc__p_sociaty_rolesignin: unlessRefused('refusal_other', {}, ({ signinData }) => {
      store.unionSignInData = signinData
      store.requestServiceUnion()
    }),
    __sc__p_sociaty_rolereceivesigninprize: rewarded({ refusals: 'sociaty_rolereceivesignin' }),
    __sc__p_sociaty_roledonate: unlessRefused(
      'sociaty_roledonate',
      {},
      ({ prize, addSociatyExp, sociatyData }) => {
        const exp = { dropType: DropType.guildExperience, dropID: 0, dropNum: addSociatyExp }
        showRewards(addSociatyExp ? [...prize, exp] : prize)
        store.setVOSociatyData(sociatyData)
      },
    ),
  })
}

function hearOfChat(): void {
  const store = guilds()
  RecieveSociaty.handle({
    __sc__p_sociaty_rolegetchatdata(reply) {
      if (!reply.errorcode && store.isMember) store.setChat(reply)
    },
    __sc__p_sociaty_sociatyaddlog({ log }) {
      store.addUnionChat(entryOfLog(log))
      store.hearNews()
    },
    __sc__p_sociaty_sendfightlog: ({ log }) => store.addUnionChat(entryOfFight(log)),
  })
}

const saved = (keepsMembers: boolean) =>
  unlessRefused<{ errorcode: number; sociatyData: PTCL_T_Sociaty_Data }>(
    'sociaty_rolecreatesociaty_error:',
    WORDS.save,
    ({ sociatyData }) => {
      guilds().setVOSociatyData(sociatyData, keepsMembers)
      guilds().event('UNION_SAVED')
    },
  )

function receiveGuild(reply: PTCL_S_Sociaty_RoleGetSociatyData): void {
  const { sociatyData, canWarPrizeReceive } = reply
  const purpose = UnionRequestControl.getInstance().takePurpose(sociatyData.sociatyID)
  if (purpose === undefined) return void followFound(reply)
  unlessRefused('sociaty_rolegetsociatydata_error:', WORDS.data, () => {
    if (purpose !== Purpose.own) {
      guilds().setFindVociatyData(sociatyData)
      if (purpose === Purpose.show) openFoundGuild()
      return
    }
    const own = guilds().setVOSociatyData(sociatyData)
    if (own) own.m_canWarPrizeReceive = canWarPrizeReceive
  })(reply)
}

/** Nobody has asked: the guild whose page may be open has changed, or is gone. */
function followFound({ errorcode, sociatyData }: PTCL_S_Sociaty_RoleGetSociatyData): void {
  const store = guilds()
  if (errorcode) store.setFindVociatyData()
  else if (store.findUnionData?.sociatyID === sociatyData.sociatyID) store.setFindVociatyData(sociatyData)
}

function applicationAnswered(reply: PTCL_S_Sociaty_RoleDispossApplyList): void {
  const { errorcode, dispossType, applyRoleID, applyPlayer } = reply
  const store = guilds()
  const drop = (): void => {
    store.applications = store.applications.filter(({ roleID }) => !roleID.equal(applyRoleID))
  }
  if (errorcode === GuildRefusal.notApplied || errorcode === GuildRefusal.applicantHasGuild) drop()
  unlessRefused('sociaty_roledispossapplylist_error:', WORDS.application, () => {
    if (dispossType === Answer.accept) store.setMember(applyRoleID, applyPlayer)
    if (dispossType === Answer.refuseAll) store.applications = []
    else {
      drop()
      hint(dispossType === Answer.accept ? 'sociaty_invite_add' : 'sociaty_invite_del')
    }
  })(reply)
}

/** The invitation of a guild that is gone is refused once, without a word. */
let goneID: number | undefined

function invitationAnswered(reply: PTCL_S_Sociaty_RoleDispossInviteList): void {
  const { errorcode, dispossType, inviteSociatyID } = reply
  if (goneID === inviteSociatyID) {
    goneID = undefined
    guilds().dropInvitation(inviteSociatyID)
    return
  }
  if (errorcode === GuildRefusal.noGuild) {
    goneID = inviteSociatyID
    SendSociaty.__cs__p_sociaty_roledispossinvitelist({ dispossType: Answer.refuse, inviteSociatyID })
  }
  unlessRefused('sociaty_roledispossinvitelist_error:', WORDS.invitation, () => {
    guilds().dropInvitation(dispossType === Answer.refuse ? inviteSociatyID : undefined)
    if (dispossType !== Answer.refuseAll)
      hint(dispossType === Answer.accept ? 'sociaty_invite_add' : 'sociaty_invite_del')
  })(reply)
}
