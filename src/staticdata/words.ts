import { keyText, number, text } from './columns'
import { table } from './table'

// Texts.

export class WordTableData extends table('WordTableData', {
  /** The word key. */
  wordKey: keyText,
  /** Chinese. */
  ch: text,
  /** English. */
  en: text,
}) {}

export class ClientTextTableData extends table('ClientTextTableData', {
  name: text,
  type: number,
  /** The text shown. */
  content: text,
  describe: text,
}) {}
