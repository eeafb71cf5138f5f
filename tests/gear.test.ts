import { expect, test } from 'vitest'
import { word } from '@/globals/word'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { playerSkills } from '../content/gear/playerSkills'
import { trainers } from '../content/gear/trainers'
import { setAttribute } from '../server/attributes'
import { Duelist } from './play/Duelist'
import { newPlayer } from './play/startGame'

test('a best score brings a trainer and a player skill into the ladder, and a tap casts it', async () => {
  const game = await newPlayer()
  const duelist = new Duelist(game)
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_MAX_SCORE, playerSkills.harvest.from)
  await duelist.findBattle()
  expect(await game.see('avatar_1 > txt_trainerSkillCD')).toContain(`/${trainers.coach.charges[0]}`)
  await game.see('avatar_1 > txt_cdNum', `${playerSkills.harvest.uses}`)
  // He has fired for the first time.
  await game.see('ViewHintItem', word('trainer_new'))
  await duelist.play(playerSkills.harvest.seconds * 1000 + 500)
  await game.tap('avatar_1 > item_play_skill_me')
  await game.see('avatar_1 > txt_cdNum', `${playerSkills.harvest.uses - 1}`)

  // What explains the trainer lies over the board, and goes at a tap on itself, or with the battle.
  await game.taps('avatar_1 > progress_trainer_skil_cd', 'ItemBattleSpeedTip')
  await game.seeNo('ItemBattleSpeedTip')
  // The tower is part of it.
  const [x, y] = await game.placeOf('avatar_1 > progress_trainer_skil_cd')
  await game.tap([x, y - 40])
  await game.see('ItemBattleSpeedTip')
  await duelist.skip(600_000)
  await game.see('ViewPvpEnd')
  expect(await game.sees('ItemBattleSpeedTip')).toBe(false)
})
