/** What players agree to. A publisher puts the texts of its own lawyers here. */

type Text = readonly [chinese: string, english: string]
type Section = readonly [heading: Text, body: Text]

const whole = (...sections: Section[]): Text => {
  const inLanguage = (at: 0 | 1): string =>
    sections
      .map(([heading, body], i) => `[color=#1d4aa8]${i + 1}. ${heading[at]}[/color]\n${body[at]}`)
      .join('\n\n')
  return [inLanguage(0), inLanguage(1)]
}

/** For hosts that want to be named. */
const hostSection = (host: string): Section => [
  ['平台', 'Your platform'],
  [
    `你通过${host}账号登录，${host}的服务协议和隐私政策同样适用。`,
    `You log in with your ${host} account, so the ${host} terms of service and privacy policy apply too.`,
  ],
]

const terms: Section[] = [
  [
    ['你的账号', 'Your account'],
    [
      '账号仅供你本人使用，请妥善保管，不要出借、转让或出售。',
      "Your account is for you alone. Keep it safe, and don't lend it, give it away or sell it.",
    ],
  ],
  [
    ['公平游戏', 'Fair play'],
    [
      '请勿使用外挂或利用漏洞，请勿在名字和聊天中侮辱他人。违反者的账号可能被暂停。',
      "Don't cheat, exploit bugs, or insult others in names or chat. If you do, your account may be suspended.",
    ],
  ],
  [
    ['虚拟物品', 'Virtual items'],
    [
      '英雄、道具和货币只能在游戏内使用，不能兑换现金。',
      "Heroes, items and currencies are only for use in the game and can't be exchanged for money.",
    ],
  ],
  [
    ['未成年人', 'Minors'],
    [
      '未成年人需征得监护人同意，游戏时间和消费可能受到限制。',
      "Minors need a guardian's consent. Their play time and spending may be limited.",
    ],
  ],
]

const privacy: Section[] = [
  [
    ['我们收集什么', 'What we collect'],
    [
      '账号标识、角色名、游戏进度、聊天内容和购买记录。',
      'Your account ID, player name, game progress, chats and purchases.',
    ],
  ],
  [
    ['用于什么', 'What we use it for'],
    [
      '用于登录、保存进度、匹配对手和排查故障。',
      'To log you in, save your progress, find rivals and fix problems.',
    ],
  ],
  [
    ['谁能看到', 'Who sees it'],
    [
      '其他玩家能看到你的角色名、头像、战绩和发言。平台会收到登录、支付和统计所需的信息。',
      'Other players see your name, portrait, results and chats. Your platform gets what it needs for login, payments and statistics.',
    ],
  ],
  [
    ['你的权利', 'Your rights'],
    [
      '你可以联系客服，查看、更正或删除你的信息。',
      'You can ask our support team to show you, correct or delete the information we hold about you.',
    ],
  ],
]

export const userAgreement = { common: whole(...terms), qq: whole(...terms, hostSection('QQ')) }

export const privacyPolicy = {
  common: whole(...privacy),
  qq: whole(...privacy, hostSection('QQ')),
  oppo: whole(...privacy, hostSection('OPPO')),
}
