import type { Text } from '../types';

const places: Text[] = [
  ['渡口', '渡口', 'Ferry Landing'],
  ['旧书店', '舊書店', 'Second-Hand Bookshop'],
  ['菜市场', '菜市場', 'Vegetable Market'],
  ['天桥', '天橋', 'Footbridge'],
  ['火车站广场', '火車站廣場', 'Station Square'],
  ['小学门口', '小學門口', 'School Gate'],
  ['河堤', '河堤', 'River Bank'],
  ['邮局', '郵局', 'Post Office'],
  ['理发店', '理髮店', "Barber's"],
  ['公园长椅', '公園長椅', 'Park Bench'],
  ['钟楼', '鐘樓', 'Clock Tower'],
  ['码头仓库', '碼頭倉庫', 'Harbour Warehouse'],
  ['梧桐路', '梧桐路', 'Plane-Tree Road'],
  ['医院走廊', '醫院走廊', 'Hospital Corridor'],
  ['加油站', '加油站', 'Petrol Station'],
  ['面包房', '麵包房', 'Bakery'],
  ['电影院后门', '電影院後門', 'Cinema Back Door'],
  ['屋顶菜园', '屋頂菜園', 'Roof Garden'],
  ['公交总站', '公交總站', 'Bus Terminus'],
  ['植物园', '植物園', 'Botanical Garden'],
];

const moments: Text[] = [
  ['天亮以前', '天亮以前', 'Before Dawn'],
  ['清晨', '清晨', 'Early Morning'],
  ['起雾', '起霧', 'In Fog'],
  ['正午', '正午', 'Noon'],
  ['下雨', '下雨', 'In the Rain'],
  ['放学时分', '放學時分', 'After School'],
  ['黄昏', '黃昏', 'Dusk'],
  ['初雪', '初雪', 'First Snow'],
  ['晚上九点', '晚上九點', 'Nine in the Evening'],
  ['无人', '無人', 'With Nobody There'],
];

/** The two hundred pieces of "Two Hundred Corners": every place at every moment. */
export const corners: Text[] = places.flatMap((place) =>
  moments.map((moment): Text => [
    `${place[0]}，${moment[0]}`,
    `${place[1]}，${moment[1]}`,
    `${place[2]}, ${moment[2]}`,
  ]),
);
