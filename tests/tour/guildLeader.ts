import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('btn_union')
  await game.tap('btn_create')
  await game.see('ViewCreateUnion')
  await game.wait(500)
  await game.write('input_name', 'Wardens')
  await game.write('input_notice', 'We keep the gate.')
  await game.tap('btn_create_union')
  await game.seeNo('ViewCreateUnion')
  await game.tap('btn_feast')
  await station('feast', 'ViewUnionFeastMain')
  await game.tap('panel_main > btn_setting')
  await station('feast time', 'ViewUnionFeastSetting')
  await game.tap('btn_confirm')
  await game.seeNo('ViewUnionFeastSetting')
  await game.tap('ViewUnionFeastMain > btn_close')

  await game.tap('click_union_detailed')
  await game.tap('tab_members')
  await game.tap('btn_management')
  await game.see('btn_leave')
  await game.wait(500)
  await game.tap('btn_leave')
  await station('the last one leaves', 'ViewAlert')
  await game.tap('ViewAlert > btn_cancel')
  await game.seeNo('ViewAlert')
  await game.tap('ViewUnionManagementModel > btn_close')
  await game.seeNo('ViewUnionManagementModel')
  for (const [button, name, view] of [
    ['btn_change_info', 'settings', 'ViewCreateUnion'],
    ['btn_look', 'find', 'ViewCheckUnion'],
    ['btn_apply_list', 'applications', 'ViewApplyToJoinUnion'],
  ]) {
    await game.tap('btn_management')
    await game.see(button)
    await game.wait(500)
    await game.tap(button)
    await station(name, view)
    if (name === 'applications') await game.tap('btn_agree')
    await game.wait(500)
    await game.tap(`${view} > btn_close`)
    await game.seeNo(view)
  }
  // The one with more trophies stands first, and only another member has this button.
  await game.tap('list_heros > click#1')
  await game.see('ViewCheckRoleInfo')
  await game.wait(500)
  if (!(await game.sees(game.word('union_btn_jobs')))) {
    await game.tap('ViewCheckRoleInfo > btn_close')
    await game.seeNo('ViewCheckRoleInfo')
    await game.tap('list_heros > click#0')
  }
  await station('a member', 'ViewCheckRoleInfo')
  await game.tap(game.word('union_btn_jobs'))
  await station('jobs', 'ViewUnionJobs')
}) satisfies Tour
