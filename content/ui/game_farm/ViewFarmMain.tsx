import { component } from '#views'
import { FarmBone } from '../../../src/modules/game_farm/farmBones'
import { cloud } from '../../art/homeland'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { Page } from '../theme/Page'
import { country, LAWN, paths, pond } from './art'
import { ItemFarmLand, LAND_HEIGHT } from './ItemFarmLand'

const ROWS = [0, 1, 2]

/** Of the pond's picture, from the right and from below. */
const WATER = { right: 20, bottom: 46 }

/** What lives in the pond and beside it, by the middle of its place on the water. */
const POND = [
  ['ripples', 96, 60],
  ['lily', 58, 54],
  ['fish', 118, 52],
  ['frog', 214, 44],
  ['duckling', 140, 34],
  ['duck', 174, 32],
] as const

/** The farm's six lands, and the country behind their fence. */
export const ViewFarmMain = component(
  theme.stage,
  <Page title={['农场', 'Farm']} backdrop="day" head={<ButtonHelp name="btn_help" />} padding={0} gap={0}>
    <graph name="away" fill opacity={0} />
    {/* On a short screen the country reaches behind the head, whose buttons take the taps. */}
    <stack grow={1} width={theme.stage.width}>
      {/* On a short screen they hide behind the hills. */}
      <image left={70} top={30} src={cloud()} touchable={false} />
      <image right={50} top={110} scale={0.7} src={cloud()} touchable={false} />
      <image center="x" bottom={0} src={country()} touchable={false} />
      <ItemBoneBase data={String(FarmBone.yard)} left={120} bottom={36} touchable={false} />
      <image {...WATER} src={pond()} touchable={false} />
      {POND.map(([name, x, y]) => (
        <ItemBoneBase
          data={String(FarmBone[name])}
          right={WATER.right + 270 - 50 - x}
          bottom={WATER.bottom + 84 - 50 - y}
          touchable={false}
        />
      ))}
    </stack>
    <stack height={ROWS.length * LAND_HEIGHT}>
      {ROWS.map(row => (
        <image
          key={String(row)}
          center="x"
          top={row * LAND_HEIGHT}
          src={paths(theme.stage.width, LAND_HEIGHT)}
          touchable={false}
        />
      ))}
      <list
        name="list_land"
        of={ItemFarmLand}
        layout="grid"
        gap={[0, 12]}
        center="x"
        top={0}
        bottom={0}
        width={592}
        scroll={false}
        passThrough
        selection="none"
        sample={6}
      />
    </stack>
    <graph height={24} color={LAWN} />
  </Page>,
)
