import { component } from '#views'
import { theme } from '../../theme'
import { Page } from '../theme/Page'
import { ItemMiniGame } from './ItemMiniGame'

/** The list of mini-games. */
export const ViewMiniGameMain = component(
  theme.stage,
  <Page title="entrance_miniGames" backdrop="castle">
    <list name="list_game" of={ItemMiniGame} grow={1} gap={14} selection="none" sample={4} />
  </Page>,
)
