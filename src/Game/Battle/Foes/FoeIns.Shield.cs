namespace Game.Battle;

/// <summary>The shield of the current stage, which takes the hits before the foe does.</summary>
public partial class FoeIns
{
    /// <summary>A hit has damaged the shield. Gets what is left of it, and the type of the hit.</summary>
    public event Action<double, int>? changeShieldEvent;

    public event Action? changeShieldTypeEvent;

    /// <summary>The shield has blocked a normal hit.</summary>
    public event Action? blockByShieldEvent;

    public FoeShieldConfig? shieldConfig { get; private set; }

    public double shield { get; private set; }

    public double maxShield { get; private set; }

    /// <summary>One of <see cref="FoeShieldType"/>.</summary>
    public int shieldType { get; private set; }

    public void changeShield()
    {
        shieldConfig = foeConfig.getShieldConfig(stage);
        changeShield(shieldConfig);
    }

    public void changeShield(FoeShieldConfig? shieldConfig)
    {
        if (shieldConfig != null)
            changeShieldByType(shieldConfig.count * (foe?.difficultyHealthRate ?? 1) + (foe?.difficultyHealth ?? 0), shieldConfig.type);
    }

    public void changeShieldByType(double shield, int type)
    {
        this.shield = maxShield = shield;
        // An empty one would still take a whole hit.
        changeShieldType(shield > 0 ? type : FoeShieldType.None);
    }

    public void changeShieldType(int type)
    {
        if (shieldType == type)
            return;

        shieldType = type;
        changeShieldTypeEvent.Tell();
    }

    public override void changeHealthByHurt(UnitHurtParameters parameters)
    {
        if (!parameters.isHurt)
        {
            base.changeHealthByHurt(parameters);
            return;
        }

        switch (shieldType)
        {
            case FoeShieldType.Health or FoeShieldType.Count:
                HurtShield(parameters);
                break;
            case FoeShieldType.Block when parameters.normal:
                blockByShieldEvent.Tell();
                break;
            default:
                base.changeHealthByHurt(parameters);
                break;
        }
    }

    /// <summary>Damages the shield. What a hit has left over after breaking it doesn't hurt the foe.</summary>
    private void HurtShield(UnitHurtParameters parameters)
    {
        shield += Math.Min(parameters.realChange, shield);
        changeShieldEvent?.Invoke(shield, parameters.type);
        if (Mathd.isZero(shield))
            changeShieldType(FoeShieldType.None);
    }
}
