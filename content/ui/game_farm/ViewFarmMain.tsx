import { component } from '#views'
import { FarmBone } from '../../../src/modules/game_farm/farmBones'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { Page } from '../theme/Page'
import { pond } from './art'
import { ItemFarmLand } from './ItemFarmLand'

/** What lives in the pond and beside it, by the middle of its place on the water. */
const POND = [
  ['ripples', 96, 60],
  ['lily', 58, 54],
  ['fish', 118, 52],
  ['frog', 214, 44],
  ['duckling', 140, 34],
  ['duck', 174, 32],
] as const

/** The farm's six lands. */
export const ViewFarmMain = component(
  theme.stage,
  <Page title={['农场', 'Farm']} backdrop="ground" head={<ButtonHelp name="btn_help" />} padding={24} gap={0}>
    <graph name="away" fill opacity={0} />
    <graph grow={1} width={1} />
    <stack touchable={false} height={100}>
      <ItemBoneBase data={String(FarmBone.yard)} left={130} top={0} />
      <image right={0} top={14} src={pond()} />
      {POND.map(([name, x, y]) => (
        <ItemBoneBase data={String(FarmBone[name])} right={270 - 50 - x} top={14 - 50 + y} />
      ))}
    </stack>
    <graph grow={0.5} width={1} />
    <list
      name="list_land"
      of={ItemFarmLand}
      layout="grid"
      gap={[0, 12]}
      height={870}
      scroll={false}
      passThrough
      selection="none"
      sample={6}
    />
    <graph grow={1} width={1} />
  </Page>,
)
