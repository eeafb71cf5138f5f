import { test } from 'vitest'
import { SceneControl } from '@/common/scene/SceneControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { openThemeBox } from '@/modules/themebox/themeBoxWays'
import { go } from '@/modules/utils/go'
import { startEvent } from '../server/events/course'
import { veteransVisit } from './play/visit'

const visit = veteransVisit()
const isHome = () => SceneControl.getInstance().isCheckNoSceneOpened()

test('each place where something waits opens', async () => {
  const { game } = visit
  const full = () => prizePlaces.filter(place => place.prizes().length)
  await game.until('the events', () => full().length > 10)
  for (const place of full()) {
    place.open()
    await game.until('its page', () => !isHome())
    go.homeTab(HomeTab.home)
    await game.until('home', isHome)
  }
})

test('a panel over the events that leads to one of them gives way', async () => {
  const { game } = visit
  for (const clientType of [10011, 10012]) startEvent(visit.role(), clientType)
  go.activity(10011)
  await game.see('ViewActivityNoviceToPup')
  openThemeBox()
  await game.see('ViewThemeBox')
  go.activity(10012)
  await game.seeNo('ViewThemeBox')
  await game.see('ViewActivityNoviceToPup > btn_free')
})
