import { DAY } from "@/ui/timing/durations";

/** With this text, the button invites friends. With any other text, it lets the user enter a code, once. */
const INVITE_FRIENDS = "친구초대";

interface InviteSwitches {
  numberOfDays?: number;
  numberOfToolTipDays?: number;
  veskTapButtonText?: string;
}

/** Returns what to show for an account of the given age in ms. */
export function getInviteOffer(switches: InviteSwitches, age: number, mayEnterCode: boolean) {
  const invitesFriends = switches.veskTapButtonText === INVITE_FRIENDS;
  const isWithin = (days?: number) => age <= (days || 1) * DAY;
  if (!(mayEnterCode || invitesFriends) || !isWithin(switches.numberOfDays)) return "nothing";
  return invitesFriends && isWithin(switches.numberOfToolTipDays) ? "buttonAndTooltip" : "button";
}
