import { component } from '#views'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Field } from '../theme/Field'
import { Panel } from '../theme/Panel'
import { Body, Note, Title } from '../theme/texts'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'
import { ItemUnionNumericInput } from './ItemUnionNumericInput'

const locked = { state: { look: { touchable: false } } }

/** Founds a guild or changes it. Whoever may not change it only looks. */
export const ViewCreateUnion = component(
  { width: 590, controllers: { state: ['found', 'change', 'look'] } },
  <Panel
    width={590}
    head={
      <>
        <Title fill text={['创建公会', 'Create a guild']} show={{ state: 'found' }} />
        <Title fill text={['公会设置', 'Guild settings']} show={{ state: ['change', 'look'] }} />
      </>
    }
  >
    <row gap={20}>
      <ItemUnionFlagLv name="item_loder_union" width={140} height={140} />
      <column grow={1} gap={10}>
        <Field name="input_name" prompt={['公会名称', 'Guild name']} on={locked} />
        <ButtonSecond
          name="btn_other_flag"
          title={['更换旗帜', 'Change flag']}
          height={62}
          show={{ state: ['found', 'change'] }}
        />
      </column>
    </row>
    <Field
      name="input_notice"
      prompt={['公会公告', "What's your guild about?"]}
      several
      size={24}
      height={170}
      on={locked}
    />
    <Note
      name="txt_input_words"
      sample="Room left: 80"
      align="right"
      height={28}
      margin={[-10, 6, 0, 0]}
      show={{ state: ['found', 'change'] }}
    />
    <row>
      <Body text={['加入方式', 'Entry']} grow={1} />
      <ItemUnionNumericInput name="item_join_conditions" pages={{ kind: 'word' }} on={locked} />
    </row>
    <row>
      <Body text={['所需奖杯', 'Trophies needed']} size={24} grow={1} />
      <ItemUnionNumericInput name="item_join_score" on={locked} />
    </row>
    <stack height={86}>
      <ButtonExchange name="btn_create_union" width={300} height={76} show={{ state: 'found' }} />
      <ButtonMain name="btn_save" title={['保存', 'Save']} width={300} show={{ state: 'change' }} />
      <Note text="union_no_right" align="center" show={{ state: 'look' }} />
    </stack>
  </Panel>,
)
