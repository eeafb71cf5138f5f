import { component } from '#views'
import { homeBars } from '../theme/home'
import { TabList } from '../theme/lists'
import { Backdrop, NightCastle } from '../theme/Page'
import { ItemHeroCultivateArray } from './ItemHeroCultivateArray'
import { ItemTabRoom } from './ItemTabRoom'

/** Home's second tab. */
export const ViewHeroCultivateMain = component(
  { width: 640, height: 1136 },
  <column fill padding={[homeBars.top, 16, homeBars.bottom, 16]} gap={8}>
    <Backdrop />
    <NightCastle foot={homeBars.bottom} />
    <TabList titles={['hero_page_tab_heroes']} />
    <stack grow={1}>
      <ItemHeroCultivateArray name="item_list_hero" fill />
      <ItemTabRoom name="room" fill />
    </stack>
  </column>,
)
