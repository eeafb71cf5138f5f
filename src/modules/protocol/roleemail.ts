/*
 * Declares the mail records and ties them to message numbers in the table `roleemail`. A client
 * record names one mail by `mailUUID` or has no fields at all; its server record answers with an
 * `errorcode`, plus `rewards` where annexes are taken. No request here returns mails: they arrive
 * through the push `Role_SynMailData`.
 */
import { action, push, receiver, request, sender } from './data/messages'
import { int, int64, list, one, struct, text } from './data/struct'
import { PTCL_T_Reward } from './records'

// Mail.

export const MailState = { unread: 1, read: 2 } as const
/** `words`: keys with commas between them. */
export const MailParam = { number: 1, text: 2, words: 3 } as const

export class PTCL_T_Role_MailAnnex extends struct(1475, () => ({ annex: list(PTCL_T_Reward) })) {}

/**
 * The fields sit in a function, so `PTCL_T_Role_MailParam` can be named although its class is
 * declared further down.
 */
export class PTCL_T_Role_MailData extends struct(1477, () => ({
  mailUUID: int64(),
  createTime: int(),
  /** One of `MailState`. */
  state: int(),
  annex: one(PTCL_T_Role_MailAnnex),
  /** 0 or less for a free text. */
  mailID: int(),
  param: list(PTCL_T_Role_MailParam),
  title: text(),
  fromName: text(),
  msg: text(),
})) {}

/**
 * `type` decides how the value is read: 1 as a number, 2 as a text, 3 as several keys in one
 * comma-separated string.
 */
export class PTCL_T_Role_MailParam extends struct(1478, () => ({
  /** One of `MailParam`. */
  type: int(),
  paramInt: int(),
  paramString: text(),
})) {}

/**
 * Changed mails come in full, deleted ones by id only.
 */
export class PTCL_S_Role_SynMailData extends struct(1042, () => ({
  changeMail: list(PTCL_T_Role_MailData),
  deleteMail: list(int64),
})) {}

export class PTCL_C_Role_ReadMail extends struct(410, () => ({ mailUUID: int64() })) {}
export class PTCL_S_Role_ReadMail extends struct(981, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_DeleteReadMail extends struct(296, () => ({ mailUUID: int64() })) {}
export class PTCL_S_Role_DeleteReadMail extends struct(862, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_DeleteAllReadMail extends struct(295) {}
export class PTCL_S_Role_DeleteAllReadMail extends struct(861, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ReceiveMailAnnex extends struct(421, () => ({ mailUUID: int64() })) {}

export class PTCL_S_Role_ReceiveMailAnnex extends struct(992, () => ({
  errorcode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ReceiveAllMailAnnex extends struct(412) {}

export class PTCL_S_Role_ReceiveAllMailAnnex extends struct(983, () => ({
  errorcode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * These numbers are separate from those given to `struct`: reading a mail is message 2000022, with
 * record 410 going out and 981 coming back.
 */
export const roleemail = {
  Role_SynMailData: push(2000007, PTCL_S_Role_SynMailData),
  Role_ReadMail: request(2000022, PTCL_C_Role_ReadMail, PTCL_S_Role_ReadMail),
  Role_DeleteReadMail: action(2000023, PTCL_C_Role_DeleteReadMail, PTCL_S_Role_DeleteReadMail),
  Role_DeleteAllReadMail: action(2000024, PTCL_C_Role_DeleteAllReadMail, PTCL_S_Role_DeleteAllReadMail),
  Role_ReceiveMailAnnex: action(2000025, PTCL_C_Role_ReceiveMailAnnex, PTCL_S_Role_ReceiveMailAnnex),
  Role_ReceiveAllMailAnnex: action(2000026, PTCL_C_Role_ReceiveAllMailAnnex, PTCL_S_Role_ReceiveAllMailAnnex),
}

export const SendRoleEMail = sender(roleemail)
export const RecieveRoleEMail = receiver(roleemail)
