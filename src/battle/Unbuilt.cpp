// What is still to be built. Each of these gives way to the real one as soon as that is there; when all are, this file
// goes.
#include "battle/Fire.h"

#define UNBUILT __attribute__((weak))

UNBUILT Units Unit::GetClassListByTiaoJian_Di(const TiaoJian&) const { return {}; }
UNBUILT Units Unit::GetClassListByTiaoJian_Wo(const TiaoJian&) const { return {}; }
UNBUILT Units Unit::GetClassHeroListBySkillZhuDong(const Skill::Skill_ZhuDong&) { return {}; }
UNBUILT Units Unit::GetHeroList_ShenQian() const { return {}; }
UNBUILT int Unit::GetYuRenCountShenHou() const { return {}; }
UNBUILT bool Unit::CheckHasChongWuOrZhaoHuanWu() const { return {}; }
UNBUILT Unit* Unit::TryGetChongWuObj() const { return {}; }
UNBUILT bool Unit::CheckJiFangNeedZhiLiao() const { return {}; }
UNBUILT Ref<Skill::Skill_ZhuDong> Unit::CheckAndGetSkillZhuDongObj() { return {}; }
UNBUILT bool Unit::CheckSkillCanDo(const Skill::Skill_ZhuDong&) const { return {}; }
UNBUILT void Unit::CheXiaoGongJi_Skill() {}
UNBUILT int Unit::GetSkillXiaoHao(const Skill::Skill_ZhuDong&) { return {}; }
UNBUILT float Unit::GetSkillCD(const Skill::Skill_ZhuDong&) { return {}; }
UNBUILT int Unit::GetSkillZuoYongCount(const Skill::Skill_ZhuDong&) { return {}; }
UNBUILT float Unit::JiSuanGongGongCD() const { return {}; }
UNBUILT bool Unit::CheckManZuXiaoHao(int) const { return {}; }
UNBUILT Ref<Skill::Skill_ZhuDong> Unit::GetSkillZhuDongByName(std::string_view) const { return {}; }
UNBUILT float Unit::GetSkillZengQiangValueBySName(const Skill::Skill_ZhuDong*, BeiDong) { return {}; }
UNBUILT void Unit::DoGongJi_Skill(const Ref<Skill::Skill_ZhuDong>&) {}
UNBUILT void Unit::DoGongJi_Skill_now(const Ref<Skill::Skill_ZhuDong>&, bool) {}
UNBUILT bool Unit::TryDoGongJi_SKill_ForOtherByName(std::string_view, int, bool) { return {}; }
UNBUILT int Unit::GetJiSuanResult_wu(Unit&, bool, int, int) { return {}; }
UNBUILT int Unit::GetJiSuanResult_fa(Unit&, School, bool, int) { return {}; }
UNBUILT int Unit::GetJiSuanResult_wu_self(int) { return {}; }
UNBUILT int Unit::GetJiSuanResult_fa_self(School, int) { return {}; }
UNBUILT int Unit::ChuLiGeDangVal(int, School, Unit&, bool&) { return {}; }
UNBUILT void Unit::ChuLiGeDangFuJiaXiaoGuo() {}
UNBUILT bool Unit::GetPanDingResult(K, float, const Unit&) { return {}; }
UNBUILT int Unit::JiSuanSkillShangHaiBase(const Skill::Skill_ZhuDong&) const { return {}; }
UNBUILT int Unit::GetShiXueValueByShangHaiType(const Unit&, float, School) const { return {}; }
UNBUILT int Unit::GetStateValByShangHai(float) const { return {}; }
UNBUILT int Unit::JiSuanXieEBianChi(School) { return {}; }
UNBUILT int Unit::JiSuanKangXingBaoLiu() const { return {}; }
UNBUILT bool Unit::CheckIsChuFaZeiWoBiHuo() const { return {}; }
UNBUILT bool Unit::CheckIsRenXing() const { return {}; }
UNBUILT bool Unit::CheckIsDiFeiYa() const { return {}; }
UNBUILT void Unit::AddXue_chixu(int, int, UnitId) {}
UNBUILT void Unit::DoEvent_JieDuan(int) {}
UNBUILT void Unit::DoHuHuanTongBan() {}
UNBUILT void Unit::DoHuHuanWeiBing() {}
UNBUILT int Unit::GetAddXueLiangZiRan() { return {}; }
UNBUILT void Unit::ChuLiXueLiangZiRanHuiFu() {}
UNBUILT void Unit::TryDoBengDai() {}
UNBUILT void Unit::DoBianXing(std::string_view, int, std::string_view) {}
UNBUILT void Unit::QuXiaoBianXing() {}
UNBUILT void Unit::AddState(const NewState&) {}
UNBUILT void Unit::DelState(const Ref<State>&, bool) {}
UNBUILT bool Unit::CheckMianYiKongZhi() const { return {}; }
UNBUILT void Unit::AddSkillSateForPuGong(const Skill::Skill_Stat&) {}
UNBUILT std::string Unit::ChuLiGongJiFuJiaXiaoGuo(Unit&, int, School, bool, bool) { return {}; }
UNBUILT std::string Unit::ChuLiBaoJiFuJiaXiaoGuo(Unit&, int, School, int, bool) { return {}; }
UNBUILT std::string Unit::ChuLiZhiLiaoFuJiaXiaoGuo(Unit&, const Ref<Skill::Skill_ZhuDong>&, int, int) { return {}; }
UNBUILT std::string Unit::ChuLiSkillForDuiYouXiaoGuo(Unit&, const Ref<Skill::Skill_ZhuDong>&, int) { return {}; }
UNBUILT std::string Unit::ChuLiSkillFuJiaXiaoGuo(const Ref<Skill::Skill_ZhuDong>&, Unit&, int, int, bool) { return {}; }
UNBUILT void Unit::ChuLiBeiGongJiFuJiaXiaoGuo(Unit&, int, School, bool) {}
UNBUILT void Unit::ChuLiShanBiFuJiaXiaoGuo(Unit&) {}
UNBUILT void Unit::ChuLiFanJiCheck(Unit&) {}
UNBUILT void Unit::ChuLiFanShangFuJiaXiaoGuo(Unit&, School) {}
UNBUILT void Unit::ChuLiZhuiJiCheck(After) {}
UNBUILT void Unit::ChuLiJiShaFuJiaXiaoGuo(Unit&) {}
UNBUILT void Unit::DoSiWangFuJiaXiaoGuo(Unit*) {}
UNBUILT void Unit::DoAddStateXiaoGuo(Unit&, State&) {}
UNBUILT void Unit::DoKaiZhanEvent() {}
UNBUILT void Unit::DoZhaoHuan(const Skill::SKill_ZhaoHuan&, int, const Skill::Skill_ZhuDong*, bool) {}
UNBUILT void Unit::DoZhaoHuanYuRen() {}
UNBUILT void Unit::DoFuSheng() {}
UNBUILT void Unit::DoBianShen2(std::string_view) {}
UNBUILT void Unit::TryDoFenLie() {}
UNBUILT void Unit::AddLianJiDian(int) {}
UNBUILT void Unit::DoAddAnYingZiSheng(int) {}
UNBUILT void Unit::AddEMoZhiWenValue(int) {}
UNBUILT void Unit::DoXingGuangZhuiLuo() {}
UNBUILT void Unit::DoSiWangXuanFeng() {}
UNBUILT void Unit::DoWenYiZhiYun() {}
UNBUILT void Unit::DoHuanYingFenShen() {}
UNBUILT void Unit::DoDuBao(UnitId, float) {}
UNBUILT void Unit::DoXueBao(float, UnitId) {}
UNBUILT bool Unit::DoUseShouLei(std::string_view) { return {}; }
UNBUILT bool Unit::DoUseZhaDan(std::string_view) { return {}; }
UNBUILT bool Unit::DoUseJiQiRen(std::string_view) { return {}; }
UNBUILT Ref<Hero> Unit::CloneHero() const { return {}; }
UNBUILT void Unit::DoGongJi_SKill_ForOther(const Ref<Skill::Skill_ZhuDong>&, const Units&, bool) {}
UNBUILT bool Unit::TryDaDuanShiFa() { return {}; }
UNBUILT void Unit::AddDun(int, std::string_view, bool, bool) {}
UNBUILT void Unit::AddLan(int, std::string_view, bool) {}
UNBUILT void Unit::AddNuQi(int, std::string_view, bool) {}
UNBUILT void Unit::AddNengLiang(int, std::string_view, bool) {}
UNBUILT std::string Unit::AddXiaoHaoByAuto(int, std::string_view, bool, bool) { return {}; }
UNBUILT void Unit::AddState_ShiXue(Unit&, std::string_view, int, float, School, std::string_view, std::string_view) {}
UNBUILT void Unit::DoFenShen(int, int, std::string_view) {}
UNBUILT void Unit::DoNengLiangChongJi() {}
UNBUILT void Unit::DoFaLiChouQuByValue(int) {}

UNBUILT void Legion::ZhaiLuJunTuanSkill(Side) {}
UNBUILT void Legion::AddJunTuanQiLi(Unit&, int) {}
UNBUILT void Legion::AddJunTuanQiLiByGuanXi(Side, int) {}
UNBUILT void Legion::CountDown() {}
UNBUILT void Legion::DoJunTuanSkill(std::string_view) {}
UNBUILT bool Legion::CheckHasZhenWangHero() const { return {}; }
UNBUILT void Legion::TryAutoUseJunTuanJi_di() {}
UNBUILT void Legion::TryAutoUseJunTuanJi_wo() {}
UNBUILT void Legion::DoJunTuanSkill(const JunTuanSkill&) {}

UNBUILT void XuePing::ZhaiLuXuePingBeiDongList() {}
UNBUILT void XuePing::AddXuePin(int) {}
UNBUILT void XuePing::TryUseXuePing() {}
UNBUILT std::vector<XuePing::DaoJu> XuePing::GetDaoJuList() const { return {}; }
UNBUILT std::string XuePing::UseDaoJu(std::string_view) { return {}; }
UNBUILT void XuePing::CountDown() {}

UNBUILT void Fire::YingYongQuanJuJiaCheng(FireModel&) {}
UNBUILT void Fire::ChuLiYaPoZengFu(GuanQia::GuanQiaRecordModel&) {}
UNBUILT void Fire::ChuLiWeiJiZengFu(GuanQia::HeroFenBuModel&) {}
UNBUILT void Fire::DoYiChang(int) {}
UNBUILT void Fire::JieSuan() {}
