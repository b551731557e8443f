import { reportableCall } from "@/api/gateway/reportable";
import type { Attributes, ResourceEvent } from "@/platform/monitoring/types";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";

/**
 * Tells monitoring what a request asked for and, for the gateway, what it was answered; never a credential.
 * Requests that are neither stay as they are. The misspelt name is the one that the reports are searched by.
 */
export function mapResourceEvent(event: ResourceEvent): ResourceEvent {
  try {
    Object.assign(
      event.context,
      event.graphqlVariables ? describeOperation(event.graphqlVariables) : describeCall(event),
    );
  } catch {
    // A reply that is no JSON, such as a picture.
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
  return describeRequest(withoutCredentials(JSON.parse(variables)) as object);
}

function describeCall({ request }: ResourceEvent): Attributes {
  const call = reportableCall(request?.requestStringifyData, request?.responseText || undefined);
  const response = Array.isArray(call.result) ? call.result : [call.result];
  return { api_response_parse: response, ...describeRequest(call.request) };
}
