import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Field } from '../theme/Field'
import { Panel } from '../theme/Panel'
import { Body, Title } from '../theme/texts'

/** For developers: plays the dan change between any two levels. */
export const ViewKingLeagueTest = component(
  { controllers: { result: ['won', 'lost'] } },
  <Panel title={['测试', 'Test']} tint="purple">
    <column gap={20} width={480}>
      <row gap={16} height={76}>
        <stack name="btn_result" width={90} height={76}>
          <Title
            text={['胜', '胜']}
            color="#00FF00"
            size={48}
            on={{ result: { lost: { text: ['败', '败'], color: '#FF0000' } } }}
          />
        </stack>
        <Field name="txt_old" sample="3" grow={1} />
        <Body text={['到', 'to']} />
        <Field name="txt_new" sample="4" grow={1} />
      </row>
      <ButtonMain name="btn_play" title={['播放', 'Play']} alignSelf="center" />
    </column>
  </Panel>,
)
