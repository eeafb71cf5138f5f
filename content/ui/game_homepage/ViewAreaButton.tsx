import { component, type ListProps } from '#views'
import { ItemAreaButton } from './ItemAreaButton'

const Area = (props: ListProps) => (
  <list of={ItemAreaButton} scroll={false} selection="none" passThrough width={96} height={306} {...props} />
)

/**
 * The entrances of the home page. Areas 1 and 2 run down the edges; further inside 4 and 6 share a column, as do 5 and
 * 8. Area 3 lies between their heads, and those of area 7 fly at the heroes' feet.
 */
export const ViewAreaButton = component(
  { width: 640, height: 306, passThrough: true },
  <>
    <Area name="list_1" left={6} top={0} sample={3} />
    <Area name="list_2" right={6} top={0} sample={3} />
    <Area
      name="list_3"
      layout="row"
      align="center"
      gap={24}
      center="x"
      top={0}
      width={240}
      height={102}
      sample={2}
    />
    <Area name="list_4" left={102} top={0} sample={1} />
    <Area name="list_5" right={102} top={0} sample={2} />
    <Area name="list_6" left={102} top={102} height={204} sample={2} />
    <Area name="list_8" right={102} top={204} height={102} sample={1} />
    <graph name="fly_area" left={200} right={200} top={198} height={108} touchable={false} />
  </>,
)
