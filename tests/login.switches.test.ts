/*
 * Checks what the language and the switches set before the launch change on the screen. The first
 * test stays at the title screen; the second logs a player in, and the third sends that same
 * player into a battle.
 */
import { afterAll, expect, test } from 'vitest'
import { storage } from '@/engine/Storage'
import { GameConfig } from '@/globals/GameConfig'
import { tellPage } from '@/globals/PageGlobals'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendMall } from '@/modules/protocol/mall'
import { Duelist } from './play/Duelist'
import { openGame } from './play/startGame'

// A page whose host has set its switches otherwise, and a player who reads English.
const game = await openGame({
  host() {
    storage.setItem('LANGUE_STORAGE_KEY_TESSIK', '1')
    tellPage({ m_protocol_wait: false, m_show_gm: true, __gameChannelId: 7 })
  },
})
afterAll(() => game.stop())

test('zones and the notice come in the language of the player', async () => {
  for (const [button, last] of [
    ['btn_select', 'list_all'],
    ['btn_annoucement', 'txt_bottom'],
  ]) {
    await game.tap(button)
    // A single e tells that Latin text has arrived. Without this wait, a list that is still empty
    // would pass the check for Chinese characters too.
    await game.see(last, 'e')
    await game.wait(500)
    expect(await game.screen()).not.toMatch(/\p{Script=Han}/u)
    await game.tap('btn_close')
    await game.seeNo(last)
  }
})

test('the channel is that of the page, and no wait covers the screen where the page wants none', async () => {
  await game.logIn()
  await game.reachHome()
  expect(GameConfig.isShowFenxianglianjie()).toBe(false)
  SendMall.__cs__p_role_onexchange({})
  // Read in the same breath as the request, when a wait would be up. The developers' button must
  // not show outside a battle either.
  expect(await game.screen()).not.toMatch(/wait_blocker|btn_pass_pve/)
})

test("the developers' button wins a battle", async () => {
  await new Duelist(game).findBattle()
  await game.tap('btn_pass_pve')
  // The win counts once it has reached the client's role data, so the score is polled.
  await game.until('trophies', () => MeControl.getInstance().voRole.score > 0)
})
