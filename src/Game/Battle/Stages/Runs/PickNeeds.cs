namespace Game.Battle;

/// <summary>A run offers only techs and abilities that have an effect for the hero. Their "needs" say what that takes.</summary>
public static class PickNeeds
{
    private const string Crowd = "crowd";

    private static readonly string[] Skills = ["skill1", "skill2", "skill3"];

    private static readonly Dictionary<string, int> Shots = new()
    {
        ["lj"] = TechCategory.lj,
        ["sdl"] = TechCategory.sdl,
        ["tlz"] = TechCategory.tlz,
    };

    /// <summary>
    /// Whether all needs are met. A need is a crowd to launch into the air, a family of shots that the hero fires, a weapon skill
    /// that he has, or his kind of weapon.
    /// </summary>
    public static bool WorksFor(this GrowthConfig pick, BattleObject battle) => pick.Needs.TrueForAll(need => IsMet(need, battle));

    public static bool IsKnown(string need) =>
        need == Crowd || Shots.ContainsKey(need) || Skills.Contains(need) || WeaponCategory.GetWeaponByKey(need) != null;

    private static bool IsMet(string need, BattleObject battle)
    {
        // Bosses can't be launched, so this needs a stage without one.
        if (need == Crowd)
            return battle.stageObj is not TrialStageObject run || run.trialData.config.stage.Exists(static one => one.con?.isBoss == false);

        var (hero, weapon) = (battle.hero.ins, battle.mainData.heroData.suitData?.weapon);

        // A tech that needs a family of shots only strengthens these shots, so it doesn't count as having them.
        if (Shots.TryGetValue(need, out var family))
            return hero.techInsList.Any(tech => tech.data.config.category == family && !tech.data.config.Needs.Contains(need));
        if (Array.IndexOf(Skills, need) is >= 0 and var place)
            return weapon?.skills.ElementAtOrDefault(place) is { isLock: false };
        return weapon != null && weapon.config.weaponType == WeaponCategory.GetWeaponByKey(need)?.id;
    }
}
