import type { ComponentType } from "react";
import { ButtonChapter } from "./ButtonChapter";
import { HeaderChapter } from "./HeaderChapter";
import { IconChapter } from "./IconChapter";
import { IllustrationChapter } from "./IllustrationChapter";
import { InputChapter } from "./InputChapter";
import { LoadingChapter } from "./LoadingChapter";
import { PictureChapter } from "./PictureChapter";
import { SheetChapter } from "./SheetChapter";
import { TypeChapter } from "./TypeChapter";

export const chapters: Partial<Record<string, ComponentType>> = {
  type: TypeChapter,
  icons: IconChapter,
  illustrations: IllustrationChapter,
  headers: HeaderChapter,
  buttons: ButtonChapter,
  pictures: PictureChapter,
  inputs: InputChapter,
  loading: LoadingChapter,
  sheets: SheetChapter,
};
