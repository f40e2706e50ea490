namespace Game.Battle;

/// <summary>The washerman lunges with his paddle. The mark on the ground includes the way of the lunge.</summary>
public sealed class Foe95Attack3 : FoeAttack
{
    /// <summary>Seconds.</summary>
    internal const float LungeTime = 0.2f;

    public override void runWarningAction()
    {
        if (config.warningTime > 0)
            WarnAhead(Capped(config.warningTime), config.range + config.speed * LungeTime);
    }
}

public sealed class Foe95Attack3Config : FoeAttackConfig;
