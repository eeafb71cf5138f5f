import { component } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ProgressNum } from '../basic_component/ProgressNum'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { ItemTableMember } from './ItemTableMember'

/** An open table. */
export const ItemUnionFeastTableItem = component(
  { width: 540, height: 226, controllers: { isMe: ['other', 'mine'] } },
  <Card fill gap={6} padding={[10, 16, 20, 16]} looks={{ isMe: { mine: { src: card('lit') } } }}>
    <row gap={10}>
      <loader name="loader_icon" width={68} height={68} />
      <column grow={1}>
        <Body name="txt_title" sample="小火龙勇士's table" size={24} height={34} />
        <Note name="txt_addition" sample="+13.26%" color={theme.tints.green[2]} height={28} />
      </column>
      <ButtonHelp name="btn_info" />
    </row>
    <row gap={8}>
      <list
        name="list_member"
        of={ItemTableMember}
        layout="row"
        gap={6}
        scroll={false}
        selection="none"
        grow={1}
        height={76}
        sample={5}
      />
      <ButtonMain name="btn_join" title={['入座', 'Sit']} width={140} height={64} />
    </row>
    <ProgressNum name="progress" width={508} />
  </Card>,
)
