import type { Device } from "./device";

/** The outside services' own modules. Each sign-in service vouches for the prepared buyer. */
export function serviceModules(device: Device): Record<string, object> {
  const { shop } = device.operator;
  const tokensOf = (provider: "naver" | "kakao") => {
    const buyer = shop.preparedPeople.find(({ role }) => role === "buyer");
    const { token } = shop.outside.signIns.open(provider, buyer?.userId);
    return { accessToken: token, refreshToken: `${token}-refresh` };
  };

  return {
    RNNaverLogin: { login: async () => device.inside({ isSuccess: true, successResponse: tokensOf("naver") }) },
    RNKakaoLogins: { login: async () => device.inside(tokensOf("kakao")) },
    BrazeReactBridge: {
      getInitialPushPayload(answer: (error: null, push: object | null) => void) {
        const url = device.launch.marketingLink;
        device.clock.after(0, () => answer(null, url ? device.inside({ url, payload_type: "push_opened" }) : null));
      },
    },
    RNChannelIO: { Event: {}, boot: device.answering({ status: "SUCCESS" }), isBooted: device.answering(true) },
    RNBackgroundActions: {
      // Android's service runs the task that the app has registered under the name; on iOS the app runs it itself.
      async start({ taskName }: { taskName: string }) {
        const registry = device.app.RN$AppRegistry as {
          startHeadlessTask(id: number, name: string, data: object): void;
        };
        if (device.isAndroid) registry.startHeadlessTask(1, taskName, device.inside({}));
      },
    },
    DdRum: {
      async addError(message: string, source: string, stack: string, ...rest: unknown[]) {
        device.calls.push({ module: "DdRum", method: "addError", given: [message, source, stack, ...rest] });
        device.faults.push(`Sent to monitoring: ${message}\n${stack}`);
      },
    },
  };
}
