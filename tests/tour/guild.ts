import { panelSteps } from '../play/panelSteps'
import { takeRewards } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { visit, close, glance } = panelSteps(game, station)

  await visit('btn_union', 'join', 'Lionheart')
  await visit('btn_create', 'found', 'ViewCreateUnion')
  await glance('btn_other_flag', 'flags', 'ViewOthersUnionFlag')
  await close('ViewCreateUnion')
  await glance('btn_invited', 'invitations', 'ViewUnionMyBeInvited')
  await visit('Lionheart', 'info', 'ViewUnionInfo')
  await visit('btn_apply', 'joined', 'ViewJoinUnionSuccessful')
  await game.tap('btn_i_kown')
  await game.seeNo('ViewJoinUnionSuccessful')
  await game.write('group_send > text_input', 'Hello!')
  await visit('btn_model', 'chat', 'btn_advance')
  await visit('item_union_tab > btn_shop', 'shop', 'ViewUnionShopTab')
  // Bargain and feast have their hours.
  await visit('btn_bargain', 'bargain', 'ViewUnionMain')
  if (await game.sees('btn_haggle'))
    await glance('ViewUnionBargain > btn_info', 'not cut', 'ViewUnionBargainInfo')

  await game.tap('click_union_detailed')
  await visit('tab_members', 'members', 'list_heros')
  await visit('btn_management', 'menu', 'ViewUnionManagementModel')
  await glance('btn_donation', 'donation', 'ViewUnionDonation')
  await visit('tab_sign_in', 'sign-in', 'btn_signIn')
  await visit('tab_boxes', 'boxes', 'list_union_box')
  await glance('btn_get_way', 'medals', 'ViewUnionBoxGainWay')
  await glance('btn_detail', 'grade', 'ViewUnionBoxHelp')
  await game.tap('list_union_box > item_box#7')
  await takeRewards(game)
  await glance('btn_write', 'message on a box', 'ViewUnionDanBoxLeaveAMessage')
  await close('ViewUnionDetailedMain')

  await visit('btn_feast', 'feast', 'ViewUnionFeastMain')
  await glance('button_check', 'feast rewards', 'ViewUnionFeastReward')
  if (await game.sees('panel_main > progressbar')) {
    await glance('panel_main > btn_create', 'new table', 'ViewUnionFeastCreateTable')
    await visit('btn_list', 'tables', 'btn_join')
    await glance('list_table > btn_info', 'a table', 'ViewUnionFeastJoinTable')
    await visit('btn_join', 'seated', 'btn_leave')
    await glance('btn_addition', 'bonus', 'ViewUnionFeastAdditionInfo')
  }
  await close('ViewUnionFeastMain')

  // A mate soon joins it, and the battle begins.
  await game.tap('item_union_tab > btn_chat')
  if (!(await game.sees('btn_advance'))) await game.tap('btn_model')
  await visit('item_union_chat > btn_cooperation', 'room', 'btn_waiting')
}) satisfies Tour
