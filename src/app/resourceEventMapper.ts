import { toReportableCall } from "@/api/gateway/reportable";
import { removePrivateData } from "@/platform/monitoring/removePrivateData";
import type { Attributes, ResourceEvent } from "@/platform/monitoring/types";

/**
 * Adds to a monitoring event what was requested and, for gateway calls, the response, without credentials. Other
 * requests stay unchanged. `requset_param_json` stays misspelt, because reports are searched by that name.
 */
export function mapResourceEvent(event: ResourceEvent): ResourceEvent {
  try {
    Object.assign(
      event.context,
      event.graphqlVariables ? describeOperation(event.graphqlVariables) : describeCall(event),
    );
  } catch {
    // The response is not JSON, for example an image.
  }
  return event;
}

function describeRequest(parameters: object): Attributes {
  return {
    request_param_stringify: JSON.stringify(parameters),
    requset_param_json: parameters,
    request_param_path: Object.keys(parameters)[0] ?? "",
  };
}

function describeOperation(variables: string): Attributes {
  return describeRequest(removePrivateData(JSON.parse(variables)) as object);
}

function describeCall({ request }: ResourceEvent): Attributes {
  const call = toReportableCall(request?.requestStringifyData, request?.responseText || undefined);
  const response = Array.isArray(call.result) ? call.result : [call.result];
  return { api_response_parse: response, ...describeRequest(call.request) };
}
