/** Ids are numbers or texts by turns: compare them as texts. */
export type Id = number | string;

/** A query value that a caller may not have. */
export type Optional = number | string | boolean | null | undefined;

/** The last filters of every list's request, in their order there. */
export type Refinements = [month: Optional, gender: Optional, isMirel: Optional, enableZakaa: Optional];

export interface DataReply<Data = unknown> {
  Data?: Data;
}

export interface IsSuccessReply<Data = unknown> {
  IsSuccess: boolean;
  Data?: Data;
  Message?: string;
}

export interface SuccessReply<Data = unknown> {
  Success: boolean;
  Data?: Data;
  Message?: string;
  ErrorMessage?: string;
}

export interface SucceedReply {
  Succeed: boolean;
  Message?: string;
}
