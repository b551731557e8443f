/*
 * Converts a user to the public record, with the profile image both as a plain address and as a
 * full image record.
 */
import type { PartOf } from "@/api/gateway/codec";
import { type UserDto, UserDto_SellerLevel } from "@/api/protocol/records/user";
import { imageAddress } from "../../world/images";
import type { User } from "../../world/users";
import type { World } from "../../world/world";
import { imageRecord } from "./images";

/**
 * A level other than POWER is sent as BASIC. Without a profile image, both image fields stay
 * unset.
 */
export function userRecord(world: World, { id, nickname, sellerLevel, profileImage }: User): PartOf<UserDto> {
  return {
    id,
    nickname,
    sellerLevel: sellerLevel === "POWER" ? UserDto_SellerLevel.POWER : UserDto_SellerLevel.BASIC,
    profileImageUrl: profileImage && imageAddress(world.origin, profileImage),
    profileImage: profileImage && imageRecord(world, profileImage),
  };
}
