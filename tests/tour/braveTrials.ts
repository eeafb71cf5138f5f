/*
 * Tours the trials' side panels, then starts a run and follows it through battle, a choice, the
 * pause screen and the end. Each panel is closed before the next button is tapped, because the
 * buttons sit on the page below.
 */
import { Survivor } from '../play/Survivor'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const survivor = new Survivor(game)
  // The picture is named after the view without its prefix: `ViewBuyPower` becomes `BuyPower`.
  const visit = async (button: string, view: string) => {
    await game.tap(button)
    await station(view.replace('View', ''), view)
    await survivor.confirm(view, 'btn_close')
  }
  await survivor.openTrials(game.word('trial_name'))
  await station('trials', 'btn_pk')
  await visit('item_power', 'ViewBuyPower')
  await visit('btn_award', 'ViewRoguelikeChapterReward')
  await visit('btn_gift', 'ViewRoguelikePassGift')
  await survivor.open('btn_artifact', 'ViewArtifactPreview')
  await game.tap('tab_5')
  await station('artifacts', 'item_first')
  await visit('item_first > item_weapon', 'ViewArtifactInfo')
  await survivor.confirm('ViewArtifactPreview', 'btn_close')
  await visit('btn_chapters', 'ViewChapterMain')
  await survivor.start()
  await survivor.survive(62_000)
  await station('battle', 'random_dice_me')
  await survivor.play()
  await station('choice', 'offer_1')
  await survivor.choose()
  await game.tap('button_pause')
  await game.tap('ViewPvePause > bag_1')
  await station('pause', 'ViewEquipInfo')
  await game.tap('ViewPvePause > list_hero')
  // Leaving from the pause screen asks for confirmation first; only then does the end screen come.
  await game.tap('btn_home')
  await survivor.confirm('ViewAlert')
  await station('end', 'ViewPveFightOver > btn_ensure')
}) satisfies Tour
