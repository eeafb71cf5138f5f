import { component } from '#views'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { whole } from '../../skeletons/portrait'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemUpdateLog } from '../basic_component/ItemUpdateLog'
import { Empty, TabList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemNotice } from './ItemNotice'
import { ItemNoticeHero } from './ItemNoticeHero'

const page = { fill: true, align: 'center', selection: 'none' } as const
const HEADER = 190

/** Who brings the news. */
const Heralds = () => (
  <row
    left={0}
    right={0}
    top={0}
    height={HEADER - 20}
    justify="center"
    align="end"
    gap={-12}
    padding={[0, 0, 14, 0]}
  >
    <image fill src={banner('blue')} />
    {['woman-elf', 'ninja', 'person-with-crown', 'man-mage'].map(hero => (
      <image key={hero} src={whole(hero, 140)} />
    ))}
  </row>
)

/** The notice board: the announcement, the update log, new heroes and the broadcast. */
export const ViewNoticeMain = component(
  {
    width: 590,
    height: 940,
    controllers: { state: ['notice', 'log', 'heroes', 'live'], null_state: ['notice', 'no notice'] },
  },
  <Panel fill title="setting_menu_notice" gap={12}>
    <TabList titles={['UI_describe_150', 'UI_describe_151', 'UI_describe_notice_hero']} />
    <column grow={1}>
      <stack fill show={{ state: 'notice', null_state: 'notice' }}>
        <Heralds />
      </stack>
      <list
        name="list_notice"
        of={ItemNotice}
        {...page}
        gap={16}
        top={HEADER}
        bottom={64}
        show={{ state: 'notice' }}
      />
      <Empty picture="megaphone" text="UI_describe_73" show={{ state: 'notice', null_state: 'no notice' }} />
      <CheckBoxCommon
        name="forbid_checkBox"
        title="UI_describe_74"
        left={10}
        bottom={0}
        width={500}
        show={{ state: 'notice' }}
      />
      <list name="list_log" of={ItemUpdateLog} {...page} show={{ state: 'log' }} />
      <list name="list_heros" of={ItemNoticeHero} {...page} gap={10} show={{ state: 'heroes' }} />
      <column fill align="center" justify="center" gap={16} show={{ state: 'live' }}>
        <loader name="loader_pic" width={500} height={280} sample={icon('television', 280)} />
        <Heading name="txt_state" sample="live_tv_text11" align="center" width={500} height={40} />
        <Body text="UI_describe_170" align="center" width={500} height={76} />
        <ButtonSecond name="btn_watch" title={['观看', 'Watch']} width={240} />
      </column>
    </column>
    <row live height={76} justify="center" gap={12}>
      <ButtonSecond name="btn_fb" icon={icon('waving-hand-medium-light', 42)} width={110} />
      <ButtonMain name="btn_confrim" title={['知道了', 'Got it']} width={260} />
      <ButtonSecond name="btn_news" icon={icon('newspaper', 42)} width={110} />
    </row>
  </Panel>,
)
