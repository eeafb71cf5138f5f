import { component } from '#views'
import { Heading } from '../theme/texts'
import { ItemHeroCultivateOnceLStar } from './ItemHeroCultivateOnceLStar'

/** A page of the preview: the merge levels. */
export const ItemHeroCultivateOnceLStarList = component(
  { width: 568, height: 256 },
  <column fill padding={[0, 8, 0, 8]}>
    <Heading name="txt_title" text="UI_describe_42" height={46} />
    <list
      name="list_info"
      of={ItemHeroCultivateOnceLStar}
      layout="grid"
      gap={8}
      scroll={false}
      grow={1}
      sample={7}
    />
  </column>,
)
