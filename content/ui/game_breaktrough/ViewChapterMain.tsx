import { component } from '#views'
import { icon } from '../../art/icons'
import { landscapeCard } from '../../art/landscapes'
import { chapters } from '../../braveTrials'
import { theme } from '../../theme'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { ItemRoguelikePower } from '../basic_component/ItemRoguelikePower'
import { DropList, TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading, Note, Title } from '../theme/texts'
import { Actions } from '../theme/timedModes'
import { ButtonRun } from './ButtonRun'
import { ItemChapterGate } from './ItemChapterGate'
import { ItemRoguelikeReward } from './ItemRoguelikeReward'

/** The expedition: a campaign's gates, what the chosen one brings, and the bonuses for stars. */
export const ViewChapterMain = component(
  theme.stage,
  <Page
    title="chapter_name"
    backdrop="castle"
    gap={8}
    head={<ItemRoguelikePower name="item_power" margin={[14, 0, 0, 0]} />}
  >
    <TabList titles={['chapter_normal', 'chapter_elite']} />
    <stack height={300}>
      <loader name="loader_chapter" width={600} height={300} sample={landscapeCard(chapters[0], 600, 300)} />
      <Title
        name="txt_title"
        sample={['第1章 蘑菇森林', 'Chapter 1: Mushroom Wood']}
        size={32}
        center="x"
        bottom={18}
        width={540}
        height={50}
      />
      <ButtonLeft name="btn_before" left={10} center="y" />
      <ButtonRight name="btn_next" right={10} center="y" />
    </stack>
    <stack height={150}>
      <graph left={80} right={80} top={50} height={10} radius={5} color={theme.tints.navy[1]} />
      <list
        name="list_gate"
        of={ItemChapterGate}
        layout="row"
        align="center"
        gap={10}
        scroll={false}
        fill
        sample={4}
      />
    </stack>
    <Card row height={126} padding={[8, 16, 14, 20]}>
      <column grow={1}>
        <Heading
          text={['坚持到底，剩几条命得几颗星', 'Hold out! You get a star for each life left']}
          size={22}
          height={56}
        />
        <Note name="txt_need" sample={['推荐战力：5000', 'Suggested power: 5000']} height={32} />
      </column>
      <DropList width={196} align="end" />
    </Card>
    <Card row height={152} gap={0} padding={[12, 8, 14, 8]}>
      <column width={78} align="center">
        <image src={icon('star', 48)} />
        <Heading name="txt_stars" sample="12" align="center" width={70} height={40} />
      </column>
      <list
        name="list_bonus"
        of={ItemRoguelikeReward}
        layout="row"
        scroll={false}
        selection="none"
        width={512}
        height={122}
        sample={3}
      />
    </Card>
    <Actions>
      <ButtonRun name="btn_pk" />
    </Actions>
  </Page>,
)
