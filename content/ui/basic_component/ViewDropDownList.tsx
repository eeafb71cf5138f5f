import { component } from '#views'
import { card } from '../../art/frames'
import { ItemDropDownChoice } from './ItemDropDownChoice'

/** Choices of a drop-down, opened beside it. */
export const ViewDropDownList = component(
  { width: 200, height: 260 },
  <>
    <image name="img_bg" fill src={card('lit')} />
    <list
      name="list_choose"
      of={ItemDropDownChoice}
      left={8}
      right={8}
      top={8}
      bottom={12}
      stretch
      sample={[
        { title: ['全部', 'All'], pages: { button: 'chosen' } },
        { title: ['火焰', 'Fire'] },
        { title: ['寒冰', 'Ice'] },
        { title: ['大地', 'Earth'] },
      ]}
    />
  </>,
)
