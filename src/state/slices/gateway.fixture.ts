import { api } from "@/api/gateway/client";

type Answers = { [operation: string]: (request: never) => object | undefined };

/** Replaces the gateway in a test. An operation without an answer fails. */
export function mockGateway(answers: Answers) {
  api.defaults.adapter = async (config) => {
    const entries: { [operation: string]: never }[] = JSON.parse(config.data).requests;
    const results = entries.flatMap((entry) =>
      Object.entries(entry).flatMap(([operation, request]) => {
        const answer = answers[operation]?.(request);
        return answer ? [{ [operation]: answer }] : [];
      }),
    );
    return { data: { results, errors: [] }, status: 200, statusText: "OK", headers: {}, config };
  };
}
