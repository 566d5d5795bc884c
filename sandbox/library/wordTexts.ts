/** The words of each hashtag: word | sound | Vietnamese | English meaning | example. */
export const WORD_TEXTS: Record<string, string> = {
  DailyLife: `
routine | ruːˈtiːn | thói quen hằng ngày | the things that you do every day in the same order | My routine starts with a cup of tea.
chore | tʃɔːr | việc nhà | a small job in the house | Washing the dishes is my least favourite chore.
neighbour | ˈneɪbər | hàng xóm | a person who lives next to you | Our neighbour waters the plants.
oversleep | ˌoʊvərˈsliːp | ngủ quên | to wake up too late | I overslept and missed the bus.
tidy | ˈtaɪdi | gọn gàng | with everything in its place | Her room is always tidy.
relax | rɪˈlæks | thư giãn | to rest and feel calm | I relax with music in the evening.`,
  Food: `
recipe | ˈresəpi | công thức nấu ăn | a list of steps for cooking something | This recipe needs only five things.
spicy | ˈspaɪsi | cay | with a hot, strong taste | The soup is too spicy for me.
delicious | dɪˈlɪʃəs | ngon | very good to eat | That cake was delicious.
leftovers | ˈleftoʊvərz | đồ ăn thừa | food that remains after a meal | We eat the leftovers for lunch.
ingredient | ɪnˈɡriːdiənt | nguyên liệu | one of the things that a dish is made of | Rice is the main ingredient.
bill | bɪl | hóa đơn | the paper that says how much you must pay | Could we have the bill, please?`,
  Travel: `
luggage | ˈlʌɡɪdʒ | hành lý | the bags that you travel with | My luggage is still in Paris.
departure | dɪˈpɑːrtʃər | sự khởi hành | the moment when a journey starts | The departure is at noon.
crowded | ˈkraʊdɪd | đông đúc | full of people | The beach was crowded in July.
destination | ˌdestɪˈneɪʃn | điểm đến | the place where you are going | We reached our destination at night.
souvenir | ˌsuːvəˈnɪr | quà lưu niệm | a thing that you buy to remember a trip | I bought a spoon as a souvenir.
abroad | əˈbrɔːd | ở nước ngoài | in another country | She has never been abroad.`,
  Work: `
colleague | ˈkɑːliːɡ | đồng nghiệp | a person you work with | My colleague sits by the window.
deadline | ˈdedlaɪn | hạn chót | the time by which work must be ready | The deadline is on Friday.
salary | ˈsæləri | tiền lương | the money that you earn each month | The salary is fair.
skill | skɪl | kỹ năng | something that you can do well | Listening is an important skill.
hire | ˈhaɪər | thuê, tuyển | to give somebody a job | They hired two new cooks.
promotion | prəˈmoʊʃn | sự thăng chức | a step up to a better job | He got a promotion in spring.`,
  People: `
honest | ˈɑːnɪst | trung thực | saying what is true | Be honest with your friends.
shy | ʃaɪ | nhút nhát | nervous with people you do not know | I was a shy child.
generous | ˈdʒenərəs | hào phóng | happy to give | My uncle is generous with his time.
relative | ˈrelətɪv | họ hàng | a member of your family | All our relatives came.
trust | trʌst | tin tưởng | to believe that somebody is good | I trust my sister with everything.
argue | ˈɑːrɡjuː | tranh cãi | to talk angrily because you do not agree | We never argue about money.`,
  Culture: `
celebrate | ˈselɪbreɪt | ăn mừng | to do something special on an important day | We celebrate with fireworks.
custom | ˈkʌstəm | phong tục | something that people in a place usually do | It is a custom to bring fruit.
audience | ˈɔːdiəns | khán giả | the people who watch or listen | The audience clapped for minutes.
tradition | trəˈdɪʃn | truyền thống | something that families have done for a long time | This song is a tradition.
famous | ˈfeɪməs | nổi tiếng | known by many people | The square is famous for its lamps.
plot | plɑːt | cốt truyện | what happens in a story | I did not understand the plot.`,
  Technology: `
device | dɪˈvaɪs | thiết bị | a machine or tool made for one job | This device counts your steps.
password | ˈpæswɜːrd | mật khẩu | a secret word that lets you in | Never share your password.
download | ˌdaʊnˈloʊd | tải xuống | to copy something to your own device | I downloaded the map.
screen | skriːn | màn hình | the part of a device that shows pictures | The screen is broken.
privacy | ˈpraɪvəsi | sự riêng tư | being free from other people's eyes | I care about my privacy.
invent | ɪnˈvent | phát minh | to make something that did not exist | Who invented the wheel?`,
  Health: `
headache | ˈhedeɪk | đau đầu | a pain in your head | I have a headache today.
exercise | ˈeksərsaɪz | tập thể dục | to move your body to stay strong | She exercises before work.
healthy | ˈhelθi | khỏe mạnh | good for your body | Walking is healthy and free.
medicine | ˈmedɪsn | thuốc | something that you take to get well | Take the medicine after lunch.
stressed | strest | căng thẳng | worried because there is too much to do | He looks stressed this week.
recover | rɪˈkʌvər | hồi phục | to get well again | It took her a week to recover.`,
  Nature: `
forest | ˈfɔːrɪst | rừng | a large place full of trees | It is cool and quiet in the forest.
seed | siːd | hạt giống | the small thing from which a plant grows | We put the seeds into wet earth.
wild | waɪld | hoang dã | living free, without people | Wild flowers grow beside the road.
harvest | ˈhɑːrvɪst | mùa thu hoạch | the time when fruit and rice are brought in | Everybody helps with the harvest.
pollution | pəˈluːʃn | ô nhiễm | what makes air, water or earth dirty | The pollution is worst in winter.
protect | prəˈtekt | bảo vệ | to keep somebody or something safe | These trees protect us from the wind.`,
  Animals: `
pet | pet | thú cưng | an animal that lives with you at home | Her pet is a very old turtle.
feed | fiːd | cho ăn | to give food to somebody | Please feed the cat at six.
tail | teɪl | cái đuôi | the long part at an animal's back | The dog is moving its tail.
bite | baɪt | cắn | to use the teeth on something | Do not worry, he never bites.
tame | teɪm | thuần hóa | not afraid of people | The deer in this park are quite tame.
endangered | ɪnˈdeɪndʒərd | có nguy cơ tuyệt chủng | with so few left that there may soon be none | Tigers are endangered.`,
  Sports: `
team | tiːm | đội | people who play or work together | Our team wears green.
score | skɔːr | ghi bàn | to get a point in a game | She scored in the last minute.
referee | ˌrefəˈriː | trọng tài | the person who watches over the rules | The referee did not see it.
train | treɪn | tập luyện | to practise for a sport | They train on Tuesdays.
injury | ˈɪndʒəri | chấn thương | harm to a part of the body | He came back after a long injury.
opponent | əˈpoʊnənt | đối thủ | the person you play against | My opponent was only twelve.`,
  Music: `
tune | tuːn | giai điệu | the notes of a song | I know the tune, but not the words.
lyrics | ˈlɪrɪks | lời bài hát | the words of a song | The lyrics made me cry.
drum | drʌm | cái trống | a round thing that you hit to make music | He plays the drums in a garage.
choir | ˈkwaɪər | dàn hợp xướng | people who sing together | My aunt sings in a choir.
rhythm | ˈrɪðəm | nhịp điệu | the regular beat of music | I have no rhythm, but I dance.
stage | steɪdʒ | sân khấu | the place where a band plays | The singer fell off the stage.`,
  Money: `
cash | kæʃ | tiền mặt | coins and paper money | I have no cash with me.
bargain | ˈbɑːrɡən | món hời | something good for little money | This coat was a real bargain.
afford | əˈfɔːrd | đủ tiền mua | to have enough money for something | We cannot afford a car.
borrow | ˈbɑːroʊ | mượn | to take something and give it back later | May I borrow your umbrella?
rent | rent | tiền thuê nhà | what you pay each month for a home | The rent goes up every year.
waste | weɪst | lãng phí | to use more than is needed | Do not waste your money on that.`,
  Learning: `
lesson | ˈlesn | bài học | a time in which you learn something | The lesson begins at eight.
mistake | mɪˈsteɪk | lỗi | something that is not right | I made the same mistake again.
improve | ɪmˈpruːv | cải thiện | to get better or make better | Your English has improved.
fluent | ˈfluːənt | lưu loát | able to speak without stopping to think | She is fluent in three languages.
curious | ˈkjʊriəs | tò mò | wanting to know | Curious children ask good questions.
give up | ˌɡɪv ˈʌp | bỏ cuộc | to stop trying | Never give up after one bad day.`,
  Home: `
key | kiː | chìa khóa | what opens a door | I left my key inside.
furniture | ˈfɜːrnɪtʃər | đồ nội thất | tables, chairs, beds and so on | We found the furniture on the street.
neighbourhood | ˈneɪbərhʊd | khu phố | the streets around your home | It is a quiet neighbourhood.
repair | rɪˈper | sửa chữa | to make something work again | He repaired the lamp with a spoon.
cosy | ˈkoʊzi | ấm cúng | warm, small and comfortable | Their kitchen is very cosy.
roof | ruːf | mái nhà | the top of a house | The cat is on the roof again.`,
  SmallTalk: `
weather | ˈweðər | thời tiết | sun, rain, wind and so on | The weather is lovely today.
stranger | ˈstreɪndʒər | người lạ | a person you do not know | A stranger helped me with my bag.
polite | pəˈlaɪt | lịch sự | kind in the way you speak and act | It is polite to wait.
host | hoʊst | chủ nhà | the person who invites others | The host made all the cakes.
queue | kjuː | hàng người chờ | people who wait one behind the other | There is a long queue at the bank.
awkward | ˈɔːkwərd | ngượng ngùng | a little embarrassing | There was an awkward silence.`,
  Friendship: `
invite | ɪnˈvaɪt | mời | to ask somebody to come | They invited the whole street.
promise | ˈprɑːmɪs | lời hứa | words that say you will surely do something | A promise is a promise.
miss | mɪs | nhớ | to be sad because somebody is not there | I miss my friends from school.
apologise | əˈpɑːlədʒaɪz | xin lỗi | to say that you are sorry | He apologised with flowers.
secret | ˈsiːkrət | bí mật | something that others must not know | She can keep a secret.
rely on | rɪˈlaɪ ɑːn | tin cậy vào | to be sure that somebody will help | You can rely on me.`,
  Science: `
planet | ˈplænɪt | hành tinh | a large round thing that goes around a star | Our planet is mostly blue.
experiment | ɪkˈsperɪmənt | thí nghiệm | a test that shows whether something is true | The experiment smelled terrible.
gravity | ˈɡrævəti | trọng lực | what makes things fall | Gravity always wins.
discover | dɪˈskʌvər | khám phá | to find what nobody knew | They discovered a new kind of frog.
proof | pruːf | bằng chứng | what shows that something is true | There is no proof yet.
theory | ˈθɪri | lý thuyết | an idea that explains something | My theory is that cats plan it.`,
  Fashion: `
wear | wer | mặc | to have clothes on your body | What shall I wear tonight?
fit | fɪt | vừa vặn | to be the right size | These trousers do not fit any more.
scarf | skɑːrf | khăn quàng cổ | a long cloth for your neck | She made this scarf herself.
sleeve | sliːv | tay áo | the part of a shirt that covers an arm | One sleeve is longer.
second-hand | ˌsekənd ˈhænd | đã qua sử dụng | used by somebody else before | I love second-hand shops.
old-fashioned | ˌoʊld ˈfæʃnd | lỗi thời | not modern any more | His hat is charmingly old-fashioned.`,
  Games: `
dice | daɪs | xúc xắc | a small cube with numbers on it | Throw the dice and move.
rule | ruːl | luật chơi | what one may do and what not | We changed one rule.
cheat | tʃiːt | gian lận | to win by doing what is not allowed | My brother always cheats at cards.
turn | tɜːrn | lượt | the time when you may play | It is your turn now.
luck | lʌk | may mắn | good things that happen by chance | It was only luck.
puzzle | ˈpʌzl | câu đố | a game that makes you think | This puzzle has a thousand pieces.`,
  Books: `
chapter | ˈtʃæptər | chương | a part of a book | Only one more chapter!
hero | ˈhɪroʊ | anh hùng | the most important person of a story | The hero is afraid of water.
library | ˈlaɪbreri | thư viện | a place that lends books | The library is warm and free.
author | ˈɔːθər | tác giả | the person who wrote a book | The author was a night nurse.
novel | ˈnɑːvl | tiểu thuyết | a long story in a book | I read the novel in two nights.
gripping | ˈɡrɪpɪŋ | lôi cuốn | so exciting that you cannot stop | It is slow, but gripping.`,
  Future: `
hope | hoʊp | hy vọng | to wish that something happens | I hope to see you soon.
decide | dɪˈsaɪd | quyết định | to choose after thinking | We decided to stay.
predict | prɪˈdɪkt | dự đoán | to say what will happen | Nobody can predict the winner.
goal | ɡoʊl | mục tiêu | what you want to reach | My goal is one page a day.
retire | rɪˈtaɪər | nghỉ hưu | to stop working when you are old | He wants to retire at sixty.
uncertain | ʌnˈsɜːrtn | không chắc chắn | not known for sure | The date is still uncertain.`,
  News: `
headline | ˈhedlaɪn | tiêu đề | the big words above a piece of news | The headline says it all.
interview | ˈɪntərvjuː | cuộc phỏng vấn | a talk in which one asks and one answers | The interview lasted an hour.
rumour | ˈruːmər | tin đồn | a story that may not be true | It is only a rumour.
witness | ˈwɪtnəs | nhân chứng | a person who saw what happened | The only witness was a parrot.
source | sɔːrs | nguồn tin | the place or person that something comes from | Always ask for the source.
bias | ˈbaɪəs | thiên vị | a leaning to one side | Every paper has some bias.`,
};
