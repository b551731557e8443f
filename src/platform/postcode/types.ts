import type { ComponentType } from "react";

/** The selected address. Only the fields of the service's record that the app uses. */
export interface PostcodeSelection {
  zonecode: string;
  roadAddress: string;
  /** The same address by lot number. */
  jibunAddress: string;
  roadAddressEnglish: string;
  addressEnglish: string;
  /** "R": the road address. "J": the address by lot number. */
  userSelectedType: "R" | "J";
}

export interface PostcodeSearchProps {
  /** Called for every selection with the service's record as JSON text. The page stays open. */
  onSelect: (text: string) => void;
}

export interface PostcodePages {
  PostcodeSearch: ComponentType<PostcodeSearchProps>;
}
