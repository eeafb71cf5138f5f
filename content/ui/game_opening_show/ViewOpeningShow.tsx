import { component } from '#views'
import { theme } from '../../theme'
import { fadeIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import { ItemStory1_1 } from './ItemStory1_1'
import { ItemStory1_2 } from './ItemStory1_2'
import { ItemStory1_3 } from './ItemStory1_3'
import { ItemStory2_1 } from './ItemStory2_1'
import { ItemStory2_2 } from './ItemStory2_2'
import { ItemStory2_3 } from './ItemStory2_3'
import { ItemStory3_1 } from './ItemStory3_1'
import { ItemStory3_2 } from './ItemStory3_2'

/** The opening story: each picture covers the one before. A tap anywhere goes on. */
export const ViewOpeningShow = component(
  {
    ...theme.stage,
    controllers: { state_page: ['first page', 'second page', 'third page'] },
    transitions: {
      show_skip: [
        { child: 'txt_skip', property: 'visible', ms: 0, to: [1] },
        ...fadeIn({ child: 'txt_skip', ms: 400 }),
      ],
    },
  },
  <>
    <graph fill color={theme.colours.nightDeep} />
    <ItemStory1_1 name="page1_1" fill />
    <ItemStory1_2 name="page1_2" fill />
    <ItemStory1_3 name="page1_3" fill />
    <ItemStory2_1 name="page2_1" fill />
    <ItemStory2_2 name="page2_2" fill />
    <ItemStory2_3 name="page2_3" fill />
    <ItemStory3_1 name="page3_1" fill />
    <ItemStory3_2 name="page3_2" fill />
    <graph name="mask" fill color="#000000" opacity={0} />
    <Caption
      name="txt_skip"
      text="openingShow_txt_skip"
      right={12}
      bottom={12}
      width={170}
      height={64}
      size={30}
    />
  </>,
)
