/*
 * Holds the words of the garden's panels, each as a row of three: simplified Chinese, traditional
 * Chinese, English. The rows are plain data, and picking one of the three is left to whoever reads
 * them. `satisfies` checks the shape of each table while keeping its exact keys, so a misspelt key
 * is a type error where it is used. The tables for flowers and catches are tied to the ids in the
 * garden's state, while the general texts stand by themselves.
 */
import type { TextRow, Texts } from '@/core/state/language';
import type { CatchId, FlowerId } from './state';

/**
 * Some rows repeat rules that are set elsewhere, and no type links them: `flowerRule` speaks of
 * three days, as in `BLOOM_WATERINGS`, and `wishLimit` of twelve wishes, as in `MAX_WISHES`.
 * Change them together, in all three languages. A key that looks like a `GardenStatus` need not be
 * its message: `watered` says that today's watering is already done, which is the status
 * `already_watered`, while `wateredNote` answers a new watering. Likewise `bloomed` describes a
 * flower in bloom, and `bloomNote` the moment it opens.
 */
export const texts = {
  title: ['我的家园', '我的家園', 'My garden'],
  beijing: ['北京', '北京', 'Beijing'],
  close: ['收起家园', '收起家園', 'Close my garden'],
  closePanel: ['收起', '收起', 'Close'],
  music: ['给小院放首曲子', '給小院放首曲子', 'A little music for the garden'],
  chooseMusic: ['选曲', '選曲', 'Choose'],
  more: ['家园小事', '家園小事', 'Garden settings'],
  mapTravel: ['去逛逛', '去逛逛', 'Explore the map'],
  flowers: ['种种花', '種種花', 'Grow flowers'],
  fishing: ['钓钓鱼', '釣釣魚', 'Go fishing'],
  wishes: ['祈祈福', '祈祈福', 'Make a wish'],
  mapHint: [
    '点花田种花，去池塘钓鱼，在樱花树下留个心愿。',
    '點花田種花，去池塘釣魚，在櫻花樹下留個心願。',
    'Tap the garden to grow flowers, the pond to fish, or the blossoms to leave a wish.',
  ],
  takeAWalk: ['家园里的老地方', '家園裡的老地方', 'Places in your hometown'],
  room: ['小屋', '小屋', 'My room'],
  pet: ['狗窝', '狗窩', 'My dog'],
  shop: ['商店', '商店', 'Shop'],
  theatre: ['剧场', '劇場', 'Theatre'],
  temple: ['寺庙', '寺廟', 'Temple'],
  loading: ['正在打开你的小院…', '正在打開你的小院…', 'Opening your garden…'],
  loadError: [
    '家园暂时没能打开，你的记录没有被改动。',
    '家園暫時沒能打開，你的記錄沒有被改動。',
    'Your garden could not be opened. Your records have not been changed.',
  ],
  retry: ['再试一次', '再試一次', 'Try again'],
  saveError: [
    '这次没能保存，请再试一次。',
    '這次沒能儲存，請再試一次。',
    'This change could not be saved. Please try again.',
  ],
  flowerTitle: ['照料一朵花', '照料一朵花', 'Tend a flower'],
  plot: ['花圃', '花圃', 'Flower bed'],
  emptyPlot: ['空地', '空地', 'Empty bed'],
  choosePlot: ['点一块地，种下喜欢的花', '點一塊地，種下喜歡的花', 'Tap a bed to plant a flower'],
  flowerRule: [
    '浇水的日子攒够三天，花就会开。不用连续来，也不会枯萎。',
    '澆水的日子攢夠三天，花就會開。不用連續來，也不會枯萎。',
    'Water on three different days to see it bloom. No streaks, and your flowers never wither.',
  ],
  chooseFlower: ['想在这里种什么？', '想在這裡種什麼？', 'What would you like to grow?'],
  plant: ['种在这里', '種在這裡', 'Plant here'],
  water: ['浇一点水', '澆一點水', 'Give it some water'],
  watered: ['今天已经浇过水了', '今天已經澆過水了', 'Watered for today'],
  bloomed: [
    '花已经开了，慢慢欣赏吧',
    '花已經開了，慢慢欣賞吧',
    'In bloom. Take your time to enjoy it.',
  ],
  replace: ['换种一朵花', '換種一朵花', 'Plant something else'],
  replaceTitle: ['给这块花圃换一朵花？', '給這塊花圃換一朵花？', 'Replace this flower?'],
  replaceNote: [
    '这株花会被替换，新花从种子重新开始。',
    '這株花會被替換，新花從種子重新開始。',
    'The current flower will be replaced. The new one starts as a seed.',
  ],
  confirmReplace: ['换种', '換種', 'Replace'],
  cancel: ['取消', '取消', 'Cancel'],
  plantedNote: [
    '种下了。现在就可以浇一点水。',
    '種下了。現在就可以澆一點水。',
    'Planted. You can give it some water now.',
  ],
  wateredNote: [
    '今天的照料收到了。花会慢慢长大。',
    '今天的照料收到了。花會慢慢長大。',
    'A little care today. Your flower is growing.',
  ],
  bloomNote: [
    '你的花开了，留在院子里陪你。',
    '你的花開了，留在院子裡陪你。',
    'Your flower has bloomed. It is here to stay.',
  ],
  fishingTitle: ['在水边坐一会儿', '在水邊坐一會兒', 'Sit beside the pond'],
  fishingIntro: [
    '抛下鱼线，等一小会儿。浮漂动了，再收竿看看。',
    '拋下魚線，等一小會兒。浮漂動了，再收竿看看。',
    'Cast your line and wait a moment. When the float moves, reel it in.',
  ],
  cast: ['抛下鱼线', '拋下魚線', 'Cast a line'],
  waiting: [
    '水面静静的，再等一小会儿…',
    '水面靜靜的，再等一小會兒…',
    'The water is quiet. Give it a moment…',
  ],
  ready: ['浮漂动了，来看看吧。', '浮漂動了，來看看吧。', 'The float moved. Take a look.'],
  reel: ['收竿看看', '收竿看看', 'Reel it in'],
  fishNote: [
    '相遇记下了。把它放回水里，让它继续自在游。',
    '相遇記下了。把牠放回水裡，讓牠繼續自在游。',
    'A little encounter to remember. Let it swim freely again.',
  ],
  leafNote: [
    '原来是一片落叶。没关系，水边的这一会儿也很好。',
    '原來是一片落葉。沒關係，水邊的這一會兒也很好。',
    'Just a fallen leaf. A quiet moment by the water is lovely too.',
  ],
  release: ['放回池塘', '放回池塘', 'Let it swim away'],
  fishAgain: ['再坐一会儿', '再坐一會兒', 'Stay a little longer'],
  encounters: ['池塘见闻', '池塘見聞', 'Pond encounters'],
  noEncounters: [
    '这里会记下你在池塘边遇见的小生灵。',
    '這裡會記下你在池塘邊遇見的小生靈。',
    'The little things you meet by the pond will appear here.',
  ],
  wishesTitle: ['把惦记，挂在树上', '把惦記，掛在樹上', 'Leave a wish in the branches'],
  wishesIntro: [
    '给自己、家人，或一个还在路上的愿望。',
    '給自己、家人，或一個還在路上的願望。',
    'For yourself, someone you love, or a hope still on its way.',
  ],
  wishPlaceholder: ['愿…', '願…', 'I hope…'],
  hangWish: ['挂上心愿', '掛上心願', 'Hang my wish'],
  wishSaved: [
    '心愿留在这里，愿你心里多一分安宁。',
    '心願留在這裡，願你心裡多一分安寧。',
    'Your wish is here. May this little moment bring you peace.',
  ],
  wishLimit: [
    '已经挂了十二个心愿。可以先收起一个旧心愿。',
    '已經掛了十二個心願。可以先收起一個舊心願。',
    'All twelve spaces are filled. Remove an earlier wish to make room.',
  ],
  myWishes: ['留在这里的心愿', '留在這裡的心願', 'Your wishes'],
  noWishes: [
    '树上还有空位，留一句你想说的话吧。',
    '樹上還有空位，留一句你想說的話吧。',
    'There is room in the branches for a few words.',
  ],
  removeWish: ['收起这个心愿', '收起這個心願', 'Remove this wish'],
  removeWishNote: [
    '收起后，这句话会从本机的家园记录中移除。',
    '收起後，這句話會從本機的家園記錄中移除。',
    'This wish will be removed from the garden on this device.',
  ],
  remove: ['收起', '收起', 'Remove'],
  removed: ['心愿已经收起。', '心願已經收起。', 'The wish has been removed.'],
  musicPickerTitle: ['让音乐陪你坐坐', '讓音樂陪你坐坐', 'Music for this moment'],
  musicPickerNote: [
    '来自工作室曲库，按你的心意选一首。',
    '來自工作室曲庫，按你的心意選一首。',
    'Pick a piece from the studio’s music library.',
  ],
  search: ['搜索曲名或创作者', '搜尋曲名或創作者', 'Search music or creators'],
  play: ['播放', '播放', 'Play'],
  trial: ['试听', '試聽', 'Preview'],
  libraryMore: [
    '想找别的作品，可以搜索曲名或创作者。',
    '想找別的作品，可以搜尋曲名或創作者。',
    'Search a title or creator to find more music.',
  ],
  noMusic: [
    '没有找到这首曲子，换个词试试。',
    '沒有找到這首曲子，換個詞試試。',
    'No matches. Try another word.',
  ],
  networkError: [
    '曲库暂时没连上，稍后再试试。',
    '曲庫暫時沒連上，稍後再試試。',
    'The music library is unavailable. Please try again.',
  ],
  playbackError: [
    '这首曲子暂时没能播放，请再试一次。',
    '這首曲子暫時沒能播放，請再試一次。',
    'This piece could not be played. Please try again.',
  ],
  vipTitle: ['这首作品需要会员', '這首作品需要會員', 'Membership required'],
  vipNote: [
    '可以看看会员权益，或选择其他作品陪你。',
    '可以看看會員權益，或選擇其他作品陪你。',
    'See membership options, or choose another piece.',
  ],
  membership: ['查看会员', '查看會員', 'Membership'],
  later: ['再看看', '再看看', 'Not now'],
  nameLabel: ['给小院起个名字', '給小院起個名字', 'Name your garden'],
  defaultName: ['我的小院', '我的小院', 'My little garden'],
  saveName: ['保存名字', '儲存名字', 'Save name'],
  nameSaved: ['小院有了自己的名字。', '小院有了自己的名字。', 'Your garden has a name of its own.'],
  localNote: [
    '花朵、池塘见闻和心愿保存在这台设备上，不会公开；不同账号分别记录，暂不跨设备同步。',
    '花朵、池塘見聞和心願儲存在這台裝置上，不會公開；不同帳號分別記錄，暫不跨裝置同步。',
    'Flowers, pond encounters and wishes stay private on this device. Each account has its own garden; records do not sync between devices.',
  ],
} satisfies Texts;

/**
 * The keys must be exactly the ids in `FLOWER_IDS`: a flower added there without a row here fails
 * type checking, and so does a row for an unknown flower. The ids are also what is kept in stored
 * gardens, so a flower can get another name here freely, but a changed id would empty the plots
 * where it grows.
 */
export const flowerNames = {
  daisy: ['小雏菊', '小雛菊', 'Daisy'],
  cosmos: ['波斯菊', '波斯菊', 'Cosmos'],
  sunflower: ['向日葵', '向日葵', 'Sunflower'],
} satisfies Record<FlowerId, TextRow>;

/**
 * One short line about each flower, under the same keys as `flowerNames`, so a single flower id
 * finds both. A new flower needs a row in each of the two tables.
 */
export const flowerNotes = {
  daisy: ['朴素的小欢喜', '樸素的小歡喜', 'A simple little joy'],
  cosmos: ['轻轻的一抹粉', '輕輕的一抹粉', 'A gentle touch of pink'],
  sunflower: ['朝着有光的地方', '朝著有光的地方', 'Turn toward the light'],
} satisfies Record<FlowerId, TextRow>;

/**
 * The leaf stands among the fish because `recordCatch` treats it like them: it gets a record of
 * its own and adds to `catchCount`. Only the words tell them apart, with `leafNote` for the leaf
 * and `fishNote` for the others. Unlike the flowers' names, these rows carry their own article or
 * measure word, as in "A koi", so a sentence built around one must not add another.
 */
export const catchNames = {
  crucian: ['一尾鲫鱼', '一尾鯽魚', 'A little carp'],
  koi: ['一尾锦鲤', '一尾錦鯉', 'A koi'],
  minnow: ['一尾小鱼', '一尾小魚', 'A minnow'],
  leaf: ['一片落叶', '一片落葉', 'A fallen leaf'],
} satisfies Record<CatchId, TextRow>;

/** Names of the stages in which a flower grows. */
export const growthTexts = {
  seed: ['种子', '種子', 'Seed'],
  sprout: ['嫩芽', '嫩芽', 'Sprout'],
  bud: ['花苞', '花苞', 'Bud'],
  bloom: ['花开', '花開', 'Bloom'],
} satisfies Texts;
