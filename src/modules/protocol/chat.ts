/*
 * Sends chat lines and receives them as records, keeps private conversations, and takes in
 * notices, closed rooms and chat bans. A line goes out with its content and comes back inside a
 * record that adds the time and the sender's details. Private chats are handled by role: a summary
 * for each, then the full lines on request, with messages to mark them read or delete them.
 */
import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'

// Chat.

export class PTCL_T_ChatGem extends struct(1301, () => ({ gemID: int(), gemLevel: int(), GemStar: int() })) {}

export class PTCL_T_ChatHero extends struct(1586, () => ({ heroID: int() })) {}

/**
 * The picture's key is headurl here, but headUrl in the private summary and the chat record, so
 * one reader cannot serve all three unchanged.
 */
export class PTCL_T_Chat_NoticeInfo extends struct(1587, () => ({
  headFrameID: int(),
  headID: int(),
  headurl: text(),
  sendName: text(),
  score: int(),
  level: int(),
})) {}

/**
 * The list's class is declared below; the arrow function puts off reading its name until the
 * fields are needed.
 */
export class PTCL_T_Chat_NoticeParam extends struct(1588, () => ({
  params: list(PTCL_T_Chat_NoticeValue),
})) {}

export class PTCL_T_Chat_NoticeValue extends struct(1589, () => ({ type: int(), str: text() })) {}

export class PTCL_T_Chat_PrivateSim extends struct(1590, () => ({
  headFrameID: int(),
  headID: int(),
  headUrl: text(),
  nickName: text(),
  noReadNum: int(),
  showID: text(),
  sociatyName: text(),
})) {}

export class PTCL_T_Chat_Record extends struct(1591, () => ({
  roleID: int64(),
  channel: int(),
  chatType: int(),
  chatText: text(),
  chatParam: int(),
  chatParam2: int(),
  extend: text(),
  fightPower: int64(),
  chatTime: int(),
  nickName: text(),
  sex: int(),
  headID: int(),
  headFrameID: int(),
  headUrl: text(),
  sociatyName: text(),
  sociatyTitleID: int(),
  level: int(),
  score: int(),
  showID: text(),
  heros: map(int, PTCL_T_ChatHero),
  gems: map(int, PTCL_T_ChatGem),
  /** The reader of a private line. */
  receiveRoleID: int64(),
  chatBubbleID: int(),
  /** Of a shared room, whose `chatParam` may hold something else. */
  fightType: int(),
  /** 1 once the room has closed. */
  fightRoomState: int(),
})) {}

/**
 * Time, name, level and score are absent here though PTCL_T_Chat_Record has them, so a sender
 * cannot set them through this message.
 */
export class PTCL_C_Chat_Client extends struct(181, () => ({
  channel: int(),
  chatType: int(),
  chatText: text(),
  chatParam: int(),
  chatParam2: int(),
  extend: text(),
  fightPower: int64(),
  /** 1 while live streaming. */
  isLiveState: int(),
  receiveRoleID: int64(),
  /** Deliver to the sender alone. */
  isSendSelf: flag(),
  heros: map(int, PTCL_T_ChatHero),
  gems: map(int, PTCL_T_ChatGem),
})) {}

export class PTCL_S_Chat_Client extends struct(735, () => ({
  errorcode: int(),
  chat: one(PTCL_T_Chat_Record),
})) {}

/**
 * A summary has showID but no roleID. The map key is the sole place for the role id that the
 * messages for fetching, reading and deleting a conversation need, so keep it when turning the map
 * into a list.
 */
export class PTCL_S_Chat_PrivateChatSimData extends struct(1184, () => ({
  /** Other role to its summary. */
  simData: map(int64, PTCL_T_Chat_PrivateSim),
})) {}

export class PTCL_C_Chat_GetPrivateChatData extends struct(183, () => ({ roleID: int64() })) {}

/**
 * roleID names the conversation even when chats is empty and no record could tell it.
 */
export class PTCL_S_Chat_GetPrivateChatData extends struct(739, () => ({
  errorcode: int(),
  roleID: int64(),
  chats: list(PTCL_T_Chat_Record),
})) {}

export class PTCL_C_Chat_SetPrivateChatRead extends struct(184, () => ({ roleID: int64() })) {}

export class PTCL_S_Chat_SetPrivateChatRead extends struct(1185, () => ({
  errorcode: int(),
  roleID: int64(),
})) {}

export class PTCL_C_Chat_DeletePrivateChatData extends struct(182, () => ({ roleID: int64() })) {}

export class PTCL_S_Chat_DeletePrivateChatData extends struct(737, () => ({
  errorcode: int(),
  roleID: int64(),
})) {}

export class PTCL_S_Chat_Notice extends struct(1183, () => ({
  noticeID: int(),
  info: one(PTCL_T_Chat_NoticeInfo),
  param: one(PTCL_T_Chat_NoticeParam),
  noticeMsg: text(),
})) {}

/**
 * Names the room by text and not the chat lines that shared it, so a handler has to look for those
 * lines itself; their fightRoomState is what marks a room as closed.
 */
export class PTCL_S_Chat_CloseShareRoomFight extends struct(736, () => ({
  /** Room text of the closed room. */
  longRoomID: text(),
})) {}

/**
 * This is a remaining span and not a point in time: 60 means a minute from now, so a countdown has
 * to note when the message came.
 */
export class PTCL_S_Chat_DisableChat extends struct(738, () => ({
  /** Seconds; 0 ends the ban. */
  leftTime: int(),
})) {}

/**
 * Half of the eight entries are pushes, which have a server class and no client class.
 */
export const chat = {
  Chat_Client: request(6000001, PTCL_C_Chat_Client, PTCL_S_Chat_Client),
  Chat_PrivateChatSimData: push(6000002, PTCL_S_Chat_PrivateChatSimData),
  Chat_GetPrivateChatData: request(6000003, PTCL_C_Chat_GetPrivateChatData, PTCL_S_Chat_GetPrivateChatData),
  Chat_SetPrivateChatRead: request(6000004, PTCL_C_Chat_SetPrivateChatRead, PTCL_S_Chat_SetPrivateChatRead),
  Chat_DeletePrivateChatData: action(
    6000005,
    PTCL_C_Chat_DeletePrivateChatData,
    PTCL_S_Chat_DeletePrivateChatData,
  ),
  Chat_Notice: push(6000006, PTCL_S_Chat_Notice),
  Chat_CloseShareRoomFight: push(6000007, PTCL_S_Chat_CloseShareRoomFight),
  Chat_DisableChat: push(6000008, PTCL_S_Chat_DisableChat),
}

export const SendChat = sender(chat)
export const RecieveChat = receiver(chat)
