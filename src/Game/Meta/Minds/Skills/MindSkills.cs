/*
 * Binds each inner art to a trigger, its base class, and to a payment, the MindPay it passes on.
 * The classes have no bodies: the base subscribes to events, reports to the art's counter and ends
 * in addResource, which follows the payment's mode. Mode and trigger must fit. Count, ExtraRate
 * and ExtraCount do nothing unless the trigger hands over a reward, ExtraReward needs
 * claimRewardListConfig, and Window needs neither. Arts that only raise a property or answer a
 * trial take no MindPay.
 */
namespace Game.Meta;

// Must be inside the namespace: otherwise Window would mean the UI class.
using static MindSkillByTaskWithResourceType;
using static MindTrial;
using static Resource;

// The skill of each inner art, found by the art's id: what triggers it, and what it gives.

// Pool 1
public sealed class MindSkill1() : MindSkillByTaskResetWithResource(new(Gold, ExtraCount, Ranged: true));
/// <summary>
/// Without Ranged, the amount is the art's own count if that is above 0, otherwise the configured
/// aCount: a count of 0 and an aCount of 50 give 50. ExtraCount adds it only to a reset that
/// already gives gold.
/// </summary>
public sealed class MindSkill2() : MindSkillByTaskResetWithResource(new(Gold, ExtraCount));
/// <summary>
/// ByChance compares a random number from 0 to 1 with aProbability: at 0.25, a draw of 0.2 pays and
/// one of 0.6 doesn't.
/// </summary>
public sealed class MindSkill3() : MindSkillByTaskTrialWithResource(new(Gold, ExtraRate, ByChance: true), GoldTrial);
/// <summary>
/// Count adds gems even if the reset gives none, which ExtraCount would not do. The counter takes
/// the report before the draw, so a reset with a failed draw is still counted.
/// </summary>
public sealed class MindSkill4() : MindSkillByTaskResetWithResource(new(Gem, Count, ByChance: true));
/// <summary>
/// The daily task trigger passes null as the reward, so Window is needed here; Count would silently
/// give nothing.
/// </summary>
public sealed class MindSkill5() : MindSkillByDailyTasks(new(Gem, Window, Ranged: true));
public sealed class MindSkill6() : MindSkillByTaskLoginWithResource(new(Gem, Window));
/// <summary>
/// Ranged takes the amount from the configured range, with the art's max as input, and ignores its
/// count and aCount.
/// </summary>
public sealed class MindSkill7() : MindSkillByTaskLoginWithResource(new(Honor, Window, Ranged: true));
public sealed class MindSkill8() : MindSkillByStages(new(Honor, Window, Ranged: true));
public sealed class MindSkill9() : MindSkillByStages(new(Honor, Window));
/// <summary>
/// Takes only a lowest quality, since the base fixes the payment to iron. Better pieces count too,
/// so one of quality Q5 can trigger this art, MindSkill412 and MindSkill426 together.
/// </summary>
public sealed class MindSkill10() : MindSkillByTaskEquipmentGetQualityWithResource(EquipmentQuality.Q3);

// Pool 2
public sealed class MindSkill11() : MindSkillByTaskEquipmentDisassembleCompleteWithResource(new(Iron, Count, Ranged: true));
public sealed class MindSkill12() : MindSkillByTaskTrialWithResource(new(Iron, Count, Ranged: true), IronTrial);
public sealed class MindSkill13() : MindSkillByTaskTrialWithResource(new(Iron, Count), IronTrial);
public sealed class MindSkill14() : MindSkillByTaskTrialWithResource(new(Gold, Count, Ranged: true), GoldTrial);
/// <summary>
/// Counts nothing and pays nothing: it writes the art's count into the player's data at the start
/// and after each upgrade of the art.
/// </summary>
public sealed class MindSkill15() : MindSkillByProperty1(BattleProperty.TrainLevelLimit);
/// <summary>
/// The shop's reward is handed to the payment, so Count can add to it directly.
/// </summary>
public sealed class MindSkill16() : MindSkillByFreeGems(new(Gem, Count, ByChance: true));
public sealed class MindSkill17() : MindSkillByTaskTrialCompleteWithResource(new(Gem, Count, Ranged: true));
/// <summary>
/// Property works apart from the gems: the attack rate is raised by the art's rate as soon as the
/// skill starts, whatever the counter says, and set back to 0 when the skill's scope ends.
/// </summary>
public sealed class MindSkill18()
    : MindSkillByTaskLoginWithResource(new(Gem, Window, Ranged: true, Property: BattleProperty.AttackRate));
public sealed class MindSkill19() : MindSkillByTeaBreaks(new(Gem, Window, Ranged: true, Property: BattleProperty.HealthRate));
public sealed class MindSkill20() : MindSkillByWeekTasks(new(Gem, Window));
public sealed class MindSkill22() : MindSkillByTaskBTCompleteWithResource(new(Honor, Window));
/// <summary>
/// The chance is drawn for each completed step, not for each training level: with a step of 5, ten
/// levels give two draws.
/// </summary>
public sealed class MindSkill23() : MindSkillByTaskXLCompleteWithResource(new(Honor, Window, ByChance: true));
public sealed class MindSkill101() : MindSkillByTaskResetWithResource(new(Contribution, Count));
public sealed class MindSkill102() : MindSkillByTaskTrialWithResource(new(Iron, Count, Ranged: true), IronTrial);
public sealed class MindSkill103() : MindSkillByTaskTrialWithResource(new(Iron, Count), IronTrial);

// Pool 3
public sealed class MindSkill301() : MindSkillByTaskXLCompleteWithResource(new(Honor, Window));
public sealed class MindSkill302() : MindSkillByTaskTrialWithResource(new(Honor, Count, Ranged: true));
public sealed class MindSkill303() : MindSkillByTaskTrialWithResource(new(Honor, Count));
public sealed class MindSkill304() : MindSkillByTaskTrialCompleteWithResource(new(Iron, Count, ByChance: true));
/// <summary>
/// Names no chest type, so both gold chests count. ExtraReward fits because the chest trigger sets
/// claimRewardListConfig while it reports.
/// </summary>
public sealed class MindSkill305() : MindSkillByTaskOpenChestCompleteWithResource(new(Iron, ExtraReward));
/// <summary>
/// Count works here because the trigger lends the disassembly's reward to completeTask for the time
/// of the report.
/// </summary>
public sealed class MindSkill306() : MindSkillByTaskEquipmentDisassembleCompleteWithResource(new(Iron, Count, Ranged: true));
public sealed class MindSkill307() : MindSkillByProperty1(BattleProperty.TrainLevelLimit);
public sealed class MindSkill308() : MindSkillByTaskTrialWithResource(new(Gold, Count, Ranged: true), GoldTrial);
public sealed class MindSkill309() : MindSkillByTaskTrialWithResource(new(Gold, Count));
public sealed class MindSkill310() : MindSkillByTaskXLCompleteWithResource(new(Gold, Window, ByChance: true));
public sealed class MindSkill311() : MindSkillByTaskXLCompleteWithResource(new(Gold, Window));
/// <summary>
/// Has no counter and no payment. It adds itself to the list when a trial asks for this weapon type
/// and the art is learned.
/// </summary>
public sealed class MindSkill312() : MindSkillByPvpAttackRate(WeaponCategory.Sword);
public sealed class MindSkill313() : MindSkillByPvpAttackRate(WeaponCategory.Blade);
public sealed class MindSkill314() : MindSkillByPvpAttackRate(WeaponCategory.Fist);
public sealed class MindSkill315() : MindSkillByPvpAttackRate(WeaponCategory.Stick);

// Pool 4
public sealed class MindSkill401() : MindSkillByProperty1(BattleProperty.TrainLevelLimit);
public sealed class MindSkill402() : MindSkillByTaskTrialWithResource(new(Gold, Count, Ranged: true), GoldTrial);
public sealed class MindSkill403() : MindSkillByTaskTrialWithResource(new(Gold, Count));
public sealed class MindSkill406() : MindSkillByTaskTrialCompleteWithResource(new(Gold, Count, ByChance: true));
public sealed class MindSkill407()
    : MindSkillByTaskLoginWithResource(new(Gold, Window, Ranged: true, Property: BattleProperty.AttackRate));
/// <summary>
/// The Window given here doesn't decide the mode: the base overrides it, with a window for bosses
/// of normal chapters and Count for the others.
/// </summary>
public sealed class MindSkill408() : MindSkillByTaskKillFoeCompleteWithResource(new(Gold, Window));
public sealed class MindSkill409() : MindSkillByTaskDSGMCompleteWithResource(new(Gold, Window));
public sealed class MindSkill410() : MindSkillByTaskDSGMCompleteWithResource(new(Gold, Window, ByChance: true));
public sealed class MindSkill411() : MindSkillByTaskOpenChestCompleteWithResource(new(Iron, ExtraReward, ByChance: true));
public sealed class MindSkill412() : MindSkillByTaskEquipmentGetQualityWithResource(EquipmentQuality.Q4);
public sealed class MindSkill413() : MindSkillByTaskEquipmentDisassembleCompleteWithResource(new(Iron, Count, Ranged: true));
/// <summary>
/// Reports the number of levels gained, not the number of upgrades, so one upgrade of several
/// levels can complete more than one step and draw the chance for each.
/// </summary>
public sealed class MindSkill414() : MindSkillByTaskEquipmentUpgradeCompleteWithResource(new(Iron, Window, ByChance: true));
public sealed class MindSkill415() : MindSkillByTaskEquipmentUpgradeCompleteWithResource(new(Iron, Window));
/// <summary>
/// A piece counts only when it crosses the configured level: with level 20, a rise from 18 to 21
/// counts, and the next one to 22 doesn't.
/// </summary>
public sealed class MindSkill416() : MindSkillByTaskEquipmentGetLevelWithResource(new(Iron, Window));
/// <summary>
/// With Ranged, the share comes from the configured range, and the source is marked as "float" only
/// if the range's count type says so.
/// </summary>
public sealed class MindSkill417() : MindSkillByTaskTrialWithResource(new(Iron, ExtraRate, Ranged: true), IronTrial);
public sealed class MindSkill418() : MindSkillByTaskSmithChangeRateWithResource(new(Iron, Window));
public sealed class MindSkill419() : MindSkillByTaskUpgradeSmithCompleteWithResource(new(Iron, Window));
public sealed class MindSkill420() : MindSkillByTaskTrialCompleteWithResource(new(Iron, Count));
public sealed class MindSkill421() : MindSkillByTaskDSGMCompleteWithResource(new(Honor, Window, ByChance: true));
public sealed class MindSkill422() : MindSkillByTaskDSGMCompleteWithResource(new(Honor, Window));
public sealed class MindSkill423() : MindSkillByTaskBTCompleteWithResource(new(Honor, Window));
/// <summary>
/// The value is the art's rate times the number of pieces from Q4 to Q6: three pieces at a rate of
/// 0.02 give 0.06. A piece in two loadouts counts once. Changes to equipment or loadouts set the
/// value anew.
/// </summary>
public sealed class MindSkill424()
    : MindSkillWithSuitByProperty(BattleProperty.AttackRate, EquipmentQuality.Q4, EquipmentQuality.Q6);
public sealed class MindSkill425()
    : MindSkillWithSuitByProperty(BattleProperty.HealthRate, EquipmentQuality.Q4, EquipmentQuality.Q6);
public sealed class MindSkill426() : MindSkillByTaskEquipmentGetQualityWithResource(EquipmentQuality.Q5);
public sealed class MindSkill427() : MindSkillByDailyTasks(new(Iron, Window, Ranged: true));
public sealed class MindSkill428() : MindSkillByDailyTasks(new(Iron, Window));
public sealed class MindSkill429() : MindSkillByTaskLoginWithResource(new(Iron, Window));
public sealed class MindSkill430() : MindSkillByTaskEquipmentUpgradeCompleteWithResource(new(Iron, Window, ByChance: true));
public sealed class MindSkill431() : MindSkillByTaskEquipmentUpgradeCompleteWithResource(new(Iron, Window));
public sealed class MindSkill432() : MindSkillByTaskEquipmentGetLevelWithResource(new(Iron, Window));
public sealed class MindSkill433() : MindSkillByStages(new(Iron, Window, Ranged: true));
public sealed class MindSkill434() : MindSkillByStages(new(Iron, Window));

// Pool 5
public sealed class MindSkill501() : MindSkillByTaskEquipmentDisassembleCompleteWithResource(new(Iron, Count, Ranged: true));
public sealed class MindSkill502() : MindSkillByTaskXLCompleteWithResource(new(Honor, Window, ByChance: true));
public sealed class MindSkill503() : MindSkillByTaskXLCompleteWithResource(new(Honor, Window));
public sealed class MindSkill504() : MindSkillByTaskTrialWithResource(new(Honor, Count, Ranged: true));
public sealed class MindSkill505() : MindSkillByTaskTrialWithResource(new(Honor, Count));
public sealed class MindSkill506() : MindSkillByTaskTrialCompleteWithResource(new(Honor, Count, ByChance: true));
public sealed class MindSkill507() : MindSkillByTaskLoginWithResource(new(Honor, Window, Ranged: true));
public sealed class MindSkill508() : MindSkillByTaskDSGMCompleteWithResource(new(Honor, Window));
public sealed class MindSkill509() : MindSkillByTaskDSGMCompleteWithResource(new(Honor, Window, ByChance: true));
public sealed class MindSkill510() : MindSkillByTaskTrialCompleteWithResource(new(Gold, Count, Ranged: true), GoldTrial);
public sealed class MindSkill511() : MindSkillByTaskTrialWithResource(new(Gold, Count));
public sealed class MindSkill512() : MindSkillByTaskKillFoeCompleteWithResource(new(Gold, Window, ByChance: true));
public sealed class MindSkill513() : MindSkillByTaskKillFoeCompleteWithResource(new(Gold, Window));
public sealed class MindSkill514() : MindSkillByTeaBreaks(new(Gem, Window, Ranged: true, Property: BattleProperty.HealthRate));
public sealed class MindSkill515() : MindSkillByWeekTasks(new(Gem, Window));
public sealed class MindSkill516() : MindSkillByProperty1(BattleProperty.TrainLevelLimit);
public sealed class MindSkill517() : MindSkillByProperty1(BattleProperty.TrainLevelLimit);
/// <summary>
/// Passes over pieces that are not weapons; they make no report, so they don't move the counter.
/// </summary>
public sealed class MindSkill518() : MindSkillByTaskSmithChangeRateWithResource(new(Iron, Window), SmithedItems.Weapons);
/// <summary>
/// Armour tests isAcc, not merely the absence of isWeapon, so a piece with neither flag counts only
/// for arts that take All.
/// </summary>
public sealed class MindSkill519() : MindSkillByTaskSmithChangeRateWithResource(new(Gold, Window), SmithedItems.Armour);
public sealed class MindSkill520() : MindSkillByTaskUpgradeSmithCompleteWithResource(new(Iron, Window), SmithedItems.Weapons);
public sealed class MindSkill521() : MindSkillByTaskUpgradeSmithCompleteWithResource(new(Gold, Window), SmithedItems.Armour);
public sealed class MindSkill522() : MindSkillByPvpAttackRate(WeaponCategory.Sword);
public sealed class MindSkill523() : MindSkillByPvpAttackRate(WeaponCategory.Blade);
public sealed class MindSkill524() : MindSkillByPvpAttackRate(WeaponCategory.Fist);
public sealed class MindSkill525() : MindSkillByPvpAttackRate(WeaponCategory.Stick);

// Pool 6
public sealed class MindSkill601() : MindSkillByDailyTasks(new(Gem, Window));
public sealed class MindSkill602() : MindSkillByTaskTrialWithResource(new(Gold, Count), GoldTrial);
public sealed class MindSkill603() : MindSkillByTaskTrialWithResource(new(Iron, ExtraRate), IronTrial);
public sealed class MindSkill604() : MindSkillByTaskTrialWithResource(new(Honor, ExtraRate), Arena);
/// <summary>
/// The constant comes from the base class and is compared with the shop item's type, so gear chests
/// don't report to this art.
/// </summary>
public sealed class MindSkill605() : MindSkillByTaskOpenChestCompleteWithResource(new(Gem, ExtraReward), WeaponChest);
public sealed class MindSkill606() : MindSkillByTaskOpenChestCompleteWithResource(new(Gem, ExtraReward), GearChest);
/// <summary>
/// ExtraRate scales the iron that the disassembly itself gives, so the payment depends on that
/// reward and not on a fixed amount.
/// </summary>
public sealed class MindSkill607() : MindSkillByTaskEquipmentDisassembleCompleteWithResource(new(Iron, ExtraRate));
public sealed class MindSkill608() : MindSkillByTaskEquipmentGetLevelWithResource(new(Iron, Window));
public sealed class MindSkill609() : MindSkillByTaskLoginWithResource(new(Gem, Window, Ranged: true));
public sealed class MindSkill610() : MindSkillByProperty1(BattleProperty.TrainLevelLimit);
