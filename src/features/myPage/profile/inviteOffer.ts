import { DAY } from "@/ui/timing/durations";

/** Under this text the button invites friends; under any other it takes a code, which can be done once. */
const INVITE_FRIENDS = "친구초대";

interface InviteSwitches {
  numberOfDays?: number;
  numberOfToolTipDays?: number;
  veskTapButtonText?: string;
}

/** What an account of this age, in milliseconds, is offered. */
export function inviteOffer(switches: InviteSwitches, age: number, mayEnterCode: boolean) {
  const invitesFriends = switches.veskTapButtonText === INVITE_FRIENDS;
  const isWithin = (days?: number) => age <= (days || 1) * DAY;
  if (!(mayEnterCode || invitesFriends) || !isWithin(switches.numberOfDays)) return "nothing";
  return invitesFriends && isWithin(switches.numberOfToolTipDays) ? "buttonAndTooltip" : "button";
}
