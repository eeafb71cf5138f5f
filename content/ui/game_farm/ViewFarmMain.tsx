import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { Page } from '../theme/Page'
import { ItemFarmLand } from './ItemFarmLand'

/** The farm's six lands. */
export const ViewFarmMain = component(
  theme.stage,
  <Page title={['农场', 'Farm']} backdrop="ground" head={<ButtonHelp name="btn_help" />} padding={24}>
    <row justify="around" height={90}>
      {['deciduous-tree', 'sunflower', 'house-with-garden', 'rooster', 'deciduous-tree'].map(drawing => (
        <image src={icon(drawing, 90)} />
      ))}
    </row>
    <list
      name="list_land"
      of={ItemFarmLand}
      layout="grid"
      gap={[0, 12]}
      grow={1}
      scroll={false}
      selection="none"
      sample={6}
    />
  </Page>,
)
