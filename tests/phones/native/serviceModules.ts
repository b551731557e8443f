import type { Device } from "./device";

/** Simulates the native modules of outside services. All sign-in services sign in the buyer. */
export function serviceModules(device: Device): Record<string, object> {
  const { shop } = device.operator;
  const tokensOf = (provider: "naver" | "kakao") => {
    const buyer = shop.preparedPeople.find(({ role }) => role === "buyer");
    const { token } = shop.outside.signIns.signIn(provider, buyer?.userId);
    return { accessToken: token, refreshToken: `${token}-refresh` };
  };

  return {
    RNNaverLogin: { login: async () => device.copyToApp({ isSuccess: true, successResponse: tokensOf("naver") }) },
    RNKakaoLogins: { login: async () => device.copyToApp(tokensOf("kakao")) },
    BrazeReactBridge: {
      getInitialPushPayload(answer: (error: null, push: object | null) => void) {
        const url = device.launch.marketingLink;
        device.clock.setTimer(0, () =>
          answer(null, url ? device.copyToApp({ url, payload_type: "push_opened" }) : null),
        );
      },
    },
    RNChannelIO: { Event: {}, boot: device.resolvesTo({ status: "SUCCESS" }), isBooted: device.resolvesTo(true) },
    RNBackgroundActions: {
      // On Android, a service runs the task that is registered under this name. On iOS, the app runs it itself.
      async start({ taskName }: { taskName: string }) {
        const registry = device.app.RN$AppRegistry as {
          startHeadlessTask(id: number, name: string, data: object): void;
        };
        if (device.isAndroid) registry.startHeadlessTask(1, taskName, device.copyToApp({}));
      },
    },
    DdRum: {
      async addError(message: string, source: string, stack: string, ...rest: unknown[]) {
        device.calls.push({ module: "DdRum", method: "addError", args: [message, source, stack, ...rest] });
        device.faults.push(`Sent to monitoring: ${message}\n${stack}`);
      },
    },
  };
}
