import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Field } from '../theme/Field'
import { Caption, Quiet } from '../theme/texts'
import { ItemPlayerList } from './ItemPlayerList'

const small = { width: 160, height: 60 }

/** The search for a master or an apprentice. */
export const ViewApprenticeMain = component(
  {
    width: 608,
    height: 830,
    controllers: { state: ['suggested', 'locked', 'found'], empty: ['people', 'nobody'] },
  },
  <column fill gap={10}>
    <ItemPlayerList name="item_role_info" alignSelf="stretch" />
    <row gap={10}>
      <Field name="txt_input" prompt={['输入玩家ID', "Enter a player's ID"]} size={26} grow={1} />
      <ButtonSecond name="btn_search" title={['搜索', 'Search']} width={160} />
    </row>
    <row height={60}>
      <Caption
        name="tital"
        sample="apprentice_title_1"
        align={undefined}
        grow={1}
        height={44}
        margin={[0, 0, 0, 8]}
      />
      <stack width={240} height={60}>
        <ButtonSecond
          name="btn_refresh"
          title={['换一批', 'Refresh']}
          {...small}
          right={0}
          show={{ state: 'suggested' }}
        />
        <Quiet
          name="txt_cd_time"
          sample="apprentice_refresh_time"
          align="right"
          fill
          show={{ state: 'locked' }}
        />
        <ButtonSecond
          name="btn_return"
          title={['返回', 'Back']}
          {...small}
          right={0}
          show={{ state: 'found' }}
        />
      </stack>
    </row>
    <list name="item_list" of={ItemPlayerList} gap={8} stretch selection="none" grow={1} sample={3} />
    <Quiet
      text={['暂时没有合适的人选', 'Nobody is free right now']}
      size={26}
      align="center"
      left={0}
      right={0}
      top={500}
      height={44}
      show={{ empty: 'nobody' }}
    />
  </column>,
)
