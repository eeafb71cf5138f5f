import { alikeTo, plain } from './lookAlikes'

// What neither players nor guilds may be called, because others would take them for somebody else.

/** Whoever runs the game, and the game itself. */
const STAFF =
  'admin moderator official system support gamemaster helpdesk gmhelp gmteam gmstaff gmsupport gmservice gmchat gminfo ' +
  'herotowers devteam gameteam opsteam developer customercare customerservice helpcenter announcement ' +
  'securityteam securitycenter paymentcenter'
const STAFF_IN_CHINESE =
  '系统 系統 官方 官服 官网 官網 客服 客户服务 客戶服務 管理员 管理員 工作人员 工作人員 运营 運營 公告 开发组 開發組 版主 返利 英雄塔防 ' +
  '工作入员 管埋员 宫方 宮方 客眼 运管 技术支持 技術支持 充值中心 安全中心 服务器 伺服器 监管员 監管員 审核员 審核員'
const STAFF_IN_RUSSIAN = plain('админ модератор поддержка')
/** The same, if no letter follows: there are honest Staffans and Gmelins. Server is a name, too. */
const STAFF_ALONE = 'gm staff payments'
/** Numbers pass for letters, and whatever stands between these is no hindrance. */
const spelt = (words: string): string =>
  words
    .split(' ')
    .map(word => [...word].join(' *').replace(/[il]/g, '[il1]').replace(/o/g, '[o0]'))
    .join('|')
/** Who is supportive or systematic is a player. */
const PASSES_FOR_STAFF = new RegExp(
  `(?<![a-z])((${spelt(STAFF)})(?!ic|at|iv|er|ing)|(${spelt(STAFF_ALONE)})(?![a-z]))|${spelt(`${STAFF_IN_CHINESE} ${STAFF_IN_RUSSIAN}`)}`,
  'i',
)

/** Before each capital that begins a word: "GMAnna" would be a GM, but "Badminton" is no admin. */
const NEW_WORD = /(?<=\p{Ll})(?=\p{Lu})|(?<=\p{Lu})(?=\p{Lu}\p{Ll})/gu
/** What is no letter. Chinese players put single strokes between their words, too. */
const SIGNS = /[^\p{L}\p{N}]|[丶丨丿灬]/gu

/** Signs that pass for letters. */
const SPELLINGS: Record<string, string> = { '!': 'i', '¡': 'i', '|': 'i', '@': 'a', $: 's', rn: 'm' }

function passesForStaff(name: string): boolean {
  const letters = plain(name).replace(/[!¡|@$]|rn/g, sign => SPELLINGS[sign])
  return PASSES_FOR_STAFF.test(letters.replace(NEW_WORD, ' ').replace(SIGNS, ' '))
}

/**
 * Letters of phonetics, but for those with which Azerbaijan and West Africa write, the clicks of Khoisan languages, and
 * letters on badges.
 */
const RARE_LATIN =
  /(?![əɛɔɓɖɗɣ])[\u01c0-\u01c3\u0250-\u02af\u1d00-\u1dbf\u2c60-\u2c7f\ua720-\ua7ff\uab30-\uab6f\u2780-\u2793\u{1f110}-\u{1f18f}]/u
/** Dictionaries have them; some are whole letters to the eye. */
const PARTS_OF_HAN = /[\u2e80-\u2fdf]/
/** Signs of rare writings that many players put around their names. */
const ORNAMENTS = '꧁꧂༺༻༒'
/** Beside them, Latin letters are usual. */
const CJK = ['Han', 'Hiragana', 'Katakana', 'Hangul', 'Bopomofo']
const EUROPEAN = ['Latin', 'Greek', 'Cyrillic']
const OTHERS =
  'Arabic Armenian Bengali Devanagari Ethiopic Georgian Gujarati Gurmukhi Hebrew Kannada Khmer Lao Malayalam Myanmar ' +
  'Oriya Sinhala Tamil Telugu Thaana Thai Tibetan'

/** A sign of none of these writings. */
const outside = (scripts: readonly string[]): RegExp =>
  new RegExp(
    `[^${ORNAMENTS}${['Common', 'Inherited', ...scripts].map(script => `\\p{Script=${script}}`).join('')}]`,
    'u',
  )
const RARE = outside([...CJK, ...EUROPEAN, ...OTHERS.split(' ')])
const BESIDE_LATIN = outside([...CJK, ...EUROPEAN])

/** Rare writings have letters that look just like ours, and so do common ones: these are mixed with ours only to deceive. */
const hasFalseLetters = (name: string): boolean =>
  RARE_LATIN.test(plain(name)) ||
  PARTS_OF_HAN.test(name) ||
  RARE.test(name) ||
  (/\p{Script=Latin}/u.test(name) && BESIDE_LATIN.test(name))

export const isDeceptive = (name: string): boolean => passesForStaff(name) || hasFalseLetters(name)

interface Named {
  readonly name: string
}

/**
 * Whether somebody could pass for one of the others by this name. Some looked alike before that was forbidden: they may
 * still change the capitals of their own names.
 */
export function isTakenName(name: string, others: readonly Named[], own = ''): boolean {
  const [isAlike, wasAlike] = [alikeTo(name), alikeTo(own)]
  const isOwn = name.toLowerCase() === own.toLowerCase()
  return others.some(
    other => other.name === name || (isAlike(other.name) && !(isOwn && wasAlike(other.name))),
  )
}
