/*
 * Draws a bare image list in the browser, the baseline against which the bench compares scrolling
 * in the app. After the first render, `Pictures` fetches the items once, and `addressOf` turns
 * each into a relative address, so requests go to whichever server delivered the page.
 */
import { useEffect, useState } from "react";
import { AppRegistry, Dimensions, FlatList, Image } from "react-native";

/** The images of the newest items in two columns, in the simplest list of the platform. */

const WIDTH = (Dimensions.get("window").width - 20) / 2;
/**
 * A window 390 wide gives pictures of 185 by 222.
 */
const size = { width: WIDTH, height: WIDTH * 1.2, margin: 2 };

interface Item {
  id: string;
  image: { origin: { source: string } };
}

type AnyItem = Omit<Item, "image"> & Partial<Item>;
/**
 * Narrows the type, so `addressOf` can read `image` unchecked.
 */
const hasImage = (item: AnyItem): item is Item => item.image !== undefined;

async function fetchItems(): Promise<Item[]> {
  const params = { limit: { value: 1000 }, orderType: "CREATED_AT", orderDesc: true };
  const body = JSON.stringify({ requests: [{ discoverySearchItems: { params } }] });
  const answer = await fetch("/gateway/GatewayBatch", { method: "POST", body });
  const items: AnyItem[] = (await answer.json()).results[0].discoverySearchItems.result.items;
  return items.filter(hasImage);
}

function addressOf({ image }: Item) {
  // Keeps only the file name: "a/b/c.jpg" becomes "c.jpg".
  const file = image.origin.source.split("/").at(-1);
  return `/resize/media/ITEM/images/${file}?w=600&h=600&q=100&f=webp`;
}

function Pictures() {
  const [items, setItems] = useState<Item[]>([]);
  // `void` discards the promise, because React expects an effect to return nothing or a cleanup
  // function.
  useEffect(() => void fetchItems().then(setItems), []);
  return (
    <FlatList
      data={items}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Image source={{ uri: addressOf(item) }} style={size} />}
    />
  );
}

AppRegistry.registerComponent("pictures", () => Pictures);
AppRegistry.runApplication("pictures", { rootTag: document.getElementById("root") });
