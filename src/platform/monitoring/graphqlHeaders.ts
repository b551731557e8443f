import {
  DATADOG_GRAPH_QL_OPERATION_NAME_HEADER,
  DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER,
  DATADOG_GRAPH_QL_VARIABLES_HEADER,
} from "@datadog/mobile-react-native";

export interface GraphqlOperation {
  type: string;
  name: string | undefined;
  variables: unknown;
}

/** The SDK watches every request, takes these headers off it and records them with the request's resource. */
export function graphqlHeaders({ type, name, variables }: GraphqlOperation): Record<string, string> {
  return {
    [DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER]: type,
    ...(name && { [DATADOG_GRAPH_QL_OPERATION_NAME_HEADER]: name }),
    [DATADOG_GRAPH_QL_VARIABLES_HEADER]: JSON.stringify(variables),
  };
}
