/*
 * Holds the source data of the catalogue: an ordered table of brands, each with its product lines.
 * `seedCatalogue` walks it once and turns each brand into a designer, each line into a lineup and
 * each size into a product with a price. Position matters at both levels. A brand's index is its
 * rank, which sets its follower count, its square banner and whether it is a main brand; a brand's
 * first line decides which kind of piece its banners show.
 */
import type { Kind } from "../kinds";

/** A product line: name, kind, usual price in units of 10,000 won, and sizes if there are several. */
type Line = readonly [name: string, kind: Kind, price: number, sizes?: readonly string[]];

/**
 * Inserting, removing or moving a brand changes more than its own entry. Every brand behind it
 * gets another rank, and the serial ids of the lineups and products behind it shift too, because
 * they count up across all brands. For example, the first brand has 13 lines with 22 sizes in all,
 * so the second brand's lineups start at number 14 and its products at number 23. A brand appended
 * at the end leaves the earlier ids as they are.
 */
export interface Brand {
  /**
   * Must be unique in the table. It becomes the designer's id, which lineups and products store as
   * `designerId`, and it is the stem of the gallery ids of the brand's pictures, with `_ICON`,
   * `_BANNER` or `_SQUARE` after it.
   */
  id: string;
  /**
   * Also the key for the handwritten description, so a brand renamed only here falls back to the
   * generic sentence without an error. The name tag is derived from it: each run of characters
   * other than ASCII letters and digits becomes one underscore, then all is put in upper case.
   * "TIFFANY & CO." gives "TIFFANY_CO_" and "TOD'S" gives "TOD_S". Accented letters would become
   * underscores as well, so write names without accents.
   */
  name: string;
  /**
   * The Korean name. The generic description puts it directly before the particle 의, which has the
   * same form after a vowel and a consonant, so any name fits the sentence.
   */
  localizedName: string;
  /**
   * The order counts. The first line's kind is shown on the brand's long and square banners, and
   * the generic description names the first two lines. Leave `sizes` out for a line with a single
   * size: it then yields one product without a size in its name. An empty list would not do the
   * same, since it yields a lineup without products. The price belongs to the first size listed,
   * and each later size costs 12 % of it more, so list sizes from the cheapest up.
   */
  lines: readonly Line[];
}

/**
 * Shared by several lines, so an edit here changes all of them, and one more size would add a
 * product to each and shift the product ids that follow. The order sets the prices: a line at 248
 * costs 2,480,000 won in the first size, 2,777,600 in the second and 3,075,200 in the third. `as
 * const` makes the list a readonly tuple, which `Line` accepts because its sizes are readonly.
 */
const SMALL_TO_LARGE = ["스몰", "미디움", "라지"] as const;
/**
 * Starts one size lower than the list above, so the same word stands at another step: 스몰 is the
 * base price there, but 12 % above it here. When a line switches between the two lists, its price
 * must be set anew for the new first size. A line at 520 costs 5,200,000, 5,824,000 and 6,448,000
 * won.
 */
const MINI_TO_MEDIUM = ["미니", "스몰", "미디움"] as const;

/** The best known first, because the first ones become the main brands. */
export const brands: readonly Brand[] = [
  {
    id: "DGCHANEL0001",
    name: "CHANEL",
    localizedName: "샤넬",
    lines: [
      ["클래식 플랩백", "SHOULDER", 1180, SMALL_TO_LARGE],
      ["보이백", "SHOULDER", 640, SMALL_TO_LARGE],
      ["2.55", "SHOULDER", 820, ["미니", "미디움", "라지"]],
      ["WOC", "CROSS", 410],
      ["가브리엘 호보백", "SHOULDER", 430, ["스몰", "미디움"]],
      ["도빌 토트백", "TOTE", 560, ["미디움", "라지"]],
      ["클래식 지갑", "SHORT_WALLET", 118],
      ["클래식 장지갑", "LONG_WALLET", 132],
      ["클래식 카드지갑", "CARD_WALLET", 74],
      ["에스파드리유", "FLAT", 72],
      ["슬링백", "HEELS", 108],
      ["코코크러쉬 링", "RING", 240],
      ["J12", "WRIST_WATCH", 690, ["33mm", "38mm"]],
    ],
  },
  {
    id: "DGHERMES0001",
    name: "HERMES",
    localizedName: "에르메스",
    lines: [
      ["버킨", "TOTE", 2350, ["25", "30", "35"]],
      ["켈리", "TOTE", 2180, ["25", "28", "32"]],
      ["에블린", "CROSS", 480, ["16", "29"]],
      ["피코탄 락", "TOTE", 520, ["18", "22"]],
      ["가든파티", "TOTE", 460, ["30", "36"]],
      ["베안", "SHORT_WALLET", 245],
      ["오란 샌들", "SANDAL", 86],
      ["바운싱 스니커즈", "SNEAKERS", 112],
      ["까레 스카프", "SCARF", 48, ["70", "90"]],
      ["로데오 참", "CHARM", 62],
    ],
  },
  {
    id: "DGLOUISVUI01",
    name: "LOUIS VUITTON",
    localizedName: "루이비통",
    lines: [
      ["네버풀", "TOTE", 178, ["PM", "MM", "GM"]],
      ["스피디 반둘리에", "TOTE", 172, ["20", "25", "30"]],
      ["알마", "TOTE", 168, ["BB", "PM"]],
      ["포쉐트 메티스", "CROSS", 268],
      ["키폴 반둘리에", "LUGGAGE", 245, ["45", "50", "55"]],
      ["크리스토퍼 백팩", "BACKPACK", 310],
      ["지피 월릿", "LONG_WALLET", 74],
      ["포켓 오거나이저", "CARD_WALLET", 42],
      ["트레이너 스니커즈", "SNEAKERS", 128],
      ["땅부르", "WRIST_WATCH", 330],
    ],
  },
  {
    id: "DGDIOR000001",
    name: "DIOR",
    localizedName: "디올",
    lines: [
      ["레이디백", "TOTE", 520, MINI_TO_MEDIUM],
      ["북토트", "TOTE", 310, ["스몰", "미디움", "라지"]],
      ["새들백", "SHOULDER", 340],
      ["몽테인 30", "SHOULDER", 365],
      ["자디올 슬링백", "HEELS", 82],
      ["B23 하이탑", "SNEAKERS", 88],
      ["밋차 스카프", "SCARF", 24],
      ["트라이벌 이어링", "EARRING", 38],
    ],
  },
  {
    id: "DGGUCCI00001",
    name: "GUCCI",
    localizedName: "구찌",
    lines: [
      ["재키 1961", "SHOULDER", 238, ["미니", "스몰"]],
      ["GG 마몽", "SHOULDER", 142, MINI_TO_MEDIUM],
      ["홀스빗 1955", "CROSS", 196],
      ["디오니서스", "SHOULDER", 158],
      ["홀스빗 로퍼", "LOAFER", 68],
      ["에이스 스니커즈", "SNEAKERS", 39],
      ["GG 카드지갑", "CARD_WALLET", 26],
      ["GG 캔버스 캡", "CAP", 31],
    ],
  },
  {
    id: "DGPRADA00001",
    name: "PRADA",
    localizedName: "프라다",
    lines: [
      ["갤러리아", "TOTE", 248, SMALL_TO_LARGE],
      ["리에디션 2005", "SHOULDER", 172],
      ["클레오", "SHOULDER", 198],
      ["나일론 백팩", "BACKPACK", 154],
      ["사피아노 반지갑", "SHORT_WALLET", 38],
      ["모노리스 부츠", "BOOTS", 118],
      ["초콜릿 로퍼", "LOAFER", 84],
      ["리나일론 버킷햇", "CAP", 46],
    ],
  },
  {
    id: "DGBOTTEGA001",
    name: "BOTTEGA VENETA",
    localizedName: "보테가베네타",
    lines: [
      ["카세트백", "CROSS", 228],
      ["조디백", "TOTE", 262, ["미니", "스몰", "틴"]],
      ["아르코 토트백", "TOTE", 275, ["스몰", "미디움"]],
      ["파우치", "CLUTCH", 184],
      ["인트레치아토 카드지갑", "CARD_WALLET", 28],
      ["퍼들 부츠", "BOOTS", 52],
      ["드롭 이어링", "EARRING", 62],
    ],
  },
  {
    id: "DGCELINE0001",
    name: "CELINE",
    localizedName: "셀린느",
    lines: [
      ["트리오페 숄더백", "SHOULDER", 286, ["틴", "미디움"]],
      ["러기지백", "TOTE", 168, ["나노", "마이크로"]],
      ["벨트백", "TOTE", 182, ["나노", "미니"]],
      ["아바백", "SHOULDER", 152],
      ["트리오페 선글라스", "SUNGLASSES", 32],
      ["루즈 티셔츠", "T_SHIRT", 42],
    ],
  },
  {
    id: "DGSAINTLAU01",
    name: "SAINT LAURENT",
    localizedName: "생로랑",
    lines: [
      ["루루백", "SHOULDER", 186, ["토이", "스몰", "미디움"]],
      ["케이트 체인백", "CROSS", 142],
      ["르 5 아 7", "SHOULDER", 168],
      ["카산드라 카드지갑", "CARD_WALLET", 27],
      ["오피움 펌프스", "HEELS", 78],
      ["와이어트 부츠", "BOOTS", 92],
    ],
  },
  {
    id: "DGFENDI00001",
    name: "FENDI",
    localizedName: "펜디",
    lines: [
      ["바게트", "SHOULDER", 248, ["미니", "미디움"]],
      ["피카부", "TOTE", 342, ["미니", "스몰"]],
      ["바이더웨이", "TOTE", 128],
      ["몬스터 참", "CHARM", 34],
      ["FF 스카프", "SCARF", 28],
    ],
  },
  {
    id: "DGBURBERRY01",
    name: "BURBERRY",
    localizedName: "버버리",
    lines: [
      ["켄싱턴 트렌치코트", "COAT", 138],
      ["첼시 트렌치코트", "COAT", 129],
      ["TB백", "CROSS", 118],
      ["체크 캐시미어 머플러", "SCARF", 34],
      ["체크 카라 티셔츠", "T_SHIRT", 24],
    ],
  },
  {
    id: "DGMONCLER001",
    name: "MONCLER",
    localizedName: "몽클레르",
    lines: [
      ["클로에", "COAT", 142],
      ["마야 재킷", "COAT", 126],
      ["에르미뉴", "COAT", 158],
      ["트리코 가디건", "KNIT", 68],
      ["로고 볼캡", "CAP", 22],
    ],
  },
  {
    id: "DGMAXMARA001",
    name: "MAX MARA",
    localizedName: "막스마라",
    lines: [
      ["마담", "COAT", 238],
      ["마누엘라", "COAT", 246],
      ["테디베어 코트", "COAT", 262],
      ["릴리아 캐시미어 니트", "KNIT", 46],
    ],
  },
  {
    id: "DGBALENCIA01",
    name: "BALENCIAGA",
    localizedName: "발렌시아가",
    lines: [
      ["아워글래스", "TOTE", 156, ["XS", "스몰"]],
      ["르 카골", "SHOULDER", 172],
      ["네오 클래식 시티", "TOTE", 98],
      ["트리플S", "SNEAKERS", 58],
      ["스피드 러너", "SNEAKERS", 42],
      ["캠페인 로고 후드", "KNIT", 54],
    ],
  },
  {
    id: "DGLOEWE00001",
    name: "LOEWE",
    localizedName: "로에베",
    lines: [
      ["퍼즐백", "CROSS", 238, ["미니", "스몰", "미디움"]],
      ["해먹백", "TOTE", 196],
      ["바스켓백", "TOTE", 52, ["스몰", "미디움"]],
      ["아나그램 청바지", "PANTS", 58],
      ["엘리펀트 참", "CHARM", 32],
    ],
  },
  {
    id: "DGMIUMIU0001",
    name: "MIU MIU",
    localizedName: "미우미우",
    lines: [
      ["완더백", "SHOULDER", 188],
      ["마테라쎄 숄더백", "SHOULDER", 172],
      ["발레리나 플랫", "FLAT", 94],
      ["로고 미니 원피스", "DRESS", 118],
    ],
  },
  {
    id: "DGVALENTIN01",
    name: "VALENTINO GARAVANI",
    localizedName: "발렌티노",
    lines: [
      ["락스터드 펌프스", "HEELS", 62],
      ["로코백", "SHOULDER", 152],
      ["락스터드 스파이크백", "CROSS", 118],
      ["크레이프 쿠튀르 원피스", "DRESS", 168],
    ],
  },
  {
    id: "DGGIVENCHY01",
    name: "GIVENCHY",
    localizedName: "지방시",
    lines: [
      ["안티고나", "TOTE", 108, ["미니", "스몰", "미디움"]],
      ["컷아웃백", "SHOULDER", 112],
      ["샤크락 부츠", "BOOTS", 126],
    ],
  },
  {
    id: "DGROLEX00001",
    name: "ROLEX",
    localizedName: "롤렉스",
    lines: [
      ["데이저스트", "WRIST_WATCH", 1180, ["31", "36", "41"]],
      ["서브마리너", "WRIST_WATCH", 1680],
      ["오이스터 퍼페츄얼", "WRIST_WATCH", 920, ["36", "41"]],
    ],
  },
  {
    id: "DGCARTIER001",
    name: "CARTIER",
    localizedName: "까르띠에",
    lines: [
      ["탱크 머스트", "WRIST_WATCH", 348, ["스몰", "라지"]],
      ["산토스", "WRIST_WATCH", 780],
      ["러브링", "RING", 178],
      ["트리니티 링", "RING", 142],
      ["다무르 목걸이", "NECKLACE", 118],
    ],
  },
  {
    id: "DGTIFFANY001",
    name: "TIFFANY & CO.",
    localizedName: "티파니앤코",
    lines: [
      ["T 와이어 링", "RING", 112],
      ["하드웨어 목걸이", "NECKLACE", 158],
      ["바이더야드 이어링", "EARRING", 92],
    ],
  },
  {
    id: "DGVANCLEEF01",
    name: "VAN CLEEF & ARPELS",
    localizedName: "반클리프앤아펠",
    lines: [
      ["빈티지 알함브라 목걸이", "NECKLACE", 372],
      ["스위트 알함브라 이어링", "EARRING", 318],
      ["뻬를리 링", "RING", 226],
    ],
  },
  {
    id: "DGBVLGARI001",
    name: "BVLGARI",
    localizedName: "불가리",
    lines: [
      ["비제로원 링", "RING", 162],
      ["디바스 드림 목걸이", "NECKLACE", 214],
      ["세르펜티 포에버", "CROSS", 248],
    ],
  },
  {
    id: "DGOMEGA00001",
    name: "OMEGA",
    localizedName: "오메가",
    lines: [
      ["스피드마스터", "WRIST_WATCH", 620],
      ["씨마스터", "WRIST_WATCH", 480, ["36mm", "42mm"]],
    ],
  },
  {
    id: "DGGOYARD0001",
    name: "GOYARD",
    localizedName: "고야드",
    lines: [
      ["생루이", "TOTE", 192, ["PM", "GM"]],
      ["앙주", "TOTE", 324],
      ["생쉴피스 카드지갑", "CARD_WALLET", 62],
    ],
  },
  {
    id: "DGCHLOE00001",
    name: "CHLOE",
    localizedName: "끌로에",
    lines: [
      ["우디 토트백", "TOTE", 98, SMALL_TO_LARGE],
      ["테스백", "CROSS", 88],
      ["우디 슬라이드", "SANDAL", 34],
    ],
  },
  {
    id: "DGALEXANMC01",
    name: "ALEXANDER McQUEEN",
    localizedName: "알렉산더맥퀸",
    lines: [
      ["오버솔 스니커즈", "SNEAKERS", 38],
      ["스컬 클러치", "CLUTCH", 98],
      ["스컬 스카프", "SCARF", 22],
    ],
  },
  {
    id: "DGMAISONMA01",
    name: "MAISON MARGIELA",
    localizedName: "메종마르지엘라",
    lines: [
      ["5AC", "TOTE", 142, ["마이크로", "미니", "스몰"]],
      ["타비 부츠", "BOOTS", 82],
      ["타비 발레리나", "FLAT", 58],
      ["레플리카 스니커즈", "SNEAKERS", 36],
    ],
  },
  {
    id: "DGSTELLAMC01",
    name: "STELLA McCARTNEY",
    localizedName: "스텔라맥카트니",
    lines: [
      ["팔라벨라", "TOTE", 54, ["미니", "미디움"]],
      ["엘리스 로퍼", "LOAFER", 46],
    ],
  },
  {
    id: "DGJIMMYCHO01",
    name: "JIMMY CHOO",
    localizedName: "지미추",
    lines: [
      ["로미 펌프스", "HEELS", 42],
      ["본본 버킷백", "CLUTCH", 88],
      ["아벨 힐", "HEELS", 38],
    ],
  },
  {
    id: "DGMANOLOBL01",
    name: "MANOLO BLAHNIK",
    localizedName: "마놀로블라닉",
    lines: [
      ["한기시 펌프스", "HEELS", 78],
      ["메이세일 뮬", "SANDAL", 54],
    ],
  },
  {
    id: "DGROGERVIV01",
    name: "ROGER VIVIER",
    localizedName: "로저비비에",
    lines: [
      ["벨 비비에 플랫", "FLAT", 62],
      ["비브 런 스니커즈", "SNEAKERS", 72],
    ],
  },
  {
    id: "DGTODS000001",
    name: "TOD'S",
    localizedName: "토즈",
    lines: [
      ["고미노 드라이빙슈즈", "LOAFER", 34],
      ["디백 토트", "TOTE", 84],
    ],
  },
  {
    id: "DGMULBERRY01",
    name: "MULBERRY",
    localizedName: "멀버리",
    lines: [
      ["베이스워터", "TOTE", 78, ["미니", "스몰"]],
      ["릴리", "CROSS", 62],
      ["알렉사", "BRIEFCASE", 74],
    ],
  },
  {
    id: "DGTOMBROWN01",
    name: "THOM BROWNE",
    localizedName: "톰브라운",
    lines: [
      ["4바 가디건", "KNIT", 98],
      ["4바 맨투맨", "KNIT", 62],
      ["롱윙 브로그", "LOAFER", 72],
      ["트위드 코트", "COAT", 184],
    ],
  },
  {
    id: "DGAMIPARIS01",
    name: "AMI",
    localizedName: "아미",
    lines: [
      ["하트 로고 니트", "KNIT", 26],
      ["하트 로고 티셔츠", "T_SHIRT", 11],
    ],
  },
  {
    id: "DGACNESTUD01",
    name: "ACNE STUDIOS",
    localizedName: "아크네스튜디오",
    lines: [
      ["캐나다 머플러", "SCARF", 18],
      ["무수비백", "SHOULDER", 72, ["마이크로", "미니"]],
      ["1996 데님", "PANTS", 24],
    ],
  },
  {
    id: "DGLEMAIRE001",
    name: "LEMAIRE",
    localizedName: "르메르",
    lines: [
      ["크루아상백", "SHOULDER", 88, ["스몰", "미디움"]],
      ["트위스트 팬츠", "PANTS", 36],
    ],
  },
  {
    id: "DGMONTBLAN01",
    name: "MONTBLANC",
    localizedName: "몽블랑",
    lines: [
      ["마이스터스튁 반지갑", "SHORT_WALLET", 24],
      ["사토리얼 브리프케이스", "BRIEFCASE", 78],
      ["1858", "WRIST_WATCH", 268],
    ],
  },
  {
    id: "DGRIMOWA0001",
    name: "RIMOWA",
    localizedName: "리모와",
    lines: [
      ["오리지널 캐빈", "LUGGAGE", 108, ["S", "M"]],
      ["클래식 트렁크", "LUGGAGE", 142],
      ["에센셜 체크인", "LUGGAGE", 76, ["M", "L"]],
    ],
  },
  {
    id: "DGCOACH00001",
    name: "COACH",
    localizedName: "코치",
    lines: [
      ["태비 숄더백", "SHOULDER", 38, ["20", "26"]],
      ["윌로우 토트백", "TOTE", 32],
      ["로건 백팩", "BACKPACK", 36],
    ],
  },
  {
    id: "DGGENTLEMO01",
    name: "GENTLE MONSTER",
    localizedName: "젠틀몬스터",
    lines: [
      ["릴리트 선글라스", "SUNGLASSES", 17],
      ["마스 안경", "SUNGLASSES", 16],
    ],
  },
];
