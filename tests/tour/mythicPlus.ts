/*
 * Tours the mythic plus pages, then opens a room, plays a battle to its end and looks at the key
 * and the ranks afterwards. Pages with further pages behind them stay open until those are done,
 * so each visit to such a page needs its own close.
 */
import { lifeCard } from '../../server/stamina'
import { KeyHolder } from '../play/KeyHolder'
import { takeRewards } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const holder = new KeyHolder(game)
  const close = (view: string) => holder.confirm(view, 'btn_close')
  const visit = async (button: string, view: string) => {
    await game.tap(button)
    // The prefix is cut from the name: ViewMythicPlusTeam becomes the station Team.
    // ViewCreateMythicPlusRoom lacks that prefix and keeps its full name.
    await station(view.replace('ViewMythicPlus', ''), view)
  }
  const look = (button: string, view: string) => visit(button, view).then(() => close(view))
  // The card is owned before the first page opens, so the pages are shown to an owner.
  lifeCard(game.onServer.role).isOwned = true
  await station('home', 'ButtonHomeMythic')
  await visit('ButtonHomeMythic', 'ViewMythicPlusMain')
  await look('ViewMythicPlusMain > btn_task', 'ViewMythicPlusMainTip')
  await look('btn_team', 'ViewMythicPlusTeam')
  await visit('btn_gatepass', 'ViewMythicPlusGatePass')
  await look('btn_preview_buy', 'ViewMythicPlusGatePassBuy')
  await close('ViewMythicPlusGatePass')
  await visit('btn_treasure', 'ViewMythicPlusTreasure')
  await visit('item_max > btn_refresh', 'ViewMythicPlusExtraPrize')
  await holder.confirm('ViewMythicPlusExtraPrize', 'btn_extra')
  // The rewards need a moment to appear; without it the first look below could find none and take
  // the treasures as done.
  await game.wait(1500)
  // Rewards may come one after another. While one is shown the check takes it and returns nothing,
  // so it is asked again; it ends only when none is in sight.
  await game.until('the treasures', async () => {
    if (!(await game.sees('ViewOpenCompensateRewardInfo'))) return true
    await takeRewards(game)
    await game.wait(1000)
  })
  await look('ViewMythicPlusTreasure > btn_preview', 'ViewMythicPlusTreasurePreview')
  await close('ViewMythicPlusTreasure')
  await look('btn_exchange', 'ViewMythicPlusExchange')
  await look('btn_privilege', 'ViewMythicPlusPrivilege')
  await look('ViewMythicPlusMain > btn_rank', 'ViewMythicPlusRank')
  await visit('btn_preview', 'ViewMythicPlusCurrentAward')
  await look('btn_info', 'ViewMythicPlusPreviewAward')
  await close('ViewMythicPlusCurrentAward')
  await visit('btn_key', 'ViewMythicPlusKeyOption')
  await look('btn_ensure', 'ViewMythicPlusChangeKeyTip')
  await close('ViewMythicPlusKeyOption')
  await visit('btn_play', 'ViewMythicPlusLockTeam')
  await visit('btn_ensure', 'ViewCreateMythicPlusRoom')
  await game.tap('btn_create')
  await holder.reachField()
  // Play halts here so that the skill list can be opened and a skill chosen; race then brings the
  // battle to its end.
  await holder.play(58_000)
  await game.tap('btn_skillListInfo')
  await station('skill', 'ItemMythicPlusSeasonPlayerSkillPop')
  await game.tap('ItemMythicPlusSeasonPlayerSkillPop')
  await game.tap('btn_selectSkill')
  await station('battle', 'effect_1')
  await game.tap('effect_3')
  await holder.race()
  await station('end', 'ViewPvpEndCoopration > btn_ensure')
  await holder.backToKey()
  await game.wait(1500)
  // Rewards do not have to appear here, so they are taken only if seen, before the risen key.
  if (await game.sees('ViewOpenCompensateRewardInfo')) await takeRewards(game)
  await station('risen', 'txt_close')
  await holder.confirm('ViewMythicPlusKeyChange', 'click')
  await game.tap('ViewMythicPlusMain > btn_rank')
  await game.tap('list_key > key_1')
  await station('ranked', 'item_me > item_team0')
}) satisfies Tour
