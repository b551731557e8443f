import { imageAddress } from "../world/images";
import type { Operations } from "./context";

const acceptsAll = { isNotificationEnabled: true, isSmsEnabled: true, isEmailEnabled: true };

export const accountOperations: Operations = {
  userGetSupportMinVersion: () => "3.0.0",
  userIsCompanyMember: () => false,
  userAbTest: () => ({ isSixTab: true, isTargetUser: false }),

  userGetUser(_args, context) {
    const { user, world } = context;
    context.renewedToken = world.sessions.open(user.id);
    return {
      ...user,
      profileImage: user.profileImage && {
        id: user.profileImage.id,
        url: imageAddress(world.origin, user.profileImage),
      },
      profileImageUrl: user.profileImage && imageAddress(world.origin, user.profileImage),
      updatedAt: user.createdAt,
      userCertificationType: "WHITE",
      bannedUserIds: [...user.bannedUserIds],
      isRequireFirebaseCloudMessagingId: true,
      shippingAddresses: [],
      informativeAcceptance: acceptsAll,
      marketingAcceptance: acceptsAll,
      isPurchaseNotificationEnabled: true,
      isChattingNotificationEnabled: true,
      isKeywordNotificationEnabled: true,
      isCommunityNotificationEnabled: true,
    };
  },

  userGetSellerCertification(_args, { visitor }) {
    if (!visitor) return null;
    const isConfirmed = Object.values(visitor.sellerCertification).every(Boolean);
    return { ...visitor.sellerCertification, status: isConfirmed ? "CONFIRMED" : "PENDING" };
  },
};
