import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { TabList, TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { GearShelf, GoodsShelf, TaskList } from '../theme/shelves'
import { Quiet } from '../theme/texts'

/** The season's side track: tasks, packs and a shop for its coins. */
export const ViewSeasonChallenge = component(
  {
    width: 640,
    height: 1136,
    controllers: { tab: ['challenge', 'feats', 'gifts', 'recharge', 'exchange'], honour: ['none', 'earned'] },
  },
  <Page title="season_challenge" head={<ButtonHelp name="btn_info" />} gap={12}>
    <row height={190} gap={12}>
      <stack width={170}>
        <image center src={glow()} width={260} height={260} show={{ honour: 'earned' }} />
        <loader name="loader_season" width={150} height={150} sample={icon('fire', 160)} />
      </stack>
      <column grow={1} gap={12}>
        <loader name="loader_name" height={56} />
        <row gap={8}>
          <TimeLeft width={166} />
          <Amount
            held
            grow={1}
            text="txt_honour"
            picture={icon('reminder-ribbon', 36)}
            sample="120"
            size={22}
          />
          <Amount held grow={1} text="txt_coins" picture={icon('rosette', 36)} sample="1200" size={22} />
        </row>
        <row gap={10}>
          <Quiet text="season_challenge_honnor_progress_desc" />
          <ProgressCommon name="progress_honour" grow={1} pages={{ tint: 'gold' }} />
        </row>
      </column>
    </row>
    <TabList titles={['season_tab_challenge', 'season_tab_feats', 'season_tab_gifts']} />
    <column grow={1}>
      <TaskList fill show={{ tab: ['challenge', 'feats', 'recharge'] }} />
      <column fill gap={6} show={{ tab: ['gifts', 'exchange'] }}>
        <Quiet
          text={['荣誉币仅限本赛季使用', 'Honour coins end with the season']}
          align="center"
          height={28}
        />
        <stack grow={1}>
          <GearShelf name="list_gift" fill show={{ tab: 'gifts' }} />
          <GoodsShelf fill show={{ tab: 'exchange' }} />
        </stack>
      </column>
      <ButtonMain
        name="btn_reset"
        title={['重置任务', 'Begin again']}
        center="x"
        bottom={12}
        width={280}
        hidden
      />
    </column>
  </Page>,
)
