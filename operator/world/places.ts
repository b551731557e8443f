/**
 * Holds a fixed list of Korean places with their postal code, road address, lot address, building
 * and English address. The rows are written as short tuples and turned into complete objects once,
 * when the module loads.
 */
export interface Place {
  zonecode: string;
  sido: string;
  road: string;
  lot: string;
  building: string;
  english: string;
}

/**
 * The order of the columns must match the destructuring below. The region is written once per row
 * and put before both Korean addresses, so rows must not repeat it there. Postal codes are strings
 * because a number would lose the leading zero.
 */
export const places: Place[] = [
  ["06035", "서울", "강남구 가로수길 43", "강남구 신사동 535-12", "", "43, Garosu-gil, Gangnam-gu"],
  ["06018", "서울", "강남구 압구정로 343", "강남구 압구정동 429", "백화점", "343, Apgujeong-ro, Gangnam-gu"],
  ["06164", "서울", "강남구 영동대로 513", "강남구 삼성동 159", "전시장", "513, Yeongdong-daero, Gangnam-gu"],
  ["04778", "서울", "성동구 서울숲길 17", "성동구 성수동1가 668-25", "", "17, Seoulsup-gil, Seongdong-gu"],
  ["04347", "서울", "용산구 이태원로 243", "용산구 한남동 737-37", "", "243, Itaewon-ro, Yongsan-gu"],
  ["03045", "서울", "종로구 사직로 161", "종로구 세종로 1-91", "궁", "161, Sajik-ro, Jongno-gu"],
  ["04524", "서울", "중구 세종대로 110", "중구 태평로1가 31", "시청", "110, Sejong-daero, Jung-gu"],
  ["07326", "서울", "영등포구 국제금융로 10", "영등포구 여의도동 23", "", "10, Gukjegeumyung-ro, Yeongdeungpo-gu"],
  [
    "13494",
    "경기",
    "성남시 분당구 판교역로 166",
    "성남시 분당구 백현동 532",
    "",
    "166, Pangyoyeok-ro, Bundang-gu, Seongnam-si",
  ],
  ["48060", "부산", "해운대구 센텀남대로 35", "해운대구 우동 1495", "백화점", "35, Centumnam-daero, Haeundae-gu"],
  ["61947", "광주", "서구 내방로 111", "서구 치평동 1200", "시청", "111, Naebang-ro, Seo-gu"],
  ["63122", "제주특별자치도", "제주시 문연로 6", "제주시 연동 312-1", "도청", "6, Munyeon-ro, Jeju-si"],
].map(([zonecode = "", sido = "", road = "", lot = "", building = "", english = ""]) => ({
  zonecode,
  sido,
  road: `${sido} ${road}`,
  lot: `${sido} ${lot}`,
  building,
  english: `${english}, Republic of Korea`,
}));
