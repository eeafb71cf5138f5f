import { component, type ListProps } from '#views'
import { ItemAreaButton } from './ItemAreaButton'

const Area = (props: ListProps) => (
  <list of={ItemAreaButton} scroll={false} selection="none" passThrough width={96} height={324} {...props} />
)

/**
 * The entrances of the home page. Areas 1 and 2 run down the edges and 3 lies between their heads; under it 4 and 5 run
 * down further inside, around 6 and 8. Those of area 7 fly about.
 */
export const ViewAreaButton = component(
  { width: 640, height: 560, passThrough: true },
  <>
    <Area name="list_1" left={6} top={0} sample={3} />
    <Area name="list_2" right={6} top={0} sample={3} />
    <Area
      name="list_3"
      layout="row"
      align="center"
      gap={-6}
      center="x"
      top={0}
      width={456}
      height={108}
      sample={5}
    />
    <Area name="list_4" left={102} top={108} sample={3} />
    <Area name="list_5" right={102} top={108} sample={3} />
    <Area name="list_6" layout="grid" center="x" top={108} width={192} height={216} sample={4} />
    <Area name="list_8" center="x" top={324} height={108} sample={1} />
    <graph name="fly_area" left={104} right={104} top={0} height={340} touchable={false} />
  </>,
)
