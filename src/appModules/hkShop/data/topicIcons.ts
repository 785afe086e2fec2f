import argentinaFineWine from './img/topicIcon/argentina-fine-wine.png';
import bottle from './img/topicIcon/bottle.png';
import box from './img/topicIcon/box.png';
import CBEN_03 from './img/topicIcon/CBEN_03.png';
import CBEN_06 from './img/topicIcon/CBEN_06.png';
import CBEN_11 from './img/topicIcon/CBEN_11.png';
import CBEN_14 from './img/topicIcon/CBEN_14.png';
import CBEN_19 from './img/topicIcon/CBEN_19.png';
import CBEN_22 from './img/topicIcon/CBEN_22.png';
import CBEN_28 from './img/topicIcon/CBEN_28.png';
import CBEN_32 from './img/topicIcon/CBEN_32.png';
import CBEN_34 from './img/topicIcon/CBEN_34.png';
import CBEN_38 from './img/topicIcon/CBEN_38.png';
import CBEN_39 from './img/topicIcon/CBEN_39.png';
import CBEN_54 from './img/topicIcon/CBEN_54.png';
import CBEN20 from './img/topicIcon/CBEN20.png';
import ganlu from './img/topicIcon/ganlu.png';
import ItalianFineWine from './img/topicIcon/ItalianFineWine.png';
import mico_pin from './img/topicIcon/mico_pin.png';
import Pomerol_21 from './img/topicIcon/Pomerol_21.png';
import qjico_01_03 from './img/topicIcon/qjico_01_03.png';
import rhoneValley from './img/topicIcon/rhone-valley.png';
import sauter from './img/topicIcon/sauter.png';
import spanish from './img/topicIcon/spanish.png';
import Tuscan_33 from './img/topicIcon/Tuscan_33.png';

const topicIcons = {
  all: { backgroundColor: '#5680de', picFile: bottle },
  cbico_qj: { backgroundColor: '#da7e24', picFile: qjico_01_03 },
  box: { backgroundColor: '#f56d5b', picFile: box },
  mico_pin: { backgroundColor: '#d33e4c', picFile: mico_pin },
  cbico1: { backgroundColor: '#ea3232', picFile: CBEN_06 },
  cbico2: { backgroundColor: '#fcb300', picFile: CBEN_38 },
  cbico3: { backgroundColor: '#f94f57', picFile: CBEN_14 },
  cbico4: { backgroundColor: '#fe7f02', picFile: Pomerol_21 },
  cbico5: { backgroundColor: '#fd3b44', picFile: Tuscan_33 },
  cbico6: { backgroundColor: '#f94f57', picFile: CBEN20 },
  cbico11: { backgroundColor: '#f94f57', picFile: CBEN_39 },
  cbico16: { backgroundColor: '#884dff', picFile: CBEN_22 },
  cbico17: { backgroundColor: '#e543aa', picFile: CBEN_19 },
  cbico18: { backgroundColor: '#ff579b', picFile: CBEN_11 },
  cbico19: { backgroundColor: '#34b0de', picFile: CBEN_28 },
  cbico20: { backgroundColor: '#4790d4', picFile: CBEN_32 },
  cbico34: { backgroundColor: '#f94f57', picFile: CBEN_34 },
  cbico35: { backgroundColor: '#dba875', picFile: ItalianFineWine },
  cbico41: { backgroundColor: '#fe7f02', picFile: spanish },
  cbico51: { backgroundColor: '#ca8278', picFile: ganlu },
  rhonevalley: { backgroundColor: '#4c8fc3', picFile: rhoneValley },
  sauternes: { backgroundColor: '#9b73ba', picFile: sauter },
  cru_bourgeols: { backgroundColor: '#f2a705', picFile: CBEN_03 },
  cru_agenting: { backgroundColor: '#527ae2', picFile: argentinaFineWine },
  sauternes_gcc: { backgroundColor: '#c5b904', picFile: CBEN_54 },
};

type TopicIconEntry = typeof topicIcons.all;

/** The circle colour and picture for a category's `mobileIco`. */
export const getTopicIconData = (key?: string | null): TopicIconEntry =>
  key && Object.hasOwn(topicIcons, key) ? topicIcons[key as keyof typeof topicIcons] : topicIcons.cbico1;
