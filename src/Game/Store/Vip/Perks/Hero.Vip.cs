namespace Game.Battle;

/// <summary>The perks of the player's VIP level, which only work for the hero himself, not for his copies.</summary>
public partial class Hero
{
    private readonly Scope vipListening = new();
    private readonly Dictionary<string, VipSkill> vipSkills = [];

    private void startVip()
    {
        if (!isNormal || mainData.vipDataRoot == null)
            return;

        vipListening.Listen(mainData.vipDataRoot, it => it.upgradeEvent += reloadVip);
        vipListening.BindUnlock(mainData.unlockSystemDataRoot.vipUnlockData, _ => reloadVip());
    }

    private void stopVip()
    {
        vipListening.Clear();
        RunPerks([]);
    }

    private void reloadVip() =>
        RunPerks(mainData.IsVipOpen ? mainData.vipDataRoot.curData?.config.skillList.FindAll(static perk => !perk.delete) ?? [] : []);

    private void RunPerks(List<VipSkillConfig> perks)
    {
        foreach (var ended in vipSkills.Keys.Except(perks.Select(static perk => perk.ClassName)).ToList())
        {
            removeSkillByTag(ended);
            vipSkills.Remove(ended);
        }

        foreach (var perk in perks)
        {
            var parameters = new Dictionary<string, object?> { ["config"] = perk };
            if (vipSkills.TryGetValue(perk.ClassName, out var running))
                running.resetElapsed(parameters);
            else if (triggerSkillInterval(perk.ClassName, perk.ClassName, parameters: parameters) is VipSkill started)
                vipSkills[perk.ClassName] = started;
        }
    }
}
