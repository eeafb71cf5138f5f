import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'
import { ItemGuardOption } from './ItemGuardOption'

const ASKING = 'question'
const FAILED = 'failed'

/** A small quiz question before the match: pick the right answer. */
export const ViewGuardQuestion = component(
  {
    width: 580,
    height: 720,
    controllers: { state: [ASKING, FAILED] },
    sample: [{}, { pages: { state: FAILED } }],
  },
  <Panel fill title={['守卫问答', 'Quick quiz']} gap={24}>
    <Sentences
      name="txt_question"
      alignSelf="center"
      sample={['一波怪物里最多会出现几个首领？', 'How many bosses can come in one wave?']}
      show={{ state: ASKING }}
    />
    <list
      name="list_option"
      of={ItemGuardOption}
      grow={1}
      gap={12}
      align="center"
      sample={[
        { txt_option: ['一个', 'One'] },
        { txt_option: ['两个', 'Two'], pages: { button: 'chosen' } },
        { txt_option: ['三个', 'Three'] },
        { txt_option: ['四个', 'Four'] },
      ]}
      show={{ state: ASKING }}
    />
    <row justify="center" height={76}>
      <ButtonMain name="btn_ensure" title="common_ensure" show={{ state: ASKING }} />
    </row>
    <column center gap={20} align="center" show={{ state: FAILED }}>
      <image src={icon('disappointed-face', 120)} />
      <Sentences
        name="txt_fail"
        color={theme.colours.ink}
        text={['答错太多次了，下次再来吧！', 'Too many wrong answers. Come back later!']}
      />
    </column>
  </Panel>,
)
