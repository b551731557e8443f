import { getApp } from "@react-native-firebase/app";
import { type DataSnapshot, get, getDatabase, onChildChanged, onValue, ref } from "@react-native-firebase/database";
import { appConfig } from "@/config/appConfig";
import type { Realtime } from "./types";

const at = (path: string) => ref(getDatabase(getApp(), appConfig.FIREBASE.URL), path);
const read = (snapshot: DataSnapshot): unknown => snapshot.val() ?? undefined;

const realtime: Realtime = {
  readRealtimeValue: async (path) => read(await get(at(path))),
  onRealtimeValue: (path, handler) => onValue(at(path), (snapshot) => handler(read(snapshot))),
  onRealtimeChildChanged: (path, handler) =>
    onChildChanged(at(path), (snapshot) => handler(read(snapshot), snapshot.key ?? "")),
};

export const { readRealtimeValue, onRealtimeValue, onRealtimeChildChanged } = realtime;
