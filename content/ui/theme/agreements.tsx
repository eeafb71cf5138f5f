import { type ComponentSource, component, type Label, type TextProps } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from './Page'
import { Message, Panel } from './Panel'

const Answers = ({ on }: Pick<TextProps, 'on'>) => (
  <Foot>
    <ButtonSecond name="button_no" title={['不同意', 'Decline']} />
    <ButtonMain name="button_yes" title={['同意', 'Agree']} on={on} />
  </Foot>
)

interface PromptProps extends Pick<TextProps, 'text' | 'on'> {
  title: Label
  drawing: string
  /** On the button that opens the whole text. */
  read: Label
}

/** Asks in a sentence for the player's agreement to a text that they can open. */
export const Prompt = ({ title, drawing, read, ...sentence }: PromptProps) => (
  <Panel fill titleName="txt_title" title={title} close={false} gap={24}>
    <Message name="txt_content" over={<image src={icon(drawing, 112)} />} {...sentence}>
      <ButtonSecond name="button_agreement_info" title={read} width={416} />
    </Message>
    <Answers />
  </Panel>
)

/** A long text that scrolls, in one wording for each page of its controller `state`. */
export const longText = (name: string, wordings: Readonly<Record<string, Label>>): ComponentSource =>
  component(
    { width: 516, height: 600, scroll: 'vertical', controllers: { state: Object.keys(wordings) } },
    <richtext
      name={name}
      left={0}
      top={0}
      width={516}
      size={26}
      lineGap={6}
      fit="height"
      color={theme.colours.ink}
      text={Object.values(wordings)[0]}
      on={{ state: Object.fromEntries(Object.entries(wordings).map(([page, text]) => [page, { text }])) }}
    />,
  )

/** Shows such a text, and takes the answer to it. */
export const textPanel = (title: Label, Text: ComponentSource): ComponentSource =>
  component(
    { width: 580, height: 850, controllers: { state: ['only shows the text', 'asks during start-up'] } },
    <Panel fill titleName="txt_title" title={title} close={false} justify="between">
      <Text name="txt_info" alignSelf="center" />
      {/* Whoever only reads it has agreed before, or is asked behind it. */}
      <Answers on={{ state: { 'only shows the text': { text: ['知道了', 'Got it'] } } }} />
    </Panel>,
  )
