import type { Purchase } from "@/state/buying/checkout";

type Item = Purchase["item"];

export const brandOf = ({ product, designers }: Item) => product?.designers?.[0]?.name ?? designers?.[0]?.name;

export const fullNameOf = ({ name, subName }: Item) => (name ? [name, subName].filter(Boolean).join(" ") : "");
