namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDashAttack"/>.</summary>
public class FoeDashAttackConfig : FoeAttackConfig
{
    /// <summary>How far the foe charges. The attack's range reaches beyond that.</summary>
    public float distance { get; private set; }

    /// <summary>Seconds of the charge. Above 0, the foe charges as far as its speed allows in that time.</summary>
    public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        distance = parameters.floatValue("distance");
        duration = parameters.floatValue("duration");
    }
}
