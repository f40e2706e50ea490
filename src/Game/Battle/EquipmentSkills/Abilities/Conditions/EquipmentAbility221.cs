namespace Game.Battle;

/// <summary>The less health the hero has, the more attack, in tiers.</summary>
public sealed class EquipmentAbility221 : EquipmentAbility
{
    private readonly PhaseClock clock = new() { Length = 0.1f };

    public override void update(float dt)
    {
        base.update(dt);
        if (!clock.Passed(dt))
            return;

        clock.Elapsed = 0;
        SetShare(BattleProperty.AttackRate, TierValue(HealthShare) + ability.rateBySmith);
    }

    /// <summary>The thresholds fall; the lowest one that the health is below counts.</summary>
    private float TierValue(float health)
    {
        var bounds = Config.countList;
        for (var i = 0; i < bounds.Count; i++)
        {
            if (health < bounds[i] && health >= bounds.ElementAtOrDefault(i + 1))
                return Config.count1List.ElementAtOrDefault(i);
        }

        return 0;
    }
}
