import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { Foot, Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonGender } from './ButtonGender'
import { ButtonRoleTool } from './ButtonRoleTool'
import { ItemRoleHonour } from './ItemRoleHonour'
import { ItemRoleLevel } from './ItemRoleLevel'
import { ItemRoleRecord } from './ItemRoleRecord'

const choosing = { show_gender: 'open' }

/** The player's own profile. */
export const ViewRoleInfo = component(
  { ...theme.stage, controllers: { show_gender: ['shut', 'open'] }, sample: [{}, { pages: choosing }] },
  <>
    <Page
      title={['个人信息', 'Profile']}
      backdrop="castle"
      gap={24}
      head={
        <ButtonSecond
          name="btn_wechat_authorization"
          title={['授权头像', 'Use my photo']}
          width={220}
          height={64}
          hidden
        />
      }
    >
      <Card row gap={16} height={210} look="lit" padding={[12, 12, 18, 20]}>
        <stack width={156} height={156}>
          <ItemHead name="itemHead" scale={1.65} />
        </stack>
        <column grow={1}>
          <row live gap={4} height={58}>
            <Heading name="txt_name" sample="小火龙勇士" size={32} />
            <ButtonRoleTool name="btn_rename" icon={icon('pencil', 38)} />
          </row>
          <row live gap={6} height={58}>
            <ItemLv name="itemLv" />
            <ButtonGender name="btn_gender" />
            <Note name="txt_sociaty" sample="星辰公会" size={22} />
          </row>
          <row live gap={4} height={58}>
            <Note name="txt_ID" sample="ID: 1003000001" size={24} />
            <ButtonRoleTool name="btn_copy" icon={icon('clipboard', 38)} />
          </row>
        </column>
        <ItemRoleFigure name="item_figure" right={14} bottom={20} touchable={false} />
      </Card>
      <ItemRoleRecord name="item_record" alignSelf="stretch" />
      <Card gap={6} padding={[12, 18, 18, 18]}>
        <row gap={10}>
          <Heading text={['奖杯段位', 'Trophy tiers']} grow={1} />
          {['btn_king_signet', 'btn_double_medal', 'btn_auto_queue'].map(name => (
            <stack width={62} height={62}>
              <ItemRoleHonour name={name} scale={0.65} />
            </stack>
          ))}
        </row>
        <list name="list_level" of={ItemRoleLevel} layout="row" selection="none" height={120} sample={4} />
      </Card>
      <column grow={1}>
        <Card gap={10} padding={[12, 18, 22, 18]}>
          <Heading text={['荣誉与特权', 'Honours and privileges']} />
          <list
            name="list_honour"
            of={ItemRoleHonour}
            layout="grid"
            gap={[14, 18]}
            align="center"
            selection="none"
            height={206}
            sample={10}
          />
        </Card>
      </column>
      <Foot gap={10}>
        <ButtonSecond name="btn_partner" title={['伙伴', 'Companions']} width={206} />
        <ButtonSecond name="btn_apprentice" title={['师徒', 'Mentors']} width={170} />
        <ButtonMain name="btn_head" title={['个性装扮', 'Appearance']} grow={1} />
      </Foot>
    </Page>
    <graph name="mask_gender" fill show={choosing} />
    <row left={130} top={246} gap={8} padding={14} show={choosing}>
      <image fill src={bubble()} />
      <ButtonSecond name="btn_male" title={['男', 'Male']} width={146} height={68} />
      <ButtonSecond name="btn_female" title={['女', 'Female']} width={146} height={68} />
      <ButtonSecond name="btn_secret" title={['保密', 'Private']} width={146} height={68} />
    </row>
  </>,
)
