import { item } from '../../content/rows'
import { stoneId } from '../../content/runeStones'
import { give } from '../../server/bag'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await tap(game, 'list_hero_cultivate_main')
  await station('entrance', 'btn_rune')
  await tap(
    game,
    'btn_rune',
    `stone_${stoneId(2, 2, 4)}`,
    'btn_inset',
    'slot_1',
    `stone_${stoneId(1, 7, 5)}`,
    'btn_inset',
  )
  await tap(game, `stone_${stoneId(1, 1, 4)}`)
  await station('stone', 'ViewRuneStoneInfo')
  await tap(game, 'btn_remake')
  await station('remake', 'ViewRuneStoneRemake')
  await tap(game, 'ViewRuneStoneRemake > btn_close')
  await station('page', 'ViewRuneStoneMain')
  await tap(game, 'btn_shuxingyulan')
  await station('totals', 'list_word')
  await tap(game, 'ViewRuneStoneWordPreview > btn_close', 'btn_compound')
  await station('compound', 'ViewRuneStoneCompound')
  await tap(game, 'btn_cancal', 'btn_draw')
  await station('draw', 'btn_extract_ten')
  give(game.onServer.role, [item(625001), item(625002, 2)])
  await tap(game, 'btn_pvp')
  await station('tips', 'btn_enter')
  await tap(game, 'btn_enter', 'btn_transform')
  await station('convert', 'btn_convert')
  await tap(game, 'ViewRuneConvertPage > btn_info')
  await station('old runes', 'ViewAttrInfo')
}) satisfies Tour
