import { keyText, number, text } from './columns'
import { table } from './table'

/** Every text of the game. The client has those of its language, and in both only what players send each other. */
export class WordTableData extends table('WordTableData', {
  wordKey: keyText,
  ch: text,
  en: text,
}) {}

/** A few texts that are asked for by name. */
export class ClientTextTableData extends table('ClientTextTableData', {
  name: text,
  type: number,
  content: text,
  describe: text,
}) {}
