#include "catalogues/PlayerTables.h"

namespace tables {

const Table<RaceRow> races("races", {Key<&RaceRow::name>("name"), Choice<&RaceRow::side>("side", "联盟|部落"),
                                     Names<&RaceRow::town>("town", "regions")});
const Table<ProtagonistRow> protagonists("protagonists", {Key<&ProtagonistRow::name>("name"),
                                                          Names<&ProtagonistRow::race>("race", "races"),
                                                          Col<&ProtagonistRow::profession>("profession"),
                                                          Col<&ProtagonistRow::faces>("faces")});
const Table<SettingRow> settings("settings", {Key<&SettingRow::name>("name"), Col<&SettingRow::value>("value"),
                                              Col<&SettingRow::desc>("desc")});
const Table<GuideRow> guide("guide", {Key<&GuideRow::step>("step"), Col<&GuideRow::title>("title"),
                                      Number<&GuideRow::gold>("gold", 0), Names<&GuideRow::goods>("goods", "goods"),
                                      Names<&GuideRow::equipment>("equipment", "goods"), Col<&GuideRow::text>("text")});
const Table<TrialTalkRow> trialTalk("trial_talk",
                                    {Group<&TrialTalkRow::stage>("stage"), Col<&TrialTalkRow::text>("text")});
const Table<AchievementRow> achievements("achievements",
                                         {Col<&AchievementRow::id>("id"), Col<&AchievementRow::sort>("sort"),
                                          Key<&AchievementRow::name>("name"),
                                          Number<&AchievementRow::goal>("goal", 1)});
const Table<FactionRow> factions("factions",
                                 {Key<&FactionRow::name>("name"), Choice<&FactionRow::home>("home", "联盟|部落"),
                                  Names<&FactionRow::works>("works", "maps"), Col<&FactionRow::desc>("desc")});
const Table<LegionBuildingRow> legionBuildings("legion_buildings",
                                               {Key<&LegionBuildingRow::name>("name"),
                                                Names<&LegionBuildingRow::picture>("picture", "buildings"),
                                                Number<&LegionBuildingRow::level>("level", 0),
                                                Number<&LegionBuildingRow::most>("most", 1),
                                                Col<&LegionBuildingRow::desc>("desc")});
const Table<LegionBillRow> legionBills("legion_bills",
                                       {Key<&LegionBillRow::name>("name"), Number<&LegionBillRow::gold>("gold", 0),
                                        Names<&LegionBillRow::materials>("materials", "goods")});
const Table<ArenaRow> arenas("arenas", {Key<&ArenaRow::name>("name"), Number<&ArenaRow::level>("level", 1),
                                        Names<&ArenaRow::dungeons>("dungeons", "dungeons")});
const Table<RelicRow> relic("relic",
                            {Col<&RelicRow::letter>("letter"), Names<&RelicRow::reward>("reward", "goods"),
                             Names<&RelicRow::league>("league", "works"), Names<&RelicRow::tribe>("tribe", "works")});
const Table<BoardHeroRow> boardHeroes("board_heroes",
                                      {Key<&BoardHeroRow::name>("name"), Names<&BoardHeroRow::model>("model", "heroes"),
                                       Number<&BoardHeroRow::blood>("blood", 1),
                                       Number<&BoardHeroRow::from>("from", 0)});
const Table<QuestionRow> questions("questions", {Choice<&QuestionRow::sort>("sort", "基础|随从|装备|战斗|其它"),
                                                 Group<&QuestionRow::title>("title"), Col<&QuestionRow::keys>("keys"),
                                                 Col<&QuestionRow::text>("text")});
const Table<ContactRow> contacts("contacts", {Key<&ContactRow::name>("name"), Col<&ContactRow::address>("address"),
                                              Col<&ContactRow::link>("link")});
const Table<UpdateRow> updates("updates", {Group<&UpdateRow::version>("version"), Col<&UpdateRow::date>("date"),
                                           Col<&UpdateRow::text>("text")});
const NameLists tips("tips", "");
const NameLists auction("auction", "goods");
const NameLists scrollTargets("scroll_targets", "regions");
const NameLists lostElements("lost_elements", "passives");

}  // namespace tables
