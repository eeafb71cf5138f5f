import { component } from '#views'
import { icon } from '../../art/icons'
import { whole } from '../../skeletons/portrait'
import { theme } from '../../theme'
import { ButtonDropDown } from '../basic_component/ButtonDropDown'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemFightValue } from '../basic_component/ItemFightValue'
import { ItemHeroList } from '../basic_component/ItemHeroList'
import { ItemRoguelikePower } from '../basic_component/ItemRoguelikePower'
import { Amount } from '../theme/Amount'
import { Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { Actions } from '../theme/timedModes'
import { ButtonRun } from './ButtonRun'
import { ItemRoguelikeChapter } from './ItemRoguelikeChapter'
import { ItemRoguelikeReward } from './ItemRoguelikeReward'

const way = (drawing: string) => whole(drawing, 76)

/** The brave trials: a chapter, its rewards, the team, and the way into the battle. */
export const ViewRoguelikeMain = component(
  {
    ...theme.stage,
    controllers: { show_reward: ['no rewards', 'rewards'] },
    sample: { pages: { show_reward: 'rewards' } },
  },
  <Page
    title="trial_name"
    backdrop="castle"
    gap={10}
    head={<ItemRoguelikePower name="item_power" margin={[14, 0, 0, 0]} />}
  >
    <row height={62} gap={10}>
      <ButtonDropDown name="combo_box" width={300} />
      <graph grow={1} height={1} />
      <Amount held width={170} picture={icon('gem-stone', 36)} text="txt_diamond" sample="50,200" />
      <ButtonHelp name="btn_info" />
    </row>
    <stack height={300}>
      <list
        name="list_breaktrough"
        of={ItemRoguelikeChapter}
        layout="row"
        gap={0}
        selection="none"
        width={608}
        height={300}
        sample={1}
      />
      <ButtonLeft name="btn_before" left={10} center="y" />
      <ButtonRight name="btn_next" right={10} center="y" />
    </stack>
    <stack height={184}>
      <group name="group_reward" fill>
        <Card fill gap={0} padding={[8, 12, 14, 12]}>
          <Heading
            name="txt_title"
            sample={['蘑菇森林', 'Mushroom Wood']}
            size={24}
            align="center"
            height={36}
            show={{ show_reward: 'rewards' }}
          />
          <list
            name="list_reward"
            of={ItemRoguelikeReward}
            layout="row"
            align="center"
            gap={12}
            scroll={false}
            selection="none"
            height={122}
            sample={3}
            show={{ show_reward: 'rewards' }}
          />
          <Note
            text="trial_all_taken"
            size={26}
            align="center"
            center
            width={520}
            height={60}
            show={{ show_reward: 'no rewards' }}
          />
        </Card>
      </group>
    </stack>
    <row live height={104} gap={12} justify="center">
      <ItemFightValue name="itemFightValue" width={170} />
      <ButtonIcon name="btn_team" title={['阵容', 'Team']} icon={way('man-mage')} />
      <ButtonIcon name="btn_artifact" title={['神器', 'Artifacts']} icon={way('crown')} />
      <ButtonIcon name="btn_award" title={['任务', 'Tasks']} icon={way('scroll')} />
      <ButtonIcon name="btn_gift" forMoney title={['礼包', 'Packs']} icon={way('wrapped-gift')} />
    </row>
    <ItemHeroList name="list_hero" alignSelf="center" />
    <Actions>
      <row gap={16}>
        <ButtonSecond name="btn_chapters" title="chapter_name" width={240} height={88} />
        <ButtonRun name="btn_pk" />
      </row>
    </Actions>
  </Page>,
)
