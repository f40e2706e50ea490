/*
 * Gives callers constants for the string keys that tie a property's data row, its shares and its
 * description together. A key passed to GetConfig selects the row, and that row, not the name,
 * supplies the rule for combining shares, the base value and the display format.
 * BattlePropertyObject is built from one such key and holds the shares for that property alone. A
 * constant can be renamed freely, but its string has to change together with the data rows and
 * with the icon, whose address contains the row's key.
 */
namespace Game.Battle;

/// <summary>The names of all battle properties, as data rows and contributions use them.</summary>
public static partial class BattleProperty
{
    // Attack and health, and what each part of growth adds to them
    public const string Attack = "attack";
    /// <summary>
    /// The ending Rate has no effect in code. The row's descType decides whether the value reads as
    /// a percentage, and its calculate decides how shares combine: under Mul, setting 0.2 stores
    /// 1.2, while under Add it stores 0.2.
    /// </summary>
    public const string AttackRate = "attackRate";
    /// <summary>
    /// A property of its own beside attackRate. A share set on one does not show in the result of
    /// the other, so a caller that wants both effects has to read both and combine them.
    /// </summary>
    public const string IndependentAttackRate = "independentAttackRate";
    public const string Health = "health";
    public const string HealthRate = "healthRate";
    public const string IndependentHealthRate = "independentHealthRate";
    public const string SmithAttack = "smithAttack";
    public const string SmithHealth = "smithHealth";
    public const string TrainingAttack = "trainingAttack";
    public const string TrainingHealth = "trainingHealth";
    /// <summary>
    /// Not a member of AttackAndHealth, so its description never gets the equipment kind in front,
    /// even when an equipmentConfig is passed. The same holds for equipmentHealth.
    /// </summary>
    public const string EquipmentAttack = "equipmentAttack";
    public const string EquipmentHealth = "equipmentHealth";
    public const string MindAttackRate = "mindAttackRate";
    public const string MindHealthRate = "mindHealthRate";
    public const string BookAttackRate = "bookAttackRate";
    public const string BookHealthRate = "bookHealthRate";
    public const string StickerAttackRate = "stickerAttackRate";
    public const string StickerHealthRate = "stickerHealthRate";
    public const string VanityAttack = "vanityAttack";
    public const string VanityHealth = "vanityHealth";
    public const string WeaponExpAttack = "weaponExpAttack";

    // Hits
    public const string CritChance = "critChance";
    public const string CritDamageRate = "critDamageRate";
    /// <summary>
    /// If the row says Add with base 1, a normal share of 0.2 and an education share of 0.1 give
    /// 1.3. After changeToNoEducation the result is 1.2, because the base is kept in the normal
    /// source.
    /// </summary>
    public const string AttackSpeed = "attackSpeed";
    public const string SkillDamageRate = "skillDamageRate";
    public const string IndependentSkillDamageRate = "independentSkillDamageRate";
    /// <summary>
    /// If the row says MinusMul with base 0, a normal share of 0.2 and an education share of 0.5
    /// give 1 - 0.8 * 0.5 = 0.6. Shares between 0 and 1 therefore never push the result above 1.
    /// </summary>
    public const string SkillCritChance = "skillCritChance";
    public const string SkillCritDamageRate = "skillCritDamageRate";
    public const string HitFlyDamage = "hitFlyDamage";
    /// <summary>
    /// Counts run through the same double arithmetic as rates, so a result can have a fraction if a
    /// share has one. A caller that needs a whole number must convert it.
    /// </summary>
    public const string HitFlyCount = "hitFlyCount";
    public const string HitFlyRange = "hitFlyRange";
    public const string SpeedRate = "speedRate";

    // Damage by kind, weapon and skill
    public const string NormalDamageRate = "normalDamageRate";
    /// <summary>
    /// Fist, sword, blade and stick each have a key here and again in the independent, numbered
    /// skill, normal damage, hit-fly and trial material families. A further weapon needs a constant
    /// and a data row in each family that is to cover it.
    /// </summary>
    public const string FistDamageRate = "fistDamageRate";
    public const string SwordDamageRate = "swordDamageRate";
    public const string BladeDamageRate = "bladeDamageRate";
    public const string StickDamageRate = "stickDamageRate";
    public const string IndependentFistDamageRate = "independentFistDamageRate";
    public const string IndependentSwordDamageRate = "independentSwordDamageRate";
    public const string IndependentBladeDamageRate = "independentBladeDamageRate";
    public const string IndependentStickDamageRate = "independentStickDamageRate";

    // Damage over time, and dodging
    public const string DotDamageRate = "dotDamageRate";
    public const string IndependentDotDamageRate = "independentDotDamageRate";
    public const string DotTime = "dotTime";
    public const string Dodge = "dodge";
    /// <summary>
    /// The result of dodge does not take this key into account, as each BattlePropertyObject
    /// computes only from its own shares. Code that wants both values must read both.
    /// </summary>
    public const string MinDodge = "minDodge";

    // Damage by weapon and skill
    public const string FistSkill1DamageRate = "fistSkill1DamageRate";
    /// <summary>
    /// Weapon and skill number are part of the string, so each pair is a separate property with its
    /// own row and shares.
    /// </summary>
    public const string FistSkill2DamageRate = "fistSkill2DamageRate";
    public const string FistSkill3DamageRate = "fistSkill3DamageRate";
    public const string SwordSkill1DamageRate = "swordSkill1DamageRate";
    public const string SwordSkill2DamageRate = "swordSkill2DamageRate";
    public const string SwordSkill3DamageRate = "swordSkill3DamageRate";
    public const string BladeSkill1DamageRate = "bladeSkill1DamageRate";
    public const string BladeSkill2DamageRate = "bladeSkill2DamageRate";
    public const string BladeSkill3DamageRate = "bladeSkill3DamageRate";
    public const string StickSkill1DamageRate = "stickSkill1DamageRate";
    public const string StickSkill2DamageRate = "stickSkill2DamageRate";
    public const string StickSkill3DamageRate = "stickSkill3DamageRate";
    public const string IndependentFistSkill1DamageRate = "independentFistSkill1DamageRate";
    public const string IndependentFistSkill2DamageRate = "independentFistSkill2DamageRate";
    public const string IndependentFistSkill3DamageRate = "independentFistSkill3DamageRate";
    public const string IndependentSwordSkill1DamageRate = "independentSwordSkill1DamageRate";
    public const string IndependentSwordSkill2DamageRate = "independentSwordSkill2DamageRate";
    public const string IndependentSwordSkill3DamageRate = "independentSwordSkill3DamageRate";
    public const string IndependentBladeSkill1DamageRate = "independentBladeSkill1DamageRate";
    public const string IndependentBladeSkill2DamageRate = "independentBladeSkill2DamageRate";
    public const string IndependentBladeSkill3DamageRate = "independentBladeSkill3DamageRate";
    public const string IndependentStickSkill1DamageRate = "independentStickSkill1DamageRate";
    public const string IndependentStickSkill2DamageRate = "independentStickSkill2DamageRate";
    public const string IndependentStickSkill3DamageRate = "independentStickSkill3DamageRate";
    /// <summary>
    /// Names a skill number without a weapon. A share set here does not reach fistSkill1DamageRate
    /// or the other weapon keys with the same number.
    /// </summary>
    public const string Skill1DamageRate = "skill1DamageRate";
    public const string Skill2DamageRate = "skill2DamageRate";
    public const string Skill3DamageRate = "skill3DamageRate";
    public const string IndependentSkill1DamageRate = "independentSkill1DamageRate";
    public const string IndependentSkill2DamageRate = "independentSkill2DamageRate";
    public const string IndependentSkill3DamageRate = "independentSkill3DamageRate";

    // Techniques
    public const string sdlDamageRate = "sdlDamageRate";
    /// <summary>
    /// In this group the constants are spelled exactly like their strings, with a small first
    /// letter, whereas the groups above capitalize the constant only.
    /// </summary>
    public const string tlzDamageRate = "tlzDamageRate";
    public const string jqybDamageRate = "jqybDamageRate";
    public const string jqybCount = "jqybCount";
    public const string ljDamageRate = "ljDamageRate";
    public const string ljTime = "ljTime";
    public const string ljCount = "ljCount";
    public const string ljSignCount = "ljSignCount";
    public const string minLjSignCount = "minLjSignCount";
    public const string sdlTriggerCount = "sdlTriggerCount";
    public const string sdlCount = "sdlCount";

    // Around the battle: earnings, trials, time limits
    public const string ChapterGetCoinRate = "ChapterGetCoinRate";
    /// <summary>
    /// The strings in this group start with a capital, unlike those above. Default string
    /// comparison is case-sensitive, so a data row must match the spelling letter for letter.
    /// </summary>
    public const string TrainCostCoinRate = "TrainCostCoinRate";
    public const string ResetGetCoinRate = "ResetGetCoinRate";
    public const string ResetGetResourceForSectBook = "ResetGetResourceForSectBook";
    /// <summary>
    /// Whether a property belongs to the player or to a unit is read from inEduData in its row. Its
    /// place in this list decides nothing.
    /// </summary>
    public const string STStage = "STStage";
    public const string STStageRate = "STStageRate";
    public const string STCD = "STCD";
    public const string FoeNormalAttackRate = "FoeNormalAttackRate";
    public const string BossNormalAttackRate = "BossNormalAttackRate";
    public const string AttackToFoeDamageRate = "AttackToFoeDamageRate";
    public const string AttackToBossDamageRate = "AttackToBossDamageRate";
    public const string CoinTrialCD = "CoinTrialCD";
    public const string EquipmentTrialCD = "EquipmentTrialCD";
    public const string EquipmentUpgradeTrialCD = "EquipmentUpgradeTrialCD";
    public const string Trial4CD = "Trial4CD";
    public const string DamageReduce = "DamageReduce";
    public const string GetIronRateByDisassemble = "GetIronRateByDisassemble";
    public const string CoinTrialGetCoinRate = "CoinTrialGetCoinRate";
    public const string TotalOfflineTime = "TotalOfflineTime";
    public const string OfflineTimeByStage = "OfflineTimeByStage";
    public const string OfflineGetCoinRate = "OfflineGetCoinRate";
    /// <summary>
    /// Five keys, from weapon to wrist, stand beside the general GetIronRateByDisassemble. They are
    /// independent properties, so setting the general one leaves these unchanged.
    /// </summary>
    public const string GetIronRateByDisassembleWeapon = "GetIronRateByDisassembleWeapon";
    public const string GetIronRateByDisassembleHelmet = "GetIronRateByDisassembleHelmet";
    public const string GetIronRateByDisassembleBoot = "GetIronRateByDisassembleBoot";
    public const string GetIronRateByDisassembleArmor = "GetIronRateByDisassembleArmor";
    public const string GetIronRateByDisassembleWrist = "GetIronRateByDisassembleWrist";
    /// <summary>
    /// Easily confused with trainingAttack, which is another key with its own row and shares.
    /// </summary>
    public const string TrainAttackRate = "TrainAttackRate";
    public const string TrainHealthRate = "TrainHealthRate";
    public const string FistNormalDamageRate = "FistNormalDamageRate";
    public const string SwordNormalDamageRate = "SwordNormalDamageRate";
    public const string BladeNormalDamageRate = "BladeNormalDamageRate";
    public const string StickNormalDamageRate = "StickNormalDamageRate";
    public const string NoUseSTCntProbability = "NoUseSTCntProbability";
    public const string WeaponExpRateByOffline = "WeaponExpRateByOffline";
    public const string ResetGetInternalForce = "ResetGetInternalForce";
    public const string FistHitflyDamageRate = "FistHitflyDamageRate";
    public const string BladeHitflyDamageRate = "BladeHitflyDamageRate";
    public const string SwordHitflyDamageRate = "SwordHitflyDamageRate";
    public const string StickHitflyDamageRate = "StickHitflyDamageRate";
    public const string TrialCD = "TrialCD";
    public const string TrialEnterCount = "TrialEnterCount";
    public const string STGetGoldRate = "STGetGoldRate";
    public const string IronTrialRewardRate = "IronTrialRewardRate";
    public const string CommonMatTrialRewardRate = "CommonMatTrialRewardRate";
    public const string SwordMatTrialRewardRate = "SwordMatTrialRewardRate";
    public const string FistMatTrialRewardRate = "FistMatTrialRewardRate";
    public const string BladeMatTrialRewardRate = "BladeMatTrialRewardRate";
    public const string StickMatTrialRewardRate = "StickMatTrialRewardRate";
    public const string MaxSTCount = "MaxSTCount";
    public const string DailyTaskGemRate = "DailyTaskGemRate";
    public const string WeekTaskGemRate = "WeekTaskGemRate";
    public const string TrainLevelLimit = "TrainLevelLimit";
    public const string StageGetHonorRate = "StageGetHonorRate";
    public const string STGetHonorRate = "STGetHonorRate";
    /// <summary>
    /// Separate from DailyTaskGemRate: the two have their own rows, so one can be shown as a plain
    /// number and the other as a percentage.
    /// </summary>
    public const string DailyTaskGemCount = "DailyTaskGemCount";
    public const string WeekTaskGemCount = "WeekTaskGemCount";
    public const string ChapterGetHonorLimitRate = "ChapterGetHonorLimitRate";
    /// <summary>
    /// The numbered keys run from 2 to 5, and StageMindCostRate carries no number. Code that builds
    /// a key from a stage number has to stay within that range.
    /// </summary>
    public const string Stage2MindCostRate = "Stage2MindCostRate";
    public const string Stage3MindCostRate = "Stage3MindCostRate";
    public const string Stage4MindCostRate = "Stage4MindCostRate";
    public const string Stage5MindCostRate = "Stage5MindCostRate";
    public const string StageMindCostRate = "StageMindCostRate";
    public const string ResetEnergyLimit = "ResetEnergyLimit";
    public const string StageHonorLimit = "StageHonorLimit";
    public const string StageHonorCount = "StageHonorCount";
    public const string StageHonorRate = "StageHonorRate";
    public const string ResetGetCoinCount = "ResetGetCoinCount";
    public const string ResetGetInternalForceCount = "ResetGetInternalForceCount";
    public const string ResetEnergyCD = "ResetEnergyCD";
    public const string SpecTaskGetCoinRate = "SpecTaskGetCoinRate";
    public const string SpecTaskGetHonorRate = "SpecTaskGetHonorRate";
    public const string PvPTrialCD = "PvPTrialCD";
    public const string PvPTrialEnterCount = "PvPTrialEnterCount";
    public const string PvPTrialExtraHonor = "PvPTrialExtraHonor";

    // Effects of hits
    public const string ZWJZNormalDamageRate = "ZWJZNormalDamageRate";
    /// <summary>
    /// The string starts with a small f, so nameof(FgDamageRate) would yield a different key.
    /// Spelling varies within this group: XiXueRate, for instance, has a capital in both places.
    /// </summary>
    public const string FgDamageRate = "fgDamageRate";
    public const string MultiDotDamageRate = "multiDotDamageRate";
    public const string MultiLayerDotDamageRate = "multiLayerDotDamageRate";
    public const string XiXueRate = "XiXueRate";
    public const string TsDamageRate = "TsDamageRate";
    public const string IndependentTsDamageRate = "independentTsDamageRate";
    public const string DingShenTime = "DingShenTime";
    public const string SkillDingShenTime = "skillDingShenTime";
    public const string SignExtraRateBySkill = "SignExtraRateBySkill";
    public const string SignExtraRateByAtk = "SignExtraRateByAtk";
    public const string IndependentSignExtraRate = "independentSignExtraRate";
    public const string IndependentSignExtraRateBySkill = "independentSignExtraRateBySkill";
    public const string IndependentSignExtraRateByAtk = "independentSignExtraRateByAtk";
    public const string IndependentSignExtraRateByDodge = "independentSignExtraRateByDodge";
    /// <summary>
    /// A key apart from critChance, with its own row and result. Reading critChance alone does not
    /// include it.
    /// </summary>
    public const string MinCritChance = "minCritChance";
    public const string EndRestEnergyCount = "EndRestEnergyCount";
    public const string BookXiXueExtraRate = "BookXiXueExtraRate";
    public const string GetIronRateByReset = "GetIronRateByReset";
    /// <summary>
    /// The digit is part of the key, and the series covers 3 to 5.
    /// </summary>
    public const string GetSkillMaterialRateByReset3 = "GetSkillMaterialRateByReset3";
    public const string GetSkillMaterialRateByReset4 = "GetSkillMaterialRateByReset4";
    public const string GetSkillMaterialRateByReset5 = "GetSkillMaterialRateByReset5";

    /// <summary>
    /// Decides when getPropertyDesc puts the equipment kind before the name: only for these two
    /// exact keys, and only if an equipmentConfig is given. Related keys such as attackRate or
    /// smithAttack do not match. The field is readonly but its elements are not, so a change to the
    /// array would affect every later description.
    /// </summary>
    public static readonly string[] AttackAndHealth = [Attack, Health];
}
