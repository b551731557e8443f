import type { ComponentType } from "react";

/** The address that a person has picked. The service says more; this is what the app reads. */
export interface PostcodeSelection {
  zonecode: string;
  roadAddress: string;
  /** By the number of the lot. */
  jibunAddress: string;
  roadAddressEnglish: string;
  addressEnglish: string;
  /** Which form was picked: by road or by lot. */
  userSelectedType: "R" | "J";
}

export interface PostcodeSearchProps {
  /** For every pick, the service's record as JSON text. The page stays open. */
  onReport: (text: string) => void;
}

export interface PostcodePages {
  PostcodeSearch: ComponentType<PostcodeSearchProps>;
}
