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
};
