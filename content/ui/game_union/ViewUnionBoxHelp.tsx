import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemUnionDanLoader } from './ItemUnionDanLoader'

/** What the guild's grade means. */
export const ViewUnionBoxHelp = component(
  { width: 590 },
  <Panel width={590} title={['公会段位', 'Guild tier']}>
    <ItemUnionDanLoader name="item_duan_loader" alignSelf="center" />
    <Heading
      name="txt_dan_describe"
      sample="union_grade_3"
      size={32}
      align="center"
      width={500}
      alignSelf="center"
      height={44}
    />
    <Body name="txt_help" sample="union_dan_help" size={24} width={510} alignSelf="center" height={220} />
  </Panel>,
)
