import { type Children, type ComponentSource, component, type Label } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemExpression } from '../basic_component/ItemExpression'
import { ItemPassPrize } from '../ThemeBox/ItemPassPrize'
import { DropList, TimeLeft } from './lists'
import { Card, Panel } from './Panel'
import { Caption, Heading, Note } from './texts'

interface OfferProps {
  title: Label
  list: string
  look: 'plain' | 'warm'
  children: Children
}

const Offer = ({ title, list, look, children }: OfferProps) => (
  <Card look={look} gap={8}>
    <row height={66} gap={8}>
      <Heading text={title} grow={1} height={40} />
      {children}
    </row>
    <DropList name={list} of={ItemPassPrize} sample={[{ pages: { show_tital: 'marked' } }, {}, {}]} />
  </Card>
)

/** Sells the season pass; on a track with super levels their pass, too. */
export const passPanel = (height: number, hasSuperPass: boolean): ComponentSource =>
  component(
    {
      width: 600,
      height,
      controllers: { open_state: ['no VIP', 'VIP'], appoint_time: ['plenty of time', 'few days left'] },
    },
    <Panel fill title="themebox_pass" tint="purple" gap={10} padding={16}>
      <stack height={174}>
        <loader name="loader_theme" fill mode="fill" />
        <loader name="loader_title" left={16} top={14} width={300} height={60} />
        <Caption text="UI_describe_134" size={20} left={30} bottom={66} width={190} height={28} />
        <TimeLeft name="text_time_left" left={30} bottom={20} width={190} />
        <ItemExpression name="item_expression" left={250} bottom={18} />
      </stack>
      <Note
        name="txt_tips1"
        sample={[
          '升到30级可得全部，超级通行证需35级，你现在6级',
          "All yours by level 30, or 35 for the super pass. You're at level 6",
        ]}
        align="center"
        height={28}
      />
      {hasSuperPass && <Note name="txt_tips2" text="privilege_txt_msg2" align="center" height={28} />}
      <Offer title="themebox_pass" list="free_list" look={hasSuperPass ? 'plain' : 'warm'}>
        <ButtonPrice name="btn_buy" forMoney width={190} height={66} show={{ open_state: 'no VIP' }} />
      </Offer>
      {hasSuperPass && (
        <Offer title="themebox_super_pass" list="reward_list1" look="warm">
          <ButtonPrice name="btn_super_buy" forMoney width={190} height={66} />
        </Offer>
      )}
      <row height={40} gap={6} justify="center" show={{ appoint_time: 'few days left' }}>
        <loader name="loader_reward_bubble" width={40} height={40} />
        <Note text={['赛季末购买，加赠双倍勋章卡', 'Late-season bonus: a free Medal Doubler']} />
      </row>
    </Panel>,
  )
