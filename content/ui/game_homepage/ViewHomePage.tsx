import { component, type LayoutProps } from '#views'
import { icon } from '../../art/icons'
import { ItemContainer } from '../basic_component/ItemContainer'
import { HeroRow } from '../theme/HeroRow'
import { homeBars } from '../theme/home'
import { ItemHomeModes } from './ItemHomeModes'
import { ItemHomeScene } from './ItemHomeScene'
import { ViewAreaButton } from './ViewAreaButton'

/** Features put their views here. Empty, it takes no room. */
const Place = ({ name, ...box }: LayoutProps & { name: string }) => (
  <ItemContainer name={`place_${name}`} width={640} height={0} hidden {...box} />
)

const card = (face: string, quality: string) => ({ loader_hero: icon(face, 96), pages: { quality } })

/** First screen of the home. It is stacked up from the bar of tabs: the more features bring, the higher the scene stands. */
export const ViewHomePage = component(
  { width: 640, height: 1136, clip: true },
  <>
    <column live left={0} right={0} top={92} bottom={homeBars.bottom + 22} justify="end" gap={10}>
      <ItemHomeScene name="item_scene" />
      <Place name="counters" />
      <stack height={132}>
        <HeroRow
          name="list_hero_cultivate_main"
          width={640}
          margin={[0, 0, 10, 0]}
          sample={[card('man-mage', 'purple'), card('ninja', 'orange'), card('person-elf', 'blue')]}
        />
      </stack>
      <ItemHomeModes name="item_modes" />
      <Place name="boxes" />
      <Place name="chat" />
    </column>
    <ViewAreaButton name="btn_area" left={0} top={homeBars.top + 6} />
    <Place name="developer" left={0} top={homeBars.top - 12} />
    <graph name="topUILayer" fill touchable={false} />
  </>,
)
